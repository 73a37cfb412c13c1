import { readFileSync, writeFileSync } from 'node:fs';
import { withConnection } from '../sqlite/connection.ts';
import { Sql } from '../sqlite/Sql.ts';

/** The names of a file's tables and indexes. */
export function treesOf(path: string): string[] {
  return withConnection(path, 'read-write', (db) => new Sql(db).values('SELECT name FROM sqlite_schema'));
}

/** Zeroes the first or the last page of a table or an index in a closed file, as a bad sector would. */
export function zeroPage(path: string, tree: string, which: 'first' | 'last' = 'first'): void {
  const pages = withConnection(path, 'read-write', (db) =>
    new Sql(db).rows<{ offset: number; size: number }>(
      `SELECT pgoffset AS "offset", pgsize AS size FROM dbstat WHERE name = ? AND pagetype <> 'overflow'`,
      tree,
    ),
  );
  const page = pages.at(which === 'first' ? 0 : -1);
  if (!page) throw new Error(`${path} has no ${tree}.`);
  writeFileSync(path, readFileSync(path).fill(0, page.offset, page.offset + page.size));
}
