/*
 * Turns a fleet size into numbers of pilots and cabin crew, and those numbers into lists of ranks,
 * senior people first.
 */
import { clamp } from '#shared/math/rounding.ts';

const MIN_POOL_PILOTS = 3;
const MAX_POOL_PILOTS = 16;
const CABIN_CREW_PER_PILOT = 2.5;
const CABIN_RESERVES = 4;

/** A pool grows slowly with the fleet, so that faces still recur at the largest airlines. */
export function poolSizeFor(airframes: number | null, largestCabinCrew: number): { pilots: number; cabin: number } {
  const fleet = Math.max(1, airframes ?? 1);
  const pilots = clamp(Math.round(2 + 2 * Math.log(fleet)), MIN_POOL_PILOTS, MAX_POOL_PILOTS);
  // The reserves keep the largest cabin covered with four to spare where the ratio to pilots would
  // fall short.
  return { pilots, cabin: Math.max(Math.round(CABIN_CREW_PER_PILOT * pilots), largestCabinCrew + CABIN_RESERVES) };
}

export function pilotRanks(count: number): string[] {
  // A lone pilot is a First Officer; from two upwards at least one is senior. Eleven give
  // round(3.3) = 3.
  const seniors = count < 2 ? 0 : Math.max(1, Math.round(count * 0.3));
  return Array.from({ length: count }, (_, i) => (i < seniors ? 'Senior First Officer' : 'First Officer'));
}

export function cabinRanks(count: number): string[] {
  // Pursers and seniors are equally many: 28 give 4, 4 and 20.
  const pursers = Math.max(1, Math.round(count * 0.15));
  return Array.from({ length: count }, (_, i) => {
    if (i < pursers) return 'Purser';
    return i < 2 * pursers ? 'Senior Cabin Crew' : 'Cabin Crew';
  });
}
