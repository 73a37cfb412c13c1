import type { AircraftCategory, AircraftType } from '#shared/aircraft/aircraftType.ts';

/** The company's instructions for one flight. */
export interface FlightRestrictions {
  apuRestricted: boolean;
  flapsRestricted: boolean;
  /** Highest flap handle index allowed; 0 when flaps are not restricted. */
  flapsMaxIndex: number;
}

const NO_RESTRICTIONS: Readonly<FlightRestrictions> = {
  apuRestricted: false,
  flapsRestricted: false,
  flapsMaxIndex: 0,
};

const APU_CHANCE = 0.08;
const FLAPS_CHANCE = 0.06;
const REDUCED_FLAP_INDEX = 3;

const RESTRICTABLE: ReadonlySet<AircraftCategory> = new Set(['regional_jet', 'narrow', 'wide']);

const APU_CATEGORIES: ReadonlySet<AircraftCategory> = new Set([
  'turboprop',
  'very_light_jet',
  'business_jet',
  'regional_jet',
  'narrow',
  'wide',
  'supersonic',
]);

type Categorised = Pick<AircraftType, 'category'> | null;

export function aircraftHasApu(aircraft: Categorised): boolean {
  return aircraft !== null && APU_CATEGORIES.has(aircraft.category);
}

export function aircraftHasSeatbeltSign(aircraft: Categorised): boolean {
  return aircraft !== null && aircraft.category !== 'ga_piston' && aircraft.category !== 'turboprop_single';
}

/** Only an airline gives instructions, and only to its airliners. */
export function rollFlightRestrictions(
  aircraft: Categorised,
  isAirlineFlight: boolean,
  random: () => number = Math.random,
): FlightRestrictions {
  if (!isAirlineFlight || !aircraft || !RESTRICTABLE.has(aircraft.category)) return NO_RESTRICTIONS;
  const flapsRestricted = random() < FLAPS_CHANCE;
  const apuRestricted = random() < APU_CHANCE;
  return { apuRestricted, flapsRestricted, flapsMaxIndex: flapsRestricted ? REDUCED_FLAP_INDEX : 0 };
}

/** An examiner always wants the APU off, where there is one. */
export function checkrideRestrictions(aircraft: Categorised): FlightRestrictions {
  return { ...NO_RESTRICTIONS, apuRestricted: aircraftHasApu(aircraft) };
}

interface FlapReading {
  flapsPosition: number | null;
  handlePositions: number | null;
  flapsMaxIndex: number;
}

/** Handles differ between types, so where the number of notches is known the restriction bars just the last one. */
export function flapsBeyondRestriction({ flapsPosition, handlePositions, flapsMaxIndex }: FlapReading): boolean {
  if (flapsPosition === null || !Number.isFinite(flapsPosition)) return false;
  if (handlePositions !== null && handlePositions >= 2) return flapsPosition >= handlePositions - 1;
  return flapsPosition > flapsMaxIndex;
}
