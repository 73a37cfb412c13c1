import { TIERS } from '#shared/aircraft/tiers.ts';
import type { CourseLock } from '#shared/airlines/fleetRatings.ts';

const NO_BLOCK = 'Crew planning cannot build a block until they know what you fly.';

/** Why a recruit has no roster, and what to do about it. */
export function awaitedRatingText(lock: CourseLock | null): string {
  if (!lock) {
    return `${NO_BLOCK} Flight training wrote to you about your type rating; pick a fleet, pass the check ride, and your first block lands here.`;
  }
  const needs = [
    lock.level !== null && `level ${lock.level}`,
    lock.tier !== null && `a rating in the ${TIERS[lock.tier].label} class`,
  ];
  return `${NO_BLOCK} The nearest course on this fleet, ${lock.label}, needs ${needs.filter(Boolean).join(' and ')}. Fly charters until then; Flight training will write as soon as it is open to you.`;
}
