import { broadcast } from '#main/platform/broadcast.ts';
import type { MoneyChange } from '#shared/finance/transaction.ts';
import { afterCommit, commitScope } from './commitScope.ts';
import type { Repositories } from './repositories.ts';

/**
 * The only way to change the balance, since an import refuses a career whose ledger does not add up. There is no
 * floor: callers refuse what the pilot cannot afford.
 */
export function recordMoneyChange(repos: Repositories, change: MoneyChange): void {
  commitScope(() => {
    const pilot = repos.pilot.get();
    if (!pilot) throw new Error('No pilot, cannot record money change.');
    const { amount, category, description } = change;
    const balanceAfter = pilot.money + amount;
    repos.pilot.adjustMoney(amount);
    repos.transactions.insert({ ...change, pilotId: pilot.id, balanceAfter });
    afterCommit(() => broadcast('finance:recorded', { amount, category, description, balanceAfter }));
  });
}
