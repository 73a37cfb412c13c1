/*
 * Holds the look of the stamps: the colour classes for each tier and a fixed tilt for each route.
 */
import type { SpecialTier } from '#shared/flights/specials/specialRoute.ts';
import { hash32 } from '#shared/random/hash.ts';

/**
 * Class names are written out whole because Tailwind finds them by scanning the source text.
 */
export const TIER_INK: Record<SpecialTier, { text: string; bar: string; stamp: string }> = {
  fair: { text: 'text-ocean', bar: 'bg-ocean', stamp: 'border-ocean bg-ocean/8 text-ocean' },
  trusted: { text: 'text-forest', bar: 'bg-forest', stamp: 'border-forest bg-forest/8 text-forest' },
  excellent: { text: 'text-ruby', bar: 'bg-ruby', stamp: 'border-ruby bg-ruby/8 text-ruby' },
};

/** Degrees clockwise. */
const STAMP_ANGLES = [-2.4, 1.6, -1.1, 2.2, -1.8, 1.1, -0.7, 2.6];

/** A route's stamp always leans the same way. */
export function stampAngle(routeId: string): number {
  // The remainder picks one of the eight angles: a hash of 21 gives index 5, which is 1.1 degrees.
  return STAMP_ANGLES[hash32(routeId) % STAMP_ANGLES.length] ?? 0;
}
