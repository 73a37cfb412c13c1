import { clamp, round } from '#shared/math/rounding.ts';

/** The flight score that leaves reputation where it is. */
export const SCORE_REPUTATION_PAR = 70;
export const SCORE_REPUTATION_MAX_DELTA = 3;
const SCORE_POINTS_PER_REPUTATION = 10;

export const CANCEL_REPUTATION_HIT_CHARTER = 3;
export const CANCEL_REPUTATION_HIT_AIRLINE = 8;
/** Share of the contract's payout. */
export const CANCEL_MONEY_PENALTY_MULTIPLIER = 0.5;

export const RESIGN_PENALTY = 10_000;
export const RESIGN_REPUTATION_HIT = 8;
/** Hours flown for an airline after which leaving it costs no reputation. */
export const RESIGN_REPUTATION_FORGIVEN_HOURS = 20;

/** Free skips for every `SKIP_LEG_FREE_ALLOWANCE_PER_LEGS` legs of a roster block. */
export const SKIP_LEG_FREE_ALLOWANCE = 2;
export const SKIP_LEG_FREE_ALLOWANCE_PER_LEGS = 10;
export const SKIP_LEG_MONEY_PENALTY = 2_500;
export const SKIP_LEG_REPUTATION_HIT = 5;

export function reputationDeltaFromScore(scoreTotal: number): number {
  // A flight without a recorded touchdown scores 0, which says nothing about how it was flown.
  if (scoreTotal <= 0) return 0;
  const delta = round((scoreTotal - SCORE_REPUTATION_PAR) / SCORE_POINTS_PER_REPUTATION);
  return clamp(delta, -SCORE_REPUTATION_MAX_DELTA, SCORE_REPUTATION_MAX_DELTA);
}

export function cancelMoneyPenalty(contractPayout: number): number {
  return round(contractPayout * CANCEL_MONEY_PENALTY_MULTIPLIER);
}

export function resignReputationHit(airlineFlightHours: number): number {
  const served = clamp(airlineFlightHours / RESIGN_REPUTATION_FORGIVEN_HOURS, 0, 1);
  return round(RESIGN_REPUTATION_HIT * (1 - served));
}
