/*
 * Exercises the route rules from the whole verdict down to its parts: whether an aircraft may fly
 * a sector, which region a country belongs to, when a sector crosses an ocean, and which sector
 * lengths fall to a type within its fleet. Many verdict cases break two rules at once, so they fix
 * the order of the checks as well as their limits. The mission band cases build a small fleet and
 * a plain list of distances, from which the expected bounds can be worked out by hand.
 */
import { describe, expect, it } from 'vitest';
import { WORLD_TYPES_BY_CODE, worldType } from '#shared/aircraft/testing/worldTypes.ts';
import type { AirportType } from './airport.ts';
import { missionBandFor } from './missionBand.ts';
import { canOperate } from './suitability.ts';
import { crossesOcean, worldRegionForCountry } from './worldRegion.ts';

const field = (country: string, type: AirportType = 'large', icao = 'LONG') => ({ icao, type, country });
/**
 * An airport not listed here, such as NONE, has no known runway length.
 */
const RUNWAYS_M: Record<string, number> = { LONG: 4000, STUB: 1000 };

describe('canOperate', () => {
  const band = { minNm: 100, maxNm: 900, smallestClass: false };

  // Each row changes only what it names in a sector between two large airports with long runways.
  // Limits are tested on both sides where possible: 544 NM fits the C172 and 545 does not.
  it.each<[string, string, number, Partial<Parameters<typeof canOperate>[0]>, string]>([
    ['exactly the practical range', 'C172', 544, {}, 'fits'],
    ['a mile beyond it', 'C172', 545, {}, 'range'],
    ['range before the ocean', 'A19N', 3500, { arr: field('US') }, 'range'],
    ['an ocean, even in physical rigour', 'A19N', 2600, { arr: field('US'), rigour: 'physical' }, 'oceanic'],
    ['an ocean and the ceiling in a long-range narrow-body', 'A321LR', 3200, { arr: field('US') }, 'fits'],
    ['the ceiling', 'A19N', 2701, {}, 'sector_ceiling'],
    ['the ceiling in physical rigour', 'A19N', 2701, { rigour: 'physical' }, 'fits'],
    ['the band before the ceiling', 'A19N', 2701, { missionBand: band }, 'mission_band'],
    ['a band without an upper bound', 'A19N', 2000, { missionBand: { ...band, maxNm: null } }, 'fits'],
    ['a wide-body shuttle between large airports', 'A306', 200, {}, 'fits'],
    ['that shuttle when the fleet has smaller types', 'A306', 200, { missionBand: band }, 'sector_floor'],
    ['that shuttle to a medium airport', 'A306', 200, { arr: field('DE', 'medium') }, 'sector_floor'],
    ['field size before the runway', 'A19N', 300, { dep: field('NL', 'small', 'STUB') }, 'field_size'],
    [
      'the departure before the arrival',
      'A19N',
      300,
      { dep: field('NL', 'large', 'STUB'), arr: field('DE', 'small') },
      'runway',
    ],
    ['a short runway at the arrival', 'A19N', 300, { arr: field('DE', 'large', 'STUB') }, 'runway'],
    ['an airport without runway data', 'CONC', 900, { arr: field('DE', 'medium', 'NONE') }, 'fits'],
  ])('judges %s', (_, code, distanceNm, changes, expected) => {
    const longestRunwayM = (icao: string) => RUNWAYS_M[icao] ?? null;
    const sector = { aircraft: worldType(code), dep: field('NL'), arr: field('DE'), distanceNm, longestRunwayM };
    // The changes are spread last so that they win. A row that leaves out the rigour or the band
    // gets the defaults of `sectorFit`.
    const verdict = canOperate({ ...sector, ...changes });
    expect(verdict.ok ? 'fits' : verdict.reason).toBe(expected);
  });
});

describe('world regions', () => {
  it('looks a country up whatever its case', () => {
    expect(['gb', 'MX', 'AE', 'GL', '', null].map(worldRegionForCountry)).toEqual([
      'europe',
      'latin_america',
      'middle_east',
      null,
      null,
      null,
    ]);
  });

  // The pair at 1499 and 1500 shows that the minimum distance itself counts as oceanic. GL has no
  // region, so it crosses nothing at any distance.
  it.each([
    ['GB', 'US', 1499, false],
    ['GB', 'US', 1500, true],
    ['BR', 'ZA', 4000, true],
    ['US', 'BR', 3000, false],
    ['DE', 'AU', 8000, false],
    ['GL', 'US', 2000, false],
  ])('%s to %s over %i NM crosses an ocean: %s', (from, to, nm, expected) => {
    // Asked in both directions, since the answer must not depend on which end is the departure.
    expect([crossesOcean(field(from), field(to), nm), crossesOcean(field(to), field(from), nm)]).toEqual([
      expected,
      expected,
    ]);
  });
});

describe('missionBandFor', () => {
  // Runs from 1000 down to 0, so the code has to sort it. Once sorted, index 35 holds 350, which
  // makes each index a percentage.
  const sectors = Array.from({ length: 101 }, (_, i) => 1000 - i * 10);
  const bandOf = (code: string, counts: Record<string, number>, lengths = sectors) => {
    const fleet = Object.entries(counts).map(([aircraftCode, count]) => ({ aircraftCode, count }));
    return missionBandFor(worldType(code), fleet, WORLD_TYPES_BY_CODE, lengths);
  };

  it('shares the network out by fleet strength, with an overlap', () => {
    // The E190 holds 10 of 40 aircraft, a share of 0.25. The overlap of 0.10 widens that to 0.35
    // for its maximum and lowers the next tier's minimum to 0.15, hence 350 and 150. The B738 and
    // A320 share a tier.
    const fleet = { B738: 20, E190: 10, A320: 10 };
    expect(bandOf('E190', fleet)).toEqual({ minNm: 0, maxNm: 350, smallestClass: true });
    expect(bandOf('B738', fleet)).toEqual({ minNm: 150, maxNm: null, smallestClass: false });
  });

  it('gives none when there is nothing to share out', () => {
    expect(bandOf('B738', { B738: 30, E190: 10 }, [])).toBeNull();
    // The unknown type is not counted, which leaves 7 aircraft, too few to share out.
    expect(bandOf('B738', { B738: 4, E190: 3, UNKNOWN: 9 })).toBeNull();
    // An entry with a count of 0 adds no tier, so only one remains.
    expect(bandOf('B738', { B738: 30, A320: 10, E190: 0 })).toBeNull();
    expect(bandOf('A380', { B738: 30, E190: 10 })).toBeNull();
  });
});
