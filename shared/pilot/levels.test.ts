/*
 * Pins the experience curve in both directions, from level to total and back.
 */
import { expect, it } from 'vitest';
import { levelFromXp, MAX_LEVEL, totalXpForLevel, xpForNextLevel } from './levels.ts';

it('follows the curve and holds at both of its ends', () => {
  expect([0, 1, 2, 12, 20, 30, 31].map(totalXpForLevel)).toEqual([0, 0, 100, 37_850, 198_350, 488_350, 488_350]);
  // Level 0 costs nothing because levels 0 and 1 both clamp to a total of 0.
  expect([0, 1, 12, 29, 30].map(xpForNextLevel)).toEqual([0, 100, 17_000, 33_500, 0]);
  expect([-5, 0, 1e9].map(levelFromXp)).toEqual([1, 1, MAX_LEVEL]);
});

it('reaches each level at exactly its total', () => {
  for (let level = 2; level <= MAX_LEVEL; level++) {
    const total = totalXpForLevel(level);
    // One point short must still give the level below, so thresholds are inclusive.
    expect([levelFromXp(total - 1), levelFromXp(total)]).toEqual([level - 1, level]);
  }
});
