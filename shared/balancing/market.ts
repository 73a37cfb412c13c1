import { DAY_MS, HOUR_MS } from '#shared/math/durations.ts';

export type ConditionGrade = 'excellent' | 'good' | 'fair' | 'high_time';

export const USED_AIRCRAFT_REFRESH_INTERVAL_MS = 12 * HOUR_MS;
export const USED_AIRCRAFT_BATCH_SIZE = 8;

/** A demand shift, announced by market news, moves every listing's price for a while. */
export const USED_MARKET_SHIFT_DURATION_MS = 7 * DAY_MS;
export const USED_MARKET_SHIFT_MAX_PCT = 25;

/** Ages are years; discounts are shares off the new price. */
interface GradeBand {
  ageMin: number;
  ageMax: number;
  discountMin: number;
  discountMax: number;
}

export const USED_GRADE_BANDS: Readonly<Record<ConditionGrade, GradeBand>> = {
  excellent: { ageMin: 1, ageMax: 5, discountMin: 0.1, discountMax: 0.2 },
  good: { ageMin: 5, ageMax: 12, discountMin: 0.25, discountMax: 0.4 },
  fair: { ageMin: 12, ageMax: 20, discountMin: 0.45, discountMax: 0.6 },
  high_time: { ageMin: 20, ageMax: 35, discountMin: 0.65, discountMax: 0.8 },
};

/** Relative odds of each grade among new listings. */
export const USED_GRADE_WEIGHTS: Readonly<Record<ConditionGrade, number>> = {
  excellent: 1,
  good: 3,
  fair: 3,
  high_time: 1,
};

export const USED_HOURS_PER_YEAR_MIN = 350;
export const USED_HOURS_PER_YEAR_MAX = 750;

/** The share of an aircraft's value that the dealer keeps on a sale. */
export const DEALER_CUT_RATIO = 0.1;
/** The share of its value that an aircraft loses for each hour flown since it was bought. */
export const HOURS_WEAR_PER_HOUR = 0.00008;
export const HOURS_WEAR_MAX = 0.35;
