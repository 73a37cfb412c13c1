import type { Rng } from './Rng.ts';

/** Fisher–Yates from the end: a list of n elements takes n − 1 draws. */
function shuffleInPlace<T>(list: T[], rng: Pick<Rng, 'int'>): void {
  for (let i = list.length - 1; i > 0; i--) {
    const j = rng.int(0, i);
    [list[i], list[j]] = [list[j] as T, list[i] as T];
  }
}

export function shuffledWith<T>(rng: Pick<Rng, 'int'>, list: readonly T[]): T[] {
  const copy = [...list];
  shuffleInPlace(copy, rng);
  return copy;
}
