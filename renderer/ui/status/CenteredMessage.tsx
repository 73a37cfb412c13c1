/*
 * Centres its children both ways in a box that keeps a minimum height when they are small.
 */
import type { ReactNode } from 'react';
import { cx } from '../cx.ts';

export function CenteredMessage({ className, children }: { className?: string; children: ReactNode }) {
  return (
    <div className={cx('flex min-h-45 items-center justify-center gap-2 text-center text-note text-muted', className)}>
      {children}
    </div>
  );
}
