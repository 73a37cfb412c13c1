/*
 * Keeps the chosen sort, page and job as state and derives the rest on render: the jobs are
 * ordered first and then cut into a page.
 */
import { useMemo, useState } from 'react';
import { nextSort, orderJobs, type SortRule } from './jobOrder.ts';
import { listPage } from './listPage.ts';
import type { SortState } from './SortableColumn.tsx';

/** The order, the page and the selection of the jobs that passed a board's filters. */
export function useJobList<Job extends { id: string }, Column extends string>(
  jobs: readonly Job[],
  rules: Record<Column | 'deadline', SortRule<Job>>,
  pinned?: ReadonlySet<string>,
) {
  const [sort, setSort] = useState<SortState<Column | 'deadline'>>({ column: 'deadline', direction: 'asc' });
  // The page asked for, which `listPage` clamps: with 250 jobs, a wanted page of 5 shows page 2.
  const [wantedPage, setPage] = useState(0);
  const [selectedId, setSelectedId] = useState<string | null>(null);
  // Sorts again when an input changes identity, so callers should keep `jobs`, `rules` and
  // `pinned` stable between renders.
  const visible = useMemo(
    () => orderJobs(jobs, rules[sort.column], sort.direction, pinned),
    [jobs, rules, sort, pinned],
  );

  // `selectedId` is the raw choice and can be null while `selected` already holds the first row of
  // the page.
  return {
    ...listPage(visible, wantedPage, selectedId),
    sort,
    sortBy: (column: Column | 'deadline') => setSort(nextSort(sort, column, rules[column].first)),
    setPage,
    selectedId,
    setSelectedId,
  };
}
