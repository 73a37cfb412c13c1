import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { seatedFor } from '#shared/aircraft/reference.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { paxFromByoContractId } from '#shared/flights/byoContractId.ts';
import { rotationSeed } from '#shared/flights/rotation.ts';
import type { SpecialLoad } from '#shared/flights/specials/specialRoute.ts';
import { specialRouteFromContractId } from '#shared/flights/specials/specialRouteFromContractId.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { hash32 } from '#shared/random/hash.ts';
import { Rng } from '#shared/random/Rng.ts';
import { generateCrew } from '../crew/generateCrew.ts';
import type { CrewMember } from '../crewMember.ts';
import { generatePax } from '../passengers/generatePax.ts';
import { rollLoadFactor, rollTotalPax } from '../passengers/paxCount.ts';
import type { PaxFlight } from '../passengers/paxFlight.ts';
import type { Roster } from '../roster.ts';
import { type FlightOperation, operationFromContractId } from './flightOperation.ts';

interface RosterFlight {
  aircraft: AircraftType;
  airline: Airline | null;
  departure: Airport;
  arrival: Airport;
  /** The standing crew around the player, in the order that the main process lists it. */
  crewPool?: readonly CrewMember[];
}

export interface RosterInput extends RosterFlight {
  /** Seeds the passengers, and the crew too when there is no `crewSeed`. */
  seed: string;
  crewSeed?: string;
  operation?: FlightOperation | null;
  specialLoad?: SpecialLoad | null;
  /** The number of passengers, where the job names it; else it is drawn. */
  pax?: number | null;
}

/**
 * The people aboard a flight. Nobody is stored before completion: briefing, mail and logbook agree only because each
 * makes the same draws in the same order, so the order of draws here and in every step below must not change.
 */
export function generateRoster(input: RosterInput): Roster {
  const { airline, departure, arrival, seed, operation = null, specialLoad = null, pax = null, crewPool = [] } = input;
  const aircraft = pax === null ? input.aircraft : seatedFor(input.aircraft, pax);
  const paxRng = new Rng(hash32(seed));
  const crewRng = new Rng(hash32(input.crewSeed ?? seed));
  const flight: PaxFlight = {
    aircraft,
    airlineType: airline?.airlineType ?? null,
    departureCountry: departure.country,
    arrivalCountry: arrival.country,
    operation,
    specialLoad,
  };
  const loadFactor = rollLoadFactor(paxRng, flight.airlineType);
  const total = pax === null ? rollTotalPax(paxRng, loadFactor, flight) : Math.min(pax, aircraft.paxTypical);
  return {
    crew: generateCrew(crewRng, { aircraft, airline, departure, operation, crewPool }),
    pax: generatePax(paxRng, total, flight),
  };
}

/** The roster of a job: its own passengers, and one crew for all the legs of a roster block. */
export function rosterForContract({ contractId, ...flight }: RosterFlight & { contractId: string }): Roster {
  return generateRoster({
    ...flight,
    seed: contractId,
    crewSeed: rotationSeed(contractId),
    operation: operationFromContractId(contractId),
    specialLoad: specialRouteFromContractId(contractId)?.load ?? null,
    pax: paxFromByoContractId(contractId),
  });
}
