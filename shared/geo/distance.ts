import { round } from '#shared/math/rounding.ts';

const EARTH_RADIUS_NM = 3440.065;

export function toRad(degrees: number): number {
  return (degrees * Math.PI) / 180;
}

export function toDeg(radians: number): number {
  return (radians * 180) / Math.PI;
}

/** The angle in radians between two positions, seen from the centre of the earth. */
export function centralAngle(lat1: number, lon1: number, lat2: number, lon2: number): number {
  const haversine =
    Math.sin(toRad(lat2 - lat1) / 2) ** 2 +
    Math.cos(toRad(lat1)) * Math.cos(toRad(lat2)) * Math.sin(toRad(lon2 - lon1) / 2) ** 2;
  // Rounding can push it just past 1 between antipodes.
  const a = Math.min(1, haversine);
  return 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}

/** For a track's samples, a jump of the aircraft and the like, for which whole miles are too coarse. */
export function exactDistanceNm(lat1: number, lon1: number, lat2: number, lon2: number): number {
  return EARTH_RADIUS_NM * centralAngle(lat1, lon1, lat2, lon2);
}

/** In whole nautical miles, by which fares, ranges and limits are reckoned and routes are summed. */
export function greatCircleNm(lat1: number, lon1: number, lat2: number, lon2: number): number {
  return round(exactDistanceNm(lat1, lon1, lat2, lon2));
}

/** Anything with a place on the globe, in degrees. */
export interface Position {
  latitude: number;
  longitude: number;
}

/** `greatCircleNm` between two airports, or anything else with a position. */
export function wholeNmBetween(from: Position, to: Position): number {
  return greatCircleNm(from.latitude, from.longitude, to.latitude, to.longitude);
}

/** The course in radians, from −π to π, on which the great circle leaves the first position. */
export function initialCourse(lat1: number, lon1: number, lat2: number, lon2: number): number {
  const [phi1, phi2, deltaLambda] = [toRad(lat1), toRad(lat2), toRad(lon2 - lon1)];
  const y = Math.sin(deltaLambda) * Math.cos(phi2);
  const x = Math.cos(phi1) * Math.sin(phi2) - Math.sin(phi1) * Math.cos(phi2) * Math.cos(deltaLambda);
  return Math.atan2(y, x);
}

/** In whole degrees from 0 to 360: a course just west of north reads 360. */
export function initialBearingDeg(lat1: number, lon1: number, lat2: number, lon2: number): number {
  return round((toDeg(initialCourse(lat1, lon1, lat2, lon2)) + 360) % 360);
}
