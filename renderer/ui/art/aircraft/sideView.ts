/*
 * Looks up an aircraft code in the fleet tables and returns its side view as an SVG group with its
 * size. The table that holds the code also settles the livery colour. draw lays out the hull once,
 * hands it to the part-drawing functions and stacks their results from back to front.
 */
import { moved } from '../pen.ts';
import type { Airframe, Jet, Pose } from './airframe.ts';
import { drawJet, drawNacelle, drawPropeller, isOnCentreLine } from './engines.ts';
import { drawFuselage, layOutHull } from './fuselage.ts';
import { path } from './ink.ts';
import { drawFin, drawTailplane, drawVentral, drawWing, drawWingEnd, drawWingFairing } from './surfaces.ts';
import { BUSINESS_JETS } from './tables/businessJets.ts';
import { LIGHT_AIRCRAFT } from './tables/lightAircraft.ts';
import { NARROWBODIES } from './tables/narrowbodies.ts';
import { REGIONAL_JETS } from './tables/regionalJets.ts';
import { TURBOPROPS } from './tables/turboprops.ts';
import { WIDEBODIES } from './tables/widebodies.ts';
import { drawGear, mainGearX, TAIL_DOWN_DEGREES } from './undercarriage.ts';

export interface SideView {
  /** An SVG group in metres: the nose is at x = 0 and points left, the wheels are on y = 0, and up is negative. */
  svg: string;
  length: number;
  /**
   * The table's figure, which stays the same when a parked tailwheel aircraft is tilted.
   */
  height: number;
}

/** The house livery takes a shade of its own for each part of the fleet. */
const FLEETS: readonly (readonly [frames: Readonly<Record<string, Airframe>>, colour: string])[] = [
  [LIGHT_AIRCRAFT, '#15579f'],
  [TURBOPROPS, '#0f566b'],
  [BUSINESS_JETS, '#222f47'],
  [REGIONAL_JETS, '#164b8a'],
  [NARROWBODIES, '#133b72'],
  [WIDEBODIES, '#112f5c'],
];

/** An aircraft type with no backdrop, by its code in any letter case. */
export function sideView(code: string, pose: Pose = 'parked'): SideView | null {
  // Table keys are in capitals. The same key becomes the prefix of the ids inside the drawing.
  const key = code.toUpperCase();
  for (const [frames, colour] of FLEETS) {
    const frame = frames[key];
    if (frame) return { svg: draw(key, frame, pose, colour), length: frame.length, height: frame.height };
  }
  return null;
}

function draw(id: string, frame: Airframe, pose: Pose, colour: string): string {
  const hull = layOutHull(frame);
  const gear = drawGear(frame, hull, pose);
  // Unwanted jets become empty strings instead of being filtered out, so n stays the jet's index
  // in the table. With an sDuct first and a rearPod second, the ids are jet0 and jet1 although
  // separate passes draw them; filtering first would make both jet0.
  const jets = (wanted: (jet: Jet) => boolean) =>
    (frame.jets ?? []).map((jet, n) => (wanted(jet) ? drawJet(`${id}-jet${n}`, frame, hull, jet, colour) : ''));
  // Array order is depth. Centre-line jets come before the fuselage that covers their base,
  // rearPod and box jets before the wing, and the remaining jets after it.
  const layers = [
    gear.behind,
    drawVentral(frame, hull),
    drawFin(`${id}-fin`, frame, hull, colour),
    ...jets(isOnCentreLine),
    drawWingFairing(frame),
    drawFuselage(`${id}-hull`, frame, hull, colour),
    drawTailplane(frame, hull),
    gear.before,
    ...jets(([form]) => form === 'rearPod' || form === 'box'),
    drawWing(frame, hull),
    ...jets((jet) => !isOnCentreLine(jet) && jet[0] !== 'rearPod' && jet[0] !== 'box'),
    ...(frame.propellers ?? []).map((engine, n) => drawNacelle(`${id}-nacelle${n}`, frame, hull, engine, colour)),
    drawWingEnd(frame, hull, colour),
    ...(frame.propellers ?? []).map((engine) => drawPropeller(frame, hull, engine, pose)),
  ];
  const sitsBack = pose === 'parked' && frame.gear[0] === 'tailwheel';
  // Turns about a point at the main gear's x and half of gear[3] up, 0.33 m when that is 0.66. It
  // acts before the flip, in coordinates where y points up.
  const attitude = sitsBack ? path` rotate(${-TAIL_DOWN_DEGREES} ${mainGearX(frame)} ${frame.gear[3] / 2})` : '';
  return `<g stroke-linejoin="round" stroke-linecap="round">${moved(`scale(1 -1)${attitude}`, ...layers)}</g>`;
}
