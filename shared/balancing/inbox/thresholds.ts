import { HOUR_MS } from '#shared/math/durations.ts';

/** How far the fuel burned must be off the plan, either way, to be remarked on. */
export const INBOX_FUEL_DEVIATION_PCT = 10;
export const INBOX_HARD_LANDING_NEWS_FPM = 600;
export const INBOX_HARD_LANDING_NEWS_CRASH_FPM = 800;
export const INBOX_WEATHER_NEWS_PROXIMITY_NM = 75;
export const INBOX_WEATHER_NEWS_COOLDOWN_MS = 6 * HOUR_MS;

/** The employer reviews the average score of this many of the latest flights. */
export const INBOX_PERF_WINDOW = 5;
export const INBOX_PERF_MIN_FLIGHTS = 4;
/** A pilot is warned under the first figure of each pair and, once warned, dismissed under the second. */
export const INBOX_PERF_WARN_AVG = 55;
export const INBOX_PERF_TERMINATE_AVG = 40;
export const INBOX_PERF_WARN_REPUTATION = 28;
export const INBOX_PERF_TERMINATE_REPUTATION = 16;

/** Seconds that make a strike of a stall or overspeed warning, which have no grace of their own. */
export const INBOX_FOQA_STRIKE_MIN_SEC = 5;
/** The strike from which the employer fines instead of warning. Each further strike adds the base fine. */
export const INBOX_FOQA_FINE_LEVEL = 3;
export const INBOX_FOQA_FINE_BASE = 1_500;
export const INBOX_FOQA_FINE_MAX = 6_000;

export const INBOX_LOW_BALANCE_THRESHOLD = 10_000;
/** The balance that re-arms the low-balance mail. */
export const INBOX_LOW_BALANCE_CLEAR = 30_000;
export const INBOX_REPUTATION_DROP_FLOORS: readonly number[] = [50, 30];
export const INBOX_CHARTER_DEADLINE_WARN_MS = 48 * HOUR_MS;
