/*
 * Pins the exact bars of one seed, so any change to the hash or generator shows up here.
 */
import { expect, test } from 'vitest';
import { barcodePattern } from './barcodePattern.ts';

test('a seed always gives the same bars, beginning and ending in ink', () => {
  const { bars, total } = barcodePattern('abc');
  const spans = bars.map(({ x, w }) => `${x}+${w}`);
  // 48 even modules and the last, odd one make 49 bars, so the final two touch at 249.
  expect([bars.length, total]).toEqual([49, 250]);
  expect([...spans.slice(0, 4), ...spans.slice(-2)]).toEqual(['0+3', '6+1', '11+3', '16+4', '245+4', '249+1']);
});
