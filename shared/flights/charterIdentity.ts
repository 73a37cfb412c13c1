import { generateRegistration } from '#shared/aircraft/registration.ts';
import { hash32 } from '#shared/random/hash.ts';
import { Rng } from '#shared/random/Rng.ts';
import type { FlightIdentity } from './acceptance.ts';

const CHARTER_OPERATORS = ['EXC', 'TAX', 'JTX', 'FLY', 'PRV', 'CHR', 'SKY', 'AVR', 'NMD', 'GLD'] as const;

/** Seeded by the contract id, so a briefing shows the identity that acceptance will store. Draw order matters. */
export function charterIdentity(contractId: string, departureCountry: string | null): FlightIdentity {
  const rng = new Rng(hash32(contractId));
  const digits = rng.int(100, 9999);
  const flightNumber = `${rng.pick(CHARTER_OPERATORS)}${digits}`;
  const registration = generateRegistration(departureCountry, rng.next);
  return { flightNumber, callsign: flightNumber, registration };
}
