export const FEET_TO_METRES = 0.3048;

/** A runway length as the route rules compare it with an aircraft's minimum: in whole metres. */
export function runwayMetres(lengthFt: number): number {
  return Math.round(lengthFt * FEET_TO_METRES);
}
