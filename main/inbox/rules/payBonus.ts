import { recordMoneyChange } from '#main/store/ledger.ts';
import type { Repositories } from '#main/store/repositories.ts';

/** Call it in the same commit scope as the record that stops a second payment; every rule runs in one. */
export function payBonus(repos: Repositories, amount: number, reputation: number, description: string): void {
  if (amount > 0) recordMoneyChange(repos, { amount, category: 'bonus', description });
  if (reputation > 0) repos.pilot.adjustReputation(reputation);
}
