/*
 * Supplies the header and the row of the own-aircraft job table. Both use the same grid constant,
 * which keeps the headings over their cells, while sorting and row handlers pass straight through
 * to the shared list components.
 */
import { Users } from 'lucide-react';
import { useFormat } from '#renderer/format/useFormat.ts';
import type { ByoCharterContract } from '#shared/flights/flightContract.ts';
import { BYO_GRID_COLS } from '../list/flightGrid.ts';
import { JobListHeader, type Sorting } from '../list/JobListHeader.tsx';
import { FigureCell, JobRow, type JobRowProps } from '../list/JobRow.tsx';

/**
 * The const assertion keeps the column names as literal types, from which the header's sorting
 * props are typed.
 */
const COLUMNS = [
  { column: 'route', label: 'Route', align: 'left' },
  { column: 'pax', label: 'Pax', align: 'right' },
  { column: 'distance', label: 'Distance', align: 'right' },
  { column: 'payout', label: 'Reward', align: 'right' },
  { column: 'deadline', label: 'Deadline', align: 'left' },
] as const;

export function ByoFlightListHeader(sorting: Sorting<(typeof COLUMNS)[number]['column']>) {
  return <JobListHeader grid={BYO_GRID_COLS} columns={COLUMNS} {...sorting} />;
}

/**
 * Adds just the passenger and distance cells as children; everything else in the row is left to
 * JobRow, which receives the whole contract.
 */
export function ByoFlightListRow(row: JobRowProps<ByoCharterContract>) {
  const format = useFormat();
  const { pax, distanceNm } = row.contract;
  return (
    <JobRow grid={BYO_GRID_COLS} {...row}>
      <FigureCell>
        <Users size={13} className="shrink-0 text-faint" />
        {pax}
      </FigureCell>
      <FigureCell>{format.distance(distanceNm)}</FigureCell>
    </JobRow>
  );
}
