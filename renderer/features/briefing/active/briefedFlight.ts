import { formatFlightLevel } from '#renderer/format/units.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { formatBlockMinutes } from '#shared/text/blockTime.ts';
import type { FlightBriefing } from '../flightBriefing.ts';

/** The active flight with the world records that it names and the briefing derived from them. */
export interface BriefedFlight {
  active: ActiveFlight;
  departure: Airport;
  arrival: Airport;
  aircraft: AircraftType;
  airline: Airline | null;
  briefing: FlightBriefing;
}

export function hasOfp(active: ActiveFlight): boolean {
  return active.simbriefFetchedAt !== null;
}

/** From the plan's two times when it has both, else the estimate. */
export function blockTimeText({ active, briefing }: Pick<BriefedFlight, 'active' | 'briefing'>): string {
  const { scheduledDepartureAt: out, scheduledArrivalAt: onBlocks } = active;
  return formatBlockMinutes(out && onBlocks ? (onBlocks - out) / MINUTE_MS : briefing.blockTimeMin);
}

/** A plan without a cruise level gives 0. */
export function cruiseLevelText({ cruiseAltitudeFl }: ActiveFlight): string {
  return cruiseAltitudeFl ? formatFlightLevel(cruiseAltitudeFl) : '-';
}

export function takeoffLimitKg({ active, aircraft }: Pick<BriefedFlight, 'active' | 'aircraft'>): number {
  return active.simbriefWeights?.maxTowKg ?? aircraft.mtowKg;
}
