/*
 * Describes the outcome of a check ride as plain data. The verdict joins the pass or fail result
 * and its mark sheet to the items that fell short, the ratings granted, and the fees and attempts
 * of the course.
 */
import type { AircraftTier } from '#shared/aircraft/aircraftType.ts';
import type { CheckrideStandard } from '#shared/balancing/ratings.ts';
import type { ScoreArea } from '#shared/flights/scoring/score.ts';

export type CheckrideFailureKey =
  | 'arrival'
  | 'no-touchdown'
  | 'landing-rate'
  | 'landing-g'
  | 'overspeed'
  | 'stall'
  | 'seatbelt'
  | 'beacon'
  | 'taxi'
  | 'apu'
  | 'score';

/** One item below the standard. */
export interface CheckrideFailure {
  key: CheckrideFailureKey;
  label: string;
  /**
   * `required` and `actual` are both text, so figures must be formatted before they are stored
   * here.
   */
  required: string;
  actual: string;
}

/** One line of the mark sheet. */
export interface CheckrideLine {
  /**
   * 'arrival' is added to the scoring keys, so that the sheet can have a line for it; a failure
   * can carry the same key.
   */
  key: ScoreArea['key'] | 'arrival';
  name: string;
  score: number;
  detail: string;
  failed: boolean;
}

export interface CheckrideVerdict {
  groupKey: string;
  groupLabel: string;
  tier: AircraftTier;
  tierLabel: string;
  aircraftCode: string;
  coveredCodes: string[];
  passed: boolean;
  failures: CheckrideFailure[];
  lines: CheckrideLine[];
  standard: CheckrideStandard;
  /** Empty on a failure. */
  grantedCodes: string[];
  wasTierUnlock: boolean;
  feePaid: number;
  retakeFee: number;
  /** A passing attempt is not counted. */
  attemptsUsed: number;
  attemptsTotal: number;
  attemptsRemaining: number;
}
