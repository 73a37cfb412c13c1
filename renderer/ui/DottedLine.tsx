import type { ComponentProps } from 'react';
import { cx } from './cx.ts';

/** A quiet line of facts: each child element is one, and a dot parts it from the next. */
export function DottedLine({ className, ...rest }: ComponentProps<'div'>) {
  return (
    <div
      className={cx(
        "flex flex-wrap items-center gap-x-1.5 text-xs text-subtle *:inline-flex *:items-center *:gap-1 *:not-last:after:ml-0.5 *:not-last:after:content-['·'] [&_svg]:size-3",
        className,
      )}
      {...rest}
    />
  );
}
