/*
 * Renders a caption whose tag the caller picks, so that a heading or a list term can share one
 * look.
 */
import type { HTMLAttributes, ReactNode } from 'react';
import { cx } from './cx.ts';
import { TONE_TEXT, type Tone } from './tone.ts';

/**
 * The attributes are those common to all HTML elements, because they must suit whichever tag is
 * chosen.
 */
interface EyebrowProps extends HTMLAttributes<HTMLElement> {
  as?: 'div' | 'span' | 'p' | 'dt' | 'h2' | 'h3' | 'h4';
  /** Faint when not given. */
  tone?: Tone;
  icon?: ReactNode;
}

/** A caption in small spaced monospace capitals. */
export function Eyebrow({ as: Tag = 'div', tone, icon, className, children, ...rest }: EyebrowProps) {
  return (
    <Tag
      className={cx(
        'eyebrow',
        icon ? 'flex items-center gap-1.5 [&_svg]:size-3' : null,
        tone ? TONE_TEXT[tone] : 'text-faint',
        className,
      )}
      {...rest}
    >
      {icon}
      {children}
    </Tag>
  );
}
