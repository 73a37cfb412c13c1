/*
 * Draws loads and goods as fixed motifs. Small parts are drawn about their own base point, then
 * placed, scaled and stacked by the table, with later pieces covering earlier ones. Repeated items
 * take offsets and colours from the loop index, not from a random source, so a scatter looks
 * uneven yet is the same at every draw. The instrument motifs borrow the crate and the tripod to
 * stand things on.
 */
import { oval } from '#renderer/ui/art/aircraft/ink.ts';
import { cloud, dot, fill, line } from '#renderer/ui/art/pen.ts';
import {
  BARK,
  BLUE,
  BRASS,
  CREAM,
  FESTIVE,
  GOLD,
  ICE,
  INK,
  LEAF,
  NAVY,
  ORANGE,
  PINK,
  RED,
  SLATE,
  STEEL,
  shaded,
  TEAL,
  WHITE,
  WINE,
  WOOD,
} from '../colours.ts';
import { at, box, cycle, times, turned } from '../shapes.ts';
import { type Motif, still } from './motif.ts';

/**
 * The top edge lies at y -40, and whatever is stacked on a crate relies on that height.
 */
export const CRATE =
  box(-24, -40, 48, 40, WOOD) +
  line('M-22-29H22M-22-20H22M-22-11H22', BARK, 0.7, 0.5) +
  line('M-22-38H22V-2H-22ZM-22-2L22-38', '#a9743f', 4);
/**
 * Legs meet at 0, -62, so mounted equipment has to reach down to there, as the film camera does
 * with a box that ends at y -62.
 */
export const TRIPOD = line('M0-62L-22 0M0-62L22 0M0-62L3-2M-11-30H11', BARK, 3);

/**
 * A stroke 4 wide at y -6 puts the upper face at y -8, the height from which the roofing and the
 * bullion start.
 */
const PALLET = line('M-44-6H44M-40-2h6M-3-2h6M34-2h6', BARK, 4);
const SPROUT = line('M0 0V-20', LEAF, 2) + fill('M0-12Q-16-12-16-26Q-2-26 0-12ZM0-18Q2-36 16-34Q16-20 0-18Z', LEAF);
const EAR = line('M0 0V-34', BRASS, 1.4) + times(4, (n) => line(`M-4 ${-24 - n * 6}l4 4l4-4`, GOLD, 3));
/**
 * Height is measured up from the origin, so a case stands on another when moved up by the lower
 * one's height: the gold case sits at y -28 on a teal one 28 tall and hides its handle.
 */
const suitcase = (width: number, height: number, colour: string) =>
  line(`M-6 ${-height}v-5H6v5`, INK, 2) +
  box(-width / 2, -height, width, height, colour, 4) +
  line(`M${-width / 3.4} ${1 - height}V-1M${width / 3.4} ${1 - height}V-1`, shaded(colour), 3) +
  dot(1, -height / 2, 3.5, CREAM);
/**
 * Contents are painted before the cloth, so only what rises above the mouth at about y -40 shows.
 */
const sack = (contents: string) =>
  contents +
  fill('M-18-40H18Q26-14 20 0H-20Q-26-14-18-40Z', '#dcc08c') +
  line('M-18-39H18', CREAM, 6) +
  line('M-19-18H19', RED, 2.5);
/**
 * Indexes 0 to 4 give x -14.8 to 14.8 at y -43, and 5 to 8 give -11.1 to 11.1 at y -49, so the
 * upper row rests over the gaps of the lower.
 */
const heap = (radius: number, colour: (index: number) => string) =>
  times(9, (n) => dot(((n % 5) - (n < 5 ? 2 : 1.5)) * 7.4, n < 5 ? -43 : -49, radius, colour(n)));
const pair = (item: string) => at(-22, 0, 1.1, item) + at(24, 3, 0.9, item);
/**
 * The paper is painted first and reaches below the lid, so it looks half pushed in. The lid's top
 * at y -42 is where the third box of the stack is placed.
 */
const ballotBox =
  turned(0, -46, 12, box(-9, -12, 18, 22, WHITE), line('M-4-7l8 8m0-8l-8 8', RED, 2)) +
  box(-23, -38, 46, 38, INK, 2) +
  box(-25, -42, 50, 7, SLATE, 2) +
  box(-12, -27, 24, 15, WHITE) +
  line('M-4-23l8 7m0-7l-8 7', INK, 1.8);
/**
 * Modulo sums stand in for chance: ice cores get tops at -86, -65, -72, -79 and -86, and books
 * shift by -4, 1, -3, 2, -2 and 3. Bullion rows are centred by subtracting (count - 1) / 2, so
 * four ingots lie at x -34.5, -11.5, 11.5 and 34.5, and each row rises 13, the height of an ingot.
 */
export const CARGO = {
  crates: still(100, at(-25, 0, 1, CRATE), at(25, 0, 1, CRATE), at(-8, -40, 0.85, CRATE)),
  luggage: still(
    78,
    at(-12, 0, 1, suitcase(50, 28, TEAL)),
    at(-12, -28, 1, suitcase(38, 20, GOLD)),
    at(25, 2, 1, suitcase(26, 40, RED)),
  ),
  medicalCase: still(
    66,
    line('M-16-44v-10H16v10', SLATE, 4),
    box(-29, -42, 58, 42, WHITE, 5),
    box(-31, -46, 62, 10, RED, 3),
    fill('M0-7C-24-22-9-38 0-26C9-38 24-22 0-7Z', RED),
  ),
  ballotBoxes: still(108, at(-27, 0, 1, ballotBox), at(27, 0, 1, ballotBox), at(0, -42, 1, ballotBox)),
  iceCores: still(
    104,
    times(
      5,
      (n) => box(n * 16 - 39, -86 + ((n * 7) % 4) * 7, 13, 60, ICE, 5) + line(`M${n * 16 - 35} -60v22`, WHITE, 2.5),
    ),
    box(-46, -40, 92, 40, NAVY, 4),
    times(3, (n) => turned(0, -20, n * 60, line('M-12 0H12', WHITE, 2.5))),
    fill(cloud(-38, -4, 16, 5, 8) + cloud(38, -40, 14, 5, 8), WHITE, 0.8),
  ),
  books: still(
    70,
    times(6, (n) =>
      at(
        ((n * 5) % 9) - 4,
        -n * 12,
        1,
        box(-28, -12, 56, 12, cycle([WINE, TEAL, BRASS, NAVY], n), 2),
        box(-22, -9, 50, 6, CREAM),
      ),
    ),
  ),
  catch: still(
    70,
    times(4, (n) =>
      turned(n * 13 - 20, -40, n * 14 - 20, fill('M0 16Q-10-2-2-16l-6-10H8L2-16Q10-2 0 16Z', n % 2 ? ICE : STEEL)),
    ),
    box(-32, -30, 64, 30, ORANGE, 3),
    line('M-22-20H22M-22-10H22', shaded(ORANGE), 3),
  ),
  jerrycans: still(
    84,
    times(3, (n) =>
      at(
        n * 27 - 27,
        (n % 2) * 3,
        1,
        box(-12, -34, 24, 34, n % 2 ? BLUE : GOLD, 4),
        line('M-7-34v-5H2v5M8-35v-3', INK, 2.5),
        fill('M0-26Q12-9 0-9Q-12-9 0-26Z', WHITE),
      ),
    ),
  ),
  feedSacks: still(92, pair(sack(fill(cloud(0, -43, 15, 7, 9), '#9aa860')))),
  seedSacks: still(92, pair(sack(times(5, (n) => turned(n * 5 - 10, -36, n * 13 - 26, EAR))))),
  potatoes: still(92, pair(sack(heap(5, (n) => cycle([BRASS, '#7b529e', '#b5604a'], n))))),
  cherries: still(
    100,
    pair(heap(4.6, (n) => (n % 2 ? RED : WINE)) + fill('M6-52q4-12 14-9q-3 10-14 9Z', LEAF) + CRATE),
  ),
  seedlings: still(
    96,
    times(3, (n) =>
      at(
        n * 31 - 31,
        (n % 2) * 3,
        1 + (n % 2) * 0.3,
        at(0, -20, 1, SPROUT),
        fill('M-11-20H11L8 0H-8Z', '#c8603f'),
        box(-13, -23, 26, 6, '#dd7a54', 1),
      ),
    ),
  ),
  roofing: still(
    104,
    PALLET,
    fill('M-42-8L-28-78H46L32-8Z', STEEL),
    line(
      times(8, (n) => `M${n * 9 - 36}-10l13-66`),
      SLATE,
      1.6,
    ),
    line('M-50 0L-34-96M-34 0L-18-96M-47-16h16M-44-34h16M-41-52h16M-38-70h16M-35-88h16', WOOD, 3),
  ),
  rope: still(
    76,
    times(5, (n) =>
      turned(n * 2 - 4, -30, n * 9 - 18, line(oval(0, 0, 27 - n * 2, 29 - n * 2), n % 2 ? GOLD : ORANGE, 3.5)),
    ),
    line('M-7-60v14M-2-61v15M3-61v15', RED, 4),
    line('M20-14Q26 2 40-2', ORANGE, 3.5),
    line(oval(-2, -36, 5, 9), STEEL, 2.5),
  ),
  bullion: still(
    104,
    PALLET,
    [4, 3, 2, 1]
      .map((count, row) =>
        times(count, (n) =>
          at(
            (n - (count - 1) / 2) * 23,
            -8 - row * 13,
            1,
            fill('M-11 0l3-13H8l3 13Z', GOLD),
            fill('M-11 0l3-13h3L-7 0Z', BRASS),
            line('M-5-11H7', '#fff0b8', 1.6),
          ),
        ),
      )
      .join(''),
    fill('M14-78l2 8l8 2l-8 2l-2 8l-2-8l-8-2l8-2Z', '#ffe'),
  ),
  twinPram: still(
    84,
    fill('M-6-42V-74Q-38-72-38-42Z', NAVY),
    ...[4, 21].map(
      (x, n) =>
        dot(x, -50, 7.5, '#f0c2a0') +
        fill(`M${x - 8}-52a8 8 0 0 1 16 0Z`, n ? GOLD : PINK) +
        dot(x - 2, -49, 0.8, INK) +
        dot(x + 3, -49, 0.8, INK),
    ),
    fill('M-38-44H34Q32-18-2-18Q-36-18-38-44Z', TEAL),
    line('M34-44l6-18h7M-18-9L10-20M16-9L-12-20', SLATE, 2.5),
    ...[-20, 18].map((x) => dot(x, -9, 9, INK) + dot(x, -9, 6, CREAM)),
  ),
  signpost: still(
    76,
    line('M0 0V-118', BARK, 5),
    times(4, (n) =>
      turned(
        0,
        -106 + n * 18,
        n % 2 ? 184 : -5,
        fill('M-22-7H28l9 7l-9 7H-22Z', cycle(FESTIVE, n)),
        line('M-14 0H22', INK, 2, 0.4),
      ),
    ),
  ),
} satisfies Record<string, Motif>;
