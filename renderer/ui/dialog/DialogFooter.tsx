import type { ReactNode } from 'react';
import { cx } from '../cx.ts';

interface DialogFooterProps {
  /** A remark or a lesser action at the left. */
  aside?: ReactNode;
  className?: string;
  /** The buttons, the main one last. */
  children: ReactNode;
}

/** Stays in view while a tall dialog scrolls. */
export function DialogFooter({ aside, className, children }: DialogFooterProps) {
  return (
    <div
      className={cx(
        'sticky bottom-0 z-10 flex shrink-0 items-center justify-end gap-2 border-t bg-surface px-6 py-4',
        className,
      )}
    >
      {aside && <div className="mr-auto min-w-0 pr-2 text-xs text-subtle">{aside}</div>}
      {children}
    </div>
  );
}
