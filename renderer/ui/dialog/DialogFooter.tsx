import type { ReactNode } from 'react';
import { cx } from '../cx.ts';
import { PinnedFoot } from '../PinnedFoot.tsx';
import { ActionErrorBanner } from '../status/ActionErrorBanner.tsx';

interface DialogFooterProps {
  /** What the main button costs, or what stands in its way: in view whenever the button is. */
  notices?: ReactNode;
  /** Why the last press failed. */
  error?: string | null;
  /** A remark or a lesser action at the left. */
  aside?: ReactNode;
  className?: string;
  /** The buttons, the main one last. */
  children: ReactNode;
}

/** Stays in view while a tall dialog scrolls. */
export function DialogFooter({ notices, error, aside, className, children }: DialogFooterProps) {
  return (
    <PinnedFoot data-dialog-footer className="border-t bg-surface">
      <div className="flex flex-col gap-2 px-6 pt-3 empty:hidden">
        {notices}
        {error && <ActionErrorBanner message={error} />}
      </div>
      <div className={cx('flex items-center justify-end gap-2 px-6 py-4 short:py-3', className)}>
        {aside && <div className="mr-auto min-w-0 pr-2 text-xs text-subtle">{aside}</div>}
        {children}
      </div>
    </PinnedFoot>
  );
}
