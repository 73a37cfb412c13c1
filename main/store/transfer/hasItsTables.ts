import Database from 'better-sqlite3';
import { migrations } from '../schema/migrations.ts';
import type { Connection } from '../sqlite/connection.ts';
import { MigrationLog } from '../sqlite/MigrationLog.ts';
import { Sql } from '../sqlite/Sql.ts';

/** By name, since the order of a table's columns depends on the version that made the file. */
function describeTables(db: Connection): string {
  const query = `SELECT tables.name AS "table", tables.type AS kind, tables.strict, tables.wr,
      columns.name, columns.type, columns."notnull", columns.dflt_value, columns.pk, columns.hidden
    FROM pragma_table_list AS tables, pragma_table_xinfo(tables.name) AS columns
    WHERE tables.schema = 'main' ORDER BY tables.name, columns.name`;
  return JSON.stringify(new Sql(db).rows(query));
}

/** Whether a career file has exactly the tables and columns that the migrations it records would have given it. */
export function hasItsTables(db: Connection): boolean {
  const recorded = new Set([1, ...new Sql(db).values<number>('SELECT version FROM _migrations')]);
  const model = new Database(':memory:');
  try {
    const log = new MigrationLog(model, '_migrations');
    for (const migration of migrations) if (recorded.has(migration.version)) log.apply(migration);
    return describeTables(db) === describeTables(model);
  } finally {
    model.close();
  }
}
