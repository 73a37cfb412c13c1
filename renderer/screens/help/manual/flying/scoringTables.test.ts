/*
 * Pins the two tables computed from the shared scoring rules, so a change to those rules fails
 * here until the expected rows are updated with it.
 */
import { expect, test } from 'vitest';
import { LANDING_BANDS, REPUTATION_BANDS } from './scoringTables.ts';

// The ranges run from 1 to 100, leaving out 0, and use a true minus sign instead of a hyphen.
test('the standing table covers every marked score, without gap or overlap', () => {
  expect(REPUTATION_BANDS).toEqual([
    ['95 to 100', '+3'],
    ['85 to 94', '+2'],
    ['75 to 84', '+1'],
    ['65 to 74', '0'],
    ['55 to 64', '−1'],
    ['45 to 54', '−2'],
    ['1 to 44', '−3'],
  ]);
});

test('each landing band carries the verdict and score of its own rates', () => {
  expect(LANDING_BANDS).toEqual([
    ['−100 to 0 fpm', 'Greaser', '85'],
    ['−200 to −100', 'Perfect', '100'],
    ['−300 to −200', 'Firm', '90'],
    ['−450 to −300', 'Firm', '70'],
    ['−600 to −450', 'Hard', '45'],
    ['−800 to −600', 'Heavy', '20'],
    ['Beyond −800', 'Crash', '0'],
    ['Climbing, from +50', 'Floating', '60'],
  ]);
});
