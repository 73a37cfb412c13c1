import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { inboxApi } from '../clients.ts';
import { sharedRequest } from '../sharedRequest.ts';

let latest: InboxItem[] = [];

/** The mail in the inbox. A mail that has not changed stays the same object, so that its row is not drawn again. */
export const listMail = sharedRequest(async () => {
  const items = await inboxApi.list('mail');
  const known = new Map(latest.map((item) => [JSON.stringify(item), item]));
  latest = items.map((item) => known.get(JSON.stringify(item)) ?? item);
  return latest;
});

/** What `listMail` last gave. The shell lists the mail at every change, so this is current on any page. */
export function latestMail(): InboxItem[] {
  return latest;
}
