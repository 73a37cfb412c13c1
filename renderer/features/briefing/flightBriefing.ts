import { DAY_MINUTES, legTimeToMinutes } from '#renderer/format/legTimes.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { FlightIdentity } from '#shared/flights/acceptance.ts';
import { airlineIdentity } from '#shared/flights/airlineIdentity.ts';
import { estimateBlockMinutes } from '#shared/flights/blockEstimate.ts';
import { charterIdentity } from '#shared/flights/charterIdentity.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { initialBearingDeg } from '#shared/geo/distance.ts';
import { HOUR_MS, MINUTE_MS } from '#shared/math/durations.ts';
import type { CrewMember } from '#shared/people/crewMember.ts';
import { type FlightOperation, operationFromContractId } from '#shared/people/roster/flightOperation.ts';
import { rosterForContract } from '#shared/people/roster/generateRoster.ts';
import type { Roster } from '#shared/people/roster.ts';

const DEPARTURE_BEFORE_DEADLINE_MS = 6 * HOUR_MS;

/** What the screens know of a job beyond its contract. Never stored: the same job always derives the same briefing. */
export interface FlightBriefing extends FlightIdentity, Roster {
  scheduledDeparture: number;
  scheduledArrival: number;
  blockTimeMin: number;
  /** The initial great-circle course in whole degrees, 0 to 360. */
  bearing: number;
  operation: FlightOperation | null;
}

/** A roster leg's own clock times ("7:05") and the registration of its block's aircraft. */
export interface ScheduleLegOverride {
  depT: string | null;
  arrT: string | null;
  registration: string;
}

/** Draws every passenger, so hold the result for as long as its inputs stay the same. */
export function buildFlightBriefing(
  contract: Pick<FlightContract, 'id' | 'distanceNm' | 'deadlineAt'>,
  airline: Airline | null,
  aircraft: AircraftType,
  departure: Airport,
  arrival: Airport,
  crewPool: readonly CrewMember[] = [],
): FlightBriefing {
  const scheduledDeparture = contract.deadlineAt - DEPARTURE_BEFORE_DEADLINE_MS;
  const blockTimeMin = estimateBlockMinutes(contract.distanceNm, aircraft.cruiseSpeedKts);
  return {
    ...(airline ? airlineIdentity(contract.id, airline) : charterIdentity(contract.id, departure.country)),
    scheduledDeparture,
    scheduledArrival: scheduledDeparture + blockTimeMin * MINUTE_MS,
    blockTimeMin,
    bearing: initialBearingDeg(departure.latitude, departure.longitude, arrival.latitude, arrival.longitude),
    ...rosterForContract({ contractId: contract.id, aircraft, airline, departure, arrival, crewPool }),
    operation: operationFromContractId(contract.id),
  };
}

/** The leg's clock times are dated today as they stand, with no change of time zone or for summer time. */
export function applyScheduleLegOverride(
  briefing: FlightBriefing,
  { depT, arrT, registration }: ScheduleLegOverride,
): FlightBriefing {
  if (!depT || !arrT) return { ...briefing, registration };
  const departure = legTimeToMinutes(depT) ?? 0;
  const sameDayArrival = legTimeToMinutes(arrT) ?? 0;
  const arrival = sameDayArrival > departure ? sameDayArrival : sameDayArrival + DAY_MINUTES;
  return {
    ...briefing,
    scheduledDeparture: todayAt(departure),
    scheduledArrival: todayAt(arrival),
    blockTimeMin: Math.max(0, arrival - departure),
    registration,
  };
}

/** The minutes count on from midnight by the clock on the wall, into the next day if need be. */
function todayAt(minutes: number): number {
  return new Date().setHours(0, minutes, 0, 0);
}
