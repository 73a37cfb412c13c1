/*
 * Assembles places that need a setting of their own: sports grounds, rooms with a view, a stage
 * and the sea bed. Sports grounds fill the near and ground layers, while the others put one
 * finished picture in `room`. Rooms with a view also spread in a landscape built from the same
 * `rng`, and their wall has openings for it to show through. Joining order is painting order
 * throughout.
 */
import { dot, fill, line, paired } from '#renderer/ui/art/pen.ts';
import type { Rng } from '#shared/random/Rng.ts';
import { BRASS, CREAM, FESTIVE, GOLD, INK, LAMP, NAVY, RED, SLATE, shaded, WHITE, WINE, WOOD } from '../colours.ts';
import { at, box, cycle, ellipse, times } from '../shapes.ts';
import { LANDSCAPES, type Landscape } from './landscapes.ts';
import { paving } from './terrain.ts';

/**
 * Spread first, so that the fields a venue sets afterwards replace these.
 */
const NO_VIEW = { far: '', middle: '', near: '', ground: '' };

function stands(rng: Rng): string {
  const mast = line('M0 0V-84', SLATE, 3) + dot(0, -92, 46, 'url(#glow)') + box(-17, -102, 34, 20, SLATE, 2);
  const bulbs = times(8, (n) => dot(-12 + (n % 4) * 8, n < 4 ? -96 : -88, 2.8, '#ffe'));
  const fans = times(480, (n) => {
    // Six rows of 80. Subtracting the squared distance from the centre lifts the ends by up to 22,
    // so the top row runs from 204 in the middle to about 182 at the sides and follows the curved
    // rim.
    const x = (n % 80) * 8 + rng.between(0, 5);
    return dot(x, 204 + Math.floor(n / 80) * 10 - ((x - 320) / 320) ** 2 * 22, 2.7, rng.pick(FESTIVE), 0.75);
  });
  const bowl = fill('M0 166Q320 214 640 166V270H0Z', NAVY) + line('M0 166Q320 214 640 166', WHITE, 7);
  const hoardings = times(10, (n) => box(n * 64, 256, 63, 12, cycle(FESTIVE, n)));
  // The masts come before the bowl, which hides their feet: they stand at y 180, and the rim at x
  // 60 is at about 174.
  return at(60, 180, 1, mast, bulbs) + at(580, 180, 1, mast, bulbs) + bowl + fans + hoardings;
}

function pitch(colour: string): string {
  // Stripes 64 wide every 128 at the top become 115 every 230 at the bottom, so striped and plain
  // ground stay equal in width all the way down.
  const stripes = times(6, (n) => fill(`M${n * 128 - 30} 268h64L${n * 230 - 200} 360h-115Z`, shaded(colour), 0.3));
  return box(0, 268, 640, 92, colour) + stripes + line('M0 278H640M0 346H170L230 278', WHITE, 2, 0.8);
}

/** A room whose three arched windows look out on the landscape. */
function hall(wall: string, floor: string): string {
  const arches = times(3, (n) => `M${46 + n * 196} 262V116a78 78 0 0 1 156 0V262Z`);
  const bars = times(3, (n) => `M${124 + n * 196} 38V262M${46 + n * 196} 116h156`);
  // The outer rectangle runs anticlockwise and the arches clockwise, so the nonzero fill rule of
  // SVG leaves the windows open. Reverse one of them and the wall covers the view.
  const walls = fill(`M0 0V300H640V0Z${arches}`, wall);
  // Each patch starts as wide as its arch, 156, and ends 190 wide; its right side slants by -50,
  // -20 and 10 across the three windows.
  const sunlight = times(3, (n) => fill(`M${46 + n * 196} 300h156l${n * 30 - 50} 60h-190Z`, WHITE, 0.16));
  return (
    fill(arches, WHITE, 0.3) +
    walls +
    line(bars, WHITE, 2.5) +
    line(arches, WHITE, 6) +
    box(0, 274, 640, 20, shaded(wall)) +
    paving(floor) +
    sunlight
  );
}

function stage(cloth: string): string {
  const folds = times(20, (n) => box(n * 32, 0, 14, 294, shaded(cloth), 7));
  const beam = fill('M-230 0h24L130 336H-150Z', '#fec', 0.13);
  // Drawn for the left half only, with x 0 at the centre of the stage; `paired` adds the right.
  const drape =
    fill('M-320 0H-170C-180 90-230 170-282 206C-268 240-262 290-264 330H-320Z', RED) +
    line(
      'M-200 0C-210 90-250 160-292 204M-240 0C-244 80-270 150-300 202M-284 0C-284 80-296 150-308 200M-296 214l10 112',
      WINE,
      5,
    ) +
    line('M-320 204l38 4', GOLD, 7);
  const pelmet = times(8, (n) => ellipse(40 + n * 80, 6, 50, 33, BRASS) + ellipse(40 + n * 80, 2, 50, 33, WINE));
  const footlights = times(12, (n) => dot(34 + n * 52, 352, 20, 'url(#glow)') + dot(34 + n * 52, 353, 4, LAMP));
  const boards = paving(WOOD) + ellipse(320, 328, 210, 20, '#fec', 0.35) + box(0, 352, 640, 8, INK);
  return (
    box(0, 0, 640, 300, cloth) +
    folds +
    dot(320, 230, 220, 'url(#glow)', 0.6) +
    boards +
    at(320, 0, 1, paired(beam, drape)) +
    pelmet +
    footlights
  );
}

function underwater(rng: Rng): string {
  // Twelve ellipses of opacity 0.1 share one centre, so they build up to about 72 percent there
  // and fade outwards in steps.
  const depths = times(12, (n) => ellipse(320, -20, 620 - n * 42, 440 - n * 30, '#5fe0d8', 0.1));
  const rays = times(5, (n) => fill(`M${230 + n * 40} 0h16L${60 + n * 150} 330h-70Z`, WHITE, 0.07));
  const wall = fill('M-320 0H-190l-14 50l-12-34l-22 78l-14-44l-22 90l-14 30l12 80l40 50H-320Z', '#0e3558');
  const fish = fill('M-9 0Q0-8 8-1l6-4V5L8 1Q0 8-9 0Z', GOLD) + dot(-5, -1, 0.9, INK);
  const shoal = times(14, () => at(rng.between(110, 540), rng.between(50, 170), rng.between(0.6, 1.2), fish));
  const bed =
    fill('M0 300Q200 280 340 296T640 290V360H0Z', '#79b5b0') + fill('M0 338Q300 356 640 332V360H0Z', '#4b8c9c');
  return box(0, 0, 640, 360, '#124a7c') + depths + rays + at(320, 0, 1, paired(wall)) + shoal + bed;
}

export const VENUES = {
  stadium: (rng) => ({ ...NO_VIEW, isFloodlit: true, near: stands(rng), ground: pitch('#5fae55') }),
  court: (rng) => ({ ...NO_VIEW, isFloodlit: true, near: stands(rng), ground: pitch('#d98450') }),
  circuit: (rng) => ({
    ...NO_VIEW,
    isFloodlit: true,
    near: stands(rng),
    ground:
      box(0, 268, 640, 92, SLATE) +
      times(40, (n) => box((n % 20) * 32, n < 20 ? 274 : 350, 32, 7, n % 2 ? RED : WHITE)),
  }),
  // The room is added to the landscape, whose other fields, `edge` included, stay set.
  gallery: (rng) => ({ ...LANDSCAPES.oldTown(rng), room: hall('#35667a', WOOD) }),
  chapel: (rng) => ({ ...LANDSCAPES.farmland(rng), room: hall('#d9bd92', '#b98a70') }),
  terminal: (rng) => ({ ...LANDSCAPES.snowfield(rng), room: hall('#54709c', CREAM) }),
  cityWard: (rng) => ({ ...LANDSCAPES.city(rng), room: hall('#8cc4bf', CREAM) }),
  islandWard: (rng) => ({ ...LANDSCAPES.island(rng), room: hall('#efc98e', '#9cc4bc') }),
  theatre: () => ({ ...NO_VIEW, room: stage('#2c3a72') }),
  underwater: (rng) => ({ ...NO_VIEW, room: underwater(rng) }),
} satisfies Record<string, (rng: Rng) => Landscape>;
