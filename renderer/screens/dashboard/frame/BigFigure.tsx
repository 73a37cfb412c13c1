import type { ReactNode } from 'react';
import { cx } from '#renderer/ui/cx.ts';

/** The headline of a small card, with its unit in smaller type. */
export function BigFigure({ unit, className, children }: { unit?: string; className?: string; children: ReactNode }) {
  return (
    <p className={cx('figure text-[28px] leading-8 font-bold tracking-tight whitespace-nowrap text-strong', className)}>
      {children}
      {unit && <span className="ml-0.5 text-note font-medium tracking-normal text-faint">{unit}</span>}
    </p>
  );
}
