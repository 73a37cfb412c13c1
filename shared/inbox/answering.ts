import type { InboxAction } from './inboxAction.ts';
import type { InboxItem } from './inboxItem.ts';

/** The id of the answer that claims a reward, and of no other. */
export const RECEIVE_ACTION_ID = 'receive';

/** A link stays usable whatever becomes of its item. */
export function isLink({ kind }: InboxAction): boolean {
  return kind === 'deeplink' || kind === 'external';
}

export function isAnswered({ status }: InboxItem): boolean {
  return status === 'actioned' || status === 'archived';
}

/** Goes by the clock too: the stored status only follows with the next sweep. An answered item never expires. */
export function hasExpired(item: InboxItem, now: number): boolean {
  if (isAnswered(item)) return false;
  return item.status === 'expired' || (item.expiresAt !== null && item.expiresAt <= now);
}
