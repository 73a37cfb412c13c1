/*
 * Runs the inbox rules end to end in a test career: each test changes the stored state or the
 * clock, syncs, and looks at what was delivered. Most steps build on the ones before, because the
 * rules compare the present with what they last saw, so the order within a test matters. The
 * recurring question is whether a message comes once, comes again only when it should, and stays
 * away otherwise.
 */
import { expect, it } from 'vitest';
import { first } from '#main/career/testing/arrange.ts';
import { RETRY_AFTER_MS } from '#main/monitoring/weather/weatherService.ts';
import { recordMoneyChange } from '#main/store/ledger.ts';
import { createTestPilot } from '#main/store/testing/testCareer.ts';
import { DAY_MS, HOUR_MS } from '#shared/math/durations.ts';
import { totalXpForLevel } from '#shared/pilot/levels.ts';
import { isAmbientTemplate } from '../templates/registry.ts';
import { type InboxCareer, startInboxCareer } from '../testing/InboxCareer.ts';

/** The hand-written items that one sync delivers after the change. */
async function sentAfter(career: InboxCareer, change: () => void): Promise<string[]> {
  // Empties the recorded pushes in place, so that only deliveries from this change on are counted.
  career.app.shell.pushes.length = 0;
  change();
  // No time passes, so the change alone can cause what is sent.
  await career.syncAfter(0);
  // Background news may arrive with any sync and would make the expected lists depend on chance.
  return career.app.shell
    .pushed('inbox:delivered')
    .map(([item]) => item.templateId)
    .filter((id) => !isAmbientTemplate(id));
}

it('writes once about each threshold crossed since the last look', async () => {
  const career = await startInboxCareer({ level: 12, reputation: 49 });
  const { pilot } = career.repos;
  const { id } = career.pilot;
  career.employ();
  // The steps add up: reputation runs from 49 to 76, 91 and then 28. Each change is a function, so
  // the XP still missing for level 17 is worked out when its step runs and not when the table is
  // built.
  const steps: [() => void, string[]][] = [
    [() => pilot.adjustReputation(27), ['mail-reputation-milestone']],
    [
      () => pilot.adjustXp(totalXpForLevel(17) - career.pilot.xp),
      ['mail-level-up', 'news-rank-captain', 'mail-contract-negotiation'],
    ],
    [() => pilot.adjustReputation(15), ['news-top-reputation', 'mail-reputation-milestone']],
    [() => pilot.adjustReputation(-63), ['mail-reputation-drop']],
    [() => pilot.addAirlineFlightHours(260), ['mail-airline-flight-hours']],
    [() => pilot.addLicense(id, 'BE58'), ['mail-aircraft-tier-unlocked']],
    [() => pilot.addLicense(id, 'DA62'), ['mail-type-rating-earned']],
    [() => pilot.addLicense(id, 'C310'), ['mail-aircraft-tier-unlocked', 'mail-type-rating-earned']],
    [() => {}, []],
  ];
  // Run one after another, since each sync moves the baseline for the next. The last step changes
  // nothing and must send nothing.
  for (const [change, sent] of steps) expect(await sentAfter(career, change)).toEqual(sent);
  // Oldest first: the milestone reached at 76 pays $10,000 and the one at 91 pays $20,000. The
  // fall to 28 adds none.
  expect(career.items('mail-reputation-milestone').map(({ actions }) => actions[0]?.label)).toEqual([
    'Receive $10,000',
    'Receive $20,000',
  ]);
  expect(career.newest('mail-aircraft-tier-unlocked').body).toContain('covers the Cessna 406 Caravan II,');
  expect(career.newest('mail-airline-flight-hours').actions[0]?.label).toBe('Receive $8,000');

  // 6,001 minutes is one minute more than 100 hours.
  career.logFlight({ blockMinutes: 6_001 });
  expect(career.items('news-hours-milestone')).toHaveLength(1);
});

// In turn: JSON cut short, a valid null, an object with fields missing, and one whose licences
// have the wrong type.
it.each(['{"level":', 'null', '{"level":1}', '{"level":1,"reputation":1,"airlineFlightHours":0,"licenses":7}'])(
  'starts again without a backlog from the stored snapshot %s',
  async (stored) => {
    const career = await startInboxCareer({ level: 12 });
    // With an unreadable snapshot there is nothing to compare with, so the sync must take the
    // present as its baseline instead of announcing everything up to level 12.
    expect(await sentAfter(career, () => career.repos.settings.set('inbox.progression', stored))).toEqual([]);
    // Shows that the new baseline was stored: the next real change is noticed again.
    expect(await sentAfter(career, () => career.repos.pilot.adjustReputation(15))).toEqual([
      'mail-reputation-milestone',
    ]);
  },
);

it('cautions about a low balance, and again only after it has recovered', async () => {
  const career = await startInboxCareer();
  const cautions = [];
  // 10,000 is not yet low, 9,999 is. Climbing to 29,999 does not count as recovery, so the drop to
  // 0 stays silent; 30,000 does, so the second drop to 0 cautions again.
  for (const balance of [10_000, 9_999, 29_999, 0, 30_000, 0]) {
    const amount = balance - career.pilot.money;
    const sent = await sentAfter(career, () =>
      recordMoneyChange(career.repos, { amount, category: 'manual', description: 'Test' }),
    );
    cautions.push(sent.length);
  }
  expect(cautions).toEqual([0, 1, 0, 0, 0, 1]);
});

it('marks only the latest anniversary reached', async () => {
  const career = await startInboxCareer();
  career.employ();
  // The waits add up to days 29, 30, 30, 400 and 400. Day 29 is one short of the first mark, the
  // zero waits check for repeats, and the long jump must give only the 365 mark.
  for (const days of [29, 1, 0, 370, 0]) await career.syncAfter(days * DAY_MS);
  const joinedAt = career.pilot.airlineJoinedAt;
  expect(career.items('mail-employer-anniversary').map(({ meta }) => meta.key)).toEqual([
    `${joinedAt}:30`,
    `${joinedAt}:365`,
  ]);
  expect(career.items('news-career-anniversary')).toHaveLength(1);
});

it('reports a SIGMET near the home base once, and not into a career that was reset meanwhile', async () => {
  const career = await startInboxCareer();
  const coords = [
    { lat: 52, lon: 0 },
    { lat: 55, lon: 0 },
    { lat: 55, lon: 3 },
  ];
  let hazard = 'TS';
  // The response reads hazard at the time of each call, so changing the variable later changes the
  // report.
  career.app.shell.respond = async () => Response.json([{ firName: 'LONDON', hazard, validTimeFrom: 1, coords }]);
  await career.syncAfter(RETRY_AFTER_MS);
  await career.syncAfter(7 * HOUR_MS);
  // Two syncs saw the same report. The start time of 1 second appears in the key as 1000
  // milliseconds.
  expect(career.items('news-weather-live')).toMatchObject([{ meta: { key: 'LONDON|1000|TS|EGLL' } }]);

  hazard = 'ICE';
  // Deliberately not awaited: the pilot is replaced while the sync is still under way, and its
  // result must not reach the new career.
  const syncing = career.syncAfter(HOUR_MS);
  career.repos.pilot.reset();
  createTestPilot(career.repos);
  await syncing;
  expect(career.items('news-weather-live')).toHaveLength(1);
  // The new pilot's own sync does report the icing. The count is 2 because the reset of the pilot
  // left the first story in place.
  await career.syncAfter(0);
  expect(career.items('news-weather-live')).toHaveLength(2);
});

it('registers a purchase once, cautions when it empties the account, and confirms the sale', async () => {
  const career = await startInboxCareer();
  // Whatever the aircraft costs, the purchase leaves the starting balance less 15,000, which is
  // low enough for the caution.
  const amount = (career.repos.aircraft.findByCode('C172')?.purchasePrice ?? 0) - 15_000;
  recordMoneyChange(career.repos, { amount, category: 'manual', description: 'Test' });
  await career.request('aircraft-shop:buy-new', { aircraftCode: 'C172' });
  const owned = first(career.repos.pilotAircraft.listForPilot(career.pilot.id));
  // Announces the same purchase a second time; the list below must still hold a single purchase
  // letter.
  career.app.inbox.onAircraftBought(owned);
  await career.request('aircraft-shop:sell', owned.id);
  // Newest first, so the story reads upwards from the purchase to the sale.
  expect(career.app.inbox.list('mail').map(({ templateId }) => templateId)).toEqual([
    'mail-aircraft-sold',
    'mail-low-balance',
    'mail-aircraft-purchased',
  ]);
});

it('registers a purchase that is given the id of a sold aircraft', async () => {
  const career = await startInboxCareer();
  recordMoneyChange(career.repos, { amount: 5_000_000, category: 'manual', description: 'Test' });
  const { owned: sold } = await career.request('aircraft-shop:buy-new', { aircraftCode: 'C172' });
  await career.request('aircraft-shop:sell', sold.id);
  // Lets a second pass, so the two purchases differ in time although they share an id.
  await career.syncAfter(1_000);
  const { owned } = await career.request('aircraft-shop:buy-new', { aircraftCode: 'C172' });
  // Confirms the premise: without a reused id the count below would prove nothing.
  expect(owned.id).toBe(sold.id);
  expect(career.items('mail-aircraft-purchased')).toHaveLength(2);
});
