import { useCallback, useEffect, useState } from 'react';
import { inboxApi } from '#renderer/data/clients.ts';
import { inBackground } from '#renderer/data/inBackground.ts';
import { latestMail, listMail } from '#renderer/data/inbox/mailList.ts';
import { useDeepLink } from '#renderer/data/navigation.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import { usePush } from '#renderer/data/usePush.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { type MailFilter, matches, type Selection, unfiltered, viewFolder } from './mailFilter.ts';

const NOTHING_CHOSEN: Selection = { id: null, index: 0 };

/**
 * Both folders, the filter over them and the open mail, which is marked read. The archive only grows, so it is read
 * when its folder is looked at, or for a linked mail that the inbox does not hold.
 */
export function useMailbox(initialItemId: string | undefined, now: number) {
  const [filter, setFilter] = useState(unfiltered('inbox'));
  const [selection, setSelection] = useState(NOTHING_CHOSEN);
  // A link can arrive before the list that holds its mail, so it is kept until that mail turns up.
  const [awaitedId, setAwaitedId] = useState(initialItemId);
  const linkedId = useDeepLink(initialItemId);
  if (linkedId !== undefined) setAwaitedId(linkedId);

  const isAwaited = ({ id }: InboxItem) => id === awaitedId;
  const inbox = useAsync(listMail);
  const seeksInArchive = awaitedId !== undefined && inbox.data !== null && !inbox.data.some(isAwaited);
  const archive = useAsync(
    () => inboxApi.listArchived('mail'),
    filter.folder === 'archive' || seeksInArchive ? 'archive' : null,
  );
  usePush(inboxApi.onChanged, inbox.refetch);
  usePush(inboxApi.onChanged, archive.refetch);

  // A link waits for its mail, or the newest would be opened, and so read, in its place.
  const isSeeking = selection.id === null && awaitedId !== undefined && (inbox.isLoading || archive.isLoading);
  const listed = inbox.data ?? (inbox.isLoading ? latestMail() : []);
  const folders = { inbox: isSeeking ? [] : listed, archive: archive.data ?? [] };

  const select = useCallback((id: string) => {
    setAwaitedId(undefined);
    setSelection({ id, index: 0 });
  }, []);

  const { shown, open, index } = viewFolder(folders[filter.folder], filter, selection, now);
  const awaited = folders.inbox.find(isAwaited) ?? folders.archive.find(isAwaited);
  if (awaited) {
    setFilter(unfiltered(awaited.archivedAt === null ? 'inbox' : 'archive'));
    select(awaited.id);
  } else if ((open?.id ?? null) !== selection.id || index !== selection.index) {
    setSelection({ id: open?.id ?? null, index });
  }

  const unreadId = open?.status === 'unread' ? open.id : null;
  useEffect(() => {
    if (unreadId !== null) inBackground(inboxApi.markRead(unreadId));
  }, [unreadId]);

  function changeFilter(next: MailFilter): void {
    setFilter(next);
    if (!open || next.folder !== filter.folder || !matches(open, next, now)) setSelection(NOTHING_CHOSEN);
  }

  // While a link seeks its mail in the archive, the inbox is not empty, only held back.
  const load = filter.folder === 'archive' || archive.isLoading ? archive : inbox;
  return { load, folders, filter, changeFilter, shown, open, select };
}
