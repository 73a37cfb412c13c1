/*
 * Turns a sound career file into one that has been tampered with, and says what was done. Some
 * snapshots only get mangled bytes. The others are written to a scratch file, opened as a database
 * and changed by `editOnce`, which alters either a stored value or the schema and rows by a
 * statement. Edits are drawn until SQLite accepts one, and the file is then read back.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import Database from 'better-sqlite3';
import { quoteIdentifier } from '#main/store/sqlite/Columns.ts';
import { type Connection, withConnection } from '#main/store/sqlite/connection.ts';
import { Sql } from '#main/store/sqlite/Sql.ts';
import { readJsonDocument } from '#main/store/sqlite/storedJson.ts';
import type { Rng } from '#shared/random/Rng.ts';
import type { Mangler } from './Mangler.ts';

export interface Forgery {
  snapshot: Buffer;
  /** What was done to it. */
  edit: string;
}

/** An address that the program must neither open nor show. */
export const STRANGER = 'https://stranger.test';

/** A career file as somebody with an SQLite editor might leave it. */
export function forgeCareer(snapshot: Buffer, scratch: string, rng: Rng, mangler: Mangler): Forgery {
  if (rng.next() < 0.15) return { snapshot: mangler.bytes(snapshot), edit: 'mangled bytes' };
  // The scratch file is overwritten on each call, so two calls running at once need paths of their
  // own.
  writeFileSync(scratch, snapshot);
  const edit = withConnection(scratch, 'read-write', (db) => {
    // With foreign keys enforced, SQLite would refuse the edits that leave a reference leading
    // nowhere, and those are wanted here.
    db.pragma('foreign_keys = OFF');
    db.pragma('synchronous = OFF');
    // A leg in the air pins the career, which makes the way out longer.
    if (rng.next() < 0.3) db.exec("UPDATE active_flight SET status = 'in_flight'");
    for (;;) {
      try {
        return editOnce(db, rng, mangler);
      } catch (error) {
        // SQLite refuses many an edit; another is drawn.
        if (!(error instanceof Database.SqliteError)) throw error;
      }
    }
  });
  return { snapshot: readFileSync(scratch), edit };
}

/**
 * Makes one random edit and describes it. An `SqliteError` thrown from here makes `forgeCareer`
 * draw again.
 */
function editOnce(db: Connection, rng: Rng, mangler: Mangler): string {
  const sql = new Sql(db);
  const tableName = rng.pick(sql.values<string>("SELECT name FROM sqlite_schema WHERE type = 'table'")) ?? '';
  const columnName = rng.pick(sql.values<string>('SELECT name FROM pragma_table_info(?)', tableName)) ?? '';
  const [table, column] = [quoteIdentifier(tableName), quoteIdentifier(columnName)];
  const stored = sql.value(`SELECT ${column} FROM ${table}`);
  if (stored !== null && rng.next() < 0.8) {
    // Text that holds a JSON document is damaged inside and stays JSON, so it gets past the parser
    // and tests what reads the members. Other values are replaced whole.
    const document = typeof stored === 'string' ? readJsonDocument(stored) : null;
    const junk = document ? JSON.stringify(mangler.value(document)) : mangler.junk(stored);
    // Only text and numbers are stored as they are; `true`, a list or a record becomes NULL.
    const value = typeof junk === 'string' || typeof junk === 'number' ? junk : null;
    // There is no WHERE, so every row gets the value. In a unique column with several rows SQLite
    // refuses that, and another edit is drawn.
    sql.run(`UPDATE ${table} SET ${column} = ?`, value);
    // Cut short because the junk may be a text of 100,000 characters.
    return `${table}.${column} = ${String(value).slice(0, 80)}`;
  }
  const statement = rng.pick([
    `DROP TABLE ${table}`,
    `DELETE FROM ${table}`,
    `ALTER TABLE ${table} DROP COLUMN ${column}`,
    `ALTER TABLE ${table} RENAME COLUMN ${column} TO forged`,
    `CREATE TRIGGER forged AFTER UPDATE ON ${table} BEGIN DELETE FROM flight_log; END`,
    `ALTER TABLE ${table} ADD COLUMN forged ANY`,
    `CREATE VIEW forged AS SELECT * FROM ${table}`,
    `DELETE FROM _migrations WHERE version = ${rng.int(11, 19)}`,
    `DROP INDEX idx_flight_log_landed; CREATE INDEX idx_flight_log_landed ON flight_log (pilot_id, json(notes))`,
    `UPDATE active_flight SET pdf_url = '${STRANGER}'`,
    `UPDATE inbox_item SET actions = '[{"id":"a","label":"Install","kind":"external","url":"${STRANGER}"}]'`,
    `UPDATE pilot SET portrait = '${STRANGER}'`,
  ]);
  // `exec` is needed because one of the candidates consists of two statements, and a prepared
  // statement takes only one.
  db.exec(statement);
  return statement;
}
