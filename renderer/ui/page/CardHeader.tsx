import type { ReactNode } from 'react';
import { cx } from '../cx.ts';
import { Eyebrow } from '../Eyebrow.tsx';

interface CardHeaderProps {
  title: ReactNode;
  subtitle?: ReactNode;
  action?: ReactNode;
  /** The heading's level: 3 for a section inside a card or a dialog. */
  level?: 2 | 3;
  className?: string;
}

/** The dashed heading row of a card, which also opens a section of a page or dialog. */
export function CardHeader({ title, subtitle, action, level = 2, className }: CardHeaderProps) {
  return (
    <div className={cx('flex items-center gap-3', className)}>
      {title !== null && (
        <Eyebrow as={`h${level}`} tone="accent" className="flex items-center gap-1.5 [&_svg]:size-3">
          {title}
        </Eyebrow>
      )}
      <span aria-hidden className="min-w-3 flex-1 border-t border-dashed border-tear" />
      {subtitle !== undefined && subtitle !== null && (
        <Eyebrow className="truncate font-medium tracking-widest">{subtitle}</Eyebrow>
      )}
      {action && <div className="flex shrink-0 items-center gap-2 text-xs">{action}</div>}
    </div>
  );
}
