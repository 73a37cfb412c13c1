/*
 * Pins the range, the repeatability and the typed-input rules of tail numbers.
 */
import { expect, it } from 'vitest';
import { hash32 } from '#shared/random/hash.ts';
import { Rng } from '#shared/random/Rng.ts';
import { generateRegistration, validateRegistration } from './registration.ts';

it.each([
  ['US', 'NAAA', 'N99999'],
  ['nl', 'PH-AAA', 'PH-ZZZ'],
  ['GB', 'G-AAAA', 'G-ZZZZ'],
  ['RU', 'RA-00000', 'RA-99999'],
  ['JP', 'JAAAAA', 'JA9999'],
  ['XY', 'XX-AAA', 'XX-ZZZ'],
  [null, 'XX-AAA', 'XX-ZZZ'],
])('draws %s from %s to %s', (country, lowest, highest) => {
  // Draws of 0 and 1 pick both the shortest or longest suffix and the first or last character.
  // Mixed suffixes list letters before digits, hence NAAA and N99999.
  expect([0, 1].map((draw) => generateRegistration(country, () => draw))).toEqual([lowest, highest]);
});

it('derives the same registration from a seed every time', () => {
  const seeded = (country: string) => generateRegistration(country, new Rng(hash32('abc')).next);
  // Each country starts a fresh generator from the same seed, so a changed number or order of
  // draws would alter these strings.
  expect(['NL', 'US'].map(seeded)).toEqual(['PH-LXZ', 'NQ69NX']);
});

// The first broken rule wins: `-PH-ABC` also has two hyphens, but the position check comes
// earlier.
it.each([
  [' ph-abc ', null],
  ['N12345', null],
  ['  ', 'Tail number is required'],
  ['PH', 'Too short, need at least 3 characters'],
  ['PH-ABCDEFG', 'Too long, max 9 characters'],
  ['PH ABC', 'Only letters, digits, and a hyphen allowed'],
  ['-PH-ABC', 'Hyphen must sit between prefix and suffix'],
  ['PHABC-', 'Hyphen must sit between prefix and suffix'],
  ['A-B-C', 'Only one hyphen allowed'],
])('checks the typed tail number "%s"', (value, error) => {
  expect(validateRegistration(value)).toEqual({ valid: error === null, error });
});
