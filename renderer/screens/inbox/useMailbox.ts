import { useCallback, useEffect, useState } from 'react';
import { inboxApi } from '#renderer/data/clients.ts';
import { inBackground } from '#renderer/data/inBackground.ts';
import { latestMail, listMail } from '#renderer/data/inbox/mailList.ts';
import { useDeepLink } from '#renderer/data/navigation.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import { usePush } from '#renderer/data/usePush.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { type Folder, type MailFilter, matches, type Selection, unfiltered, viewFolder } from './mailFilter.ts';

const NOTHING_CHOSEN: Selection = { id: null, index: 0 };

async function loadFolders(): Promise<Record<Folder, InboxItem[]>> {
  const [inbox, archive] = await Promise.all([listMail(), inboxApi.listArchived('mail')]);
  return { inbox, archive };
}

/** Both folders, the filter over them and the open mail, which is marked read. */
export function useMailbox(initialItemId: string | undefined, now: number) {
  const load = useAsync(loadFolders);
  usePush(inboxApi.onChanged, load.refetch);
  // A link waits for both folders, or the newest mail would be opened, and so read, in place of the linked one.
  const folders = load.data ?? {
    inbox: load.isLoading && initialItemId === undefined ? latestMail() : [],
    archive: [],
  };

  const [filter, setFilter] = useState(unfiltered('inbox'));
  const [selection, setSelection] = useState(NOTHING_CHOSEN);
  // A link can arrive before the list that holds its mail, so it is kept until that mail turns up.
  const [awaitedId, setAwaitedId] = useState(initialItemId);
  const linkedId = useDeepLink(initialItemId);
  if (linkedId !== undefined) setAwaitedId(linkedId);

  const select = useCallback((id: string) => {
    setAwaitedId(undefined);
    setSelection({ id, index: 0 });
  }, []);

  const { shown, open, index } = viewFolder(folders[filter.folder], filter, selection, now);
  const awaited = [...folders.inbox, ...folders.archive].find(({ id }) => id === awaitedId);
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

  return { load, folders, filter, changeFilter, shown, open, select };
}
