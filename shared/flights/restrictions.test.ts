/*
 * Pins down the chance thresholds, the draw order and the flap limits of the flight restrictions.
 * Scripted random values replace real chance, so each roll has one known outcome.
 */
import { expect, it } from 'vitest';
import { checkrideRestrictions, flapsBeyondRestriction, rollFlightRestrictions } from './restrictions.ts';

/**
 * Hands out the values in order, then 1, which is below no chance and so restricts nothing.
 */
function draws(...values: number[]): () => number {
  return () => values.shift() ?? 1;
}

it('rolls flaps and then the APU, for airliners on airline flights only', () => {
  const none = { apuRestricted: false, flapsRestricted: false, flapsMaxIndex: 0 };
  const narrow = { category: 'narrow' } as const;
  // Flaps draw first: 0.059 is under 0.06 and restricts, while 0.08 is not under 0.08, so the APU
  // stays free. Swapped draws would restrict the APU instead.
  expect(rollFlightRestrictions(narrow, true, draws(0.059, 0.08))).toEqual({
    ...none,
    flapsRestricted: true,
    flapsMaxIndex: 3,
  });
  expect(rollFlightRestrictions(narrow, true, draws(0.06, 0.079))).toEqual({ ...none, apuRestricted: true });
  expect(rollFlightRestrictions(narrow, false, draws(0, 0))).toEqual(none);
  expect(rollFlightRestrictions({ category: 'turboprop' }, true, draws(0, 0))).toEqual(none);
});

it('restricts the APU on a check ride when the type has one', () => {
  expect(checkrideRestrictions({ category: 'turboprop' }).apuRestricted).toBe(true);
  expect(checkrideRestrictions({ category: 'turboprop_single' }).apuRestricted).toBe(false);
});

// With 5 notches only index 4 breaches; with 9, position 5 passes although it exceeds 3. A count
// of 1 or null falls back to the maximum index, so 4 breaches and 3 does not.
it.each([
  [4, 5, true],
  [3, 5, false],
  [5, 9, false],
  [4, 1, true],
  [3, null, false],
  [null, 5, false],
])('flap position %s of %s notches breaches: %s', (flapsPosition, handlePositions, breach) => {
  expect(flapsBeyondRestriction({ flapsPosition, handlePositions, flapsMaxIndex: 3 })).toBe(breach);
});
