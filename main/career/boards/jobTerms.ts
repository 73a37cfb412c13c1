import { CHARTER_DEADLINE_BASE_HOURS, CHARTER_DEADLINE_NM_PER_HOUR } from '#shared/balancing/boards.ts';
import {
  DEFAULT_EARLY_WINDOW_MIN,
  DEFAULT_LATE_WINDOW_MIN,
  DEFAULT_MAX_LANDING_RATE_FPM,
  DEFAULT_MIN_LANDING_RATE_FPM,
} from '#shared/balancing/flightRules.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import { randomId } from '#shared/random/unseeded.ts';
import type { Sector } from './fields.ts';

/** What every job but a roster leg has in common. The id's prefix tells the rest of the career what kind it is. */
export function sectorTerms(prefix: string, { origin, arrival, distanceNm }: Sector) {
  return {
    id: `${prefix}-${origin.icao}-${arrival.icao}-${randomId()}`,
    departureIcao: origin.icao,
    arrivalIcao: arrival.icao,
    distanceNm,
    minLandingRateFpm: DEFAULT_MIN_LANDING_RATE_FPM,
    maxLandingRateFpm: DEFAULT_MAX_LANDING_RATE_FPM,
    earlyWindowMin: DEFAULT_EARLY_WINDOW_MIN,
    lateWindowMin: DEFAULT_LATE_WINDOW_MIN,
  };
}

/** Board jobs and mailed offers stand longer the farther they go. */
export function deadlineFrom(now: number, distanceNm: number): number {
  const hours = CHARTER_DEADLINE_BASE_HOURS + Math.round(distanceNm / CHARTER_DEADLINE_NM_PER_HOUR);
  return now + hours * HOUR_MS;
}

export function jobTerms(prefix: string, sector: Sector, now: number) {
  return { ...sectorTerms(prefix, sector), deadlineAt: deadlineFrom(now, sector.distanceNm), generatedAt: now };
}
