/*
 * Lays out the top of a dialog: an optional leading piece, then eyebrow, title and description
 * stacked, then an optional trailing piece. The row is built once and set either on a passport
 * band or on a plain strip with a dashed lower rule. Its title is an `h2`, one of the headings by
 * which `DialogFrame` names a dialog that has no `label`.
 */
import type { ReactNode } from 'react';
import { cx } from '../cx.ts';
import { Eyebrow } from '../Eyebrow.tsx';
import { PassportBand } from '../page/PassportBand.tsx';

interface DialogHeaderProps {
  title: ReactNode;
  eyebrow?: ReactNode;
  description?: ReactNode;
  /** Left of the text: an `IconTile`, a portrait, a badge. */
  leading?: ReactNode;
  /** At the right, clear of the frame's close button. */
  trailing?: ReactNode;
  /** On a passport band instead of paper. */
  band?: boolean;
  className?: string;
}

export function DialogHeader({
  title,
  eyebrow,
  description,
  leading,
  trailing,
  band = false,
  className,
}: DialogHeaderProps) {
  const row = (
    <div className="flex items-center gap-4">
      {leading}
      <div className="min-w-0 flex-1">
        {eyebrow && (
          <Eyebrow tone="accent" className="mb-1">
            {eyebrow}
          </Eyebrow>
        )}
        <h2 className={cx('font-bold tracking-tight', band ? 'text-2xl' : 'text-lg')}>{title}</h2>
        {description && <div className="mt-0.5 text-note text-subtle">{description}</div>}
      </div>
      {trailing && <div className="flex shrink-0 items-center gap-3">{trailing}</div>}
    </div>
  );
  // The right padding clears the close button of `Modal`: 14 spacing units against the button's 8
  // plus its offset of 3.
  const spacing = 'shrink-0 py-5 pr-14 pl-6 short:py-3';
  return band ? (
    <PassportBand plane="sm" className={cx(spacing, className)}>
      {row}
    </PassportBand>
  ) : (
    <div className={cx(spacing, 'border-b border-dashed border-tear', className)}>{row}</div>
  );
}
