import { SPECIAL_OFFER_TEMPLATE_ID } from '#shared/flights/flightOffer.ts';
import type { InboxChannel, InboxItem } from '#shared/inbox/inboxItem.ts';
import { inboxApi } from '../clients.ts';
import { type AsyncState, useAsync, useRefetchOnChange } from '../useAsync.ts';
import { usePush } from '../usePush.ts';

export function useInbox(channel: InboxChannel): AsyncState<InboxItem[]> {
  const items = useAsync(() => inboxApi.list(channel));
  useRefetchOnChange(channel, items.refetch);
  usePush(inboxApi.onChanged, items.refetch);
  return items;
}

export function useUnreadCounts() {
  const counts = useAsync(inboxApi.unreadCounts);
  usePush(inboxApi.onChanged, counts.refetch);
  return counts;
}

/** The newest special-charter offer in the mail, if any. */
export function useSpecialOfferMailId(): string | null {
  const offers = useInbox('mail').data?.filter((item) => item.templateId === SPECIAL_OFFER_TEMPLATE_ID);
  return offers?.sort((a, b) => b.createdAt - a.createdAt)[0]?.id ?? null;
}
