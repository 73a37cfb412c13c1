/*
 * Pins the pay derived from airline and pilot levels, and the rounding of earnings.
 */
import { expect, it } from 'vitest';
import { computeCompensation, flightEarnings, legEarnings } from './compensation.ts';

it.each([
  [0, 0, 75, 0.2, 200],
  [1, 5, 99, 0.26, 200],
  [5, 10, 284, 0.75, 440],
  [13, 15, 731, 1.92, 920],
])('an airline of level %i pays a pilot of level %i', (minPilotLevel, level, hourlyRate, ratePerNm, landingBonus) => {
  expect(computeCompensation({ minPilotLevel }, { level })).toMatchObject({ hourlyRate, ratePerNm, landingBonus });
});

it('adds the landing bonus once to a leg or a flight', () => {
  // Level 1 leaves both factors at 1: 500 × 0.20 + 200 = 300, and 75 × 1.5 + 200 = 312.5, rounded
  // to 313.
  const pay = computeCompensation({ minPilotLevel: 1 }, { level: 1 });
  expect([legEarnings(pay, 500), flightEarnings(pay, 1.5)]).toEqual([300, 313]);
});
