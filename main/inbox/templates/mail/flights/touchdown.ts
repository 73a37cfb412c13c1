import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import { scoreLandingRate } from '#shared/flights/scoring/landing.ts';

type Landing = Partial<MetaOf<'mail-rough-flight-review'>>;

export interface Touchdown {
  /** Whole feet a minute, negative in a descent. */
  rate: number;
  /** "1.42g peak", or null when no load was recorded. */
  peak: string | null;
  /** In lower case, to sit inside a sentence. */
  grade: string;
  feel: 'smooth' | 'firm' | 'rough' | 'severe';
}

const FEEL_OF_GRADE: Readonly<Record<string, Touchdown['feel']>> = {
  Greaser: 'smooth',
  Perfect: 'smooth',
  Floating: 'rough',
  Hard: 'rough',
  Heavy: 'severe',
  Crash: 'severe',
};

export function touchdownIn(meta: Landing): Touchdown | null {
  const fpm = meta.landingRateFpm ?? null;
  if (fpm === null) return null;
  const load = meta.landingGForce ?? null;
  const { label } = scoreLandingRate(fpm);
  return {
    rate: Math.round(fpm),
    peak: load === null ? null : `${load.toFixed(2)}g peak`,
    grade: label.toLowerCase(),
    feel: FEEL_OF_GRADE[label] ?? 'firm',
  };
}
