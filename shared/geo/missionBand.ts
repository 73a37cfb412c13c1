import type { AircraftTier } from '#shared/aircraft/aircraftType.ts';
import { type Airframe, TIER_DISPLAY_ORDER, tierForAircraft } from '#shared/aircraft/tiers.ts';
import type { AirlineFleetEntry } from '#shared/airlines/airline.ts';
import { MISSION_BAND_MIN_FLEET, MISSION_BAND_OVERLAP } from '#shared/balancing/routeRules.ts';
import { clamp, round } from '#shared/math/rounding.ts';
import { sumOf } from '#shared/math/sum.ts';

/** The sector lengths that a type serves within its airline's fleet. */
export interface MissionBand {
  minNm: number;
  /** Null for the fleet's largest tier, which has no upper bound. */
  maxNm: number | null;
  smallestClass: boolean;
}

/**
 * Shares an airline's network out among the tiers of its fleet, the shortest sectors to the smallest aircraft.
 * Null when there is nothing to share out: no sectors, a small fleet, a single tier, or a type foreign to the fleet.
 */
export function missionBandFor(
  aircraft: Airframe,
  fleet: readonly AirlineFleetEntry[],
  aircraftByCode: ReadonlyMap<string, Airframe>,
  sectorNm: readonly number[],
): MissionBand | null {
  const strength = strengthByTier(fleet, aircraftByCode);
  const tiers = TIER_DISPLAY_ORDER.filter((tier) => strength.has(tier));
  const aircraftIn = (some: readonly AircraftTier[]) => sumOf(some, (tier) => strength.get(tier) ?? 0);
  const total = aircraftIn(tiers);
  const position = tiers.indexOf(tierForAircraft(aircraft));
  if (sectorNm.length === 0 || total < MISSION_BAND_MIN_FLEET || tiers.length < 2 || position < 0) return null;

  const lower = aircraftIn(tiers.slice(0, position)) / total;
  const upper = aircraftIn(tiers.slice(0, position + 1)) / total;
  const sorted = sectorNm.toSorted((a, b) => a - b);
  const smallestClass = position === 0;
  return {
    minNm: smallestClass ? 0 : quantile(sorted, lower - MISSION_BAND_OVERLAP),
    maxNm: position === tiers.length - 1 ? null : quantile(sorted, upper + MISSION_BAND_OVERLAP),
    smallestClass,
  };
}

function strengthByTier(fleet: readonly AirlineFleetEntry[], aircraftByCode: ReadonlyMap<string, Airframe>) {
  const strength = new Map<AircraftTier, number>();
  for (const { aircraftCode, count } of fleet) {
    const type = aircraftByCode.get(aircraftCode);
    if (!type || count <= 0) continue;
    const tier = tierForAircraft(type);
    strength.set(tier, (strength.get(tier) ?? 0) + count);
  }
  return strength;
}

/** The nearest element, so that a band always holds at least one real sector. */
function quantile(sorted: readonly number[], fraction: number): number {
  return sorted[round(clamp(fraction, 0, 1) * (sorted.length - 1))] ?? 0;
}
