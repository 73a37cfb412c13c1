/*
 * Works out what a level, or a rise between two levels, means for a career: the tier, the next
 * milestone, the new ratings and the new airlines. The functions keep no state, and both lists
 * share one test for whether a minimum level falls within the rise.
 */
import { type AircraftType, indexByCode } from '#shared/aircraft/aircraftType.ts';
import { groupByRating, isAircraftRated, type RatingGroup } from '#shared/aircraft/ratingGroups.ts';
import type { Airline } from '#shared/airlines/airline.ts';

export interface LevelRise {
  fromLevel: number;
  toLevel: number;
}

/** The broad stages of a career, in rising order. Each but the first is a milestone. */
const VISUAL_TIERS = [
  { id: 'cadet', label: 'Cadet', atLevel: 0 },
  { id: 'established', label: 'Established', atLevel: 10 },
  { id: 'senior', label: 'Senior', atLevel: 20 },
] as const;

/**
 * Searches from the end, so it relies on the rising order of the tiers. Level 15 passes over
 * Senior at 20 and stops at Established at 10. A level below 0 matches none and falls back to
 * Cadet.
 */
export function visualTierForLevel(level: number) {
  return VISUAL_TIERS.findLast(({ atLevel }) => level >= atLevel) ?? VISUAL_TIERS[0];
}

export function nextMilestoneAfter(level: number): { atLevel: number; label: string } | null {
  const next = VISUAL_TIERS.find(({ atLevel }) => atLevel > level);
  return next ? { atLevel: next.atLevel, label: `${next.label} tier` } : null;
}

/**
 * The old level is excluded and the new one included: 7 to 10 takes in 8, 9 and 10. Rises that
 * follow on from each other therefore neither repeat an unlock nor skip one.
 */
function comesInReach({ minPilotLevel }: { minPilotLevel: number }, { fromLevel, toLevel }: LevelRise): boolean {
  return minPilotLevel > fromLevel && minPilotLevel <= toLevel;
}

/** A rating goes by its lead type alone, and one that is already held is no news. */
export function ratingsUnlockedBetween(
  types: readonly AircraftType[],
  licenses: readonly string[],
  rise: LevelRise,
): RatingGroup[] {
  const byCode = indexByCode(types);
  return groupByRating(types)
    .filter(({ members: [lead] }) => comesInReach(lead, rise) && !isAircraftRated(lead, licenses, byCode))
    .sort((a, b) => a.members[0].minPilotLevel - b.members[0].minPilotLevel || a.label.localeCompare(b.label));
}

/**
 * Within a level the larger airline comes first. The sort works in place, but on the new array
 * from filter, so the caller's list keeps its order.
 */
export function airlinesHiringBetween(airlines: readonly Airline[], rise: LevelRise): Airline[] {
  return airlines
    .filter((airline) => comesInReach(airline, rise))
    .sort((a, b) => a.minPilotLevel - b.minPilotLevel || b.size - a.size);
}
