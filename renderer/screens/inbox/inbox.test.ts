/*
 * Checks the rules behind the inbox without drawing it: whether a mail awaits a decision, which
 * actions remain, when putting it away needs a question, what a folder lists and opens, and which
 * enclosures are accepted. Items come from sampleItem with a few fields overridden, so a case
 * spells out what matters to it. The clock is passed in as NOW, which makes expiry exact and
 * repeatable.
 */
import { describe, expect, it } from 'vitest';
import type { FlightOffer } from '#shared/flights/flightOffer.ts';
import type { InboxAction } from '#shared/inbox/inboxAction.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { sampleItem } from '#shared/inbox/testing/sampleItem.ts';
import { readAttachments } from './attachments/readAttachments.ts';
import { disposalQuestion } from './list/disposal.ts';
import { senderOptions, unfiltered, viewFolder } from './mailFilter.ts';
import { availableActions, needsDecision, outcomeOf } from './mailStanding.ts';

/**
 * An expiresAt of 1 is long past by this clock, and one equal to NOW tests the boundary itself.
 */
const NOW = 1_000;
/**
 * Its id is what marks the reward as received in outcomeOf, ahead of the search for a chosen
 * action's label.
 */
const RECEIVE: InboxAction = { id: 'receive', label: 'Receive $500', kind: 'effect' };
const DECLINE: InboxAction = { id: 'decline', label: 'Decline', kind: 'dismiss' };
/**
 * Neither its kind nor a link makes this a decision. The entry in effects does, which is why its
 * withdrawal has an outcome to report.
 */
const ACKNOWLEDGE: InboxAction = {
  id: 'acknowledge',
  label: 'Acknowledge',
  kind: 'acknowledge',
  effects: [{ type: 'airlineTerminate', airlineId: 7, when: { kind: 'immediate' } }],
};
/**
 * A link with no payload takes nothing up, so it never calls for a decision and outlives the
 * answer.
 */
const LOGBOOK: InboxAction = { id: 'view', label: 'Open logbook', kind: 'deeplink', deeplink: { view: 'logbook' } };
/**
 * The signAirlineId in the payload turns this link into an answer, so it goes once the mail is
 * closed.
 */
const SIGN: InboxAction = {
  id: 'sign',
  label: 'Sign',
  kind: 'deeplink',
  deeplink: { view: 'contracts', payload: { signAirlineId: 7 } },
};
/**
 * The spread brings along the kind and the label, but the deeplink is replaced whole. No
 * signAirlineId is left in it, so trainingGroupKey alone has to make this a decision.
 */
const TRAIN: InboxAction = {
  ...SIGN,
  id: 'train',
  deeplink: { view: 'training', payload: { trainingGroupKey: 'atr' } },
};

describe('where a mail stands', () => {
  // The columns are the case name, the overridden fields, whether a decision is needed, the ids of
  // the actions left, and the outcome text. Undefined in the last column means that there is no
  // outcome.
  it.each<[string, Partial<InboxItem>, boolean, string[], string | undefined]>([
    ['links alone', { actions: [LOGBOOK], status: 'expired' }, false, ['view'], undefined],
    ['an open reward', { actions: [RECEIVE, LOGBOOK] }, true, ['receive', 'view'], undefined],
    [
      'a claimed reward, long after',
      { actions: [RECEIVE, LOGBOOK], status: 'actioned', responseChosen: 'receive', expiresAt: 1 },
      false,
      ['view'],
      'Reward received.',
    ],
    ['expired before the sweep', { actions: [RECEIVE], expiresAt: NOW }, false, [], 'This expired unanswered.'],
    ['a contract on offer', { actions: [SIGN, DECLINE] }, true, ['sign', 'decline'], undefined],
    [
      'a declined contract',
      { actions: [SIGN, DECLINE], status: 'archived', responseChosen: 'decline' },
      false,
      [],
      'You answered: Decline',
    ],
    ['a course to choose', { actions: [TRAIN] }, true, ['train'], undefined],
    ['a course no longer owed', { actions: [TRAIN], status: 'actioned' }, false, [], 'This no longer needs an answer.'],
    [
      'a withdrawn contract',
      { category: 'Offer', actions: [SIGN], status: 'archived' },
      false,
      [],
      'This offer is closed.',
    ],
    ['a withdrawn dismissal', { actions: [ACKNOWLEDGE], status: 'archived' }, false, [], 'This was withdrawn.'],
  ])('%s', (_name, fields, undecided, actionIds, outcome) => {
    // The same item and clock go through all three functions, so that their answers are checked
    // for agreement.
    const item = sampleItem(fields);
    expect(needsDecision(item, NOW)).toBe(undecided);
    expect(availableActions(item, NOW).map(({ id }) => id)).toEqual(actionIds);
    expect(outcomeOf(item, NOW)?.text).toBe(outcome);
  });
});

it('asks before a mail is put away only when something goes with it', () => {
  // The cast is enough because disposalQuestion compares nothing of the offer but its contractId.
  const effect = { type: 'flightOffer', offer: { contractId: 'SPC-1' } as FlightOffer } as const;
  // The mail is already answered, so needsDecision is false and any question asked must come from
  // the held contract.
  const job = sampleItem({ status: 'actioned', actions: [{ ...RECEIVE, id: 'accept', effects: [effect] }] });
  const asked = (item: InboxItem, held?: string) =>
    (['file', 'delete'] as const).map((disposal) => disposalQuestion(item, disposal, held, NOW)?.title);
  // Filing and deleting both ask, since the bonus depends on the mail staying in the inbox.
  expect(asked(job, 'SPC-1')).toEqual(['Give up the bonus?', 'Give up the bonus?']);
  // Holding another contract puts nothing at stake: the mail is answered, so it can go without a
  // question.
  expect(asked(job, 'CHT-2')).toEqual([undefined, undefined]);
  // An unanswered offer can be filed freely and is asked about only when deleted.
  expect(asked(sampleItem({ actions: [SIGN] }))).toEqual([undefined, 'Delete without answering?']);
});

describe('a folder', () => {
  // Only the third mail is left at the sample's own status, which the next test needs to be
  // unread.
  const items = [
    sampleItem({ id: 'a', status: 'read', sender: 'Ben', senderOrg: 'Dispatch' }),
    sampleItem({ id: 'b', status: 'read', sender: 'Ada' }),
    sampleItem({ id: 'c', sender: 'Ben', senderOrg: 'Dispatch' }),
  ];

  it('keeps the open mail listed once it is read, instead of opening the next unread one', () => {
    // The filter alone would list just 'c'. The selection keeps 'b' although it is read, and the
    // equally read 'a' drops out.
    const { shown, open } = viewFolder(items, { ...unfiltered('inbox'), unread: true }, { id: 'b', index: 0 }, NOW);
    expect([shown.map(({ id }) => id), open?.id]).toEqual([['b', 'c'], 'b']);
  });

  it('opens the neighbour of a mail that has gone', () => {
    const opened = (index: number) => viewFolder(items, unfiltered('inbox'), { id: 'gone', index }, NOW).open?.id;
    // Index 1 now belongs to 'b'. Index 3 is past the end of three mails and is clamped to 2,
    // which is 'c'.
    expect([opened(1), opened(3)]).toEqual(['b', 'c']);
  });

  it('offers each sender once, named as in the rows, the chosen one included', () => {
    // 'Bank' has no mail here but is the chosen sender, so it is listed and sorted among the
    // others. The two mails from 'Ben' give one entry.
    expect(senderOptions(items, 'Bank').map(({ label }) => label)).toEqual(['All senders', 'Ada', 'Bank', 'Ben']);
  });
});

it('draws only the enclosures that are whole', () => {
  const leg = { fl: 'KL1', dep: 'AMS', arr: 'LHR' };
  // Every enclosure is broken in its own way: a record as a value, a missing airport, a null
  // entry, missing keys, a list as a value, and an offer that is a string.
  const meta = {
    details: { depIcao: 'EHAM', arrIcao: 'EGLL', callsign: {} },
    ofp: { depIcao: 'EHAM' },
    crew: [null, { name: 'Ada' }],
    legs: [leg, {}, { ...leg, fl: [{}] }],
    offer: 'x',
    display: {},
  };
  // Of the three legs, the one whole leg survives, which shows that lists are filtered and not
  // refused outright.
  expect(readAttachments(sampleItem({ meta }))).toEqual({
    details: null,
    plan: null,
    crew: [],
    legs: [leg],
    job: null,
    picture: null,
  });
});
