import {
  FINE_PREFIX,
  type Transaction,
  type TransactionCategory,
  type TransactionSummary,
} from '#shared/finance/transaction.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import { sum } from '#shared/math/sum.ts';

const MIN_MONTHS = 6;
const MAX_MONTHS = 12;
export const BREAKDOWN_DAYS = 30;

/** The newest rows of the ledger, newest first, and the totals of all of it. */
export interface Books {
  rows: readonly Transaction[];
  summary: TransactionSummary;
}

export interface MonthFlow {
  /** The month's first instant, in local time. */
  start: number;
  /** Null when older rows than those listed may belong to the month, so that any sum could be wrong. */
  totals: { income: number; expense: number } | null;
}

interface CategoryShare {
  category: TransactionCategory;
  /** Above 0, for expenses too. */
  amount: number;
}

function totalsOf(summary: TransactionSummary, categories?: readonly TransactionCategory[]) {
  return summary.byCategory.filter(({ category }) => categories?.includes(category) ?? true);
}

export function entryCount(summary: TransactionSummary, categories?: readonly TransactionCategory[]): number {
  return sum(totalsOf(summary, categories).map(({ count }) => count));
}

export function netOf(summary: TransactionSummary, categories: readonly TransactionCategory[]): number {
  return sum(totalsOf(summary, categories).map(({ income, expense }) => income - expense));
}

/** What the fines among these rows took, as a negative amount. */
export function netOfFines(rows: readonly Transaction[]): number {
  return sum(rows.filter(({ description }) => description.startsWith(FINE_PREFIX)).map(({ amount }) => amount));
}

/** Whether every ledger row from `start` on is listed. An unlisted one may share the oldest listed row's instant. */
function isCompleteFrom(start: number, { rows, summary }: Books): boolean {
  const oldest = rows.at(-1);
  return !oldest || rows.length >= entryCount(summary) || oldest.occurredAt < start;
}

/** The calendar months up to the current one, oldest first: back to the oldest entry within the chart's reach. */
export function monthlyCashFlow(books: Books, now: number): MonthFlow[] {
  const today = new Date(now);
  const startOf = (monthsAgo: number) => new Date(today.getFullYear(), today.getMonth() - monthsAgo).getTime();
  const firstEntry = books.rows.findLast(({ occurredAt }) => occurredAt >= startOf(MAX_MONTHS - 1))?.occurredAt ?? now;
  let count = MIN_MONTHS;
  while (startOf(count - 1) > firstEntry) count += 1;

  return Array.from({ length: count }, (_, place) => {
    const [start, end] = [startOf(count - 1 - place), startOf(count - 2 - place)];
    if (!isCompleteFrom(start, books)) return { start, totals: null };
    const amounts = books.rows
      .filter(({ occurredAt }) => occurredAt >= start && occurredAt < end)
      .map(({ amount }) => amount);
    const income = sum(amounts.filter((amount) => amount > 0));
    return { start, totals: { income, expense: income - sum(amounts) } };
  });
}

/** One side of the last days by category, largest first. */
export function recentBreakdown(books: Books, side: 'income' | 'expense', now: number) {
  const start = now - BREAKDOWN_DAYS * DAY_MS;
  const byCategory = new Map<TransactionCategory, number>();
  for (const { occurredAt, category, amount } of books.rows) {
    const size = side === 'income' ? amount : -amount;
    if (occurredAt >= start && size > 0) byCategory.set(category, (byCategory.get(category) ?? 0) + size);
  }
  const shares: CategoryShare[] = [...byCategory].map(([category, amount]) => ({ category, amount }));
  return {
    shares: shares.sort((a, b) => b.amount - a.amount),
    total: sum([...byCategory.values()]),
    complete: isCompleteFrom(start, books),
  };
}

/** Round amounts from the top of the chart down to 0, the first of them at or above `highest`. */
export function axisTicks(highest: number): number[] {
  const roughStep = Math.max(highest, 100) / 4;
  const magnitude = 10 ** Math.floor(Math.log10(roughStep));
  const step = magnitude * ([1, 2, 2.5, 5].find((factor) => factor * magnitude >= roughStep) ?? 10);
  const steps = Math.ceil((roughStep * 4) / step);
  return Array.from({ length: steps + 1 }, (_, place) => (steps - place) * step);
}
