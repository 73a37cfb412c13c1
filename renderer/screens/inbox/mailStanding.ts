import { hasExpired, isAnswered, isLink, RECEIVE_ACTION_ID } from '#shared/inbox/answering.ts';
import type { InboxAction } from '#shared/inbox/inboxAction.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';

function isOpen(item: InboxItem, now: number): boolean {
  return !isAnswered(item) && !hasExpired(item, now);
}

/** An airline's contract or course is taken up through a link to it, which therefore counts as an answer. */
function takesUpOffer({ deeplink }: InboxAction): boolean {
  return deeplink?.payload?.signAirlineId !== undefined || deeplink?.payload?.trainingGroupKey !== undefined;
}

/** Whether the action changes the career, unlike a link to read on or a plain dismissal. */
export function isDecision(action: InboxAction): boolean {
  return action.kind === 'effect' || Boolean(action.effects?.length) || takesUpOffer(action);
}

export function needsDecision(item: InboxItem, now: number): boolean {
  return isOpen(item, now) && item.actions.some(isDecision);
}

export function offersReward({ actions }: InboxItem): boolean {
  return actions.some(({ id }) => id === RECEIVE_ACTION_ID);
}

/** Once a mail is answered or has expired, only its links are left. */
export function availableActions(item: InboxItem, now: number): InboxAction[] {
  return isOpen(item, now) ? item.actions : item.actions.filter((action) => isLink(action) && !takesUpOffer(action));
}

export interface Outcome {
  text: string;
  taken: boolean;
}

/** What became of a mail's question; null while it is open, or when it asked none. */
export function outcomeOf(item: InboxItem, now: number): Outcome | null {
  if (item.responseChosen === RECEIVE_ACTION_ID) return { text: 'Reward received.', taken: true };
  const chosen = item.actions.find(({ id }) => id === item.responseChosen);
  if (chosen) return { text: `You answered: ${chosen.label}`, taken: chosen.kind !== 'dismiss' };
  if (isOpen(item, now) || !item.actions.some(isDecision)) return null;
  return { text: isAnswered(item) ? closedText(item) : 'This expired unanswered.', taken: false };
}

/** Of a mail that was closed before the player answered it, which need not have been an offer. */
function closedText({ category, status }: InboxItem): string {
  if (category === 'Offer') return 'This offer is closed.';
  return status === 'archived' ? 'This was withdrawn.' : 'This no longer needs an answer.';
}
