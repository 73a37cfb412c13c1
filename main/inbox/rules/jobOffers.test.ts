/*
 * Follows special job offers through a test career: when one arrives, what it pays, what accepting
 * it does to a flight already on the board, and how the bonus and the thanks come afterwards. Two
 * helpers prepare a pilot who qualifies and an offer ready to be accepted. Several cases make a
 * mail fail on purpose, to show that nothing is left half done.
 */
import { expect, it, vi } from 'vitest';
import { postCharter } from '#main/career/testing/sampleJobs.ts';
import { payoutForRoute } from '#shared/balancing/rewards.ts';
import type { FlightOffer } from '#shared/flights/flightOffer.ts';
import { specialRouteFromContractId } from '#shared/flights/specials/specialRouteFromContractId.ts';
import type { InboxActOptions } from '#shared/inbox/inboxAction.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import { roundToStep } from '#shared/math/rounding.ts';
import { generateOffer } from '../offers/generateOffer.ts';
import { fail, type InboxCareer, startInboxCareer, templateOf } from '../testing/InboxCareer.ts';

/** A pilot rated on everything, whose reputation crosses no milestone with a bonus or two. */
async function soughtAfter(reputation = 55): Promise<InboxCareer> {
  const career = await startInboxCareer({ level: 2, reputation });
  // Adds the licences the pilot lacks, so that no aircraft is ruled out for want of a rating.
  for (const { code } of career.repos.aircraft.listAll()) {
    if (!career.pilot.licenses.includes(code)) career.repos.pilot.addLicense(career.pilot.id, code);
  }
  return career;
}

function spawnOffer(career: InboxCareer) {
  const { id, actions, meta } = career.spawn('mail-offer-special');
  // The first action of the mail is the one that accepts. Calling this again repeats the request
  // on the same offer.
  const accept = (options?: InboxActOptions) => career.request('inbox:act', id, actions[0]?.id ?? '', options);
  return { id, offer: meta.offer as FlightOffer, accept };
}

it('offers a job from the third flight on, then waits a week or ten flights', async () => {
  const career = await soughtAfter();
  vi.mocked(Math.random).mockReturnValue(0.5);
  // Logs the flights, moves the clock and returns the running total of offers, so each expectation
  // below builds on the ones before.
  const offersAfter = async (flights: number, ms: number) => {
    for (let n = 0; n < flights; n++) career.logFlight();
    await career.syncAfter(ms);
    return career.items('mail-offer-special').length;
  };
  expect(await offersAfter(2, 0)).toBe(0);
  expect(await offersAfter(1, 0)).toBe(1);
  // Nine flights after the first offer are not enough; the tenth brings the second offer.
  expect(await offersAfter(9, 0)).toBe(1);
  expect(await offersAfter(1, 0)).toBe(2);
  // One millisecond short of a week without flying. The next step adds it and the third offer
  // arrives.
  expect(await offersAfter(0, 7 * DAY_MS - 1)).toBe(2);
  expect(await offersAfter(0, 1)).toBe(3);
});

it('prices a job well above the board, and has none for a pilot of little standing', async () => {
  const { repos, pilot } = await soughtAfter();
  expect(generateOffer(repos, { ...pilot, reputation: 44 }, 0)).toBeNull();
  // Standing alone does not help a pilot whose only rating is one that yields no job.
  expect(generateOffer(repos, { ...pilot, reputation: 75, licenses: ['B789'] }, 0)).toBeNull();

  const offer = generateOffer(repos, pilot, 0)?.offer ?? fail();
  // The pay is 3.2 times the usual rate for the distance, rounded to a step of 50. The bonus is
  // half of the rounded pay, so 5,100 would add 2,550.
  const payout = roundToStep(payoutForRoute(offer.distanceNm) * 3.2, 50);
  expect(offer).toMatchObject({ payout, bonusPayout: roundToStep(payout / 2, 50), bonusReputation: 7 });
  expect(specialRouteFromContractId(offer.contractId)?.category).toBe(
    repos.aircraft.findByCode(offer.aircraftCode)?.category,
  );
});

it('takes an offered job in place of a briefed flight only with consent, and never half way', async () => {
  const career = await soughtAfter();
  const contractId = postCharter(career.repos);
  await career.request('active-flight:accept', { contractId, travelConsent: true });
  const { money } = career.pilot;
  const { offer, accept } = spawnOffer(career);

  await expect(accept()).rejects.toThrow('Release the flight you have on the board before accepting a new job.');
  // Breaks the briefing mail of the new flight once, in the middle of the acceptance. The old
  // flight must then still be on the board.
  vi.spyOn(templateOf('mail-flight-briefing'), 'build').mockImplementationOnce(fail);
  await expect(accept({ parkBriefing: true })).rejects.toThrow('broken');
  expect(career.repos.activeFlight.get()?.contractId).toBe(contractId);

  expect(await accept({ parkBriefing: true })).toEqual({ navigate: { view: 'live-flight' } });
  expect(career.repos.activeFlight.get()?.contractId).toBe(offer.contractId);
  // The pilot is moved to the departure airport of the job without being charged for the trip.
  expect(career.pilot).toMatchObject({ money, currentLocationIcao: offer.departureIcao });
  expect(career.newest('mail-flight-briefing').meta.contractId).toBe(offer.contractId);
});

it('leaves an offer its full hours, and brings it back from the archive, where no bonus would be found', async () => {
  const career = await soughtAfter();
  const { id, offer, accept } = spawnOffer(career);
  // Measured before the offer is archived. Two days later the deadline must lie this far from the
  // moment of acceptance, not from that of the offer.
  const timeToFly = offer.deadlineAt - Date.now();
  await career.request('inbox:archive', id);
  vi.setSystemTime(Date.now() + 2 * DAY_MS);
  await accept();
  expect(career.repos.activeFlight.get()?.deadlineAt).toBe(Date.now() + timeToFly);
  // A good score on another contract earns nothing, so the bonus is tied to the offer's own
  // contract id.
  career.logFlight({ contractId: 'CHT-ANOTHER-JOB', scoreTotal: 90 });
  expect(career.pilot.money).toBe(20_000);
  career.logFlight({ contractId: offer.contractId, scoreTotal: 90 });
  expect(career.pilot.money).toBe(20_000 + offer.bonusPayout);
});

// The bonus begins at a score of exactly 80.
it.each([
  [79, 0],
  [80, 1],
])('with a score of %i pays the bonus %i times, and the same client says thank you', async (scoreTotal, times) => {
  const career = await soughtAfter();
  const { offer } = spawnOffer(career);
  // The first attempt at the bonus mail fails, and the event sent after the flight gives it a
  // second.
  const build = vi.spyOn(templateOf('mail-offer-bonus'), 'build').mockImplementationOnce(fail);
  career.logFlight({ contractId: offer.contractId, scoreTotal });
  career.app.inbox.onGameEvent('flightCompleted');
  // With a qualifying score the mail is built twice, once in vain, yet money and reputation rise
  // only once. Below the limit it is not attempted at all.
  expect(build).toHaveBeenCalledTimes(2 * times);
  expect(career.pilot).toMatchObject({ money: 20_000 + times * offer.bonusPayout, reputation: 55 + times * 7 });

  // Sends what is waiting in the queue. The thanks arrive with either score, from the person who
  // made the offer.
  await career.request('inbox:debug-fire-pending');
  expect(career.items('mail-special-thanks')).toMatchObject([
    { senderPerson: career.newest('mail-offer-special').senderPerson },
  ]);
});
