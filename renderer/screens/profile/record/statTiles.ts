/*
 * Turns career figures into the text and tones that the statistic tiles show. statTiles runs the
 * logbook through aggregateStats once and builds the tiles in display order, with small helpers
 * wording the cases that have no data. levelSublabel stands apart from that path and words the
 * progress within a career level.
 */
import { formatNumber } from '#renderer/format/numbers.ts';
import type { Tone } from '#renderer/ui/tone.ts';
import { SMOOTH_LANDING_FPM } from '#shared/flights/scoring/landing.ts';
import { levelProgress } from '#shared/pilot/levelProgress.ts';
import { formatBlockHm } from '#shared/text/blockTime.ts';
import { aggregateStats, type CountedFlight } from './logbookStats.ts';

interface StatTileText {
  label: string;
  value: string;
  sub: string;
  tone?: Tone;
}

/** The player knows experience points as miles. */
export function levelSublabel(level: number, xp: number): string {
  // At the ceiling the fraction gives way to a fixed phrase; below it the text reads like "1,200 /
  // 5,000 mi", with the separators left to formatNumber.
  const { current, needed, atCeiling } = levelProgress(level, xp);
  return atCeiling ? 'Top of the ladder' : `${formatNumber(current)} / ${formatNumber(needed)} mi`;
}

/**
 * Each bound belongs to the better band: 85 is success, 60 has no tone, 40 is a warning, and
 * anything lower is danger.
 */
function scoreTone(score: number): Tone | undefined {
  if (score >= 85) return 'success';
  if (score >= 60) return undefined;
  return score >= 40 ? 'warning' : 'danger';
}

/**
 * The share is taken of the rated flights, not of the whole logbook: 7 on time out of 9 rated
 * gives 78% and "7/9 rated". With none rated, the early return avoids dividing by zero.
 */
function onTimeText(count: number, rated: number): Omit<StatTileText, 'label'> {
  if (rated === 0) return { value: '-', sub: 'No SimBrief data' };
  return { value: `${Math.round((count / rated) * 100)}%`, sub: `${count}/${rated} rated` };
}

/**
 * Expects a rate without its sign, as aggregateStats delivers it, so that lower means softer. A
 * rate equal to SMOOTH_LANDING_FPM earns no tone, since the comparison is strict.
 */
function landingText(bestFpm: number | null, count: number): Omit<StatTileText, 'label'> {
  if (bestFpm === null) return { value: '-', sub: 'No data' };
  const tone = bestFpm < SMOOTH_LANDING_FPM ? 'success' : undefined;
  return { value: `${Math.round(bestFpm)} fpm`, sub: `Across ${count} landings`, tone };
}

/**
 * The currency formatter is handed in, so this stays a plain function that can be called outside a
 * component. The passenger count is passed separately because the flights here carry no such
 * field.
 */
export function statTiles(
  flights: readonly CountedFlight[],
  paxCarried: number,
  currency: (amount: number) => string,
): StatTileText[] {
  const stats = aggregateStats(flights);
  return [
    {
      label: 'Total flights',
      value: stats.totalFlights.toLocaleString(),
      sub: `${formatBlockHm(stats.totalMinutes)} block`,
    },
    { label: 'Passengers carried', value: paxCarried.toLocaleString(), sub: 'Lifetime' },
    {
      label: 'Avg score',
      value: `${Math.round(stats.avgScore)}/100`,
      sub: 'All flights',
      tone: scoreTone(stats.avgScore),
    },
    { label: 'On-time arrivals', ...onTimeText(stats.onTimeCount, stats.onTimeRated) },
    { label: 'Best landing', ...landingText(stats.bestLanding, stats.landingCount) },
    { label: 'Total earned', value: currency(stats.totalEarned), sub: 'Payouts only' },
    { label: 'Airports visited', value: String(stats.uniqueAirports), sub: `${stats.uniqueRoutes} unique routes` },
  ];
}
