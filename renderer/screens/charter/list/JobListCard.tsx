/*
 * Frames a job list with a status line and refresh control on top, a scrolling area under a sticky
 * column header, and a pager once there is more than one page. The parent owns the data, the
 * paging and the refresh. The card chooses what the scrolling area shows: a skeleton, the rows, a
 * load failure or an empty state.
 */
import type { ReactNode, RefObject } from 'react';
import type { AsyncState } from '#renderer/data/useAsync.ts';
import { Card } from '#renderer/ui/page/Card.tsx';
import { LoadFailure } from '#renderer/ui/status/LoadFailure.tsx';
import { SkeletonRows } from '#renderer/ui/status/SkeletonRows.tsx';
import type { CharterBoard } from '#shared/boards/charterBoard.ts';
import type { JobTerms } from '#shared/flights/flightContract.ts';
import { BoardEmptyState } from './BoardEmptyState.tsx';
import { PaginationFooter } from './PaginationFooter.tsx';
import { RefreshControl } from './RefreshControl.tsx';

interface JobListCardProps {
  board: AsyncState<CharterBoard<JobTerms>>;
  /**
   * `page` counts from 0, and `total` is the number of jobs in the list across all its pages.
   */
  list: { page: number; totalPages: number; total: number; setPage: (page: number) => void };
  refresh: { busy: boolean; run: () => void };
  onClearFilters: () => void;
  /**
   * Created by the parent and attached to the scrolling area here; turning a page relies on it.
   */
  scrollRef: RefObject<HTMLDivElement | null>;
  columnHeader: ReactNode;
  /** The rows of the page. */
  children: ReactNode;
}

export function JobListCard({
  board,
  list,
  onClearFilters,
  scrollRef,
  columnHeader,
  children,
  refresh: { busy: refreshing, run: onRefresh },
}: JobListCardProps) {
  // Counts the whole board, not the list. With 40 jobs and 12 in the list the status line reads
  // "12 of 40", and with none in the list the 40 tells the empty state that filters are hiding
  // them.
  const jobCount = board.data?.contracts.length ?? 0;
  const refreshes = board.data?.refreshes ?? null;

  // The scrolling area stays mounted across pages, so without the reset a new page would open at
  // the old scroll position.
  function turnTo(page: number) {
    list.setPage(page);
    scrollRef.current?.scrollTo({ top: 0 });
  }

  // The order of the tests matters. Rows come before the error, so a failed reload does not take
  // away a list that is already there. The failure needs an error and no data at all; an error
  // beside older data with nothing to list falls through to the empty state.
  function body() {
    if (board.isLoading) return <SkeletonRows label="Loading the board" />;
    if (list.total > 0) return children;
    if (board.error && !board.data) {
      return (
        <div className="p-4">
          <LoadFailure title="The board could not be read" error={board.error} onRetry={board.refetch} />
        </div>
      );
    }
    return (
      <BoardEmptyState
        hasContracts={jobCount > 0}
        refreshCost={refreshes?.nextCost ?? 0}
        onClearFilters={onClearFilters}
        refreshing={refreshing}
        onRefresh={onRefresh}
      />
    );
  }

  return (
    <Card aria-label="Contracts" padding="none" className="flex min-h-0 flex-1 flex-col overflow-hidden">
      <div className="flex shrink-0 flex-wrap items-center justify-between gap-x-4 border-b border-dashed border-tear px-4 py-2.5 short:py-1">
        <p role="status" className="text-xs text-subtle">
          <span className="figure font-bold text-strong">{list.total}</span> of {jobCount} contracts available
        </p>
        <RefreshControl
          lastGeneratedAt={board.data?.lastGeneratedAt ?? null}
          refreshes={refreshes}
          refreshing={refreshing}
          onRefresh={onRefresh}
        />
      </div>
      <div ref={scrollRef} className="@container min-h-0 flex-1 scroll-pt-9 overflow-auto [overflow-anchor:none]">
        <div className="sticky top-0 z-1 bg-surface">{columnHeader}</div>
        {body()}
      </div>
      {list.totalPages > 1 && (
        <PaginationFooter page={list.page} totalPages={list.totalPages} total={list.total} onChange={turnTo} />
      )}
    </Card>
  );
}
