/*
 * Draws pumps, poles, engines and other machinery as fixed motifs, painted back to front in the
 * order the parts are joined. The pump and the pole stand apart from the table because two motifs
 * use each of them.
 */
import { dot, fill, line } from '#renderer/ui/art/pen.ts';
import { BARK, BLUE, GOLD, ICE, INK, LAMP, NAVY, RED, SLATE, STEEL, shaded, TEAL, WHITE, WOOD } from '../colours.ts';
import { at, box, ellipse, times, turned } from '../shapes.ts';
import { type Motif, still } from './motif.ts';

/**
 * The spout opens at x 42, y -64. The stream and bucket of runningWater are lined up with it, so
 * they must move if it does.
 */
const PUMP =
  box(-44, -8, 80, 8, SLATE) +
  box(-42, -44, 42, 34, BLUE, 6) +
  line('M-36-36h28M-36-27h28M-36-18h28', NAVY, 2) +
  line('M16-34V-72H42v8', STEEL, 10) +
  dot(16, -27, 20, TEAL) +
  dot(16, -27, 9, shaded(TEAL)) +
  line('M16-76v-8m-9 0h18', RED, 3.5);

/**
 * Wires share the pole's coordinates, so they lean with it when the fallen pole is turned.
 */
const pole = (wires: string) =>
  line('M0 0V-140M-24-128H24M-18-112H18', BARK, 5) +
  line('M-21-131v-4M21-131v-4M-15-115v-4M15-115v-4', WHITE, 3.5) +
  box(3, -102, 13, 20, STEEL, 3) +
  wires;

/**
 * Six bars turned in steps of 30 degrees give the gear twelve teeth, each standing 9 beyond the
 * disc of radius 37. Colours such as #ffe and #5bf do not match the six-digit pattern in relit, so
 * it leaves them untinted. The glow fill points to an id that the surrounding SVG has to define.
 */
export const MACHINES = {
  gearWheel: still(
    96,
    times(6, (n) => turned(0, -46, n * 30, box(-7, -46, 14, 92, SLATE, 2))),
    dot(0, -46, 37, SLATE),
    dot(0, -46, 29, STEEL),
    times(5, (n) => turned(0, -46, n * 72, dot(0, 19, 5, SLATE))),
    dot(0, -46, 8, INK),
    line('M6-52l10-8l-2-8l14-8', INK, 2.5),
  ),
  pump: still(96, PUMP),
  runningWater: still(
    116,
    at(
      -8,
      0,
      1,
      PUMP,
      line('M42-58V-22', ICE, 7),
      fill('M27-24H57L53 0H31Z', RED),
      ellipse(42, -24, 15, 3, ICE),
      times(5, (n) => dot(26 + n * 8, -32 - (n % 2) * 7, 2, ICE)),
    ),
  ),
  jetEngine: still(
    120,
    line('M-40-9H40M-24-9v-14M24-9v-14', GOLD, 5),
    dot(-32, -5, 5, INK),
    dot(32, -5, 5, INK),
    fill('M30-70L60-52L30-34Z', SLATE),
    fill('M-36-86Q10-92 40-72V-32Q10-14-36-18Z', NAVY),
    ellipse(-36, -52, 19, 34, STEEL),
    ellipse(-37, -52, 14, 28, INK),
    line(
      times(12, (n) => `M-37-52l${Math.cos(n * 0.524) * 12} ${Math.sin(n * 0.524) * 25}`),
      SLATE,
      1.6,
    ),
    dot(-38, -52, 5, WHITE),
    line('M4-84Q16-52 4-20', GOLD, 3),
  ),
  fallenPole: still(100, turned(-28, 0, 24, pole(line('M-21-133Q-50-80-26-20M21-133Q60-100 48-30', INK, 1)))),
  litPole: still(
    76,
    pole(
      line('M0-92q-20-14-30-4', SLATE, 2.5) +
        dot(-30, -90, 44, 'url(#glow)') +
        fill('M-30-92L-58 0H-2Z', LAMP, 0.2) +
        dot(-30, -91, 5, '#ffe'),
    ),
  ),
  cableDrum: still(
    64,
    dot(0, -30, 30, WOOD),
    dot(0, -30, 22, INK),
    dot(0, -30, 16, SLATE),
    dot(0, -30, 10, WOOD),
    dot(0, -30, 3, INK),
  ),
  fireEngine: still(
    168,
    line('M-30-78H76M-30-70H76', STEEL, 2.5),
    line(
      times(10, (n) => `M${n * 11 - 26}-78v8`),
      STEEL,
      2,
    ),
    box(-62, -72, 14, 7, '#5bf', 3),
    fill('M-80-14V-42l10-24H80V-14Z', RED),
    fill('M-74-42l7-18h26v18Z', ICE),
    times(3, (n) => box(n * 35 - 28, -60, 30, 24, STEEL, 2)),
    box(-80, -32, 160, 5, WHITE),
    ...[-48, 48].map((x) => dot(x, -14, 14, INK) + dot(x, -14, 6, STEEL)),
  ),
} satisfies Record<string, Motif>;
