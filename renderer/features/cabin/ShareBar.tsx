/*
 * Draws a labelled share: a coloured mark, the label and a figure on one line, with a thin bar in
 * the same colour below.
 */
import type { ReactNode } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';

interface ShareBarProps {
  label: string;
  /**
   * From 0 to 100, not a fraction.
   */
  percent: number;
  /** The background class of the mark and the bar. */
  fill: string;
  /**
   * Only changes the shape: cabins use squares, frequent-flyer tiers use dots.
   */
  mark: 'dot' | 'square';
  /** The figure at the right. */
  children: ReactNode;
}

export function ShareBar({ label, percent, fill, mark, children }: ShareBarProps) {
  return (
    <div>
      <div className="mb-1.5 flex items-center gap-2 text-note">
        <span className={cx('size-2', mark === 'dot' ? 'rounded-full' : 'rounded-xs', fill)} />
        <span className="flex-1">{label}</span>
        <span className="figure text-subtle [&_b]:text-strong">{children}</span>
      </div>
      <ProgressBar percent={percent} className="h-1" barClassName={fill} />
    </div>
  );
}
