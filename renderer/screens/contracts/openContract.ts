import type { Pilot } from '#shared/pilot/pilot.ts';

/** The contract on the desk: the one in force, or an airline's offer to sign. */
type OpenContract = { kind: 'executed' } | { kind: 'offer'; airlineId: number };

/** A link may outlive the signature that it asked for, so one to the employer opens the contract in force. */
export function contractWith(airlineId: number, pilot: Pick<Pilot, 'currentAirlineId'>): OpenContract {
  return airlineId === pilot.currentAirlineId ? { kind: 'executed' } : { kind: 'offer', airlineId };
}
