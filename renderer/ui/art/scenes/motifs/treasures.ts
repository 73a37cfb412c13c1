/*
 * Builds SVG strings for treasures, costumes, plants and festive objects. Small helpers take a
 * colour or an extra part and return a drawing standing on or near y = 0, which the motifs then
 * place, scale or mirror. Scattered dots come from fixed sine steps and not from a random source,
 * so a motif looks the same each time.
 */
import { dot, fill, line, paired } from '#renderer/ui/art/pen.ts';
import {
  BARK,
  BLUE,
  BRASS,
  CREAM,
  GOLD,
  ICE,
  INK,
  LAMP,
  LEAF,
  NAVY,
  ORANGE,
  PINK,
  PLUM,
  RED,
  SLATE,
  STEEL,
  shaded,
  TEAL,
  WHITE,
  WINE,
  WOOD,
} from '../colours.ts';
import { broadleaf, palm } from '../land/trees.ts';
import { at, box, ellipse, flipped, times, turned } from '../shapes.ts';
import { CRATE } from './cargo.ts';
import { type Motif, still } from './motif.ts';

/**
 * The top is painted after the legs and hides their ends. Its upper edge is at y = -38, where the
 * lowest layer of the cake ends (-54 + 16).
 */
const TABLE = line('M-36 0V-34M36 0V-34', BARK, 4) + box(-46, -38, 92, 16, WHITE, 2);
const MARBLE = '#f0e6d6';

/**
 * `features` is path data and not a finished element: it is filled with ink here, on top of the
 * face. The eye is given for one side only and handed to `paired`.
 */
const mask = (colour: string, features: string) =>
  fill('M-24-28Q0-20 24-28C28 6 14 28 0 30C-14 28-28 6-24-28Z', colour) +
  paired(fill('M5-6Q11-16 18-6Q11-9 5-6Z', INK)) +
  fill(features, INK);
/**
 * One path holds the stem and all its branches. It reaches 68 up, so the size is set by the scale
 * in `at`: 0.7 at y = -12 tops out near -60, inside the tank that starts at -74.
 */
const staghorn = (colour: string) =>
  line(
    'M0 0V-22L-14-40V-58M-14-40L-28-48M0-22L12-42L8-68M12-42L26-54V-64M0-12L22-24L32-36M0-10L-22-20L-30-32',
    colour,
    6,
  );
/**
 * `behind` is a finished element, painted over the gold ground but before the halo and the robe,
 * so the figure covers whatever overlaps it. The frame reaches 32 to each side, which is why two
 * panels placed at -32 and 32 meet in the middle.
 */
const panel = (robe: string, behind: string) =>
  line('M-18 0l6-22M18 0l-6-22', BARK, 4) +
  fill('M-32-20V-92Q-28-116 0-132Q28-116 32-92V-20Z', BRASS) +
  fill('M-26-26V-91Q-22-111 0-124Q22-111 26-91V-26Z', GOLD) +
  behind +
  dot(3, -90, 12, '#fff0b8') +
  fill('M-18-28Q-14-66-4-82H8Q18-60 18-28Z', robe) +
  dot(3, -89, 7, '#eebd98') +
  fill('M-5-82Q-8-100 8-96Q-1-94-1-82Z', BARK) +
  line('M2-72l10 8l7-8', shaded(robe), 4);
/**
 * Mirrored, so that in the altarpiece this figure on the right faces the one on the left.
 */
const VIRGIN = flipped(panel(NAVY, ''));
/**
 * The wing lies at negative x, behind the back of a figure whose arms reach towards positive x.
 */
const ANGEL = panel(RED, fill('M-4-76Q-14-104-24-102Q-26-70-16-48Z', WHITE));
/**
 * The `t` commands reflect the curve before them, which gives the cloth its wave. It runs from x =
 * 1 to 35, so flags 40 apart do not overlap.
 */
const flag = (colour: string) =>
  line('M0 0V-112', STEEL, 2.5) +
  dot(0, -114, 3, GOLD) +
  fill('M1-110q9-4 17 0t17 0v24q-9 4-17 0t-17 0Z', colour) +
  dot(18, -98, 5, WHITE);

/**
 * The candles of the altar cloth use `url(#glow)`, a gradient defined by `drawSky`, so that sky
 * must be in the same SVG for them to shine. On the gown, the sideways spread of the dots grows
 * with n, from 7 to about 37, to follow the widening skirt.
 */
export const TREASURES = {
  marbleFigure: still(
    60,
    CRATE,
    at(
      0,
      -40,
      1,
      paired(fill('M0 0H6L11-34L10-44L16-66L4-70V-76Q13-86 11-102H0Z', MARBLE), dot(5.5, -83, 2.6, RED, 0.45)),
      line('M-13-54H11M-11-47H11M0-30V-2M-8-38L0-30L8-38M0-95v9M-7-93h3M4-93h3', '#b9a88e', 1.5),
    ),
  ),
  ravenHat: still(
    100,
    CRATE,
    at(
      0,
      -40,
      1,
      times(3, (n) => box(-7, -60 - n * 8, 14, 7, WOOD, 2)),
      fill('M-42 0L-16-52H16L42 0Z', INK),
      fill('M-14-42Q-44-42-58-24L-20-22Z', INK),
      line('M-52-26L-20-29M-38-4H38', RED, 4),
      ellipse(0, -34, 12, 8, TEAL),
      ellipse(0, -34, 7, 5, WHITE),
      dot(0, -34, 3.4, INK),
      line('M-20-12q6-10 12 0M-4-12q6-10 12 0M12-12q6-10 12 0', CREAM, 2),
    ),
  ),
  masks: still(
    104,
    box(-42, -36, 84, 36, WINE, 4),
    line('M-26-35V-1M26-35V-1M-41-24H41', GOLD, 3),
    turned(22, -64, 14, mask(ICE, 'M-11 17Q0 0 11 17Q0 11-11 17Z')),
    turned(-20, -68, -12, mask(GOLD, 'M-14 6Q0 12 14 6Q0 32-14 6Z')),
  ),
  coralTank: still(
    100,
    box(-46, -74, 92, 66, '#6fd0dc', 4),
    at(-18, -12, 0.7, staghorn(ORANGE)),
    at(22, -12, 0.55, staghorn(PINK)),
    box(-48, -12, 96, 12, NAVY, 2),
    line('M-46-74H46', WHITE, 4),
  ),
  reef: still(
    150,
    at(-42, 0, 1.1, staghorn(PINK)),
    at(44, 0, 1, staghorn(GOLD)),
    at(0, 0, 1.6, staghorn(ORANGE)),
    ellipse(-22, -3, 20, 11, PLUM),
    ellipse(26, -1, 16, 8, TEAL),
  ),
  sunkenCanoe: still(
    170,
    fill('M-84-38Q0-20 84-38Q66 0 40 0H-40Q-66 0-84-38Z', BARK),
    ellipse(0, -33, 78, 7, '#4e3226'),
    line('M-60-16Q0-6 60-16', WOOD, 1.5),
    turned(0, -36, -24, line('M-30 0H40', WOOD, 3.5), ellipse(52, 0, 18, 7, WOOD)),
  ),
  cake: still(
    96,
    TABLE,
    times(5, (n) => {
      // Half the width of layer n: 36 for the lowest and 10 for the fifth.
      const half = 36 - n * 6.5;
      // Layer n carries 6 - n dots, each in the middle of an equal share of the width. The lowest
      // has six, 12 apart from -30 to 30; the highest has two, at -5 and 5. Layers are 16 high, so
      // the fifth starts at y = -118, where the box on top of it ends.
      return (
        box(-half, -54 - n * 16, half * 2, 16, n % 2 ? CREAM : PINK, 3) +
        times(6 - n, (k) => dot(-half + ((k + 0.5) * half * 2) / (6 - n), -51 - n * 16, 4.5, WHITE))
      );
    }),
    box(-7, -129, 14, 11, WHITE),
    fill('M-10-129l10-9l10 9Z', RED),
  ),
  altarCloth: still(
    116,
    box(-50, -54, 100, 54, WINE),
    box(-54, -58, 108, 26, WHITE, 2),
    times(
      9,
      (n) =>
        dot(n * 12 - 48, -31, 6, WHITE) +
        dot(n * 12 - 48, -31, 2.2, WINE) +
        turned(n * 12 - 48, -46, 45, box(-2.5, -2.5, 5, 5, STEEL)),
    ),
    paired(
      line('M36-58v-12', BRASS, 5),
      line('M36-72v-14', CREAM, 4),
      dot(36, -92, 14, 'url(#glow)'),
      ellipse(36, -92, 2.4, 4.5, LAMP),
    ),
    line('M0-60v-40m-11 12h22', GOLD, 4),
  ),
  gown: still(
    92,
    line('M0-96v-14', BARK, 5),
    paired(fill('M0-92L12-99Q15-84 7-70C26-54 38-26 44 0H0Z', TEAL), line('M4-66Q16-36 18-2', shaded(TEAL), 2)),
    times(34, (n) => dot(Math.sin(n * 2.4) * (7 + n * 0.92), n * 1.8 - 64, 1.3, '#fec')),
    line('M-7-70H7', GOLD, 4),
  ),
  loneAltarPanel: still(70, VIRGIN),
  altarpiece: still(134, at(-32, 0, 1, ANGEL), at(32, 0, 1, VIRGIN)),
  starAtlas: still(
    112,
    line('M0 0V-40M-20-1H20', BARK, 6),
    paired(fill('M0-36L54-40V-100H0Z', WINE), fill('M0-40Q24-50 50-44V-104Q24-110 0-100Z', CREAM)),
    line(`M0-100V-40${times(6, (n) => `M8 ${-92 + n * 8}q16-6 34-3`)}`, BARK, 1.2),
    dot(-25, -75, 19, NAVY),
    line('M-36-70l7-12l9 6l6-8M-29-82l3 18', GOLD, 1.5),
  ),
  flags: still(84, at(-36, 0, 1, flag(BLUE)), at(4, 0, 1, flag(LEAF))),
  rarePalm: still(
    96,
    at(-14, 0, 1.3, palm),
    times(12, (n) => dot(8 + Math.sin(n * 2.4) * 9, -106 + n * 2, 2.4, n % 2 ? GOLD : WHITE)),
  ),
  lemonTree: still(96, at(0, 0, 1.25, broadleaf(LEAF, '#fbe04c'))),
  snowman: still(
    76,
    dot(0, -25, 27, '#d3e2f2'),
    dot(3, -27, 24, WHITE),
    dot(0, -64, 18, '#d3e2f2'),
    dot(2, -65, 16, WHITE),
    line('M-22-40l-15-16M24-40l14-18', BARK, 2.5),
    line('M-13-49Q0-43 14-49M9-46l4 16', RED, 6),
    dot(-4, -69, 1.8, INK),
    dot(7, -69, 1.8, INK),
    fill('M1-65l15 3l-15 3Z', ORANGE),
    fill('M-12-78l3-18H9l3 18Z', SLATE),
  ),
} satisfies Record<string, Motif>;
