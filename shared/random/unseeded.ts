import { sumOf } from '#shared/math/sum.ts';
import { randomBetween } from './Rng.ts';
import { shuffledWith } from './shuffle.ts';

/** A number from `min` up to, but not including, `max`. */
export function randInRange(min: number, max: number): number {
  return min + Math.random() * (max - min);
}

/** Eight characters of 0-9 and a-z. */
export function randomId(): string {
  return Array.from({ length: 8 }, () => randomBetween(0, 35).toString(36)).join('');
}

/** An item drawn in proportion to its weight; null when nothing weighs anything. */
export function pickWeighted<T>(items: readonly T[], weightOf: (item: T) => number): T | null {
  const total = sumOf(items, (item) => Math.max(0, weightOf(item)));
  if (total <= 0) return null;
  let remaining = Math.random() * total;
  for (const item of items) {
    remaining -= Math.max(0, weightOf(item));
    if (remaining < 0) return item;
  }
  return items.at(-1) ?? null;
}

export function shuffled<T>(list: readonly T[]): T[] {
  return shuffledWith({ int: randomBetween }, list);
}
