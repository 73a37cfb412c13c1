import type { AircraftCategory } from '#shared/aircraft/aircraftType.ts';
import type { AirportType } from '#shared/geo/airport.ts';
import { HOUR_MS } from '#shared/math/durations.ts';

/** Relative odds of drawing an airport of each size class. Other classes are never drawn. */
export const CHARTER_FIELD_WEIGHT: Readonly<Partial<Record<AirportType, number>>> = { large: 6, medium: 3, small: 1 };

/** The window in which the free refreshes are counted. */
export const CHARTER_REFRESH_INTERVAL_MS = 6 * HOUR_MS;
export const CHARTER_PAID_REFRESH_COST = 2_500;

const LOWEST_ALLOWANCE = { minReputation: 0, refreshes: 2 };

/** Highest reputation first. Both boards go by it. */
export const CHARTER_REFRESH_ALLOWANCE: readonly { minReputation: number; refreshes: number }[] = [
  { minReputation: 85, refreshes: 6 },
  { minReputation: 65, refreshes: 5 },
  { minReputation: 45, refreshes: 4 },
  { minReputation: 25, refreshes: 3 },
  LOWEST_ALLOWANCE,
];

export function charterRefreshAllowance(reputation: number): number {
  return (CHARTER_REFRESH_ALLOWANCE.find((row) => reputation >= row.minReputation) ?? LOWEST_ALLOWANCE).refreshes;
}

export const CHARTER_CONTRACTS_PER_VARIANT_MIN = 10;
export const CHARTER_CONTRACTS_PER_VARIANT_MAX = 20;
/** Charters posted from the airport where a charter has just landed. */
export const CHARTER_ONWARD_CONTRACTS_MIN = 4;
export const CHARTER_ONWARD_CONTRACTS_MAX = 7;
/** Pinned contracts do not count. */
export const CHARTER_MAX_BOARD_SIZE = 2_000;
/** Origins tried for one contract, on either board. */
export const CHARTER_GENERATION_RETRIES = 4;

/** The shortest and the longest charter, as shares of the type's range. */
export const CHARTER_RANGE_USAGE: Readonly<Record<AircraftCategory, { min: number; max: number }>> = {
  ga_piston: { min: 0.05, max: 0.9 },
  turboprop_single: { min: 0.1, max: 0.9 },
  turboprop: { min: 0.15, max: 0.85 },
  very_light_jet: { min: 0.15, max: 0.85 },
  business_jet: { min: 0.2, max: 0.85 },
  regional_jet: { min: 0.15, max: 0.85 },
  narrow: { min: 0.1, max: 0.8 },
  wide: { min: 0.3, max: 0.85 },
  supersonic: { min: 0.5, max: 0.9 },
};

export const CHARTER_MIN_DISTANCE_NM = 30;
export const CHARTER_MAX_DISTANCE_NM: Readonly<Partial<Record<AircraftCategory, number>>> = { ga_piston: 250 };

/** Replaces the distance mix: `share` of these categories' charters stay within `maxNm`. */
export const CHARTER_SHORT_HOP: Readonly<Partial<Record<AircraftCategory, { maxNm: number; share: number }>>> = {
  ga_piston: { maxNm: 120, share: 0.75 },
};

/** A charter is short below the first bound, medium below the second, and long from there. */
export const CHARTER_DISTANCE_SHORT_MAX_NM = 500;
export const CHARTER_DISTANCE_MEDIUM_MAX_NM = 1_500;
export const CHARTER_DISTANCE_MIX: Readonly<Record<'short' | 'medium' | 'long', number>> = {
  short: 0.55,
  medium: 0.32,
  long: 0.13,
};

/** Below this level a large airport is a destination only when no other fits. */
export const CHARTER_PRESTIGE_MIN_LEVEL = 6;

export const CHARTER_DEADLINE_BASE_HOURS = 6;
export const CHARTER_DEADLINE_NM_PER_HOUR = 250;

/** The share of a batch that starts where the pilot is; larger early in a career. */
export const CHARTER_CURRENT_LOCATION_BIAS_RATIO = 0.3;
export const CHARTER_EARLY_CAREER_LOCATION_BIAS_RATIO = 0.6;
export const CHARTER_EARLY_CAREER_MAX_LEVEL = 5;

export const BYO_CHARTER_REFRESH_INTERVAL_MS = 6 * HOUR_MS;
export const BYO_CHARTER_BATCH_SIZE_MIN = 80;
export const BYO_CHARTER_BATCH_SIZE_MAX = 120;
export const BYO_CHARTER_MAX_BOARD_SIZE = 500;
export const BYO_CHARTER_CURRENT_LOCATION_BIAS_RATIO = 0.3;
/** The share of a batch that starts where one of the pilot's own aircraft stands. */
export const BYO_CHARTER_FLEET_LOCATION_BIAS_RATIO = 0.3;
/** Above 1, so that short trips are the more common within a band. */
export const BYO_DISTANCE_SKEW_EXPONENT = 2;
/** How far from its target distance a destination may lie, as a share of that distance. */
export const BYO_DISTANCE_TOLERANCE_RATIO = 0.25;

/** One kind of own-aircraft job: `min` to `max` passengers over `distMin` to `distMax` NM. */
export interface ByoPaxBand {
  min: number;
  max: number;
  weight: number;
  distMin: number;
  distMax: number;
  minRunwayM: number;
}

/** The weights sum to 1. */
export const BYO_CHARTER_PAX_BANDS: readonly [ByoPaxBand, ...ByoPaxBand[]] = [
  { min: 2, max: 4, weight: 0.16, distMin: 50, distMax: 800, minRunwayM: 600 },
  { min: 5, max: 9, weight: 0.16, distMin: 100, distMax: 2_500, minRunwayM: 1_200 },
  { min: 10, max: 30, weight: 0.18, distMin: 50, distMax: 1_200, minRunwayM: 1_100 },
  { min: 31, max: 70, weight: 0.15, distMin: 100, distMax: 1_800, minRunwayM: 1_400 },
  { min: 100, max: 180, weight: 0.2, distMin: 200, distMax: 3_000, minRunwayM: 1_800 },
  { min: 200, max: 320, weight: 0.1, distMin: 500, distMax: 5_000, minRunwayM: 2_200 },
  { min: 330, max: 450, weight: 0.05, distMin: 2_000, distMax: 7_500, minRunwayM: 2_700 },
];
