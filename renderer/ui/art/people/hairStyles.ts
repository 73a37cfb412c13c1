/*
 * Holds the shapes of the hair styles as plain path data, without colour; hair.ts paints them. The
 * paths share the head's coordinates, where the skull's top is at y = 36, so a front shape that
 * starts at 27 or 30 gives the hair its thickness. The front paths serve twice: head.ts also draws
 * them a little lower as the hair's shadow on the face, so changing one moves its shadow too.
 * Under a cap the front layers are cut off above y = 56, but the back is not, so a wide back stays
 * visible around the cap.
 */
import { cloud, symmetric } from '../pen.ts';

/** Paths, from the back of the picture to the front. */
export interface HairStyle {
  /** Behind the head and the shoulders. */
  back?: string;
  /** Clipped so short that the skin shows through. */
  clipped?: string;
  /** Over the forehead and the ears. */
  front?: readonly string[];
  /** Lines of light that show how the hair lies. */
  strands?: string;
  /** Lines that are drawn as hanging braids. */
  plaits?: string;
  /**
   * The head is then drawn without ears, and without earrings, which are part of the ears. Set it
   * where hair or cloth covers the sides; otherwise the ears are painted first and may show at the
   * edges.
   */
  hidesEars?: true;
}

/**
 * Runs from the crown down to the ear at (36, 92) and back up along the hairline to (0, 53).
 * symmetric() mirrors the points in reverse, so (37.5, 74) returns as (-37.5, 74). That works only
 * for absolute curves that begin and end at x = 0; relative ones would be mirrored wrongly.
 */
const CLOSE_CUT = symmetric(
  'M0 34C24 34 37.5 48 37.5 74C37.5 80 37 86 36 92C35 92 34 92 33.5 91C33 80 32 74 29 69C29 63 28 58 26 55C17 53 8 53 0 53',
);
/**
 * Two separate patches, one at each side, which leave the crown bare. They are written out in full
 * because symmetric() joins its halves on the centre line and reads only pairs of numbers, so it
 * would lose the H steps.
 */
const TEMPLES =
  'M32 55C39 59 41 70 39 81L36 93H33.5C33.5 84 32 78 30 73C32 67 33 61 32 55ZM-32 55C-39 59 -41 70 -39 81L-36 93H-33.5C-33.5 84 -32 78 -30 73C-32 67 -33 61 -32 55Z';
/**
 * Hair pulled off the forehead, with the hairline at y = 51 in the middle. It lies close to the
 * skull, and the styles that use it get their volume from their back shape.
 */
const DRAWN_BACK = symmetric('M0 30C26 30 40 46 40 70C40 77 38 84 35.5 90C34 78 31 68 25 61C18 54 8 52 0 51');
/**
 * Parted off centre, near x = 15, with the larger part swept across to the left. Being lopsided,
 * it is written out whole instead of mirrored.
 */
const SWEPT_BACK =
  'M-35.5 90C-44 72 -42 46 -24 35C-14 29 0 28 10 31C34 34 46 60 35.5 90C34 74 26 60 15 52C4 64 -16 68 -29 73C-33 77 -35 83 -35.5 90Z';
/**
 * Follows SWEPT_BACK: two strands run left from the parting and one runs right, so a change to the
 * parting must be made in both.
 */
const SWEPT_STRANDS = 'M11 43C0 54 -18 57 -32 67M7 36C-8 37 -24 44 -33 56M19 42C28 48 34 58 36 68';
/**
 * Each mark starts at an absolute point and then bends by relative curves, which is fine as long
 * as the string is not given to symmetric(). Since every mark begins with its own M, "curls" can
 * simply append more of them.
 */
const CURL_MARKS =
  'M-24 42q2 -5 7 -4M-8 35q4 -4 8 -1M11 37q5 -2 7 3M25 47q5 0 5 5M-13 47q3 -4 7 -2M4 46q4 -3 7 1M-33 55q0 -5 5 -5';

/**
 * The keys are the values that the hair trait takes. A style lists only the layers it needs:
 * "buzz" is a clipped layer alone, "shaved" is empty, and "headscarf" has no paths because
 * hairInFront draws the cloth itself. "satisfies" checks each entry against HairStyle but keeps
 * the exact keys, from which the type of names below is taken.
 */
const STYLES = {
  sidePart: {
    front: [
      'M-36 91C-39 80 -42 66 -39 54C-37 45 -33 40 -27 39C-22 29 -6 25 8 27C28 29 41 41 40 61C40 72 38 82 36 91H33.5C33 80 32 73 29 67C28 63 27 59 25 56C12 61 -8 59 -22 52C-27 56 -29 62 -30 68C-32 74 -33 82 -33.5 91Z',
    ],
    strands: 'M-21 43C-8 33 14 33 30 46M-15 48C-2 45 12 47 24 50M-28 45C-33 50 -35 56 -36 62',
  },
  quiff: {
    clipped: CLOSE_CUT,
    front: [
      'M-35 66C-40 52 -36 40 -28 35C-24 26 -10 21 4 22C14 22 23 24 27 28C28 29 28.5 30.5 29 32C38 37 40 52 35 66C32 62 29 58 26 54C14 52 6 57 -6 57C-14 57 -21 55 -26 54C-29 58 -32 62 -35 66Z',
    ],
    strands: 'M-22 49C-20 37 -6 29 12 29M-9 51C-5 41 6 36 20 35M7 49C12 44 20 42 28 43',
  },
  crop: {
    clipped: CLOSE_CUT,
    front: [
      'M-36 70C-41 54 -37 42 -28 36L-29 32L-20 32L-17 27L-9 29L-2 25L4 28L13 26L16 30L25 30L26 34C38 40 41 54 36 70C33 66 30 62 28 57L20 60L17 57L8 61L5 58L-5 61L-7 58L-17 60L-18 57L-28 58C-30 62 -33 66 -36 70Z',
    ],
    strands: 'M-20 40l5 9M-7 35l4 11M7 35l3 10M20 39l2 9',
  },
  fringe: {
    front: [
      'M-36 91C-41 78 -44 60 -38 47C-32 33 -16 27 0 27C8 26 14 28 18 31C36 33 44 52 40 70C39 78 38 84 36 91H33.5C33 80 32 72 29 66C26 62 23 58 21 54C17 61 10 66 2 68C5 65 6 63 7 60C-2 67 -16 70 -29 68C-32 74 -33 82 -33.5 91Z',
    ],
    strands: 'M14 39C6 52 -10 59 -26 60M6 35C-8 38 -22 44 -31 53M24 41C31 47 34 55 35 63',
  },
  combedBack: {
    front: [
      symmetric(
        'M0 28C24 28 40 40 40 62C40 72 38 83 36 91C35 91 34 91 33.5 91C33 80 33 73 30 67C30 59 28 52 23 49C15 48 8 53 0 53',
      ),
    ],
    strands:
      'M-3 47C-3 41 -1 36 3 33M9 45C11 40 14 37 18 35M-14 44C-15 40 -14 37 -11 34M32 57C33 52 32 47 29 43M-32 57C-33 52 -32 47 -28 42',
  },
  waves: {
    front: [
      'M-36 91C-40 84 -44 76 -42 67C-46 58 -42 48 -36 44C-35 34 -25 28 -16 30C-8 22 6 23 13 28C24 26 34 33 36 43C44 49 45 59 42 67C43 76 40 84 36 91H33.5C33 80 32 72 28 65C23 65 18 61 16 56C10 61 0 61 -6 55C-11 59 -19 59 -24 56C-30 64 -33 78 -33.5 91Z',
    ],
    strands:
      'M-28 47C-25 39 -18 37 -12 39M-8 45C-4 52 4 53 9 50M-4 33C3 31 10 34 13 39M20 38C27 40 30 47 29 54M-36 54C-38 59 -37 63 -36 66',
  },
  buzz: { clipped: CLOSE_CUT },
  fade: {
    clipped: CLOSE_CUT,
    front: [symmetric('M0 28C14 28 26 31 32 40C36 46 38 56 36.5 66C33 64 29 60 27 55C18 54 8 54 0 54')],
  },
  coils: {
    clipped: CLOSE_CUT,
    front: [
      cloud(0, 42, 29, 13, 24),
      cloud(-26, 50, 10, 10, 11),
      cloud(26, 50, 10, 10, 11),
      cloud(-34, 61, 4, 8, 7),
      cloud(34, 61, 4, 8, 7),
    ],
    strands: CURL_MARKS,
  },
  receding: {
    front: [
      symmetric(
        'M0 32C24 32 39 46 39 70C39 78 38 85 36 92C35 92 34 92 33.5 92C33 82 32 75 30 70C32 58 29 46 21 43C14 42 10 49 0 49',
      ),
    ],
    strands: 'M-4 44Q-5 38 -10 36M3 44Q4 38 10 36M35 58Q36 66 35 74M-35 58Q-36 66 -35 74',
  },
  balding: { front: [TEMPLES] },
  shaved: {},
  bun: {
    back: 'M-17 35a17 15 0 1 1 34 0Z',
    front: [DRAWN_BACK],
    strands: 'M5 45C16 46 28 54 34 68M-5 45C-16 46 -28 54 -34 68M7 37C16 37 25 42 30 49M-7 37C-16 37 -25 42 -30 49',
  },
  chignon: {
    back: 'M8 112C14 96 40 92 45 108C49 122 40 136 26 135C14 134 6 124 8 112Z',
    front: [SWEPT_BACK],
    strands: SWEPT_STRANDS,
  },
  ponytail: {
    back: 'M18 44C40 36 52 56 50 80C48 100 56 116 50 136C47 146 40 154 30 158C34 144 26 134 22 120Z',
    front: [SWEPT_BACK],
    strands: SWEPT_STRANDS,
  },
  pixie: {
    back: symmetric('M0 40C30 40 42 60 40 86C39 100 34 112 26 118C18 118 8 118 0 118'),
    front: [
      'M-35 95C-46 76 -46 48 -28 35C-16 26 2 25 14 30C38 32 47 62 35 95C34 80 30 66 21 56C12 68 -6 73 -20 72C-16 70 -14 68 -12 66C-18 70 -24 72 -30 73C-33 80 -34 87 -35 95Z',
    ],
    strands: 'M15 42C6 55 -10 61 -28 63M8 35C-8 37 -24 44 -34 56M24 42C32 50 36 60 37 70',
  },
  bob: {
    back: symmetric('M0 34C30 34 44 56 45 86C46 104 48 122 38 134C26 138 12 136 0 136'),
    front: [
      'M-30 134C-46 132 -49 114 -47 94C-46 56 -36 28 -2 28C4 28 9 29 13 31C40 32 46 62 47 94C49 114 46 132 30 134C34 118 34 100 32 84C30 70 23 60 14 52C6 64 -12 72 -31 77C-35 96 -34 118 -30 134Z',
    ],
    strands:
      'M9 42C0 54 -18 61 -34 69M4 35C-14 37 -28 45 -35 57M20 42C34 54 40 80 40 112M-40 84C-41 96 -42 108 -39 121',
    hidesEars: true,
  },
  bangs: {
    back: symmetric('M0 34C30 34 44 56 45 86C46 104 48 130 42 146C26 148 12 146 0 146'),
    front: [
      symmetric(
        'M0 28C32 28 45 50 46 84C46 104 50 130 44 146C40 149 34 149 29 147C34 126 35 96 30 71C20 68 10 67 0 67',
      ),
    ],
    strands: 'M-6 38C-11 44 -13 52 -13 61M7 38C12 44 14 52 14 61M21 41C35 54 40 84 40 128M-21 41C-35 54 -40 84 -40 128',
    hidesEars: true,
  },
  long: {
    back: symmetric('M0 34C30 34 43 56 44 86C45 110 50 140 46 166C30 170 12 168 0 168'),
    front: [
      symmetric(
        'M0 31C4 28 10 28 15 30C38 37 44 62 45 90C46 112 51 134 47 152C44 160 38 164 33 166C36 144 35 120 33 96C32 74 18 60 0 50',
      ),
    ],
    strands:
      'M7 42C28 52 38 72 39 100M-7 42C-28 52 -38 72 -39 100M41 114C43 128 43 140 41 152M-41 114C-43 128 -43 140 -41 152',
    hidesEars: true,
  },
  tresses: {
    back: symmetric('M0 34C30 34 44 56 45 86C48 110 52 134 46 156C30 162 12 160 0 160'),
    front: [
      'M-32 160C-48 158 -57 144 -51 130C-47 120 -55 112 -51 98C-47 86 -49 72 -44 58C-37 34 -14 24 10 30C34 28 44 50 46 68C47 82 53 90 51 102C49 114 57 122 53 136C51 150 44 158 32 160C39 148 31 138 33 124C35 112 34 98 33 88C31 72 21 62 13 51C6 64 -10 66 -21 72C-31 78 -34 88 -34 100C-34 112 -32 118 -33 126C-32 138 -39 148 -32 160Z',
    ],
    strands:
      'M7 41C-4 54 -28 56 -38 78M2 35C-14 36 -28 43 -35 55M19 40C34 50 38 70 42 88M-43 96C-45 108 -39 116 -42 128M43 104C42 116 48 126 44 142',
    hidesEars: true,
  },
  curls: {
    back: cloud(0, 86, 50, 55, 34),
    front: [
      DRAWN_BACK,
      cloud(-14, 48, 22, 12, 11),
      cloud(19, 50, 16, 12, 9),
      cloud(-40, 76, 6, 24, 14),
      cloud(40, 76, 6, 24, 14),
    ],
    strands: `${CURL_MARKS}M-43 76q-4 4 -1 9M43 72q4 4 1 9M-44 100q-2 6 3 8M44 98q3 6 -2 9M-36 119q1 5 6 5M37 118q-1 5 -6 6`,
    hidesEars: true,
  },
  afro: { back: cloud(0, 66, 50, 44, 34), front: [DRAWN_BACK], strands: CURL_MARKS },
  puff: {
    back: cloud(0, 41, 35, 19, 30),
    front: [DRAWN_BACK],
    strands: 'M-21 30q2 -4 6 -3M-3 26q4 -3 7 0M15 27q4 -1 6 3M10 46C20 48 28 55 33 66M-10 46C-20 48 -28 55 -33 66',
  },
  braids: {
    back: symmetric('M0 32C30 32 43 54 44 84C45 110 50 140 50 166C30 170 12 168 0 168'),
    front: [symmetric('M0 30C28 27 43 50 44 80C42 84 38 88 35.5 90C34 70 20 56 0 51')],
    strands:
      'M3 46C22 50 35 64 38 82M4 40C24 42 38 58 41 76M5 34C18 34 28 39 34 48M-3 46C-22 50 -35 64 -38 82M-4 40C-24 42 -38 58 -41 76M-5 34C-18 34 -28 39 -34 48',
    plaits:
      'M41 84C43 120 45 144 44 170M36 94C34 130 37 152 35 175M-41 84C-43 120 -45 144 -44 170M-36 94C-34 130 -37 152 -35 175',
    hidesEars: true,
  },
  headscarf: { hidesEars: true },
} satisfies Record<string, HairStyle>;

/**
 * Follows the table: a new style is a valid name at once, and removing or renaming one makes the
 * avatar rows that use it fail to compile.
 */
export type HairStyleName = keyof typeof STYLES;

/**
 * The same object under a wider type. Here each style has all the optional fields, so callers can
 * read "back" or "plaits" by any name and get undefined where it is absent; the exact type of
 * STYLES would not allow that.
 */
export const HAIR_STYLES: Readonly<Record<HairStyleName, HairStyle>> = STYLES;
