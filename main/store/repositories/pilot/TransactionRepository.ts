/*
 * Keeps the money ledger, one row per change together with the balance after it. Rows are added,
 * read, or cleared for a whole pilot, but not edited, and the balance is stored as the caller
 * gives it. Because the listing is capped, the totals come from a query of their own over all the
 * pilot's rows.
 */
import { Columns } from '#main/store/sqlite/Columns.ts';
import type {
  CategoryTotals,
  MoneyChange,
  Transaction,
  TransactionCategory,
  TransactionSummary,
} from '#shared/finance/transaction.ts';
import { sumOf } from '#shared/math/sum.ts';
import { Repository } from '../Repository.ts';

type TransactionInsert = MoneyChange & { pilotId: number; balanceAfter: number };

const MAX_ROWS = 1000;
const ENTRY = new Columns(['occurredAt', 'category', 'amount', 'description', 'balanceAfter']);
const NEW_ENTRY = new Columns(['pilotId', ...ENTRY.fields]);

export class TransactionRepository extends Repository {
  /** The caller holds the transaction that also changes the balance. */
  insert(entry: TransactionInsert): void {
    const values = NEW_ENTRY.valuesOf({ ...entry, occurredAt: entry.occurredAt ?? Date.now() });
    this.sql.run(`INSERT INTO transaction_log ${NEW_ENTRY.insertion}`, values);
  }

  /** Newest first, and never more than a thousand. */
  listForPilot(
    pilotId: number,
    limit: number | null = null,
    category: TransactionCategory | null = null,
  ): Transaction[] {
    // Null, zero and negative limits mean the maximum, not an empty list. 2.5 becomes 3, and 5000
    // becomes 1000.
    const rowCount = limit !== null && limit > 0 ? Math.min(Math.ceil(limit), MAX_ROWS) : MAX_ROWS;
    // With a null category, COALESCE compares the column with itself, so one statement serves both
    // the filtered and the full list.
    const query = `SELECT id, ${ENTRY.selection} FROM transaction_log
      WHERE pilot_id = ? AND category = COALESCE(?, category) ORDER BY occurred_at DESC, id DESC LIMIT ?`;
    return this.sql.rows(query, pilotId, category, rowCount);
  }

  aggregateForPilot(pilotId: number): TransactionSummary {
    // MAX with two arguments picks the larger per row, which splits amounts by sign: 500 and -200
    // in one category give income 500 and expense 200, both positive.
    const query = `SELECT category, SUM(MAX(amount, 0)) AS income, SUM(MAX(-amount, 0)) AS expense, COUNT(*) AS count
      FROM transaction_log WHERE pilot_id = ? GROUP BY category`;
    const byCategory = this.sql.rows<CategoryTotals>(query, pilotId);
    const totalIncome = sumOf(byCategory, ({ income }) => income);
    const totalExpense = sumOf(byCategory, ({ expense }) => expense);
    return { totalIncome, totalExpense, net: totalIncome - totalExpense, byCategory };
  }

  deleteAllForPilot(pilotId: number): void {
    this.sql.run('DELETE FROM transaction_log WHERE pilot_id = ?', pilotId);
  }
}
