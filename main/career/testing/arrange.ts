/*
 * Brings a test's career to a wanted state by applying the difference from the harness's pilot:
 * with 500 in the balance, asking for 1,200 books a change of 700.
 */
import { recordMoneyChange } from '#main/store/ledger.ts';
import { totalXpForLevel } from '#shared/pilot/levels.ts';
import type { CareerHarness } from './CareerHarness.ts';

/** Moves the balance through the ledger, so that the two still agree. */
export function setBalance({ repos, pilot }: CareerHarness, money: number): void {
  recordMoneyChange(repos, { amount: money - pilot.money, category: 'manual', description: 'Set by a test' });
}

export function setLevel({ repos, pilot }: CareerHarness, level: number): void {
  repos.pilot.adjustXp(totalXpForLevel(level) - pilot.xp);
}

export function first<T>(list: readonly T[]): T {
  const [item] = list;
  // A first element that is itself undefined counts as missing too.
  if (item === undefined) throw new Error('Expected a list with something in it.');
  return item;
}
