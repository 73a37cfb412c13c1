/*
 * Draws a list heading, either as a plain label or as a button that reports its column when
 * clicked. It does not hold the order itself: a click calls `onSort`, and the arrow follows the
 * `sort` that is passed in.
 */
import { ArrowDown, ArrowUp } from 'lucide-react';
import type { ReactNode } from 'react';
import { cx } from '#renderer/ui/cx.ts';

export interface SortState<Column extends string = string> {
  column: Column;
  direction: 'asc' | 'desc';
}

const ALIGN = { left: 'justify-start', center: 'justify-center', right: 'justify-end' };
/**
 * Shared by the plain and the clickable heading, so that both look alike in one header row.
 */
const LABEL = 'eyebrow flex items-center gap-1 tracking-widest whitespace-nowrap text-faint';

type Align = keyof typeof ALIGN;

export function ColumnLabel({ align = 'left', children }: { align?: Align; children: ReactNode }) {
  return <div className={cx(LABEL, ALIGN[align])}>{children}</div>;
}

interface SortableColumnProps<Column extends string> {
  column: Column;
  label: string;
  sort?: SortState<Column>;
  onSort?: (column: Column) => void;
  align?: Align;
}

export function SortableColumn<Column extends string>({
  column,
  label,
  sort,
  onSort,
  align = 'left',
}: SortableColumnProps<Column>) {
  // Without a handler `sort` is ignored too, so a plain label has no arrow.
  if (!onSort) return <ColumnLabel align={align}>{label}</ColumnLabel>;

  // Without a `sort` this is false for every column, and no arrow is drawn.
  const active = sort?.column === column;
  const ascending = sort?.direction === 'asc';
  const Arrow = ascending ? ArrowUp : ArrowDown;
  return (
    <button
      type="button"
      onClick={() => onSort(column)}
      className={cx(
        LABEL,
        ALIGN[align],
        'min-h-6 rounded-sm transition-colors hover:text-strong',
        active && 'text-strong',
      )}
    >
      {label}
      {active && (
        <Arrow size={11} role="img" aria-label={ascending ? 'ascending' : 'descending'} className="shrink-0" />
      )}
    </button>
  );
}
