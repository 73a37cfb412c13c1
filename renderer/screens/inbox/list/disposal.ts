/*
 * Decides whether putting a mail away would cost the player something, and words the question if
 * so. Two losses are looked for: the bonus of the job now held, then an answer still owed.
 */
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { needsDecision } from '../mailStanding.ts';

export type Disposal = 'file' | 'delete';

export interface DisposalQuestion {
  item: InboxItem;
  disposal: Disposal;
  title: string;
  /** Follows the mail's subject. */
  loss: string;
}

function offersContract({ actions }: InboxItem, contractId: string | undefined): boolean {
  // An action without effects yields undefined, which some counts as no match.
  return actions.some(({ effects }) =>
    effects?.some((effect) => effect.type === 'flightOffer' && effect.offer.contractId === contractId),
  );
}

/** What to ask before a mail is put away; null when nothing is lost with it. */
export function disposalQuestion(
  item: InboxItem,
  disposal: Disposal,
  heldContractId: string | undefined,
  now: number,
): DisposalQuestion | null {
  // Comes first because it holds for filing as well as deleting, and for a mail long since
  // answered.
  if (offersContract(item, heldContractId)) {
    const loss =
      'holds the terms of the job you have taken. Its bonus is paid only if it is in your inbox when the flight ends.';
    return { item, disposal, title: 'Give up the bonus?', loss };
  }
  // A filed mail can be restored, so an open offer is lost only by deleting it.
  if (disposal === 'file' || !needsDecision(item, now)) return null;
  const loss = 'is still waiting for your answer. Whatever it offers is deleted with it, for good.';
  return { item, disposal, title: 'Delete without answering?', loss };
}
