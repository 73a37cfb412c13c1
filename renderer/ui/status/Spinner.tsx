import { LoaderCircle } from 'lucide-react';
import { cx } from '../cx.ts';

/** Decorative unless it is given a `label`, which is then announced. */
export function Spinner({ label, className }: { label?: string; className?: string }) {
  const mark = <LoaderCircle className={cx('size-4 animate-spin', className)} />;
  if (!label) return mark;
  return (
    <span role="status" aria-label={label} className="inline-flex">
      {mark}
    </span>
  );
}
