import { numericOrNull, textOrNull } from '#shared/looseJson.ts';
import { round } from '#shared/math/rounding.ts';

/** A plan's largest figures are times in epoch seconds. */
const LARGEST_FIGURE = 1e11;

/** SimBrief writes nearly every number as text, some with a unit after it. */
export function readNumber(value: unknown): number | null {
  const number = numericOrNull(typeof value === 'string' ? Number.parseFloat(value) : value);
  return number !== null && Math.abs(number) <= LARGEST_FIGURE ? number : null;
}

/** A whole number; 0 is SimBrief's way of leaving a weight out. */
export function numOrNull(value: unknown): number | null {
  const number = readNumber(value);
  return number ? round(number) : null;
}

export function trimmedOrNull(value: unknown): string | null {
  return textOrNull(value)?.trim() || null;
}
