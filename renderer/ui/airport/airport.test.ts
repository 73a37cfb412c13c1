/*
 * Tests the runway layout, the longest runway and the frequency grouping as plain functions,
 * without rendering. The runway cases are variations of one base record. Expected positions follow
 * from the layout's centre at 110 and its reach of 86 to the farthest end, hence 24 and 196.
 */
import { expect, test } from 'vitest';
import type { Runway } from '#shared/geo/airport.ts';
import { groupFrequencies } from './frequencyGroups.ts';
import { layOutRunways, longestRunwayFt } from './runwayLayout.ts';

/**
 * 1500 metres in degrees. It serves for longitude too because the runways lie at or near the
 * equator, where both degrees are about equally long.
 */
const REACH_DEG = 1500 / 111_320;

/** Three kilometres from west to east along the equator. */
const RUNWAY: Runway = {
  id: 1,
  airportIcao: 'TEST',
  lengthFt: 9843,
  widthFt: 150,
  surface: null,
  closed: false,
  leId: '09',
  heId: null,
  leLatitude: 0,
  leLongitude: -REACH_DEG,
  heLatitude: 0,
  heLongitude: REACH_DEG,
  leElevationFt: null,
  heElevationFt: null,
  leHeadingDeg: null,
  heHeadingDeg: null,
};

const near = (x: number, y: number) => ({ x: expect.closeTo(x, 1), y: expect.closeTo(y, 1) });

test('a runway fills the diagram, with its labels beyond its thresholds', () => {
  // Lacks one coordinate, so it must neither be drawn nor count towards the mean width. The other
  // runway then gets the default 150 ft: 45.72 m × 86 / 1500 × 1.4 = 3.67. Had the 900 ft counted,
  // the stroke would be capped at 8.
  const unplaced = { ...RUNWAY, id: 2, heLatitude: null, widthFt: 900 };
  expect(layOutRunways([{ ...RUNWAY, widthFt: null }, unplaced])).toMatchObject([
    {
      low: near(24, 110),
      high: near(196, 110),
      strokeWidth: expect.closeTo(3.67, 2),
      labels: [
        { text: '09', at: near(16.17, 110) },
        { text: '-', at: near(203.83, 110) },
      ],
    },
  ]);
});

test('north is up, and ends that coincide stay at the centre', () => {
  const point = { ...RUNWAY, leLongitude: 0, heLongitude: 0 };
  expect(layOutRunways([{ ...point, heLatitude: REACH_DEG }])).toMatchObject([
    { low: near(110, 196), high: near(110, 24) },
  ]);
  // Extent and axis length are both 0 here and fall back to 1 as divisors, so no NaN arises. The
  // labels overlap but have no side to step to, and stay put.
  expect(layOutRunways([point])).toMatchObject([{ labels: [{ at: near(110, 110) }, { at: near(110, 110) }] }]);
});

test('the labels of close parallels step apart, each to its own side', () => {
  const parallel = (id: number, longitude: number, leId: string, heId: string): Runway => ({
    ...RUNWAY,
    id,
    leId,
    heId,
    leLongitude: longitude,
    heLongitude: longitude,
    heLatitude: 2 * REACH_DEG,
  });
  // The runways lie 8.6 units apart, at x 105.7 and 114.3, but three-letter labels need 19.2. Each
  // label moves 0.5 a pass, so 11 passes widen the gap to 19.6, which gives 100.2 and 119.8.
  const drawn = layOutRunways([parallel(1, 0, '36L', '18R'), parallel(2, REACH_DEG / 10, '36R', '18L')]);
  expect(drawn.map(({ labels }) => labels.map(({ at }) => at))).toEqual([
    [near(100.2, 203.83), near(100.2, 16.17)],
    [near(119.8, 203.83), near(119.8, 16.17)],
  ]);
});

test('the longest runway may be closed, and is unknown without any length', () => {
  expect(longestRunwayFt([RUNWAY, { ...RUNWAY, lengthFt: 12_000, closed: true }])).toBe(12_000);
  expect(longestRunwayFt([{ ...RUNWAY, lengthFt: null }])).toBeNull();
});

test('frequencies are grouped in runs, an unknown kind under its code', () => {
  // The two RMP rows are split by another type and so must stay two groups.
  const rows = ['TWR', 'TWR', 'RMP', 'OTHER', 'RMP'].map((type, id) => ({
    id,
    type,
    airportIcao: 'TEST',
    description: null,
    mhz: 118,
  }));
  expect(groupFrequencies(rows).map((group) => `${group.title} ${group.rows.length}`)).toEqual([
    'Tower 2',
    'RMP 1',
    'Other 1',
    'RMP 1',
  ]);
});
