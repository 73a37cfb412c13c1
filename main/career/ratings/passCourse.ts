import type { Repositories } from '#main/store/repositories.ts';
import type { RatingGroup } from '#shared/aircraft/ratingGroups.ts';
import { regenerateScheduleForCurrentAirline } from '../airlines/buildSchedule.ts';
import { evaluateLicenseGroup, type LicenseStanding } from './evaluateLicenseGroup.ts';
import { grantRatingGroup } from './grantRatingGroup.ts';

/**
 * Grants the group and closes its course, inside the caller's transaction. A recruit who now holds the rating that the
 * airline owed gets a first roster. Answers the codes granted.
 */
export function passCourse(
  repos: Repositories,
  pilotId: number,
  group: RatingGroup,
  standing: LicenseStanding,
): string[] {
  const { isTierUnlock, sponsored } = evaluateLicenseGroup(group, standing);
  const carrierOwedThis = standing.airlineCoversRating && sponsored;
  const grantedCodes = grantRatingGroup(repos, pilotId, group, isTierUnlock);
  repos.checkrides.delete(pilotId, group.key);
  if (carrierOwedThis) {
    repos.pilot.markAirlineTrainingGranted();
    regenerateScheduleForCurrentAirline(repos);
  }
  return grantedCodes;
}
