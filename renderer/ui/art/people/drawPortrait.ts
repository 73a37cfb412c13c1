/*
 * Stacks the picture from back to front, so the order of the parts is what hides one behind
 * another. The body lies between the back hair and the head, and stays upright while those two
 * share one pose.
 */
import { dot, fill, moved } from '../pen.ts';
import { hairBehind } from './hair.ts';
import { head } from './head.ts';
import { body } from './outfits.ts';
import { BACKDROPS, WHITE } from './palette.ts';
import type { Traits } from './traits.ts';

/** A square head-and-shoulders portrait as SVG text. It needs no DOM, and bears a round crop. */
export function drawPortrait(traits: Traits): string {
  // A negative width mirrors the head about x = 0.
  const width = traits.flipped ? -traits.build : traits.build;
  // The scaling applies first, then the tilt about the neck at (0, 132).
  const pose = `rotate(${traits.tilt} 0 132) scale(${width} 1)`;
  return [
    '<svg xmlns="http://www.w3.org/2000/svg" width="320" height="320" viewBox="-88 14 176 176" stroke-linecap="round" stroke-linejoin="round">',
    fill('M-100 0H100V200H-100Z', BACKDROPS[traits.backdrop]),
    dot(0, 96, 72, WHITE, 0.2),
    moved(pose, hairBehind(traits)),
    body(traits),
    moved(pose, head(traits)),
    '</svg>',
  ].join('');
}
