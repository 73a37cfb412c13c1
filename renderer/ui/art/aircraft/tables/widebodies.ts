/*
 * Holds the drawing measurements of wide-body aircraft, keyed by type code in WIDEBODIES. Full
 * airframes serve as bases, stretched derives other lengths, and two partial airframes hold sets
 * of changes that are spread over more than one base. In a spread the later value wins, so a
 * partial must come after its base. Some entries copy a base and set their own length directly,
 * which leaves positions they don't mention, such as the window rows, exactly as the base has
 * them.
 */
import { type Airframe, stretched } from '../airframe.ts';
import { NOSES } from './noses.ts';

/**
 * Two axles of 1.4 wheels stand 0.8 either side of 22.8 + 9.2 = 32, at about 31.2 and 32.8.
 */
const A333: Airframe = {
  length: 63.67, height: 16.83, body: { nose: NOSES.a330, depth: 5.64, belly: 2.4, cone: [18, 0.93, 0.78, 0] },
  wing: [22.8, 4, 11, 16.8, 2.6, 2.3], wingtip: ['blade', 2], fin: [11.6, 8, 3.7, 2.9, 1.6],
  tailplane: [-8.2, 6.9, 5.2, 6, 1, 1.8],
  jets: [['ductedFan', -1.4, 2.35, 6.8, 3.2]], gear: ['retractable', 6.7, 9.2, 1.4, 2],
  windows: [[7.6, -11.8, 5.7, 0.62, 0.29, 0.4]], doors: [5.9, 17.7, 36.4, -11.6],
};
/**
 * A338 is a copy of this airframe with the A330_NEO changes on top, so it keeps the height and
 * doors set here.
 */
const A332 = stretched(A333, 58.82, { height: 17.4, doors: [5.9, 14.6, 33.4, -11.6] });
/**
 * The nose is copied before a field is changed, because A333 and L101 use the same NOSES.a330
 * object. Body is replaced whole by the spread, so the depth, belly and cone of A333 are repeated
 * and have to be kept in step.
 */
const A330_NEO: Partial<Airframe> = {
  body: { nose: { ...NOSES.a330, posts: '' }, depth: 5.64, belly: 2.4, cone: [18, 0.93, 0.78, 0] },
  wingtip: ['blade', 1.4], jets: [['fan', -1.8, 2.45, 7, 3.65]],
};
/**
 * The second jets entry adds the outer engine, set further back and higher than the first. The
 * rest is shared with A333.
 */
const A343: Airframe = { ...A333, jets: [['ductedFan', -0.6, 2.5, 5, 2.25], ['ductedFan', 6, 3.5, 5, 2.25]] };
/**
 * A345 is derived from this airframe and not from A343, so it takes over these larger fans.
 */
const A346 = stretched(A343, 75.36, {
  height: 17.5, jets: [['fan', -1.6, 2.3, 6.2, 3.05], ['fan', 5.4, 3.3, 6.2, 3.05]], doors: [5.9, 19, 35, 47, -11.6],
});

const A359: Airframe = {
  length: 66.8, height: 17.05, body: { nose: NOSES.a350, depth: 6.09, belly: 2.4, cone: [18, 0.8, 0.68, 0] },
  wing: [23, 4.2, 12.6, 19, 2.8, 2.2], wingtip: ['blade', 2.6], fin: [12, 8, 3.6, 2.7, 1.6],
  tailplane: [-9, 6.7, 5.6, 6.8, 1, 1.8],
  jets: [['fan', -1.8, 2.55, 7.2, 3.8]], gear: ['retractable', 4.7, 10.3, 1.4, 2],
  windows: [[8.4, -12.6, 5.9, 0.64, 0.32, 0.46]], doors: [6.8, 18.8, 38.4, -12.8],
};
/**
 * The gear tuple is given in full to change its last two numbers. Three axles of 1.3 wheels stand
 * 1.14 × 1.3 = 1.48 apart.
 */
const A35K = stretched(A359, 73.79, { gear: ['retractable', 4.7, 10.3, 1.3, 3], doors: [6.8, 22.4, 42.6, -12.8] });

/**
 * There are two window rows, the second higher up and ending at 21.5, short of humpEnd at 30. Four
 * axles make the undercarriage split the wheels into two pairs.
 */
const B744: Airframe = {
  length: 70.67, height: 19.41, body: { nose: NOSES.b747, depth: 6.8, belly: 2.2, cone: [21, 0.94, 0.76, 2] },
  humpEnd: 30,
  wing: [20.6, 3.9, 15, 22.6, 2.9, 3.6], wingtip: ['blade', 1.9], fin: [16.2, 11.6, 4, 3.9, 2],
  tailplane: [-11.8, 7.5, 8, 9, 1.2, 2.5],
  jets: [['fan', 1.6, 2.3, 6.4, 2.8], ['fan', 10.6, 3.4, 6.4, 2.8]], gear: ['retractable', 7.8, 12.7, 1.3, 4],
  windows: [[3.4, -15, 5.9, 0.62, 0.29, 0.4], [8.6, 21.5, 8.7, 0.62, 0.29, 0.4]], doors: [9.5, 18.8, 30.6, 40.6, -15.2],
};
/**
 * Lists are replaced and not merged, so the lower window row is repeated unchanged to shorten the
 * upper one. B741 copies this airframe and does the same again.
 */
const B742: Airframe = {
  ...B744, humpEnd: 23, wingtip: undefined,
  windows: [[3.4, -15, 5.9, 0.62, 0.29, 0.4], [8.8, 14.6, 8.7, 0.62, 0.29, 0.4]],
};

/**
 * This constant has no wingtip. The B763 key adds a blade to a copy, so B762 and B764, which
 * derive from the constant, do not get it.
 */
const B763: Airframe = {
  length: 54.94, height: 15.85, body: { nose: NOSES.b777, depth: 5.41, belly: 2.1, cone: [16, 0.76, 0.62, 0.5] },
  wing: [20, 3.5, 9.6, 14, 2.2, 2.2], fin: [11.8, 8, 3.5, 2.6, 1.6], tailplane: [-8.2, 5.8, 5.4, 6.6, 1, 1.6],
  jets: [['fan', -1.6, 2.05, 6, 2.8]], gear: ['retractable', 4.6, 7.3, 1.2, 2],
  windows: [[7, -12, 5.3, 0.56, 0.27, 0.38]], doors: [5.5, -11.4], exits: [3.6, 4.7],
};

/**
 * Three axles put the middle wheel at 21.4 + 10.4 = 31.8, with the others about 1.52 before and
 * behind it.
 */
const B772: Airframe = {
  length: 63.73, height: 18.5, body: { nose: NOSES.b777, depth: 6.2, belly: 2.7, cone: [18, 0.76, 0.5, 0] },
  wing: [21.4, 4.4, 13, 18, 3, 2.2], fin: [12.6, 8.6, 3.6, 2.6, 2], tailplane: [-10, 6.9, 6.6, 7.6, 1.2, 2.1],
  jets: [['fan', -2, 2.65, 7.2, 3.7]], gear: ['retractable', 5.9, 10.4, 1.33, 3],
  windows: [[8.2, -13.4, 6.3, 0.6, 0.29, 0.4]], doors: [6.7, 17.2, 36.4, -13.6],
};
const B773 = stretched(B772, 73.86, { doors: [6.7, 17.2, 32.6, 46.4, -13.6] });
/**
 * Spread over both B772 and B773, so one edit to this engine changes B77L and B77W together.
 */
const LONG_RANGE_777: Partial<Airframe> = { jets: [['fan', -2.4, 2.7, 7.7, 4.15]] };

const B789: Airframe = {
  length: 62.81, height: 17.02, body: { nose: NOSES.b787, depth: 5.94, belly: 2.2, cone: [17, 0.74, 0.64, 0] },
  wing: [22, 3.9, 11.6, 19.6, 3.9, 1.1], fin: [11.8, 7.6, 3.4, 2.3, 2.2], tailplane: [-8.6, 6.2, 5.4, 7, 1.3, 1.4],
  jets: [['chevronFan', -2, 2.45, 6.8, 3.6]], gear: ['retractable', 5.4, 9.3, 1.35, 2],
  windows: [[8, -12.4, 5.7, 0.66, 0.32, 0.54]], doors: [6.4, 18.4, 35.6, -12.6],
};

/**
 * The engines are of two forms, a fan and a finDuct. L101 copies this airframe but must list both
 * engines again, because its jets list replaces this one entirely.
 */
const DC10: Airframe = {
  length: 55.35, height: 17.7, body: { nose: NOSES.dc10, depth: 6.02, belly: 2.2, cone: [15, 0.76, 0.56, 2.4] },
  wing: [21, 3.8, 11, 15.4, 1.9, 2.7], fin: [12.6, 7.6, 3.8, 3.1, 0], tailplane: [-9.4, 6.2, 6.2, 7, 1.2, 2.2],
  jets: [['fan', -1.8, 2.2, 6.2, 2.75], ['finDuct', -14.6, 10.2, 13, 2.7]], gear: ['retractable', 8.4, 9.1, 1.33, 2],
  windows: [[6, -12.6, 5.7, 0.58, 0.29, 0.41]], doors: [4.8, 15.4, 27, -12.2],
};

/**
 * The body is drawn from its own paths instead of a nose and proportions. The numbers have to
 * agree with each other: drawnLength equals length, the outline ends at 61.66, and its flat lower
 * and upper edges lie at the first and last levels, 3.7 and 6.9. A null tailplane marks that there
 * is none.
 */
const CONC: Airframe = {
  length: 61.66, height: 12.2,
  body: {
    drawnLength: 61.66, levels: [3.7, 5.3, 6.9], tail: [6, 6.75],
    outline: 'M0 3.3C2.5 4.5 4.4 5.3 5.8 5.6L6.8 6.2C8.4 6.7 10.5 6.9 14 6.9L48 6.9Q56 6.85 61.66 6.45C56 5.3 50 3.7 42 3.7L13 3.7Q8 3.7 6.5 3.85Q3 3.6 0 3.3Z',
    glazing: 'M5.6 5.6L6.7 6.2L7.9 6.15L8.1 5.7L6.6 5.5Z', seams: 'M6.6 5.5L7.2 3.7M2.6 5.2L3 3.4',
  },
  wing: [18, 4.3, 33, 30, -0.4, 2],
  delta: 'M15.5 4.6C26 5 34 5.25 42 5.1Q48 4.95 52.6 4.4L51.4 3.5C47 2.9 42 3.1 37 3.55C30 4.1 22 4.35 15.5 4.6Z',
  fin: [14.6, 10.4, 6.2, 2.5, 6.5], tailplane: null,
  jets: [['box', 21, 2.8, 12.6, 1.8]], gear: ['retractable', 18.2, 18.4, 1.2, 2],
  windows: [[12, -17, 5.85, 0.6, 0.19, 0.27]], doors: [10.4, 27.5],
};

/**
 * A380 is the only entry with five axles, which the undercarriage splits into two wheels ahead and
 * three behind. A35K and A35KULR are the same object. The empty exits of B764 clear the two that
 * B763 has, and the undefined wingtip of B748 clears the blade of B744.
 */
export const WIDEBODIES: Readonly<Record<string, Airframe>> = {
  A306: {
    ...A333, length: 54.08, height: 16.53, wing: [19, 3.9, 9.6, 12, 2, 2.6], wingtip: ['fence', 1.4],
    jets: [['fan', -1.6, 2.25, 6.2, 2.8]], gear: ['retractable', 6.7, 6.3, 1.25, 2], doors: [5.9, 15.4, 32, -11.6],
  },
  A332, A333, A338: { ...A332, ...A330_NEO }, A339: { ...A333, ...A330_NEO },
  A342: stretched(A343, 59.4, { doors: [5.9, 15.4, 34, -11.6] }), A343,
  A345: stretched(A346, 67.93, { doors: [5.9, 18, 40, -11.6] }), A346,
  A359, A35K, A35KULR: A35K,
  A380: {
    length: 72.72, height: 24.09, body: { nose: NOSES.a380, depth: 8.41, belly: 2.4, cone: [23, 0.74, 0.6, 1.2] },
    wing: [20, 4.6, 17.6, 25.6, 3.4, 3.8], wingtip: ['fence', 2.6], fin: [18, 13, 5, 4.6, 2],
    tailplane: [-14, 7.7, 9.4, 11, 1.5, 2.9],
    jets: [['fan', 1.6, 2.85, 7, 3.7], ['fan', 9.8, 4, 7, 3.7]], gear: ['retractable', 5, 15, 1.4, 5],
    windows: [[7.6, -17.5, 6.1, 0.66, 0.3, 0.43], [10, -19, 8.85, 0.66, 0.3, 0.43]],
    doors: [6.3, 16.5, 32.6, 44.6, -18.4],
  },
  B741: { ...B742, windows: [[3.4, -15, 5.9, 0.62, 0.29, 0.4], [9.6, 13, 8.7, 1.5, 0.29, 0.4]] }, B742, B744,
  B748: stretched(B744, 76.25, {
    humpEnd: 34.5, wingtip: undefined, jets: [['chevronFan', 1.2, 2.35, 6.8, 3.3], ['chevronFan', 10.2, 3.5, 6.8, 3.3]],
    windows: [[3.4, -15, 5.9, 0.62, 0.29, 0.4], [8.6, 26, 8.7, 0.62, 0.29, 0.4]], doors: [9.5, 21.6, 34.6, 46, -15.2],
  }),
  B762: stretched(B763, 48.51, { exits: [4] }), B763: { ...B763, wingtip: ['blade', 3.3] },
  B764: stretched(B763, 61.37, { height: 16.8, doors: [5.5, 17.6, 38, -11.4], exits: [] }),
  B772, B77L: { ...B772, ...LONG_RANGE_777 }, B773, B77W: { ...B773, ...LONG_RANGE_777 },
  B788: stretched(B789, 56.72, { doors: [6.4, 15.3, 32.4, -12.6] }), B789,
  B78X: stretched(B789, 68.28, { doors: [6.4, 21.4, 38.8, -12.6] }),
  DC10, MD11: stretched(DC10, 61.6, { wingtip: ['split', 2.2], doors: [4.8, 17, 33, -12.2] }),
  L101: {
    ...DC10, length: 54.17, height: 16.87,
    body: { nose: NOSES.a330, depth: 5.97, belly: 2.1, cone: [14, 0.72, 0.4, 0.6] },
    fin: [11.4, 8.6, 3.6, 3, 0], tailplane: [-9.4, 5.3, 6.2, 7, 0.7, 2.2],
    jets: [['fan', -1, 2.15, 5.4, 2.8], ['sDuct', -16.4, 9.55, 11, 2.5]],
  },
  IL96: {
    ...A333, length: 55.35, height: 17.55,
    body: { nose: NOSES.dc10, depth: 6.08, belly: 2.2, cone: [17, 0.8, 0.64, 1.4] },
    wing: [17.6, 3.9, 11.6, 17, 2.2, 2.6], wingtip: ['blade', 3.1], fin: [12.6, 8.8, 3.4, 2.9, 2.4],
    tailplane: [-8.8, 6.6, 5.6, 6.8, 1, 1.9],
    jets: [['ductedFan', -0.6, 2.25, 5.6, 2.45], ['ductedFan', 6, 3.1, 5.6, 2.45]],
    gear: ['retractable', 7, 9.6, 1.3, 3], doors: [7.4, 15.6, -17],
  },
  CONC,
};
