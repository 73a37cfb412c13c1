import type { ReactNode } from 'react';
import { cx } from '../cx.ts';
import { Eyebrow } from '../Eyebrow.tsx';
import { TONE_TEXT, type Tone } from '../tone.ts';

const SIZES = {
  sm: 'text-sm font-semibold tabular-nums',
  md: 'figure text-lead font-bold',
  lg: 'figure text-[26px] leading-tight font-bold',
};

interface FigureProps {
  label: ReactNode;
  tone?: Tone;
  size?: keyof typeof SIZES;
  align?: 'left' | 'right';
  className?: string;
  children: ReactNode;
}

/** A caption over a value, without a frame: the balance on a header plate, the cells of a ticket. */
export function Figure({ label, tone, size = 'md', align = 'left', className, children }: FigureProps) {
  return (
    <div className={cx('min-w-0', align === 'right' && 'text-right', className)}>
      <Eyebrow>{label}</Eyebrow>
      <div className={cx('mt-0.5', SIZES[size], tone ? TONE_TEXT[tone] : 'text-strong')}>{children}</div>
    </div>
  );
}
