/*
 * Holds the drawing measurements of propeller aircraft, keyed by type code in TURBOPROPS.
 * Airframes with close relatives are constants at the top, while one-off types are written
 * straight into the map. A body is either built from a nose and a few proportions or taken
 * ready-made from SHELLS. Relatives come from stretched or object spread, and a replaced tuple
 * must be complete because its numbers are read by position. The gear form matters most for the
 * undercarriage: it decides which legs show in flight and whether they are drawn behind or before
 * the fuselage.
 */
import { type Airframe, stretched } from '../airframe.ts';
import { NOSES } from './noses.ts';
import { SHELLS } from './shells.ts';

/**
 * A sponson form draws its fairing in both poses, but the wheels only on the ground, here at 11.2
 * + 1.4 = 12.6.
 */
const ATR72: Airframe = {
  length: 27.17, height: 7.65, body: { nose: NOSES.atr, depth: 2.7, belly: 0.7, cone: [9, 0.9, 0.74, 0.2] },
  wing: [11.2, 3.55, 2.7, 0.7, 0.25, 1.5], fin: [5, 4, 2.3, 2, 3.6], tailplane: [-2.6, 7.1, 2, 0.7, 0, 1.2],
  propellers: [['nacelle', -2.5, 3.15, 5, 1.2, 3.93]], gear: ['sponson', 1.75, 1.4, 0.86],
  windows: [[5.6, -7.8, 2.3, 0.76, 0.26, 0.36]], doors: [3.9, -6.9],
};
/**
 * One object serves the three keys AT43, AT45 and AT46.
 */
const ATR42 = stretched(ATR72, 22.67);
/**
 * The nacelle gear form hangs the main legs from the wing, in front of the fuselage: their top is
 * 3.5 - 0.3 = 3.2, at 8.4 + 1.4 = 9.8 along the aircraft. In flight nothing of the gear is drawn.
 */
const DH8A: Airframe = {
  length: 22.25, height: 7.49, body: { nose: NOSES.dash8, depth: 2.65, belly: 0.7, cone: [8.5, 0.95, 0.78, 0.7] },
  wing: [8.4, 3.5, 2.6, 0.6, 0.35, 1.3], fin: [4.6, 3.6, 2.7, 2.4, 5], tailplane: [-2.6, 7.38, 2.1, 0.9, 0, 1.4],
  propellers: [['nacelle', -2.6, 3.1, 6.6, 1.4, 3.96]], gear: ['nacelle', 1.8, 1.4, 0.8],
  windows: [[5.2, -7.4, 2.3, 0.78, 0.27, 0.38]], doors: [3.9],
};
/**
 * B350, C90 and B1900 build on this airframe, so a field they don't replace follows any edit here.
 * The ventral value is SVG path data.
 */
const BE20: Airframe = {
  length: 13.34, height: 4.52, body: { nose: NOSES.commuter, depth: 1.75, belly: 0.8, cone: [5.6, 0.82, 0.62, 1.1] },
  wing: [4.3, 1.1, 2.4, 0.5, 0.7, 1], fin: [3.6, 2.3, 1.9, 1.5, 1.9], tailplane: [-1.8, 4.43, 1.4, 1, 0, 0.8],
  propellers: [['nacelle', -2.2, 1.55, 4.2, 0.9, 2.45]], gear: ['retractable', 0.9, 1, 0.52],
  windows: [[3.9, -5.2, 1.98, 0.74, 0.38, 0.38]], doors: [-5], ventral: 'M-4.4 1.1L-2.2 1.05L-1.8 1.8Z',
};
/**
 * With main wheels of 0.64, under the 0.7 limit, the nose wheel is drawn at 0.88 of their size,
 * about 0.56.
 */
const SF34: Airframe = {
  length: 19.73, height: 6.97, body: { nose: NOSES.dash8, depth: 2.31, belly: 1.05, cone: [6.5, 0.82, 0.62, 0] },
  wing: [7.4, 1.45, 2.9, 0.7, 1.1, 1.1], fin: [4.2, 3.3, 1.8, 1.4, 3], tailplane: [-2.9, 3.1, 1.9, 0.6, 0.6, 1],
  propellers: [['nacelle', -2.5, 2.2, 4.8, 1.2, 3.35]], gear: ['retractable', 1.9, 1.6, 0.64],
  windows: [[4.8, -5.6, 2.55, 0.76, 0.27, 0.36]], doors: [3.6],
};
/**
 * JS41 replaces the doors as a whole list, so the -4.6 here does not carry over beside its own
 * 4.2.
 */
const JS32: Airframe = {
  length: 14.37, height: 5.38, body: { nose: NOSES.commuter, depth: 1.98, belly: 0.8, cone: [5.6, 0.74, 0.56, 0.2] },
  wing: [5.6, 1.1, 2.3, 0.6, 0.85, 0.9], fin: [3.5, 2.9, 1.3, 1.1, 2], tailplane: [-2.6, 3.65, 1.7, 0.8, 0, 0.8],
  propellers: [['nacelle', -2, 1.75, 3.9, 0.95, 2.69]], gear: ['retractable', 1.7, 1.1, 0.62],
  windows: [[4.6, -5.2, 2.1, 0.76, 0.3, 0.42]], doors: [-4.6], ventral: 'M-3.6 1.2L-1.2 1.25L-0.9 1.9Z',
};
/**
 * TBR is this very object, TBM9 a copy with a blade tip, and P46T a shorter relative that has to
 * set ventral to undefined to lose the shape given here.
 */
const TBM: Airframe = {
  length: 10.72, height: 4.2, body: SHELLS.turbineSingle, wing: [3.3, 0.98, 1.9, 0.3, 0.4, 1.1],
  fin: [2.6, 2, 0.95, 0.85, 1.7],
  tailplane: [-1.8, 1.95, 1.25, 0.3, 0.25, 0.8], propellers: [['nose', 0, 1.5, 0.52, 0.44, 2.3]],
  gear: ['retractable', 1.3, 1, 0.48],
  windows: [[4.4, 6.4, 1.85, 0.68, 0.4, 0.36]], ventral: 'M-3 1.2L-1.5 1.05L-1.2 1.6Z',
};
/**
 * The fixed gear form is drawn in flight too, with the main leg springing from the hull and not
 * from the wing. The wheels stand at 2.9 + 1.2 = 4.1.
 */
const KODIAK: Airframe = {
  length: 10.42, height: 4.5, body: SHELLS.caravan, wing: [2.9, 2.52, 1.8, 0.15, 0.25, 1.25], strut: [3.1, 0.95],
  fin: [2.4, 2, 1.1, 0.9, 1.8],
  tailplane: [-1.8, 2.1, 1.35, 0.25, 0, 0.9], propellers: [['nose', 0, 1.65, 0.45, 0.42, 2.44]],
  gear: ['fixed', 1.2, 1.2, 0.68],
  windows: [[3.9, 6.2, 1.95, 0.72, 0.46, 0.46]],
};

/**
 * Gear forms differ among the one-off entries. DHC6 and SC7 carry engines in nacelles but have
 * fixed gear, so their main legs still spring from the hull. PC6 is the tailwheel case: its main
 * wheels stand at 2.75 + 0.1 = 2.85, its second gear number places the tail wheel instead of a
 * nose wheel, and that wheel is 0.7 × 0.45 = 0.315 across. C208 starts from the KODIAK constant,
 * so the fields it leaves out, such as the tailplane and propeller, still depend on that airframe.
 */
export const TURBOPROPS: Readonly<Record<string, Airframe>> = {
  C208: stretched(KODIAK, 12.67, {
    height: 4.6, wing: [3.8, 2.52, 2, 0.2, 0.3, 1.25], strut: [4, 0.95], fin: [2.7, 2.3, 1.2, 0.95, 2.3],
    gear: ['fixed', 1.3, 1.6, 0.66],
    windows: [[4.5, 8, 1.95, 0.68, 0.44, 0.44]], ventral: 'M1.9 1Q2 .38 2.8 .36L7 .38Q8 .5 8.8 1.3Z',
  }),
  KODIAK,
  P46T: stretched(TBM, 9.02, {
    height: 3.6, wing: [2.9, 0.98, 1.6, 0.3, 0.36, 0.85], fin: [2.2, 1.7, 0.85, 0.75, 1.3],
    tailplane: [-1.5, 1.8, 1.05, 0.3, 0, 0.7], windows: [[3.8, 5.4, 1.85, 0.68, 0.48, 0.36]], ventral: undefined,
  }),
  TBM9: { ...TBM, wingtip: ['blade', 0.5] }, TBR: TBM,
  PC12: {
    length: 14.4, height: 4.26, body: SHELLS.pc12, wing: [4.7, 1.02, 2.2, 0.5, 0.45, 1], wingtip: ['blade', 0.65],
    fin: [3.4, 2.3, 1.8, 1.5, 2.3],
    tailplane: [-1.7, 4.17, 1.4, 0.7, 0, 0.9], propellers: [['nose', 0, 1.65, 0.6, 0.5, 2.67]],
    gear: ['retractable', 1.9, 1.2, 0.6],
    windows: [[5.5, 8.8, 2, 0.8, 0.3, 0.38]], doors: [4.6], ventral: 'M-4.2 1.25L-2 1.2L-1.6 1.9Z',
  },
  PC6: {
    length: 10.9, height: 4.1, body: SHELLS.porter, wing: [2.75, 2.5, 1.9, 0, 0.1, 1.9], strut: [3.1, 1.05],
    fin: [1.85, 1.8, 1.35, 1.1, 1.4],
    tailplane: [-1.6, 2.05, 1.3, 0, 0, 1.3], propellers: [['nose', 0, 1.75, 0.42, 0.38, 2.56]],
    gear: ['tailwheel', -0.6, 0.1, 0.7],
  },
  AT43: ATR42, AT45: ATR42, AT46: ATR42, AT75: ATR72, AT76: ATR72,
  BE20, B350: stretched(BE20, 14.22, { wingtip: ['blade', 0.65] }),
  C90: stretched(BE20, 10.82, {
    height: 4.34, body: { nose: NOSES.commuter, depth: 1.7, belly: 0.8, cone: [4.6, 0.8, 0.6, 0.3] },
    wing: [3.7, 1.1, 2.2, 0.5, 0.65, 1],
    fin: [2.7, 2.1, 1, 0.9, 1.4], tailplane: [-2, 2.15, 1.35, 0.6, 0.3, 0.8],
    windows: [[3.7, 6, 1.95, 0.72, 0.38, 0.38]], doors: [-4.2], ventral: 'M-3.2 1.2L-1.4 1.2L-1 1.8Z',
  }),
  B1900: stretched(BE20, 17.63, {
    height: 4.85, body: { nose: NOSES.atr, depth: 2.2, belly: 0.8, cone: [6, 0.76, 0.56, 1.1] },
    wing: [6, 1.1, 2.6, 0.5, 0.7, 1], wingtip: ['blade', 0.75],
    tailplane: [-1.8, 4.76, 1.4, 1, 0, 0.8], windows: [[4.4, -6.2, 2.05, 0.78, 0.32, 0.42]], doors: [3.3, -5.4],
    ventral: 'M-4.6 1.1L-1.8 .85L-1.5 1.9Z',
  }),
  C406: {
    length: 11.89, height: 4.01, body: SHELLS.cabinTwin, wing: [4.2, 0.98, 2, 0.3, 0.55, 1.1],
    fin: [2.8, 2.2, 1, 0.9, 1.5], tailplane: [-2.1, 2.6, 1.35, 0.4, 0.35, 0.8],
    propellers: [['nacelle', -1.8, 1.4, 3.9, 0.8, 2.36]], gear: ['retractable', 1.4, 1, 0.52],
    windows: [[4.9, 8, 1.78, 0.72, 0.46, 0.36]],
  },
  D328: {
    length: 21.28, height: 7.24, body: { nose: NOSES.crj, depth: 2.42, belly: 0.7, cone: [8, 0.92, 0.76, 0.8] },
    wing: [8, 3.25, 2.5, 1, 0.2, 1.2], fin: [5, 3.6, 2.5, 2, 3], tailplane: [-2.4, 7.12, 1.8, 1.2, 0, 1.1],
    propellers: [['nacelle', -2.3, 2.9, 4.6, 1.15, 3.6]], gear: ['sponson', 2, 1.5, 0.72],
    windows: [[5.2, -7, 2.15, 0.76, 0.27, 0.37]], doors: [3.9],
  },
  DH8A, DH8B: DH8A, DH8C: stretched(DH8A, 25.68),
  DH8D: stretched(DH8A, 32.83, {
    height: 8.3, fin: [5.4, 4.2, 3, 2.6, 5], tailplane: [-2.9, 8.18, 2.3, 1, 0, 1.5],
    propellers: [['nacelle', -3.1, 3.15, 7.8, 1.5, 4.1]], doors: [3.9, -7.6],
  }),
  DHC6: {
    length: 15.77, height: 5.8, body: SHELLS.twinOtter, wing: [5.2, 2.85, 2, 0, 0.4, 2], strut: [5.9, 1],
    fin: [3.3, 2.9, 1.7, 1.5, 0.9], tailplane: [-2.7, 3.6, 1.8, 0, 0, 1.8],
    propellers: [['nacelle', -1.7, 2.65, 3.5, 0.85, 2.59]], gear: ['fixed', 1.8, 1.1, 0.85],
    windows: [[4.7, 9.8, 2, 0.72, 0.36, 0.4]],
  },
  JS32, JS41: stretched(JS32, 19.25, { height: 5.74, doors: [4.2], windows: [[5.4, -5.4, 2.1, 0.76, 0.3, 0.42]] }),
  SC7: {
    length: 12.21, height: 4.6, body: SHELLS.skyvan, wing: [3.9, 2.9, 1.8, 0, 0.15, 1.8], strut: [5, 0.75],
    fin: [1.7, 1.65, 1.6, 1.5, 0], twinFins: true, tailplane: [-1.75, 2.75, 1.6, 0, 0, 1.6],
    propellers: [['nacelle', -1.5, 2.65, 2.9, 0.7, 2.5]], gear: ['fixed', 1.2, 1.5, 0.72],
    windows: [[3.3, 7.2, 1.85, 0.85, 0.44, 0.44]],
  },
  SF34, SWM: stretched(SF34, 27.28, {
    height: 7.73, propellers: [['nacelle', -3, 2.3, 6, 1.35, 3.81]], fin: [4.8, 3.8, 2, 1.5, 3.2],
  }),
};
