/*
 * Draws placeholder rows, each with two stacked bars and a short one at the end, under a single
 * announced label.
 */
import { cx } from '../cx.ts';
import { Skeleton } from './Skeleton.tsx';

interface SkeletonRowsProps {
  /** Announced while the rows are awaited, such as "Loading flights". */
  label: string;
  rows?: number;
  className?: string;
}

/** The loading state of a list. */
export function SkeletonRows({ label, rows = 5, className }: SkeletonRowsProps) {
  // Widths look irregular yet are the same on each render: rows 0 to 4 get 28, 45, 32, 49 and 36
  // percent, and no row exceeds 57.
  const widths = Array.from({ length: rows }, (_, row) => ({ row, percent: 28 + ((row * 17) % 30) }));
  return (
    <div role="status" aria-label={label} className={cx('divide-y', className)}>
      {widths.map(({ row, percent }) => (
        <div key={row} className="flex items-center gap-6 px-2.5 py-3.5">
          <div className="flex flex-1 flex-col gap-2">
            <Skeleton width={`${percent}%`} />
            <Skeleton width={`${percent * 0.6}%`} className="h-2.5" />
          </div>
          <Skeleton width={64} />
        </div>
      ))}
    </div>
  );
}
