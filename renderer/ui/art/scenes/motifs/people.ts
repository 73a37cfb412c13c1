/*
 * Casts the people of a scene, alone, in groups or with a prop. Unlike fixed motifs, these are
 * drawn afresh on each call: the casting supplies skins, mood and the random source, person
 * combines them with a dress into a Figure, and drawFigure paints it. Poses are random in most
 * groups but set wherever a prop or another person has to meet the hands. One random source serves
 * the whole motif, so adding or moving a pick changes those that follow.
 */
import { dot, fill, line, paired, within } from '#renderer/ui/art/pen.ts';
import {
  BARK,
  BLUE,
  CREAM,
  GOLD,
  ICE,
  INK,
  NAVY,
  ORANGE,
  PINK,
  PLUM,
  RED,
  SLATE,
  STEEL,
  TEAL,
  WHITE,
  WINE,
} from '../colours.ts';
import { at, box, cycle, ellipse, flipped, times, turned } from '../shapes.ts';
import { type Arm, type Dress, drawFigure, type Figure } from './figure.ts';
import type { Casting, Motif } from './motif.ts';

type Arms = readonly [Arm, Arm];

const WAITING: readonly [Arms, ...Arms[]] = [
  ['down', 'down'],
  ['hip', 'down'],
  ['down', 'waving'],
  ['holding', 'holding'],
  ['down', 'hip'],
];
const CHEERING: readonly [Arms, ...Arms[]] = [
  ['raised', 'raised'],
  ['hip', 'raised'],
  ['waving', 'down'],
  ['down', 'waving'],
];
const GREY = '#dcdce0';
const TIE = fill('M-4-79H4L0-60Z', WHITE) + line('M0-75V-63', RED, 2);
const REFLECTOR = line('M-8-56H8M-5-77V-56M5-77V-56', WHITE, 2.2);
const HOOPS = line('M-8-68H8M-7.4-58H7.4', WHITE, 4);
/**
 * Beads run from 0 to 3 radians, a little short of pi, so they hang in a half loop from y -77 down
 * to about -66.
 */
const NECKLACE = times(7, (n) => dot(Math.cos(n / 2) * 6.4, Math.sin(n / 2) * 11 - 77, 2.1, n % 2 ? WHITE : GOLD));

const bright = (n: number) => cycle([RED, GOLD, TEAL, PLUM, ORANGE, BLUE, PINK], n);
/**
 * Odd indexes wear a skirt four colours further along the list of seven, so it differs from the
 * top: index 1 gives gold over blue. Even ones set no bottom and get the default navy trousers.
 */
const everyday = (n: number): Dress => ({ top: bright(n), ...(n % 2 ? { cut: 'skirt', bottom: bright(n + 4) } : {}) });
const elderly = (n: number): Dress => ({ ...everyday(n), hair: GREY });

/**
 * Later spreads win: dress beats the random defaults, and extra beats both. Skin, hair and arms
 * are picked even when overridden, so each person uses three picks whatever the dress.
 */
function person({ rng, skins, isGlad }: Casting, dress: Dress, extra: Partial<Figure> = {}): string {
  return drawFigure({
    skin: rng.pick(skins),
    hair: rng.pick(['#2a2228', '#2a2228', '#553626']),
    hasLongHair: dress.cut === 'skirt',
    arms: rng.pick(isGlad ? CHEERING : WAITING),
    isGlad,
    ...dress,
    ...extra,
  });
}

/**
 * Members stand in a centred row: three adults at a pitch of 32 get x -32, 0 and 32, and the width
 * is 3 * 32 + 6 = 102.
 */
function group(count: number, dress: (index: number) => Dress, extra: Partial<Figure> = {}): Motif {
  const pitch = extra.isChild ? 25 : 32;
  const draw = (casting: Casting) => {
    // Picked once for each picture, so neighbours get successive dress indexes while the row
    // starts at a random place in the colours.
    const first = casting.rng.int(0, 6);
    const stand = (n: number) => person(casting, dress(first + n), extra);
    return times(count, (n) =>
      at((n - (count - 1) / 2) * pitch, (n % 2) * 3, casting.rng.between(0.93, 1.03), stand(n)),
    );
  };
  return { width: count * pitch + 6, draw };
}

function team(top: string, bottom: string): Motif {
  return group(3, () => ({ top, bottom, cut: 'shorts', trim: HOOPS }));
}

/**
 * The thing is already placed for one pose, so arms go in extra to beat the random choice; another
 * pose would leave the prop beside the hand.
 */
function holding(width: number, dress: Dress, arms: Arms, thing: string): Motif {
  return { width, draw: (casting) => person(casting, dress, { arms }) + thing };
}

/**
 * Moving the figure down by 13 brings the thighs from y -46 to -33, near the wheelchair's seat at
 * -30.
 */
function seated(casting: Casting, dress: Dress): string {
  return at(
    -6,
    13,
    1,
    person(casting, dress, { isSeated: true, arms: ['down', casting.isGlad ? 'raised' : 'reaching'] }),
  );
}

function bedridden(isChild: boolean): Motif {
  const frame =
    line('M-52 0V-62M52 0V-44M-52-20H52', STEEL, 4) +
    box(-50, -34, 100, 12, WHITE, 4) +
    ellipse(-36, -50, 14, 18, WHITE);
  const blanket = fill('M-46-36Q-20-44 10-40Q30-48 50-36V-16H-46Z', BLUE) + line('M-44-36Q-30-41-14-41', WHITE, 5);
  const balloons = times(
    3,
    (n) =>
      line(`M52-44L${38 + n * 13} ${-86 - (n % 2) * 14}`, WHITE, 0.8) +
      ellipse(38 + n * 13, -94 - (n % 2) * 14, 8, 10, bright(n)),
  );
  const patient = (casting: Casting) =>
    person(
      casting,
      { top: GOLD, ...(isChild ? {} : { hair: GREY }) },
      { isChild, isSeated: true, arms: ['down', casting.isGlad ? 'waving' : 'down'] },
    );
  return {
    width: 140,
    // The patient is a seated figure cut off below y -30, so the bent legs do not show under the
    // bed. The blanket has to follow, to cover the cut edge.
    draw: (casting) =>
      frame +
      within('bed', 'M-60-120H60V-30H-60Z', at(-28, isChild ? 3 : 12, isChild ? 1.2 : 1, patient(casting))) +
      blanket +
      (casting.isGlad ? balloons : ''),
  };
}

/**
 * A wheel of radius 19 centred 19 above the ground just touches it. Four full-width lines turned
 * by 45 degrees make eight spokes.
 */
const WHEELS =
  line('M-22-62l4 32H16l6 24h8', SLATE, 3) +
  line('M-28-19a19 19 0 1 0 38 0a19 19 0 1 0-38 0', INK, 3) +
  times(4, (n) => turned(-9, -19, n * 45, line('M-17 0H17', STEEL, 1))) +
  dot(22, -4, 4, INK);
/**
 * Placed at 27, -90, the hand point of the waving pose, so the player's right arm has to keep that
 * pose.
 */
const RACKET = turned(
  27,
  -90,
  24,
  line('M0 2V-14', INK, 2.5),
  ellipse(0, -26, 10, 13, RED),
  ellipse(0, -26, 8, 11, WHITE),
  line('M-4-35v18M0-37v22M4-35v18M-7-30H7M-8-26H8M-7-22H7', STEEL, 0.6),
);
const WETSUIT: Dress = { top: INK, bottom: INK, trim: line('M-5-77V-50M5-77V-50', TEAL, 2) };
const SCUBA = box(-17, -80, 9, 32, GOLD, 4) + box(-6.5, -92.5, 14, 6.5, ICE, 3);

/**
 * Dresses that test n % 2 mix two outfits, and a random start decides which comes first. Woman and
 * grandmother pass n * 2 + 1, which is odd for any n, so they get a skirt and with it long hair.
 */
export const PEOPLE = {
  travellers: group(3, everyday),
  crowd: group(5, everyday),
  elders: group(3, elderly),
  children: group(4, (n) => ({ top: bright(n), cut: n % 2 ? 'skirt' : 'shorts' }), { isChild: true }),
  pupils: group(2, (n) => ({ top: WHITE, trim: TIE, cut: n % 2 ? 'skirt' : 'shorts' }), { isChild: true }),
  graduates: group(4, (n) => ({ top: NAVY, bottom: SLATE, trim: TIE, ...(n % 2 ? { cut: 'skirt' } : {}) })),
  snowChildren: group(4, (n) => ({ top: bright(n), hat: ['wool', bright(n + 2)] }), { isChild: true }),
  winterFolk: group(2, (n) => ({ top: bright(n), hat: ['wool', bright(n + 2)] })),
  woman: group(1, (n) => everyday(n * 2 + 1)),
  grandmother: group(1, (n) => elderly(n * 2 + 1)),
  farmer: group(1, () => ({ top: TEAL, bottom: BARK, hat: ['cap', SLATE] })),
  growers: group(3, (n) => ({
    top: bright(n),
    bottom: bright(n + 3),
    cut: 'skirt',
    hat: ['brim', CREAM],
    trim: HOOPS,
  })),
  rangers: group(2, () => ({ top: '#c9b27a', bottom: '#55683f', cut: 'shorts', hat: ['brim', BARK] })),
  workers: group(2, () => ({ top: ORANGE, trim: REFLECTOR, hat: ['helmet', WHITE] })),
  rescuers: group(3, () => ({ top: RED, bottom: INK, trim: REFLECTOR, hat: ['helmet', GOLD] })),
  medics: group(2, (n) => ({ top: n % 2 ? WHITE : TEAL, bottom: TEAL, trim: line('M4-71v6m-3-3h6', RED, 2) })),
  scientist: group(1, () => ({ top: WHITE, bottom: SLATE, trim: fill('M-4-79H4L0-62Z', BLUE) })),
  officials: group(2, (n) => ({ top: n % 2 ? NAVY : SLATE, bottom: INK, trim: TIE })),
  musicians: group(4, (n) => ({ top: n % 2 ? WINE : INK, bottom: INK, trim: TIE, ...(n % 2 ? { cut: 'skirt' } : {}) })),
  shepherds: group(4, () => ({ top: INK, bottom: BARK, trim: line('M-8-49H8', RED, 5), hat: ['cap', SLATE] }), {
    arms: ['holding', 'hip'],
  }),
  veterans: group(4, () => ({
    top: NAVY,
    bottom: SLATE,
    hair: GREY,
    hat: ['cap', WINE],
    trim: line('M2-69h5', GOLD, 3),
  })),
  dockers: group(4, (n) => ({ top: cycle([CREAM, SLATE, BARK], n), hair: GREY, hat: ['cap', BARK] })),
  sailors: group(3, () => ({ top: NAVY, bottom: CREAM, trim: HOOPS, hat: ['cap', WHITE] })),
  pilgrims: group(5, (n) => ({ top: WHITE, cut: 'robe', hat: ['scarf', n % 2 ? TEAL : ICE] })),
  monks: group(3, () => ({ top: WINE, cut: 'robe', hair: '#8a6a52', trim: line('M-7-76L7-52', GOLD, 5) }), {
    arms: ['holding', 'holding'],
  }),
  dancers: group(
    4,
    (n) => ({ top: bright(n), cut: 'robe', hat: ['garland', WHITE], trim: box(-9, -58, 18, 8, CREAM) }),
    { arms: ['reaching', 'raised'], hasLongHair: true },
  ),
  islanders: group(3, (n) => ({ top: bright(n), bottom: WHITE, cut: 'skirt', hat: ['garland', PINK], trim: NECKLACE })),
  soprano: group(1, () => ({ top: RED, cut: 'robe', trim: NECKLACE }), {
    arms: ['reaching', 'waving'],
    hasLongHair: true,
  }),
  driver: group(1, () => ({ top: RED, bottom: RED, trim: REFLECTOR, hat: ['cap', WHITE] }), { hasLongHair: true }),
  blueTeam: team(BLUE, WHITE),
  redTeam: team(RED, INK),
  cricketers: group(2, (n) => ({ top: WHITE, bottom: CREAM, hat: ['cap', n % 2 ? WINE : NAVY] })),
  tennisPlayer: holding(
    64,
    { top: WHITE, bottom: WHITE, cut: 'skirt', hat: ['cap', TEAL] },
    ['hip', 'waving'],
    RACKET + dot(-20, -116, 4, '#dfee55'),
  ),
  diver: holding(50, WETSUIT, ['down', 'waving'], SCUBA),
  swimmingDiver: {
    width: 120,
    // Bubbles stay outside the turn of 76 degrees, so they rise straight up while tank and fins
    // tilt with the diver.
    draw: (casting) =>
      turned(
        -46,
        -56,
        76,
        person(casting, WETSUIT, { arms: ['down', 'raised'] }),
        SCUBA,
        paired(fill('M2-3H9L14 22H1Z', GOLD)),
      ) + times(5, (n) => dot(44 + (n % 2) * 7, -96 - n * 11, 1.6 + n * 0.6, ICE, 0.7)),
  },
  mother: holding(38, { top: PLUM, cut: 'skirt', bottom: PLUM }, ['hip', 'holding'], ellipse(4, -54, 10, 10, PLUM)),
  bride: holding(
    50,
    { top: WHITE, cut: 'robe', hat: ['garland', WHITE] },
    ['holding', 'holding'],
    fill('M-9-52H9Q22-24 26 0H-30Q-20-24-9-52Z', WHITE) +
      fill('M-6-98Q-24-76-24-40L-11-52Z', WHITE, 0.7) +
      times(6, (n) => dot(Math.cos(n) * 4, Math.sin(n) * 4 - 58, 3, n % 2 ? RED : PINK)),
  ),
  groom: holding(34, { top: INK, bottom: INK, trim: TIE }, ['reaching', 'raised'], dot(6, -71, 2, PINK)),
  wheelchair: {
    width: 66,
    draw: (casting) => seated(casting, { top: bright(casting.rng.int(0, 6)) }) + WHEELS,
  },
  sitSkier: {
    width: 84,
    draw: (casting) =>
      turned(
        0,
        -3,
        5,
        seated(casting, { top: bright(casting.rng.int(0, 6)), hat: ['helmet', GOLD] }),
        fill('M-20-46Q-20-22 0-22L30-4V-18L18-36Z', INK),
        line('M0-24L-6-2M-19-32L-32-2', SLATE, 3),
        line('M-38 0H34q7 0 10-6', RED, 3.5),
      ),
  },
  handshake: {
    width: 92,
    draw: (casting) => {
      // Standing at x -29 with a hand reaching 30 puts the hand at x 1, and the mirrored envoy's
      // lands at -1, so they meet in the middle.
      const envoy = (top: string) =>
        at(-29, 0, 1, person(casting, { top, bottom: INK, trim: TIE }, { arms: ['down', 'reaching'] }));
      return envoy(NAVY) + flipped(envoy(SLATE));
    },
  },
  reunion: {
    width: 104,
    // The adults' inner hands end at x -5 and 5, y -66, close to the child's raised hands.
    draw: (casting) =>
      at(-35, 0, 1, person(casting, everyday(1), { arms: ['waving', 'reaching'] })) +
      at(35, 0, 1, person(casting, everyday(2), { arms: ['reaching', 'waving'] })) +
      at(0, 2, 1, person(casting, { top: RED, cut: 'shorts' }, { isChild: true, arms: ['raised', 'raised'] })) +
      at(0, -104, 1, fill('M0 10C-20-4-8-16 0-6C8-16 20-4 0 10Z', RED)),
  },
  childInBed: bedridden(true),
  elderInBed: bedridden(false),
} satisfies Record<string, Motif>;
