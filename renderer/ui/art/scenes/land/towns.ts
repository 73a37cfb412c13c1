/*
 * Draws buildings as markup, each on its own origin before `at` moves it to the line the caller
 * gives. Rows are laid left to right at a fixed spacing, with wall colours cycled by index and
 * sizes taken from `rng`. Houses get their panes from one shared grid, while the tall blocks use
 * lit floor lines instead.
 */
import { fill, line } from '#renderer/ui/art/pen.ts';
import type { Rng } from '#shared/random/Rng.ts';
import { INK, LAMP, shaded, WINDOW } from '../colours.ts';
import { at, box, cycle, ellipse, times } from '../shapes.ts';

/**
 * Needs at least one colour, so that cycling by index has something to pick.
 */
type Walls = readonly [string, ...string[]];

export function windows(x: number, y: number, columns: number, rows: number, pitch: number): string {
  // A pitch of 8 gives panes 4 wide and 5.6 high, in columns 8 apart and rows 10.4 apart.
  const pane = (n: number) =>
    `M${x + (n % columns) * pitch} ${y + Math.floor(n / columns) * pitch * 1.3}h${pitch / 2}v${pitch * 0.7}h${-pitch / 2}Z`;
  return fill(times(columns * rows, pane), WINDOW);
}

export function skyline(rng: Rng, y: number, height: number, walls: Walls): string {
  return times(25, (n) => {
    const [width, tall] = [rng.int(20, 30), height * rng.between(0.35, 1)];
    // A height of 50 gives 6 storeys, from 6 below the roof to 9 above the foot. The length is
    // drawn for lit floors only, so each of those uses up an extra random number.
    const floors = times(Math.floor(tall / 7) - 1, (floor) =>
      rng.next() < 0.6 ? `M8 ${6 - tall + floor * 7}h${rng.int(3, width - 11)}` : '',
    );
    const wall = cycle(walls, n);
    const top = n % 3 ? box(5, -tall - 4, width - 10, 5, shaded(wall)) : line(`M${width / 2} ${-tall}v-12`, wall, 1.5);
    return at(
      n * 26 - 6,
      y,
      1,
      top,
      box(0, -tall, width, tall, wall),
      box(0, -tall, 5, tall, shaded(wall)),
      line(`M0 0${floors}`, WINDOW, 1.6, 0.7),
    );
  });
}

/** Cottages along a line; with no roof colour they are flat-topped. */
export function village(rng: Rng, count: number, y: number, walls: Walls, roof: string | null, from = 10): string {
  return times(count, (n) => {
    const wall = cycle(walls, n);
    const top = roof
      ? fill('M-16-15l8-10H11l7 10Z', roof) + fill('M-15-15l7-9l7 9Z', shaded(wall))
      : box(-15, -19, 32, 5, wall, 1);
    // The walls reach 4 below the given y, which sets the cottages into the land.
    const body = box(-14, -16, 30, 20, wall) + box(-14, -16, 12, 20, shaded(wall)) + top + windows(1, -11, 2, 1, 7);
    return at(from + n * 30 + rng.between(-4, 4), y + rng.between(-3, 3), rng.between(0.75, 1.05), body);
  });
}

/** Tall town houses, shoulder to shoulder. */
export function terrace(rng: Rng, y: number, walls: Walls, roof: string): string {
  return times(22, (n) => {
    const floors = rng.int(2, 4);
    const tall = floors * 10 + 8;
    const top = n % 3 ? `M-1 ${-tall}l5-9h22l5 9Z` : `M-1 ${-tall}l16-15l16 15Z`;
    return at(
      n * 30 - 8,
      y,
      1,
      box(0, -tall, 30, tall, cycle(walls, n)),
      fill(top, roof),
      windows(5, 5 - tall, 3, floors, 8),
    );
  });
}

export const streetLamp =
  ellipse(0, -92, 26, 26, 'url(#glow)', 0.6) +
  line('M0 0V-84M-6-84H6', INK, 2.4) +
  fill('M-5 0l2-16h6l2 16ZM-9-99l9-8l9 8Z', INK) +
  fill('M-7-99H7L4-85H-4Z', LAMP);
