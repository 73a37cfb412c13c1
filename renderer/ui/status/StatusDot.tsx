import { cx } from '../cx.ts';
import { TONE_FILL, type Tone } from '../tone.ts';

/** Decorative: the text beside it must say the same. */
export function StatusDot({ tone, pulse = false, className }: { tone: Tone; pulse?: boolean; className?: string }) {
  return (
    <span
      aria-hidden
      className={cx('inline-block size-2 shrink-0 rounded-full', TONE_FILL[tone], pulse && 'animate-pulse', className)}
    />
  );
}
