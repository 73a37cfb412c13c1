/*
 * Pins the band edges where the tone changes, 70 and 45, and the clamping of values outside 0 to
 * 100.
 */
import { expect, it } from 'vitest';
import { reputationGrade } from './reputationGrade.ts';

it.each([
  [130, 'A+', 'success'],
  [70, 'A−', 'success'],
  [69, 'B+', 'warning'],
  [45, 'B−', 'warning'],
  [44, 'C+', 'danger'],
  [-5, 'D', 'danger'],
])('grades a reputation of %i as %s', (reputation, label, tone) => {
  expect(reputationGrade(reputation)).toEqual({ label, letter: label[0], tone });
});
