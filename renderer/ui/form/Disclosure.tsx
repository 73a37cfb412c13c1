/*
 * Folds its children away behind a button that shows the label and an optional summary. It starts
 * closed and keeps the open state itself, so a parent can neither read nor set it.
 */
import { ChevronRight } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { cx } from '../cx.ts';

interface DisclosureProps {
  label: string;
  summary?: string;
  className?: string;
  children: ReactNode;
}

export function Disclosure({ label, summary, className, children }: DisclosureProps) {
  const [open, setOpen] = useState(false);
  // The children are mounted only while it is open: closing discards their state, and opening
  // starts them anew.
  return (
    <div className={cx('border-t', className)}>
      <button
        type="button"
        aria-expanded={open}
        onClick={() => setOpen(!open)}
        className="group flex w-full items-center gap-2 rounded-lg py-3.5 text-left"
      >
        <ChevronRight
          size={14}
          className={cx('text-faint transition-transform group-hover:text-strong', open && 'rotate-90')}
        />
        <span className="text-sm font-semibold text-strong">{label}</span>
        {summary && (
          <span className="figure min-w-0 flex-1 truncate pl-4 text-right text-mini text-faint">{summary}</span>
        )}
      </button>
      {open && <div className="pb-3 pl-[22px]">{children}</div>}
    </div>
  );
}
