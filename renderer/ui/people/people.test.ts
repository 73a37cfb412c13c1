/*
 * Checks the words made from pilot levels on two ladders and the initials made from names,
 * comparing whole strings.
 */
import { expect, test } from 'vitest';
import { insigniaForLevel } from '#shared/pilot/ranks.ts';
import { crewInitials } from './initials.ts';
import { insigniaLabel } from './insigniaLabel.ts';

test.each([
  [0, 'charter', 'Student Pilot, a thin bar'],
  [6, 'charter', 'Commercial Pilot, one bar and a thin bar'],
  [26, 'airline', 'Training Captain, four bars, a command wing and 1 star'],
  [30, 'airline', 'Chief Pilot, four bars, a command wing and 2 stars'],
] as const)('the insignia of level %i on the %s ladder is put into words', (level, ladder, label) => {
  expect(insigniaLabel(insigniaForLevel(level, ladder))).toBe(label);
});

// The doubled and leading spaces split into empty words, which yield no letter, so ' Jean-Luc
// Roux' still gives JR.
test('initials come from the first two words', () => {
  expect(['Anna de Vries', ' Jean-Luc  Roux', 'Sukarno', ''].map(crewInitials)).toEqual(['AD', 'JR', 'S', '']);
});
