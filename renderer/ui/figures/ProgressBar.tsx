import { clamp } from '#shared/math/rounding.ts';
import { cx } from '../cx.ts';
import { TONE_FILL, type Tone } from '../tone.ts';

interface ProgressBarProps {
  /** Held within 0 to 100. */
  percent: number;
  /** The accessible name. Leave it out when the figure stands beside the bar, which is then decorative. */
  label?: string;
  tone?: Tone;
  className?: string;
  barClassName?: string;
}

export function ProgressBar({ percent, label, tone = 'accent', className, barClassName }: ProgressBarProps) {
  const filled = clamp(percent || 0, 0, 100);
  const semantics = label
    ? { role: 'progressbar', 'aria-label': label, 'aria-valuenow': Math.round(filled) }
    : { 'aria-hidden': true };
  return (
    <span {...semantics} className={cx('block h-1.5 overflow-hidden rounded-full bg-faint/18', className)}>
      <span
        className={cx('block h-full rounded-full transition-[width] duration-500', TONE_FILL[tone], barClassName)}
        style={{ width: `${filled}%` }}
      />
    </span>
  );
}
