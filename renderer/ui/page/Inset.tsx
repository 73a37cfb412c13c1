import type { ComponentProps } from 'react';
import { cx } from '../cx.ts';

/** A framed well inside a card or a dialog. */
export function Inset({ className, ...rest }: ComponentProps<'div'>) {
  return <div className={cx('min-w-0 rounded-xl border bg-raised/35 p-4', className)} {...rest} />;
}
