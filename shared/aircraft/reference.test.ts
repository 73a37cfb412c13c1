/*
 * Checks the hand-kept aircraft tables against each other, then the figures derived from them. The
 * first block runs over every world type and also looks the other way, for table entries that no
 * type uses. The later blocks pin known results for a few types and the fallbacks for codes or
 * names that have no exact match. Adding a type therefore usually means touching several tables
 * before these tests pass.
 */
import { assert, describe, expect, it } from 'vitest';
import type { AircraftType } from './aircraftType.ts';
import { findFamilyProduction, findManufacturer, findManufacturerWorkforce } from './manufacturers.ts';
import {
  type AircraftReference,
  cabinSplit,
  findAircraftReference,
  flightCrewSize,
  fuelCapacityKg,
  ratingToWeight,
} from './reference.ts';
import { FAMILY_MAP } from './tables/families.ts';
import { MANUFACTURERS } from './tables/manufacturers.ts';
import { FAMILY_PRODUCTION } from './tables/production.ts';
import { WORLD_TYPES, WORLD_TYPES_BY_CODE, worldType } from './testing/worldTypes.ts';
import { TIER_DISPLAY_ORDER, tierForAircraft } from './tiers.ts';

/**
 * Throws for a missing row, so a type without reference figures fails with its code in the message
 * and the callers get a non-null row.
 */
function referenceOf(code: string): AircraftReference {
  const row = findAircraftReference(code);
  assert(row, `${code} has no reference row`);
  return row;
}

describe('the aircraft tables', () => {
  const allBusiness = ['very_light_jet', 'business_jet', 'supersonic'];
  const isJet = (type: AircraftType) => type.engineType === 'turbofan' || type.engineType === 'turbojet';

  // Rows that compare two conditions with `===` hold in both directions. A level 1 type must cost
  // nothing to rate, and a type that costs nothing must be level 1.
  it.each<[string, (type: AircraftType, row: AircraftReference) => boolean]>([
    [
      'has a maker with a workforce',
      ({ manufacturer }) => !!findManufacturer(manufacturer) && !!findManufacturerWorkforce(manufacturer),
    ],
    ['has a production record', ({ code }) => findFamilyProduction(code) !== null],
    ['seats its usual load', (type) => type.paxTypical <= type.paxMax],
    ['splits exactly that load into cabins', (type, row) => row.businessSeats + row.economySeats === type.paxTypical],
    [
      'is all business only as a private jet or Concorde',
      (type, row) => (row.economySeats === 0) === allBusiness.includes(type.category),
    ],
    ['is free to rate only at level 1', (type) => (type.typeRatingCost === 0) === (type.minPilotLevel === 1)],
    [
      'has round prices and runways',
      (type) => type.typeRatingCost % 1000 === 0 && type.purchasePrice % 10_000 === 0 && type.minRunwayM % 10 === 0,
    ],
    ['has a cabin that fits in its fuselage', (_, row) => row.cabinWidthM < row.fuselageWidthM],
    ['is rated in thrust only as a jet', (type, row) => (row.ratingUnit === 'kN') === isJet(type)],
    ['has a Mach limit as a jet', (type, row) => !isJet(type) || row.mmo !== null],
    ['carries water unless it is a piston', (type, row) => (row.waterL === 0) === (type.category === 'ga_piston')],
    ['can lift its fuel', (type, row) => fuelCapacityKg(row, type.engineType) < type.mtowKg * 0.55],
    ['can lift its payload', (type, row) => row.cargoKg < type.mtowKg * 0.42],
    [
      'has a believable engine',
      (type, row) => {
        const { value } = ratingToWeight(row, type.engineCount, type.mtowKg);
        // The two bands are in different units: thrust to weight for jets, kW per kg for
        // propellers. Concorde's 0.3677 and the C172's 0.1071 each fit their own band.
        return isJet(type) ? value > 0.2 && value < 0.45 : value > 0.09 && value < 0.28;
      },
    ],
  ])('every type %s', (_, holds) => {
    // Collects the codes that break the rule instead of stopping at the first, so one failure
    // lists every offender.
    expect(WORLD_TYPES.filter((type) => !holds(type, referenceOf(type.code))).map(({ code }) => code)).toEqual([]);
  });

  it('fills every tier with distinct codes', () => {
    const types = [...WORLD_TYPES_BY_CODE.values()];
    // A map keeps one entry per key, so a repeated code would make it shorter than the list.
    expect(types).toHaveLength(WORLD_TYPES.length);
    const perTier = TIER_DISPLAY_ORDER.map((tier) => types.filter((type) => tierForAircraft(type) === tier).length);
    expect(perTier).toEqual([23, 11, 28, 20, 24, 26, 20, 11, 1]);
  });

  it('holds nothing that no type refers to', () => {
    const familyCodes = FAMILY_MAP.flatMap(({ codes }) => codes);
    // Keeps a code that no type has, and also the second and later places of a repeated one, since
    // `indexOf` finds the first place.
    expect(familyCodes.filter((code, i) => !WORLD_TYPES_BY_CODE.has(code) || familyCodes.indexOf(code) !== i)).toEqual(
      [],
    );
    // Comparing sets works both ways: it catches a maker without types as well as a type whose
    // maker has no entry.
    expect(new Set(MANUFACTURERS.map(({ name }) => name))).toEqual(
      new Set(WORLD_TYPES.map((type) => type.manufacturer)),
    );
    expect(new Set(Object.keys(FAMILY_PRODUCTION))).toEqual(
      new Set(WORLD_TYPES.map(({ code }) => referenceOf(code).familyKey)),
    );
  });
});

describe('derived figures', () => {
  it.each([
    ['B738', 0.2778, 'ratio', 20_818],
    ['CONC', 0.3677, 'ratio', 95_424],
    ['C172', 0.1071, 'kW/kg', 153],
    ['PC12', 0.1888, 'kW/kg', 1218],
  ])('converts the %s', (code, value, unit, fuelKg) => {
    const { engineCount, engineType, mtowKg } = worldType(code);
    // The ratio may differ slightly beyond the fourth decimal, but the fuel mass below must match
    // exactly.
    expect(ratingToWeight(referenceOf(code), engineCount, mtowKg)).toEqual({ value: expect.closeTo(value, 4), unit });
    expect(fuelCapacityKg(referenceOf(code), engineType)).toBe(fuelKg);
  });

  it.each([
    ['B738', 2, 20, 142],
    ['B744', 2, 64, 352],
    ['A380', 2, 84, 471],
    ['CONC', 3, 100, 0],
    ['C25C', 1, 8, 0],
  ])('crews and seats the %s', (code, crew, businessSeats, economySeats) => {
    expect(flightCrewSize(worldType(code))).toBe(crew);
    expect(cabinSplit(worldType(code))).toEqual({ businessSeats, economySeats });
  });

  it('falls back when the reference does not know a type or no longer matches it', () => {
    // Codes match by exact case, so `b738` misses the B738 row with its crew of 2, and the
    // category decides.
    expect(flightCrewSize({ code: 'b738', category: 'very_light_jet' })).toBe(1);
    expect(flightCrewSize({ code: 'ZZZZ', category: 'narrow' })).toBe(2);
    // The reference splits 162 seats, 20 and 142. With 170 that split no longer adds up, so all
    // seats become economy.
    expect(cabinSplit({ code: 'B738', paxTypical: 170 })).toEqual({ businessSeats: 0, economySeats: 170 });
    expect([findFamilyProduction('ZZZZ'), findManufacturer('boeing')]).toEqual([null, null]);
  });

  it('counts production by family, across makers', () => {
    // A35KULR is in no type-rating family, yet it has a production count, because the two kinds of
    // family are separate.
    expect(['B712', 'TBR', 'A35KULR'].map((code) => findFamilyProduction(code)?.count)).toEqual([2439, 1294, 1595]);
  });
});
