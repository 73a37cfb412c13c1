/*
 * Draws a native select inside a span that adds its own chevron, since `appearance-none` takes
 * away the browser's arrow. `options` serves both ways: it fills the list, and a change is looked
 * up in it by position. `className` goes to the span, while the remaining props follow the field's
 * wiring on the select and so win over it.
 */
import { ChevronDown } from 'lucide-react';
import type { ComponentProps } from 'react';
import { cx } from '../cx.ts';
import type { ChoiceProps } from './ChoiceOption.ts';
import { useFieldWiring } from './Field.tsx';
import { INPUT_LOOK } from './Input.tsx';

type SelectProps<Value extends string> = ChoiceProps<Value> &
  Omit<ComponentProps<'select'>, 'value' | 'onChange'> & {
    /** A line in place of the frame, as on a paper form. */
    underlined?: boolean;
  };

export function Select<Value extends string>({
  value,
  options,
  onChange,
  underlined = false,
  className,
  ...rest
}: SelectProps<Value>) {
  return (
    <span className={cx('relative inline-flex min-w-0 items-center', className)}>
      <select
        value={value}
        onChange={(event) => {
          // The list is drawn from `options` in order, so the index leads back to the typed value
          // where the event has just a string. With nothing selected the index is -1, the lookup
          // gives undefined and no change is reported.
          const chosen = options[event.target.selectedIndex];
          if (chosen) onChange(chosen.value);
        }}
        className={cx(
          INPUT_LOOK,
          'appearance-none truncate pr-9 font-medium',
          underlined && 'rounded-none border-0 border-b-2 font-bold',
        )}
        {...useFieldWiring()}
        {...rest}
      >
        {options.map((option) => (
          <option key={option.value} value={option.value} className="in-[.on-passport]:bg-passport">
            {option.label}
          </option>
        ))}
      </select>
      <ChevronDown size={14} className="pointer-events-none absolute right-3 text-faint" />
    </span>
  );
}
