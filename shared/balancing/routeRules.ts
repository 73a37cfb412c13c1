import type { AircraftCategory } from '#shared/aircraft/aircraftType.ts';

/** The share of the book range that is left after reserves. */
export const PRACTICAL_RANGE_FACTOR: Readonly<Record<AircraftCategory, number>> = {
  ga_piston: 0.85,
  turboprop_single: 0.85,
  turboprop: 0.85,
  very_light_jet: 0.85,
  business_jet: 0.85,
  regional_jet: 0.85,
  narrow: 0.85,
  wide: 0.88,
  supersonic: 0.9,
};

export const SECTOR_FLOOR_NM: Readonly<Partial<Record<AircraftCategory, number>>> = { wide: 250, supersonic: 500 };
export const SECTOR_CEILING_NM: Readonly<Partial<Record<AircraftCategory, number>>> = { narrow: 2_700 };

export const SMALL_FIELD_BARRED: readonly AircraftCategory[] = ['narrow', 'wide', 'supersonic'];

/** From this length on, a sector between regions with an ocean between them counts as a crossing. */
export const OCEANIC_MIN_NM = 1_500;
export const OCEANIC_BARRED_CATEGORIES: readonly AircraftCategory[] = [
  'ga_piston',
  'turboprop_single',
  'turboprop',
  'regional_jet',
  'narrow',
];
/** Exempt from the sector ceiling and from the oceanic bar. */
export const LONG_RANGE_NARROWBODIES: readonly string[] = ['A321LR', 'A321XLR', 'B752', 'B753'];

/** How far a tier's share of an airline's sectors reaches into its neighbours' shares. */
export const MISSION_BAND_OVERLAP = 0.1;
export const MISSION_BAND_MIN_FLEET = 8;
