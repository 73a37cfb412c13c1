/**
 * Fixes the order of the frequent-flyer tiers, highest first, and the label and colour classes of
 * each. The record's key type is derived from the list, so a tier added there must get a look
 * before the code type-checks.
 */
export const FF_ORDER = ['diamond', 'platinum', 'gold', 'silver', 'blue'] as const;

/** Blue is the base tier: everyone without a status. */
export const FF_LOOK: Record<(typeof FF_ORDER)[number], { label: string; fill: string; badge: string }> = {
  diamond: { label: 'Diamond', fill: 'bg-(--tier-diamond)', badge: 'bg-lavender/10 text-lavender' },
  platinum: { label: 'Platinum', fill: 'bg-(--tier-platinum)', badge: 'text-strong' },
  gold: { label: 'Gold', fill: 'bg-(--tier-gold)', badge: 'bg-braid/10 text-braid' },
  silver: { label: 'Silver', fill: 'bg-(--tier-silver)', badge: 'text-subtle' },
  blue: { label: 'Blue', fill: 'bg-(--tier-blue)', badge: 'text-accent' },
};
