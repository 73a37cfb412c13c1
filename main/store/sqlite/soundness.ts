import Database from 'better-sqlite3';
import { quoteIdentifier } from './Columns.ts';
import type { Connection } from './connection.ts';

/** The type that SQLite's page listing gives to a page it cannot decode. */
const UNREADABLE = 'corrupted';

/** In SQLite's own words, so that damage found by a check takes the same road as damage met by a query. */
function damage(finding: string): Error {
  return new Error(`database disk image is malformed (${finding})`);
}

/** Reads every page of the file, or of one table and its indexes. */
export function assertSound(db: Connection, table?: string): void {
  const verdict = db.pragma(table ? `quick_check(${quoteIdentifier(table)})` : 'quick_check(1)', { simple: true });
  if (verdict !== 'ok') throw damage(String(verdict));
}

/** Reads the first page of each table and index, however large they are. */
export function assertRootsSound(db: Connection): void {
  const query = `SELECT name FROM sqlite_schema AS tree
    WHERE (SELECT pagetype FROM dbstat WHERE name = tree.name LIMIT 1) = ?`;
  const name = db.prepare(query).pluck().get(UNREADABLE);
  if (name !== undefined) throw damage(`the first page of ${name}`);
}

/** Reads every page of a file on a connection of its own, pausing after each batch. Ending it early closes the file. */
export function* walkPages(path: string, batchSize: number): Generator<void, void> {
  const db = new Database(path, { readonly: true, fileMustExist: true });
  try {
    // No page is read twice.
    db.pragma('cache_size = 16');
    let count = 0;
    for (const type of db.prepare('SELECT pagetype FROM dbstat').pluck().iterate()) {
      if (type === UNREADABLE) throw damage('a page cannot be decoded');
      if (++count % batchSize === 0) yield;
    }
  } finally {
    db.close();
  }
}
