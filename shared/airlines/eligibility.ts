/*
 * Decides whether a pilot may join an airline and lists what stands in the way. Level and
 * reputation are held against bars that follow from the airline's entry level. The fleet yields a
 * starter tier, and the pilot must have unlocked every tier on the prereq path below it.
 * checkAirlineEligibility combines the three results.
 */
import type { AircraftByCode, AircraftTier } from '#shared/aircraft/aircraftType.ts';
import { isTierUnlocked } from '#shared/aircraft/ratingGroups.ts';
import { TIER_DISPLAY_ORDER, TIERS, tierForAircraft } from '#shared/aircraft/tiers.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import type { Airline } from './airline.ts';

export interface AirlineEligibility {
  eligible: boolean;
  levelMet: boolean;
  reputationMet: boolean;
  requiredReputation: number;
  /** Lowest first. */
  missingTiers: AircraftTier[];
  /** The lowest tier in the fleet: the one the airline trains its recruits on. */
  starterTier: AircraftTier | null;
  reasons: string[];
}

/**
 * Keep the highest fromLevel first, because the search takes the first row that fits. Entry level
 * 20 skips 22, stops at 18 and asks for 55; below 13 no row fits and the answer is 0.
 */
const REPUTATION_BY_ENTRY_LEVEL = [
  { fromLevel: 22, reputation: 70 },
  { fromLevel: 18, reputation: 55 },
  { fromLevel: 13, reputation: 45 },
];

export function requiredReputationFor(minPilotLevel: number): number {
  return REPUTATION_BY_ENTRY_LEVEL.find(({ fromLevel }) => minPilotLevel >= fromLevel)?.reputation ?? 0;
}

export function lowestFleetTier(airline: Pick<Airline, 'fleet'>, aircraftByCode: AircraftByCode): AircraftTier | null {
  // A code without a known type turns into an empty array, which flatMap removes.
  const fleetTiers = airline.fleet
    .flatMap(({ aircraftCode }) => aircraftByCode.get(aircraftCode) ?? [])
    .map(tierForAircraft);
  return TIER_DISPLAY_ORDER.find((tier) => fleetTiers.includes(tier)) ?? null;
}

/** The tiers on the way up to the starter tier that the pilot has yet to unlock, lowest first. */
function missingPrereqTiers(
  starterTier: AircraftTier,
  ownedLicenseCodes: readonly string[],
  aircraftByCode: AircraftByCode,
): AircraftTier[] {
  const missing: AircraftTier[] = [];
  // Starts one step below the starter tier and walks down, so unshift is what puts the lowest tier
  // first. For narrow_body it visits regional_jet, turboprop, twin_piston and single_piston.
  for (let tier = TIERS[starterTier].prereq; tier !== null; tier = TIERS[tier].prereq) {
    if (!isTierUnlocked(tier, ownedLicenseCodes, aircraftByCode)) missing.unshift(tier);
  }
  return missing;
}

export function tierLabelList(tiers: readonly AircraftTier[]): string {
  return tiers.map((tier) => TIERS[tier].label).join(', ');
}

export function checkAirlineEligibility(
  pilot: Pick<Pilot, 'level' | 'reputation' | 'licenses'>,
  airline: Pick<Airline, 'minPilotLevel' | 'fleet'>,
  aircraftByCode: AircraftByCode,
): AirlineEligibility {
  const levelMet = pilot.level >= airline.minPilotLevel;
  const requiredReputation = requiredReputationFor(airline.minPilotLevel);
  const reputationMet = pilot.reputation >= requiredReputation;
  const starterTier = lowestFleetTier(airline, aircraftByCode);
  // With an empty fleet, or one of unknown codes only, there is no starter tier and no rating is
  // asked for.
  const missingTiers = starterTier ? missingPrereqTiers(starterTier, pilot.licenses, aircraftByCode) : [];

  // The verdict is the emptiness of this list, so a further condition blocks a pilot only if it
  // adds a reason.
  const reasons: string[] = [];
  if (!levelMet) reasons.push(`Level ${airline.minPilotLevel} required`);
  if (!reputationMet) reasons.push(`Reputation ${requiredReputation} required`);
  if (missingTiers.length > 0) reasons.push(`Type ratings required: ${tierLabelList(missingTiers)}`);
  return {
    eligible: reasons.length === 0,
    levelMet,
    reputationMet,
    requiredReputation,
    missingTiers,
    starterTier,
    reasons,
  };
}
