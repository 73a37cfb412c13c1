/*
 * Binds the shared list header to the flight columns and their grid template.
 */
import { FLIGHT_GRID_COLS } from './flightGrid.ts';
import { JobListHeader, type Sorting } from './JobListHeader.tsx';

/**
 * The order has to match the tracks of `FLIGHT_GRID_COLS`, whose seventh, for the actions, is
 * filled by `JobListHeader`. `as const` keeps the names literal for `FlightColumn`.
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

export function FlightListHeader(sorting: Sorting<FlightColumn>) {
  return <JobListHeader grid={FLIGHT_GRID_COLS} columns={COLUMNS} {...sorting} />;
}
