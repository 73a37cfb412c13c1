/*
 * Gathers and checks what a check ride starts from: the pilot, the rating group, its price and
 * locks, and the state of the course. resolveContext reads the licence standing once, evaluates
 * the group against it and works out the fee from the course as it will be after filing. The small
 * lookups beside it turn codes into an aircraft or airport and throw a message when there is no
 * match.
 */
import type { Repositories } from '#main/store/repositories.ts';
import type { AircraftByCode, AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { RatingGroup } from '#shared/aircraft/ratingGroups.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { type CheckrideFee, enrolmentState, feeFor } from '#shared/ratings/course.ts';
import type { EnrolmentState, LicenseGroupEvaluation } from '#shared/ratings/licenseStore.ts';
import { NO_PILOT_YET, requirePilot } from '../pilot/currentPilot.ts';
import { evaluateLicenseGroup } from './evaluateLicenseGroup.ts';
import { ratingGroupsOf, readLicenseStanding } from './licenseStanding.ts';

/** What planning and filing a check ride both start from. */
export interface CheckrideContext {
  pilot: Pilot;
  group: RatingGroup;
  evaluation: LicenseGroupEvaluation;
  /** The course as it will stand at filing. */
  course: EnrolmentState;
  fee: CheckrideFee;
  /**
   * Taken from the same standing that the evaluation used, for the prerequisite row of the
   * checklist.
   */
  aircraftByCode: AircraftByCode;
}

export function resolveContext(repos: Repositories, groupKey: string): CheckrideContext {
  const pilot = requirePilot(repos, NO_PILOT_YET);
  const standing = readLicenseStanding(repos, pilot);
  const group = ratingGroupsOf(standing).find(({ key }) => key === groupKey);
  if (!group) throw new Error(`Unknown rating group: ${groupKey}`);

  const evaluation = evaluateLicenseGroup(group, standing);
  // Ownership is refused before a fee is worked out, since an owned group is priced at 0.
  if (evaluation.status === 'owned') throw new Error('You already hold this rating.');
  // Money is left to the fee: a paid course with attempts left costs nothing.
  if (evaluation.status === 'locked' && evaluation.lockReason !== 'insufficient-funds') {
    throw new Error(evaluation.lockMessage ?? 'This rating is currently locked.');
  }
  const course = courseAtFiling(repos, pilot.id, groupKey);
  return {
    pilot,
    group,
    evaluation,
    course,
    fee: feeFor(evaluation.price, course),
    aircraftByCode: standing.aircraftByCode,
  };
}

/** Filing over a started ride of the same course cancels that ride, which costs an attempt. */
function courseAtFiling(repos: Repositories, pilotId: number, groupKey: string): EnrolmentState {
  const enrolment = repos.checkrides.find(pilotId, groupKey);
  const held = repos.activeFlight.get();
  // Dropping a ride in briefing costs no attempt. With 2 attempts used and a started ride of this
  // course, the state is worked out for 3 used; nothing is stored here.
  const forfeited = held?.checkrideGroupKey === groupKey && held.status !== 'briefing' ? 1 : 0;
  // A missing enrolment passes through as it is, so no attempt is counted against a course not yet
  // begun.
  return enrolmentState(enrolment && { ...enrolment, attemptsUsed: enrolment.attemptsUsed + forfeited });
}

/**
 * Looks the code up among the group's own members, so a ride cannot be filed in an aircraft that
 * the rating does not cover.
 */
export function requireGroupMember(group: RatingGroup, code: string): AircraftType {
  const member = group.members.find((type) => type.code === code);
  if (!member) throw new Error(`${code} is not covered by the ${group.label} rating.`);
  return member;
}

export function resolveDeparture(repos: Repositories, pilot: Pilot): Airport {
  // The home base stands in when no current location is known.
  const icao = pilot.currentLocationIcao ?? pilot.homeBaseIcao;
  if (!icao) throw new Error('The school needs to know where you are before it can file a check ride.');
  return requireAirport(repos, icao);
}

export function requireAirport(repos: Repositories, icao: string): Airport {
  const airport = repos.airports.findByIcao(icao);
  if (!airport) throw new Error(`Unknown airport: ${icao}`);
  return airport;
}
