/*
 * Checks how a simulator's title and ICAO code are resolved to a catalogue type and compared with
 * the filed one. The cases run against the whole world catalogue, so a new type whose name turns
 * up in one of these titles can change a result.
 */
import { expect, it } from 'vitest';
import { aircraftMatch } from './aircraftMatch.ts';
import { designatorForCode } from './designators.ts';
import { WORLD_TYPES, worldType } from './testing/worldTypes.ts';

// An unknown code such as XXXX falls back to the title, while a known one wins over it: E75S means
// the E175 even beside "Praetor". PC6 stays unknown because title tokens need four characters.
it.each([
  ['Airliner 737-800 house livery', null, 'match', 'B738'],
  ['b739 winglets', null, 'match', 'B739'],
  ['Airbus A321', 'XXXX', 'mismatch', 'A321'],
  ['Boeing 737-800', ' a320 ', 'mismatch', 'A320'],
  ['Praetor', 'E75S', 'mismatch', 'E175'],
  ['Regional E75S', null, 'mismatch', 'E175'],
  ['Cessna Skyhawk on floats', null, 'mismatch', 'C172'],
  ['Black Square Caravan', null, 'mismatch', 'C208'],
  ['Microsoft Vision Jet Family Seating', null, 'mismatch', 'SF50'],
  ['Beechcraft Bonanza Private Charter', null, 'mismatch', 'BE36'],
  ['Beechcraft King Air', null, 'mismatch', 'B350'],
  ['Beechcraft King Air 200', null, 'mismatch', 'BE20'],
  ['Bush plane', 'KODI', 'mismatch', 'KODIAK'],
  ['PC6', null, 'unknown', null],
  ['---', null, 'unknown', null],
  [null, null, 'unknown', null],
])('takes "%s" (code %s) in place of a 737-800 for a %s', (title, icaoCode, verdict, sawCode) => {
  expect(aircraftMatch(title, worldType('B738'), WORLD_TYPES, icaoCode)).toEqual({ verdict, sawCode });
});

// The two have separate codes, so equality alone would not match them.
it('takes the plain A350-1000 for its long-range variant', () => {
  expect(aircraftMatch('A350-1000', worldType('A35KULR'), WORLD_TYPES).verdict).toBe('match');
});

// With no title, only the code can identify the type, so each designator must lead back to the
// code it came from.
it('knows every type by the designator that a simulator reports for it', () => {
  const seen = WORLD_TYPES.map((type) => aircraftMatch(null, type, WORLD_TYPES, designatorForCode(type.code)).sawCode);
  expect(seen).toEqual(WORLD_TYPES.map(({ code }) => code));
});
