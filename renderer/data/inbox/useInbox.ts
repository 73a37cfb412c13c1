/*
 * Loads one inbox channel or the unread counts, and loads them again at every inbox push.
 */
import { SPECIAL_OFFER_TEMPLATE_ID } from '#shared/flights/flightOffer.ts';
import type { InboxChannel, InboxItem } from '#shared/inbox/inboxItem.ts';
import { inboxApi } from '../clients.ts';
import { sharedRequest } from '../sharedRequest.ts';
import { type AsyncState, useAsync, useRefetchOnChange } from '../useAsync.ts';
import { usePush } from '../usePush.ts';
import { listMail } from './mailList.ts';

/**
 * Made once for the module, so that several mounted users who hear the same push share one
 * request.
 */
const countUnread = sharedRequest(inboxApi.unreadCounts);

export function useInbox(channel: InboxChannel): AsyncState<InboxItem[]> {
  const items = useAsync(() => (channel === 'mail' ? listMail() : inboxApi.list(channel)));
  // A changed closure starts no load by itself, so a new channel has to ask for one.
  useRefetchOnChange(channel, items.refetch);
  usePush(inboxApi.onChanged, items.refetch);
  return items;
}

export function useUnreadCounts() {
  const counts = useAsync(countUnread);
  usePush(inboxApi.onChanged, counts.refetch);
  return counts;
}

/** The newest special-charter offer in the mail, if any. */
export function useSpecialOfferMailId(): string | null {
  const offers = useInbox('mail').data?.filter((item) => item.templateId === SPECIAL_OFFER_TEMPLATE_ID);
  // `filter` has made a new array, so sorting in place leaves the shared mail list in its order.
  return offers?.sort((a, b) => b.createdAt - a.createdAt)[0]?.id ?? null;
}
