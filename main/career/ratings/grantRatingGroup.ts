/*
 * Gives a pilot a licence for each aircraft in a rating group, then records the career events and
 * the analytics entry for it.
 */
import type { Repositories } from '#main/store/repositories.ts';
import type { RatingGroup } from '#shared/aircraft/ratingGroups.ts';
import { TIERS } from '#shared/aircraft/tiers.ts';
import { trackAnalytics } from '../analyticsSink.ts';
import { recordCareerEvent } from '../pilot/progression.ts';

/** The one way to a rating after pilot set-up. Answers the codes that the group covers. */
export function grantRatingGroup(
  repos: Repositories,
  pilotId: number,
  group: RatingGroup,
  wasTierUnlock: boolean,
): string[] {
  const { key: groupKey, tier, label, members } = group;
  const tierLabel = TIERS[tier].label;
  const codes = members.map(({ code }) => code);
  for (const code of codes) repos.pilot.addLicense(pilotId, code);
  // The caller has to settle wasTierUnlock before the licences above are added, since
  // evaluateLicenseGroup no longer reports a tier unlock for an owned group.
  if (wasTierUnlock) {
    recordCareerEvent(repos, {
      type: 'tier_unlocked',
      title: `Unlocked ${tierLabel} tier`,
      detail: label,
      meta: { tier, groupKey },
    });
  }
  recordCareerEvent(repos, {
    type: 'license_earned',
    title: `Type rating: ${label}`,
    detail: tierLabel,
    meta: { groupKey, tier },
  });
  // The first member's category stands for the group, so the group must not be empty.
  trackAnalytics({ type: 'Career.licenceEarned', dimensions: { category: members[0].category } });
  return codes;
}
