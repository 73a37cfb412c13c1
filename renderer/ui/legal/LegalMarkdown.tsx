/*
 * Draws markdown as React elements in two stages. `parse` first cuts the source into blocks, then
 * each block is drawn by its kind, and its texts go through `inline` for bold and code spans. Text
 * ends up as plain string children, so HTML in a source would appear as characters.
 */
import { Fragment, type ReactNode, useMemo } from 'react';
import { type InlinePiece, inline, type MarkdownBlock, parse } from './markdown.ts';

/** The pieces of a text never move, so their place is their identity. */
function inOrder<T>(items: readonly T[], draw: (item: T) => ReactNode): ReactNode {
  // The fragment carries the key, which spares the drawing functions from setting one on what they
  // return.
  return [...items.entries()].map(([place, item]) => <Fragment key={place}>{draw(item)}</Fragment>);
}

function drawPiece({ kind, text }: InlinePiece): ReactNode {
  if (kind === 'bold') return <strong className="font-semibold text-strong">{text}</strong>;
  if (kind === 'code') return <code className="rounded-sm bg-raised px-1 py-0.5 font-mono text-[0.9em]">{text}</code>;
  return text;
}

const drawText = (text: string) => inOrder(inline(text), drawPiece);

/**
 * Each markdown level becomes the tag one step lower: 1 gives h2, 2 gives h3 by way of the last
 * line, and 3 gives h4.
 */
function drawHeading(level: number, text: string): ReactNode {
  if (level === 1) return <h2 className="text-xl font-bold tracking-tight">{drawText(text)}</h2>;
  if (level === 3) return <h4 className="mt-5 mb-1.5 font-bold">{drawText(text)}</h4>;
  return <h3 className="mt-7 mb-2 border-b pb-1.5 text-lead font-bold tracking-tight">{drawText(text)}</h3>;
}

function drawList(items: string[]): ReactNode {
  return (
    <ul className="my-3 flex flex-col gap-1.5">
      {inOrder(items, (item) => (
        <li className="flex gap-2.5">
          <span className="mt-2 size-1 shrink-0 rounded-full bg-faint" />
          <span>{drawText(item)}</span>
        </li>
      ))}
    </ul>
  );
}

/**
 * Cells are drawn as they come, so a row shorter than the header is not padded. A table that is
 * too wide scrolls in its own box instead of widening the document.
 */
function drawTable(header: string[], rows: string[][]): ReactNode {
  return (
    <div className="my-4 overflow-x-auto rounded-xl border">
      <table className="w-full text-xs">
        <thead className="bg-raised">
          <tr>
            {inOrder(header, (cell) => (
              <th className="px-3 py-2 text-left font-semibold text-strong">{drawText(cell)}</th>
            ))}
          </tr>
        </thead>
        <tbody className="divide-y">
          {inOrder(rows, (row) => (
            <tr>
              {inOrder(row, (cell) => (
                <td className="px-3 py-2 align-top text-subtle">{drawText(cell)}</td>
              ))}
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  );
}

/**
 * There is no default case: a kind added to `MarkdownBlock` draws nothing until it gets a case
 * here.
 */
function drawBlock(block: MarkdownBlock): ReactNode {
  switch (block.kind) {
    case 'heading':
      return drawHeading(block.level, block.text);
    case 'rule':
      return <hr className="my-6" />;
    case 'list':
      return drawList(block.items);
    case 'table':
      return drawTable(block.header, block.rows);
    case 'paragraph':
      return <p className="my-3">{drawText(block.text)}</p>;
  }
}

export function LegalMarkdown({ source }: { source: string }) {
  // Keeps the parsed blocks for as long as the source stays the same.
  const blocks = useMemo(() => parse(source), [source]);
  return <div className="text-note leading-relaxed *:first:mt-0">{inOrder(blocks, drawBlock)}</div>;
}
