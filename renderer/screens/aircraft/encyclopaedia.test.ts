/*
 * Checks the aircraft tables against the shared world data, then the wording of the cells and the
 * choice of family built on them. The table tests collect the types that break a rule and compare
 * their codes with a list of accepted exceptions, so a failure names the types at fault. The gap
 * test runs every section's builder over every world type, which makes a newly missing figure show
 * up too.
 */
import { describe, expect, it } from 'vitest';
import { formatCurrency } from '#renderer/format/numbers.ts';
import { formatDistance, formatWeight } from '#renderer/format/units.ts';
import { resolveAircraftFamilies } from '#shared/aircraft/families.ts';
import { findFamilyProduction } from '#shared/aircraft/manufacturers.ts';
import { WORLD_TYPES, WORLD_TYPES_BY_CODE, worldType } from '#shared/aircraft/testing/worldTypes.ts';
import { findAircraftSpecs } from './aircraftSpecs.ts';
import { SECTIONS } from './detail/sections.ts';
import { specCells } from './detail/specCells.ts';
import { searchFamilies, selectFamily } from './familySearch.ts';
import { PRODUCTION } from './tables/production.ts';
import { SPECS } from './tables/specs.ts';

const format = { currency: formatCurrency, distance: formatDistance, weight: formatWeight };

describe('the tables of figures', () => {
  it('name the types of the world data and no other', () => {
    // A type needs an entry in at least one of the two tables, not in both.
    expect(new Set([...Object.keys(SPECS), ...Object.keys(PRODUCTION)])).toEqual(new Set(WORLD_TYPES_BY_CODE.keys()));
    // The lookup is case-sensitive, and "constructor" guards against finding a property that plain
    // objects inherit.
    expect(['b738', 'constructor'].map(findAircraftSpecs)).toEqual([null, null]);
  });

  it('never count more of a type than of its family, but for the G600, whose family figure is for planning', () => {
    // Figures are stored as text with a thousands comma, so "1,234" becomes 1234. A missing or
    // non-numeric one becomes NaN, which is greater than nothing and so never counts as
    // outnumbering.
    const built = (code: string) => Number(PRODUCTION[code]?.[0]?.replace(',', ''));
    const outnumbering = WORLD_TYPES.filter(
      ({ code }) => built(code) > (findFamilyProduction(code)?.count ?? Infinity),
    );
    expect(outnumbering.map(({ code }) => code)).toEqual(['GA6C']);
  });

  it('never put a ceiling below the cruise, or service before the first flight', () => {
    // The defaults let a missing figure pass: an unknown ceiling is above any cruise, and an
    // unknown first flight or introduction contradicts no year.
    const contradictory = WORLD_TYPES.filter(({ code, cruiseAltitudeFt }) => {
      const {
        serviceCeilingFt = Infinity,
        firstFlightYear = 0,
        introducedYear = Infinity,
      } = findAircraftSpecs(code) ?? {};
      return serviceCeilingFt < cruiseAltitudeFt || introducedYear < firstFlightYear;
    });
    expect(contradictory.map(({ code }) => code)).toEqual([]);
  });
});

describe('the figures of a type', () => {
  it('are missing only where they are not on record', () => {
    // Complete types yield an empty array and vanish in the flattening, so the expected object
    // holds only types with gaps. Their labels come in section order, then cell order.
    const gaps = WORLD_TYPES.flatMap((type) => {
      const missing = SECTIONS.flatMap(({ key }) => specCells(key, type, format)).filter(({ value }) => value === null);
      return missing.length > 0 ? [[type.code, missing.map(({ label }) => label)]] : [];
    });
    expect(Object.fromEntries(gaps)).toEqual({
      B3XM: ['Introduction'],
      DA50: ['Built'],
      GA6C: ['First flight', 'Introduction', 'Length', 'Wingspan', 'Height', 'Ceiling'],
      TBR: ['Built', 'Status', 'Ceiling'],
    });
  });

  it.each([
    ['AT43', 'power', { label: 'Power', value: '2,913 kW', note: 'all engines' }],
    ['GA6C', 'power', { label: 'Type', value: 'Turbofan', note: null }],
    ['CONC', 'performance', { label: 'Cruise', value: '1,160 kt', note: 'FL600' }],
    ['C172', 'performance', { label: 'MMO', value: 'n/a', note: 'published as VMO' }],
    ['C172', 'capacity', { label: 'Water', value: '0 L', note: 'no galley' }],
    ['A35KULR', 'production', { label: 'Built', value: '0', note: null }],
  ] as const)('word the %s under %s', (code, section, cell) => {
    // Label, value and note must all match in one cell; the rest of the section is not looked at.
    expect(specCells(section, worldType(code), format)).toContainEqual(cell);
  });
});

it('lets the detail follow the search only until a family is chosen or linked', () => {
  const families = resolveAircraftFamilies(WORLD_TYPES);
  const listed = searchFamilies(families, '  CONC ');
  const shown = (familyId: string | null, openingCode: string | null) =>
    selectFamily(families, listed, { familyId, openingCode })?.members.map(({ code }) => code);
  // Members are compared by identity, so this relies on the families holding the same objects that
  // worldType returns. Were no family found, the null id would let B738 decide and the B744 check
  // below would fail.
  const jumboId = families.find(({ members }) => members.includes(worldType('B744')))?.id ?? null;

  // An opening code that no family has leaves the search to decide. A known one wins although the
  // search hides it, a clicked family wins over both, and with nothing listed the first family
  // shows.
  expect(shown(null, 'NONE')).toEqual(['CONC']);
  expect(shown(null, 'B738')).toContain('B738');
  expect(shown(jumboId, 'B738')).toContain('B744');
  expect(selectFamily(families, [], { familyId: null, openingCode: null })).toBe(families[0]);
});
