/*
 * Checks that a roster leg's id survives a round trip, and that the crew seed is that id without
 * its leg index.
 */
import { expect, it } from 'vitest';
import { rotationSeed, scheduleContractId, scheduleLegRef } from './rotation.ts';

it('reads a roster leg back from its id, and gives all legs of a block one crew seed', () => {
  const id = scheduleContractId(12, 1_700_000_000_000, 3);
  expect(scheduleLegRef(id)).toEqual({ airlineId: 12, generatedAt: 1_700_000_000_000, legIndex: 3 });
  expect(rotationSeed(id)).toBe('sched-12-1700000000000');
});

// The pattern is anchored and digits-only, so a stray letter, an extra group or a missing group
// fails, and the id itself becomes the seed.
it.each(['CHT-EHAM-EGLL-12345678', 'sched-12-17x0-3', 'sched-12-1700-3-1', 'sched-12-1700'])(
  '%s is not a roster leg',
  (id) => {
    expect(scheduleLegRef(id)).toBeNull();
    expect(rotationSeed(id)).toBe(id);
  },
);
