/*
 * Builds trees as markup and scatters them along a line. The fixed kinds are strings made once at
 * load, and one grove repeats a single drawing, varying it by place and size alone. To mix kinds,
 * join several groves.
 */
import { cloud, dot, fill, line, moved } from '#renderer/ui/art/pen.ts';
import type { Rng } from '#shared/random/Rng.ts';
import { BARK, LEAF, PINE, shaded, WHITE } from '../colours.ts';
import { at, ellipse, times, turned } from '../shapes.ts';

// Trees stand on the origin and are about 100 tall.

const FIR = fill('M0-100L13-72H7L21-44H12L28-12H3V0H-3V-12H-28L-12-44H-21L-7-72H-13Z', PINE);
const FIR_SHADE = fill('M0-100V-12H-28L-12-44H-21L-7-72H-13Z', '#10304a', 0.3);
const FIR_SNOW = fill(
  'M0-100L11-76L3-80L-2-75L-10-78ZM-8-68L0-64L8-68L18-49L6-54L-2-48L-17-52ZM-13-40L0-35L13-40L24-19L9-25L0-18L-10-25L-24-20Z',
  WHITE,
);
const FROND = 'M0 0C12-17 36-15 50 6L41 0L40 5L32-3L30 3L22-4L19 2L12-3Z';

export const fir = FIR + FIR_SHADE;
/**
 * The shade goes on last so that it dims the snow on the left side too.
 */
export const snowyFir = FIR + FIR_SNOW + FIR_SHADE;

export const palm =
  fill('M-4 0C-3-34 3-62 14-88l4 1C9-60 4-32 4 0Z', '#96704c') +
  [1, -1]
    .map((side) => {
      // Four fronds a side, turned by 42, 10, -22 and -54 degrees about the top of the trunk; the
      // negative x scale mirrors the second set.
      const fronds = times(4, (n) => turned(0, 0, 42 - n * 32, fill(FROND, n % 2 ? LEAF : '#2b7d52')));
      return moved(`translate(16 -88) scale(${side * 0.82} .82)`, fronds);
    })
    .join('') +
  dot(13, -84, 3, BARK) +
  dot(19, -84, 3, BARK);

export const cypress =
  fill('M0-100C12-70 15-24 5 0H-5C-15-24-12-70 0-100Z', PINE) +
  fill('M0-100C-3-60-2-30 0 0H-5C-15-24-12-70 0-100Z', shaded(PINE));

export const acacia =
  line('M0 0C2-24-4-40-26-64M0-26C6-44 18-54 32-66M-4-40L2-72', BARK, 3.5) +
  fill('M-62-62C-52-76-30-74-22-80C-4-90 22-86 32-78C48-78 62-72 66-63C30-58-20-58-62-62Z', '#5d7f3c') +
  ellipse(6, -78, 30, 5, '#7c9a48');

export function broadleaf(colour = LEAF, fruit?: string): string {
  // Turning 2.4 radians a step, close to the golden angle, while the radius grows with the square
  // root spreads the fruit evenly. The last one is 32 by 25.6 out at most, within the 36 by 30
  // crown.
  const crop = (ripe: string) =>
    times(16, (n) =>
      dot(Math.cos(n * 2.4) * 8 * Math.sqrt(n + 1), Math.sin(n * 2.4) * 6.4 * Math.sqrt(n + 1) - 65, 2.8, ripe),
    );
  const crown = fill(cloud(0, -64, 36, 30, 11), shaded(colour)) + fill(cloud(6, -70, 27, 22, 9), colour);
  return fill('M-6 0Q-2-20-4-44H4Q2-20 6 0Z', BARK) + crown + (fruit ? crop(fruit) : '');
}

/** Trees scattered along a line. */
export function grove(rng: Rng, tree: string, count: number, y: number, size: number, from = 0, to = 640): string {
  // Each tree keeps to its own slot, which limits bunching: 7 trees over 220 get about 31.4 each.
  const step = (to - from) / count;
  return times(count, (n) =>
    at(from + (n + rng.next()) * step, y + rng.between(0, 5), size * rng.between(0.7, 1.15), tree),
  );
}
