import { useCallback, useState } from 'react';
import { inboxApi } from '#renderer/data/clients.ts';
import { latestMail, listMail } from '#renderer/data/inbox/mailList.ts';
import { useDeepLink } from '#renderer/data/navigation.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import { usePush } from '#renderer/data/usePush.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import type { Folder } from './mailFilter.ts';

/**
 * Both folders, and the mail that a link names, sought until it turns up or the search is given up. The archive only
 * grows, so it is read when its folder is looked at, or for a linked mail that the inbox does not hold.
 */
export function useFolders(lookedAt: Folder, initialItemId: string | undefined) {
  const [soughtId, setSoughtId] = useState(initialItemId);
  const linkedId = useDeepLink(initialItemId);
  if (linkedId !== undefined) setSoughtId(linkedId);
  const giveUpSearch = useCallback(() => setSoughtId(undefined), []);

  const isSought = ({ id }: InboxItem) => id === soughtId;
  const inbox = useAsync(listMail);
  const seeksInArchive = soughtId !== undefined && inbox.data !== null && !inbox.data.some(isSought);
  const archive = useAsync(
    () => inboxApi.listArchived('mail'),
    lookedAt === 'archive' || seeksInArchive ? 'archive' : null,
  );
  usePush(inboxApi.onChanged, inbox.refetch);
  usePush(inboxApi.onChanged, archive.refetch);

  const folders = { inbox: inbox.data ?? (inbox.isLoading ? latestMail() : []), archive: archive.data ?? [] };
  return {
    folders,
    // While a link seeks its mail in the archive, the inbox is not empty, only held back.
    load: lookedAt === 'archive' || archive.isLoading ? archive : inbox,
    linked: folders.inbox.find(isSought) ?? folders.archive.find(isSought),
    isSeeking: soughtId !== undefined && (inbox.isLoading || archive.isLoading),
    giveUpSearch,
  };
}
