import type { ComponentProps } from 'react';
import { cx } from './cx.ts';

/** An action that reads as a link, inside a sentence or at the end of a card heading. */
export function LinkButton({ className, ...rest }: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      className={cx(
        'inline-flex items-center gap-1 rounded-sm font-semibold text-accent-bright underline-offset-2 enabled:hover:underline disabled:cursor-not-allowed disabled:opacity-50 [&_svg]:size-[1.1em]',
        className,
      )}
      {...rest}
    />
  );
}
