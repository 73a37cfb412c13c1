/*
 * Probes the banding functions at and beside their edges.
 */
import { expect, it } from 'vitest';
import { distanceBand, fleetBand, flightCountBucket, hoursBand, moneyBand, scoreBand } from './bands.ts';

it('puts a figure on a boundary into the right band', () => {
  expect([0, 5, 6, 50, 51].map(flightCountBucket)).toEqual(['0', '1-5', '6-10', '26-50', '51+']);
  expect([299, 300, 1_500].map(distanceBand)).toEqual(['short', 'medium', 'long']);
  // The score is clamped first, so -3 gives 0 and 120 gives 100, while 99.9 is floored to 90.
  expect([-3, 99.9, 120].map(scoreBand)).toEqual([0, 90, 100]);
  expect([-1, 0, 1_000_000].map(moneyBand)).toEqual(['overdrawn', '0-10k', '1m+']);
  expect([9.9, 10, 1_000].map(hoursBand)).toEqual(['0-10', '10-50', '1000+']);
  expect([0, 1, 3, 4].map(fleetBand)).toEqual(['0', '1', '2-3', '4+']);
});
