import { BLANK_PLAN_FIGURES, type RouteWaypoint, type SimBriefOfpInput } from '#shared/flights/flightPlan.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import type { Rng } from '#shared/random/Rng.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

/** Timetables run in steps of this length. */
export const SLOT_MS = 5 * MINUTE_MS;
const TAXI_SHARE_OF_BURN = 0.02;

interface Leg {
  from: Airport;
  to: Airport;
  offBlocksAt: number;
  /** The flight as it is about to be flown. */
  frames: readonly SimSnapshot[];
}

/** A direct routing whose times and fuel are near, but not at, what the flight will take. */
export function dispatchPlan({ from, to, offBlocksAt, frames }: Leg, luck: Rng): SimBriefOfpInput {
  const [first, last] = [frames[0], frames.at(-1)];
  if (!first || !last) throw new Error('There is no flight to plan.');
  const blockMs = Math.ceil((last.timestamp - first.timestamp) / SLOT_MS + 1) * SLOT_MS;
  const blockKg = first.fuelTotalKg ?? 0;
  const burnKg = ((blockKg - (last.fuelTotalKg ?? 0)) * luck.int(96, 104)) / 100;
  return {
    ...BLANK_PLAN_FIGURES,
    scheduledDepartureAt: offBlocksAt,
    scheduledArrivalAt: offBlocksAt + blockMs,
    cruiseAltitudeFl: Math.round(Math.max(...frames.map(({ altitudeFt }) => altitudeFt)) / 100),
    fuelBlockKg: Math.round(blockKg),
    fuelTaxiKg: Math.round(burnKg * TAXI_SHARE_OF_BURN),
    fuelTripKg: Math.round(burnKg * (1 - TAXI_SHARE_OF_BURN)),
    fuelAlternateKg: 0,
    routeText: 'DCT',
    routeWaypoints: [from, to].map(waypointAt),
    weights: null,
  };
}

function waypointAt({ icao, latitude, longitude }: Airport): RouteWaypoint {
  return { ident: icao, lat: latitude, lon: longitude, type: 'apt', airway: null };
}
