/*
 * Draws a small square that fills and shows a tick when done. It is hidden from screen readers, so
 * the state needs words beside it.
 */
import { cx } from '#renderer/ui/cx.ts';

export function TickBox({ done = false, className }: { done?: boolean; className?: string }) {
  return (
    <span
      aria-hidden
      className={cx(
        'grid size-4 shrink-0 place-items-center rounded-sm border-[1.5px] text-2xs leading-none font-bold text-on-accent',
        done ? 'border-success bg-success' : 'border-border-strong',
        className,
      )}
    >
      {done && '✓'}
    </span>
  );
}
