/*
 * Maps effect names to functions that draw weather and decorations as SVG strings. `drawScene`
 * calls the chosen ones last, with the generator that has already served the rest of the picture.
 * Scattered and hung effects share a helper each, which places the pieces while the effect draws a
 * single one at the origin.
 */
import type { Rng } from '#shared/random/Rng.ts';
import { dot, fill, line } from '../pen.ts';
import { FESTIVE, INK, LAMP, WHITE } from './colours.ts';
import { at, box, cycle, ellipse, HEIGHT, times, turned, WIDTH } from './shapes.ts';

const DOVE = 'M-16-2l5-2Q-8-9-2-4Q0-18 16-22Q14-8 8-1L22 2L18 8Q0 10-9 2Z';

/** Things hung on a cord that sags across the top of the picture. */
function strung(count: number, draw: (index: number) => string): string {
  // The height follows the cord's own curve, so the two must change together. The middle lantern
  // of 11 has `along` 0.5, which puts it at y 40 without a tilt; pieces nearer the ends lean by up
  // to 12 degrees.
  const hang = (n: number) => {
    const along = (n + 0.5) / count;
    return turned(along * WIDTH, 4 + 144 * along * (1 - along), (0.5 - along) * 24, draw(n));
  };
  return line('M0 4Q320 76 640 4', INK, 1, 0.6) + times(count, hang);
}

/**
 * `depth` limits how far down the pieces may start: confetti stays above 260, while snow and rain
 * use the full height.
 */
function scattered(rng: Rng, count: number, draw: (index: number) => string, depth = HEIGHT): string {
  return times(count, (n) => at(rng.between(0, WIDTH), rng.between(0, depth), rng.between(0.5, 1.2), draw(n)));
}

function burst(colour: string): string {
  // Eighteen rays 20 degrees apart close the circle, with short ones at the odd places and long
  // ones at the even.
  return times(18, (n) =>
    turned(0, 0, n * 20, line(n % 2 ? 'M0 8V24' : 'M0 14V33', colour, 1.5), dot(0, n % 2 ? 29 : 39, 1.5, '#ffe')),
  );
}

/** Weather and festivity, laid over the whole picture. */
export const EFFECTS = {
  snow: (rng) => scattered(rng, 130, () => dot(0, 0, 1.7, WHITE, 0.8)),
  rain: (rng) => scattered(rng, 110, () => line('M0 0l-7 18', WHITE, 1, 0.35)),
  fog: (rng) => times(8, (n) => ellipse(n * 60, rng.between(215, 270), 150, 26, 'url(#fog)')),
  confetti: (rng) => scattered(rng, 80, (n) => turned(0, 0, n * 47, box(0, 0, 6, 3, cycle(FESTIVE, n))), 260),
  bunting: () => strung(22, (n) => fill('M-11 0H11L0 22Z', cycle(FESTIVE, n))),
  lanterns: () =>
    strung(
      11,
      (n) =>
        dot(0, 14, 30, 'url(#glow)') +
        ellipse(0, 14, 10, 12, n % 2 ? '#f64' : '#fb5') +
        ellipse(0, 14, 4, 11, LAMP, 0.7) +
        box(-4, 0, 8, 3, INK) +
        box(-4, 25, 8, 3, INK),
    ),
  fireworks: (rng) =>
    times(3, (n) =>
      at(370 + n * 100, rng.between(50, 110), rng.between(0.8, 1.2), burst(cycle([LAMP, '#f9a', '#8ee'], n))),
    ),
  // Each dove is 52 further right and 18 higher than the last, so the flock climbs, and the random
  // shift keeps it from a straight line.
  doves: (rng) =>
    times(5, (n) => at(360 + n * 52, 140 - n * 18 + rng.between(-18, 18), rng.between(0.7, 1.1), fill(DOVE, WHITE))),
  gulls: (rng) =>
    times(6, (n) =>
      at(
        330 + n * 44,
        rng.between(70, 150),
        rng.between(0.6, 1.2),
        fill('M-13 0Q-6-8 0-1Q6-8 13 0Q6-4 0 3Q-6-4-13 0Z', WHITE),
      ),
    ),
} satisfies Record<string, (rng: Rng) => string>;
