import type { ReactNode } from 'react';
import { cx } from '../cx.ts';
import { Eyebrow } from '../Eyebrow.tsx';

/** A ruled frame of `StatCell`s: the key figures of a dialog. */
export function StatGrid({ cols = 2, className, children }: { cols?: 2 | 3; className?: string; children: ReactNode }) {
  return (
    <dl
      className={cx(
        'grid overflow-hidden rounded-xl border bg-raised/35',
        cols === 3 ? 'grid-cols-3' : 'grid-cols-2',
        className,
      )}
    >
      {children}
    </dl>
  );
}

interface StatCellProps {
  label: string;
  icon?: ReactNode;
  /** A faint second line. */
  sub?: ReactNode;
  className?: string;
  children: ReactNode;
}

export function StatCell({ label, icon, sub, className, children }: StatCellProps) {
  // Each cell rules its right and lower edge just outside itself; the frame clips the outermost rules.
  return (
    <div className={cx('-mr-px -mb-px min-w-0 border-r border-b px-4 py-3', className)}>
      <Eyebrow as="dt" icon={icon}>
        {label}
      </Eyebrow>
      <dd className="mt-1 text-sm font-semibold text-strong tabular-nums">
        {children}
        {sub && <div className="mt-0.5 text-xs font-normal text-faint">{sub}</div>}
      </dd>
    </div>
  );
}
