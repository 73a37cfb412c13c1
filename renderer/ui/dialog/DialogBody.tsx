/*
 * Stacks and pads a dialog's content; the caller's classes come last and win.
 */
import type { ComponentProps } from 'react';
import { cx } from '../cx.ts';

export function DialogBody({ className, ...rest }: ComponentProps<'div'>) {
  return <div className={cx('flex flex-col gap-4 px-6 py-5 short:gap-3 short:py-3.5', className)} {...rest} />;
}
