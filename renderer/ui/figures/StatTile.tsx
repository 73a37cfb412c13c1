import type { ReactNode } from 'react';
import { cx } from '../cx.ts';
import { Eyebrow } from '../Eyebrow.tsx';
import { TONE_TEXT, type Tone } from '../tone.ts';
import { ProgressBar } from './ProgressBar.tsx';

const TONE = { ...TONE_TEXT, default: 'text-strong' };

interface StatTileProps {
  label: ReactNode;
  value: ReactNode;
  sub?: ReactNode;
  tone?: Tone | 'default';
  size?: 'sm' | 'md';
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
    <div className={cx('min-w-0 rounded-xl border bg-surface px-4 py-3.5 shadow-paper low:py-2.5', className)}>
      <Eyebrow>{label}</Eyebrow>
      <div
        className={cx(
          'figure mt-1 font-bold tracking-tight',
          size === 'md' ? 'text-2xl' : 'text-xl',
          valueClass ?? TONE[tone],
        )}
      >
        {value}
      </div>
      {progressPercent !== undefined && (
        <ProgressBar percent={progressPercent} className="mt-2 mb-1.5 h-1" barClassName={progressBarClass} />
      )}
      {sub !== undefined && sub !== null && <div className="mt-0.5 text-xs text-subtle">{sub}</div>}
    </div>
  );
}
