import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { needsDecision } from './mailStanding.ts';

export type Folder = 'inbox' | 'archive';

export interface MailFilter {
  folder: Folder;
  unread: boolean;
  decision: boolean;
  /** `ANY_SENDER`, or a name from `senderOptions`. */
  sender: string;
}

const ANY_SENDER = '';

export function unfiltered(folder: Folder): MailFilter {
  return { folder, unread: false, decision: false, sender: ANY_SENDER };
}

export function isNarrowed({ unread, decision, sender }: MailFilter): boolean {
  return unread || decision || sender !== ANY_SENDER;
}

export function matches(item: InboxItem, filter: MailFilter, now: number): boolean {
  return (
    (!filter.unread || item.status === 'unread') &&
    (!filter.decision || needsDecision(item, now)) &&
    (filter.sender === ANY_SENDER || item.sender === filter.sender)
  );
}

/** The chosen sender stays on offer after their last mail has gone, so that the choice can be seen and undone. */
export function senderOptions(items: readonly InboxItem[], chosen: string): { value: string; label: string }[] {
  const names = new Set([chosen, ...items.map(({ sender }) => sender)]);
  names.delete(ANY_SENDER);
  const sorted = [...names].sort((a, b) => a.localeCompare(b));
  return [{ value: ANY_SENDER, label: 'All senders' }, ...sorted.map((name) => ({ value: name, label: name }))];
}

export interface Selection {
  id: string | null;
  /** Where that mail last stood in the list. */
  index: number;
}

/**
 * The mail to list, and the one to open. The open one stays listed when reading or answering it ends its match, or the
 * unread filter would read its way through the whole folder. When it leaves the folder, its neighbour takes over.
 */
export function viewFolder(items: readonly InboxItem[], filter: MailFilter, selection: Selection, now: number) {
  const shown = items.filter((item) => item.id === selection.id || matches(item, filter, now));
  const kept = shown.findIndex(({ id }) => id === selection.id);
  const index = kept >= 0 ? kept : Math.max(0, Math.min(selection.index, shown.length - 1));
  return { shown, open: shown[index] ?? null, index };
}
