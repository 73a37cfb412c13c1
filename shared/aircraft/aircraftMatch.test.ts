import { expect, it } from 'vitest';
import { aircraftMatch } from './aircraftMatch.ts';
import { WORLD_TYPES, worldType } from './testing/worldTypes.ts';

it.each([
  ['Airliner 737-800 house livery', null, 'match', 'B738'],
  ['b739 winglets', null, 'match', 'B739'],
  ['Airbus A321', 'XXXX', 'mismatch', 'A321'],
  ['Boeing 737-800', ' a320 ', 'mismatch', 'A320'],
  ['PC6', null, 'unknown', null],
  ['---', null, 'unknown', null],
  [null, null, 'unknown', null],
])('takes "%s" (code %s) in place of a 737-800 for a %s', (title, icaoCode, verdict, sawCode) => {
  expect(aircraftMatch(title, worldType('B738'), WORLD_TYPES, icaoCode)).toEqual({ verdict, sawCode });
});
