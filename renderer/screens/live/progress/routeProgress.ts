import type { FieldPoint } from '#shared/flights/arrival.ts';
import type { RouteWaypoint } from '#shared/flights/flightPlan.ts';
import { exactDistanceNm, type Position, wholeNmBetween } from '#shared/geo/distance.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import { round } from '#shared/math/rounding.ts';
import { sumOf } from '#shared/math/sum.ts';

/** The last stretch of a flight is slower than the rest. */
const APPROACH_DIST_NM = 30;
const APPROACH_AVG_GS_KT = 200;

type Fix = Pick<RouteWaypoint, 'ident' | 'lat' | 'lon'>;

interface RouteLeg {
  from: Fix;
  to: Fix;
  lengthNm: number;
  /** Along the route from `to` to the arrival, each leg in whole miles. */
  tailNm: number;
}

interface RouteProgress {
  distanceNm: number;
  /** Null without a filed route. */
  nextIdent: string | null;
}

/** The legs of a route in flight order, with a last one to the arrival when the plan stops short of it. */
export function precomputeRouteTail(waypoints: readonly Fix[], arrival: FieldPoint): RouteLeg[] {
  const field = { ident: arrival.icao, lat: arrival.latitude, lon: arrival.longitude };
  const fixes = waypoints.at(-1)?.ident === arrival.icao ? waypoints : [...waypoints, field];
  const legs = fixes.flatMap((from, index) => {
    const to = fixes[index + 1];
    return to ? [{ from, to, lengthNm: exactDistanceNm(from.lat, from.lon, to.lat, to.lon) }] : [];
  });
  let tailNm = sumOf(legs, ({ lengthNm }) => round(lengthNm));
  return legs.map((leg) => {
    tailNm -= round(leg.lengthNm);
    return { ...leg, tailNm };
  });
}

/**
 * The aircraft is taken to be on the leg that passing through its position would lengthen least. In whole miles a short
 * leg would still be chosen long after its end.
 */
export function findRouteProgress(position: Position, legs: readonly RouteLeg[], arrival: FieldPoint): RouteProgress {
  const distanceTo = ({ lat, lon }: Fix) => exactDistanceNm(position.latitude, position.longitude, lat, lon);
  let progress: RouteProgress = { distanceNm: wholeNmBetween(position, arrival), nextIdent: null };
  let leastDetourNm = Number.POSITIVE_INFINITY;
  for (const { from, to, lengthNm, tailNm } of legs) {
    const toEndNm = distanceTo(to);
    const detourNm = distanceTo(from) + toEndNm - lengthNm;
    if (detourNm >= leastDetourNm) continue;
    leastDetourNm = detourNm;
    progress = { distanceNm: round(toEndNm) + tailNm, nextIdent: to.ident };
  }
  return progress;
}

export function estimateTravelMs(remainingNm: number, groundSpeedKts: number): number {
  const approachNm = Math.min(remainingNm, APPROACH_DIST_NM);
  const approachKts = Math.min(groundSpeedKts, APPROACH_AVG_GS_KT);
  return ((remainingNm - approachNm) / groundSpeedKts + approachNm / approachKts) * HOUR_MS;
}
