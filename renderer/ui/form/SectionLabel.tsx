/*
 * Draws a small, muted `h3` with more room above it than below.
 */
import type { ReactNode } from 'react';
import { cx } from '../cx.ts';

export function SectionLabel({ className, children }: { className?: string; children: ReactNode }) {
  return <h3 className={cx('eyebrow mt-5 mb-1 text-3xs tracking-[0.2em] text-muted', className)}>{children}</h3>;
}
