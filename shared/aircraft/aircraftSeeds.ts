/*
 * Turns the compact rows of the type table into full seed records. The table is keyed by category,
 * and each category supplies the engine type and wake class that its rows leave out. The list is
 * built once, when the module loads, in the table's own order.
 */
import type { AircraftCategory, AircraftSeed, EngineType, WakeCategory } from './aircraftType.ts';
import { TYPE_ROWS, type TypeRow } from './tables/types.ts';

/**
 * A new category must have an entry here before this compiles.
 */
const CATEGORY_TRAITS: Readonly<Record<AircraftCategory, { engineType: EngineType; icaoWake: WakeCategory }>> = {
  ga_piston: { engineType: 'piston', icaoWake: 'L' },
  turboprop_single: { engineType: 'turboprop', icaoWake: 'L' },
  turboprop: { engineType: 'turboprop', icaoWake: 'M' },
  regional_jet: { engineType: 'turbofan', icaoWake: 'M' },
  very_light_jet: { engineType: 'turbofan', icaoWake: 'L' },
  business_jet: { engineType: 'turbofan', icaoWake: 'M' },
  narrow: { engineType: 'turbofan', icaoWake: 'M' },
  wide: { engineType: 'turbofan', icaoWake: 'H' },
  supersonic: { engineType: 'turbojet', icaoWake: 'H' },
};

/** The one type in ICAO's "super" wake category. */
const SUPER_WAKE_CODE = 'A380';

/**
 * Wake class comes from the category except for one code: the A380 gets J, where other wide types
 * get H.
 */
function toSeed(category: AircraftCategory, row: TypeRow): AircraftSeed {
  // Columns are read by position, so this order and that of the next line must follow the row
  // type. Two swapped numbers would still compile.
  const [code, name, manufacturer, paxTypical, paxMax, rangeNm, cruiseSpeedKts, cruiseAltitudeFt, ...rest] = row;
  const [engineCount, simbriefType, minPilotLevel, typeRatingCost, purchasePrice, mtowKg, minRunwayM] = rest;
  const { engineType, icaoWake } = CATEGORY_TRAITS[category];
  return {
    code,
    name,
    manufacturer,
    category,
    paxTypical,
    paxMax,
    rangeNm,
    cruiseSpeedKts,
    cruiseAltitudeFt,
    engineType,
    engineCount,
    simbriefType,
    minPilotLevel,
    typeRatingCost,
    purchasePrice,
    mtowKg,
    icaoWake: code === SUPER_WAKE_CODE ? 'J' : icaoWake,
    minRunwayM,
  };
}

/** Every aircraft type of the world, as seeded into each career database. */
export const aircraftSeeds: readonly AircraftSeed[] = (Object.keys(TYPE_ROWS) as AircraftCategory[]).flatMap(
  (category) => TYPE_ROWS[category].map((row) => toSeed(category, row)),
);
