/*
 * Generates mountains, water and ground as markup, with distant pieces set against the shared
 * HORIZON and the near grounds filling the bottom of the picture. Fragments are joined in painting
 * order, so shadows, mist and scattered details come after the shapes they lie on. Where a
 * function takes `rng`, the number and order of its draws affect whatever is drawn next from that
 * generator, so treat them as part of the result.
 */
import { fill, line } from '#renderer/ui/art/pen.ts';
import type { Rng } from '#shared/random/Rng.ts';
import { mix, shaded, WHITE } from '../colours.ts';
import { at, box, ellipse, HEIGHT, HORIZON, times, WIDTH } from '../shapes.ts';
import { SUN_X } from '../sky.ts';

/**
 * Ends 1 below HORIZON, level with the feet of the peaks, so it veils their bases.
 */
const MIST = box(0, HORIZON - 56, WIDTH, 57, 'url(#mist)');

/** A row of peaks along the horizon. Snow covers the top `snowShare` of each. */
export function range(rng: Rng, colour: string, height: number, snowShare = 0, count = 5): string {
  const peak = (n: number) => {
    // Doubling n modulo the count visits slots 0, 2, 4, 1, 3, so neighbours do not overlap in
    // plain left to right order. The count must be odd: 4 would give 0, 2, 0, 2 and leave two
    // slots bare.
    const x = (((n * 2) % count) + rng.between(0.15, 0.85)) * (WIDTH / count);
    // A mountain is 100 units tall, hence the division. The last factor shrinks peaks from 1.1 at
    // the left edge to about 0.76 at x 640.
    const size = (height / 100) * rng.between(0.75, 1.05) * (1.1 - x / 1900);
    return at(x, HORIZON + 1, size, mountain(rng, colour, snowShare));
  };
  return times(count, peak) + MIST;
}

function mountain(rng: Rng, colour: string, snowShare: number): string {
  // Heights are fixed and only x is jittered, so both flanks have points at the same levels and
  // the snow filter cuts them evenly.
  const flank = (side: number) =>
    [0.14, 0.22, 0.4, 0.48, 0.72, 1].map((drop, n) => ({
      x: side * (drop * 112 + (n % 2 ? rng.between(5, 11) : rng.between(-4, 0))),
      y: drop * 100 - 100,
    }));
  const [left, right] = [flank(-1), flank(1)];
  const trace = (points: typeof left) => points.map(({ x, y }) => `L${x} ${y}`).join('');
  const outline = (west: typeof left, east: typeof left, foot = '') =>
    `M0-100${trace(west)}${foot}${trace([...east].reverse())}Z`;
  // Keeps points whose drop is at most the share: 0.42 keeps 0.14, 0.22 and 0.4. A share of 0
  // keeps none, so `edge` is undefined and no snow is drawn.
  const snowy = ({ y }: { y: number }) => y <= snowShare * 100 - 100;
  const edge = left.filter(snowy).at(-1);
  const hem = (from: { x: number; y: number }) =>
    times(7, (n) => `L${from.x * (0.72 - n * 0.24)} ${from.y + (n % 2 ? rng.between(2, 12) : -rng.between(2, 9))}`);
  const snow = edge ? fill(outline(left.filter(snowy), right.filter(snowy), hem(edge)), WHITE) : '';
  // Closes the left flank into a shadow, which is laid last so that it darkens snow as well as
  // rock.
  const spine = `L${rng.int(0, 30)} 0L-12-30L${rng.int(2, 10)}-48L-8-68L3-82Z`;
  return fill(outline(left, right), colour) + snow + fill(`M0-100${trace(left)}${spine}`, '#26397a', 0.27);
}

/** Rolling ground whose crest wanders about `y`. */
export function hills(rng: Rng, colour: string, y: number, swell: number, waves = 3): string {
  const step = WIDTH / waves;
  const crest = times(waves + 1, (n) => {
    // With y 224 and swell 16, even points rise to between 208 and 217.6, and odd ones dip to
    // between 230.4 and 240.
    const top = y + (n % 2 ? swell : -swell) * rng.between(0.4, 1);
    return `S${(n - 0.2) * step} ${top} ${(n + 0.25) * step} ${top}`;
  });
  return fill(`M${-step} ${y}${crest}V${HEIGHT}H${-step}Z`, colour);
}

export function volcano(colour: string): string {
  const cone = fill('M-210 0C-110-22-60-70-22-118l12 3l12-3l18 3C60-66 110-22 230 0Z', colour);
  // Repeats the left outline of the cone, so the two paths have to be edited together.
  const lee = fill('M-210 0C-110-22-60-70-22-118l12 3l-12 42l8-8l-22 56l12-10L-36 0Z', shaded(colour));
  const gullies = fill('M6-112l16 52l-4 2l22 46l-32-50l5-2ZM22-100L92-22L48-58Z', shaded(colour), 0.6);
  return at(150, HORIZON + 1, 1, cone, lee, gullies) + MIST;
}

export function tableMountain(colour: string): string {
  // Drawn in picture coordinates with its foot at 233, so unlike the volcano it does not follow
  // HORIZON.
  const mass = fill('M-60 233L10 168l22 10l34-12l14-30h170l12 28l50 34l40-30l14 6l70 59Z', colour);
  return mass + times(9, (n) => fill(`M${84 + n * 19} 139l-9 ${34 + (n % 3) * 9}l14-14Z`, shaded(colour))) + MIST;
}

/** A cliff running into the sea from the left, turfed on top. */
export function headland(rock: string, turf: string): string {
  const face = fill('M0-92C50-100 100-82 168-78l14 22l4 22l16 14l8 20H0Z', rock);
  const clefts = times(6, (n) =>
    fill(`M${14 + n * 29} ${-84 + n * 2}l-9 36l5 14L${4 + n * 30} 0h17l-6-44Z`, shaded(rock)),
  );
  const stack = fill('M220 0l5-30l9-6l6 14l5 22Z', rock) + line('M0 1H206m10 0h36', WHITE, 2, 0.7);
  return face + clefts + stack + fill('M0-96C50-104 100-86 168-81l5 10C120-66 60-80 0-70Z', turf);
}

export function sea(rng: Rng, deep: string, shallow: string): string {
  // Each band covers the lower part of the one before. Their tops lie 0, 2.2, 8.8, 19.8, 35.2 and
  // 55 below the horizon, so the visible strips widen towards the viewer.
  const bands = times(6, (n) => box(0, HORIZON + n * n * 2.2, WIDTH, 130, mix(deep, shallow, n / 5)));
  // Length grows from nothing at y 222, so y has to exceed that: 7 to 18.2 at 236, and 44 to 114.4
  // at 310.
  const ripple = (x: number, y: number, opacity: number) =>
    line(`M${x - (y - 222) / 2} ${y}h${(y - 222) * rng.between(0.5, 1.3)}`, '#fff4dc', 1.3, opacity);
  const waves = times(26, () => ripple(rng.between(0, WIDTH), rng.between(236, 310), 0.3));
  return bands + waves + times(14, (n) => ripple(SUN_X + rng.between(-14, 14) * (1 + n / 6), 234 + n * 4, 0.65));
}

export function fields(rng: Rng, colour: string): string {
  const strip = (n: number) =>
    fill(`M${n * 60 + 20} 252h30L${n * 170 - 420} 330h-90Z`, mix(colour, n % 3 ? '#f4e08a' : '#2c7048', 0.35));
  return box(0, 252, WIDTH, 108, colour) + times(12, (n) => strip(n - 1)) + hedge(rng, 253);
}

function hedge(rng: Rng, y: number): string {
  return times(54, (n) => ellipse(n * 12, y - 1, 9, rng.between(2, 5), '#37794f'));
}

// The grounds below are what the subject stands on.

const BANK = 'M0 306C110 312 200 296 320 288S540 278 640 284V360H0Z';

function bank(colour: string): string {
  return fill(BANK, colour) + fill('M0 334C140 322 220 356 380 352S560 338 640 342V360H0Z', shaded(colour), 0.4);
}

export function meadow(rng: Rng, colour: string): string {
  const tuft = line('M-4 0l-2-5M0 0v-8M4 0l3-6', shaded(colour), 1.4);
  const flower = (n: number) =>
    ellipse(rng.between(0, WIDTH), rng.between(318, 358), 1.8, 1.3, n % 2 ? WHITE : '#f6d35c');
  return bank(colour) + times(22, () => at(rng.between(0, WIDTH), rng.between(316, 358), 1, tuft)) + times(22, flower);
}

export function dryGround(rng: Rng, colour: string): string {
  const mark = () => ellipse(rng.between(0, WIDTH), rng.between(316, 358), rng.between(2, 12), 1, shaded(colour), 0.5);
  return bank(colour) + times(18, mark);
}

export function beach(rng: Rng): string {
  // The outline is stroked 7 wide and the sand then covers its inner half, leaving 3.5 of foam
  // along the crest.
  return at(0, -9, 1, fill(BANK, WHITE, 0.3)) + line(BANK, WHITE, 7, 0.9) + dryGround(rng, '#f3dca8');
}

export function paving(colour: string): string {
  // Joints are 56 apart at the top and 92 at the bottom, so they fan out from n 7, which is
  // upright at x 320.
  const joints = times(15, (n) => `M${n * 56 - 72} 298L${n * 92 - 324} 360`);
  const kerb = box(0, 292, WIDTH, 6, mix(colour, WHITE, 0.45));
  return box(0, 292, WIDTH, 68, colour) + kerb + line(`${joints}M0 312H640M0 333H640`, shaded(colour), 1, 0.4);
}

export function apron(): string {
  const lamps = times(11, (n) => ellipse(20 + n * 60, 270, 2, 1.6, '#fd8'));
  const markings = line('M-10 352C120 346 150 304 320 302H650', '#f2bb45', 2.5) + line('M0 274H640', WHITE, 1.5, 0.6);
  return box(0, 270, WIDTH, 90, '#8593a8') + markings + lamps;
}
