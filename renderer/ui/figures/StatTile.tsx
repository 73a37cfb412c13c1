import type { ReactNode } from 'react';
import { cx } from '../cx.ts';
import { Eyebrow } from '../Eyebrow.tsx';
import { TONE_TEXT, type Tone } from '../tone.ts';
import { ProgressBar } from './ProgressBar.tsx';

const TONE = { ...TONE_TEXT, default: 'text-strong' };

/** A narrow tile sets its value smaller, so that it fits. */
const SIZE = {
  sm: 'text-lg @min-[10.5rem]:text-xl',
  /** For money and other long values. */
  md: 'text-lg @min-[13.25rem]:text-2xl',
  /** For short values. */
  lg: 'text-xl @min-[10.5rem]:text-2xl',
};

interface StatTileProps {
  label: ReactNode;
  value: ReactNode;
  sub?: ReactNode;
  tone?: Tone | 'default';
  size?: keyof typeof SIZE;
  /** Replaces the tone. */
  valueClass?: string;
  progressPercent?: number;
  progressBarClass?: string;
  className?: string;
}

/** A headline figure on a tile of its own. */
export function StatTile({
  label,
  value,
  sub,
  tone = 'default',
  size = 'md',
  valueClass,
  progressPercent,
  progressBarClass,
  className,
}: StatTileProps) {
  return (
    <div className={cx('@container min-w-0 rounded-xl border bg-surface shadow-paper', className)}>
      <div className="px-3 py-3.5 @min-[10.5rem]:px-4 low:py-2.5">
        <Eyebrow>{label}</Eyebrow>
        <div className={cx('figure mt-1 font-bold tracking-tight', SIZE[size], valueClass ?? TONE[tone])}>{value}</div>
        {progressPercent !== undefined && (
          <ProgressBar percent={progressPercent} className="mt-2 mb-1.5 h-1" barClassName={progressBarClass} />
        )}
        {sub !== undefined && sub !== null && <div className="mt-0.5 text-xs text-subtle">{sub}</div>}
      </div>
    </div>
  );
}
