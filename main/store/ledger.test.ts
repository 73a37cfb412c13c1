/*
 * Exercises money changes against a real test career: the stored balance and ledger, the answers
 * of the transaction channels, and the pushes sent after a commit. Every test starts with a pilot
 * who has 200, so the expected balances are running sums from there.
 */
import { beforeEach, expect, test } from 'vitest';
import { getDatabase } from './careerFile.ts';
import { afterCommit, commitScope } from './commitScope.ts';
import { recordMoneyChange } from './ledger.ts';
import { createTestPilot, openTestCareer, type TestCareer } from './testing/testCareer.ts';
import { registerTransactionsIpc } from './transactionsIpc.ts';

let career: TestCareer;
const record = (amount: number) => recordMoneyChange(career.repos, { amount, category: 'manual', description: 'Test' });
const pushedBalances = () => career.shell.pushed('finance:recorded').map(([event]) => event.balanceAfter);
/**
 * Makes both a money and a reputation change before it throws, so a test can see whether either of
 * them leaks out of the failed scope.
 */
const recordThenFail = (amount: number) =>
  commitScope(() => {
    record(amount);
    career.repos.pilot.adjustReputation(5);
    throw new Error('no');
  });

beforeEach(() => {
  career = openTestCareer({ world: 'small' });
  registerTransactionsIpc(career.repos);
  createTestPilot(career.repos, { money: 200 });
});

test('a change may overdraw, and the channels report it', async () => {
  // 200 - 500 = -300, then -300 + 1000 = 700. The starting 200 is a ledger row too, hence three
  // rows in all, two of them manual, and an income of 1200.
  record(-500);
  record(1000);
  expect(pushedBalances()).toEqual([-300, 700]);
  expect(await career.shell.request('transactions:list')).toHaveLength(3);
  expect(await career.shell.request('transactions:list', { limit: 1 })).toMatchObject([{ balanceAfter: 700 }]);
  expect(await career.shell.request('transactions:list', { limit: 0, category: 'manual' })).toHaveLength(2);
  const summary = await career.shell.request('transactions:summary');
  expect(summary).toMatchObject({ totalIncome: 1200, totalExpense: 500, net: 700 });
  expect(summary.byCategory).toContainEqual({ category: 'manual', income: 1000, expense: 500, count: 2 });
});

test('a scope that rolls back stores and pushes nothing', () => {
  expect(() => recordThenFail(50)).toThrow('no');
  expect(career.repos.pilot.get()?.money).toBe(200);
  expect(career.repos.transactions.listForPilot(1)).toHaveLength(1);
  // 201 is 200 + 1, so the failed 50 left no trace in the balance or in the pushes.
  record(1);
  expect(pushedBalances()).toEqual([201]);
  expect(career.shell.pushed('pilot:reputation')).toEqual([]);
});

test('when SQLite rolls everything back, a scope that shrugs it off saves nothing either', () => {
  const db = getDatabase();
  // SQLite does not set this limit below the file's present size, so it means no further growth.
  // The million characters then cannot fit, and a full disk makes SQLite roll back the whole
  // transaction, not just the inner scope.
  db.pragma('max_page_count = 1');
  const overfill = () => db.prepare('INSERT INTO _migrations VALUES (99, ?, 0)').run('x'.repeat(1_000_000));
  const work = () => {
    record(1);
    expect(() => commitScope(overfill)).toThrow('disk is full');
    record(2);
  };
  // The work catches the inner error and carries on, yet the outer scope must still fail. The
  // later 204 is 200 + 4, without the 1 and the 2.
  expect(() => commitScope(work)).toThrow('disk is full');
  record(4);
  expect(pushedBalances()).toEqual([204]);
});

test('pushes wait for the outermost commit, and outlive a failed inner scope or callback', () => {
  commitScope(() => {
    record(1);
    expect(() => recordThenFail(50)).toThrow('no');
    afterCommit(() => {
      throw new Error('callback');
    });
    commitScope(() => record(2));
    expect(pushedBalances()).toEqual([]);
  });
  // 200 + 1 = 201, the 50 is undone, and 201 + 2 = 203. The throwing callback was queued between
  // the two pushes and stops neither.
  expect(pushedBalances()).toEqual([201, 203]);
});

test('without a pilot nothing is recorded and the ledger is empty', async () => {
  career.repos.pilot.reset();
  expect(() => record(5)).toThrow('No pilot, cannot record money change.');
  expect(await career.shell.request('transactions:list')).toEqual([]);
  expect(await career.shell.request('transactions:summary')).toMatchObject({ net: 0, byCategory: [] });
});
