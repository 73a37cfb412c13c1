/*
 * Boils a list of logged flights down to the headline figures of the logbook. A flight without a
 * schedule or a landing rate drops out of the figures that need one, yet still counts towards the
 * number of flights and the block minutes.
 */
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { round } from '#shared/math/rounding.ts';

export const ONTIME_GRACE_MS = 15 * MINUTE_MS;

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

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);
/**
 * Compares sizes without their signs: of -250 and -120 it keeps -120. On a tie the earlier rate
 * stays.
 */
const softer = (best: number, rate: number) => (Math.abs(rate) < Math.abs(best) ? rate : best);

export function computeStats(entries: readonly Entry[]): LogbookStats {
  // Milliseconds late, negative when early. Delays of -2, 10 and 20 minutes give two flights on
  // time out of three, a rate of about 66.7.
  const delays = entries.flatMap(({ scheduledArrivalAt: due, actualArrivalAt }) =>
    due === null ? [] : actualArrivalAt - due,
  );
  const onTime = delays.filter((delay) => delay <= ONTIME_GRACE_MS);
  // Null adds nothing to the list, while a rate of 0 is kept.
  const rates = entries.flatMap(({ landingRateFpm }) => landingRateFpm ?? []);
  return {
    count: entries.length,
    blockMin: sum(entries.map(({ blockMinutes }) => blockMinutes)),
    onTimeRate: delays.length > 0 ? (onTime.length / delays.length) * 100 : null,
    avgLanding: rates.length > 0 ? round(sum(rates) / rates.length) : null,
    bestLanding: rates.length > 0 ? rates.reduce(softer) : null,
  };
}
