/*
 * Draws a pulsing grey bar, hidden from screen readers, in place of text still to come.
 */
import type { CSSProperties } from 'react';
import { cx } from '../cx.ts';

interface SkeletonProps {
  className?: string;
  width?: number | string;
  style?: CSSProperties;
}

/**
 * `style` is spread last, so a width in it overrides the `width` prop.
 */
export function Skeleton({ className, width, style }: SkeletonProps) {
  return (
    <span
      aria-hidden
      className={cx('inline-block h-3 animate-pulse rounded-md bg-faint/15 align-middle', className)}
      style={{ width, ...style }}
    />
  );
}
