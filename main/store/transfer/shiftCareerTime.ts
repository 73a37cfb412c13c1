import { quoteIdentifier } from '../sqlite/Columns.ts';
import type { Connection } from '../sqlite/connection.ts';
import { Sql } from '../sqlite/Sql.ts';
import { readJsonDocument } from '../sqlite/storedJson.ts';

// A whole number between these two (mid-2017 and early 2049) is taken for a time.
const EARLIEST = 1.5e12;
const LATEST = 2.5e12;

/** It identifies the roster block inside the contract ids of its legs. */
const KEEP = 'airline_schedule.generated_at';

const SKIP_TABLES = new Set([
  '_migrations',
  'airport',
  'airport_runway',
  'airport_frequency',
  'aircraft_type',
  'airline',
  'airline_hub',
  'airline_fleet',
  'airline_destination',
]);

/** Both names are quoted: they come from a file that anyone may have written. */
interface Column {
  table: string;
  name: string;
  declaredType: string;
}

function careerColumns(sql: Sql): Column[] {
  const columns = sql.rows<Column>(`
    SELECT tables.name AS "table", columns.name, UPPER(columns.type) AS declaredType
    FROM sqlite_schema AS tables, pragma_table_info(tables.name) AS columns
    WHERE tables.type = 'table' AND tables.name NOT GLOB 'sqlite_*'`);
  return columns
    .filter(({ table, name }) => !SKIP_TABLES.has(table) && `${table}.${name}` !== KEEP)
    .map((column) => ({ ...column, table: quoteIdentifier(column.table), name: quoteIdentifier(column.name) }));
}

function shiftNumberColumn(sql: Sql, { table, name }: Column, delta: number): void {
  const update = `UPDATE ${table} SET ${name} = ${name} + ? WHERE typeof(${name}) = 'integer' AND ${name} BETWEEN ? AND ?`;
  sql.run(update, BigInt(delta), EARLIEST, LATEST);
}

function isTime(value: unknown): value is number {
  return typeof value === 'number' && Number.isInteger(value) && value >= EARLIEST && value <= LATEST;
}

/** Null when the text is no JSON or holds no time. */
function shiftJson(text: string, delta: number): string | null {
  let changed = false;
  const shifted = JSON.stringify(readJsonDocument(text), (_key, value: unknown) => {
    if (!isTime(value)) return value;
    changed = true;
    return value + delta;
  });
  return changed ? shifted : null;
}

function shiftJsonColumn(sql: Sql, { table, name }: Column, delta: number): void {
  const documents = sql.rows<{ row: number; text: string }>(`
    SELECT _rowid_ AS "row", ${name} AS text FROM ${table}
    WHERE typeof(${name}) = 'text' AND substr(${name}, 1, 1) IN ('{', '[')`);
  for (const { row, text } of documents) {
    const shifted = shiftJson(text, delta);
    if (shifted !== null) sql.run(`UPDATE ${table} SET ${name} = ? WHERE _rowid_ = ?`, shifted, row);
  }
}

/** Moves every time in a career, in columns and inside JSON alike, so that a ready-made career starts today. */
export function shiftCareerTime(db: Connection, deltaMs: number): void {
  const delta = Math.round(deltaMs);
  if (delta === 0) return;
  const sql = new Sql(db);
  sql.transaction(() => {
    for (const column of careerColumns(sql)) {
      if (['INTEGER', 'REAL', ''].includes(column.declaredType)) shiftNumberColumn(sql, column, delta);
      if (['TEXT', ''].includes(column.declaredType)) shiftJsonColumn(sql, column, delta);
    }
  });
}
