import { AIRPORT_ICAO_COLUMNS } from '../schema/dataMigrations.ts';
import type { Sql } from '../sqlite/Sql.ts';

/** The JSON documents whose airports are looked up again. What is only ever shown stays as it was written. */
const DOCUMENT_COLUMNS = {
  career_event: ['meta_json'],
  inbox_item: ['meta', 'actions'],
  inbox_pending: ['meta', 'condition'],
};

function eachColumn(columnsByTable: Record<string, string[]>): (readonly [table: string, column: string])[] {
  return Object.entries(columnsByTable).flatMap(([table, columns]) =>
    columns.map((column) => [table, column] as const),
  );
}

/**
 * Moves a career from the codes that airports have given up to their current ones, whether or not its airport table
 * still holds the old rows. Must run in a transaction that leaves the current codes in that table.
 */
export function moveRetiredCodes(sql: Sql, currentByRetired: ReadonlyMap<string, string>): void {
  const moves = { moves: JSON.stringify(Object.fromEntries(currentByRetired)) };
  const isRetired = (column: string) => `${column} IN (SELECT key FROM json_each(@moves))`;
  // References dangle until the last column has moved; the commit checks them all.
  sql.run('PRAGMA defer_foreign_keys = ON');
  for (const [table, column] of eachColumn({ airport: ['icao'], ...AIRPORT_ICAO_COLUMNS })) {
    sql.run(`UPDATE OR IGNORE ${table} SET ${column} = @moves ->> ${column} WHERE ${isRetired(column)}`, moves);
  }
  // Left over where the career held both codes.
  sql.run(`DELETE FROM airport WHERE ${isRetired('icao')}`, moves);

  for (const [table, column] of eachColumn(DOCUMENT_COLUMNS)) {
    const rewrite = `UPDATE ${table} SET ${column} = replace(${column}, @from, @to) WHERE instr(${column}, @from)`;
    for (const [retired, current] of currentByRetired) sql.run(rewrite, { from: `"${retired}"`, to: `"${current}"` });
  }
}
