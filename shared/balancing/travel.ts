import type { AircraftCategory } from '#shared/aircraft/aircraftType.ts';

/** Fare of a positioning leg between two connecting airports. */
export const PILOT_TRAVEL_PER_NM = 0.2;
/** Fare of a positioning leg that touches any other airport. */
export const PILOT_TRAVEL_FEEDER_PER_NM = 0.12;

/** The fixed part of a ferry, and the least that one costs. */
export const FERRY_BASE_FEE = 200;

export const FERRY_COST_PER_NM: Readonly<Record<AircraftCategory, number>> = {
  ga_piston: 4,
  turboprop_single: 8,
  turboprop: 25,
  very_light_jet: 40,
  business_jet: 70,
  regional_jet: 110,
  narrow: 180,
  wide: 380,
  supersonic: 750,
};
