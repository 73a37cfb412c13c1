/*
 * Draws a square button that holds an icon alone and takes its accessible name from a required
 * label.
 */
import type { ComponentProps, ReactNode } from 'react';
import { BUTTON_BASE, BUTTON_VARIANTS, type ButtonVariant } from './buttonLook.ts';
import { cx } from './cx.ts';
import { Spinner } from './status/Spinner.tsx';

const SIZES = {
  sm: 'size-7 rounded-lg [&_svg]:size-3.5',
  md: 'size-9 [&_svg]:size-4',
  lg: 'size-11 [&_svg]:size-4.5',
};

/**
 * Children are ruled out by the type, since the icon is the sole content and busy swaps it for a
 * spinner.
 */
interface IconButtonProps extends Omit<ComponentProps<'button'>, 'children'> {
  /** The accessible name and the tooltip. */
  label: string;
  icon: ReactNode;
  variant?: ButtonVariant;
  size?: keyof typeof SIZES;
  busy?: boolean;
}

export function IconButton({
  label,
  icon,
  variant = 'ghost',
  size = 'md',
  busy = false,
  disabled,
  className,
  ...rest
}: IconButtonProps) {
  // Props in rest come last and win over the defaults, such as type.
  return (
    <button
      type="button"
      aria-label={label}
      title={label}
      disabled={disabled || busy}
      className={cx(BUTTON_BASE, BUTTON_VARIANTS[variant], SIZES[size], className)}
      {...rest}
    >
      {busy ? <Spinner /> : icon}
    </button>
  );
}
