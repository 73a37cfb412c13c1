/*
 * Shows all options side by side as buttons, with the chosen one marked as pressed. The parent
 * owns the value, and a click only reports the option, even when it is the current one.
 */
import { cx } from '../cx.ts';
import type { ChoiceProps } from './ChoiceOption.ts';
import { useFieldWiring } from './Field.tsx';

interface SegmentedProps<Value extends string> extends ChoiceProps<Value> {
  'aria-label'?: string;
  /**
   * Reaches the `fieldset` through the rest of the props; the browser then disables every button
   * in it.
   */
  disabled?: boolean;
  className?: string;
}

export function Segmented<Value extends string>({
  value,
  options,
  onChange,
  className,
  ...rest
}: SegmentedProps<Value>) {
  // The wiring of a `Field` goes on the group and not on a button. Its `aria-labelledby` outranks
  // an `aria-label` given here.
  return (
    <fieldset
      className={cx(
        'inline-flex w-fit shrink-0 gap-0.5 rounded-control border bg-raised p-[3px] disabled:opacity-50',
        className,
      )}
      {...useFieldWiring()}
      {...rest}
    >
      {options.map((option) => (
        <button
          key={option.value}
          type="button"
          aria-pressed={option.value === value}
          onClick={() => onChange(option.value)}
          className={cx(
            'figure h-7 grow rounded-[7px] px-3 text-mini font-bold whitespace-nowrap outline-offset-1 transition-colors',
            option.value === value
              ? 'bg-passport text-passport-text inset-ring inset-ring-passport-accent/35'
              : 'text-muted enabled:hover:text-strong',
          )}
        >
          {option.label}
        </button>
      ))}
    </fieldset>
  );
}
