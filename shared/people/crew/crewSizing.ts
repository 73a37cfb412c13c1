/*
 * Decides which roles work a flight beside the player, from the aircraft alone. The deck follows
 * the type's flight crew size and the cabin follows its category. The role names are the keys of
 * the profile tables, so a role without a profile does not compile.
 */
import type { AircraftCategory, AircraftType } from '#shared/aircraft/aircraftType.ts';
import { flightCrewSize } from '#shared/aircraft/reference.ts';
import type { CABIN_PROFILE, PILOT_PROFILE } from './tables/crewProfiles.ts';

export type PilotRole = keyof typeof PILOT_PROFILE;
export type CabinRole = keyof typeof CABIN_PROFILE;

const cabinCrew = (count: number) => Array.from({ length: count }, (): CabinRole => 'Cabin Crew');

/**
 * Twelve people. The senior roles come first because the crew is staffed in list order and they
 * should get first choice of the pool.
 */
const WIDE_BODY_CABIN: CabinRole[] = ['Purser', 'Senior Cabin Crew', ...cabinCrew(10)];

const CABIN_ROLES: Record<AircraftCategory, readonly CabinRole[]> = {
  ga_piston: [],
  turboprop_single: [],
  very_light_jet: cabinCrew(1),
  business_jet: cabinCrew(1),
  turboprop: cabinCrew(2),
  regional_jet: cabinCrew(2),
  narrow: ['Purser', ...cabinCrew(3)],
  wide: WIDE_BODY_CABIN,
  supersonic: WIDE_BODY_CABIN,
};

/** The pilots beside the player, who is always in command. */
export function deckBeside(aircraft: AircraftType): PilotRole[] {
  const pilots = flightCrewSize(aircraft);
  // A larger crew than three still gives only these two colleagues.
  if (pilots >= 3) return ['Senior First Officer', 'First Officer'];
  return pilots === 2 ? ['First Officer'] : [];
}

export function cabinSizing(category: AircraftCategory): readonly CabinRole[] {
  return CABIN_ROLES[category];
}

/**
 * The leading 0 answers for an empty list, where Math.max alone would give -Infinity. Narrow and
 * wide together give 12, not 16: it is a maximum, not a sum.
 */
export function maxCabinOnBoard(categories: readonly AircraftCategory[]): number {
  return Math.max(0, ...categories.map((category) => cabinSizing(category).length));
}
