import Database from 'better-sqlite3';
import { migrations } from '../schema/migrations.ts';
import type { Connection } from '../sqlite/connection.ts';
import { MigrationLog } from '../sqlite/MigrationLog.ts';
import { Sql } from '../sqlite/Sql.ts';

// A constraint of the file's own could refuse the writes that cancel a flight, and so pin the player in that career.
const COLUMNS = `SELECT tables.name AS "table", tables.type AS kind, tables.strict, tables.wr,
    columns.name, columns.type, columns."notnull", columns.dflt_value, columns.pk, columns.hidden
  FROM pragma_table_list AS tables, pragma_table_xinfo(tables.name) AS columns WHERE tables.schema = 'main'`;
const REFERENCES = `SELECT tables.name, keys."from", keys."table", keys."to", keys.on_delete
  FROM pragma_table_list AS tables, pragma_foreign_key_list(tables.name) AS keys`;
const INDEXES = `SELECT tables.name AS "table", indexes.name, indexes."unique", indexes.partial, columns.name AS "column"
  FROM pragma_table_list AS tables, pragma_index_list(tables.name) AS indexes, pragma_index_info(indexes.name) AS columns`;
// An index may be on an expression, or on the rows of one, and every write then computes it. Only its text tells which.
const EXPRESSIONS = `SELECT name, sql AS expression FROM sqlite_schema WHERE name IN (
    SELECT indexes.name
    FROM pragma_table_list AS tables, pragma_index_list(tables.name) AS indexes, pragma_index_info(indexes.name) AS columns
    WHERE indexes.partial OR columns.name IS NULL)`;

/** Of all texts together, and several times the program's own. Taking many megabytes apart holds up the program. */
const MOST_BYTES = 50_000;

/** What no pragma tells of a table, each with the word or the brackets that follow it. */
const CLAUSES = /\b(?:check|collate|conflict)\b\s*(?:\w+|\((?:[^()]|\([^()]*\))*\))?/gi;

/** What a text says, however an older program spaced it. */
function tokensOf(text: string | null | undefined) {
  return text?.match(/'[^']*'|\w+|\S/g);
}

/** In no order, since that of a table's columns depends on the version that made the file. */
function factsOf(db: Connection, queries: readonly string[]): Set<string> {
  const sql = new Sql(db);
  const tables = sql.rows<{ name: string; made: string }>(
    "SELECT name, sql AS made FROM sqlite_schema WHERE LOWER(type) = 'table'",
  );
  const clauses = tables.map(({ name, made }) => ({ name, clauses: made.match(CLAUSES)?.map(tokensOf) }));
  const rows = queries.flatMap((query) => sql.rows<{ expression?: string | null }>(query));
  const facts = [...clauses, ...rows.map((row) => ({ ...row, expression: tokensOf(row.expression) }))];
  return new Set(facts.map((fact) => JSON.stringify(fact)));
}

/** Whether a career file has exactly the tables, columns and constraints that the migrations it records would have given it. */
export function hasItsTables(db: Connection): boolean {
  const sql = new Sql(db);
  if (sql.total('SELECT SUM(OCTET_LENGTH(sql)) FROM sqlite_schema') > MOST_BYTES) return false;
  const recorded = new Set([1, ...sql.values<number>('SELECT version FROM _migrations')]);
  const model = new Database(':memory:');
  try {
    const log = new MigrationLog(model, '_migrations');
    for (const migration of migrations) if (recorded.has(migration.version)) log.apply(migration);
    const tables = [COLUMNS, REFERENCES];
    // An index may be missing, which costs only time.
    const all = [...tables, INDEXES, EXPRESSIONS];
    return factsOf(model, tables).isSubsetOf(factsOf(db, tables)) && factsOf(db, all).isSubsetOf(factsOf(model, all));
  } finally {
    model.close();
  }
}
