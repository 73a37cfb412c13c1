import type { ComponentProps, ReactNode } from 'react';
import { cx } from '../cx.ts';
import { PassportBand } from './PassportBand.tsx';

interface HeaderPlateProps extends Omit<ComponentProps<'div'>, 'title' | 'children'> {
  title: ReactNode;
  eyebrow?: ReactNode;
  description?: ReactNode;
  /** The description holds what the page needs, such as facts or links, so it stays however small the window is. */
  keepDescription?: boolean;
  /** For one with a name in it: it takes its size from the `@container` around the plate, which goes without its plane. */
  longTitle?: boolean;
  badge?: ReactNode;
  rightSlot?: ReactNode;
  helpSlot?: ReactNode;
  tone?: ComponentProps<typeof PassportBand>['tone'];
}

/** In a low window the plate has two lines: the title and its description or, with no room for that, its eyebrow. */
export function HeaderPlate({
  title,
  eyebrow,
  description,
  keepDescription = false,
  longTitle = false,
  badge,
  rightSlot,
  helpSlot,
  className,
  ...rest
}: HeaderPlateProps) {
  const crowded = Boolean(rightSlot) && !keepDescription;
  return (
    <PassportBand
      data-clear-of-toasts
      plane={longTitle ? undefined : 'md'}
      gridSize={32}
      className={cx(
        'shrink-0 rounded-2xl px-8 py-6 shadow-plate short:px-6 short:pt-4 short:pb-3.5 low:px-5 low:py-2.5 low:*:data-glyph:hidden',
        className,
      )}
      contentClassName="static"
      {...rest}
    >
      {helpSlot && <div className="absolute top-3 right-3 z-10 low:top-1/2 low:-translate-y-1/2">{helpSlot}</div>}
      <div
        aria-hidden
        className="absolute inset-x-0 bottom-5 border-t border-dashed border-passport-accent/30 short:bottom-3 low:hidden"
      />
      {/* In a tall, narrow window the right slot drops under a title that it would cut. */}
      <div className="relative flex items-end justify-between gap-8 gap-y-3 pb-3 max-xl:not-low:flex-wrap low:items-center low:gap-4 low:pb-0">
        <div className="flex min-w-0 items-center gap-5 max-xl:grow max-xl:basis-[min-content] low:gap-3.5">
          {badge}
          <div className="min-w-0">
            {eyebrow && (
              <div
                className={cx(
                  'eyebrow mb-2.5 flex items-center gap-2 tracking-[0.22em] text-passport-accent short:mb-2 low:mb-1 low:tracking-widest',
                  description && (crowded ? 'low:xl:hidden' : 'low:hidden'),
                )}
              >
                <span aria-hidden className="h-px w-4 shrink-0 bg-current" />
                {eyebrow}
              </div>
            )}
            {/* The padding keeps descenders inside the box that cuts a long title. */}
            <h1
              className={cx(
                '-my-2 truncate py-2 leading-[0.98] font-bold tracking-tight short:leading-none',
                longTitle
                  ? 'text-[clamp(1.5rem,3.2cqi,2.6rem)] low:text-[clamp(1.125rem,2.5cqi,1.5rem)] low:whitespace-normal'
                  : 'text-[2.6rem] max-xl:text-3xl short:text-3xl low:text-2xl',
              )}
            >
              {title}
            </h1>
            {description && (
              <div
                className={cx(
                  'mt-3 max-w-2xl text-sm text-muted short:mt-2 short:max-w-none short:text-note low:mt-1 low:text-xs',
                  crowded && 'low:max-xl:hidden',
                )}
              >
                {description}
              </div>
            )}
          </div>
        </div>
        {rightSlot && (
          <div className={cx('flex shrink-0 items-center gap-3', helpSlot && 'max-xl:mr-5 short:mr-8')}>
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
