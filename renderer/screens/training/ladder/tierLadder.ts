import type { AircraftTier } from '#shared/aircraft/aircraftType.ts';
import { TIER_DISPLAY_ORDER } from '#shared/aircraft/tiers.ts';
import type { LicenseStoreEntry } from '#shared/ratings/licenseStore.ts';

/** `current` is the lowest tier without a rating. The prerequisites play no part: a `locked` tier may have open courses. */
export type TierStatus = 'done' | 'current' | 'locked';

export interface TierGroup {
  tier: AircraftTier;
  /** By level, then name; never empty. */
  entries: LicenseStoreEntry[];
  status: TierStatus;
  held: number;
  minLevel: number;
  /** The price of the cheapest course that is open. */
  unlockCost: number | null;
}

export function isHeld({ evaluation }: LicenseStoreEntry): boolean {
  return evaluation.status === 'owned';
}

function summarizeTier(entries: LicenseStoreEntry[]) {
  const evaluations = entries.map(({ evaluation }) => evaluation);
  const openPrices = evaluations.filter(({ status }) => status === 'available').map(({ price }) => price);
  return {
    held: entries.filter(isHeld).length,
    minLevel: Math.min(...evaluations.map(({ minLevel }) => minLevel)),
    unlockCost: openPrices.length > 0 ? Math.min(...openPrices) : null,
  };
}

/** The tiers that have courses, lowest first. */
export function groupByTier(store: readonly LicenseStoreEntry[]): TierGroup[] {
  const ordered = store.toSorted(
    (a, b) => a.evaluation.minLevel - b.evaluation.minLevel || a.groupLabel.localeCompare(b.groupLabel),
  );
  const groups = TIER_DISPLAY_ORDER.flatMap((tier) => {
    const entries = ordered.filter((entry) => entry.tier === tier);
    return entries.length > 0 ? [{ tier, entries, ...summarizeTier(entries) }] : [];
  });
  const current = groups.find(({ held }) => held === 0);
  return groups.map((group) => {
    if (group.held > 0) return { ...group, status: 'done' };
    return { ...group, status: group === current ? 'current' : 'locked' };
  });
}

/** The tier that the player picked, else that of the rating linked to, else the one being worked towards. */
export function shownTier(
  groups: readonly TierGroup[],
  picked: AircraftTier | null,
  linkedGroupKey?: string,
): TierGroup | undefined {
  return (
    groups.find(({ tier }) => tier === picked) ??
    groups.find(({ entries }) => entries.some(({ groupKey }) => groupKey === linkedGroupKey)) ??
    groups.find(({ status }) => status === 'current') ??
    groups[0]
  );
}
