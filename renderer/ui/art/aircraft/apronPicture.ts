import { fill } from '../pen.ts';
import { oval, PAINT, path } from './ink.ts';
import { sideView } from './sideView.ts';

const SKY =
  '<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#5f8fc0"/><stop offset=".8" stop-color="#b9d1e6"/></linearGradient>' +
  '<rect width="100%" height="100%" fill="url(#sky)"/>';

/**
 * A type parked under a plain sky, with `margin` of its length clear at each end. The picture has no proportions of
 * its own: the backdrop fills whatever box it is given and the aircraft is fitted inside, so no crop can cut it.
 */
export function apronPicture(code: string, margin: number): string | null {
  const view = sideView(code);
  if (!view) return null;
  const { svg, length, height } = view;
  const box = path`${-length * margin} ${-height * 1.14} ${length * (1 + 2 * margin)} ${height * 1.32}`;
  const below = (y: number) => path`M${-length * 20} ${y}H${length * 20}V${length * 20}H${-length * 20}Z`;
  const apron = fill(below(-length * 0.016), '#93a9c0') + fill(below(length * 0.022), '#8aa0b8');
  const shadow = fill(oval(length * 0.48, 0, length * 0.46, length * 0.008), PAINT.shadow, 0.28);
  const scene = `<svg viewBox="${box}" overflow="visible">${apron}${shadow}${svg}</svg>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="100%" height="100%">${SKY}${scene}</svg>`;
}
