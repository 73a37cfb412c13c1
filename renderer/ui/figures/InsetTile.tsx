/*
 * Puts a `Figure` on an `Inset`, with an optional second line that is cut off when it is too long.
 */
import type { ReactNode } from 'react';
import { cx } from '../cx.ts';
import { Inset } from '../page/Inset.tsx';
import type { Tone } from '../tone.ts';
import { Figure } from './Figure.tsx';

interface InsetTileProps {
  label: string;
  value: ReactNode;
  sub?: ReactNode;
  tone?: Tone;
  className?: string;
}

/** The lesser sibling of `StatTile`, for the figures inside a card. */
export function InsetTile({ label, value, sub, tone, className }: InsetTileProps) {
  // The inner span sets the size of the value over the one `Figure` gives it; weight and tone
  // still come from `Figure`.
  return (
    <Inset className={cx('px-3.5 py-3', className)}>
      <Figure label={label} tone={tone}>
        <span className="text-lg leading-snug">{value}</span>
      </Figure>
      {sub && <div className="mt-0.5 truncate text-xs text-subtle">{sub}</div>}
    </Inset>
  );
}
