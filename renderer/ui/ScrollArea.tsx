import type { ComponentProps } from 'react';
import { cx } from './cx.ts';

/** A scrolling box that the keyboard can reach although nothing in it takes focus: long text, a table of figures. */
export function ScrollArea({ label, className, ...rest }: ComponentProps<'section'> & { label: string }) {
  const focusable = { tabIndex: 0, 'aria-label': label };
  return (
    <section {...focusable} className={cx('relative min-h-0 overflow-auto -outline-offset-2', className)} {...rest} />
  );
}
