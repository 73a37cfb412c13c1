import { centralAngle, initialCourse, toDeg, toRad } from './distance.ts';
import { nearestLon } from './longitude.ts';

export type LatLon = [lat: number, lon: number];

function greatCircle(lat1: number, lon1: number, lat2: number, lon2: number): (fraction: number) => LatLon {
  // Course and distance, unlike a blend of the two ends, also hold when the ends coincide or are antipodes.
  const phi1 = toRad(lat1);
  const course = initialCourse(lat1, lon1, lat2, lon2);
  const wholeAngle = centralAngle(lat1, lon1, lat2, lon2);
  const [sinPhi, cosPhi, sinCourse, cosCourse] = [Math.sin(phi1), Math.cos(phi1), Math.sin(course), Math.cos(course)];

  return (fraction) => {
    if (fraction <= 0) return [lat1, lon1];
    if (fraction >= 1) return [lat2, lon2];
    const sinAngle = Math.sin(wholeAngle * fraction);
    const cosAngle = Math.cos(wholeAngle * fraction);
    const northward = sinAngle * cosCourse;

    // A unit vector whose x axis passes through the first position's meridian.
    const x = cosPhi * cosAngle - sinPhi * northward;
    const y = sinAngle * sinCourse;
    const z = sinPhi * cosAngle + cosPhi * northward;
    return [toDeg(Math.atan2(z, Math.hypot(x, y))), nearestLon(lon1 + toDeg(Math.atan2(y, x)), 0)];
  };
}

/** The position at a fraction of the way, from 0 to 1. Its longitude lies within ±180°. */
export function pointAlongGreatCircle(
  lat1: number,
  lon1: number,
  lat2: number,
  lon2: number,
  fraction: number,
): LatLon {
  return greatCircle(lat1, lon1, lat2, lon2)(fraction);
}

/** The route in equal segments, both ends included. */
export function greatCirclePath(lat1: number, lon1: number, lat2: number, lon2: number, segments: number): LatLon[] {
  const count = Math.max(1, segments);
  const pointAt = greatCircle(lat1, lon1, lat2, lon2);
  return Array.from({ length: count + 1 }, (_, k) => pointAt(k / count));
}
