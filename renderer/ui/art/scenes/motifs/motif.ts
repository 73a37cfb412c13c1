import type { Rng } from '#shared/random/Rng.ts';

export interface Casting {
  rng: Rng;
  skins: readonly [string, ...string[]];
  /** People wait in a request and celebrate in a thanks. */
  isGlad: boolean;
}

/** One subject of a scene, standing on the origin, on a scale where an adult is 100 tall. */
export interface Motif {
  width: number;
  draw(casting: Casting): string;
}

export function still(width: number, ...parts: string[]): Motif {
  return { width, draw: () => parts.join('') };
}
