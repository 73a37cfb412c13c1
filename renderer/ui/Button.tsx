/*
 * Draws the standard text button, joining a shared base look with the classes of a variant and a
 * size.
 */
import type { ComponentProps, ReactNode } from 'react';
import { BUTTON_BASE, BUTTON_VARIANTS, type ButtonVariant } from './buttonLook.ts';
import { cx } from './cx.ts';
import { Spinner } from './status/Spinner.tsx';

const SIZES = {
  sm: 'h-7.5 gap-1.5 rounded-lg px-2.5 text-xs [&_svg]:size-3.5',
  md: 'h-9 gap-2 px-4 text-note [&_svg]:size-4',
  lg: 'h-11 gap-2 px-5 text-sm [&_svg]:size-4',
};

interface ButtonProps extends ComponentProps<'button'> {
  variant?: ButtonVariant;
  size?: keyof typeof SIZES;
  icon?: ReactNode;
  iconAfter?: ReactNode;
  /** A request is running: a spinner replaces the icon and the button cannot be pressed. */
  busy?: boolean;
}

export function Button({
  variant = 'secondary',
  size = 'md',
  icon,
  iconAfter,
  busy = false,
  disabled,
  className,
  children,
  ...rest
}: ButtonProps) {
  // The remaining props are spread last, so a caller can turn the default type into "submit".
  // disabled is taken out beforehand, so it cannot undo busy. `|| undefined` leaves an attribute
  // out instead of writing "false".
  return (
    <button
      type="button"
      disabled={disabled || busy}
      aria-busy={busy || undefined}
      data-clear-of-toasts={variant === 'primary' || undefined}
      className={cx(BUTTON_BASE, BUTTON_VARIANTS[variant], SIZES[size], className)}
      {...rest}
    >
      {busy ? <Spinner /> : icon}
      {children}
      {iconAfter}
    </button>
  );
}
