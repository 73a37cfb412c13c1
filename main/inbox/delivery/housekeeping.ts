import { INBOX_MAX_STORED_ITEMS } from '#shared/balancing/inbox/pacing.ts';
import type { Mailroom } from './Mailroom.ts';

export function expireItems(mailroom: Mailroom): void {
  if (mailroom.repos.inbox.expirePast(mailroom.now) > 0) mailroom.changed = true;
}

/** Files the oldest expired items of a feed that has outgrown its size. Nothing else is touched, so it may stay over. */
export function prune({ repos, now }: Mailroom): void {
  const live = repos.inbox.list();
  const overflow = live.length - INBOX_MAX_STORED_ITEMS;
  if (overflow <= 0) return;
  const expired = live.filter(({ status }) => status === 'expired').sort((a, b) => a.createdAt - b.createdAt);
  for (const { id } of expired.slice(0, overflow)) repos.inbox.archive(id, now);
}
