import { hash32 } from '#shared/random/hash.ts';

interface BarcodeBar {
  x: number;
  w: number;
}

interface BarcodePattern {
  bars: BarcodeBar[];
  /** The width of all modules, in the units of the bars. */
  total: number;
}

const MODULES = 96;

function mulberry32(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), state | 1);
    t = (t + Math.imul(t ^ (t >>> 7), t | 61)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** Ink and gap alternate, and the last module is ink too, so that the strip ends on a bar. */
export function barcodePattern(seed: string): BarcodePattern {
  const draw = mulberry32(hash32(seed));
  const bars: BarcodeBar[] = [];
  let x = 0;
  for (let index = 0; index < MODULES; index++) {
    const w = 1 + Math.floor(draw() * 4);
    if (index % 2 === 0 || index === MODULES - 1) bars.push({ x, w });
    x += w;
  }
  return { bars, total: x };
}
