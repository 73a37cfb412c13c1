/** One SIGMET in force. */
export interface SigmetArea {
  firName: string;
  hazard: string;
  qualifier: string | null;
  validTimeFrom: number;
  /** 0 when no end is known. */
  validTimeTo: number;
  coords: { lat: number; lon: number }[];
}

const SEVERITY_WORDS = new Map([
  ['SEV', 'severe'],
  ['MOD', 'moderate'],
]);

/** Hazards that are always given a severity. */
const GRADED_HAZARDS = new Map([
  ['TURB', 'turbulence'],
  ['ICE', 'icing'],
]);

const PLAIN_HAZARDS = new Map([
  ['TS', 'thunderstorms'],
  ['TSGR', 'thunderstorms'],
  ['EMBD_TS', 'thunderstorms'],
  ['CONVECTIVE', 'thunderstorms'],
  ['MTW', 'mountain-wave turbulence'],
  ['DS', 'duststorms'],
  ['SS', 'duststorms'],
  ['MTN OBSCN', 'mountain obscuration'],
  ['VA', 'volcanic ash'],
  ['TC', 'tropical-cyclone conditions'],
  ['IFR', 'widespread low visibility'],
]);

/** The hazard in plain words, for the news. */
export function sigmetHazardText(hazard: string, qualifier: string | null): string {
  const code = hazard.toUpperCase();
  const severity = SEVERITY_WORDS.get(qualifier ?? '');
  const graded = GRADED_HAZARDS.get(code);
  if (graded) return `${severity ?? 'severe'} ${graded}`;
  return PLAIN_HAZARDS.get(code) ?? `${severity ?? 'significant'} weather`;
}
