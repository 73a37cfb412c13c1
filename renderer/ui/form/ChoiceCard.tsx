import type { ComponentProps } from 'react';
import { cx } from '../cx.ts';

const SHAPES = {
  card: 'block w-full rounded-xl p-4 text-left',
  pill: 'inline-flex h-7.5 shrink-0 items-center gap-1.5 rounded-full px-3 text-xs font-semibold whitespace-nowrap [&_svg]:size-3.5',
};

interface ChoiceCardProps extends ComponentProps<'button'> {
  selected: boolean;
  /** `card` holds any content (a career path, an aircraft); `pill` is a one-word filter. */
  shape?: keyof typeof SHAPES;
}

/** A button that stays marked while it is chosen. */
export function ChoiceCard({ selected, shape = 'card', className, ...rest }: ChoiceCardProps) {
  return (
    <button
      type="button"
      aria-pressed={selected}
      className={cx(
        'border transition-colors disabled:cursor-not-allowed disabled:opacity-50',
        SHAPES[shape],
        selected
          ? 'border-accent bg-accent/8'
          : 'bg-surface enabled:hover:border-border-strong enabled:hover:bg-raised/50',
        shape === 'card' && selected && 'inset-ring inset-ring-accent',
        shape === 'pill' && (selected ? 'text-accent dark:text-accent-bright' : 'text-muted'),
        className,
      )}
      {...rest}
    />
  );
}
