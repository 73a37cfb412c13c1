import Database from 'better-sqlite3';

export type Connection = Database.Database;

/** A backup fills a second cache of this size, and the system caches the file anyway. */
const PAGE_CACHE_KB = 4000;

/** Opens a file in write-ahead mode and prepares it; a connection that cannot be prepared is not left open. */
export function openWriteAhead(path: string, prepare: (db: Connection) => void): Connection {
  const db = new Database(path);
  try {
    db.pragma('journal_mode = WAL');
    db.pragma(`cache_size = -${PAGE_CACHE_KB}`);
    prepare(db);
    return db;
  } catch (error) {
    db.close();
    throw error;
  }
}

/** Runs `work` on a connection of its own to an existing file, and closes it whatever happens. */
export function withConnection<T>(path: string, access: 'read-only' | 'read-write', work: (db: Connection) => T): T {
  const db = new Database(path, { readonly: access === 'read-only', fileMustExist: true });
  try {
    return work(db);
  } finally {
    db.close();
  }
}
