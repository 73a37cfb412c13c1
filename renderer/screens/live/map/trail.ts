import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { nearestLon } from '#shared/geo/longitude.ts';

const STRETCH_LENGTH = 200;

interface Stretch {
  id: number;
  /** Begins with the last position of the stretch before. */
  positions: LatLon[];
}

/** The flown track in stretches, oldest first, so that a new position redraws only the last of them. */
export type Trail = readonly Stretch[];

export function trailEnd(trail: Trail): LatLon | null {
  return trail.at(-1)?.positions.at(-1) ?? null;
}

/** Every longitude follows on from the one before, the first from `startLon`. Full stretches keep their identity. */
export function extendTrail(trail: Trail, [lat, lon]: LatLon, startLon: number): Trail {
  const last = trail.at(-1);
  const end = trailEnd(trail);
  const next: LatLon = [lat, nearestLon(lon, end?.[1] ?? startLon)];
  if (last && last.positions.length < STRETCH_LENGTH) {
    return trail.with(-1, { id: last.id, positions: [...last.positions, next] });
  }
  return [...trail, { id: trail.length, positions: end ? [end, next] : [next] }];
}

export function trailThrough(positions: readonly LatLon[], startLon: number): Trail {
  return positions.reduce<Trail>((trail, position) => extendTrail(trail, position, startLon), []);
}
