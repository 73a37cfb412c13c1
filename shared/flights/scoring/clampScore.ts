import { clamp, round } from '#shared/math/rounding.ts';

/** A whole score from 0 to 100; 0 for anything that is not a finite number. */
export function clampScore(n: number): number {
  return Number.isFinite(n) ? clamp(round(n), 0, 100) : 0;
}
