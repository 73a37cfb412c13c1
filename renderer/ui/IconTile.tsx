import type { ReactNode } from 'react';
import { cx } from './cx.ts';
import { TONE_TINT, type Tone } from './tone.ts';

const SIZES = {
  sm: 'size-8 rounded-lg [&_svg]:size-4',
  md: 'size-10 rounded-control [&_svg]:size-5',
  lg: 'size-12 rounded-xl [&_svg]:size-6',
};

interface IconTileProps {
  icon: ReactNode;
  tone?: Tone;
  size?: keyof typeof SIZES;
  className?: string;
}

/** A decorative icon on a tinted square, leading a row, a dialog or an empty state. */
export function IconTile({ icon, tone = 'accent', size = 'md', className }: IconTileProps) {
  return (
    <span
      aria-hidden
      className={cx('inline-grid shrink-0 place-items-center', SIZES[size], TONE_TINT[tone], className)}
    >
      {icon}
    </span>
  );
}
