/*
 * Draws pairs of label and value as a description list with a rule between the rows. The list sets
 * the rules and the text size, and each row pushes its label to the left and its value to the
 * right.
 */
import type { ReactNode } from 'react';
import { cx } from '../cx.ts';
import { TONE_TEXT, type Tone } from '../tone.ts';

export function KeyValueList({ className, children }: { className?: string; children: ReactNode }) {
  return <dl className={cx('divide-y text-note', className)}>{children}</dl>;
}

interface KeyValueRowProps {
  label: ReactNode;
  /**
   * Colours the value alone, also in a `total` row.
   */
  tone?: Tone;
  /** Ordinary lettering, for names; the default is monospace, for figures and codes. */
  plain?: boolean;
  /** The sum that closes a list of amounts. */
  total?: boolean;
  className?: string;
  children: ReactNode;
}

export function KeyValueRow({ label, tone, plain = false, total = false, className, children }: KeyValueRowProps) {
  // Aligned by baseline, so that the larger value of a total still sits level with its label.
  return (
    <div className={cx('flex items-baseline justify-between gap-4 py-2', className)}>
      <dt className={total ? 'font-semibold text-strong' : 'text-subtle'}>{label}</dt>
      <dd
        className={cx(
          'min-w-0 text-right font-semibold',
          !plain && 'figure',
          total && 'text-lead font-bold',
          tone ? TONE_TEXT[tone] : 'text-strong',
        )}
      >
        {children}
      </dd>
    </div>
  );
}
