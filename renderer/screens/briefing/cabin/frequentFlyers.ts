/**
 * Ranks the frequent flyer tiers from diamond down to blue and gives each its label and colour
 * classes. The record takes its keys from this list, so a tier added to only one of them fails to
 * compile.
 */
export const FF_ORDER = ['diamond', 'platinum', 'gold', 'silver', 'blue'] as const;

/** Blue is the base tier: everyone without a status. */
export const FF_LOOK: Record<(typeof FF_ORDER)[number], { label: string; fill: string; badge: string }> = {
  diamond: { label: 'Diamond', fill: 'bg-lavender', badge: 'bg-lavender/10 text-lavender' },
  platinum: { label: 'Platinum', fill: 'bg-glacier', badge: 'text-strong' },
  gold: { label: 'Gold', fill: 'bg-braid', badge: 'bg-braid/10 text-braid' },
  silver: { label: 'Silver', fill: 'bg-faint', badge: 'text-subtle' },
  blue: { label: 'Blue', fill: 'bg-ocean', badge: 'text-accent' },
};
