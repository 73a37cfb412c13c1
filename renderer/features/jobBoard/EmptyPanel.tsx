import { cx } from '#renderer/ui/cx.ts';

/** Stands in a detail panel while no job is selected. */
export function EmptyPanel({ message, className }: { message: string; className?: string }) {
  return (
    <div className={cx('grid place-items-center rounded-2xl border bg-surface/40 p-6 text-xs text-faint', className)}>
      {message}
    </div>
  );
}
