import { hasExpired, isAnswered, RECEIVE_ACTION_ID } from '#shared/inbox/answering.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import type { Stage } from './stage.ts';

const FILED_AFTER_MS = 2 * DAY_MS;

/** The welcome letters, and the congratulations on years that passed in a moment, are not part of the story. */
export function discardMail({ inbox }: Stage): void {
  inbox.sync();
  for (const { id } of inbox.list()) inbox.delete(id);
}

/** Reads what has come, claims the rewards, and files the mail that is done with. Offers are left to lapse. */
export function readMail({ inbox }: Stage): void {
  const now = Date.now();
  inbox.markReadMany(inbox.list().map(({ id }) => id));
  for (const item of inbox.list('mail')) {
    const isOpen = !isAnswered(item) && !hasExpired(item, now);
    if (isOpen && item.actions.some(({ id }) => id === RECEIVE_ACTION_ID)) inbox.act(item.id, RECEIVE_ACTION_ID);
    if (now - item.createdAt > FILED_AFTER_MS) inbox.archive(item.id);
  }
}
