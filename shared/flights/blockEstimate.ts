/** Taxi, climb and approach: what an estimate adds to the time at cruise speed. */
const BLOCK_TIME_OVERHEAD_MIN = 25;

export function estimateBlockMinutes(distanceNm: number, cruiseKts: number): number {
  return cruiseKts > 0 ? Math.round((distanceNm / cruiseKts) * 60 + BLOCK_TIME_OVERHEAD_MIN) : 0;
}
