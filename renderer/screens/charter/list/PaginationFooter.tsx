/*
 * Adds to the pager a line that tells which jobs are in view.
 */
import { Pagination } from '#renderer/ui/table/Pagination.tsx';
import { PAGE_SIZE } from './listPage.ts';

interface PaginationFooterProps {
  /** Counted from 0. */
  page: number;
  totalPages: number;
  total: number;
  onChange: (page: number) => void;
}

/**
 * With 250 jobs, page 2 reads "201–250": it starts at 2 * 100 + 1, and the total caps the end,
 * which would otherwise be 300.
 */
export function PaginationFooter({ page, totalPages, total, onChange }: PaginationFooterProps) {
  return (
    <Pagination
      worded
      page={page}
      pageCount={totalPages}
      onChange={onChange}
      summary={`Showing ${page * PAGE_SIZE + 1}–${Math.min((page + 1) * PAGE_SIZE, total)} of ${total}`}
      className="shrink-0 border-t px-4 py-2 short:py-1"
    />
  );
}
