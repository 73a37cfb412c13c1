import { round } from '#shared/math/rounding.ts';

/** Mail and screens compare these labels as exact texts. */
type LandingLabel = 'Floating' | 'Greaser' | 'Perfect' | 'Smooth' | 'Normal' | 'Firm' | 'Hard' | 'Heavy' | 'Crash';

export interface ScoreGrade {
  score: number;
  label: LandingLabel;
}

export interface LandingScore {
  total: number;
  rate: ScoreGrade;
  /** Null when the simulator gave no load reading. */
  g: ScoreGrade | null;
}

/** From this load on, a touchdown is flagged as hard. The flag does not change the score. */
export const HARD_LANDING_G = 1.4;

type Scale = readonly (ScoreGrade & { upTo: number })[];

export const FLOATING_FROM_FPM = 50;
export const GREASER_UNDER_FPM = 100;
/** Under this rate the goals and the career record count a landing as smooth. It does not change the score. */
export const SMOOTH_LANDING_FPM = 150;

export const RATE_SCALE: Scale = [
  { upTo: 200, score: 100, label: 'Perfect' },
  { upTo: 300, score: 90, label: 'Firm' },
  { upTo: 450, score: 70, label: 'Firm' },
  { upTo: 600, score: 45, label: 'Hard' },
  { upTo: 800, score: 20, label: 'Heavy' },
];

const LOAD_SCALE: Scale = [
  { upTo: 1.1, score: 100, label: 'Smooth' },
  { upTo: 1.25, score: 95, label: 'Normal' },
  { upTo: 1.4, score: 80, label: 'Firm' },
  { upTo: 1.6, score: 55, label: 'Hard' },
  { upTo: 1.9, score: 30, label: 'Heavy' },
  { upTo: 2.2, score: 10, label: 'Heavy' },
];

export const RATE_SHARE = 0.6;
export const LOAD_SHARE = 0.4;

function gradeOn(scale: Scale, value: number): ScoreGrade {
  const step = scale.find(({ upTo }) => value <= upTo);
  return step ? { score: step.score, label: step.label } : { score: 0, label: 'Crash' };
}

/** A positive touchdown beats the softest one, which eats runway. */
export function scoreLandingRate(fpm: number): ScoreGrade {
  if (fpm >= FLOATING_FROM_FPM) return { score: 60, label: 'Floating' };
  if (Math.abs(fpm) < GREASER_UNDER_FPM) return { score: 85, label: 'Greaser' };
  return gradeOn(RATE_SCALE, Math.abs(fpm));
}

export function scoreLandingG(gForce: number): ScoreGrade {
  return gradeOn(LOAD_SCALE, gForce);
}

export function scoreLanding(fpm: number, gForce: number | null): LandingScore {
  const rate = scoreLandingRate(fpm);
  if (gForce === null) return { total: rate.score, rate, g: null };
  const g = scoreLandingG(gForce);
  return { total: round(RATE_SHARE * rate.score + LOAD_SHARE * g.score), rate, g };
}

export function formatFpm(fpm: number): string {
  const magnitude = `${round(Math.abs(fpm))} fpm`;
  if (fpm === 0) return magnitude;
  return `${fpm < 0 ? '−' : '+'}${magnitude}`;
}
