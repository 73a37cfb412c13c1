/*
 * Holds the display names for the fixed codes of aircraft, airlines, special tiers and world
 * regions. Each table is a `Record` over its union type, so a code added to the type does not
 * compile until it has a label here. The keys must stay as the data spells them; the texts are
 * free to change.
 */
import type { AircraftCategory, EngineType, WakeCategory } from '#shared/aircraft/aircraftType.ts';
import type { AirlineType } from '#shared/airlines/airline.ts';
import type { SpecialTier } from '#shared/flights/specials/specialRoute.ts';
import type { WorldRegion } from '#shared/geo/worldRegion.ts';

export const aircraftCategoryLabels: Record<AircraftCategory, string> = {
  ga_piston: 'GA piston',
  turboprop_single: 'Single turboprop',
  turboprop: 'Twin turboprop',
  regional_jet: 'Regional jet',
  business_jet: 'Business jet',
  very_light_jet: 'Very light jet',
  narrow: 'Narrow-body',
  wide: 'Wide-body',
  supersonic: 'Supersonic',
};

export const engineTypeLabels: Record<EngineType, string> = {
  piston: 'Piston',
  turboprop: 'Turboprop',
  turbofan: 'Turbofan',
  turbojet: 'Turbojet',
};

/**
 * Keyed by the single letters of the wake categories, so a value is looked up directly without
 * conversion.
 */
export const wakeCategoryLabels: Record<WakeCategory, string> = {
  L: 'Light',
  M: 'Medium',
  H: 'Heavy',
  J: 'Super (Jumbo)',
};

/**
 * The airline search matches against these texts too. The filter buttons in `TYPE_FILTERS` have
 * shorter labels of their own, so a renamed type may need changing in both places.
 */
export const airlineTypeLabels: Record<AirlineType, string> = {
  full_service: 'Full service',
  regional: 'Regional',
  low_cost: 'Low-cost',
  hybrid: 'Hybrid',
  ultra_low_cost: 'Ultra low-cost',
  leisure: 'Leisure',
};

export const specialTierLabels: Record<SpecialTier, string> = {
  fair: 'Fair standing',
  trusted: 'Trusted standing',
  excellent: 'Excellent standing',
};

/** In the order in which filters list them. */
export const REGION_LABELS: Record<WorldRegion, string> = {
  europe: 'Europe',
  north_america: 'N. America',
  latin_america: 'Latin Am.',
  asia_pacific: 'Asia-Pac.',
  middle_east: 'Middle East',
  africa: 'Africa',
};
