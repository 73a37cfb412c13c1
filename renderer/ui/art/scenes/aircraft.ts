import { sideView } from '../aircraft/sideView.ts';
import { fill } from '../pen.ts';
import { INK, WHITE } from './colours.ts';
import { at, ellipse, flipped, turned } from './shapes.ts';

/** The type, centred on the origin with its nose to the right, `length` long. */
function sized(code: string, pose: 'parked' | 'flying', length: number): string {
  const view = sideView(code, pose);
  return view ? flipped(at(-length / 2, 0, length / view.length, view.svg)) : '';
}

export function parkedAircraft(code: string): string {
  return at(186, 292, 1, ellipse(0, 0, 140, 4, INK, 0.25), sized(code, 'parked', 310));
}

export function arrivingAircraft(code: string): string {
  return turned(270, 78, -4, trail(60), sized(code, 'flying', 150));
}

export function departingAircraft(code: string): string {
  return turned(232, 86, -12, trail(26), sized(code, 'flying', 72));
}

function trail(start: number): string {
  return fill(`M${-start - 24} ${-start / 4}l-240-3v7Z`, WHITE, 0.3);
}
