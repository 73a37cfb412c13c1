import type { JobTerms } from '#shared/flights/flightContract.ts';
import type { SortState } from './SortableColumn.tsx';

export interface SortRule<Job> {
  /** Null sorts last in either direction. */
  key: (job: Job) => string | number | null;
  /** The direction that the column takes when it is first chosen. */
  first: SortState['direction'];
}

/** The columns that both boards have. */
export const COMMON_SORT_RULES = {
  route: { key: (job) => job.departureIcao, first: 'asc' },
  distance: { key: (job) => job.distanceNm, first: 'asc' },
  payout: { key: (job) => job.payout, first: 'desc' },
  deadline: { key: (job) => job.deadlineAt, first: 'asc' },
} satisfies Record<string, SortRule<JobTerms>>;

export function nextSort<Column extends string>(
  sort: SortState<Column>,
  column: Column,
  first: SortState['direction'],
): SortState<Column> {
  if (column !== sort.column) return { column, direction: first };
  return { column, direction: sort.direction === 'asc' ? 'desc' : 'asc' };
}

/** Pinned jobs first. Jobs with equal keys keep the board's order, soonest deadline first. */
export function orderJobs<Job extends { id: string }>(
  jobs: readonly Job[],
  { key }: SortRule<Job>,
  direction: SortState['direction'],
  pinned?: ReadonlySet<string>,
): Job[] {
  const sign = direction === 'asc' ? 1 : -1;
  const band = (job: Job) => (pinned?.has(job.id) ? 0 : 1);
  return jobs.toSorted((a, b) => band(a) - band(b) || compareBy(key(a), key(b), sign));
}

function compareBy(a: string | number | null, b: string | number | null, sign: number): number {
  if (a === null || b === null) return Number(a === null) - Number(b === null);
  return sign * (typeof a === 'number' && typeof b === 'number' ? a - b : String(a).localeCompare(String(b)));
}
