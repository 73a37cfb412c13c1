/*
 * Carries out the player's answer to an inbox item. It looks up the item and the action, turns
 * down an answered or expired item unless the action is a link, then applies the effects and
 * records the answer inside one commit scope. Flight offers are accepted here, while the other
 * effects go to `applyEffect`. The caller gets back where to navigate and which effects were
 * declared.
 */
import { commitScope } from '#main/store/commitScope.ts';
import { hasExpired, isAnswered, isLink } from '#shared/inbox/answering.ts';
import type { InboxAction, InboxActOptions, InboxActResult, InboxEffect } from '#shared/inbox/inboxAction.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import type { Mailroom } from '../delivery/Mailroom.ts';
import { acceptFlightOffer } from '../offers/acceptFlightOffer.ts';
import { applyEffect } from './applyEffect.ts';

interface Answer {
  result: InboxActResult;
  /** What was applied, for the caller to follow up once it has committed. */
  effects: readonly InboxEffect[];
}

/** Applies the action's effects and records the answer: all of it, or nothing. */
export function answerItem(mailroom: Mailroom, itemId: string, actionId: string, options: InboxActOptions): Answer {
  const { repos, now } = mailroom;
  const item = repos.inbox.get(itemId);
  if (!item) throw new Error('Inbox item not found');
  const action = item.actions.find(({ id }) => id === actionId);
  if (!action) throw new Error('Action not found on item');
  // A link never sets a status, so it may be followed again, even on an item that is answered or
  // expired.
  if (!isLink(action)) assertAnswerable(item, now);

  commitScope(() => applyAction(mailroom, item, action, options));
  // Reached only once the scope has returned, so an answer that throws does not flag a change.
  mailroom.changed = true;
  return { result: navigationAfter(action), effects: action.effects ?? [] };
}

function applyAction(mailroom: Mailroom, item: InboxItem, action: InboxAction, options: InboxActOptions): void {
  for (const effect of action.effects ?? []) {
    // `applyEffect` does nothing for a flight offer, so the offer has to be caught before it gets
    // there.
    if (effect.type === 'flightOffer') {
      acceptFlightOffer(mailroom, effect.offer, options.parkBriefing === true);
      // The bonus is paid only on an offer that lies in the inbox.
      mailroom.repos.inbox.unarchive(item.id);
    } else applyEffect(mailroom.repos, effect, item, mailroom.now);
  }
  recordAnswer(mailroom, item, action);
}

function assertAnswerable(item: InboxItem, now: number): void {
  if (isAnswered(item)) throw new Error('This has already been answered.');
  if (hasExpired(item, now)) throw new Error('This has expired.');
}

function recordAnswer({ repos, now }: Mailroom, { id }: InboxItem, action: InboxAction): void {
  repos.inbox.markRead(id, now);
  if (isLink(action)) return;
  // The action's id is stored with the status, so the item keeps which answer was chosen.
  repos.inbox.setStatus(id, action.kind === 'dismiss' ? 'archived' : 'actioned', action.id);
  if (action.kind === 'dismiss') repos.inbox.archive(id, now);
}

function navigationAfter({ kind, deeplink, effects }: InboxAction): InboxActResult {
  // A deeplink with a target wins over a flight offer. Without either, the empty result asks for
  // no navigation.
  if (kind === 'deeplink' && deeplink) return { navigate: deeplink };
  return effects?.some(({ type }) => type === 'flightOffer') ? { navigate: { view: 'live-flight' } } : {};
}
