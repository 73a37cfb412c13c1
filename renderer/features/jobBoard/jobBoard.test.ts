/*
 * Pins down the wording and availability of the main button, and the boundaries at which a
 * deadline changes colour.
 */
import { expect, it } from 'vitest';
import { DAY_MS } from '#shared/math/durations.ts';
import { type JobStanding, mainAction } from './mainAction.ts';
import { urgencyClass } from './urgencyClass.ts';

/**
 * The baseline is a roster leg that is ready to fly; each row below overrides only the fields it
 * is about.
 */
const NEXT_LEG: JobStanding = { mode: 'airline', hasActiveFlight: false, isNextLeg: true, legStatus: 'pending' };

// The fourth row fixes the precedence: a held flight outranks a completed leg. The first shows
// that expiry does not block a roster leg, the last that it does block a charter.
it.each<[Partial<JobStanding>, boolean, string, boolean]>([
  [{}, true, 'Begin flight →', false],
  [{ isNextLeg: false }, false, 'Fly previous leg first', true],
  [{ isNextLeg: false, legStatus: 'completed' }, false, 'Already flown', true],
  [{ isNextLeg: false, legStatus: 'completed', hasActiveFlight: true }, false, 'On a flight', true],
  [{ legStatus: 'active' }, false, 'In progress', false],
  [{ mode: 'charter' }, false, 'Accept flight →', false],
  [{ mode: 'charter' }, true, 'Accept flight →', true],
])('labels the main button for %j, expired: %s', (standing, expired, label, disabled) => {
  expect(mainAction({ ...NEXT_LEG, ...standing }, expired)).toMatchObject({ label, disabled });
});

it('warns of a deadline from under a day until it has passed', () => {
  expect([0, 1, DAY_MS - 1, DAY_MS].map((left) => urgencyClass(left))).toEqual([
    'text-danger',
    'text-warning',
    'text-warning',
    'text-faint',
  ]);
});
