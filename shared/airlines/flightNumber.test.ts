/*
 * Checks the conversion to ICAO form row by row, including input that is blank, digits alone, or
 * letters alone, where stripping would leave nothing.
 */
import { expect, it } from 'vitest';
import { toIcaoFlightNumber } from './flightNumber.ts';

it.each([
  [' kl1007 ', 'KL', 'KLM', 'KLM1007'],
  ['KLM45', 'KL', 'KLM', 'KLM45'],
  ['AF100', 'KL', 'KLM', 'KLM100'],
  ['123', null, 'KLM', 'KLM123'],
  ['KL', 'KL', 'KLM', 'KLM'],
  ['XY', 'KL', 'KLM', 'KLMXY'],
  ['U28012', 'U2', 'EZY', 'EZY8012'],
  [' ', 'KL', 'KLM', ''],
])('"%s" of %s/%s is "%s"', (fl, iata, icao, expected) => {
  expect(toIcaoFlightNumber(fl, iata, icao)).toBe(expected);
});
