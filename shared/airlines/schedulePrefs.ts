/*
 * Holds the choices a player can make about a roster, their defaults, and the distance band in
 * nautical miles for each length. The type does not keep the leg count in range, so a caller has
 * to pass it through the clamp.
 */
import { SCHEDULE_BLOCK_LEGS } from '#shared/balancing/employment.ts';
import { clamp } from '#shared/math/rounding.ts';

export const SCHEDULE_LEGS_MIN = 3;
export const SCHEDULE_LEGS_MAX = 20;

export type ScheduleLength = 'short' | 'medium' | 'long' | 'mix';
export type SchedulePattern = 'open' | 'hub-focused' | 'out-and-back';

/** What the player asks of crew planning. */
export interface SchedulePrefs {
  /** Null: any fleet type the pilot is rated on. */
  aircraftCode: string | null;
  length: ScheduleLength;
  /** Null: the pilot's airline base. */
  startHubIcao: string | null;
  legCount: number;
  pattern: SchedulePattern;
}

export const DEFAULT_SCHEDULE_PREFS: Readonly<SchedulePrefs> = {
  aircraftCode: null,
  length: 'mix',
  startHubIcao: null,
  legCount: SCHEDULE_BLOCK_LEGS,
  pattern: 'open',
};

/** Inclusive at both ends. */
export const SCHEDULE_LENGTH_BANDS: Record<ScheduleLength, { minNm: number; maxNm: number; label: string }> = {
  short: { minNm: 0, maxNm: 500, label: 'Short (<500 nm)' },
  medium: { minNm: 500, maxNm: 1500, label: 'Medium (500–1500 nm)' },
  long: { minNm: 1500, maxNm: Number.POSITIVE_INFINITY, label: 'Long (>1500 nm)' },
  mix: { minNm: 0, maxNm: Number.POSITIVE_INFINITY, label: 'Mixed' },
};

/**
 * Rounds before clamping, so 2.6 becomes 3 and 25 becomes 20. NaN and both infinities give the
 * default block length instead, so Infinity yields 10, not 20.
 */
export function clampLegCount(count: number): number {
  return Number.isFinite(count) ? clamp(Math.round(count), SCHEDULE_LEGS_MIN, SCHEDULE_LEGS_MAX) : SCHEDULE_BLOCK_LEGS;
}
