import { ChevronLeft, ChevronRight } from 'lucide-react';
import type { ReactNode } from 'react';
import { cx } from '../cx.ts';
import { IconButton } from '../IconButton.tsx';

interface PaginationProps {
  /** Counted from 0. */
  page: number;
  pageCount: number;
  onChange: (page: number) => void;
  /** At the left, such as "1–25 of 140". */
  summary?: ReactNode;
  /** Before the position, such as "Page". */
  caption?: string;
  className?: string;
}

export function Pagination({ page, pageCount, onChange, summary, caption, className }: PaginationProps) {
  return (
    <nav aria-label="Pages" className={cx('figure flex items-center gap-2 text-mini text-subtle', className)}>
      <span className="mr-auto">{summary}</span>
      <IconButton
        label="Previous page"
        icon={<ChevronLeft />}
        variant="secondary"
        size="sm"
        disabled={page <= 0}
        onClick={() => onChange(page - 1)}
      />
      <span aria-live="polite" className="min-w-14 text-center font-semibold text-body">
        {caption} {page + 1} / {Math.max(1, pageCount)}
      </span>
      <IconButton
        label="Next page"
        icon={<ChevronRight />}
        variant="secondary"
        size="sm"
        disabled={page >= pageCount - 1}
        onClick={() => onChange(page + 1)}
      />
    </nav>
  );
}
