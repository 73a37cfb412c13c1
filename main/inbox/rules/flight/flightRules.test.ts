/*
 * Runs the flight rules through a whole test career, from acceptance to the logbook, and checks
 * which mails are delivered or queued. Flights are logged with figures on either side of a limit,
 * so most cases pin down where a rule begins to apply. Flight log ids start at 1 in a fresh career
 * and rise by one, and several expectations rely on that.
 */
import { expect, it, vi } from 'vitest';
import { postCharter, samplePlan } from '#main/career/testing/sampleJobs.ts';
import { FANMAIL_VARIANTS } from '#main/inbox/templates/mail/social/passengerWording.ts';
import { startInboxCareer } from '#main/inbox/testing/InboxCareer.ts';
import { HOUR_MS, MINUTE_MS } from '#shared/math/durations.ts';
import { flightChance } from './flightChance.ts';

it('confirms and briefs an accepted charter, and keeps the plan as first filed', async () => {
  const career = await startInboxCareer();
  // One hour more than the reminder's limit, so the first sync must stay silent.
  const contractId = postCharter(career.repos, { deadlineAt: Date.now() + 49 * HOUR_MS });
  await career.request('active-flight:accept', { contractId, travelConsent: true });
  await career.request('active-flight:set-simbrief-ofp', samplePlan({ cruiseAltitudeFl: 70 }));
  // A second plan with another cruise level. The mail must still show 70, the level of the first.
  await career.request('active-flight:set-simbrief-ofp', samplePlan({ cruiseAltitudeFl: 90 }));
  expect(career.newest('mail-flight-briefing').meta).toMatchObject({ contractId, details: { operator: 'Charter' } });
  expect(career.items('mail-simbrief-briefing')).toMatchObject([{ meta: { ofp: { cruiseFl: 70 } } }]);

  const reminders = [];
  // The waits add up, leaving 49, 48 and then 47 hours. The reminder comes at exactly 48 and is
  // not repeated.
  for (const wait of [0, HOUR_MS, HOUR_MS]) {
    await career.syncAfter(wait);
    reminders.push(career.items('mail-charter-deadline').length);
  }
  expect(reminders).toEqual([0, 1, 1]);
});

// The two aircraft differ in the size of their flight deck: the C172 is flown by one pilot and has
// no jumpseat to offer, the A320 by two.
it.each([
  ['C172', 0],
  ['A320', 1],
])(
  'reports the restrictions of a flight in the %s once, and asks for its jumpseat if there is one',
  async (aircraftCode, asked) => {
    const career = await startInboxCareer({ initialLicenseCode: aircraftCode });
    const contractId = postCharter(career.repos, { aircraftCode });
    await career.request('active-flight:accept', { contractId, travelConsent: true });
    // Set after the acceptance, so that the roll made there does not decide the result.
    career.repos.activeFlight.setRestrictions({ apuRestricted: true, flapsRestricted: true, flapsMaxIndex: 2 });
    // The draw is the same for both calls below, so the second differs only in that the mails
    // already exist.
    vi.mocked(Math.random).mockReturnValue(0.19);
    career.app.inbox.onFlightAccepted();
    career.app.inbox.onFlightAccepted();
    expect([career.items('mail-flight-restrictions').length, career.items('mail-jumpseat').length]).toEqual([1, asked]);
  },
);

it('debriefs each flight with its highlights, and settles a charter but not a check ride', async () => {
  const career = await startInboxCareer();
  career.logFlight({ contractId: 'CHK-1' });
  // Two highlights in one flight: an airport not landed at before, reached by diversion, and a
  // block time beyond that of the first flight.
  career.logFlight({ contractId: 'CHT-1', divertedToIcao: 'EBBR', blockMinutes: 61 });
  career.logFlight({ contractId: 'CHK-2' });
  // The mails come in the order the flights were logged. The first is skipped, and an empty rest
  // proves that there is one debrief for each flight.
  const [, diverted, plain, ...others] = career.items('mail-flight-debrief');
  expect(diverted?.body).toMatch(/First time landing at .+ \(EBBR\)\.\n.+Longest flight of your career so far\./);
  expect(plain?.body).not.toContain('Worth noting');
  expect(others).toEqual([]);
  expect(career.items('mail-charter-complete')).toHaveLength(1);
});

it('commends streaks and milestones on the flight that completes them', async () => {
  const career = await startInboxCareer();
  // Minutes late for each of ten flights. Fifteen still counts as on time and sixteen does not, so
  // flights 2 to 6 make a streak of five, flight 7 ends it, and the last three are too few for
  // another.
  for (const late of [16, 0, 0, 0, 0, 15, 16, 0, 0, 0]) {
    const scheduledArrivalAt = Date.now() + (1 - late) * MINUTE_MS;
    career.logFlight({ landingRateFpm: -200, scheduledArrivalAt });
  }
  // Every landing here is soft, so this streak runs on through the late arrivals and earns its
  // bonus three times within the ten flights.
  expect(career.queued('mail-greaser-recognition').map(({ bonus }) => bonus)).toEqual([1_500, 3_000, 7_500]);
  expect(career.queued('mail-on-time-streak')).toEqual([{ flightLogId: 6, streak: 5, bonus: 3_000 }]);
  expect(career.queued('mail-milestone')).toEqual([{ milestone: 10, bonus: 1_000 }]);
});

it('reviews rough landings, and puts the worst in the news', async () => {
  const career = await startInboxCareer();
  // The ids follow this order, 1 to 5. The first two are not rough, -599 earns a review but falls
  // one short of the news, and -600 is the first to make both.
  for (const landingRateFpm of [-450, 60, -599, -600, -800]) career.logFlight({ landingRateFpm });
  expect(career.queued('mail-rough-flight-review').map((meta) => meta.landingRateFpm)).toEqual([-599, -600, -800]);
  expect(career.items('news-hard-landing').map(({ meta }) => meta.flightLogId)).toEqual([4, 5]);
});

it('remarks on a burn that is a tenth off the plan', async () => {
  const career = await startInboxCareer();
  const simbrief = { ...samplePlan({ fuelTripKg: 900, fuelTaxiKg: 100 }), routeWaypoints: [], fetchedAt: null };
  // Against 900 + 100 = 1,000 kg planned, 1,099 is 9.9 percent over and goes unmentioned, while
  // 900 is exactly 10 percent under and is remarked on.
  for (const fuelBurnedKg of [1_099, 900]) career.logFlight({ simbrief, fuelBurnedKg });
  expect(career.queued('mail-fuel-performance')).toMatchObject([{ plannedKg: 1_000, deltaPct: -10 }]);
});

it('draws passenger letters by a chance that the flight itself fixes', async () => {
  // These values pin the formula itself. Changing a salt or a multiplier would change which
  // flights receive letters.
  expect(flightChance(1, 'fanmail')).toBeCloseTo(0.32585, 4);
  expect(flightChance(1, 'complaint')).toBeCloseTo(0.94388, 4);
  const ids = Array.from({ length: 40 }, (_, index) => index + 1);
  const career = await startInboxCareer();
  for (const id of ids) {
    // Flights 1 to 20 are good enough for praise and 21 to 40 bad enough for a complaint, so no
    // flight qualifies for both.
    career.logFlight(id <= 20 ? { scoreTotal: 90, landingRateFpm: -150 } : { scoreTotal: 45, landingRateFpm: -700 });
  }
  const about = (id: 'mail-fanmail' | 'mail-complaint') => career.queued(id).map(({ flightLogId }) => flightLogId);
  expect(about('mail-fanmail')).toEqual(ids.filter((id) => id <= 20 && flightChance(id, 'fanmail') < 0.1));
  expect(about('mail-complaint')).toEqual(ids.filter((id) => id > 20 && flightChance(id, 'complaint') < 0.1));
  // Without this the two comparisons above could pass with empty lists.
  expect(Math.min(about('mail-fanmail').length, about('mail-complaint').length)).toBeGreaterThan(0);

  const written = career.queued('mail-fanmail');
  const notes = written.map(({ flavorIndex }) => FANMAIL_VARIANTS[Number(flavorIndex)]);
  // No wording may come twice while there are unused ones that fit.
  expect(new Set(notes).size).toBe(notes.length);
  // A single has no seat rows, and a check ride no passengers.
  expect(Math.max(...notes.map((note) => note?.seats ?? Number.NaN))).toBeLessThanOrEqual(3);
  // The ids only set the number of rounds here. These flights get new ids of their own, and the
  // queue must stay as it was.
  for (const _id of ids) career.logFlight({ scoreTotal: 90, contractId: 'CHK-1' });
  expect(career.queued('mail-fanmail')).toEqual(written);

  // Nobody praises a firm touchdown.
  for (const _id of ids) career.logFlight({ scoreTotal: 90, landingRateFpm: -250 });
  // New letters are added at the end of the queue, so what follows the earlier ones comes from the
  // firm landings.
  const later = career.queued('mail-fanmail').slice(written.length);
  // Requires at least one later letter that is not about the touchdown. An empty list would
  // satisfy the next check without proving anything.
  expect(later.map(({ flavorIndex }) => Boolean(FANMAIL_VARIANTS[Number(flavorIndex)]?.aboutTouchdown))).toContain(
    false,
  );
  expect(later.filter(({ flavorIndex }) => FANMAIL_VARIANTS[Number(flavorIndex)]?.aboutTouchdown)).toEqual([]);
});
