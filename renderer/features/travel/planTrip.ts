import { isConnectingAirport, planPilotTravel, type TravelItinerary, type TravelLeg } from '#shared/flights/travel.ts';
import type { Airport } from '#shared/geo/airport.ts';

type AirportIndex = ReadonlyMap<string, Airport>;

export interface PlannedTrip {
  /** In travel order: where the pilot stands, each stop, then the job's departure. */
  points: Airport[];
  itinerary: TravelItinerary;
}

function routeIcaos(legs: readonly TravelLeg[]): string[] {
  const [first] = legs;
  return first ? [first.fromIcao, ...legs.map(({ toIcao }) => toIcao)] : [];
}

/** The airports that a trip passes; null when it has no legs or passes an unknown one. */
export function routeAirports(legs: readonly TravelLeg[], airportByIcao: AirportIndex): Airport[] | null {
  const points = routeIcaos(legs).flatMap((icao) => airportByIcao.get(icao) ?? []);
  return points.length === legs.length + 1 ? points : null;
}

/** The trip as accepting a job would book it; null when the pilot is already there or an airport is unknown. */
export function planTrip(
  fromIcao: string | null,
  toIcao: string,
  airports: readonly Airport[],
  airportByIcao: AirportIndex,
): PlannedTrip | null {
  if (fromIcao === null || fromIcao === toIcao) return null;
  const from = airportByIcao.get(fromIcao);
  const to = airportByIcao.get(toIcao);
  if (!from || !to) return null;

  const itinerary = planPilotTravel(from, to, airports.filter(isConnectingAirport));
  const points = routeAirports(itinerary.legs, airportByIcao);
  return points && { points, itinerary };
}
