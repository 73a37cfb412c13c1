/*
 * Turns a flight's recorded samples into a short timeline and a handful of peak figures. Both
 * exported derivations go through findMilestones, which judges altitude relative to the first,
 * last and highest sample, and then through dropOutOfOrder. Nothing is kept between calls. The
 * samples must come in time order, since the searches take the first or last match by position.
 */
import type { TrackPoint } from '#shared/flights/track.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { round } from '#shared/math/rounding.ts';

const TAKEOFF_ABOVE_START_FT = 150;
const CRUISE_BELOW_PEAK_FT = 300;
const TOUCHDOWN_ABOVE_END_FT = 200;
const SHORTEST_CRUISE_MS = MINUTE_MS;
const FEWEST_SAMPLES_FOR_MILESTONES = 4;

/** Whole numbers. */
export interface TrackStats {
  peakAlt: number | null;
  topGs: number | null;
  maxClimb: number | null;
  /** Negative. */
  maxDesc: number | null;
  touchGs: number | null;
}

const EVENT_TONES = {
  Out: 'muted',
  Takeoff: 'accent',
  'Top of climb': 'accent',
  'Top of descent': 'amber',
  Touchdown: 'success',
  'On blocks': 'dark',
} as const;

type EventLabel = keyof typeof EVENT_TONES;

export interface FlightReportEvent {
  label: EventLabel;
  ts: number;
  tone: (typeof EVENT_TONES)[EventLabel];
}

type Milestone = TrackPoint & { label: EventLabel };

/** The earliest sample with the highest reading; null for an empty track. */
export function highestSample(track: readonly TrackPoint[], read: (sample: TrackPoint) => number): TrackPoint | null {
  return track.reduce<TrackPoint | null>((best, sample) => (best && read(best) >= read(sample) ? best : sample), null);
}

function findMilestones(track: readonly TrackPoint[]): Milestone[] {
  const [first] = track;
  const last = track.at(-1);
  const peak = highestSample(track, ({ altFt }) => altFt);
  if (!first || !last || !peak || track.length < FEWEST_SAMPLES_FOR_MILESTONES) return [];

  const inCruise = ({ altFt }: TrackPoint) => altFt >= peak.altFt - CRUISE_BELOW_PEAK_FT;
  // With a first sample at 600 ft, takeoff is the first sample above 750 ft; exactly 750 does not
  // count.
  const takeoff = track.find(({ altFt }) => altFt > first.altFt + TAKEOFF_ABOVE_START_FT);
  // A peak of 35,000 ft puts every sample from 34,700 ft up in cruise. The peak passes its own
  // test, so the fallback only satisfies the types.
  const climbTop = track.find(inCruise) ?? peak;
  const descentTop = track.findLast(inCruise) ?? peak;
  // The final sample can never pass this test, so a sample always follows the one found. If the
  // track ends at 100 ft after 900, 350 and 280, then 350 is the last aloft and 280 becomes the
  // touchdown.
  const lastAloft = track.findLastIndex(({ altFt }) => altFt > last.altFt + TOUCHDOWN_ABOVE_END_FT);

  // False or undefined marks a milestone that was not found. The check on lastAloft matters: at
  // -1, the next index would be 0 and the first sample would pass for a touchdown.
  const candidates: [EventLabel, TrackPoint | undefined | false][] = [
    ['Takeoff', takeoff],
    ['Top of climb', (!takeoff || climbTop.ts > takeoff.ts) && climbTop],
    ['Top of descent', descentTop.ts - climbTop.ts > SHORTEST_CRUISE_MS && descentTop],
    ['Touchdown', lastAloft >= 0 && track[lastAloft + 1]],
  ];
  return candidates.flatMap(([label, sample]) => (sample ? { ...sample, label } : []));
}

/** Drops whatever is earlier than the one listed before it, whether or not that one stays. */
function dropOutOfOrder<Timed extends { ts: number }>(events: readonly Timed[]): Timed[] {
  return events.filter(({ ts }, index) => ts >= (events[index - 1]?.ts ?? ts));
}

/** The timeline from block-out to block-in, in time order. */
export function deriveEvents(track: readonly TrackPoint[], outAt: number, inAt: number): FlightReportEvent[] {
  const events: { label: EventLabel; ts: number }[] = [
    { label: 'Out', ts: outAt },
    ...findMilestones(track),
    { label: 'On blocks', ts: inAt },
  ];
  // Sorting is still needed after the filter. With Out at 100, Takeoff at 90 and Top of climb at
  // 95, only Takeoff is dropped, and 95 would otherwise follow 100.
  return dropOutOfOrder(events)
    .map(({ label, ts }) => ({ label, ts, tone: EVENT_TONES[label] }))
    .sort((a, b) => a.ts - b.ts);
}

export function deriveTrackStats(track: readonly TrackPoint[]): TrackStats {
  const whole = (value: number | undefined) => (value === undefined ? null : round(value));
  const climb = highestSample(track, ({ vsFpm }) => vsFpm)?.vsFpm ?? 0;
  // Negating the reading makes the highest sample the steepest descent; the value taken from it
  // keeps its sign.
  const descent = highestSample(track, ({ vsFpm }) => -vsFpm)?.vsFpm ?? 0;
  const touchdown = dropOutOfOrder(findMilestones(track)).find(({ label }) => label === 'Touchdown');
  return {
    peakAlt: whole(highestSample(track, ({ altFt }) => altFt)?.altFt),
    topGs: whole(highestSample(track, ({ gsKt }) => gsKt)?.gsKt),
    maxClimb: climb > 0 ? round(climb) : null,
    maxDesc: descent < 0 ? round(descent) : null,
    touchGs: whole(touchdown?.gsKt),
  };
}
