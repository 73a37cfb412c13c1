/*
 * Builds the licence shop as one answer: each rating group with its operators, its price and lock,
 * and the state of the pilot's course. The standing, the airlines and the enrolments are read once
 * up front, then each group is assembled from them without further queries here. It needs an
 * existing pilot.
 */
import type { Repositories } from '#main/store/repositories.ts';
import type { RatingGroup } from '#shared/aircraft/ratingGroups.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { enrolmentState } from '#shared/ratings/course.ts';
import type { LicenseStore, OperatorSummary } from '#shared/ratings/licenseStore.ts';
import { NO_PILOT_YET, requirePilot } from '../pilot/currentPilot.ts';
import { evaluateLicenseGroup } from './evaluateLicenseGroup.ts';
import { ratingGroupsOf, readLicenseStanding } from './licenseStanding.ts';

export function getLicenseStore(repos: Repositories): LicenseStore {
  const pilot = requirePilot(repos, NO_PILOT_YET);
  const standing = readLicenseStanding(repos, pilot);
  const airlines = repos.airlines.listAll().sort(byTypeThenName);
  // Keyed by group, so a group without a course finds nothing and passes null to enrolmentState.
  const enrolments = new Map(
    repos.checkrides.listForPilot(pilot.id).map((enrolment) => [enrolment.groupKey, enrolment]),
  );
  const entries = ratingGroupsOf(standing).map((group) => ({
    groupKey: group.key,
    groupLabel: group.label,
    groupTagline: group.tagline,
    tier: group.tier,
    members: group.members,
    operatedBy: operatorsOf(group, airlines),
    evaluation: evaluateLicenseGroup(group, standing),
    checkride: enrolmentState(enrolments.get(group.key) ?? null),
  }));
  return { pilot, tunables: standing.tunables, entries };
}

/**
 * The name decides only when the types compare equal, since localeCompare then gives 0.
 */
function byTypeThenName(a: Airline, b: Airline): number {
  return a.airlineType.localeCompare(b.airlineType) || a.name.localeCompare(b.name);
}

function operatorsOf(group: RatingGroup, airlines: readonly Airline[]): OperatorSummary[] {
  const codes = new Set(group.members.map(({ code }) => code));
  // Filtering keeps the caller's order and yields an airline once, even if it flies several
  // members of the group.
  return airlines
    .filter(({ fleet }) => fleet.some(({ aircraftCode }) => codes.has(aircraftCode)))
    .map(({ id, icao, name, airlineType }) => ({ id, icao, name, airlineType }));
}
