/*
 * Places a side view of an aircraft in a scene, either parked over a shadow or flying ahead of a
 * trail.
 */
import { sideView } from '../aircraft/sideView.ts';
import { fill } from '../pen.ts';
import { INK, WHITE } from './colours.ts';
import { at, ellipse, flipped, turned } from './shapes.ts';

/** The type, centred on the origin with its nose to the right, `length` long. */
function sized(code: string, pose: 'parked' | 'flying', length: number): string {
  // The view is scaled and centred before it is mirrored, so the mirroring leaves it centred. A
  // code without a view gives an empty string.
  const view = sideView(code, pose);
  return view ? flipped(at(-length / 2, 0, length / view.length, view.svg)) : '';
}

export function parkedAircraft(code: string): string {
  return at(180, 284, 1, ellipse(0, 0, 140, 4, INK, 0.25), sized(code, 'parked', 310));
}

export function arrivingAircraft(code: string): string {
  return turned(290, 80, -4, trail(70), sized(code, 'flying', 170));
}

export function departingAircraft(code: string): string {
  return turned(246, 88, -12, trail(34), sized(code, 'flying', 88));
}

/**
 * Starts close to the tail: `trail(70)` begins at -82, and an aircraft 170 long ends at -85.
 */
function trail(start: number): string {
  return fill(`M${-start - 12} ${-start / 5}l${-start * 2}-2v5Z`, WHITE, 0.3);
}
