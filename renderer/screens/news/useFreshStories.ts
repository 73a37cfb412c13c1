import { useEffect, useState } from 'react';
import { inboxApi } from '#renderer/data/clients.ts';
import { inBackground } from '#renderer/data/inBackground.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';

/** Marks the paper read in one request, and gives the ids that were unread, so that they stay flagged for this visit. */
export function useFreshStories(stories: readonly InboxItem[]): readonly string[] {
  const [fresh, setFresh] = useState<string[]>([]);
  const [latest, setLatest] = useState<string[]>([]);

  const arrived = stories.filter(({ id, status }) => status === 'unread' && !fresh.includes(id)).map(({ id }) => id);
  if (arrived.length > 0) {
    setFresh([...fresh, ...arrived]);
    setLatest(arrived);
  }

  useEffect(() => {
    if (latest.length > 0) inBackground(inboxApi.markReadMany(latest));
  }, [latest]);

  return fresh;
}
