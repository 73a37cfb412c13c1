/*
 * Builds SVG strings for sports pictures. The balls are drawn once as constants and set into
 * several motifs with `at`. Within a motif, parts are painted in the order given, so later ones
 * cover earlier ones. Coordinates follow SVG, with y growing downwards: things stand on y = 0 and
 * rise into negative y.
 */
import { dot, fill, line, paired } from '#renderer/ui/art/pen.ts';
import { BARK, BLUE, BRASS, CREAM, GOLD, INK, ORANGE, RED, SLATE, STEEL, TEAL, WHITE, WOOD } from '../colours.ts';
import { at, box, cycle, ellipse, times, turned } from '../shapes.ts';
import { type Motif, still } from './motif.ts';

/**
 * The ball is drawn round its own centre, turned, then lifted. At 40 degrees its tip, 19 from the
 * centre, hangs about 12 below it, so the lift of 15 keeps it above y = 0.
 */
const OVAL_BALL = turned(
  0,
  -15,
  -40,
  fill('M-19 0Q0-22 19 0Q0 22-19 0Z', BARK),
  line('M-8 0H8M-5-3v6M0-3v6M5-3v6', WHITE, 1.3),
);
const BASKETBALL = dot(0, 0, 11, ORANGE) + line('M-11 0H11M0-11V11M-7-8Q-2 0-7 8M7-8Q2 0 7 8', INK, 0.9);
/**
 * The outer patches are one triangle repeated at 0, 72, 144, 216 and 288 degrees. It spans 8 to 11
 * from the centre, inside the radius of 12.
 */
const FOOTBALL =
  dot(0, 0, 12, WHITE) +
  fill('M0-5l5 4l-2 5h-6l-2-5Z', INK) +
  times(5, (n) => turned(0, 0, n * 72, fill('M0-8l4-3h-8Z', INK)));

/**
 * `satisfies` checks the entries yet keeps their exact keys, which `Element` in scene.ts is built
 * from. In the chequered flag, the odd row length of 5 lets `n % 2` alternate down as well as
 * across: n = 0 is ink, and n = 5 below it is white. The sine depends on the column alone, so the
 * squares of a column shift together.
 */
export const SPORTS = {
  trophy: still(
    66,
    box(-20, -26, 40, 26, INK, 2),
    box(-11, -18, 22, 9, GOLD),
    paired(line('M18-78C38-82 34-54 12-52', BRASS, 3.5), fill('M0-86H22C22-56 12-48 4-44V-34L13-26H0Z', GOLD)),
    line('M13-78Q13-62 7-55', WHITE, 2.5, 0.7),
  ),
  goal: still(
    120,
    line(times(11, (n) => `M${n * 10 - 50}-84V0`) + times(8, (n) => `M-55 ${-8 - n * 10}H55`), WHITE, 0.7, 0.7),
    line('M-56 0V-86H56V0', WHITE, 4),
    at(-50, 0, 1, FOOTBALL),
  ),
  rugbyPosts: still(
    76,
    line('M-28 0V-140M28 0V-140M-28-58H28', WHITE, 4),
    paired(box(23, -30, 10, 30, RED, 2)),
    OVAL_BALL,
  ),
  fieldGoal: still(
    84,
    line('M0 0V-66M-36-138V-66H36V-138', GOLD, 4.5),
    box(-5, -32, 10, 32, BLUE, 2),
    at(22, 2, 1, OVAL_BALL),
  ),
  hoop: still(
    72,
    line('M26 0V-104L4-118', SLATE, 5),
    box(-32, -144, 58, 40, WHITE, 3),
    line('M-14-112v-16H8v16', RED, 2),
    line('M-14-110l5 22l6-22l6 22l5-22', STEEL, 1.3),
    line('M-15-110H9', ORANGE, 3),
    at(-8, -9, 1, BASKETBALL),
  ),
  wicket: still(
    72,
    line('M-22 0V-52M-12 0V-52M-2 0V-52M-23-55H-1', CREAM, 3.6),
    turned(24, 0, -14, box(-6, -48, 12, 48, WOOD, 3), line('M0-48v-20', RED, 4)),
    dot(8, -3, 5, RED),
  ),
  skis: still(
    58,
    times(4, (n) =>
      turned(
        n * 11 - 16,
        0,
        n * 6 - 9,
        line('M0 0V-104q0-8 5-10', cycle([RED, RED, TEAL, TEAL], n), 6),
        box(-4, -52, 8, 14, INK, 2),
      ),
    ),
  ),
  paddles: still(
    58,
    times(3, (n) =>
      turned(0, -40, n * 24 - 24, line('M0 40V-30', WOOD, 3.5), box(-7, -66, 14, 40, cycle([RED, GOLD, TEAL], n), 6)),
    ),
  ),
  raceCar: still(
    190,
    line('M78-30l4-16M68-47H94', INK, 4),
    fill('M-92-7Q-92-22-62-30L-32-32Q-14-52 14-48L56-34L88-32V-7Z', RED),
    fill('M-24-33Q-10-47 10-44L24-34Z', INK),
    line('M-88-11H86', WHITE, 3),
    dot(0, -21, 9, WHITE),
    line('M0-21c-6-7 6-7 0 0c-7 8 7 8 0 0', INK, 1.6),
    ellipse(-80, -20, 6, 2.5, '#ffe'),
    ...[-54, 56].map((x) => dot(x, -14, 15, INK) + dot(x, -14, 8, GOLD) + dot(x, -14, 3, INK)),
  ),
  chequeredFlag: still(
    56,
    line('M-22 0V-116', STEEL, 3),
    times(20, (n) =>
      box((n % 5) * 9 - 20, Math.floor(n / 5) * 9 - 114 + Math.sin(n % 5) * 2, 9, 9, n % 2 ? WHITE : INK),
    ),
  ),
} satisfies Record<string, Motif>;
