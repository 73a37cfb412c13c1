import { generateRegistration } from '#shared/aircraft/registration.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { hash32 } from '#shared/random/hash.ts';
import { Rng } from '#shared/random/Rng.ts';
import type { FlightIdentity } from './acceptance.ts';

/** Seeded by the contract id, so every screen shows an airline job under the same identity. Draw order matters. */
export function airlineIdentity(contractId: string, airline: Pick<Airline, 'icao' | 'country'>): FlightIdentity {
  const rng = new Rng(hash32(contractId));
  const flightNumber = `${airline.icao}${rng.int(100, 9999)}`;
  const registration = generateRegistration(airline.country, rng.next);
  return { flightNumber, callsign: flightNumber, registration };
}
