import type { SimSnapshot } from '#shared/sim/snapshot.ts';

const LATEST_DATE_MS = 8.64e15;
/** Far beyond any altitude, speed or fuel load, and well within what the store holds. */
const LARGEST_READING = 1e9;

/** False for a frame with a reading that no simulator can mean. Kept, it could leave a leg that cannot be logged. */
export function isPossibleFrame({ timestamp, ...readings }: SimSnapshot): boolean {
  return (
    timestamp >= 0 &&
    timestamp <= LATEST_DATE_MS &&
    Math.abs(readings.latitude) <= 90 &&
    Math.abs(readings.longitude) <= 360 &&
    Object.values(readings).every((reading) => typeof reading !== 'number' || Math.abs(reading) <= LARGEST_READING)
  );
}
