/*
 * Draws the header row of a job list: a heading for each given column, then a fixed label over the
 * actions.
 */
import { cx } from '#renderer/ui/cx.ts';
import { FLIGHT_GRID_GAP } from './flightGrid.ts';
import { ColumnLabel, SortableColumn, type SortState } from './SortableColumn.tsx';

/**
 * Both are optional, and without `onSort` the headings are plain labels.
 */
export interface Sorting<Column extends string> {
  sort?: SortState<Column>;
  onSort?: (column: Column) => void;
}

interface JobListHeaderProps<Column extends string> extends Sorting<Column> {
  /** The column template that the rows use. */
  grid: string;
  /**
   * In the order of the tracks in `grid`, leaving out the last one, which the header fills with
   * its own label.
   */
  columns: readonly { column: Column; label: string; align: 'left' | 'right' }[];
}

export function JobListHeader<Column extends string>({ grid, columns, ...sorting }: JobListHeaderProps<Column>) {
  return (
    <div className={cx('grid min-h-9 items-center border-b px-2.5 short:min-h-7', grid, FLIGHT_GRID_GAP)}>
      {columns.map((heading) => (
        <SortableColumn key={heading.column} {...heading} {...sorting} />
      ))}
      <ColumnLabel align="right">Actions</ColumnLabel>
    </div>
  );
}
