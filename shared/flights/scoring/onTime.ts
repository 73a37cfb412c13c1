/*
 * Grades an arrival against its schedule and words the difference for display. Both work in
 * rounded minutes, negative when early; only minutes beyond the late window cost points.
 */
import { ONTIME_LATE_PENALTY_PER_MIN } from '#shared/balancing/flightRules.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { round } from '#shared/math/rounding.ts';
import { clampScore } from './clampScore.ts';

export interface OnTimeScore {
  score: number;
  /** Negative when early. */
  deltaMin: number;
  label: 'Very early' | 'Early' | 'On time' | 'Late' | 'Very late';
}

/** Minutes beyond the late window. */
const VERY_LATE_AFTER_MIN = 20;

/** Arriving early never costs points. */
export function scoreOnTime(
  actualArrivalAt: number,
  scheduledArrivalAt: number,
  earlyWindowMin: number,
  lateWindowMin: number,
): OnTimeScore {
  const deltaMin = round((actualArrivalAt - scheduledArrivalAt) / MINUTE_MS);
  // The early window changes the label only: with a window of 15, 15 minutes early is "Early" and
  // 16 is "Very early".
  if (deltaMin < 0) return { score: 100, deltaMin, label: -deltaMin > earlyWindowMin ? 'Very early' : 'Early' };
  const excess = deltaMin - lateWindowMin;
  if (excess <= 0) return { score: 100, deltaMin, label: 'On time' };
  const score = clampScore(100 - excess * ONTIME_LATE_PENALTY_PER_MIN);
  // With a late window of 10, arriving 30 minutes late leaves an excess of 20, still "Late"; 31
  // becomes "Very late".
  return { score, deltaMin, label: excess > VERY_LATE_AFTER_MIN ? 'Very late' : 'Late' };
}

export function formatOnTimeDelta(deltaMin: number): string {
  if (deltaMin === 0) return 'On time';
  // The sign is part of the text, so -7 is negated first and reads "−7 min early".
  return deltaMin > 0 ? `+${deltaMin} min late` : `−${-deltaMin} min early`;
}
