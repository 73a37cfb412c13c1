/*
 * Checks the employment letters from recruitment to dismissal through writeMail. One test passes
 * the meta of a news story on to the offer, as the follow-up would; the others supply the facts
 * directly and look at eligibility, buttons and figures.
 */
import { expect, it } from 'vitest';
import { writeMail } from '../testing/writeMail.ts';

it('hands the recruiting airline from the story to an offer by its own recruiters', () => {
  const recruitingAirline = { id: 9, name: 'Sakura', icao: 'SKA', country: 'JP', baseIcao: 'RJTT', baseCity: null };
  const story = writeMail('news-recruiting', {}, { recruitingAirline });
  // 7,200,000 ms puts the offer two hours after the story.
  expect(story.effectsOnArrival).toMatchObject([{ templateId: 'mail-airline-offer', when: { ms: 7_200_000 } }]);

  const offer = writeMail('mail-airline-offer', story.meta);
  expect(offer).toMatchObject({
    eligible: true,
    senderRegion: 'asia',
    subject: 'First Officer position, Sakura',
    senderAirlineId: 9,
    actions: [{ deeplink: { view: 'contracts', payload: { signAirlineId: 9 } } }, { kind: 'dismiss' }],
    meta: { airlineId: 9, signingBonus: 15_000, signingReputation: 3 },
  });
  // With no base city the text falls back on the code RJTT.
  expect(offer.body).toMatch(/Sakura \(SKA\).*based at RJTT.*\$15,000/);
  // An airline does not recruit a pilot it already employs.
  expect(writeMail('mail-airline-offer', story.meta, { currentAirlineId: 9 }).eligible).toBe(false);
});

// The eligible row with airline 7 and the refused one with 8 show that writeMail's default pilot
// works for airline 7.
it('dismisses only a pilot still with the airline, and only on acknowledgement', () => {
  const letter = writeMail('mail-termination', { airlineId: 7 });
  expect(letter).toMatchObject({
    eligible: true,
    actions: [{ effects: [{ type: 'airlineTerminate', airlineId: 7 }] }],
  });
  // Were the termination to run on arrival, the pilot would lose the job before reading the
  // letter.
  expect(letter.effectsOnArrival).toBeUndefined();
  expect(writeMail('mail-termination', { airlineId: 8 }).eligible).toBe(false);
});

it('links each open fleet to its course', () => {
  const boeing = { groupKey: 'b737', label: 'Boeing 737', fleetTypes: ['737-700', '737-800'] };
  const one = writeMail('mail-airline-rating-choice', {}, { airlineRatingChoices: [boeing] });
  expect(one.actions).toMatchObject([
    { id: 'train-b737', label: 'Book the Boeing 737 course', deeplink: { payload: { trainingGroupKey: 'b737' } } },
  ]);
  // A second fleet shortens the button labels, and the empty type list checks that "ATR" gets no
  // empty brackets.
  const airlineRatingChoices = [boeing, { groupKey: 'atr', label: 'ATR', fleetTypes: [] }];
  const two = writeMail('mail-airline-rating-choice', {}, { airlineRatingChoices });
  expect(two.actions.map(({ label }) => label)).toEqual(['Boeing 737', 'ATR']);
  expect(two.body).toContain('\n\n  Boeing 737 (737-700, 737-800)\n  ATR\n\n');
});

it('quotes the old and the new pay in a contract review', () => {
  const { body, actions } = writeMail('mail-contract-negotiation', {
    rankTitle: 'Captain',
    oldPayLevel: 9,
    forLevel: 10,
  });
  // The hours explain the step: 3 × $123 is $369 and 3 × $129 is $387, and each leg adds the same
  // $200 on top.
  expect(body).toContain('  Hourly rate: $123 to $129\n  Typical 3-hour leg: $569 to $587');
  expect(actions[0]?.effects).toEqual([{ type: 'renegotiateContract' }]);
});
