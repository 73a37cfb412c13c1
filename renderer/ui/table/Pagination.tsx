/*
 * Shows a position among pages between two buttons that step back and forward. It holds no page of
 * its own: a click reports the wanted page through `onChange`, and the display moves once the
 * caller passes that page back.
 */
import { ChevronLeft, ChevronRight } from 'lucide-react';
import type { ReactNode } from 'react';
import { Button } from '../Button.tsx';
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
  /** Its buttons are words in place of arrows alone. */
  worded?: boolean;
  className?: string;
}

export function Pagination({
  page,
  pageCount,
  onChange,
  summary,
  caption,
  worded = false,
  className,
}: PaginationProps) {
  // Both kinds of button take these same props, so the worded and the arrow form stop at the same
  // ends. With 3 pages, page 0 shows "1 / 3" and disables the first button, and page 2 disables
  // the second. With no pages both are disabled and the position reads "1 / 1".
  const previous = { size: 'sm', disabled: page <= 0, onClick: () => onChange(page - 1) } as const;
  const next = { size: 'sm', disabled: page >= pageCount - 1, onClick: () => onChange(page + 1) } as const;
  return (
    <nav aria-label="Pages" className={cx('flex items-center gap-2 text-mini text-subtle', className)}>
      <span className="figure mr-auto">{summary}</span>
      {worded ? (
        <Button {...previous}>← Prev</Button>
      ) : (
        <IconButton label="Previous page" icon={<ChevronLeft />} variant="secondary" {...previous} />
      )}
      <span aria-live="polite" className="figure min-w-14 text-center font-semibold text-body">
        {caption} {page + 1} / {Math.max(1, pageCount)}
      </span>
      {worded ? (
        <Button {...next}>Next →</Button>
      ) : (
        <IconButton label="Next page" icon={<ChevronRight />} variant="secondary" {...next} />
      )}
    </nav>
  );
}
