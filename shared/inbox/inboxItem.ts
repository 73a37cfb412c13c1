import type { StaffRegion } from '#shared/people/staffRegion.ts';
import type { InboxAction } from './inboxAction.ts';

export type InboxChannel = 'mail' | 'news';
export type InboxPriority = 'routine' | 'normal' | 'important' | 'urgent';

/** "archived" is the answer of a dismissed item; being filed under Archive is `archivedAt`. */
export type InboxStatus = 'unread' | 'read' | 'actioned' | 'archived' | 'expired';

/** One delivered mail or news item. */
export interface InboxItem {
  id: string;
  channel: InboxChannel;
  templateId: string;
  sender: string;
  /** The cast person behind the sender; with the region it selects the portrait. */
  senderPerson: string | null;
  senderRegion: StaffRegion | null;
  /** Portrait stem of a writer outside the mail cast, such as a crew colleague. */
  senderPortrait: string | null;
  senderOrg: string | null;
  subject: string;
  body: string;
  category: string;
  priority: InboxPriority;
  createdAt: number;
  expiresAt: number | null;
  readAt: number | null;
  status: InboxStatus;
  pinnedAt: number | null;
  archivedAt: number | null;
  actions: InboxAction[];
  responseChosen: string | null;
  meta: Record<string, unknown>;
}

export interface UnreadCounts {
  news: number;
  mail: number;
  total: number;
}
