import type { ComponentProps, ReactNode } from 'react';
import { cx } from './cx.ts';
import { TONE_TINT, type Tone } from './tone.ts';

interface ChipProps extends ComponentProps<'span'> {
  tone?: Tone;
  icon?: ReactNode;
  /** Ordinary lettering, for names and phrases; the default is spaced capitals, for a status of a word or two. */
  plain?: boolean;
}

export function Chip({ tone = 'neutral', icon, plain = false, className, children, ...rest }: ChipProps) {
  return (
    <span
      className={cx(
        'inline-flex h-5 shrink-0 items-center gap-1 rounded-full px-2 whitespace-nowrap [&_svg]:size-3',
        plain ? 'h-6 px-2.5 font-sans text-xs font-medium' : 'eyebrow tracking-[0.08em]',
        TONE_TINT[tone],
        className,
      )}
      {...rest}
    >
      {icon}
      {children}
    </span>
  );
}
