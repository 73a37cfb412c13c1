import type { ComponentProps, ReactNode } from 'react';
import { cx } from '../cx.ts';
import { PassportBand } from './PassportBand.tsx';

interface HeaderPlateProps extends Omit<ComponentProps<'div'>, 'title' | 'children'> {
  title: ReactNode;
  eyebrow?: ReactNode;
  description?: ReactNode;
  badge?: ReactNode;
  rightSlot?: ReactNode;
  helpSlot?: ReactNode;
  tone?: ComponentProps<typeof PassportBand>['tone'];
}

export function HeaderPlate({
  title,
  eyebrow,
  description,
  badge,
  rightSlot,
  helpSlot,
  className,
  ...rest
}: HeaderPlateProps) {
  return (
    <PassportBand
      plane="md"
      gridSize={32}
      className={cx('shrink-0 rounded-2xl px-8 py-6 shadow-plate short:px-6 short:pt-4 short:pb-3.5', className)}
      contentClassName="static"
      {...rest}
    >
      {helpSlot && <div className="absolute top-3 right-3 z-10">{helpSlot}</div>}
      <div
        aria-hidden
        className="absolute inset-x-0 bottom-5 border-t border-dashed border-passport-accent/30 short:bottom-3"
      />
      <div className="relative flex items-end justify-between gap-8 pb-3">
        <div className="flex min-w-0 items-center gap-5">
          {badge}
          <div className="min-w-0">
            {eyebrow && (
              <div className="eyebrow mb-2.5 flex items-center gap-2 tracking-[0.22em] text-passport-accent short:mb-2">
                <span aria-hidden className="h-px w-4 shrink-0 bg-current" />
                {eyebrow}
              </div>
            )}
            {/* The padding keeps descenders inside the box that cuts a long title. */}
            <h1 className="-my-2 truncate py-2 text-[2.6rem] leading-[0.98] font-bold tracking-tight short:text-3xl short:leading-none">
              {title}
            </h1>
            {description && (
              <div className="mt-3 max-w-2xl text-sm text-muted short:mt-2 short:text-note">{description}</div>
            )}
          </div>
        </div>
        {rightSlot && (
          <div className={cx('flex shrink-0 items-center gap-3', helpSlot && 'short:mr-7 max-xl:mr-5')}>
            {rightSlot}
          </div>
        )}
      </div>
    </PassportBand>
  );
}

/** A lettered square for the plate's `badge`. */
export function HeaderPlateBadge({ children }: { children: ReactNode }) {
  return (
    <span className="figure grid size-12 shrink-0 place-items-center rounded-xl border border-accent/30 bg-accent/15 text-sm font-bold tracking-wider text-accent-bright">
      {children}
    </span>
  );
}
