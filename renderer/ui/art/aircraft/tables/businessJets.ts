/*
 * Holds the measurements from which business jets are drawn, in metres and keyed by type code. The
 * constants are base airframes; the exported table lists them beside variants made by spreading a
 * base or by passing it to stretched with the fields that differ. Most fields are positional
 * tuples, so a changed field is written out in full. An edit to a base therefore reaches the
 * variants that do not replace that field.
 */
import { type Airframe, stretched } from '../airframe.ts';
import { NOSES } from './noses.ts';

/**
 * The base for E50P. Its setback of 1.2 is under 0.6 of the 2.2 chord, so drawSurface gives the
 * wing the thicker root; a setback above 1.32 would switch it to the thin one.
 */
const C510: Airframe = {
  length: 12.37, height: 4.09, body: { nose: NOSES.citation, depth: 1.6, belly: 0.6, cone: [5.2, 0.8, 0.62, 1.1] },
  wing: [5, 0.8, 2.2, 1.2, 0.4, 0.9], fin: [3.5, 2.1, 1.7, 1.2, 1.3], tailplane: [-1.7, 4, 1.2, 1, 0, 0.65],
  jets: [['rearPod', -4.9, 1.85, 1.9, 0.78]], gear: ['retractable', 1.3, 1.2, 0.5],
  windows: [[4.4, 6.3, 1.62, 0.8, 0.4, 0.3]], doors: [3.5], ventral: 'M-3.2 1.2L-1.6 1.05L-1.4 1.7Z',
};
/**
 * The base for C25C, C56X and PC24, which each bring their own wing. That changes the root as
 * well: setbacks of 3.3 here and 1.9 on C25C give the thin section, 1.1 and 1.7 on the other two
 * the thick one.
 */
const E55P: Airframe = {
  length: 15.64, height: 5.1, body: { nose: NOSES.learjet, depth: 1.8, belly: 0.75, cone: [6, 0.82, 0.62, 1.4] },
  wing: [6.4, 0.95, 2.9, 3.3, 0.5, 0.8], wingtip: ['blade', 0.85], fin: [4.3, 2.5, 2.2, 1.5, 1.6],
  tailplane: [-2.2, 5, 1.5, 1.5, 0, 0.7],
  jets: [['rearPod', -5.8, 2.2, 2.5, 1]], gear: ['retractable', 1.4, 2, 0.58],
  windows: [[5.1, 9, 1.92, 0.85, 0.32, 0.4]], doors: [4.1],
};
/**
 * The base for C700 and E75S. E75S differs only in a taller blade, 1.7 m instead of 1.1, which
 * also widens it from 1.26 to 1.49 m because width depends partly on size.
 */
const E545: Airframe = {
  length: 20.74, height: 6.44, body: { nose: NOSES.gulfstream, depth: 2.3, belly: 0.85, cone: [7.4, 0.8, 0.62, 1.6] },
  wing: [8, 1.1, 4, 4.6, 0.6, 1], wingtip: ['blade', 1.1], fin: [5.7, 3.3, 2.8, 1.9, 1.4],
  tailplane: [-2.8, 6.3, 1.9, 2, 0, 0.8],
  jets: [['rearPod', -7.6, 2.7, 3.3, 1.3]], gear: ['retractable', 2, 2.9, 0.68],
  windows: [[5.6, -8.4, 2.3, 1.05, 0.35, 0.42]], doors: [4.2],
};
/**
 * The negative fifth number of the tailplane puts its tip 0.35 m below its root. F900 is spread
 * from this entry and F8X is stretched from F900, so an edit here can carry through both.
 */
const F2TH: Airframe = {
  length: 20.23, height: 7.06, body: { nose: NOSES.crj, depth: 2.5, belly: 0.95, cone: [7, 0.72, 0.5, 1] },
  wing: [7.4, 1.25, 4.2, 5, 0.4, 1.1], wingtip: ['blade', 1.2], fin: [5.5, 3.8, 1.9, 1.6, 0.8],
  tailplane: [-3.9, 4.7, 2.3, 2.8, -0.35, 0.9],
  jets: [['rearPod', -7.2, 2.85, 3.4, 1.3]], gear: ['retractable', 2.3, 2.8, 0.7],
  windows: [[5.5, -7.8, 2.5, 0.68, 0.28, 0.36]], doors: [4.3],
};
/**
 * Length, wing, blade, fin, gear, windows and doors come from F2TH. The jets list replaces the
 * inherited one whole, so the rearPod has to be given again beside the sDuct. The two are painted
 * in different passes, the sDuct behind the fuselage and the rearPod in front.
 */
const F900: Airframe = {
  ...F2TH, height: 7.55, body: { nose: NOSES.crj, depth: 2.5, belly: 0.95, cone: [6.5, 0.8, 0.45, 0.7] },
  tailplane: [-3.7, 5.2, 2.3, 2.7, -0.35, 0.9],
  jets: [['sDuct', -7, 4.05, 4.6, 1], ['rearPod', -6.8, 2.7, 3, 1.15]],
};
/**
 * At 6.2 m this wing's chord passes the 5 m limit in drawFlapTracks, which the other base wings
 * here do not, so it is drawn with flap tracks. G600 inherits the wing and the tracks with it.
 */
const GLOBAL: Airframe = {
  length: 29.5, height: 7.8, body: { nose: NOSES.crj, depth: 2.69, belly: 1.15, cone: [8.5, 0.78, 0.6, 2] },
  wing: [10.6, 1.45, 6.2, 9, 0.7, 1.2], wingtip: ['blade', 1.4], fin: [7.4, 4.1, 3.9, 2.7, 1.2],
  tailplane: [-3.9, 7.65, 2.6, 3, -0.2, 0.9],
  jets: [['rearPod', -10.2, 3.35, 4.9, 1.75]], gear: ['retractable', 2.2, 4.6, 0.9],
  windows: [[6.2, -10.8, 2.8, 0.92, 0.32, 0.44]], doors: [4.7],
};
/**
 * The spread comes first so that the fields after it win. With windows 0.7 m wide, drawDeck keeps
 * their centres more than 1.06 m from the door's, so a small move of the door or the row can
 * remove a pane.
 */
const G600: Airframe = {
  ...GLOBAL, length: 29.29, height: 7.7,
  body: { nose: NOSES.gulfstream, depth: 2.55, belly: 1.15, cone: [8.5, 0.78, 0.6, 2] },
  fin: [7.8, 4.5, 4.2, 3, 1.6], tailplane: [-4.2, 7.55, 2.8, 3.2, 0, 1], windows: [[7, -11, 2.75, 1.6, 0.7, 0.52]],
};
/**
 * The ventral path has to keep its "x y" pairs: drawVentral sends each x through station and
 * leaves each y as a height in metres. LJ75 spreads this entry and changes only the blade.
 */
const LJ45: Airframe = {
  length: 17.68, height: 4.3, body: { nose: NOSES.learjet, depth: 1.75, belly: 0.6, cone: [6.4, 0.82, 0.62, 1.4] },
  wing: [7.8, 0.78, 2.9, 2.3, 0.3, 0.9], wingtip: ['blade', 0.95], fin: [4.4, 2.7, 2.4, 1.7, 1],
  tailplane: [-2.3, 4.2, 1.5, 1.6, 0, 0.7],
  jets: [['rearPod', -6.6, 2.05, 2.7, 1.05]], gear: ['retractable', 1.8, 2, 0.55],
  windows: [[5.4, 10.6, 1.75, 0.68, 0.3, 0.36]], doors: [4.3], ventral: 'M-4.4 1.1L-1.7 0.85L-1.7 1.8Z',
};

/**
 * Keys have to be capitals, since sideView looks codes up that way. HDJT and SF50 carry shells in
 * place of tubes, with drawnLength equal to length, so their outlines are drawn at scale 1;
 * changing length alone would stretch the outline and leave heights as they are. SF50 has no
 * windows field because its side windows are part of the glazing path. GL5T is the GLOBAL object
 * itself, not a copy.
 */
export const BUSINESS_JETS: Readonly<Record<string, Airframe>> = {
  C510,
  E50P: stretched(C510, 12.82, {
    height: 4.35, body: { nose: NOSES.learjet, depth: 1.72, belly: 0.6, cone: [5.2, 0.8, 0.62, 1.1] },
    tailplane: [-1.7, 4.26, 1.2, 1, 0, 0.65],
    windows: [[4.8, 7.2, 1.7, 0.76, 0.3, 0.38]], doors: [3.9], ventral: undefined,
  }),
  HDJT: {
    length: 12.99, height: 4.54,
    body: {
      drawnLength: 12.99, levels: [0.55, 1.2, 2.25], tail: [1.7, 2.05],
      outline: 'M0 .95C0 1.2 .8 1.45 1.5 1.58C2 2.05 2.6 2.3 3.4 2.28L7.5 2.22Q10 2.15 12 1.9L12 1.7C10 1.2 8.6 .55 7 .55L2.2 .55C1 .55 0 .7 0 .95Z',
      glazing: 'M1.4 1.58L2.1 2.15L2.85 2.08L3.15 1.65Q2.4 1.45 1.4 1.58Z', posts: 'M2.2 1.5L2.45 2.15',
      seams: 'M.7 1.4Q.8 1 .7 .6',
    },
    wing: [5.5, 0.75, 2.4, 0.6, 0.3, 0.7], wingtip: ['blade', 0.65], fin: [3.5, 2.2, 1.6, 1.2, 1.2],
    tailplane: [-1.6, 4.45, 1.2, 0.9, 0, 0.65],
    jets: [['overWing', 1.7, 2.15, 2.2, 0.9]], gear: ['retractable', 1.3, 1.3, 0.48],
    windows: [[4.7, 6.4, 1.72, 0.75, 0.3, 0.36]], doors: [3.8],
  },
  SF50: {
    length: 9.42, height: 3.32,
    body: {
      drawnLength: 9.42, levels: [0.55, 1.15, 2.15], tail: [1.3, 1.55],
      outline: 'M0 1C0 1.2 .6 1.4 1.1 1.52C1.7 2 2.3 2.17 3.2 2.17C4.8 2.17 5.8 1.75 7 1.6L8.8 1.5L8.8 1.3C7 1.1 5.8 .55 4.2 .55L2.2 .55C1 .55 0 .75 0 1Z',
      glazing: 'M1 1.52L1.9 2.1L2.55 1.98L2.6 1.42Q1.7 1.36 1 1.52ZM2.85 1.45L2.85 1.92L3.45 1.92L3.45 1.47ZM3.7 1.48L3.7 1.9L4.2 1.85L4.25 1.5ZM4.45 1.5L4.45 1.8Q4.9 1.72 4.9 1.53Z',
      posts: 'M1.75 1.38L2.05 2.1', seams: 'M2.72 2.05L2.72 .8L3.57 .8L3.57 2.05',
    },
    wing: [3.5, 0.75, 1.9, 0.5, 0.5, 0.85], fin: [2.1, 1.45, 0.75, 0.7, 0.2], tailplane: 'vee',
    ventral: 'M-2.2 1.25L-1.1 .75L-0.7 .75L-0.8 1.4Z',
    jets: [['dorsal', 4.6, 2.2, 2.6, 0.62]], gear: ['retractable', 1.1, 1.2, 0.45],
  },
  C25C: stretched(E55P, 16.26, {
    height: 4.69, body: { nose: NOSES.citation, depth: 1.7, belly: 0.75, cone: [6, 0.82, 0.62, 1.4] },
    wing: [6.8, 0.92, 2.9, 1.9, 0.5, 1],
    wingtip: undefined, tailplane: [-2.2, 4.6, 1.5, 1.4, 0, 0.7], windows: [[4.9, 9.6, 1.85, 0.85, 0.3, 0.38]],
    doors: [3.8],
  }),
  C56X: stretched(E55P, 16, {
    height: 5.23, body: { nose: NOSES.citation, depth: 1.95, belly: 0.75, cone: [6, 0.8, 0.6, 0.6] },
    wing: [6.6, 0.92, 3, 1.1, 0.5, 1.1],
    wingtip: undefined, fin: [3.9, 2.9, 1.4, 1.2, 2], tailplane: [-2.9, 3.3, 1.8, 0.9, 0.45, 0.9],
    ventral: 'M-3.4 1.4L-1.2 1.25L-1 2Z',
  }),
  C700: stretched(E545, 22.3, {
    height: 5.92, tailplane: [-2.8, 5.8, 1.9, 2, 0, 0.8], wingtip: ['blade', 0.7],
    body: { nose: NOSES.citation, depth: 2.15, belly: 0.9, cone: [7.4, 0.8, 0.62, 1.6] }, doors: [4.6],
  }),
  E545, E75S: { ...E545, wingtip: ['blade', 1.7] }, E55P,
  F2TH, F900, F8X: stretched(F900, 24.46, {
    height: 7.94, body: { nose: NOSES.gulfstream, depth: 2.5, belly: 0.95, cone: [6.5, 0.8, 0.45, 0.7] },
  }),
  GL5T: GLOBAL, GL7T: stretched(GLOBAL, 33.8, { windows: [[6.2, -10.8, 2.8, 1.2, 0.4, 0.54]] }),
  GA6C: G600, GLF6: stretched(G600, 33.48, { windows: [[7, -11, 2.75, 1.65, 0.7, 0.52]] }),
  LJ45, LJ75: { ...LJ45, wingtip: ['blade', 1.15] },
  PC24: stretched(E55P, 16.85, {
    height: 5.3, body: { nose: NOSES.citation, depth: 1.9, belly: 0.75, cone: [6, 0.82, 0.62, 1.2] },
    wing: [6.9, 0.95, 3, 1.7, 0.45, 1],
    wingtip: undefined, tailplane: [-2.4, 4.75, 1.7, 1.4, 0, 0.8], jets: [['rearPod', -5.7, 2.45, 2.5, 1]],
    doors: [4.2, 10.2],
  }),
};
