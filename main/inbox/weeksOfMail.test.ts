/*
 * Plays three weeks of a career against the whole program on a mocked clock, then judges the mail
 * and news as a player would have received them. Each day may start with a flight and is then
 * filled with inbox syncs. The checks read the record of pushed deliveries rather than the feed,
 * and compare their counts and spacing with what was flown. The flights and their one hard landing
 * are fixed, so several letters have an exact expected count.
 */
import { expect, it, vi } from 'vitest';
import { regenerateScheduleForCurrentAirline } from '#main/career/airlines/buildSchedule.ts';
import { startTestApp, type TestApp } from '#main/host/testing/testApp.ts';
import { flyHeldLeg } from '#main/monitoring/testing/flyHeldLeg.ts';
import { createTestPilot } from '#main/store/testing/testCareer.ts';
import type { ScheduleLeg } from '#shared/airlines/airlineSchedule.ts';
import { INBOX_DELIVERY_TICK_MS } from '#shared/balancing/inbox/pacing.ts';
import { scheduleContractId } from '#shared/flights/rotation.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { DAY_MS, MINUTE_MS } from '#shared/math/durations.ts';
import { INBOX_TEMPLATES_BY_ID, isAmbientTemplate } from './templates/registry.ts';
import type { TemplateId } from './templates/templateIds.ts';

const WEEKS = 3;
/**
 * 72 syncs a day, so 21 days make 1,512.
 */
const SYNC_EVERY_MS = 20 * MINUTE_MS;

// Some 1,500 syncs take seconds on an idle machine, but minutes on one that is starved.
vi.setConfig({ testTimeout: 10 * MINUTE_MS });

async function flyNextLeg(app: TestApp, touchdownFpm: number): Promise<void> {
  const held = app.repos.airlineSchedule.get();
  const isOpen = ({ status }: ScheduleLeg) => status === 'pending';
  // A roster with no pending leg left is replaced, as is a missing one, so a test can fly on
  // without tending the roster.
  const block = held?.legs.some(isOpen) ? held : regenerateScheduleForCurrentAirline(app.repos);
  if (!block) throw new Error('The airline has no roster.');
  // The first pending leg is taken, so legs are flown in roster order.
  const contractId = scheduleContractId(block.airlineId, block.generatedAt, block.legs.findIndex(isOpen));
  await app.request('active-flight:accept', { contractId, travelConsent: true });
  await flyHeldLeg(app, { touchdownFpm, faults: ['fast-taxi'], frameIntervalMs: 2_000, speed: 2 });
}

it('keeps a career in mail and news for three weeks, at a pace that a player can read', async () => {
  const app = await startTestApp();
  app.shell.respond = () => Response.json([]);
  const errors = vi.spyOn(console, 'error');
  const delivered = () => app.shell.pushed('inbox:delivered').map(([item]) => item);
  const sent = (id: TemplateId) => delivered().filter(({ templateId }) => templateId === id);

  const pilot = createTestPilot(app.repos, { level: 12, reputation: 80, money: 20_000, initialLicenseCode: 'DH8D' });
  for (const code of ['C172', 'BE58', 'C208']) app.repos.pilot.addLicense(pilot.id, code);
  // One delivery tick brings the opening letters, whose order is checked before the pilot applies
  // anywhere.
  await vi.advanceTimersByTimeAsync(INBOX_DELIVERY_TICK_MS);
  expect(
    delivered()
      .slice(0, 3)
      .map(({ templateId }) => templateId),
  ).toEqual(['mail-welcome', 'mail-simbrief', 'mail-starter-offers']);
  await app.request('pilot:apply-airline', app.repos.airlines.findByIcao('WIF')?.id ?? 0, null);

  let flights = 0;
  for (let day = 0; day < WEEKS * 7; day++) {
    // Taken before the flight, so the time spent flying is part of the day and not added to it.
    const endOfDay = Date.now() + DAY_MS;
    // Even days from 0 to 20 give 11 flights. The fifth, on day 8, touches down at −650 and is the
    // cause of the single rough-flight review and hard-landing story expected below.
    if (day % 2 === 0) await flyNextLeg(app, ++flights === 5 ? -650 : -150);
    while (Date.now() < endOfDay) {
      vi.setSystemTime(Date.now() + SYNC_EVERY_MS);
      await app.request('inbox:sync');
    }
  }

  expect(errors).not.toHaveBeenCalled();
  // Each flight must bring exactly one briefing and one debrief.
  expect([sent('mail-flight-briefing').length, sent('mail-flight-debrief').length]).toEqual([flights, flights]);
  for (const id of [
    'mail-welcome',
    'mail-contract-signed',
    'mail-milestone',
    'mail-rough-flight-review',
    'news-hard-landing',
  ] as const) {
    expect(sent(id), id).toHaveLength(1);
  }
  expect(sent('mail-foqa-warning')).toHaveLength(2);
  const fines = app.repos.transactions
    .listForPilot(pilot.id, null, null)
    .filter(({ category }) => category === 'manual');
  // Without this, the next check would also pass with no fines and no letters.
  expect(fines.length).toBeGreaterThan(0);
  expect(fines).toHaveLength(sent('mail-foqa-fine').length);

  const offers = sent('mail-offer-special');
  expect(offers.length).toBeGreaterThanOrEqual(2);
  expect(shortestGap(offers)).toBeGreaterThanOrEqual(7 * DAY_MS);

  // Stories that an event can also trigger are not paced.
  const news = delivered().filter(
    ({ templateId: id }) => isAmbientTemplate(id) && !INBOX_TEMPLATES_BY_ID.get(id)?.triggers,
  );
  // 3 × 7 × 6 = 126, so the news must average more than six stories a day. The pacing checks below
  // therefore have plenty to measure.
  expect(news.length).toBeGreaterThan(WEEKS * 7 * 6);
  expect(shortestGap(news)).toBeGreaterThanOrEqual(25 * MINUTE_MS);
  // If any item and the eighth after it are more than a day apart, no 24 hours can hold nine.
  expect(shortestGap(news, 8), 'eight a day at most').toBeGreaterThan(DAY_MS);
  expect(app.inbox.list().length).toBeLessThanOrEqual(200);
});

/** The least time between an item and the one so many places after it. */
function shortestGap(items: readonly InboxItem[], places = 1): number {
  // After the slice, `index` still counts from 0 and so points at the earlier item of the pair:
  // with 8 places, the first pair is items 8 and 0. With too few items for a pair the result is
  // Infinity, which passes any minimum, so the callers check the number of items first.
  return Math.min(...items.slice(places).map(({ createdAt }, index) => createdAt - (items[index]?.createdAt ?? 0)));
}
