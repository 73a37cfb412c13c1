/*
 * Builds fixed motifs of musical, recording and scientific equipment. Repeated pieces such as
 * drums and gongs come from small functions and are set out by the table in different sizes and
 * colours, while some instruments stand on the crate or tripod from the cargo motifs. Symmetrical
 * shapes such as the cello body are given as a right half and passed through paired. Painting
 * order does the hiding: a frame or case that comes later covers the ends of what hangs from it or
 * stands in it.
 */
import { dot, fill, line, paired } from '#renderer/ui/art/pen.ts';
import {
  BARK,
  BRASS,
  CREAM,
  GOLD,
  ICE,
  INK,
  NAVY,
  ORANGE,
  PINK,
  RED,
  SLATE,
  STEEL,
  TEAL,
  WHITE,
  WINE,
  WOOD,
} from '../colours.ts';
import { at, box, ellipse, times, turned } from '../shapes.ts';
import { CRATE, TRIPOD } from './cargo.ts';
import { type Motif, still } from './motif.ts';

/**
 * The zigzag cords run from y -44 to -4, and their points end under the gold bands, which must
 * therefore be painted after them.
 */
const drum = (colour: string) =>
  box(-21, -48, 42, 48, colour, 3) +
  line('M-20-44l8 40l8-40l8 40l8-40l8 40', CREAM, 1.4) +
  line('M-21-3H21M-21-45H21', GOLD, 4) +
  ellipse(0, -49, 21, 5, CREAM);
/**
 * Centred on the origin instead of standing on it, so the caller has to work out the height from
 * the radius. Cords reach 16 above the rim: radius 29 at y -56 and radius 19 at y -66 both reach
 * -101, within the thickness of the bar at y -102. A gong of another radius needs a new y to hang
 * from that bar.
 */
const gong = (radius: number) =>
  line(`M-6 ${-radius - 16}l-2 18M6 ${-radius - 16}l2 18`, RED, 1.5) +
  dot(0, 0, radius, BRASS) +
  dot(0, 0, radius * 0.74, GOLD) +
  dot(0, 0, radius * 0.26, BRASS);
/**
 * Fills y -48 to -1, so a second copy moved up by 48 stands on the first.
 */
const speaker = box(-22, -48, 44, 47, INK, 3) + dot(0, -20, 14, SLATE) + dot(0, -20, 6, INK) + dot(0, -41, 3.5, STEEL);
/**
 * Also centred on the origin. Two opposite quarter arcs of radius 19 give the shine, and the box
 * painted later hides the lower edge of each disc.
 */
const record = (label: string) =>
  dot(0, 0, 26, INK) +
  line('M-19 0A19 19 0 0 1 0-19M19 0A19 19 0 0 1 0 19', SLATE, 1.5) +
  dot(0, 0, 9, label) +
  dot(0, 0, 1.5, INK);

/** Instruments of music and of science. */
export const INSTRUMENTS = {
  organPipes: still(
    124,
    times(11, (n) => {
      // Index 5 gives the tallest pipe, 112, and each step outwards takes off 12, down to 52 at
      // indexes 0 and 10.
      const tall = 112 - Math.abs(n - 5) * 12;
      // Starting at -26 - tall makes every pipe end at y -26, just below the top of the case at y
      // -30, which hides the ends. Eleven pipes 9 wide at a pitch of 10.4 run from x -56.5 to
      // 56.5, so another count or pitch needs another offset to stay centred.
      return (
        box(n * 10.4 - 56.5, -26 - tall, 9, tall, STEEL, 2) +
        line(`M${n * 10.4 - 50} ${-22 - tall}V-50`, WHITE, 1.6) +
        fill(`M${n * 10.4 - 55}-38l3-7l3 7Z`, INK)
      );
    }),
    box(-60, -30, 120, 30, BARK, 2),
    box(-44, -24, 88, 10, WHITE),
    line(
      times(14, (n) => `M${n * 6 - 39}-23v4`),
      INK,
      2,
    ),
  ),
  cello: still(
    58,
    turned(
      0,
      0,
      6,
      line('M0 0V-12', STEEL, 2),
      paired(
        fill('M0-10C26-8 28-34 17-42Q10-48 16-56C22-68 12-78 0-77Z', '#b5602e'),
        line('M8-48q-3 7 1 14', INK, 1.4),
      ),
      line('M0-50V-106M0-16V-28', INK, 4.5),
      dot(0, -110, 4.5, BARK),
      line('M-1-104V-24M1-104V-24M-5-37H5', CREAM, 0.7),
    ),
    line('M-26 0L-20-78', BARK, 1.6),
  ),
  harp: still(
    78,
    line(
      times(8, (n) => `M${n * 7 - 21} ${-106 + n * 2.4}V${-12 - n * 9.5}`),
      CREAM,
      0.9,
    ),
    line('M-28-4V-112C-8-124 6-84 34-94', GOLD, 6),
    line('M33-92L-20-6', BRASS, 9),
    box(-36, -7, 34, 7, BRASS, 2),
  ),
  gongs: still(
    132,
    at(-22, -56, 1, gong(29)),
    at(33, -66, 1, gong(19)),
    line('M-60 0V-102H60V0', WINE, 7),
    paired(fill('M0-122Q14-104 40-110Q62-106 70-120Q72-100 56-100H0Z', GOLD), line('M50-2H68', WINE, 5)),
  ),
  drums: still(
    92,
    at(-21, 0, 1.15, drum(RED)),
    at(26, 3, 0.85, drum(TEAL)),
    line('M-36-80l14 20M-2-82l-14 22', WOOD, 2.5),
  ),
  bell: still(
    96,
    line('M-42 0L-34-96H34L42 0', BARK, 6),
    dot(0, -26, 6, BARK),
    paired(fill('M0-88C22-88 16-52 30-36V-30H0Z', GOLD)),
    fill('M0-88C-22-88-16-52-30-36V-30H-14C-8-50-12-80 0-88Z', BRASS),
    line('M0-88v-8M-29-32H29', BRASS, 4),
  ),
  speakers: still(50, speaker, at(0, -48, 1, speaker)),
  flightCases: still(
    92,
    ...(
      [
        [0, -4, 1],
        [-6, -42, 0.75],
      ] as const
    ).map(([x, y, size]) =>
      at(
        x,
        y,
        size,
        box(-42, -38, 84, 38, INK, 2),
        line('M-41-37H41V-1H-41ZM-41-26H41', STEEL, 2.4),
        box(-8, -19, 16, 8, GOLD),
      ),
    ),
    dot(-32, -3, 3.5, SLATE),
    dot(32, -3, 3.5, SLATE),
  ),
  records: still(
    104,
    at(-20, -56, 1.1, record(RED)),
    at(22, -46, 1, record(GOLD)),
    box(-48, -38, 96, 38, ORANGE, 3),
    times(4, (n) => box(n * 22 - 42, -30, 18, 22, n % 2 ? PINK : NAVY) + dot(n * 22 - 33, -19, 5, CREAM)),
  ),
  microscope: still(
    66,
    CRATE,
    at(
      0,
      -40,
      1,
      line('M8-6C30-14 28-44 4-48', WHITE, 8),
      line('M-18-3H20', WHITE, 7),
      line('M-18-20H14', INK, 3),
      line('M6-62L-6-34', SLATE, 10),
      line('M10-71L-9-27', INK, 4.5),
      dot(21, -26, 5, TEAL),
    ),
  ),
  surveyLevel: still(
    84,
    at(-12, 0, 1, TRIPOD, box(-9, -82, 18, 20, GOLD, 3), line('M-17-76H15', INK, 7), dot(17, -76, 3, ICE)),
    box(26, -120, 9, 120, WHITE),
    times(6, (n) => box(26, -120 + n * 20, 9, 10, RED)),
  ),
  seismograph: still(
    92,
    line('M-30 0v-24M30 0v-24M32-76v-28', SLATE, 4),
    dot(32, -106, 3.5, RED),
    box(-43, -78, 86, 58, ORANGE, 5),
    box(-36, -71, 72, 36, WHITE, 2),
    line('M-33-53h14l3-5l4 11l4-21l5 29l4-23l4 13l3-6l3 2H33', INK, 1.6),
    times(3, (n) => dot(n * 12 - 30, -27, 3, INK)),
  ),
  telescope: still(
    96,
    TRIPOD,
    turned(
      0,
      -68,
      34,
      box(-46, -11, 74, 22, WHITE, 2),
      box(-52, -13, 14, 26, NAVY, 2),
      box(28, -5, 16, 10, BRASS),
      box(-6, -12, 8, 24, BRASS),
      box(6, -19, 18, 5, NAVY),
    ),
  ),
  filmCamera: still(
    84,
    TRIPOD,
    ...[-12, 16].map((x) => dot(x, -104, 14, SLATE) + times(4, (n) => turned(x, -104, n * 90, dot(0, 8, 3.2, CREAM)))),
    box(-22, -91, 48, 29, INK, 4),
    fill('M-22-82l-18-8v26l18-8Z', SLATE),
    dot(14, -77, 4, RED),
  ),
  clapperboard: still(
    62,
    box(-27, -38, 54, 38, INK, 2),
    line('M-20-24H20M-20-12H20M0-24v12', WHITE, 1.4),
    turned(
      -27,
      -38,
      -18,
      box(0, -10, 55, 10, INK),
      times(4, (n) => fill(`M${3 + n * 13} 0l5-10h6l-5 10Z`, WHITE)),
    ),
  ),
} satisfies Record<string, Motif>;
