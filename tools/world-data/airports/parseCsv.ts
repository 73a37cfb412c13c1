export type CsvRow<Column extends string> = Record<Column, string>;

/** One field, quoted or bare, and what ends it. */
const FIELD = /(?:"((?:[^"]|"")*)"|([^,\r\n]*))(,|\r?\n|$)/gy;

function splitRows(text: string): string[][] {
  const rows: string[][] = [];
  let row: string[] = [];
  for (const [, quoted, bare = '', end] of text.trimEnd().matchAll(FIELD)) {
    row.push(quoted?.replaceAll('""', '"') ?? bare);
    if (end === ',') continue;
    rows.push(row);
    row = [];
    if (end === '') break;
  }
  return rows;
}

/** The named columns of every row under the header line; throws when the header lacks one. */
export function parseCsv<Column extends string>(
  file: string,
  text: string,
  columns: readonly Column[],
): CsvRow<Column>[] {
  const [header = [], ...rows] = splitRows(text);
  const missing = columns.find((column) => !header.includes(column));
  if (missing) throw new Error(`${file} has no column ${missing}`);
  const positions = columns.map((column) => [column, header.indexOf(column)] as const);
  return rows.map(
    (row) => Object.fromEntries(positions.map(([column, index]) => [column, row[index] ?? ''])) as CsvRow<Column>,
  );
}
