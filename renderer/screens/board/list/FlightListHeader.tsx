/*
 * Draws the heading row of the flight list, one sortable heading for each entry of `COLUMNS` plus
 * a plain one for the actions.
 */
import { cx } from '#renderer/ui/cx.ts';
import { FLIGHT_GRID_COLS, FLIGHT_GRID_GAP } from './flightGrid.ts';
import { ColumnLabel, SortableColumn, type SortState } from './SortableColumn.tsx';

/**
 * The order must match the cells of `FlightListRow`, which shares the same grid classes. `as
 * const` keeps the names literal, so `FlightColumn` follows from this list.
 */
const COLUMNS = [
  { column: 'route', label: 'Route', align: 'left' },
  { column: 'aircraft', label: 'Aircraft', align: 'left' },
  { column: 'distance', label: 'Distance', align: 'right' },
  { column: 'block', label: 'Block', align: 'right' },
  { column: 'payout', label: 'Reward', align: 'right' },
  { column: 'deadline', label: 'Deadline', align: 'left' },
] as const;

export type FlightColumn = (typeof COLUMNS)[number]['column'];

interface FlightListHeaderProps {
  /**
   * Names columns by key and not by label: the one headed "Reward" is `payout`.
   */
  sort?: SortState<FlightColumn>;
  onSort?: (column: FlightColumn) => void;
}

export function FlightListHeader({ sort, onSort }: FlightListHeaderProps) {
  return (
    <div className={cx('grid min-h-9 items-center border-b px-2.5', FLIGHT_GRID_COLS, FLIGHT_GRID_GAP)}>
      {COLUMNS.map((heading) => (
        <SortableColumn key={heading.column} {...heading} sort={sort} onSort={onSort} />
      ))}
      <ColumnLabel align="right">Actions</ColumnLabel>
    </div>
  );
}
