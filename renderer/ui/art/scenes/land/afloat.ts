/*
 * Draws landmarks as SVG markup, each in its own coordinates with the waterline at y 0 and
 * negative y going up. The shared wrapper moves the finished drawing into the picture, so a new
 * entry needs shapes only. Within an entry, later parts paint over earlier ones, so a hull that
 * follows its masts hides their feet. The strings are built once at load without random input, so
 * a landmark looks the same in each picture.
 */
import { dot, fill, line } from '#renderer/ui/art/pen.ts';
import { BARK, BLUE, CREAM, GOLD, INK, NAVY, RED, STEEL, WHITE, WOOD } from '../colours.ts';
import { at, box, cycle, ellipse, times } from '../shapes.ts';
import { windows } from './towns.ts';

/**
 * The origin lands on (140, 280) at scale 1. The red bridge shows the arithmetic: its deck runs
 * from -150 to 500, which becomes -10 to 640. The foam ellipse comes first so that the parts cover
 * it.
 */
const afloat = (...parts: string[]) => ({
  behind: '',
  before: at(140, 280, 1, ellipse(0, 1, 92, 4, WHITE, 0.45), ...parts),
});

/** Landmarks that stand in the water. */
export const AFLOAT = {
  redBridge: afloat(
    line('M-150-40Q-90-40-50-112Q30-10 110-112Q230-36 500-36', RED, 2),
    line('M-150-34H500', RED, 5),
    ...[-50, 110].map((x) => at(x, 0, 1, line('M-5 0V-114M5 0V-114M-5-108H5M-5-84H5M-5-60H5', RED, 3.5))),
  ),
  trawler: afloat(
    line('M-26-26V-92L-74-32M-26-92L40-56M-26-50L4-76', INK, 1.6),
    box(8, -56, 40, 36, WHITE, 2),
    box(4, -59, 48, 5, INK),
    windows(13, -50, 3, 1, 11),
    fill('M-80-36Q-20-18 70-26L62 0H-60Z', RED),
    line('M-79-35Q-20-18 69-26', WHITE, 4),
    times(3, (n) => dot(n * 24 - 20, -14, 4.5, GOLD)),
  ),
  dismastedYacht: afloat(
    line('M-6-18V-58l22 14M-6-54L-62-20', STEEL, 3),
    fill('M-9-52L-48-24H-9Z', '#ee8236'),
    box(-2, -27, 36, 12, CREAM, 5),
    fill('M-70-20L62-16L52 0H-46Z', WHITE),
    line('M-58-12L56-9', NAVY, 3),
  ),
  ship: afloat(
    box(-62, -48, 130, 22, WHITE),
    box(-44, -64, 92, 18, WHITE),
    ...[-18, 16].map((x) => fill(`M${x}-64l3-26h17v26Z`, RED) + box(x + 3, -92, 17, 7, INK)),
    windows(-56, -43, 15, 1, 8),
    windows(-38, -59, 10, 1, 8),
    fill('M-112-34L98-28L88 0H-88Z', NAVY),
    line('M-88-2H87', RED, 4),
    line('M-84-34V-78', INK, 1.5),
  ),
  voyagingCanoe: afloat(
    ...[-40, 18].map((x) =>
      at(
        x,
        -16,
        1,
        fill('M0 0L-6-112Q18-84 52-104Q42-40 0 0Z', '#d9703f'),
        line('M0 0L-6-114M0 0Q42-40 52-106', BARK, 2.5),
      ),
    ),
    fill('M-88-36Q-76-14-50-14H54Q78-16 86-42Q88-4 56 0H-54Q-84-4-88-36Z', BARK),
    line('M-52-16H56', WOOD, 4),
  ),
  dragonBoat: afloat(
    times(7, (n) =>
      at(n * 17 - 48, -12, 1, line('M0 0l-3-12', cycle([GOLD, WHITE], n), 8), dot(-4, -22, 4.5, '#d9a578')),
    ),
    fill('M-70 0Q-84-14-80-34l-16 2l4-7l-6-5l16-5l8-10l4 14Q-72-14-58-13H66Q84-16 90-38Q94-4 70 0Z', RED),
    dot(-82, -43, 2, GOLD),
    line('M-60-7H70', GOLD, 2.5),
    line(
      times(7, (n) => `M${n * 17 - 56}-20l10 24`),
      BLUE,
      2,
    ),
  ),
};
