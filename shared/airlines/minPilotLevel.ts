import type { AircraftTier } from '#shared/aircraft/aircraftType.ts';
import type { AirlineType } from './airline.ts';

/** By the lowest tier of the fleet, which is where a new hire starts. */
const TIER_BASE_LEVEL: Readonly<Record<AircraftTier, number>> = {
  single_piston: 1,
  twin_piston: 2,
  turboprop: 5,
  business_jet: 7,
  regional_jet: 9,
  narrow_body: 13,
  wide_body: 18,
  heavy: 22,
  supersonic: 30,
};

/** By the highest tier of the fleet. */
const PRESTIGE_BONUS: Readonly<Partial<Record<AircraftTier, number>>> = { wide_body: 2, heavy: 4, supersonic: 6 };

const TYPE_MODIFIER: Readonly<Record<AirlineType, number>> = {
  regional: -2,
  leisure: -1,
  ultra_low_cost: -2,
  low_cost: 0,
  hybrid: 2,
  full_service: 4,
};

const UNKNOWN_FLEET_LEVEL = 5;

function sizeBonus(size: number): number {
  if (size >= 500) return 3;
  if (size >= 250) return 2;
  return size >= 100 ? 1 : 0;
}

interface AirlineProfile {
  airlineType: AirlineType;
  size: number;
  lowestTier: AircraftTier | null;
  highestTier: AircraftTier | null;
}

/** The level that an airline asks of its pilots when its data names none. */
export function deriveMinPilotLevel({ airlineType, size, lowestTier, highestTier }: AirlineProfile): number {
  if (!lowestTier || !highestTier) return UNKNOWN_FLEET_LEVEL;
  const prestige = PRESTIGE_BONUS[highestTier] ?? 0;
  return Math.max(1, TIER_BASE_LEVEL[lowestTier] + TYPE_MODIFIER[airlineType] + sizeBonus(size) + prestige);
}
