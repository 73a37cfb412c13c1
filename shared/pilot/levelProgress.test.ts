/*
 * Checks progress within a level, including experience below its start, beyond its cost and at the
 * ceiling.
 */
import { expect, test } from 'vitest';
import { levelProgress } from './levelProgress.ts';
import { totalXpForLevel } from './levels.ts';

// Leaving level 5 costs 1,100, so 2,000 caps `percent` at 100 while `current` stays uncapped.
test.each([
  [5, 550, { current: 550, needed: 1100, percent: 50, atCeiling: false }],
  [5, -10, { current: 0, needed: 1100, percent: 0, atCeiling: false }],
  [5, 2000, { current: 2000, needed: 1100, percent: 100, atCeiling: false }],
  [30, 500, { current: 0, needed: 0, percent: 100, atCeiling: true }],
])('level %i with %i experience past its start', (level, past, progress) => {
  expect(levelProgress(level, totalXpForLevel(level) + past)).toEqual(progress);
});
