import type { FollowUpTrigger, PendingFollowUp } from '#shared/inbox/followUp.ts';
import type { InboxChannel, InboxItem, InboxStatus, UnreadCounts } from '#shared/inbox/inboxItem.ts';
import { Columns, type Stored } from '../sqlite/Columns.ts';
import { readJsonList, readJsonObject } from '../sqlite/storedJson.ts';
import { isInboxAction } from './documentShapes.ts';
import { Repository } from './Repository.ts';

const ITEM = new Columns([
  'id',
  'channel',
  'templateId',
  'sender',
  'senderPerson',
  'senderRegion',
  'senderPortrait',
  'senderOrg',
  'subject',
  'body',
  'category',
  'priority',
  'createdAt',
  'expiresAt',
  'readAt',
  'status',
  'pinnedAt',
  'archivedAt',
  'actions',
  'responseChosen',
  'meta',
]);
const PENDING = new Columns(['id', 'templateId', 'trigger', 'condition', 'meta', 'createdAt']);

const SELECT_UNDELETED = `SELECT ${ITEM.selection} FROM inbox_item WHERE deleted_at IS NULL`;
const AS_READ = "status = IIF(status = 'unread', 'read', status), read_at = COALESCE(read_at, @at)";

type ItemRow = Stored<InboxItem, 'actions' | 'meta'>;

function toItem(row: ItemRow): InboxItem {
  return {
    ...row,
    senderPerson: row.senderPerson || null,
    senderRegion: row.senderRegion || null,
    senderPortrait: row.senderPortrait || null,
    actions: readJsonList(row.actions, isInboxAction),
    meta: readJsonObject(row.meta) ?? {},
  };
}

/**
 * Delivered mail and news, and the follow-ups queued for later. A deleted item keeps its row, because the row is also
 * the record that it was sent: without it a deleted reward would arrive again with a fresh claim button.
 */
export class InboxRepository extends Repository {
  insert(item: InboxItem): void {
    this.sql.run(`INSERT INTO inbox_item ${ITEM.insertion}`, ITEM.valuesOf({ ...item, archivedAt: null }));
  }

  get(id: string): InboxItem | null {
    const row = this.sql.row<ItemRow>(`${SELECT_UNDELETED} AND id = ?`, id);
    return row && toItem(row);
  }

  /** Items that are not filed: the newest pin on top, then newest first. */
  list(channel: InboxChannel | null = null): InboxItem[] {
    // Names the channels, without which the index is of no use and the whole archive is read.
    const query = `${SELECT_UNDELETED} AND archived_at IS NULL AND channel IN (?, ?)
      ORDER BY pinned_at DESC NULLS LAST, created_at DESC, rowid DESC`;
    return this.sql.rows<ItemRow>(query, channel ?? 'mail', channel ?? 'news').map(toItem);
  }

  listArchived(channel: InboxChannel): InboxItem[] {
    const query = `${SELECT_UNDELETED} AND archived_at IS NOT NULL AND channel = ?
      ORDER BY archived_at DESC, created_at DESC`;
    return this.sql.rows<ItemRow>(query, channel).map(toItem);
  }

  /** Filed or not, newest first. */
  listByTemplate(templateId: string): InboxItem[] {
    const query = `${SELECT_UNDELETED} AND template_id = ? ORDER BY created_at DESC, rowid DESC`;
    return this.sql.rows<ItemRow>(query, templateId).map(toItem);
  }

  unreadCounts(): UnreadCounts {
    const query = "SELECT COUNT(*) FROM inbox_item WHERE channel = ? AND status = 'unread' AND deleted_at IS NULL";
    const news = this.sql.total(query, 'news');
    const mail = this.sql.total(query, 'mail');
    return { news, mail, total: news + mail };
  }

  markRead(id: string, at: number): void {
    this.sql.run(`UPDATE inbox_item SET ${AS_READ} WHERE id = @id`, { id, at });
  }

  markReadMany(ids: readonly string[], at: number): void {
    this.sql.transaction(() => {
      for (const id of ids) this.markRead(id, at);
    });
  }

  /** Without a response, the one chosen earlier stays. */
  setStatus(id: string, status: InboxStatus, responseChosen: string | null = null): void {
    const update = 'UPDATE inbox_item SET status = ?, response_chosen = COALESCE(?, response_chosen) WHERE id = ?';
    this.sql.run(update, status, responseChosen, id);
  }

  /** Files the item under Archive. An open offer stays answerable from there. */
  archive(id: string, at: number): void {
    const update = `UPDATE inbox_item SET ${AS_READ}, archived_at = COALESCE(archived_at, @at), pinned_at = NULL
      WHERE id = @id`;
    this.sql.run(update, { id, at });
  }

  unarchive(id: string): void {
    this.sql.run('UPDATE inbox_item SET archived_at = NULL WHERE id = ?', id);
  }

  setPinned(id: string, at: number | null): void {
    this.sql.run('UPDATE inbox_item SET pinned_at = ? WHERE id = ?', at, id);
  }

  deleteItem(id: string, at: number): void {
    this.sql.run('UPDATE inbox_item SET deleted_at = COALESCE(deleted_at, ?), pinned_at = NULL WHERE id = ?', at, id);
  }

  /** Answers how many items expired. */
  expirePast(now: number): number {
    const update = `UPDATE inbox_item SET status = 'expired'
      WHERE status IN ('unread', 'read') AND expires_at <= ? AND deleted_at IS NULL`;
    return this.sql.run(update, now).changes;
  }

  /** The send-once test: filed and deleted items count, dismissed ones do not. */
  existsByMeta(templateId: string, jsonPath: string, value: string | number | boolean): boolean {
    // The path is part of the text, since only so does the index on a flight's letters apply.
    const path = `'${jsonPath.replaceAll("'", "''")}'`;
    const query = `SELECT 1 FROM inbox_item
      WHERE template_id = ? AND status <> 'archived' AND IIF(json_valid(meta), json_extract(meta, ${path}), NULL) = ?`;
    return this.sql.value(query, templateId, typeof value === 'boolean' ? Number(value) : value) !== null;
  }

  /** Passes over items dated ahead of `now`: while the clock was wrong, nothing can be said of their age. */
  lastDeliveredAt(templateId: string, now: number): number | null {
    const query = 'SELECT MAX(created_at) FROM inbox_item WHERE template_id = ? AND created_at <= ?';
    return this.sql.value(query, templateId, now);
  }

  /** One entry per item, filed and deleted ones included. */
  templatesDeliveredBetween(from: number, to: number): string[] {
    return this.sql.values('SELECT template_id FROM inbox_item WHERE created_at BETWEEN ? AND ?', from, to);
  }

  insertPending(pending: PendingFollowUp): void {
    this.sql.run(`INSERT INTO inbox_pending ${PENDING.insertion}`, PENDING.valuesOf(pending));
  }

  listPending(): PendingFollowUp[] {
    const query = `SELECT ${PENDING.selection} FROM inbox_pending ORDER BY created_at, rowid`;
    return this.sql.rows<Stored<PendingFollowUp, 'trigger' | 'meta'>>(query).map((row) => ({
      ...row,
      trigger: readJsonObject<FollowUpTrigger>(row.trigger) ?? { kind: 'immediate' },
      meta: readJsonObject(row.meta) ?? {},
    }));
  }

  deletePending(id: string): void {
    this.sql.run('DELETE FROM inbox_pending WHERE id = ?', id);
  }

  deleteAll(): void {
    this.sql.transaction(() => {
      this.sql.run('DELETE FROM inbox_item');
      this.sql.run('DELETE FROM inbox_pending');
    });
  }
}
