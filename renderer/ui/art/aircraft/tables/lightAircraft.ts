/*
 * Holds the measurements for light propeller aircraft, in metres and keyed by type code. Bodies
 * come from shared shells, which the fuselage code scales in length to fit each airframe. Base
 * entries are spread or stretched into variants, and several codes point to the same object. In a
 * spread the later field wins, so the order of the spreads matters.
 */
import { type Airframe, stretched } from '../airframe.ts';
import { SHELLS } from './shells.ts';

/**
 * The strut runs from its foot at 2, 0.78 to a point 0.3 of the way along chord and rise, which is
 * 2.509, 2.022. A variant with a new wing needs a strut to match, as C152 and C182 have.
 */
const C172: Airframe = {
  length: 8.28, height: 2.8, body: SHELLS.cessna, wing: [2.02, 1.98, 1.63, 0.15, 0.14, 1.15], strut: [2, 0.78],
  fin: [1.95, 1.45, 0.72, 0.68, 1.5],
  tailplane: [-1.85, 1.27, 1.2, 0.25, 0, 0.75], propellers: [['nose', 0, 1.25, 0.36, 0.32, 1.9]],
  gear: ['spats', 1.1, 0.8, 0.44],
};
/**
 * The exported P28A is this object as it stands. The key PA28 is a variant of it with a nearly
 * untapered wing, 1.6 m to 1.52, and fixed gear.
 */
const PA28: Airframe = {
  length: 7.3, height: 2.45, body: SHELLS.cherokee, wing: [2.1, 0.76, 1.6, 0.15, 0.3, 1.1],
  fin: [1.6, 1.25, 0.62, 0.58, 0.8],
  tailplane: [-0.95, 1.14, 0.8, 0, 0, 0.8], propellers: [['nose', 0, 1.18, 0.36, 0.3, 1.88]],
  gear: ['spats', 0.85, 0.8, 0.42],
};
/**
 * Has to be spread after a base. Placed before it, the base's own gear would win and the spats
 * would stay.
 */
const RETRACTABLE: Partial<Airframe> = { gear: ['retractable', 0.9, 0.85, 0.42] };
const BE36: Airframe = {
  length: 8.38, height: 2.8, body: SHELLS.bonanza, wing: [2.1, 0.86, 2, 0.35, 0.32, 1.1],
  fin: [1.85, 1.5, 0.72, 0.68, 1.1],
  tailplane: [-1.55, 1.36, 1.15, 0.25, 0, 0.75], propellers: [['nose', 0, 1.28, 0.42, 0.34, 2.03]],
  gear: ['retractable', 0.8, 1, 0.45],
};
/**
 * With fin[4] at 0 there is no fillet, so the fin rises straight from its root. The vee makes
 * drawFin add the second surface and drawTailplane draw nothing.
 */
const V35 = stretched(BE36, 8.05, { height: 2.45, fin: [1.6, 1.25, 0.75, 0.7, 0], tailplane: 'vee' });
/**
 * The fin's front edge moves back only 0.08 m from root to tip, 1.3 against 1.22 from the tail
 * end, so it stands almost upright.
 */
const M20: Airframe = {
  ...PA28, ...RETRACTABLE, length: 7.52, height: 2.54, wing: [2, 0.74, 1.9, 0.1, 0.3, 0.95],
  fin: [1.3, 1.05, 1.22, 1.15, 0.9], tailplane: [-1.3, 1.2, 1, 0, 0, 0.65],
};
const SR22: Airframe = {
  length: 7.92, height: 2.72, body: SHELLS.cirrus, wing: [2.3, 0.78, 1.5, 0.3, 0.32, 0.8],
  fin: [1.6, 1.3, 0.62, 0.58, 0.8],
  tailplane: [-1.4, 1.38, 0.9, 0.25, 0, 0.55], propellers: [['nose', 0, 1.26, 0.42, 0.34, 1.98]],
  gear: ['spats', 0.95, 0.85, 0.42],
};
/**
 * Keeps the body, wing and propeller of SR22. The shared shell comes out 0.21 m shorter here, at
 * the same height.
 */
const TB20: Airframe = {
  ...SR22, ...RETRACTABLE, length: 7.71, height: 2.85, fin: [2.05, 1.25, 1.15, 0.65, 0.4],
  tailplane: [-0.9, 1.25, 0.85, 0, 0, 0.85],
};
/**
 * The tailplane sits at 2.22 m, just under the height of 2.25, so the two have to move together;
 * DA42 changes both.
 */
const DA40: Airframe = {
  length: 8.06, height: 2.25, body: SHELLS.diamond, wing: [2.25, 0.74, 1.35, 0.3, 0.3, 0.85], wingtip: ['blade', 0.35],
  fin: [1.5, 1.15, 0.9, 0.7, 0.7],
  tailplane: [-0.95, 2.22, 0.8, 0.35, 0, 0.55], propellers: [['nose', 0, 1.17, 0.42, 0.32, 1.9]],
  gear: ['spats', 1, 0.7, 0.4], ventral: 'M-2 1L-0.9 .7L-0.5 .72L-0.5 1.05Z',
};
/**
 * The fin and ventral path come from DA40. A nacelle's x counts from the wing, so replacing the
 * wing moves the engines too.
 */
const DA42: Airframe = {
  ...DA40, length: 8.56, height: 2.55, body: SHELLS.diamondTwin, wing: [2.6, 0.8, 1.5, 0.35, 0.5, 0.85],
  wingtip: ['blade', 0.75], tailplane: [-0.95, 2.52, 0.8, 0.35, 0, 0.55],
  propellers: [['nacelle', -1.45, 1.12, 2.8, 0.68, 1.87]], gear: ['retractable', 1, 0.7, 0.42],
};
/**
 * The nacelle starts at 2.6 - 1.5 = 1.1 and is 3.2 m long, so it ends at 4.3, level with the
 * wing's trailing edge at 4.65 less 0.35.
 */
const BE58: Airframe = {
  length: 9.09, height: 3.05, body: SHELLS.lightTwin, wing: [2.6, 0.9, 2.05, 0.35, 0.48, 1],
  fin: [2.15, 1.8, 0.8, 0.75, 1.2], tailplane: [-1.6, 1.45, 1.2, 0.3, 0, 0.75],
  propellers: [['nacelle', -1.5, 1.22, 3.2, 0.68, 1.98]], gear: ['retractable', 0.8, 0.9, 0.48],
};
const C414: Airframe = {
  length: 11.09, height: 3.6, body: SHELLS.cabinTwin, wing: [3.9, 0.95, 1.9, 0.25, 0.5, 1.1],
  fin: [2.7, 2.1, 0.9, 0.85, 1.4], tailplane: [-1.9, 1.72, 1.3, 0.3, 0, 0.8],
  propellers: [['nacelle', -1.6, 1.28, 3.9, 0.72, 1.95]], gear: ['retractable', 1.4, 0.9, 0.5],
  windows: [[4.5, 7.3, 1.8, 0.68, 0.42, 0.34]],
};
/**
 * Equal chords of 2.03 and no setback make a rectangular wing. With a rise of only 0.08 m, its
 * skin appears as a thin strip.
 */
const BN2: Airframe = {
  length: 10.86, height: 4, body: SHELLS.islander, wing: [3.2, 2.12, 2.03, 0, 0.08, 2.03],
  fin: [2.4, 2.1, 1.35, 1.15, 0.8], tailplane: [-1.9, 1.95, 1.45, 0, 0, 1.45],
  propellers: [['nacelle', -1.3, 1.9, 3, 0.7, 1.98]], gear: ['fixedToWing', 0.8, 1.05, 0.5],
};

/**
 * BNT lists its wing nacelle again beside the finNacelle, because a new propellers list replaces
 * the old one. DHC2 is the entry with tailwheel gear, so it is the one that sideView tilts when
 * parked.
 */
export const LIGHT_AIRCRAFT: Readonly<Record<string, Airframe>> = {
  C152: stretched(C172, 7.34, {
    height: 2.62, wing: [1.8, 1.98, 1.5, 0.12, 0.12, 1.1], strut: [1.78, 0.78], gear: ['fixed', 0.95, 0.7, 0.42],
  }),
  C172, C182: stretched(C172, 8.84, { height: 2.95, wing: [2.17, 1.98, 1.7, 0.15, 0.14, 1.15], strut: [2.14, 0.78] }),
  C210: stretched(C172, 8.59, { height: 2.95, strut: undefined, gear: ['retractable', 1, 0.95, 0.44] }),
  PA28: { ...PA28, wing: [2.1, 0.76, 1.6, 0.04, 0.24, 1.52], gear: ['fixed', 0.85, 0.8, 0.42] }, P28A: PA28,
  P28T: stretched(PA28, 7.8, {
    ...RETRACTABLE, height: 2.52, fin: [1.7, 1.3, 0.95, 0.8, 0.8], tailplane: [-0.9, 2.47, 0.8, 0.1, 0, 0.75],
  }),
  P32R: stretched(PA28, 8.43, { ...RETRACTABLE, height: 2.65 }),
  PA24: stretched(PA28, 7.62, { ...RETRACTABLE, wing: [2.1, 0.76, 1.95, 0.1, 0.3, 1] }),
  AA5B: {
    ...PA28, length: 6.71, height: 2.4, body: SHELLS.slidingCanopy, wing: [1.8, 0.72, 1.4, 0.05, 0.24, 1.3],
    fin: [1.35, 1.15, 0.7, 0.55, 0.9], tailplane: [-1.2, 1.14, 0.95, 0.2, 0, 0.6],
  },
  AC11: stretched(BE36, 7.63, { height: 2.85, body: SHELLS.cirrus, tailplane: [-1.35, 1.95, 1, 0.25, 0, 0.65] }),
  BE35: V35, V35B: V35, BE36,
  M20P: M20, M20T: stretched(M20, 8.15),
  SR22, SR2T: SR22, TB20, TB21: TB20,
  DA40, DA50: stretched(DA40, 9.24, {
    height: 2.95, body: SHELLS.cirrus, wing: [2.7, 0.8, 1.6, 0.35, 0.32, 0.85],
    tailplane: [-0.95, 2.9, 0.8, 0.35, 0, 0.55],
    propellers: [['nose', 0, 1.26, 0.48, 0.34, 2.1]], gear: ['retractable', 1.1, 0.85, 0.44], ventral: undefined,
  }),
  DA42, DA62: stretched(DA42, 9.19, { height: 2.82, tailplane: [-0.95, 2.78, 0.8, 0.35, 0, 0.55] }),
  BE58, BE76: stretched(BE58, 8.86, {
    height: 2.9, fin: [1.95, 1.5, 1.1, 0.9, 0.9], tailplane: [-1.1, 2.84, 0.95, 0.1, 0, 0.9],
  }),
  AS60: stretched(C414, 10.61, {
    wing: [4.6, 1.4, 1.9, 0.1, 0.2, 0.9], propellers: [['nacelle', -1.5, 1.42, 3.1, 0.62, 1.98]],
    windows: [[4.3, 5.8, 1.92, 0.7, 0.48, 0.3]],
  }),
  C310: stretched(BE58, 9.74, { height: 3.25, wingtip: ['tank', 1.3] }),
  C402: { ...C414, windows: [[4.5, 7.5, 1.8, 0.72, 0.52, 0.38]] }, C414,
  C421: { ...C414, propellers: [['nacelle', -1.7, 1.38, 4.1, 0.84, 2.29]] },
  BN2, BNT: stretched(BN2, 15.01, {
    height: 4.32, wing: [6.2, 2.12, 2.03, 0, 0.08, 2.03], fin: [2.9, 2.4, 1.8, 1.5, 0.5],
    tailplane: [-2, 3.55, 1.6, 0, 0, 1.6],
    propellers: [['nacelle', -1.3, 1.9, 3, 0.7, 1.98], ['finNacelle', -3.8, 3.5, 3, 0.7, 1.98]],
  }),
  DHC2: {
    length: 9.22, height: 3.65, body: SHELLS.beaver, wing: [1.95, 2.6, 1.6, 0, 0.16, 1.6], strut: [2.15, 1.05],
    fin: [1.6, 1.55, 1.15, 0.8, 1.4],
    tailplane: [-1.6, 2, 1.2, 0.2, 0, 0.85], propellers: [['nose', 0.02, 1.75, 0.3, 0.24, 2.59]],
    gear: ['tailwheel', -1, 0.05, 0.66],
  },
};
