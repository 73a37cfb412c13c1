const MULTIPLIER = 1_664_525;
const INCREMENT = 1_013_904_223;
const MAX_STATE = 0xffff_ffff;

/** A list that is known to hold something. */
export type NonEmpty<T> = readonly [T, ...T[]];

/**
 * A 32-bit linear congruential generator. Crews, flight numbers and registrations are derived from a seed instead of
 * being stored, so its arithmetic must never change, and every draw takes exactly one step whatever its arguments.
 */
export class Rng {
  #state: number;

  constructor(seed = 1) {
    this.#state = seed >>> 0 || 1;
  }

  /** From 0 to 1, both included. Bound, so that it can be handed on as a random source. */
  readonly next = (): number => {
    this.#state = (Math.imul(this.#state, MULTIPLIER) + INCREMENT) >>> 0;
    return this.#state / MAX_STATE;
  };

  int(min: number, maxInclusive: number): number {
    return randomBetween(min, maxInclusive, this.next);
  }

  between(min: number, max: number): number {
    return min + this.next() * (max - min);
  }

  pick<T>(list: NonEmpty<T>): T;
  pick<T>(list: readonly T[]): T | undefined;
  pick<T>(list: readonly T[]): T | undefined {
    return pickRandom(list, this.next);
  }
}

/** A whole number with both ends included, from one value of a source that may give exactly 1. */
export function randomBetween(min: number, maxInclusive: number, random: () => number = Math.random): number {
  return Math.min(maxInclusive, min + Math.floor(random() * (maxInclusive - min + 1)));
}

export function pickRandom<T>(list: NonEmpty<T>, random?: () => number): T;
export function pickRandom<T>(list: readonly T[], random?: () => number): T | undefined;
export function pickRandom<T>(list: readonly T[], random: () => number = Math.random): T | undefined {
  return list[randomBetween(0, list.length - 1, random)];
}

export function isNonEmpty<T>(list: readonly T[]): list is NonEmpty<T> {
  return list.length > 0;
}
