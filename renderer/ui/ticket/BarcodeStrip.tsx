/*
 * Draws a strip of bars that fills its width, either as SVG bars derived from a seed or, without
 * one, as a fixed CSS gradient.
 */
import { cx } from '../cx.ts';
import { barcodePattern } from './barcodePattern.ts';

const FIXED_STRIPES =
  'repeating-linear-gradient(90deg, currentColor 0 2px, transparent 2px 4px, currentColor 4px 5px, transparent 5px 8px, currentColor 8px 10px, transparent 10px 13px)';

/** Decorative. One seed always gives the same bars. */
export function BarcodeStrip({ seed, className }: { seed?: string; className?: string }) {
  const strip = cx('block h-8 w-full rounded-xs text-body opacity-80', className);
  // An empty seed counts as none.
  if (!seed) return <span aria-hidden className={strip} style={{ backgroundImage: FIXED_STRIPES }} />;

  // The total differs from seed to seed, so it becomes the viewBox width, and the unlocked aspect
  // ratio stretches any pattern to the full strip.
  const { bars, total } = barcodePattern(seed);
  return (
    <svg aria-hidden="true" viewBox={`0 0 ${total} 10`} preserveAspectRatio="none" className={strip}>
      <path d={bars.map(({ x, w }) => `M${x} 0h${w}v10h-${w}z`).join('')} fill="currentColor" />
    </svg>
  );
}
