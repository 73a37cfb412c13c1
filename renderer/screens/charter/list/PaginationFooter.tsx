import { Button } from '#renderer/ui/Button.tsx';
import { PAGE_SIZE } from './listPage.ts';

interface PaginationFooterProps {
  /** Counted from 0. */
  page: number;
  totalPages: number;
  total: number;
  onChange: (page: number) => void;
}

export function PaginationFooter({ page, totalPages, total, onChange }: PaginationFooterProps) {
  return (
    <nav
      aria-label="Pages"
      className="flex shrink-0 items-center gap-3 border-t px-4 py-2 short:py-1 text-mini text-subtle"
    >
      <span className="figure mr-auto">
        Showing {page * PAGE_SIZE + 1}–{Math.min((page + 1) * PAGE_SIZE, total)} of {total}
      </span>
      <Button size="sm" disabled={page === 0} onClick={() => onChange(page - 1)}>
        ← Prev
      </Button>
      <span aria-live="polite" className="figure font-semibold text-body">
        {page + 1} / {totalPages}
      </span>
      <Button size="sm" disabled={page === totalPages - 1} onClick={() => onChange(page + 1)}>
        Next →
      </Button>
    </nav>
  );
}
