import { readFileSync, writeFileSync } from 'node:fs';
import { withConnection } from '../sqlite/connection.ts';
import { Sql } from '../sqlite/Sql.ts';

interface Page {
  tree: string;
  offset: number;
  size: number;
}

/** The pages of every table and index, each one's root first, less those that only continue a long value. */
function pagesOf(path: string): Map<string, Page[]> {
  const query = `SELECT name AS tree, pgoffset AS "offset", pgsize AS size FROM dbstat WHERE pagetype <> 'overflow'`;
  const pages = withConnection(path, 'read-write', (db) => new Sql(db).rows<Page>(query));
  return Map.groupBy(pages, ({ tree }) => tree);
}

/** A file's tables and indexes, with the pages of each that `zeroPage` can tell apart. */
export function treesOf(path: string): { tree: string; page: 'first' | 'last' }[] {
  return [...pagesOf(path)].flatMap(([tree, { length }]) =>
    (['first', 'last'] as const).slice(0, length).map((page) => ({ tree, page })),
  );
}

/** Zeroes the first or the last page of a table or an index in a closed file, as a bad sector would. */
export function zeroPage(path: string, tree: string, which: 'first' | 'last' = 'first'): void {
  const page = pagesOf(path)
    .get(tree)
    ?.at(which === 'first' ? 0 : -1);
  if (!page) throw new Error(`${path} has no ${tree}.`);
  writeFileSync(path, readFileSync(path).fill(0, page.offset, page.offset + page.size));
}
