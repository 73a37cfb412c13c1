/*
 * Runs the employment rules through a whole inbox career: tests log flights, move the clock and
 * send the same requests a client would, then check letters and pilot. A letter first shows up in
 * queued() and moves to items() once a later sync or a forced fire delivers it, so many tests need
 * a sync between cause and effect. Each test starts its own career, and time is set rather than
 * real, which is why exact timestamps and month keys can be asserted. The block on signing shares
 * one helper that prepares a pilot with an open offer.
 */
import { describe, expect, it, vi } from 'vitest';
import { regenerateScheduleForCurrentAirline } from '#main/career/airlines/buildSchedule.ts';
import { enqueuePending } from '#main/inbox/delivery/enqueuePending.ts';
import { fail, startInboxCareer } from '#main/inbox/testing/InboxCareer.ts';
import { DAY_MS, HOUR_MS } from '#shared/math/durations.ts';
import { totalXpForLevel } from '#shared/pilot/levels.ts';

const LINE_PILOT = { level: 30, reputation: 80, initialLicenseCode: 'B738' };

it('warns before it dismisses, and the dismissal takes effect when acknowledged', async () => {
  const career = await startInboxCareer(LINE_PILOT);
  // The dismissal is expected to close a history entry with a resignedAt, so one has to exist
  // before it.
  career.repos.airlineHistory.insert(career.pilot.id, career.employ(), Date.now());
  regenerateScheduleForCurrentAirline(career.repos);
  // Counts the queued warnings after each of five flights scoring 20. Three flights are too few to
  // be judged, the fourth queues the warning, and the fifth must not queue another.
  const warnings = [1, 2, 3, 4, 5].map(() => {
    career.logFlight({ scoreTotal: 20 });
    return career.queued('mail-performance-warning').length;
  });
  expect(warnings).toEqual([0, 0, 0, 1, 1]);
  expect(career.items('mail-termination')).toEqual([]);

  // The day lets the queued warning land. Without it the next poor flight would find no delivered
  // warning and could not lead to a dismissal.
  await career.syncAfter(DAY_MS);
  career.logFlight({ scoreTotal: 20 });
  // The letter alone ends nothing; the pilot keeps the job until the request below acknowledges
  // it.
  expect(career.pilot.currentAirlineId).not.toBeNull();
  await career.request('inbox:act', career.newest('mail-termination').id, 'acknowledge');
  expect(career.pilot).toMatchObject({ currentAirlineId: null, money: 20_000 });
  expect(await career.request('schedule:get')).toBeNull();
  expect(await career.request('pilot:airline-history')).toMatchObject([{ resignedAt: Date.now() }]);
});

it('keeps a warned pilot whose latest flights are poor but not below the mark for dismissal', async () => {
  const career = await startInboxCareer();
  career.employ();
  for (let n = 0; n < 9; n++) career.logFlight({ scoreTotal: 95 });
  for (let n = 0; n < 4; n++) career.logFlight({ scoreTotal: 40 });
  // Once the warning has landed, the next flight at 40 is measured against the dismissal marks
  // instead of the warning marks. The recent average must therefore sit under one and not under
  // the other.
  await career.syncAfter(DAY_MS);
  career.logFlight({ scoreTotal: 40 });
  expect([career.items('mail-performance-warning').length, career.items('mail-termination').length]).toEqual([1, 0]);
});

// The two rows lie on either side of the reputation mark. The flying itself gives no grounds, so
// the reason must be the standing, and an empty list means no warning at all.
it.each([
  [28, []],
  [27, [{ reason: 'standing' }]],
])('warns a pilot who flies well by a reputation of %i: %j', async (reputation, warnings) => {
  const career = await startInboxCareer({ reputation });
  career.employ();
  for (let n = 0; n < 4; n++) career.logFlight();
  expect(career.queued('mail-performance-warning')).toMatchObject(warnings);
});

it("does not end the new job over the old airline's dismissal", async () => {
  const career = await startInboxCareer();
  // The letter remembers KLM in its meta. By the time it is acknowledged the pilot works for EZY,
  // and the differing airline must leave both the new job and the open offer alone.
  career.app.inbox.deliverSystemMail('mail-termination', { airlineId: career.employ('KLM') });
  const newEmployer = career.employ('EZY');
  const offer = career.spawn('mail-airline-offer');
  await career.request('inbox:act', career.newest('mail-termination').id, 'acknowledge');
  expect(career.pilot.currentAirlineId).toBe(newEmployer);
  expect(career.newest('mail-airline-offer')).toEqual(offer);
});

it.each([
  ['accept', 17],
  ['decline', 12],
])('answering a pay review with %s sets the pay at level %i', async (answer, payLevel) => {
  const career = await startInboxCareer({ level: 12 });
  career.employ();
  // adjustXp adds to what the pilot has, so the current xp is taken off the level 17 total to land
  // exactly on it.
  career.repos.pilot.adjustXp(totalXpForLevel(17) - career.pilot.xp);
  // Syncs without moving the clock, enough for the pay review to arrive.
  await career.syncAfter(0);
  await career.request('inbox:act', career.newest('mail-contract-negotiation').id, answer);
  expect(career.pilot).toMatchObject({ level: 17, payLevel });
});

it('escalates a repeated lapse from notes to fines, and lets clean flights wear it down', async () => {
  const career = await startInboxCareer();
  career.employ();
  // Cut-off JSON stands in the setting, so the first flight also proves that unreadable strikes
  // count as none instead of stopping the rule.
  career.repos.settings.set('inbox.foqa_strikes', '{"strikes":');
  const fly = (extras: Record<string, number>, flight = {}) =>
    career.logFlight({
      scoreBreakdown: { total: 75, landing: 75, ontime: null, route: null, areas: [], comments: [], extras },
      ...flight,
    });
  // The beacon strikes run 1, 2, unchanged for the flight without an airline, 3, 4, back to 3 for
  // the clean flight, then 4. Levels 1 and 2 bring warnings; levels 3, 4 and 4 bring fines of
  // 1,500, 3,000 and 3,000. On the second flight the 90 seconds of overspeed are longer, yet the
  // beacon is written about because its level is higher.
  fly({ beaconSec: 20, stallSec: 4 });
  fly({ beaconSec: 20, overspeedSec: 90 });
  fly({}, { airlineId: null });
  fly({ beaconSec: 20 });
  fly({ beaconSec: 20 });
  fly({});
  fly({ beaconSec: 20 });
  expect(career.queued('mail-foqa-warning')).toMatchObject([{ level: 1 }, { level: 2, label: 'Beacon discipline' }]);
  expect(career.queued('mail-foqa-fine').map(({ fine }) => fine)).toEqual([1_500, 3_000, 3_000]);
  // Three more lapses lift the level to 5, 6 and 7. The last two fines are equal because the fine
  // has reached its ceiling of 6,000.
  for (let n = 0; n < 3; n++) fly({ beaconSec: 20 });
  expect(career.queued('mail-foqa-fine').slice(3)).toMatchObject([{ fine: 4_500 }, { fine: 6_000 }, { fine: 6_000 }]);
});

it('never lets a discipline letter overtake an older one', async () => {
  const career = await startInboxCareer();
  const letters = [
    ['mail-foqa-warning', 1, 24],
    ['mail-foqa-warning', 2, 12],
    ['mail-foqa-fine', 3, 6],
  ] as const;
  // The delays shrink as the level rises, so by delay alone the fine would land after 6 hours and
  // the first warning after 24. flightLogId only tags the order of queueing.
  for (const [templateId, level, hours] of letters) {
    const trigger = { kind: 'delayMs', ms: hours * HOUR_MS } as const;
    const meta = { flightLogId: level, level, label: 'Beacon discipline', fine: 1_500 };
    enqueuePending(career.repos, { templateId, trigger, condition: null, meta, createdAt: Date.now() });
  }
  // Twelve steps of 3 hours cover 36 hours, longer than the longest delay, with syncs close enough
  // for an early arrival to show.
  for (let hour = 0; hour < 36; hour += 3) await career.syncAfter(3 * HOUR_MS);
  const arrived = career.app.inbox.list('mail').filter(({ templateId }) => templateId.startsWith('mail-foqa'));
  // The list has the newest letter on top, so 3, 2, 1 means they arrived in the order they were
  // queued.
  expect(arrived.map(({ meta }) => meta.flightLogId)).toEqual([3, 2, 1]);
});

it('withdraws what an employer still wanted of a pilot who has left', async () => {
  const career = await startInboxCareer(LINE_PILOT);
  const airlineId = career.employ();
  regenerateScheduleForCurrentAirline(career.repos);
  const { inbox } = career.app;
  inbox.deliverSystemMail('mail-schedule-swap', { requesterName: 'Ines Prado' });
  inbox.deliverSystemMail('mail-termination', { airlineId });
  inbox.deliverSystemMail('mail-contract-negotiation', { rankTitle: 'Captain' });
  // Taken before one letter is filed and before the pilot resigns, so that all three can still be
  // answered by id afterwards.
  const letters = inbox.list('mail');
  inbox.archive(career.newest('mail-contract-negotiation').id);
  // Four poor flights put a warning in the queue, which covers letters not yet delivered as well
  // as those already in the feed.
  for (let n = 0; n < 4; n++) career.logFlight({ scoreTotal: 20 });
  expect(career.queued('mail-performance-warning')).toHaveLength(1);

  await career.request('pilot:resign');
  expect(career.queued('mail-performance-warning')).toEqual([]);
  // Guards the loop below, which would pass without checking anything if the list were empty.
  expect(letters).toHaveLength(3);
  for (const { id, actions } of letters) {
    const answer = career.request('inbox:act', id, actions[0]?.id ?? '');
    await expect(answer).rejects.toThrow('This has already been answered.');
  }
});

it('awards a strong month once, when it is over', async () => {
  const career = await startInboxCareer();
  for (let n = 0; n < 5; n++) career.logFlight({ scoreTotal: 85 });
  expect(career.queued('mail-eom')).toEqual([]);
  // The first 20 days carry the clock out of March, and only then can the award be queued. The
  // later syncs give it time to land and would reveal a second one.
  for (const days of [20, 0, 2, 2]) await career.syncAfter(days * DAY_MS);
  expect(career.items('mail-eom')).toMatchObject([{ meta: { month: '2026-03' } }]);
  expect(career.queued('mail-eom')).toEqual([]);

  // An average of 84 misses the mark that 85 reached in March, so April brings nothing.
  for (let n = 0; n < 5; n++) career.logFlight({ scoreTotal: 84 });
  for (const days of [25, 2]) await career.syncAfter(days * DAY_MS);
  expect(career.items('mail-eom').filter(({ meta }) => meta.month === '2026-04')).toEqual([]);

  for (let n = 0; n < 5; n++) career.logFlight({ scoreTotal: 90 });
  // Moves the clock without a sync. A sync here would judge the finished month before the pilot is
  // hired, whereas the point is that joining afterwards rules that month out.
  vi.setSystemTime(Date.now() + 31 * DAY_MS);
  career.employ();
  for (const days of [0, 2]) await career.syncAfter(days * DAY_MS);
  expect(career.items('mail-eom')).toHaveLength(1);
});

it.each([
  ['an airline pilot', 'KLM', 'KLM Royal Dutch Airlines · Crew Awards'],
  ['a charter pilot', null, 'Flight Operations · Crew Awards'],
])('sends %s the award in the name of who gave it, not of who has hired them since', async (_who, icao, awardedBy) => {
  const career = await startInboxCareer();
  if (icao) career.employ(icao);
  for (let n = 0; n < 5; n++) career.logFlight({ scoreTotal: 85 });
  await career.syncAfter(20 * DAY_MS);
  // The new employer comes between queueing and delivery. The sender must still follow the name
  // stored when the award was queued.
  career.employ('EZY');
  await career.request('inbox:debug-fire-pending');
  expect(career.newest('mail-eom').senderOrg).toBe(awardedBy);
});

it('asks for one roster swap at a time, and mails the new block when it is taken', async () => {
  const career = await startInboxCareer(LINE_PILOT);
  career.employ();
  const block = regenerateScheduleForCurrentAirline(career.repos, { legCount: 6 });
  // A swap is left to chance on each flight, so forty flights give it ample opportunity, while a
  // request still waiting in the queue blocks the next.
  for (let n = 0; n < 40; n++) career.logFlight();
  expect(career.queued('mail-schedule-swap')).toHaveLength(1);

  await career.request('inbox:debug-fire-pending');
  const { id, actions } = career.newest('mail-schedule-swap');
  const { reputation } = career.pilot;
  await career.request('inbox:act', id, actions[0]?.id ?? '');
  expect(career.pilot.reputation).toBe(reputation + 1);
  // No number is greater than NaN, so a missing first block fails the check instead of slipping
  // through.
  expect(career.newest('mail-schedule').meta.generatedAt).toBeGreaterThan(block?.generatedAt ?? Number.NaN);
});

describe('signing', () => {
  // Prepares a pilot with extra licences and an open KLM offer. Signing is handed back as a
  // function so that a test can first decline, file or age the offer.
  async function courted() {
    const career = await startInboxCareer(LINE_PILOT);
    for (const code of ['C172', 'BE58', 'DH8D', 'E190']) career.repos.pilot.addLicense(career.pilot.id, code);
    const airlineId = career.repos.airlines.findByIcao('KLM')?.id ?? 0;
    career.app.inbox.deliverSystemMail('mail-airline-offer', { airlineId });
    const sign = () => career.request('pilot:apply-airline', airlineId, 'EHAM');
    return { career, airlineId, sign, offer: career.newest('mail-airline-offer') };
  }

  it('pays the signing bonus once, closes the other offers and sends the paperwork once', async () => {
    const { career, airlineId, sign } = await courted();
    const reply = await career.request('pilot:apply-for-airline', airlineId);
    // The second application must lead to the same letter, not deliver another.
    expect(await career.request('pilot:apply-for-airline', airlineId)).toBe(reply);
    await sign();
    // Raises the event once more after signing, to show that repeating it sends no further
    // paperwork.
    career.app.inbox.onGameEvent('airlineSigned');

    // From 20,000 and a reputation of 80, the offer adds 15,000 and 3 points.
    expect(career.pilot).toMatchObject({ money: 35_000, reputation: 83 });
    expect(career.newest('mail-airline-offer')).toMatchObject({ status: 'actioned', responseChosen: 'signed' });
    expect(await career.request('inbox:list-archived', 'mail')).toMatchObject([{ id: reply, status: 'archived' }]);
    for (const id of ['mail-contract-signed', 'mail-schedule', 'news-first-airline'] as const) {
      expect(career.items(id), id).toHaveLength(1);
    }
    // The licences added in the setup cover the fleet, so no course is owed.
    expect(career.items('mail-airline-rating-choice')).toEqual([]);
  });

  it('turns down an applicant whose standing is too low', async () => {
    const { career, airlineId } = await courted();
    career.repos.pilot.adjustReputation(-60);
    const reply = await career.request('pilot:apply-for-airline', airlineId);
    expect(career.items('mail-airline-application-rejected')).toMatchObject([{ id: reply, meta: { airlineId } }]);
  });

  it('pays nothing on a declined offer that was brought back from the archive', async () => {
    const { career, sign, offer } = await courted();
    await career.request('inbox:act', offer.id, 'decline');
    // Back in the feed the letter has no archive date, but its status still tells that it was
    // declined, so it counts neither as standing nor as filed.
    await career.request('inbox:unarchive', offer.id);
    await sign();
    expect(career.pilot.money).toBe(20_000);
  });

  it.each([
    ['pays on a filed offer', 0, 35_000],
    ['pays nothing on a filed offer that has lapsed', 8, 20_000],
  ])('%s', async (_name, days, money) => {
    const { career, sign, offer } = await courted();
    await career.request('inbox:archive', offer.id);
    // No sync runs after the jump, so the lapse has to be noticed at the moment of signing.
    vi.setSystemTime(Date.now() + days * DAY_MS);
    await sign();
    expect(career.pilot.money).toBe(money);
  });

  it('closes a filed offer when the pilot signs elsewhere', async () => {
    const { career, offer } = await courted();
    await career.request('inbox:archive', offer.id);
    career.employ('EZY');
    career.app.inbox.onGameEvent('airlineSigned');
    expect(career.app.inbox.get(offer.id)?.status).toBe('archived');
  });

  it("pays nothing on another airline's offer", async () => {
    const { career } = await courted();
    await career.request('pilot:apply-airline', career.repos.airlines.findByIcao('RYR')?.id ?? 0, null);
    expect(career.pilot.money).toBe(20_000);
  });

  it('keeps no part of a bonus that could not be paid in full', async () => {
    const { career, sign } = await courted();
    // The failure must undo the whole bonus without undoing the signing, so the pilot has the job
    // and the money is unchanged.
    vi.spyOn(career.repos.pilot, 'adjustReputation').mockImplementationOnce(fail);
    expect((await sign()).currentAirlineId).not.toBeNull();
    expect(career.pilot.money).toBe(20_000);
  });

  it('asks a recruit who can fly none of the fleet which course to book', async () => {
    const career = await startInboxCareer(LINE_PILOT);
    career.employ('EZY');
    career.app.inbox.onGameEvent('airlineSigned');
    expect(career.newest('mail-airline-rating-choice').actions[0]?.deeplink?.view).toBe('training');
  });

  it('writes about the course after the flight that opens it, and closes the letter once the pilot is rated', async () => {
    const career = await startInboxCareer({ level: 1, initialLicenseCode: 'C172' });
    const letters = () => career.items('mail-airline-rating-choice');
    career.employ('LOG');
    career.app.inbox.onGameEvent('airlineSigned');
    career.logFlight();
    expect(letters()).toEqual([]);

    // The first flight came at a level where no course was open. With the xp of level 3 one is,
    // and the next flight brings the letter.
    career.repos.pilot.adjustXp(totalXpForLevel(3));
    career.logFlight();
    expect(letters()).toMatchObject([{ status: 'unread' }]);
    career.repos.pilot.addLicense(career.pilot.id, 'BN2');
    career.logFlight();
    expect(letters()).toMatchObject([{ status: 'actioned' }]);
  });
});
