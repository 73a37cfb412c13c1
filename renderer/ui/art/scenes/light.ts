import { LAMP, mix, under, WINDOW } from './colours.ts';

export interface Light {
  sky: readonly [zenith: string, middle: string, horizon: string];
  tint: string;
  /** What distant things fade into. */
  haze: string;
  cloud: string;
  /** What the sky holds, and how far down the picture its sun or moon stands. */
  shows: readonly ['sun' | 'moon' | 'aurora' | 'eclipse' | 'overcast' | 'storm', number];
  lampsLit: boolean;
}

function light(sky: Light['sky'], tint: string, haze: string, cloud: string, shows: Light['shows'], lampsLit = false) {
  return { sky, tint, haze, cloud, shows, lampsLit };
}

export const LIGHTS = {
  dawn: light(['#6482c0', '#e9b3bd', '#ffe3b0'], '#f6dcdc', '#dfb4c4', '#ffe4d8', ['sun', 150]),
  morning: light(['#5fb0cf', '#b6e0dd', '#fdf3cf'], '#fffaec', '#bfdfdc', '#fffdf2', ['sun', 92]),
  noon: light(['#2b7dcb', '#74bbe8', '#d6f0f5'], '#ffffff', '#a9d3ee', '#ffffff', ['sun', 52]),
  golden: light(['#5f9fb2', '#f5cf8e', '#ffb866'], '#ffe2b4', '#f0b987', '#ffedc6', ['sun', 128]),
  sunset: light(['#574a94', '#ec7f72', '#ffd07c'], '#eab0a4', '#d9817f', '#ffbf9a', ['sun', 160]),
  dusk: light(['#1f2c68', '#6b5aa4', '#f5a58e'], '#9690cc', '#7868a8', '#b485b4', ['moon', 62], true),
  night: light(['#0a1536', '#1a336b', '#3d6aa3'], '#7088c4', '#28477e', '#34528c', ['moon', 70], true),
  aurora: light(['#08142f', '#10395a', '#2b8286'], '#6c9cbc', '#1b5570', '#24627a', ['aurora', 0], true),
  eclipse: light(['#0d1538', '#2b3a78', '#f4ae72'], '#8088c0', '#4c5290', '#4c5290', ['eclipse', 70], true),
  overcast: light(['#7590ac', '#b3c5d2', '#eeeadb'], '#e2eaf0', '#b6c7d4', '#e2e9ee', ['overcast', 120]),
  storm: light(['#222f49', '#526a80', '#d5cda4'], '#a4b8c4', '#62798c', '#35455f', ['storm', 0], true),
} satisfies Record<string, Light>;

/** The drawing as seen in that light, from `distance` 0 (at hand) to 1 (lost in the haze). */
export function relit(svg: string, { tint, haze, lampsLit }: Light, distance: number): string {
  return svg.replace(/#[\da-f]{6}(?=")/g, (colour) =>
    colour === WINDOW && lampsLit ? LAMP : mix(under(colour, tint), haze, distance),
  );
}

/** The same light with most of its tint taken out, so that the subject stays clear at any hour. */
export function spotlight(ambient: Light): Light {
  return { ...ambient, tint: mix(ambient.tint, '#fff6e8', 0.8) };
}
