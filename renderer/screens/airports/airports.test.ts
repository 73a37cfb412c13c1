/*
 * Checks the directory's filtering and order, and the text of the sheet's figures, on made-up
 * airports.
 */
import { expect, test } from 'vitest';
import { sampleAirport } from '#renderer/features/worldLists/testing/sampleWorld.ts';
import { listAirports } from './airportDirectory.ts';
import { formatHeadings, sheetFigures } from './sheetFigures.ts';

/**
 * The ranks of the first three run against their codes (EHAA 2, EHBB 1, EHCC 0), so a sort by code
 * alone would fail the cases below.
 */
const AIRPORTS = [
  sampleAirport('EHAA', { type: 'small', scheduled: false, iata: 'TEX' }),
  sampleAirport('EHBB', { type: 'small', city: 'Texel' }),
  sampleAirport('EHCC'),
  sampleAirport('RJDD', { country: 'JP' }),
];

// "TEX" hits one airport by IATA code and another by city. "japan" finds nothing, as the search
// doesn't cover country names.
test.each([
  [{ search: '  ' }, 'EHCC RJDD'],
  [{ region: 'europe' }, 'EHCC EHBB EHAA'],
  [{ size: 'small' }, 'EHBB EHAA'],
  [{ search: 'TEX' }, 'EHBB EHAA'],
  [{ search: 'japan' }, ''],
] as const)('the directory asked for %j lists "%s"', (query, expected) => {
  const listed = listAirports(AIRPORTS, { search: '', size: 'all', region: 'all', ...query });
  expect(listed.map(({ icao }) => icao).join(' ')).toBe(expected);
});

test('the sheet writes what it knows and a dash for the rest', () => {
  const field = sampleAirport('EHAA', { latitude: 20, longitude: 1.8, elevationFt: 0 });
  const values = (from: typeof field) => sheetFigures(field, [], from).map(({ value }) => value);
  // An elevation of 0 is a real figure and stays "0 ft", while the lack of runways gives a dash.
  expect(values(sampleAirport('HERE'))).toEqual(['0 ft', '-', '0 open', '20.00, 1.80', '1,205 nm · 005°']);
  // Measured from the field itself, the last figure, "FROM YOU", is a dash.
  expect(values(field).at(-1)).toBe('-');
  expect(formatHeadings({ leHeadingDeg: 44.6, heHeadingDeg: null })).toBe('45° / -');
  expect(formatHeadings({ leHeadingDeg: null, heHeadingDeg: null })).toBe('-');
});
