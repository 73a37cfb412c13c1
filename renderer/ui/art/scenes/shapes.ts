/*
 * Holds the picture's measures and the helpers that return SVG elements as strings, which callers
 * join by `+` or pass on as parts to be moved.
 */
import { moved } from '../pen.ts';

export const WIDTH = 640;
export const HEIGHT = 360;
export const HORIZON = 232;

export function box(x: number, y: number, width: number, height: number, colour: string, radius = 0): string {
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${colour}"/>`;
}

export function ellipse(x: number, y: number, radiusX: number, radiusY: number, colour: string, opacity = 1): string {
  return `<ellipse cx="${x}" cy="${y}" rx="${radiusX}" ry="${radiusY}" fill="${colour}" opacity="${opacity}"/>`;
}

export function at(x: number, y: number, scale: number, ...parts: string[]): string {
  return moved(`translate(${x} ${y}) scale(${scale})`, ...parts);
}

/**
 * SVG applies the rightmost transform first: the parts turn about their own origin and are then
 * moved, so x and y are not rotated.
 */
export function turned(x: number, y: number, degrees: number, ...parts: string[]): string {
  return moved(`translate(${x} ${y}) rotate(${degrees})`, ...parts);
}

export function flipped(...parts: string[]): string {
  return moved('scale(-1 1)', ...parts);
}

export function times(count: number, draw: (index: number) => string): string {
  return Array.from({ length: count }, (_, index) => draw(index)).join('');
}

/** The colours in turn, round and round. */
export function cycle(colours: readonly [string, ...string[]], index: number): string {
  // Index 4 of three colours gives the second. The fallback satisfies the type check and also
  // covers a negative index.
  return colours[index % colours.length] ?? colours[0];
}
