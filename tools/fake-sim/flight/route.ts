import { exactDistanceNm, initialCourse, toDeg } from '#shared/geo/distance.ts';
import { pointAlongGreatCircle } from '#shared/geo/greatCirclePath.ts';
import type { FlightPlan, Place } from './flightPlan.ts';

/** How much of the way to the destination is flown before a diversion. */
const DIVERSION_FRACTION = 0.6;
const NM_PER_DEGREE = 60;

/** The ground track: two great-circle legs that meet at a turning point, which on a plain flight is no turn at all. */
export interface Route {
  start: Place;
  turn: Place;
  end: Place;
}

export function planRoute({ from, to, divertTo }: FlightPlan): Route {
  return { start: from, turn: pointBetween(from, to, DIVERSION_FRACTION), end: divertTo ?? to };
}

export function routeLengthNm({ start, turn, end }: Route): number {
  return distanceNm(start, turn) + distanceNm(turn, end);
}

/** Adds a dog-leg to a route that is too short to climb and descend on, such as a circuit. */
export function lengthenTo(route: Route, leastNm: number): Route {
  const { latitude, longitude } = route.turn;
  const towardsEquator = latitude > 0 ? -1 : 1;
  let longer = route;
  for (let offsetNm = 1; routeLengthNm(longer) < leastNm; offsetNm++) {
    longer = { ...route, turn: { latitude: latitude + (towardsEquator * offsetNm) / NM_PER_DEGREE, longitude } };
  }
  return longer;
}

export function positionAlong({ start, turn, end }: Route, flownNm: number): Place & { headingTrue: number } {
  const firstLegNm = distanceNm(start, turn);
  const [from, to, alongNm] = flownNm < firstLegNm ? [start, turn, flownNm] : [turn, end, flownNm - firstLegNm];
  const fraction = alongNm / distanceNm(from, to);
  // The course is taken a little short of the leg's end, where there would be none.
  const behind = pointBetween(from, to, Math.min(fraction, 0.999));
  const course = initialCourse(behind.latitude, behind.longitude, to.latitude, to.longitude);
  return { ...pointBetween(from, to, fraction), headingTrue: (toDeg(course) + 360) % 360 };
}

function distanceNm(from: Place, to: Place): number {
  return exactDistanceNm(from.latitude, from.longitude, to.latitude, to.longitude);
}

function pointBetween(from: Place, to: Place, fraction: number): Place {
  const [latitude, longitude] = pointAlongGreatCircle(
    from.latitude,
    from.longitude,
    to.latitude,
    to.longitude,
    fraction,
  );
  return { latitude, longitude };
}
