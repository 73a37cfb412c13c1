/*
 * Draws a switch that keeps no state: a click reports the opposite of `on`, and the knob moves
 * once the caller passes the new value back.
 */
import type { ComponentProps } from 'react';
import { cx } from '../cx.ts';
import { useFieldWiring } from './Field.tsx';

interface ToggleProps extends Omit<ComponentProps<'button'>, 'onChange' | 'children'> {
  on: boolean;
  onChange: (on: boolean) => void;
}

/**
 * The sizes in the classes depend on each other: a width of 46 less the knob's 21 and a gap of 3
 * on both sides leaves the 19 that the knob travels.
 */
export function Toggle({ on, onChange, className, ...rest }: ToggleProps) {
  return (
    <button
      type="button"
      role="switch"
      aria-checked={on}
      onClick={() => onChange(!on)}
      className={cx(
        'relative h-[27px] w-[46px] shrink-0 rounded-full transition-colors disabled:cursor-not-allowed disabled:opacity-40',
        on ? 'bg-accent' : 'bg-border-strong',
        className,
      )}
      {...useFieldWiring()}
      {...rest}
    >
      <span
        className={cx(
          'absolute top-[3px] left-[3px] size-[21px] rounded-full bg-white shadow-sm transition-transform',
          on && 'translate-x-[19px]',
        )}
      />
    </button>
  );
}
