/*
 * Lists the rating groups that the current pilot lacks and grants one of them on request. Both
 * paths derive the groups from the pilot's licence standing, so a groupKey from the list can be
 * handed back to grantRating.
 */
import { requirePilot } from '#main/career/pilot/currentPilot.ts';
import { ratingGroupsOf, readLicenseStanding } from '#main/career/ratings/licenseStanding.ts';
import { passCourse } from '#main/career/ratings/passCourse.ts';
import { commitScope } from '#main/store/commitScope.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { isAircraftRated } from '#shared/aircraft/ratingGroups.ts';
import type { DebugRatingGroup } from '#shared/debugTools.ts';

export function ratingGroupsNotHeld(repos: Repositories): DebugRatingGroup[] {
  const pilot = repos.pilot.get();
  if (!pilot) return [];
  const standing = readLicenseStanding(repos, pilot);
  // The first member speaks for its whole group, both for whether it is held and for the minimum
  // level.
  return ratingGroupsOf(standing)
    .filter(({ members }) => !isAircraftRated(members[0], pilot.licenses, standing.aircraftByCode))
    .map(({ key, label, tier, members }) => ({ groupKey: key, label, tier, minLevel: members[0].minPilotLevel }));
}

/** Grants a group as if its check ride had been passed. */
export function grantRating(repos: Repositories, groupKey: string): void {
  const pilot = requirePilot(repos, 'No pilot');
  const standing = readLicenseStanding(repos, pilot);
  const group = ratingGroupsOf(standing).find(({ key }) => key === groupKey);
  // An unknown key ends here, before anything is granted.
  if (!group) throw new Error(`Unknown rating group: ${groupKey}`);
  commitScope(() => passCourse(repos, pilot.id, group, standing));
}
