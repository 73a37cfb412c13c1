/*
 * Fills the place of an empty or failed list with a dashed panel holding a title and, when given,
 * an icon, a body and actions.
 */
import type { ReactNode } from 'react';
import { cx } from '../cx.ts';
import { IconTile } from '../IconTile.tsx';
import type { Tone } from '../tone.ts';

interface EmptyStateProps {
  icon?: ReactNode;
  title: ReactNode;
  body?: ReactNode;
  action?: ReactNode;
  /** The icon's tone: `danger` for a list that failed to load. */
  tone?: Tone;
  className?: string;
}

/**
 * The tone reaches the icon tile alone, so it has no effect without an icon. Body and action are
 * wrapped only when present, so that no empty box adds a gap.
 */
export function EmptyState({ icon, title, body, action, tone = 'neutral', className }: EmptyStateProps) {
  return (
    <div
      className={cx(
        'flex flex-col items-center justify-center gap-2 rounded-xl border border-dashed border-tear bg-surface/30 p-12 text-center',
        className,
      )}
    >
      {icon && <IconTile icon={icon} tone={tone} className="mb-1" />}
      <h2 className="text-sm font-semibold">{title}</h2>
      {body && <div className="max-w-sm text-note text-subtle">{body}</div>}
      {action && <div className="mt-2 flex flex-wrap items-center justify-center gap-2">{action}</div>}
    </div>
  );
}
