/*
 * Boils logbook entries down to career figures: one set of totals and two ranked lists, routes by
 * number of flights and aircraft types by block minutes. The functions share no state and sort
 * arrays they have built themselves, so the caller's logbook keeps its order.
 */
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { punctuality } from '#shared/flights/logbookStats.ts';
import { sumOf } from '#shared/math/sum.ts';

/**
 * Just the fields the figures need, so a caller can pass full log summaries or smaller objects of
 * the same shape.
 */
export type CountedFlight = Pick<
  FlightLogSummary,
  | 'departureIcao'
  | 'arrivalIcao'
  | 'aircraftCode'
  | 'blockMinutes'
  | 'scoreTotal'
  | 'landingRateFpm'
  | 'payout'
  | 'scheduledArrivalAt'
  | 'actualArrivalAt'
>;

/**
 * The union limits the field to the three that are summed here, which keeps codes and nullable
 * values out of the sum.
 */
function total(flights: readonly CountedFlight[], field: 'blockMinutes' | 'scoreTotal' | 'payout'): number {
  return sumOf(flights, (flight) => flight[field]);
}

/** Out and back are one route. */
function airportPair({ departureIcao, arrivalIcao }: CountedFlight) {
  // Puts the two codes in string order, so EGLL to LFPG and LFPG to EGLL both get the key
  // EGLL-LFPG. As a result dep and arr no longer tell which way a flight went.
  const [dep, arr] = departureIcao <= arrivalIcao ? [departureIcao, arrivalIcao] : [arrivalIcao, departureIcao];
  return { key: `${dep}-${arr}`, dep, arr };
}

/**
 * The average and the best landing have their own empty cases, because 0 / 0 is NaN and Math.min
 * without arguments is Infinity.
 */
export function aggregateStats(flights: readonly CountedFlight[]) {
  // Flights without a landing rate drop out, so landingCount can be lower than totalFlights. Signs
  // are removed first: rates of -240, null and -180 leave 240 and 180, and the best is 180.
  const landings = flights.flatMap(({ landingRateFpm }) => (landingRateFpm === null ? [] : Math.abs(landingRateFpm)));
  const { rated, onTime } = punctuality(flights);
  return {
    totalFlights: flights.length,
    totalMinutes: total(flights, 'blockMinutes'),
    avgScore: flights.length === 0 ? 0 : total(flights, 'scoreTotal') / flights.length,
    landingCount: landings.length,
    bestLanding: landings.length === 0 ? null : Math.min(...landings),
    totalEarned: total(flights, 'payout'),
    uniqueAirports: new Set(flights.flatMap(({ departureIcao, arrivalIcao }) => [departureIcao, arrivalIcao])).size,
    uniqueRoutes: new Set(flights.map((flight) => airportPair(flight).key)).size,
    onTimeRated: rated,
    onTimeCount: onTime,
  };
}

/** Ties keep the logbook's order, so the route flown last comes first. */
export function topRoutes(flights: readonly CountedFlight[], limit: number) {
  // A Map keeps a key at the place where it was first inserted, even when its entry is replaced,
  // and the sort is stable; the order of ties rests on both.
  const routes = new Map<string, { key: string; dep: string; arr: string; count: number }>();
  for (const pair of flights.map(airportPair)) {
    routes.set(pair.key, { ...pair, count: (routes.get(pair.key)?.count ?? 0) + 1 });
  }
  return [...routes.values()].sort((a, b) => b.count - a.count).slice(0, limit);
}

/**
 * Ranks by time and not by number of flights: one flight of 600 minutes comes before three of 150,
 * which add up to 450.
 */
export function topTypeHours(flights: readonly CountedFlight[], limit: number) {
  return [...Map.groupBy(flights, (flight) => flight.aircraftCode)]
    .map(([code, onType]) => ({ code, minutes: total(onType, 'blockMinutes'), flights: onType.length }))
    .sort((a, b) => b.minutes - a.minutes)
    .slice(0, limit);
}
