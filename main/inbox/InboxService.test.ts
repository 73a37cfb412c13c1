/*
 * Tests the inbox in a running career, through requests and direct service calls. A test starts
 * its own career, spawns items, queues follow-ups or logs a flight, moves time on where needed,
 * and then reads the feed, the pilot's money, the queue or what was broadcast. The money checks
 * rest on a starting balance of 20,000.
 */
import { describe, expect, it, vi } from 'vitest';
import { usedMarketMultiplier } from '#main/career/market/usedDemand.ts';
import { postCharter } from '#main/career/testing/sampleJobs.ts';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '#shared/math/durations.ts';
import { enqueuePending } from './delivery/enqueuePending.ts';
import { fail, type InboxCareer, startInboxCareer, templateOf } from './testing/InboxCareer.ts';

describe('the feed', () => {
  it('pins, files and deletes, and a deleted item still counts as sent', async () => {
    const career = await startInboxCareer();
    const { request } = career;
    await request('active-flight:accept', { contractId: postCharter(career.repos), travelConsent: true });
    const booking = career.newest('mail-charter-accepted');
    const { id } = booking;

    await request('inbox:pin', id, true);
    expect((await request('inbox:list', 'mail'))[0]?.id).toBe(id);
    await request('inbox:archive', id);
    // Archiving also marks the item as read and takes off its pin.
    expect(await request('inbox:list-archived', 'mail')).toMatchObject([{ id, status: 'read', pinnedAt: null }]);
    await request('inbox:unarchive', id);
    await request('inbox:delete', id);
    expect(await request('inbox:get', id)).toBeNull();

    // The deleted booking is still remembered as sent, so the same flight does not bring a second
    // one.
    career.app.inbox.onFlightAccepted();
    expect(career.items('mail-charter-accepted')).toEqual([]);
    await request(
      'inbox:mark-read-many',
      (await request('inbox:list')).map((item) => item.id),
    );
    expect(await request('inbox:unread-counts')).toEqual({ mail: 0, news: 0, total: 0 });
  });

  it('announces mail, but not news, on the desktop', async () => {
    const career = await startInboxCareer();
    const { shell } = career.app;
    shell.focused = false;
    const mail = career.spawn('mail-simbrief');
    const news = career.spawn('news-weather');
    await vi.advanceTimersByTimeAsync(5_000);
    expect(mail.body.endsWith(`\n\nBest regards,\n${mail.sender}`)).toBe(true);
    // Both items are pushed to the page, in the order they were spawned, but the desktop hears of
    // the mail alone.
    expect(shell.pushed('inbox:delivered')).toEqual([[mail], [news]]);
    expect(shell.notifications).toEqual([{ title: mail.sender, body: mail.subject }]);
  });

  it('moves used prices the way that a story says', async () => {
    const { app, repos } = await startInboxCareer();
    app.inbox.spawnFromTemplate('news-used-demand-surge');
    expect(usedMarketMultiplier(repos, Date.now())).toBe(1.15);
  });

  it('prunes an overfull feed of its expired items only', async () => {
    const career = await startInboxCareer();
    const sample = career.spawn('mail-simbrief');
    // With the sample this makes 250 items, of which numbers 1 to 30 expired long ago. The pass
    // removes these 30 and leaves 220.
    for (let n = 1; n < 250; n++) career.repos.inbox.insert({ ...sample, id: `${n}`, expiresAt: n <= 30 ? 1 : null });
    await career.syncAfter(0);
    expect(career.app.inbox.list()).toHaveLength(220);
  });
});

describe('answers', () => {
  it('pays a claim once, and not after it has expired', async () => {
    const career = await startInboxCareer();
    const claim = (id: string) => career.request('inbox:act', id, 'receive');
    const { id } = career.spawn('mail-milestone');
    await claim(id);
    await expect(claim(id)).rejects.toThrow('This has already been answered.');

    const late = career.spawn('mail-milestone');
    // Seven days on is already too late for this item.
    vi.setSystemTime(Date.now() + 7 * DAY_MS);
    await expect(claim(late.id)).rejects.toThrow('This has expired.');
    await expect(claim('nothing')).rejects.toThrow('Inbox item not found');
    // This item is answered already, yet an unknown action gets its own error, so that test must
    // come before the one for a second answer.
    await expect(career.request('inbox:act', id, 'other')).rejects.toThrow('Action not found on item');
    // One payment of 5,000 on top of 20,000; the refused claims paid nothing.
    expect(career.pilot.money).toBe(25_000);
  });

  it('applies all of an answer or none of it', async () => {
    const career = await startInboxCareer();
    const { id } = career.spawn('mail-scam');
    // Breaks the step that queues the follow-up, once. The payment and the item's new status must
    // be undone with it, and no finance record may be announced.
    vi.spyOn(career.repos.inbox, 'insertPending').mockImplementationOnce(fail);
    await expect(career.request('inbox:act', id, 'invest')).rejects.toThrow('broken');
    expect([career.pilot.money, career.newest('mail-scam').status]).toEqual([20_000, 'unread']);
    expect(career.app.shell.pushed('finance:recorded')).toEqual([]);

    await career.request('inbox:act', id, 'invest');
    // The second try costs 10,000 and queues the police letter with the scam's own details.
    expect(career.pilot.money).toBe(10_000);
    expect(career.queued('mail-scam-police')).toEqual([career.newest('mail-scam').meta]);
  });

  it('files a dismissed item, whose links still work', async () => {
    const career = await startInboxCareer();
    const { id, meta } = career.spawn('mail-airline-offer');
    await career.request('inbox:act', id, 'decline');
    // Viewing the offer is a link and not an answer, so it works after declining and leaves
    // 'decline' as the chosen response.
    expect(await career.request('inbox:act', id, 'view')).toEqual({
      navigate: { view: 'contracts', payload: { signAirlineId: meta.airlineId } },
    });
    expect(await career.request('inbox:list-archived', 'mail')).toMatchObject([
      { status: 'archived', responseChosen: 'decline' },
    ]);
  });
});

describe('follow-ups', () => {
  // Writes straight to the queue with an immediate trigger, so the letter is due at the next pass;
  // nothing is delivered here.
  function queueDue({ repos }: InboxCareer, templateId: string, meta: Record<string, unknown> = {}): void {
    enqueuePending(repos, { templateId, trigger: { kind: 'immediate' }, condition: null, meta, createdAt: Date.now() });
  }
  const FINE = { flightLogId: 1, label: 'Overspeed', level: 3, seconds: 20, fine: 1_500 };

  it('spaces routine mail two hours apart and lets important mail through', async () => {
    const career = await startInboxCareer();
    queueDue(career, 'mail-milestone', { milestone: 10 });
    queueDue(career, 'mail-milestone', { milestone: 25 });
    queueDue(career, 'mail-foqa-fine', FINE);
    await career.syncAfter(0);
    // One millisecond short of two hours the second milestone letter is still held, and the next
    // millisecond releases it. The fine did not wait.
    await career.syncAfter(2 * HOUR_MS - 1);
    expect([career.items('mail-milestone').length, career.items('mail-foqa-fine').length]).toEqual([1, 1]);
    await career.syncAfter(1);
    expect(career.items('mail-milestone')).toHaveLength(2);
  });

  it('releases a flood of important mail over several passes', async () => {
    const career = await startInboxCareer();
    for (let letter = 0; letter < 60; letter++) queueDue(career, 'mail-foqa-fine', { ...FINE, fine: 1 });
    await career.syncAfter(0);
    // One pass lets 50 through, and the ten left over come with the next.
    expect(career.items('mail-foqa-fine')).toHaveLength(50);
    await career.syncAfter(MINUTE_MS);
    expect(career.items('mail-foqa-fine')).toHaveLength(60);
  });

  it('drops mail that is no longer eligible or no longer exists', async () => {
    const career = await startInboxCareer();
    // An offer from the airline that now employs the pilot is no longer eligible, and the second
    // letter has no template. Both must leave the queue as well as stay out of the feed.
    queueDue(career, 'mail-airline-offer', { airlineId: career.employ() });
    queueDue(career, 'mail-withdrawn');
    await career.syncAfter(0);
    expect([career.repos.inbox.listPending(), career.app.inbox.list('mail')]).toEqual([[], []]);
  });

  it('charges a fine once when its first delivery fails half way, and goes on with the pass', async () => {
    const career = await startInboxCareer();
    queueDue(career, 'mail-foqa-fine', FINE);
    queueDue(career, 'mail-milestone', { milestone: 10 });
    // Removing the queue entry belongs to the same delivery as the charge, so when it fails the
    // charge is undone and the fine is tried again later. The milestone behind it still arrives in
    // this pass.
    vi.spyOn(career.repos.inbox, 'deletePending').mockImplementationOnce(fail);
    await career.syncAfter(0);
    expect(career.pilot.money).toBe(20_000);
    expect(career.app.shell.pushed('inbox:delivered').map(([item]) => item.templateId)).toEqual(['mail-milestone']);

    await career.syncAfter(MINUTE_MS);
    // A further pass shows that the fine is not charged again: 20,000 less 1,500 stays 18,500.
    await career.syncAfter(MINUTE_MS);
    expect([career.pilot.money, career.items('mail-foqa-fine').length]).toEqual([18_500, 1]);
  });
});

it('logs a rule that fails, runs the next, and leaves the request to succeed', async () => {
  const career = await startInboxCareer();
  const logged = vi.spyOn(console, 'error');
  // Makes one rule of the flight-completed event throw. The charter letter must still arrive, and
  // the page hears of a single change.
  vi.spyOn(templateOf('mail-flight-debrief'), 'build').mockImplementation(fail);
  career.logFlight({ contractId: 'CHT-1' });
  expect(logged).toHaveBeenCalledWith('[inbox] flightCompleted failed:', 'broken');
  expect(career.items('mail-charter-complete')).toHaveLength(1);
  expect(career.app.shell.pushed('inbox:changed')).toHaveLength(1);
});
