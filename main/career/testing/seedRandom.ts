import { vi } from 'vitest';
import { Rng } from '#shared/random/Rng.ts';

/** Makes boards, restrictions, the used market and check-ride routes the same on every run. */
export function seedRandom(seed = 1): void {
  vi.spyOn(Math, 'random').mockImplementation(new Rng(seed).next);
}
