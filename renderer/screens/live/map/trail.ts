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

const isFull = ({ positions }: Stretch) => positions.length >= STRETCH_LENGTH;

export function trailEnd(trail: Trail): LatLon | null {
  return trail.at(-1)?.positions.at(-1) ?? null;
}

/** Every longitude follows on from the one before, the first from `startLon`. Full stretches keep their identity. */
export function extendTrail(trail: Trail, positions: readonly LatLon[], startLon: number): Trail {
  const stretches = trail.map((stretch) =>
    isFull(stretch) ? stretch : { ...stretch, positions: [...stretch.positions] },
  );
  for (const [lat, lon] of positions) {
    const last = stretches.at(-1);
    const end = trailEnd(stretches);
    const next: LatLon = [lat, nearestLon(lon, end?.[1] ?? startLon)];
    if (last && !isFull(last)) last.positions.push(next);
    else stretches.push({ id: stretches.length, positions: end ? [end, next] : [next] });
  }
  return stretches;
}

export function trailThrough(positions: readonly LatLon[], startLon: number): Trail {
  return extendTrail([], positions, startLon);
}
