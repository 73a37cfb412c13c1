/*
 * Plays part of a career with the clock a year ahead, sets it back to one day after the start, and
 * checks that the stored future dates hold nothing up. It covers charter refreshes and deadlines,
 * queued mail, news, used-market demand and shop stock.
 */
import { expect, it, vi } from 'vitest';
import { usedMarketMultiplier } from '#main/career/market/usedDemand.ts';
import { DAY_MS, HOUR_MS, ONE_YEAR_MS } from '#shared/math/durations.ts';
import { startInboxCareer } from './testing/InboxCareer.ts';

it('makes a career wait for nothing that was stored while the clock was a year ahead', async () => {
  const career = await startInboxCareer({ level: 12 });
  const { app, repos, request } = career;
  const trueNow = Date.now();

  vi.setSystemTime(trueNow + ONE_YEAR_MS);
  for (let refresh = 0; refresh < 4; refresh++) await request('contracts:refresh-charter');
  await request('aircraft-shop:list');
  career.logFlight({ landingRateFpm: -550 });
  app.inbox.spawnFromTemplate('news-used-demand-surge');
  for (let story = 0; story < 8; story++) app.inbox.generateAmbientNow();
  // Shows that the allowance is spent and a review is queued, without which the checks after the
  // clock change would prove little.
  expect((await request('contracts:list-charter')).refreshes.left).toBe(0);
  expect(career.queued('mail-rough-flight-review')).toHaveLength(1);

  vi.setSystemTime(trueNow + DAY_MS);
  // Emptied so that only deliveries made under the corrected clock are counted.
  app.shell.pushes.length = 0;
  await career.syncAfter(0);
  const delivered = app.shell.pushed('inbox:delivered').map(([{ channel }]) => channel);
  expect(delivered).toEqual(expect.arrayContaining(['mail', 'news']));
  expect(career.queued('mail-rough-flight-review')).toEqual([]);
  expect(usedMarketMultiplier(repos, Date.now())).toBe(1);

  const board = await request('contracts:list-charter');
  expect(board.refreshes).toMatchObject({ used: 0, resetsAt: null });
  expect(board.contracts.length).toBeGreaterThan(0);
  expect(board.contracts.filter(({ deadlineAt }) => deadlineAt > Date.now() + 50 * HOUR_MS)).toEqual([]);
  expect((await request('aircraft-shop:list')).used[0]?.generatedAt).toBe(Date.now());

  career.logFlight({ contractId: 'CHT-NEW' });
  // One debrief for each logged flight: the one dated in the future does not hold back the second.
  expect(career.items('mail-flight-debrief')).toHaveLength(2);
});
