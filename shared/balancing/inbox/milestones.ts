/** Money, by the milestone reached. */
type BonusTable = Readonly<Record<number, number>>;

export const INBOX_MILESTONE_FLIGHTS: readonly number[] = [10, 25, 50, 100, 250, 500, 1_000];
export const INBOX_MILESTONE_BONUS: BonusTable = {
  10: 1_000,
  25: 2_500,
  50: 5_000,
  100: 12_500,
  250: 30_000,
  500: 75_000,
  1000: 200_000,
};

export const INBOX_REPUTATION_MILESTONES: readonly number[] = [25, 50, 75, 90];
export const INBOX_REPUTATION_MILESTONE_BONUS: BonusTable = { 25: 2_500, 50: 5_000, 75: 10_000, 90: 20_000 };

export const INBOX_AIRLINE_HOURS_MILESTONES: readonly number[] = [100, 250, 500, 1_000];
export const INBOX_AIRLINE_HOURS_BONUS: BonusTable = { 100: 3_000, 250: 8_000, 500: 20_000, 1000: 50_000 };

export const INBOX_ONTIME_STREAK_MILESTONES: readonly number[] = [5, 10, 25];
export const INBOX_GREASER_STREAK_MILESTONES: readonly number[] = [3, 5, 10];
/** By streak length, for both kinds of streak. */
export const INBOX_STREAK_BONUS: BonusTable = { 3: 1_500, 5: 3_000, 10: 7_500, 25: 20_000 };

/** Days with the current airline. */
export const INBOX_ANNIVERSARY_DAYS: readonly number[] = [30, 90, 365];
export const INBOX_CAREER_ANNIVERSARY_YEARS: readonly number[] = [1, 2, 3, 5, 10, 15, 20];

/** The bonus for having logged this many flights; 0 when the count is no milestone. */
export function milestoneBonus(count: number): number {
  return INBOX_MILESTONE_BONUS[count] ?? 0;
}
