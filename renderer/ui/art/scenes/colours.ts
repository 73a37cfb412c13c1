// Everything is drawn in its noon colours and relit afterwards. Relighting changes six-digit colours only, so what
// shines by itself is written with three digits.

export const WHITE = '#fbf8f1';
export const CREAM = '#f1e2c2';
export const INK = '#1d2a44';
export const NAVY = '#234578';
export const BLUE = '#3583c9';
export const ICE = '#bfe3f2';
export const TEAL = '#1f9c96';
export const LEAF = '#4c9e55';
export const PINE = '#22654f';
export const GOLD = '#f2bb45';
export const BRASS = '#c88a2a';
export const ORANGE = '#ee8236';
export const RED = '#d6453d';
export const WINE = '#922b3e';
export const PINK = '#f09aa5';
export const PLUM = '#7b529e';
export const WOOD = '#cf9a5c';
export const BARK = '#7b4e33';
export const STEEL = '#aab7c6';
export const SLATE = '#5a6a82';
export const FESTIVE = [RED, GOLD, TEAL, WHITE, BLUE, ORANGE] as const;

export const LAMP = '#fd8';
export const FLAME = '#f73';
/** Dark by day; relighting turns it into a lamp after sunset. */
export const WINDOW = '#35507a';

/** `from`, moved `share` of the way to `to`. */
export function mix(from: string, to: string, share: number): string {
  return combine(from, to, (a, b) => a + (b - a) * share);
}

/** The colour as it looks in a light of that tint. */
export function under(colour: string, tint: string): string {
  return combine(colour, tint, (a, b) => (a * b) / 255);
}

export function shaded(colour: string): string {
  return mix(colour, '#1f2a5a', 0.22);
}

function combine(first: string, second: string, channel: (a: number, b: number) => number): string {
  const read = (colour: string, from: number) => Number.parseInt(colour.slice(from, from + 2), 16);
  const channels = [1, 3, 5].map((from) => Math.round(channel(read(first, from), read(second, from))));
  return `#${channels.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}
