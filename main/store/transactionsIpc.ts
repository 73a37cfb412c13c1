/*
 * Answers the two ledger requests for the current pilot: a list, optionally limited and filtered
 * by category, and a summary of totals. Without a pilot both give an empty result instead of
 * failing.
 */
import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import { TRANSACTION_CATEGORY_LABELS, type TransactionCategory } from '#shared/finance/transaction.ts';
import type { Repositories } from './repositories.ts';

const CATEGORIES = Object.keys(TRANSACTION_CATEGORY_LABELS) as TransactionCategory[];

/**
 * The enum would refuse an empty string, so '' is turned into null before it is checked.
 */
const transactionQuery = z.object({
  limit: z.number().nullish(),
  category: z.preprocess((category) => category || null, z.enum(CATEGORIES).nullable()).optional(),
});

export function registerTransactionsIpc(repos: Repositories): void {
  handle('transactions:list', [transactionQuery.nullish()], (query) => {
    const pilot = repos.pilot.get();
    return pilot ? repos.transactions.listForPilot(pilot.id, query?.limit, query?.category) : [];
  });

  handle('transactions:summary', [], () => {
    const pilot = repos.pilot.get();
    if (!pilot) return { totalIncome: 0, totalExpense: 0, net: 0, byCategory: [] };
    return repos.transactions.aggregateForPilot(pilot.id);
  });
}
