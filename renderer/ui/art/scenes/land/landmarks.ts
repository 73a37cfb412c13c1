/*
 * Builds the landmark drawings and sorts each into one of two depths, behind the near landscape or
 * in front of it. Two wrappers fix position and scale for the buildings, so their shapes are drawn
 * about the origin with height as negative y. Small helpers return markup for recurring pieces,
 * and entries join those strings in painting order, the last on top. Symmetrical shapes can give
 * just one half to `paired`, which adds the mirror image. Nothing is random and everything is
 * computed at load, so helpers must be defined above the table that calls them.
 */
import { cloud, dot, fill, line, paired } from '#renderer/ui/art/pen.ts';
import {
  BARK,
  BRASS,
  CREAM,
  FESTIVE,
  FLAME,
  GOLD,
  ICE,
  INK,
  NAVY,
  RED,
  SLATE,
  STEEL,
  shaded,
  TEAL,
  WHITE,
  WINDOW,
  WINE,
} from '../colours.ts';
import { at, box, cycle, ellipse, times, turned } from '../shapes.ts';
import { AFLOAT } from './afloat.ts';
import { windows } from './towns.ts';

/**
 * The clock tower also passes this through `shaded` for its grooves, so both tones follow the one
 * value.
 */
const STONE = '#dcc59c';

/** On the skyline, behind the near layer of the landscape. */
const distant = (...parts: string[]) => ({ behind: at(130, 254, 1, ...parts), before: '' });
/** On the ground, beside the subject. */
const close = (...parts: string[]) => ({
  behind: '',
  before: at(122, 313, 1.22, ellipse(0, 0, 84, 5, INK, 0.18), ...parts),
});
/**
 * An arched opening 18 wide and 29 high: 20 of straight side plus an arch of radius 9. Its foot is
 * on the origin, so callers place and size it with `at`; the mosque's 1.35 makes it about 24 by
 * 39. Passing WINDOW as the colour turns the same shape into an arched window, as the church does.
 */
const door = (colour: string) => fill('M-9 0V-20a9 9 0 0 1 18 0V0Z', colour);
/**
 * A roof with upswept tips, centred on x 0. With y -36 and half 70, the tips are 70 either side at
 * -41, the flat top runs from -28 to 28 at -55, and the underside lies at -34 between -62 and 62.
 * `half` has to stay above 8, or the ends of the underside cross over. In the pagoda each storey
 * is joined after the roof below, so the second wall, from -78 to -40, hides the middle of the
 * first roof.
 */
const eaves = (y: number, half: number, colour: string) =>
  fill(
    `M${-half} ${y - 5}Q${-half * 0.6} ${y - 4} ${-half * 0.4} ${y - 19}H${half * 0.4}Q${half * 0.6} ${y - 4} ${half} ${y - 5}L${half - 8} ${y + 2}H${8 - half}Z`,
    colour,
  );
/**
 * Eight puffs that rise evenly but drift left with the square of n, which bends the column. The
 * first sits on the origin at 11 by 8, and the last is at (-107.8, -91) at 46 by 26.2. Later,
 * bigger puffs paint over earlier ones, and the even ones are shaded so that neighbours stay
 * distinct.
 */
const smoke = (colour: string) =>
  times(8, (n) =>
    fill(cloud(-n * n * 2.2, -n * 13, 11 + n * 5, 8 + n * 2.6, 9), n % 2 ? colour : shaded(colour), 0.92),
  );
/**
 * The part both schools have in common, so a change here alters the two together. The windows
 * start at 22 and 46, right of the door, and the mirror copy fills the left side. The wall ends at
 * y -52, where one school adds a roof and the other bare rafters.
 */
const schoolroom =
  box(-70, -52, 140, 52, CREAM) + box(-70, -10, 140, 10, TEAL) + door(BARK) + paired(windows(22, -40, 2, 1, 24));

/**
 * `satisfies` checks that each entry has both depths while keeping the literal keys for callers.
 * Ash and fire set their own positions. The plume is centred on x 150, where `volcano` in
 * terrain.ts also sets its cone, so move the two together. The flames step right by 22 and drop
 * with the square of n, from (14, 180) to (168, 226.55), which makes them run down a slope. The
 * lighthouse beam ends at 122 + 440 × 1.22 = 658.8, past the 640 edge, so its far end stays out of
 * view.
 */
export const LANDMARKS = {
  ...AFLOAT,
  ironTower: distant(
    paired(
      fill('M0-190L3-150C6-100 16-50 42 0H24Q16-30 0-32V-48H12L6-84H0Z', '#75584c'),
      box(0, -52, 26, 6, BARK),
      box(0, -92, 14, 5, BARK),
      box(0, -160, 6, 6, BARK),
    ),
  ),
  clockTower: distant(
    box(-14, -112, 28, 112, STONE),
    line('M-7-100V0M0-100V0M7-100V0', shaded(STONE), 2),
    box(-18, -136, 36, 34, STONE),
    fill('M-18-136l10-18v-10L0-190l8 26v10l10 18Z', SLATE),
    dot(0, -119, 12, '#ffe'),
    line('M0-128v9l6 3', INK, 1.6),
  ),
  radioTower: distant(
    paired(
      fill('M0-196L3-140C6-80 14-40 34 0H20L0-34Z', RED),
      box(0, -140, 8, 8, WHITE),
      box(0, -84, 15, 11, WHITE),
      box(0, -112, 6, 8, WHITE),
    ),
  ),
  needle: distant(
    paired(fill('M0-214L2-170H5V-136H10V-96H16V-52H23V0H0Z', '#b9cde2')),
    fill('M0-214L-2-170H-5V-136H-10V-96H-16V-52H-23V0H0Z', '#7f9fc4'),
  ),
  dome: distant(
    box(-56, -66, 150, 66, STONE),
    box(-59, -70, 124, 6, BARK),
    box(-34, -88, 68, 24, WHITE),
    fill('M-35-88C-34-120-16-134 0-138C16-134 34-120 35-88Z', '#c8603f'),
    line('M-15-88Q-14-122 0-138Q14-122 15-88', CREAM, 2),
    fill('M-5-136v-12l5-12l5 12v12Z', WHITE),
    box(62, -130, 20, 70, STONE),
    box(59, -134, 26, 6, BARK),
    windows(66, -122, 2, 4, 8),
    windows(-26, -82, 4, 1, 15),
  ),
  mosque: close(
    box(-52, -48, 104, 48, WHITE),
    fill('M-30-48C-48-78-12-92 0-108C12-92 48-78 30-48Z', TEAL),
    line('M0-108v-10', GOLD, 2),
    paired(
      box(58, -126, 12, 126, CREAM),
      box(54, -98, 20, 5, BRASS),
      fill('M56-126l8-22l8 22Z', TEAL),
      at(32, 0, 1, door(WINDOW)),
    ),
    at(0, 0, 1.35, door(WINDOW)),
  ),
  minaret: close(
    box(-80, -40, 160, 40, '#a8503c'),
    times(10, (n) => box(-80 + n * 16.6, -47, 10, 8, '#a8503c')),
    box(-20, -140, 40, 140, '#c4684a'),
    box(-8, -164, 16, 26, '#c4684a'),
    box(-20, -134, 40, 6, TEAL),
    dot(0, -166, 7, GOLD),
    windows(-12, -118, 2, 3, 16),
    door(BARK),
  ),
  pagoda: close(
    times(
      3,
      (n) =>
        box(-38 + n * 9, -38 - n * 40, 76 - n * 18, 38, RED) +
        windows(-13, -26 - n * 40, 3, 1, 10) +
        eaves(-36 - n * 38, 70 - n * 13, '#3c4a66'),
    ),
    line('M0-130v-24', GOLD, 3),
    box(-50, -5, 100, 5, STONE),
  ),
  monastery: close(
    fill('M-76 0l6-62H70l6 62Z', WHITE),
    box(-70, -60, 140, 10, WINE),
    eaves(-62, 90, BARK),
    box(-30, -112, 60, 36, WHITE),
    box(-30, -108, 60, 8, WINE),
    eaves(-112, 50, GOLD),
    line('M0-130v-12', GOLD, 4),
    windows(-22, -95, 4, 1, 12),
    paired(windows(20, -42, 3, 1, 16)),
    door(WINE),
  ),
  church: close(
    box(-20, -54, 96, 54, CREAM),
    fill('M-20-54V-82H62l20 28Z', '#c8603f'),
    box(-58, -112, 42, 112, WHITE),
    fill('M-63-112l26-48l26 48Z', SLATE),
    line('M-37-160v-14m-5 5h10', GOLD, 2),
    at(-37, 0, 1.2, door(BARK)),
    at(-37, -76, 0.8, door(WINDOW)),
    times(3, (n) => at(2 + n * 27, -16, 0.8, door(WINDOW))),
  ),
  school: close(
    schoolroom,
    fill('M-80-50l22-32H58l22 32Z', RED),
    line(
      times(9, (n) => `M${n * 13 - 52}-80L${n * 17 - 68}-52`),
      WINE,
      1,
    ),
    box(-9, -100, 18, 19, WHITE),
    fill('M-14-100l14-12l14 12Z', RED),
    dot(0, -90, 4, BRASS),
  ),
  rooflessSchool: close(
    schoolroom,
    line('M-72-52l16-28H20M-40-52l8-28M-8-52V-80M22-52l-4-28M50-52l-4-16M70-52l8-12', BARK, 3.5),
    turned(84, -14, 50, box(-20, -9, 40, 18, RED)),
  ),
  chalet: close(
    fill('M-58 0V-62L0-98L58-62V0Z', '#a86c40'),
    box(-58, -30, 116, 30, CREAM),
    box(28, -104, 12, 26, SLATE),
    line('M-72-56L0-100L72-56', BARK, 8),
    line('M-73-61L0-106L73-61', WHITE, 8),
    windows(-32, -64, 4, 1, 18),
    line(`M-60-44H60M-60-32H60${times(13, (n) => `M${n * 10 - 60}-44v12`)}`, BARK, 2.5),
    paired(windows(22, -22, 2, 1, 16)),
    at(0, 0, 0.9, door(RED)),
  ),
  seedVault: close(
    fill('M-130 0Q-110-70-30-84L10 0Z', '#dce9f6'),
    fill('M-70-50L20-122V0H-40Z', SLATE),
    box(20, -122, 42, 122, STEEL),
    dot(41, -98, 44, 'url(#glow)', 0.6),
    box(25, -116, 32, 32, '#6ed'),
    fill('M25-116l16 18l16-18v32l-16-14l-16 14Z', '#dff'),
    box(29, -40, 24, 40, INK),
  ),
  greenhouse: close(
    fill('M-74 0V-52L-48-84H48L74-52V0Z', ICE, 0.85),
    times(7, (n) => fill(cloud(n * 19 - 57, -18, 9, 15, 7), '#4c9e55')),
    line(
      `M-74 0V-52L-48-84H48L74-52V0M-74-52H74${times(5, (n) => `M${n * 25 - 50} 0V-52L${n * 16 - 32}-84`)}`,
      WHITE,
      2.5,
    ),
  ),
  lighthouse: close(
    fill('M0-128L440-200V-120Z', '#fec', 0.16),
    fill('M-21 0l8-114h26l8 114Z', WHITE),
    fill('M-19-26l1.6-22h35l1.6 22ZM-16-70l1.5-22h29l1.5 22ZM-15-138l15-14l15 14Z', RED),
    dot(0, -128, 34, 'url(#glow)'),
    box(-10, -138, 20, 20, '#fd8'),
    box(-19, -119, 38, 6, INK),
    at(0, 0, 0.65, door(INK)),
  ),
  ruins: close(
    fill('M-84 0V-92l20-8l6 20l18 4l4 26l16 10V0ZM16 0V-44l16-6l8-26l22-6l16 14V0Z', '#c98a66'),
    windows(-76, -72, 2, 2, 20),
    windows(42, -58, 2, 1, 18),
    fill('M-70 0l30-28l20 6l22-16l26 20l22-4L74 0Z', '#a3948a'),
    line('M-30-16l44-40M-4-8l50-22', BARK, 5),
  ),
  screen: close(
    dot(0, -76, 130, 'url(#glow)', 0.5),
    line('M-76 0V-124M76 0V-124', BARK, 4),
    box(-74, -122, 148, 86, '#ffe'),
    box(-69, -117, 138, 76, '#8cd'),
    dot(34, -94, 12, '#fe9'),
    fill('M-69-58l40-42l26 24l16-10l34 28Z', '#396'),
    box(-69, -60, 138, 19, '#28b'),
  ),
  silkBanner: close(
    line('M-64 0V-166H64V0', BARK, 4),
    box(-58, -164, 116, 146, WINE),
    box(-48, -154, 96, 126, GOLD),
    box(-43, -149, 86, 116, NAVY),
    times(12, (n) => turned(0, -91, n * 30, ellipse(0, -26, 7, 13, cycle(FESTIVE, n % 3)))),
    dot(0, -91, 16, WHITE),
    dot(0, -91, 10, GOLD),
  ),
  ashPlume: {
    behind: at(
      150,
      110,
      1,
      smoke('#8a8290'),
      ellipse(0, 6, 16, 4, FLAME),
      line('M-4 8l-8 22l4 12M8 8l8 16', FLAME, 2.5),
    ),
    before: '',
  },
  wildfire: {
    behind: '',
    before:
      at(120, 168, 1.2, smoke('#8a8290')) +
      at(
        0,
        0,
        1,
        dot(110, 190, 110, 'url(#glow)'),
        times(8, (n) =>
          at(
            14 + n * 22,
            180 + n * n * 0.95,
            0.9 + (n % 3) * 0.25,
            fill('M-12 4Q-16-10-6-18Q-6-10-2-10Q-4-22 4-32Q4-18 12-10Q16-2 12 4Z', FLAME),
            fill('M-5 4Q-6-6 2-14Q8-4 6 4Z', '#fd6'),
          ),
        ),
      ),
  },
} satisfies Record<string, { behind: string; before: string }>;
