/*
 * Sorts a landing into soft or rough by the grade that the scoring gives its descent rate, so that
 * streaks, reviews and letters agree.
 */
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { scoreLandingRate } from '#shared/flights/scoring/landing.ts';

type Touchdown = Pick<FlightLogSummary, 'landingRateFpm'>;

function landingWas(grades: readonly string[], { landingRateFpm }: Touchdown): boolean {
  // Without a recorded rate a landing is neither soft nor rough.
  return landingRateFpm !== null && grades.includes(scoreLandingRate(landingRateFpm).label);
}

export function landedSoftly(flight: Touchdown): boolean {
  return landingWas(['Greaser', 'Perfect'], flight);
}

export function landedRoughly(flight: Touchdown): boolean {
  return landingWas(['Hard', 'Heavy', 'Crash'], flight);
}
