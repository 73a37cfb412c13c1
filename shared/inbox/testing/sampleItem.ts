import type { InboxItem } from '../inboxItem.ts';

/** An unread mail that asks nothing and never expires, but for the fields given. */
export function sampleItem(fields: Partial<InboxItem> = {}): InboxItem {
  return {
    id: 'item',
    channel: 'mail',
    templateId: 'mail-safety',
    sender: 'Katrin Saarinen',
    senderPerson: null,
    senderRegion: null,
    senderPortrait: null,
    senderOrg: null,
    subject: 'A reminder',
    body: 'Taxi slowly.',
    category: 'Safety',
    priority: 'normal',
    createdAt: 0,
    expiresAt: null,
    readAt: null,
    status: 'unread',
    pinnedAt: null,
    archivedAt: null,
    actions: [],
    responseChosen: null,
    meta: {},
    ...fields,
  };
}
