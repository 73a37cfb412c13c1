/*
 * Holds the drawing measurements of regional jets as plain data, keyed by type code in
 * REGIONAL_JETS. A few full airframes serve as bases, and the other sizes come from them through
 * stretched or object spread, sometimes in a chain. The table borrows DC9 from the narrow-body
 * table, so that module must not import this one back, or a constant could be read before it is
 * set.
 */
import { type Airframe, stretched } from '../airframe.ts';
import { DC9 } from './narrowbodies.ts';
import { NOSES } from './noses.ts';

/**
 * The sponson form keeps its fairing in the picture when the wheels are up. On the ground the main
 * wheels stand at 10.4 + 3.3 = 13.7.
 */
const BAE146: Airframe = {
  length: 28.55, height: 8.6, body: { nose: NOSES.blunt, depth: 3.5, belly: 0.7, cone: [10, 0.82, 0.58, 1.2] },
  wing: [10.4, 4.1, 4.3, 4.2, -0.5, 1.4], fin: [7.2, 4.6, 3.8, 2.8, 0.8], tailplane: [-3.9, 8.45, 2.7, 2.4, 0, 1.4],
  jets: [['fan', -1.4, 2.75, 3.1, 1.45], ['fan', 0.3, 2.6, 3.1, 1.45]], gear: ['sponson', 2.5, 3.3, 1],
  windows: [[5.2, -8.4, 2.75, 0.53, 0.24, 0.34]], doors: [4, -7.8],
};
const CRJ2: Airframe = {
  length: 26.77, height: 6.22, body: { nose: NOSES.crj, depth: 2.69, belly: 1, cone: [7.5, 0.8, 0.6, 1.8] },
  wing: [11, 1.35, 4.4, 5, 0.6, 1.1], wingtip: ['blade', 1.2], fin: [6, 3.4, 3.2, 2.3, 1],
  tailplane: [-3.3, 6.08, 2.3, 2.3, -0.05, 1],
  jets: [['rearPod', -8.9, 3.05, 3.7, 1.5]], gear: ['retractable', 2.1, 2.7, 0.75],
  windows: [[6, -9.2, 2.6, 0.74, 0.28, 0.38]], doors: [4.6], exits: [1.6],
};
/**
 * Only the wingtip, doors and exits are left to CRJ2 here. CRJ9 and CRJX build on this airframe,
 * so an edit to it reaches them as well.
 */
const CRJ7 = stretched(CRJ2, 32.5, {
  height: 7.4, body: { nose: NOSES.crj, depth: 2.69, belly: 1.25, cone: [8, 0.8, 0.6, 1.8] },
  wing: [14.4, 1.6, 5, 5.6, 0.6, 1.1],
  fin: [6.8, 3.9, 3.5, 2.5, 1], tailplane: [-3.6, 7.25, 2.5, 2.6, -0.05, 1], jets: [['rearPod', -9.8, 3.4, 4.3, 1.6]],
  gear: ['retractable', 2.1, 3.2, 0.9], windows: [[6, -10, 2.95, 0.74, 0.28, 0.38]],
});
const E145: Airframe = {
  length: 29.87, height: 6.75, body: { nose: NOSES.erj, depth: 2.28, belly: 1.1, cone: [7, 0.8, 0.55, 1.8] },
  wing: [13.2, 1.35, 4.1, 4.4, 0.7, 1], fin: [6, 3.6, 3.1, 2.3, 2], tailplane: [-3.1, 6.6, 2.2, 1.9, 0, 1.1],
  jets: [['rearPod', -8.7, 3.05, 4.1, 1.45]], gear: ['retractable', 2, 3.2, 0.76],
  windows: [[6.4, -9, 2.55, 0.78, 0.28, 0.38]], doors: [4.9], exits: [1.8],
};
const E170: Airframe = {
  length: 29.9, height: 9.85, body: { nose: NOSES.eJet, depth: 3.35, belly: 1.45, cone: [10, 0.8, 0.66, 0] },
  wing: [10.4, 2.3, 5.2, 6, 1.2, 1.2], wingtip: ['blade', 1.6], fin: [6.7, 4.6, 2.3, 1.6, 2.2],
  tailplane: [-4.7, 4, 3, 3.2, 0.6, 1.1],
  jets: [['fan', -1.4, 1.35, 3.6, 1.7]], gear: ['retractable', 3.4, 3.8, 0.97],
  windows: [[5.9, -7.6, 3.55, 0.79, 0.3, 0.41]], doors: [4.6, -6.9],
};
/**
 * E290 and E195 derive from this airframe, and E295 in turn from E290, so changes here run down
 * the chain.
 */
const E190 = stretched(E170, 36.24, { height: 10.55, jets: [['fan', -1.6, 1.42, 4, 1.95]], exits: [2.2] });
/**
 * Spread keeps the length of E190, while the undefined wingtip removes the blade that came down
 * from E170.
 */
const E290: Airframe = {
  ...E190, height: 10.95, wing: [13.6, 2.45, 5.6, 8.2, 1.7, 0.8], wingtip: undefined,
  jets: [['fan', -1.9, 1.55, 4.3, 2.35]],
};
const F100: Airframe = {
  length: 35.53, height: 8.5, body: { nose: NOSES.blunt, depth: 3.3, belly: 1.05, cone: [9, 0.76, 0.5, 2.2] },
  wing: [15, 1.65, 5.3, 4.9, 0.7, 1.3], fin: [7.6, 4.5, 4.1, 3, 3], tailplane: [-4.1, 8.3, 3, 2.8, 0, 1.2],
  jets: [['rearPod', -11.8, 3.3, 4.9, 1.7]], gear: ['retractable', 3.6, 3.1, 1],
  windows: [[5.2, -12, 3.1, 0.52, 0.27, 0.36]], doors: [4], exits: [1.6, 2.6],
};
/**
 * Each length is built once and then shared by two keys: SHORT_146 by BA41 and RJ70, LONG_146 by
 * BA43 and RJ1H. The names pair with the calls by position, so the two orders must match.
 */
const [SHORT_146, LONG_146] = [stretched(BAE146, 26.16), stretched(BAE146, 31)];

/**
 * Keys are the type codes used for lookup and need not match the constant's name: CRJ1 and CRJ2
 * both give CRJ2, and DC93 gives DC9.
 */
export const REGIONAL_JETS: Readonly<Record<string, Airframe>> = {
  BA41: SHORT_146, BA46: BAE146, BA43: LONG_146, RJ70: SHORT_146, RJ85: BAE146, RJ1H: LONG_146,
  CRJ1: CRJ2, CRJ2, CRJ7, CRJ9: stretched(CRJ7, 36.2, { exits: [1.5, 2.3] }),
  CRJX: stretched(CRJ7, 39.1, { exits: [1.5, 2.3] }),
  DC93: DC9,
  E135: stretched(E145, 26.33), E140: stretched(E145, 28.45), E145,
  E170, E175: stretched(E170, 31.68), E190, E195: stretched(E190, 38.65), E290, E295: stretched(E290, 41.5, {
    exits: [1.8, 2.6],
  }),
  F100, F70: stretched(F100, 30.91, { exits: [2] }),
  F28: stretched(F100, 29.61, { jets: [['rearPod', -11.2, 3.25, 4.6, 1.3]], exits: [2] }),
};
