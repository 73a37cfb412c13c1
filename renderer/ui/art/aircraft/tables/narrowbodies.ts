/*
 * Holds the drawing measurements of narrow-body jets as plain data. Base airframes are written out
 * as tuples, and their relatives are derived from them by object spread or by stretched with a new
 * length and a few replacements. NARROWBODIES then maps type codes to the results. A base must
 * stand above whatever derives from it, because the constants are evaluated from top to bottom.
 * DC9 is exported because the regional jet table lists it under a key of its own.
 */
import { type Airframe, stretched } from '../airframe.ts';
import { NOSES } from './noses.ts';

/**
 * The third gear entry is an offset from the wing's first number, so the main wheels stand at 12.6
 * + 5.1 = 17.7 while the nose wheel stands at 5.07. Moving the wing takes the main wheels with it.
 */
const A320: Airframe = {
  length: 37.57, height: 11.76, body: { nose: NOSES.a320, depth: 4.14, belly: 1.8, cone: [12.5, 0.8, 0.66, 0] },
  wing: [12.6, 2.9, 6.8, 8.2, 1.5, 1.5], wingtip: ['fence', 1.7], fin: [8.1, 5.8, 3, 1.9, 1.5],
  tailplane: [-6.2, 4.8, 3.8, 4, 0.7, 1.2],
  jets: [['fan', -1.8, 1.72, 4.5, 2.25]], gear: ['retractable', 5.07, 5.1, 1.17],
  windows: [[6.5, -8.6, 4.4, 0.533, 0.25, 0.35]], doors: [5, -7.7], exits: [2, 3.1],
};
const A320_NEO: Airframe = { ...A320, wingtip: ['blade', 2.5], jets: [['fan', -2.2, 1.78, 5, 2.62]] };

const B738: Airframe = {
  length: 39.47, height: 12.55, body: { nose: NOSES.b737, depth: 4, belly: 1.35, cone: [11.5, 0.82, 0.62, 1.2] },
  wing: [14.6, 2.3, 7, 8.4, 1.7, 1.3], wingtip: ['blade', 2.6], fin: [8.3, 5.9, 2.5, 1.7, 4.6],
  tailplane: [-6, 4.5, 3.7, 4.8, 0.9, 1.1],
  jets: [['flatFan', -1.9, 1.42, 4.3, 2.1]], gear: ['retractable', 4.1, 5.1, 1.12],
  windows: [[6.2, -8.6, 3.85, 0.508, 0.25, 0.35]], doors: [4.9, -7.6], exits: [2.2, 3.2],
};
/**
 * Spread copies the top level only, so body is given whole here. A body with just the changed
 * numbers would lose its nose instead of inheriting it.
 */
const MAX8: Airframe = {
  ...B738, length: 39.52, height: 12.4, body: { nose: NOSES.b737, depth: 4, belly: 1.5, cone: [12.4, 0.76, 0.68, 0.2] },
  wingtip: ['split', 2.6], jets: [['chevronFan', -2.5, 1.66, 4.7, 2.4]], windows: [[6.2, -8.6, 4, 0.508, 0.25, 0.35]],
};
/**
 * The explicit undefined drops the blade tip; leaving wingtip out would keep the one from B738.
 */
const B733: Airframe = {
  ...B738, length: 33.4, height: 11.13, wing: [11.8, 2.3, 6.4, 6.8, 1.4, 1.3], wingtip: undefined,
  fin: [7.6, 5.5, 2.4, 1.7, 4.2],
  gear: ['retractable', 4, 4.7, 1.05], exits: [2.6],
};

/**
 * The fifth gear entry is the axle count, taken as 1 when absent. Two axles of 1.05 wheels stand
 * at about 23.6 and 24.8, either side of 18 + 6.2 = 24.2.
 */
const B752: Airframe = {
  length: 47.32, height: 13.56, body: { nose: NOSES.b757, depth: 4, belly: 2.3, cone: [12.5, 0.8, 0.64, 0.3] },
  wing: [18, 3.3, 8.2, 9.3, 1.6, 1.7], fin: [9.9, 7, 3.4, 2.6, 1.2], tailplane: [-6.8, 5.2, 4.4, 5, 0.8, 1.6],
  jets: [['ductedFan', -2.2, 1.95, 5.4, 2.5]], gear: ['retractable', 5.9, 6.2, 1.05, 2],
  windows: [[6.6, -9.8, 4.8, 0.508, 0.25, 0.35]], doors: [5.2, 13.8, 29.5, -8.9],
};

const A223: Airframe = {
  length: 38.7, height: 11.5, body: { nose: NOSES.b787, depth: 3.7, belly: 1.65, cone: [11.5, 0.76, 0.64, 0] },
  wing: [13.8, 2.7, 6.4, 8, 1.6, 1.2], wingtip: ['blade', 1.6], fin: [7.9, 5.2, 2.6, 1.7, 1.4],
  tailplane: [-5.6, 4.3, 3.3, 4, 0.7, 1.1],
  jets: [['fan', -2, 1.7, 4.4, 2.4]], gear: ['retractable', 3.6, 5, 1.07],
  windows: [[6, -9, 3.95, 0.72, 0.3, 0.42]], doors: [4.6, -8], exits: [2.6],
};

const MD80: Airframe = {
  length: 45.06, height: 9.02, body: { nose: NOSES.dc9, depth: 3.5, belly: 1.15, cone: [10, 0.72, 0.5, 2.4] },
  wing: [20.4, 1.8, 6, 7.4, 0.9, 1.2], fin: [9.2, 5, 5, 3.4, 1.4], tailplane: [-4.8, 8.8, 3.3, 3.6, -0.1, 1.2],
  jets: [['rearPod', -12.9, 3.45, 6, 1.75]], gear: ['retractable', 2.3, 4.1, 1.1],
  windows: [[5.4, -13, 3.35, 0.48, 0.24, 0.34]], doors: [4.2], exits: [2.4, 3.4],
};
/**
 * The new length may also be the smaller one: 36.37 against the base's 45.06.
 */
export const DC9 = stretched(MD80, 36.37, {
  height: 8.5, tailplane: [-4.8, 8.28, 3.3, 3.6, -0.1, 1.2], jets: [['rearPod', -12.2, 3.4, 5.4, 1.45]],
});

/**
 * The empty exits list replaces A320's two exits. The neo below replaces only the doors.
 */
const A321_DOORS = { doors: [5, 13.6, 25.6, -7.7], exits: [] };
const A321_NEO = stretched(A320_NEO, 44.51, { doors: [5, 28.2, -7.7] });

/**
 * A21N, A321LR and A321XLR share one object, so a change meant for one of them needs a separate
 * airframe.
 */
export const NARROWBODIES: Readonly<Record<string, Airframe>> = {
  A319: stretched(A320, 33.84, { exits: [2.6] }), A320, A321: stretched(A320, 44.51, A321_DOORS),
  A19N: stretched(A320_NEO, 33.84, { exits: [2.6] }), A20N: A320_NEO, A21N: A321_NEO, A321LR: A321_NEO,
  A321XLR: A321_NEO,
  A221: stretched(A223, 35), A223,
  B733, B734: stretched(B733, 36.45, { exits: [2.2, 3.2] }), B735: stretched(B733, 31.01),
  B736: stretched(B738, 31.24, { wingtip: undefined, exits: [2.6] }), B737: stretched(B738, 33.63, { exits: [2.6] }),
  B738, B739: stretched(B738, 42.11, { doors: [4.9, 27, -7.6] }),
  B37M: stretched(MAX8, 35.56), B38M: MAX8,
  B39M: stretched(MAX8, 42.16, { doors: [4.9, 27, -7.6] }), B3XM: stretched(MAX8, 43.8, { doors: [4.9, 28.2, -7.6] }),
  B752, B753: stretched(B752, 54.43, { doors: [5.2, 14, 35.5, -8.9], exits: [3, 4], wingtip: ['blade', 2.5] }),
  B712: stretched(MD80, 37.8, { jets: [['rearPod', -12.4, 3.5, 5.2, 2]] }), MD82: MD80, MD83: MD80,
};
