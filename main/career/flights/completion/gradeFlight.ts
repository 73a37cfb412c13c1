/*
 * Turns the readings of a leg into a score, a change of reputation and, after a touchdown, a
 * breakdown for the logbook. The shared scorer works out the total, which alone decides the
 * reputation, and the breakdown then puts the same score and readings into words. One list of
 * lapses feeds both the remarks and the stored extras. The code works from its arguments and
 * writes nothing.
 */
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { tierForAircraft } from '#shared/aircraft/tiers.ts';
import { reputationDeltaFromScore } from '#shared/balancing/penalties.ts';
import type { FoqaTotals, WarningTotals } from '#shared/flights/activeFlight.ts';
import type { ScoreBreakdown } from '#shared/flights/flightLog.ts';
import { aircraftHasSeatbeltSign, type FlightRestrictions } from '#shared/flights/restrictions.ts';
import { disciplineSeconds } from '#shared/flights/scoring/disciplineSeconds.ts';
import { foqaFindings } from '#shared/flights/scoring/foqaFindings.ts';
import { HARD_LANDING_G, scoreLanding } from '#shared/flights/scoring/landing.ts';
import { formatOnTimeDelta, type OnTimeScore } from '#shared/flights/scoring/onTime.ts';
import type { FlightScore } from '#shared/flights/scoring/score.ts';
import { scoreFlightAreas } from '#shared/flights/scoring/scoreFlight.ts';
import { round } from '#shared/math/rounding.ts';

/** What was measured during a leg. */
export interface LegReadings {
  /**
   * Null when there was no touchdown; this field alone decides whether the grade has a breakdown.
   */
  landingRateFpm: number | null;
  /**
   * May be null while the rate is known; the remark on peak g is then left out.
   */
  landingGForce: number | null;
  /** Null without a filed schedule. */
  onTime: OnTimeScore | null;
  warnings: WarningTotals;
  foqa: FoqaTotals;
}

export interface FlightGrade {
  total: number;
  /** Null without a touchdown: there is nothing to mark. */
  breakdown: ScoreBreakdown | null;
  reputationDelta: number;
}

/**
 * Each key both picks the figure from the warning totals and becomes the name under which the
 * breakdown stores its seconds, so renaming one changes the stored data as well.
 */
const WARNINGS = [
  { key: 'overspeedSec', label: 'Overspeed' },
  { key: 'stallSec', label: 'Stall warning' },
] as const;

/** The warnings that sounded for a second or more, then the discipline findings. */
function lapses({ warnings, foqa }: LegReadings) {
  // The raw figure is tested before it is rounded: 0.9 seconds is dropped although it would round
  // to 1, and 1.4 is kept and shown as 1.
  const sounded = WARNINGS.filter(({ key }) => warnings[key] >= 1).map(({ key, label }) => ({
    extrasKey: key,
    label,
    seconds: Math.round(warnings[key]),
  }));
  return [...sounded, ...foqaFindings(foqa)];
}

/**
 * The rate is passed apart from the readings because the caller has already ruled out null, which
 * the type of the readings still allows.
 */
function breakdownOf(score: FlightScore, landingRateFpm: number, readings: LegReadings): ScoreBreakdown {
  const { landingGForce, onTime } = readings;
  const landing = scoreLanding(landingRateFpm, landingGForce);
  const found = lapses(readings);

  const comments = [`${landing.rate.label} touchdown at ${round(landingRateFpm)} fpm`];
  // The limit is tested on the exact figure, not on the two decimals shown, and a landing right at
  // the limit counts as hard.
  if (landingGForce !== null) {
    comments.push(`Peak ${landingGForce.toFixed(2)}g${landingGForce >= HARD_LANDING_G ? ', hard landing' : ''}`);
  }
  if (onTime) comments.push(`${onTime.label} (${formatOnTimeDelta(onTime.deltaMin)})`);
  comments.push(...found.map(({ label, seconds }) => `${label} ${seconds}s`));

  // Without lapses the extras field is absent rather than empty, because spreading false adds
  // nothing. The areas are stored without their detail field.
  return {
    total: score.total,
    landing: landing.total,
    ontime: onTime?.score ?? null,
    route: null,
    ...(found.length > 0 && {
      extras: Object.fromEntries(found.map(({ extrasKey, seconds }) => [extrasKey, seconds])),
    }),
    areas: score.areas.map(({ detail: _detail, ...area }) => area),
    comments,
  };
}

export function gradeFlight(
  flight: FlightRestrictions,
  aircraft: AircraftType | null,
  readings: LegReadings,
): FlightGrade {
  const { landingRateFpm, landingGForce, onTime, warnings, foqa } = readings;
  // An unknown aircraft is graded as single_piston. The warning seconds go in unrounded, so even
  // less than a second reaches the scorer, though it is not listed among the lapses.
  const score = scoreFlightAreas({
    tier: aircraft ? tierForAircraft(aircraft) : 'single_piston',
    landingRateFpm,
    landingGForce,
    onTimeScore: onTime?.score ?? null,
    onTimeDeltaMin: onTime?.deltaMin ?? null,
    overspeedSec: warnings.overspeedSec,
    stallSec: warnings.stallSec,
    ...disciplineSeconds(foqa),
    hasSeatbeltSign: aircraftHasSeatbeltSign(aircraft),
    apuRestricted: flight.apuRestricted,
    flapsRestricted: flight.flapsRestricted,
  });
  // A leg without a touchdown still gets a total and a reputation change; only the breakdown is
  // null.
  return {
    total: score.total,
    breakdown: landingRateFpm === null ? null : breakdownOf(score, landingRateFpm, readings),
    reputationDelta: reputationDeltaFromScore(score.total),
  };
}
