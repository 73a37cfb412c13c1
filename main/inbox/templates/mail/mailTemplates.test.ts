/*
 * Checks rules that hold across the whole set of mail templates, then the details of a few
 * letters. The broad test writes nearly every letter with empty meta and looks for traces of
 * missing data, while the later ones cover bonuses, a missing airline name, the career file and
 * lists of ratings. All of them go through `writeMail`, so they see the finished letter.
 */
import { expect, it } from 'vitest';
import type { CareerDossier } from '#shared/careers/careerDossier.ts';
import { HAND_WRITTEN_IDS } from '../templateIds.ts';
import { mailTemplates } from './mailTemplates.ts';
import { writeMail } from './testing/writeMail.ts';

/** These only set out the record that they are handed. */
const NEED_THEIR_META = ['mail-career-dossier', 'mail-offer-special', 'mail-special-thanks'];

it('falls back on sound words when a letter is handed no meta', () => {
  // Equal lengths catch a template whose id is absent from `HAND_WRITTEN_IDS`, which the loop
  // below would otherwise skip silently.
  const ids = HAND_WRITTEN_IDS.filter((id) => mailTemplates.some((template) => template.id === id));
  expect(ids).toHaveLength(mailTemplates.length);
  for (const id of ids.filter((candidate) => !NEED_THEIR_META.includes(candidate))) {
    const { subject, body, senderOrg, actions } = writeMail(id, {}, { currentAirlineName: null });
    const shown = [subject, body, senderOrg ?? '', ...actions.map(({ label }) => label)].join('|');
    // Besides leaked values, the pattern catches a fallback that doubles an article, as in "the
    // your", and an empty paragraph that leaves three line breaks in a row.
    expect(shown, id).not.toMatch(/undefined|null|NaN|false|the your|the the|\n\n\n/);
  }
});

// The last column is the reputation change expected on arrival; null means that the letter must
// carry no arrival effects at all.
it.each([
  ['mail-milestone', { milestone: 1000 }, '1,000-flight recognition bonus', 1],
  ['mail-greaser-recognition', { streak: 5 }, '5-greaser streak bonus', 1],
  ['mail-on-time-streak', { streak: 10 }, '10-flight on-time streak bonus', 1],
  ['mail-reputation-milestone', { reputation: 75 }, 'Reputation 75 recognition bonus', null],
  ['mail-airline-flight-hours', { hours: 1000 }, '1000 hours at Northway', null],
  ['mail-eom', { month: '2026-02' }, 'Employee of the Month bonus', 2],
] as const)('%s offers its bonus only when there is one', (id, meta, description, delta) => {
  const paid = writeMail(id, { ...meta, bonus: 2500 });
  expect(paid.actions).toMatchObject([{ id: 'receive', effects: [{ type: 'money', amount: 2500, description }] }]);
  expect(paid.body).toContain('bonus');
  expect(paid.meta).toMatchObject(meta);

  // A bonus of 0 must remove the action and every mention of the word, yet the reputation change
  // still applies.
  const unpaid = writeMail(id, { ...meta, bonus: 0 });
  expect(unpaid.actions).toEqual([]);
  expect(unpaid.body).not.toContain('bonus');
  expect(unpaid.effectsOnArrival).toEqual(delta === null ? undefined : [{ type: 'reputation', delta }]);
});

it('names the employer of the day in an award that an older version queued without a name', () => {
  expect(writeMail('mail-eom', { month: '2026-02' }).senderOrg).toBe('Northway · Crew Awards');
});

it('sets out the career file, with the next departure in UTC', () => {
  // The null employer and empty fleet are deliberate: the expected text runs from the ratings
  // straight to the bank balance, with no fleet line between. Months in `Date.UTC` count from 0,
  // so 2 is March.
  const dossier: CareerDossier = {
    bio: 'Twelve winters of island flying.',
    rank: 'Captain',
    level: 14,
    employer: null,
    hours: 4200,
    flights: 3100,
    ratings: ['Twin Otter', 'Dash 8'],
    fleet: [],
    money: 81_000,
    next: {
      flightNumber: 'CH12',
      from: 'Bodø',
      to: 'Røst',
      aircraft: 'Dash 8',
      offBlocksAt: Date.UTC(2026, 2, 7, 0, 5),
    },
  };
  const { body } = writeMail('mail-career-dossier', { dossier });
  expect(body).toContain(
    'Employer: Freelance\nExperience: 4,200 hours over 3,100 flights\nType ratings: Twin Otter, Dash 8\nIn the bank: $81,000',
  );
  expect(body).toContain('00:05 UTC on 7 March');
});

it('names at most eight new ratings, by code when the names do not pair up', () => {
  // Nine codes against one name cannot be paired, so codes are shown: eight are listed and the
  // ninth becomes "plus 1 more".
  const aircraftCodes = [...'ABCDEFGHI'];
  expect(writeMail('mail-type-rating-earned', { aircraftCodes, aircraftNames: ['Only one'] }).body).toContain(
    'A, B, C, D, E, F, G and H, plus 1 more',
  );
  expect(writeMail('mail-type-rating-earned', { aircraftCode: 'C208', aircraftName: 'Caravan' })).toMatchObject({
    eligible: true,
    subject: 'Type rating added: C208',
    body: expect.stringContaining('Caravan (C208)'),
  });
});
