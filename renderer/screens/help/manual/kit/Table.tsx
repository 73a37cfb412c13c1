/*
 * Draws a bordered table from plain strings. `head` sets the number of columns: the header and the
 * body rows both walk it, so one column index links a heading to its width share, its alignment
 * and its text in `row`.
 */
import { cx } from '#renderer/ui/cx.ts';
import { sum } from '#shared/math/sum.ts';

interface TableProps {
  head: readonly string[];
  /** One finished text for each heading. */
  rows: readonly (readonly string[])[];
  /** The columns' shares of the width; equal when not given. */
  cols?: readonly number[];
  /** The columns from this index on hold figures: monospace and right-aligned. */
  figuresFrom?: number;
}

/**
 * A row's extra texts are not drawn, and a missing one leaves an empty cell. Headings and joined
 * rows serve as React keys, so neither may repeat within a table. Without `figuresFrom`, no index
 * reaches `head.length` and nothing is right-aligned.
 */
export function Table({ head, rows, cols = head.map(() => 1), figuresFrom = head.length }: TableProps) {
  // Shares need not add up to 1: [0.5, 1.9] totals 2.4, giving about 21% and 79%.
  const total = sum(cols);
  const cell = head.length > 5 ? 'px-1.5 first:pl-3.5 last:pr-3.5' : 'px-3.5';
  return (
    <div className="overflow-hidden rounded-xl border">
      <table className="w-full table-fixed text-left text-note leading-normal wrap-break-word">
        <thead className="bg-raised">
          <tr>
            {head.map((heading, column) => (
              <th
                key={heading}
                scope="col"
                style={{ width: `${((cols[column] ?? 0) / total) * 100}%` }}
                className={cx(
                  'eyebrow py-2.5 align-bottom tracking-wider text-subtle',
                  cell,
                  column >= figuresFrom && 'text-right',
                )}
              >
                {heading}
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {rows.map((row) => (
            <tr key={row.join()} className="border-t align-baseline">
              {head.map((heading, column) => (
                <td
                  key={heading}
                  className={cx(
                    'py-2.5',
                    cell,
                    column === 0 && 'font-semibold text-strong',
                    column >= figuresFrom && 'figure text-right',
                  )}
                >
                  {row[column]}
                </td>
              ))}
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  );
}
