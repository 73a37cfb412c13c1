/*
 * Reads and writes settings as plain text under a unique key, stamping each write with a time in
 * milliseconds. Parsing a value is left to the caller.
 */
import type { Connection } from './connection.ts';
import { Sql } from './Sql.ts';

/**
 * There is no `IF NOT EXISTS`, so running this on a database that already has the table fails.
 */
export const SETTINGS_TABLE = `
CREATE TABLE app_settings (
  key TEXT PRIMARY KEY,
  value TEXT NOT NULL,
  updated_at INTEGER NOT NULL
) STRICT;`;

export interface SettingRow {
  key: string;
  value: string;
  updatedAt: number;
}

/** The raw `app_settings` table, which career files and the installation database both have. */
export class SettingsTable {
  readonly #sql: Sql;

  constructor(db: Connection) {
    this.#sql = new Sql(db);
  }

  /**
   * Null means the key has no row; a stored empty string comes back as it is.
   */
  get(key: string): string | null {
    return this.#sql.value('SELECT value FROM app_settings WHERE key = ?', key);
  }

  rows(): SettingRow[] {
    return this.#sql.rows('SELECT key, value, updated_at AS updatedAt FROM app_settings');
  }

  /**
   * An existing row for the key is replaced whole, its time included.
   */
  set(key: string, value: string, updatedAt = Date.now()): void {
    this.#sql.run(
      'INSERT OR REPLACE INTO app_settings (key, value, updated_at) VALUES (?, ?, ?)',
      key,
      value,
      updatedAt,
    );
  }

  delete(key: string): void {
    this.#sql.run('DELETE FROM app_settings WHERE key = ?', key);
  }
}
