/*
 * Condenses logbook rows into totals, punctuality and landing figures. The on-time rate comes from
 * the punctuality count, and each ratio has its own denominator: a flight without a schedule or
 * landing rate drops out of that figure but still counts in the totals. A ratio with nothing to
 * measure is null, not zero.
 */
import { MINUTE_MS } from '#shared/math/durations.ts';
import { round } from '#shared/math/rounding.ts';
import { sum } from '#shared/math/sum.ts';
import type { FlightLogSummary } from './flightLog.ts';

const ONTIME_GRACE_MS = 15 * MINUTE_MS;

export interface LogbookStats {
  count: number;
  blockMin: number;
  /** Percent of the flights that had a schedule. */
  onTimeRate: number | null;
  avgLanding: number | null;
  /** The softest touchdown, with its sign. */
  bestLanding: number | null;
}

type Entry = Pick<FlightLogSummary, 'blockMinutes' | 'scheduledArrivalAt' | 'actualArrivalAt' | 'landingRateFpm'>;

/**
 * Compares magnitudes but returns the signed rate; on a tie, such as -120 and 120, the earlier
 * entry stays.
 */
const softer = (best: number, rate: number) => (Math.abs(rate) < Math.abs(best) ? rate : best);

/** Only a flight with a schedule is rated. */
export function punctuality(entries: readonly Entry[]): { rated: number; onTime: number } {
  const delays = entries.flatMap(({ scheduledArrivalAt: due, actualArrivalAt }) =>
    due === null ? [] : actualArrivalAt - due,
  );
  // Early arrivals give negative delays and so count as on time, as does a delay of exactly 15
  // minutes.
  return { rated: delays.length, onTime: delays.filter((delay) => delay <= ONTIME_GRACE_MS).length };
}

export function computeStats(entries: readonly Entry[]): LogbookStats {
  const { rated, onTime } = punctuality(entries);
  // The empty array drops a null rate, while a rate of 0 is kept.
  const rates = entries.flatMap(({ landingRateFpm }) => landingRateFpm ?? []);
  return {
    count: entries.length,
    blockMin: sum(entries.map(({ blockMinutes }) => blockMinutes)),
    onTimeRate: rated > 0 ? (onTime / rated) * 100 : null,
    avgLanding: rates.length > 0 ? round(sum(rates) / rates.length) : null,
    bestLanding: rates.length > 0 ? rates.reduce(softer) : null,
  };
}
