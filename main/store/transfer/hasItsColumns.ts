/*
 * Checks a career file against a model: an empty in-memory database taken through the same
 * migrations that the file records. Both are reduced to names such as pilot.money and compared.
 */
import Database from 'better-sqlite3';
import { migrations } from '../schema/migrations.ts';
import type { Connection } from '../sqlite/connection.ts';
import { Sql } from '../sqlite/Sql.ts';

function columnsOf(db: Connection): Set<string> {
  const query = `SELECT tables.name || '.' || columns.name
    FROM sqlite_schema AS tables, pragma_table_info(tables.name) AS columns WHERE tables.type = 'table'`;
  return new Set(new Sql(db).values<string>(query));
}

/** Whether a career file has every table and column that the migrations it records would have given it. */
export function hasItsColumns(db: Connection): boolean {
  // Version 1 is counted even if the file does not record it.
  const recorded = new Set([1, ...new Sql(db).values<number>('SELECT version FROM _migrations')]);
  const model = new Database(':memory:');
  try {
    for (const { version, up } of migrations) if (recorded.has(version)) up(model);
    const present = columnsOf(db);
    // The check goes one way, so extra tables and columns in the file are accepted.
    return [...columnsOf(model)].every((column) => present.has(column));
  } finally {
    model.close();
  }
}
