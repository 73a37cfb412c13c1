/*
 * Shows a deadline twice, as a compact date and as the time remaining. The remaining time is
 * worked out once per render, so its text and its urgency class rest on the same figure.
 */
import { urgencyClass } from '#renderer/features/jobBoard/urgencyClass.ts';
import { formatRemaining, remainingMs } from '#renderer/format/durations.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';

export function DeadlineCell({ deadlineAt }: { deadlineAt: number }) {
  const format = useFormat();
  const left = remainingMs(deadlineAt);
  return (
    <div className="whitespace-nowrap tabular-nums">
      <div className="text-xs text-subtle">{format.dateTimeCompact(deadlineAt)}</div>
      <div className={cx('figure mt-0.5 text-mini font-semibold', urgencyClass(left))}>{formatRemaining(left)}</div>
    </div>
  );
}
