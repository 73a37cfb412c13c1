import { cx } from '../cx.ts';

const NOTCH_FILL = { canvas: 'bg-canvas', surface: 'bg-surface', raised: 'bg-raised', passport: 'bg-passport' };

/** The ground that a ticket lies on: notches are filled with it, so that they read as holes. */
export type NotchColor = keyof typeof NOTCH_FILL;

interface TearProps {
  notchColor?: NotchColor;
  className?: string;
}

/** The vertical tear line between two parts of a flex row, in a card that clips. */
export function Perforation({ notchColor = 'canvas', className }: TearProps) {
  const notch = cx('absolute left-1/2 size-3.5 -translate-x-1/2 rounded-full border', NOTCH_FILL[notchColor]);
  return (
    <span aria-hidden className={cx('relative my-3 w-0.5 shrink-0 self-stretch', className)}>
      <span className="absolute inset-y-0 left-0 border-l-2 border-dashed border-tear" />
      <span className={cx(notch, '-top-4')} />
      <span className={cx(notch, '-bottom-4')} />
    </span>
  );
}

/** The horizontal tear line across a card that clips and has no padding. */
export function TearLine({ notchColor = 'canvas', className }: TearProps) {
  const notch = cx('absolute -top-2 size-4 rounded-full border', NOTCH_FILL[notchColor]);
  return (
    <div aria-hidden className={cx('relative shrink-0', className)}>
      <div className="mx-3 border-t border-dashed border-tear" />
      <span className={cx(notch, '-left-2')} />
      <span className={cx(notch, '-right-2')} />
    </div>
  );
}
