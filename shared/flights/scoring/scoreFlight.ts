import { SCORE_LIMITS } from '#shared/balancing/scoreWeights.ts';
import { round, roundToDecimals } from '#shared/math/rounding.ts';
import { sumOf } from '#shared/math/sum.ts';
import { weightedAreas } from './areas.ts';
import { clampScore } from './clampScore.ts';
import { formatFpm, scoreLanding } from './landing.ts';
import { formatOnTimeDelta } from './onTime.ts';
import type { DisciplineAreaKey, FlightScore, FlightScoreInput, ScoreArea, ScoreAreaKey } from './score.ts';

type Mark = Pick<ScoreArea, 'score' | 'reading'>;

const POINTS_LOST_AT_LIMIT = 30;

const countedSeconds = (value: number) => (Number.isFinite(value) && value > 0 ? value : 0);

/** 100 when clean, 70 at the limit, and falling at the same pace beyond it. */
function secondsScore(value: number, limit: number): number {
  const secs = countedSeconds(value);
  if (secs === 0) return 100;
  return limit <= 0 ? 0 : clampScore(100 - (secs / limit) * POINTS_LOST_AT_LIMIT);
}

/** The reading of a discipline area: "clean", or whole seconds such as "12s". */
function seconds(value: number): string {
  const whole = round(countedSeconds(value));
  return whole === 0 ? 'clean' : `${whole}s`;
}

/** Grades a finished leg. Without a recorded touchdown there is nothing to grade. */
export function scoreFlightAreas(input: FlightScoreInput): FlightScore {
  if (input.landingRateFpm === null) return { areas: [], total: 0 };
  const marks = markAreas(input, input.landingRateFpm);
  const marked = weightedAreas(input.tier, (key) => marks[key] !== null).flatMap((area) => {
    const mark = marks[area.key];
    return mark ? [{ ...area, ...mark }] : [];
  });
  const total = clampScore(withoutFloatNoise(sumOf(marked, ({ weight, score }) => weight * score)));
  return { areas: withCosts(marked, 100 - total), total };
}

/** Null for an area that does not apply to the flight. */
function markAreas(input: FlightScoreInput, landingRateFpm: number): Record<ScoreAreaKey, Mark | null> {
  return {
    landing: markLanding(landingRateFpm, input.landingGForce),
    ontime: markPunctuality(input),
    speed: markDiscipline('speed', input.overspeedSec),
    stall: markDiscipline('stall', input.stallSec),
    seatbelt: input.hasSeatbeltSign ? markDiscipline('seatbelt', input.seatbeltSec) : null,
    beacon: markDiscipline('beacon', input.beaconSec),
    taxi: markDiscipline('taxi', input.taxiOverspeedSec),
    apu: input.apuRestricted ? markDiscipline('apu', input.apuSec) : null,
    flaps: input.flapsRestricted ? markDiscipline('flaps', input.flapsSec) : null,
  };
}

function markLanding(fpm: number, gForce: number | null): Mark {
  const load = gForce === null ? '' : ` · ${gForce.toFixed(2)}g`;
  return { score: scoreLanding(fpm, gForce).total, reading: `${formatFpm(fpm)}${load}` };
}

function markPunctuality({ onTimeScore, onTimeDeltaMin }: FlightScoreInput): Mark | null {
  if (onTimeScore === null) return null;
  return { score: onTimeScore, reading: onTimeDeltaMin === null ? 'on file' : formatOnTimeDelta(onTimeDeltaMin) };
}

function markDiscipline(key: DisciplineAreaKey, value: number): Mark {
  return { score: secondsScore(value, SCORE_LIMITS[key]), reading: seconds(value) };
}

/** Shares the shortfall out in whole points by largest remainder, so that the listed costs account for all of it. */
function withCosts(areas: readonly Omit<ScoreArea, 'cost'>[], shortfall: number): ScoreArea[] {
  const shares = areas.map((area) => {
    const exact = withoutFloatNoise(area.weight * (100 - area.score));
    return { area, whole: Math.floor(exact), remainder: exact % 1 };
  });
  const unassigned = shortfall - sumOf(shares, ({ whole }) => whole);
  const roundedUp = shares.toSorted((a, b) => b.remainder - a.remainder).slice(0, unassigned);
  return shares.map((share) => ({ ...share.area, cost: share.whole + (roundedUp.includes(share) ? 1 : 0) }));
}

/** Weights such as 0.1 / 0.9 are inexact, which could drop a true half or whole point to the one below. */
function withoutFloatNoise(points: number): number {
  return roundToDecimals(points, 9);
}
