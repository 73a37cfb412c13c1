/*
 * Turns a completed check-ride flight into a verdict and updates the pilot's course to match. The
 * recorded readings are graded against the standard; a pass grants the group through passCourse,
 * and a failure burns one attempt. The standing, evaluation and enrolment are read before either
 * happens, because the verdict reports the situation in which the ride was flown. Without a pilot
 * or a known group the answer is null and nothing is written.
 */
import type { Repositories } from '#main/store/repositories.ts';
import type { AircraftTier } from '#shared/aircraft/aircraftType.ts';
import { TIERS } from '#shared/aircraft/tiers.ts';
import { CHECKRIDE_ATTEMPTS_PER_ENROLMENT, CHECKRIDE_STANDARD } from '#shared/balancing/ratings.ts';
import type { FoqaTotals } from '#shared/flights/activeFlight.ts';
import { aircraftHasApu, aircraftHasSeatbeltSign } from '#shared/flights/restrictions.ts';
import { disciplineSeconds } from '#shared/flights/scoring/disciplineSeconds.ts';
import { scoreFlightAreas } from '#shared/flights/scoring/scoreFlight.ts';
import { greatCircleNm } from '#shared/geo/distance.ts';
import type { CheckrideVerdict } from '#shared/ratings/checkrideVerdict.ts';
import { retakeFeeFor } from '#shared/ratings/course.ts';
import { evaluateLicenseGroup } from './evaluateLicenseGroup.ts';
import { gradeCheckride } from './gradeCheckride.ts';
import { ratingGroupsOf, readLicenseStanding } from './licenseStanding.ts';
import { passCourse } from './passCourse.ts';

/** What the completion knows about a flight that carries a check-ride marker. */
interface CheckrideResolveInput {
  groupKey: string;
  aircraftCode: string;
  /** The filed arrival, also after a diversion. */
  arrivalIcao: string;
  /**
   * Without a position no distance to the arrival can be worked out, and the grading receives an
   * empty value, not 0.
   */
  lastPosition: { lat: number; lon: number } | null;
  landingRateFpm: number | null;
  landingGForce: number | null;
  overspeedSec: number;
  stallSec: number;
  foqa: FoqaTotals;
  onTimeScore: number | null;
  onTimeDeltaMin: number | null;
  apuRestricted: boolean;
  flapsRestricted: boolean;
  scoreTotal: number;
}

/** Grades a completed check ride and settles its course. Runs inside the completion's commit scope. */
export function resolveCheckride(repos: Repositories, input: CheckrideResolveInput): CheckrideVerdict | null {
  const pilot = repos.pilot.get();
  if (!pilot) return null;
  const standing = readLicenseStanding(repos, pilot);
  const group = ratingGroupsOf(standing).find(({ key }) => key === input.groupKey);
  if (!group) {
    console.warn(`[checkride] unknown rating group ${input.groupKey}, cannot grade`);
    return null;
  }

  // Must come before passCourse, which grants the rating and deletes the enrolment. Read later,
  // the tier unlock and the fee paid would be lost to the verdict.
  const evaluation = evaluateLicenseGroup(group, standing);
  const enrolment = repos.checkrides.find(pilot.id, group.key);
  const grading = grade(repos, input, group.tier);
  const { passed } = grading;
  const grantedCodes = passed ? passCourse(repos, pilot.id, group, standing) : [];
  // Exactly one of the two outcomes is written: the course is closed on a pass or loses an attempt
  // on a failure.
  if (!passed) repos.checkrides.burnAttempt(pilot.id, group.key);

  // Counts from the enrolment as it was before this ride. With 1 of 3 attempts used, a failure
  // gives 2 used and 1 remaining, while a pass leaves it at 1.
  const attemptsUsed = (enrolment?.attemptsUsed ?? 0) + (passed ? 0 : 1);
  // A ride without an enrolment is reported as if on a new course, with no fee paid.
  const attemptsTotal = enrolment?.attemptsTotal ?? CHECKRIDE_ATTEMPTS_PER_ENROLMENT;
  return {
    groupKey: group.key,
    groupLabel: group.label,
    tier: group.tier,
    tierLabel: TIERS[group.tier].label,
    aircraftCode: input.aircraftCode,
    coveredCodes: group.members.map(({ code }) => code),
    ...grading,
    standard: CHECKRIDE_STANDARD,
    grantedCodes,
    wasTierUnlock: passed && evaluation.isTierUnlock,
    feePaid: enrolment?.feePaid ?? 0,
    retakeFee: retakeFeeFor(evaluation.price),
    attemptsUsed,
    attemptsTotal,
    attemptsRemaining: Math.max(0, attemptsTotal - attemptsUsed),
  };
}

function grade(repos: Repositories, input: CheckrideResolveInput, tier: AircraftTier) {
  // Takes the two nested values out, since they enter the measures as seconds and as a distance;
  // the other fields pass through unchanged.
  const { foqa, lastPosition, ...readings } = input;
  const aircraft = repos.aircraft.findByCode(input.aircraftCode);
  const arrival = repos.airports.findByIcao(input.arrivalIcao);
  const measures = {
    ...readings,
    tier,
    arrivalDistanceNm:
      arrival && lastPosition && greatCircleNm(lastPosition.lat, lastPosition.lon, arrival.latitude, arrival.longitude),
    ...disciplineSeconds(foqa),
    hasApu: aircraftHasApu(aircraft),
    hasSeatbeltSign: aircraftHasSeatbeltSign(aircraft),
  };
  // The scored areas and the limits are judged from the same measures, so they cannot disagree
  // about a reading.
  return gradeCheckride(measures, CHECKRIDE_STANDARD, scoreFlightAreas(measures).areas);
}
