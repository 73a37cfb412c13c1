/*
 * Supplies the table, its heading cells, rows and data cells as thin wrappers that pass other
 * attributes on to the elements. The table sets the cell padding as CSS variables, which the cells
 * inherit, so density is chosen once and needs no prop on each cell. Sorting and selection are
 * held by the caller: the parts only show them and report clicks and keys.
 */
import { ArrowDown, ArrowUp } from 'lucide-react';
import type { ComponentProps, KeyboardEvent, ReactNode } from 'react';
import { cx } from '../cx.ts';
import { rowLook } from './rowLook.ts';

interface TableProps extends ComponentProps<'table'> {
  /** The accessible name. */
  label: string;
  /** The `Th` cells. They stay in view while the box around the table scrolls. */
  head?: ReactNode;
  /** Low rows, for reference figures. */
  dense?: boolean;
}

/**
 * Only the vertical padding changes with `dense`. The head gets a background and a layer of its
 * own, so that rows scrolling beneath it don't show through.
 */
export function Table({ label, head, dense = false, className, children, ...rest }: TableProps) {
  return (
    <table
      aria-label={label}
      className={cx(
        'w-full text-note [--cell-x:0.625rem]',
        dense ? '[--cell-y:0.4rem]' : '[--cell-y:0.7rem]',
        className,
      )}
      {...rest}
    >
      {head && (
        <thead className="sticky top-0 z-1 bg-surface">
          <tr>{head}</tr>
        </thead>
      )}
      <tbody>{children}</tbody>
    </table>
  );
}

interface ThProps extends ComponentProps<'th'> {
  numeric?: boolean;
  /** The direction, when the table is sorted by this column. */
  sorted?: 'ascending' | 'descending' | null;
  /**
   * Turns the heading into a button; the caller decides the new order.
   */
  onSort?: () => void;
}

/**
 * The arrow is hidden rather than removed while the column is unsorted, so the heading keeps its
 * width when sorting starts. In numeric columns it moves to the left of the text, which leaves the
 * text flush with the figures below.
 */
export function Th({ numeric = false, sorted, onSort, className, children, ...rest }: ThProps) {
  const Arrow = sorted === 'ascending' ? ArrowUp : ArrowDown;
  return (
    <th
      scope="col"
      aria-sort={sorted ?? undefined}
      className={cx(
        'eyebrow px-(--cell-x) py-2 tracking-widest whitespace-nowrap shadow-[inset_0_-1px_var(--border)]',
        numeric ? 'text-right' : 'text-left',
        sorted ? 'text-accent-bright' : 'text-faint',
        className,
      )}
      {...rest}
    >
      {onSort ? (
        <button
          type="button"
          onClick={onSort}
          className={cx(
            'inline-flex items-center gap-1 rounded-sm align-top uppercase hover:text-strong',
            numeric && 'flex-row-reverse',
          )}
        >
          {children}
          <Arrow size={11} className={cx(!sorted && 'invisible')} />
        </button>
      ) : (
        children
      )}
    </th>
  );
}

interface TrProps extends Omit<ComponentProps<'tr'>, 'onSelect'> {
  selected?: boolean;
  /** Makes the row a stop of the Tab order that answers a click, Enter and Space. */
  onSelect?: () => void;
}

/**
 * Without `onSelect` the row gets no handlers and no Tab stop. Attributes from the caller are
 * spread last, so an `onClick` or `onKeyDown` among them replaces the one built here.
 */
export function Tr({ selected = false, onSelect, className, ...rest }: TrProps) {
  const selectable = onSelect && {
    tabIndex: 0,
    onClick: onSelect,
    onKeyDown: (event: KeyboardEvent) => {
      // Keys pressed in a control inside the row bubble up to here and are ignored, so Enter on a
      // nested button doesn't also select the row.
      if (event.target !== event.currentTarget || (event.key !== 'Enter' && event.key !== ' ')) return;
      // Keeps Space from scrolling the page.
      event.preventDefault();
      onSelect();
    },
  };
  return (
    <tr
      aria-current={selected || undefined}
      className={cx(rowLook(selected, Boolean(onSelect)), className)}
      {...selectable}
      {...rest}
    />
  );
}

/** `numeric` cells are monospace and right-aligned. */
export function Td({ numeric = false, className, ...rest }: ComponentProps<'td'> & { numeric?: boolean }) {
  // Both paddings come from the enclosing `Table`; outside one the variables are not set by this
  // code.
  return (
    <td
      className={cx('px-(--cell-x) py-(--cell-y)', numeric && 'figure text-right whitespace-nowrap', className)}
      {...rest}
    />
  );
}
