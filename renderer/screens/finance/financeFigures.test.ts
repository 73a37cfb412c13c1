/*
 * Pins the ledger arithmetic behind the finance charts against one fixed local noon in February.
 * The tests turn short entry tuples into ledger books and feed those to the figure functions. One
 * entry list, newest first, serves several tests, so changing a date or amount moves more than one
 * expected value.
 */
import { describe, expect, test } from 'vitest';
import type { TransactionCategory } from '#shared/finance/transaction.ts';
import { axisTicks, type Books, monthlyCashFlow, netOfFines, recentBreakdown } from './financeFigures.ts';

const at = (localTime: string) => new Date(localTime).getTime();
const NOW = at('2027-02-10T12:00');

type Entry = [when: string, amount: number, category: TransactionCategory];

/**
 * `unlisted` raises the summary count above the number of rows, which is how a cut-off list is
 * imitated. The income and expense totals stay 0 because these tests read only the count.
 */
function booksOf(entries: Entry[], unlisted = 0): Books {
  const rows = entries.map(([when, amount, category], id) => ({
    id,
    occurredAt: at(when),
    amount,
    category,
    description: '',
    balanceAfter: 0,
  }));
  const byCategory = [{ category: 'manual' as const, income: 0, expense: 0, count: rows.length + unlisted }];
  return { rows, summary: { totalIncome: 0, totalExpense: 0, net: 0, byCategory } };
}

const ENTRIES: Entry[] = [
  ['2027-02-09T10:00', 300, 'manual'],
  ['2027-02-01T00:00', -100, 'manual'],
  ['2027-01-31T23:59', 900, 'flight_payout'],
  ['2027-01-11T11:59', -50, 'ferry'],
  ['2026-12-15T10:00', 5000, 'bonus'],
];
const FEBRUARY = { income: 300, expense: 100 };
const JANUARY = { income: 900, expense: 50 };

describe('cash flow', () => {
  const totals = (books: Books) => monthlyCashFlow(books, NOW).map((month) => month.totals);

  test('sums local calendar months, across the new year', () => {
    const quiet = { income: 0, expense: 0 };
    expect(totals(booksOf(ENTRIES))).toEqual([quiet, quiet, quiet, { income: 5000, expense: 0 }, JANUARY, FEBRUARY]);
  });

  test('gives no total for a month that a cut list may cover only in part', () => {
    // The oldest listed row is from 15 December, so the missing one could fall in December or
    // earlier. January starts after that row and keeps its sums.
    expect(totals(booksOf(ENTRIES, 1))).toEqual([null, null, null, null, JANUARY, FEBRUARY]);
  });

  test.each([
    ['2026-09-01T00:00', 6],
    ['2026-08-31T23:00', 7],
    ['2026-03-01T00:00', 12],
    ['2026-02-28T23:00', 6],
  ])('a first entry on %s makes %i months', (when, count) => {
    // The last case lies beyond the twelve-month reach, so it is ignored and the minimum of six
    // remains.
    expect(totals(booksOf([[when, 1, 'bonus']]))).toHaveLength(count);
  });
});

test('a breakdown takes one side of the last 30 days and knows when the list stops short of them', () => {
  expect(recentBreakdown(booksOf(ENTRIES, 1), 'income', NOW)).toEqual({
    shares: [
      { category: 'flight_payout', amount: 900 },
      { category: 'manual', amount: 300 },
    ],
    total: 1200,
    complete: true,
  });
  expect(recentBreakdown(booksOf(ENTRIES.slice(0, 3), 1), 'expense', NOW)).toMatchObject({
    total: 100,
    complete: false,
  });
  // The ferry entry is one minute older than the 30-day limit, so its 50 stays out.
  expect(recentBreakdown(booksOf(ENTRIES), 'expense', NOW).total).toBe(100);
});

test('fines are told from the other adjustments', () => {
  const rows = booksOf(ENTRIES.slice(0, 2)).rows.map((row) => ({ ...row, amount: -1_500 }));
  const descriptions = ['FOQA fine: Overspeed', 'Investment with a stranger'];
  expect(netOfFines(rows.map((row) => ({ ...row, description: descriptions[row.id] ?? '' })))).toBe(-1_500);
});

test.each([
  [0, [100, 75, 50, 25, 0]],
  [5000, [6000, 4000, 2000, 0]],
  [2_000_000, [2_000_000, 1_500_000, 1_000_000, 500_000, 0]],
])('the axis over %i', (highest, ticks) => {
  expect(axisTicks(highest)).toEqual(ticks);
});
