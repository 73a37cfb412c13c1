/*
 * Joins the folders, the filter and the selection into what the mailbox shows. The list and open
 * mail are derived on each render, and a selection that no longer fits is corrected during that
 * render, so React starts over before children see it.
 */
import { useCallback, useEffect, useState } from 'react';
import { inboxApi } from '#renderer/data/clients.ts';
import { inBackground } from '#renderer/data/inBackground.ts';
import { type MailFilter, matches, type Selection, unfiltered, viewFolder } from './mailFilter.ts';
import { useFolders } from './useFolders.ts';

const NOTHING_CHOSEN: Selection = { id: null, index: 0 };

/** Both folders, the filter over them and the open mail, which is marked read. */
export function useMailbox(initialItemId: string | undefined, now: number) {
  const [filter, setFilter] = useState(unfiltered('inbox'));
  const [selection, setSelection] = useState(NOTHING_CHOSEN);
  const { load, linked, isSeeking, giveUpSearch, ...read } = useFolders(filter.folder, initialItemId);
  // A link waits for its mail, or the newest would be opened, and so read, in its place.
  const folders = isSeeking && selection.id === null ? { ...read.folders, inbox: [] } : read.folders;

  const select = useCallback(
    (id: string) => {
      giveUpSearch();
      setSelection({ id, index: 0 });
    },
    [giveUpSearch],
  );

  // `viewFolder` settles which mail is open, and the branches below bring the state into line. A
  // linked mail comes first: it resets the filter to its own folder, and `select` ends the search,
  // so `linked` is empty on the next pass and the updates stop.
  const { shown, open, index } = viewFolder(folders[filter.folder], filter, selection, now);
  if (linked) {
    setFilter(unfiltered(linked.archivedAt === null ? 'inbox' : 'archive'));
    select(linked.id);
  } else if ((open?.id ?? null) !== selection.id || index !== selection.index) {
    setSelection({ id: open?.id ?? null, index });
  }

  const unreadId = open?.status === 'unread' ? open.id : null;
  // Depends on the id alone, so a refetched copy of the same unread mail does not send the request
  // again.
  useEffect(() => {
    if (unreadId !== null) inBackground(inboxApi.markRead(unreadId));
  }, [unreadId]);

  // The open mail survives a filter change only within the same folder and while it still matches.
  function changeFilter(next: MailFilter): void {
    setFilter(next);
    if (!open || next.folder !== filter.folder || !matches(open, next, now)) setSelection(NOTHING_CHOSEN);
  }

  return { load, folders, filter, changeFilter, shown, open, select };
}
