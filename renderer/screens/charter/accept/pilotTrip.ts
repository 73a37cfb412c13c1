/*
 * Works out what it costs the pilot to reach a job's departure airport and puts the trip into one
 * sentence. The route and price come from the travel planner; this code chooses the wording and
 * the fallbacks.
 */
import { planTrip } from '#renderer/features/travel/planTrip.ts';
import { stopCodes } from '#renderer/features/travel/tripWording.ts';
import { formatNumber } from '#renderer/format/numbers.ts';
import { isConnectingAirport } from '#shared/flights/travel.ts';
import type { Airport } from '#shared/geo/airport.ts';

export interface PilotTrip {
  cost: number;
  sentence: string;
}

/** "EHAM · Amsterdam", or the code alone. */
export function placeName(icao: string, airport: Airport | undefined): string {
  return airport?.city ? `${icao} · ${airport.city}` : icao;
}

/** The pilot's way to a job's departure, priced as accepting will charge it; null when no travel is needed. */
export function pilotTrip(
  locationIcao: string | null,
  departure: Airport,
  { airports, airportByIcao }: { airports: readonly Airport[]; airportByIcao: ReadonlyMap<string, Airport> },
): PilotTrip | null {
  if (locationIcao === null || locationIcao === departure.icao) return null;
  const location = airportByIcao.get(locationIcao);
  // Without a plan, the cost falls back to 0, the distance reads 0 NM and no detour is mentioned.
  const { itinerary, points = [] } = planTrip(locationIcao, departure.icao, airports, airportByIcao) ?? {};
  const stops = stopCodes(points);
  // If the pilot's location is a connecting airport, the stop is blamed on the departure,
  // otherwise on the location. An airport missing from the map counts as not connecting.
  const unserved = location && isConnectingAirport(location) ? departure.icao : locationIcao;
  const detour =
    stops.length > 0 ? ` by way of ${stops.join(' and ')}, since nothing scheduled serves ${unserved}` : '';
  const distance = formatNumber(itinerary?.totalDistanceNm ?? 0);
  return {
    cost: itinerary?.cost ?? 0,
    sentence: `You're at ${placeName(locationIcao, location)} · ${departure.icao} is ${distance} NM away${detour}.`,
  };
}
