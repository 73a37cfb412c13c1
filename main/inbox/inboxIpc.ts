/*
 * Connects the inbox channels of the main process to the inbox service. Each handler pairs a
 * channel with schemas for its arguments and passes the values on, so the rules of the inbox stay
 * in the service.
 */
import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import type { InboxService } from './InboxService.ts';

const id = z.string();
const channel = z.enum(['mail', 'news']);
/**
 * The flag is left unknown here and narrowed in the handler, so an odd value does not fail the
 * whole call.
 */
const actOptions = z.object({ parkBriefing: z.unknown().optional() }).nullish();

export function registerInboxIpc(inbox: InboxService): void {
  handle('inbox:list', [channel.nullish()], (only) => inbox.list(only));
  handle('inbox:list-archived', [channel], (only) => inbox.listArchived(only));
  handle('inbox:get', [id], (itemId) => inbox.get(itemId));
  handle('inbox:unread-counts', [], () => inbox.unreadCounts());
  handle('inbox:mark-read', [id], (itemId) => inbox.markRead(itemId));
  // Lenient on purpose of the schema: anything but an array counts as an empty list, and entries
  // that are not strings are skipped while the rest are marked.
  handle('inbox:mark-read-many', [z.array(z.unknown()).catch([])], (ids) =>
    inbox.markReadMany(ids.filter((entry) => typeof entry === 'string')),
  );
  handle('inbox:archive', [id], (itemId) => inbox.archive(itemId));
  handle('inbox:unarchive', [id], (itemId) => inbox.unarchive(itemId));
  handle('inbox:delete', [id], (itemId) => inbox.delete(itemId));
  handle('inbox:pin', [id, z.boolean()], (itemId, pinned) => inbox.setPinned(itemId, pinned));
  // Only a literal true parks the briefing; missing options or a value such as 1 count as false.
  handle('inbox:act', [id, id, actOptions], (itemId, actionId, options) =>
    inbox.act(itemId, actionId, { parkBriefing: options?.parkBriefing === true }),
  );
  handle('inbox:sync', [], () => inbox.sync());

  handle('inbox:debug-spawn', [id], (templateId) => inbox.spawnFromTemplate(templateId));
  handle('inbox:debug-fire-pending', [], () => inbox.firePendingNow());
  handle('inbox:debug-generate-ambient', [], () => inbox.generateAmbientNow());
  handle('inbox:debug-clear', [], () => inbox.clear());
}
