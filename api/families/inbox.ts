/*
 * Declares the inbox: reading, sorting and acting on items, with pushes for news of it. The debug
 * members create or clear items in development builds.
 */
import { devRequest, push, request } from '#api/declare.ts';
import type { InboxActOptions } from '#shared/inbox/inboxAction.ts';
import type { InboxChannel, InboxItem } from '#shared/inbox/inboxItem.ts';
import type { Deeplink } from '#shared/navigation.ts';

/**
 * The changing requests, such as markRead, archive and setPinned, answer with nothing, so the page
 * learns the new state from list or unreadCounts. onChanged is equally bare, while onDelivered
 * carries the item. act may return a navigate target, and leaves it out when there is nowhere to
 * go. listArchived requires a channel, unlike list.
 */
export const inbox = {
  list: request('inbox:list').as<(channel?: InboxChannel) => InboxItem[]>(),
  get: request('inbox:get').as<(id: string) => InboxItem | null>(),
  unreadCounts: request('inbox:unread-counts').as<() => { news: number; mail: number; total: number }>(),
  markRead: request('inbox:mark-read').as<(id: string) => void>(),
  markReadMany: request('inbox:mark-read-many').as<(ids: string[]) => void>(),
  archive: request('inbox:archive').as<(id: string) => void>(),
  unarchive: request('inbox:unarchive').as<(id: string) => void>(),
  listArchived: request('inbox:list-archived').as<(channel: InboxChannel) => InboxItem[]>(),
  remove: request('inbox:delete').as<(id: string) => void>(),
  setPinned: request('inbox:pin').as<(id: string, pinned: boolean) => void>(),
  act: request('inbox:act').as<(id: string, actionId: string, options?: InboxActOptions) => { navigate?: Deeplink }>(),
  sync: request('inbox:sync').as<() => void>(),
  debugSpawn: devRequest('inbox:debug-spawn').as<(templateId: string) => InboxItem | null>(),
  debugFirePending: devRequest('inbox:debug-fire-pending').as<() => void>(),
  debugGenerateAmbient: devRequest('inbox:debug-generate-ambient').as<() => boolean>(),
  debugClear: devRequest('inbox:debug-clear').as<() => void>(),
  onChanged: push('inbox:changed').of(),
  onDelivered: push('inbox:delivered').of<[item: InboxItem]>(),
};
