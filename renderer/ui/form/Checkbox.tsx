/*
 * Draws a controlled checkbox in its own look around a native input, which keeps the keyboard and
 * form behaviour of the browser. The input fills the box, and the tick lies over it while
 * `checked` is true.
 */
import { Check } from 'lucide-react';
import type { ComponentProps } from 'react';
import { cx } from '../cx.ts';

/**
 * Further attributes, such as `disabled`, go to the input, but `className` goes to the label
 * around it.
 */
interface CheckboxProps extends Omit<ComponentProps<'input'>, 'onChange' | 'type'> {
  checked: boolean;
  onChange: (checked: boolean) => void;
}

/** The children are its label. */
export function Checkbox({ checked, onChange, className, children, ...rest }: CheckboxProps) {
  // The label wraps the input, so a click on the text toggles it without an id.
  return (
    <label
      className={cx(
        'flex cursor-pointer items-start gap-2.5 text-note has-[input:disabled]:cursor-not-allowed has-[input:disabled]:opacity-50',
        className,
      )}
    >
      <span className="relative mt-px grid size-4.5 shrink-0 place-items-center">
        <input
          type="checkbox"
          checked={checked}
          onChange={(event) => onChange(event.target.checked)}
          className="absolute inset-0 cursor-[inherit] appearance-none rounded-[5px] border border-faint bg-surface transition-colors checked:border-accent checked:bg-accent"
          {...rest}
        />
        {checked && <Check size={13} strokeWidth={3.5} className="pointer-events-none relative text-on-accent" />}
      </span>
      {children && <span className="min-w-0 flex-1">{children}</span>}
    </label>
  );
}
