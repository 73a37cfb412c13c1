/** The subset of markdown that the legal documents are written in, and nothing more. */
export type MarkdownBlock =
  | { kind: 'heading'; level: number; text: string }
  | { kind: 'rule' }
  | { kind: 'table'; header: string[]; rows: string[][] }
  | { kind: 'list'; items: string[] }
  | { kind: 'paragraph'; text: string };

export interface InlinePiece {
  kind: 'plain' | 'bold' | 'code';
  text: string;
}

const HEADING = /^(#{1,3})\s+(.*)$/;
const LIST_MARK = /^[-*]\s+/;
const SEPARATOR_ROW = /^\|[\s:|-]+\|$/;
/**
 * `inline` counts on this being the one capturing group, as a second would add entries to the
 * split and shift the odd places.
 */
const SPAN = /(\*\*[^*]+\*\*|`[^`]+`)/;

/**
 * The outer bars go first, or they would leave an empty cell at either end. `| x || y |` becomes
 * x, an empty cell and y.
 */
function splitRow(line: string): string[] {
  return line
    .replace(/^\||\|$/g, '')
    .split('|')
    .map((cell) => cell.trim());
}

/** Removes the leading lines that pass the test and returns them trimmed. */
function takeWhile(lines: string[], test: (trimmed: string, raw: string) => boolean): string[] {
  // Without a failing line the index is -1, and everything left is taken. The splice changes the
  // caller's array, which is how a block uses up its lines.
  const end = lines.findIndex((line) => !test(line.trim(), line));
  return lines.splice(0, end === -1 ? lines.length : end).map((line) => line.trim());
}

function readList(first: string, rest: string[]): MarkdownBlock {
  const items: string[] = [];
  for (const line of [
    first,
    ...takeWhile(rest, (line, raw) => LIST_MARK.test(line) || (line !== '' && raw.startsWith('  '))),
  ]) {
    // After `- a`, the line `goes on` takes `a` off and puts `a goes on` back. `readBlock` passes
    // a marked line as `first`, so there is an item to take.
    items.push(LIST_MARK.test(line) ? line.replace(LIST_MARK, '') : `${items.pop()} ${line}`);
  }
  return { kind: 'list', items };
}

/**
 * Must know each opening that `readBlock` knows, or a paragraph would swallow the block that
 * follows it.
 */
function continuesParagraph(line: string): boolean {
  return line !== '' && line !== '---' && !HEADING.test(line) && !LIST_MARK.test(line) && !line.startsWith('|');
}

/** The block that `first` opens; its further lines are removed from `rest`. */
function readBlock(first: string, rest: string[]): MarkdownBlock {
  if (first === '---') return { kind: 'rule' };

  const [, marks, text = ''] = HEADING.exec(first) ?? [];
  if (marks) return { kind: 'heading', level: marks.length, text };

  // The next line is looked at but left in place, so a failed match costs nothing and the line
  // becomes a paragraph.
  if (first.startsWith('|') && SEPARATOR_ROW.test(rest[0]?.trim() ?? '')) {
    // The separator row starts with a bar too and is taken with the others, so it is dropped here.
    const rows = takeWhile(rest, (line) => line.startsWith('|')).slice(1);
    return { kind: 'table', header: splitRow(first), rows: rows.map(splitRow) };
  }
  if (LIST_MARK.test(first)) return readList(first, rest);
  return { kind: 'paragraph', text: [first, ...takeWhile(rest, continuesParagraph)].join(' ') };
}

/**
 * `readBlock` removes lines from the same array, so each round resumes behind the last block. A
 * round takes at least one line, which ends the loop, and blank lines open no block.
 */
export function parse(source: string): MarkdownBlock[] {
  const lines = source.split(/\r?\n/);
  const blocks: MarkdownBlock[] = [];
  while (lines.length > 0) {
    const first = lines.shift()?.trim();
    if (first) blocks.push(readBlock(first, lines));
  }
  return blocks;
}

export function inline(text: string): InlinePiece[] {
  // Splitting at a capturing pattern leaves the spans at the odd places.
  return text.split(SPAN).flatMap((piece, place): InlinePiece[] => {
    // `**b**` splits into an empty text, the span and another empty text; the empty ones are left
    // out.
    if (place % 2 === 0) return piece ? [{ kind: 'plain', text: piece }] : [];
    return [
      piece.startsWith('`') ? { kind: 'code', text: piece.slice(1, -1) } : { kind: 'bold', text: piece.slice(2, -2) },
    ];
  });
}
