import type { AircraftByCode, AircraftTier, AircraftType } from '#shared/aircraft/aircraftType.ts';
import { groupByRating, isAircraftRated, isTierUnlocked, type RatingGroup } from '#shared/aircraft/ratingGroups.ts';
import { TIERS } from '#shared/aircraft/tiers.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

export function holdsFleetRating(
  pilot: Pick<Pilot, 'licenses'>,
  fleetCodes: Iterable<string>,
  aircraftByCode: AircraftByCode,
): boolean {
  return [...fleetCodes].some((code) => {
    const type = aircraftByCode.get(code);
    return type !== undefined && isAircraftRated(type, pilot.licenses, aircraftByCode);
  });
}

/** An airline pays for one rating, and only for a recruit who can fly nothing in its fleet. */
export function airlineOwesRating(
  pilot: Pick<Pilot, 'licenses' | 'currentAirlineId' | 'airlineTrainingGranted'>,
  fleetCodes: Iterable<string>,
  aircraftByCode: AircraftByCode,
): boolean {
  if (pilot.currentAirlineId === null || pilot.airlineTrainingGranted) return false;
  return !holdsFleetRating(pilot, fleetCodes, aircraftByCode);
}

/** The tier is unlocked, or is the next step from one that is. */
function withinReach(tier: AircraftTier, pilot: Pick<Pilot, 'licenses'>, aircraftByCode: AircraftByCode): boolean {
  const { prereq } = TIERS[tier];
  return (
    prereq === null ||
    isTierUnlocked(tier, pilot.licenses, aircraftByCode) ||
    isTierUnlocked(prereq, pilot.licenses, aircraftByCode)
  );
}

/** The rating groups of a fleet that the pilot lacks, easiest first. */
function fleetCourses(
  pilot: Pick<Pilot, 'licenses'>,
  fleetCodes: Iterable<string>,
  allAircraft: readonly AircraftType[],
  aircraftByCode: AircraftByCode,
): RatingGroup[] {
  const fleet = new Set(fleetCodes);
  return groupByRating(allAircraft)
    .filter(({ members }) => members.some(({ code }) => fleet.has(code)))
    .filter(({ members }) => !isAircraftRated(members[0], pilot.licenses, aircraftByCode))
    .sort((a, b) => a.members[0].minPilotLevel - b.members[0].minPilotLevel);
}

/** The rating groups of a fleet that the pilot could train on now, easiest first. */
export function ratingChoicesFor(
  pilot: Pick<Pilot, 'licenses' | 'level'>,
  fleetCodes: Iterable<string>,
  allAircraft: readonly AircraftType[],
  aircraftByCode: AircraftByCode,
): RatingGroup[] {
  return fleetCourses(pilot, fleetCodes, allAircraft, aircraftByCode).filter(
    ({ tier, members }) => withinReach(tier, pilot, aircraftByCode) && members[0].minPilotLevel <= pilot.level,
  );
}

/** What keeps a pilot from a course: one of the two, or both. */
export interface CourseLock {
  label: string;
  level: number | null;
  /** The tier in which a rating must be held first. */
  tier: AircraftTier | null;
}

/** The lock on the nearest of a fleet's courses; null when one of them is open. */
export function nearestCourseLock(
  pilot: Pick<Pilot, 'licenses' | 'level'>,
  fleetCodes: Iterable<string>,
  aircraftByCode: AircraftByCode,
): CourseLock | null {
  const courses = fleetCourses(pilot, fleetCodes, [...aircraftByCode.values()], aircraftByCode);
  const reachable = courses.find(({ tier }) => withinReach(tier, pilot, aircraftByCode));
  const course = reachable ?? courses[0];
  if (!course) return null;
  const { minPilotLevel } = course.members[0];
  const level = minPilotLevel > pilot.level ? minPilotLevel : null;
  const tier = reachable ? null : TIERS[course.tier].prereq;
  return level === null && tier === null ? null : { label: course.label, level, tier };
}
