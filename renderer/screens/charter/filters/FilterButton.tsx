import type { ComponentProps } from 'react';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { TONE_TINT, type Tone } from '#renderer/ui/tone.ts';

interface FilterButtonProps extends ComponentProps<typeof Button> {
  active: boolean;
  tone?: Tone;
}

/** A button that stands in a row with `FilterDropdown`s and is tinted like them while it narrows the list. */
export function FilterButton({ active, tone = 'accent', className, ...rest }: FilterButtonProps) {
  const look = active
    ? [TONE_TINT[tone], 'border-current enabled:hover:bg-current/15']
    : 'border-border bg-raised enabled:hover:border-border-strong [&_svg]:text-faint';
  return <Button className={cx('h-11 px-3.5 short:h-9', look, className)} {...rest} />;
}
