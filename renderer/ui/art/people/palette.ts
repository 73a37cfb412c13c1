export const SKIN_TONES = {
  porcelain: '#f6d2b9',
  rose: '#f0c0a2',
  sand: '#ecc096',
  honey: '#e2b083',
  tan: '#d29c70',
  bronze: '#bb8257',
  chestnut: '#a06a45',
  umber: '#8b5939',
  ebony: '#754932',
};

/** The deepest shadow of each tone. It is warm, since a grey shadow looks like dirt. */
const SKIN_SHADOWS: Record<SkinTone, string> = {
  porcelain: '#a34a32',
  rose: '#9a422c',
  sand: '#8f421f',
  honey: '#7d3313',
  tan: '#69250c',
  bronze: '#501805',
  chestnut: '#360d02',
  umber: '#220601',
  ebony: '#120200',
};

export const HAIR_COLOURS = {
  black: '#1f1b20',
  espresso: '#36251f',
  brown: '#583a28',
  hazel: '#80583a',
  auburn: '#853c24',
  copper: '#b35f2e',
  sandy: '#ad844e',
  blond: '#d4ab62',
  steel: '#77797f',
  silver: '#cfd0d3',
};

export const EYE_COLOURS = { dark: '#352018', brown: '#5c3820', green: '#56744c', blue: '#47759c' };

/** Each cloth with the colour of the tie or scarf that is worn with it. */
export const CLOTHS = {
  navy: { main: '#18335c', accent: '#d2493f' },
  royal: { main: '#1c5a9e', accent: '#e9bf55' },
  teal: { main: '#14646c', accent: '#f0a04b' },
  wine: { main: '#7d2540', accent: '#e6bd6a' },
  plum: { main: '#4d3a78', accent: '#6fc3d0' },
  charcoal: { main: '#39414e', accent: '#4c94d0' },
  forest: { main: '#2d5746', accent: '#d9a441' },
};

/** Mid tones: white shirts and black hair both stand out on them, and they sit on paper and on navy. */
export const BACKDROPS = {
  sky: '#8fbde2',
  steel: '#93a9c6',
  lagoon: '#85bfc2',
  sage: '#a3c2a6',
  lavender: '#aeaad8',
  wheat: '#dcc285',
};

export const WHITE = '#f9fafc';
export const GOLD = '#e3bc5c';
export const NAVY = '#13264a';
export const INK = '#24171a';

export type SkinTone = keyof typeof SKIN_TONES;
export type HairColour = keyof typeof HAIR_COLOURS;
export type EyeColour = keyof typeof EYE_COLOURS;
export type Cloth = keyof typeof CLOTHS;
export type Backdrop = keyof typeof BACKDROPS;

/** The colour that lies `share` of the way between two six-digit hex colours. */
export function blend(from: string, to: string, share: number): string {
  const channel = (at: number) => {
    const read = (colour: string) => Number.parseInt(colour.slice(at, at + 2), 16);
    const value = Math.round(read(from) * (1 - share) + read(to) * share);
    return value.toString(16).padStart(2, '0');
  };
  return `#${channel(1)}${channel(3)}${channel(5)}`;
}

/** Skin in shadow; `depth` runs from 0 to 1. */
export function shadeSkin(tone: SkinTone, depth: number): string {
  return blend(SKIN_TONES[tone], SKIN_SHADOWS[tone], depth);
}
