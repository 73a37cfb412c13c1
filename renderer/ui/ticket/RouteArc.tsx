/*
 * Draws a fixed, decorative SVG in the current text colour.
 */
import { cx } from '../cx.ts';

/** The dotted hop drawn between two airport codes. */
export function RouteArc({ className }: { className?: string }) {
  // The curve stops at 104,21, on the rim of the hollow end circle, so that no dash shows inside
  // the ring.
  return (
    <svg aria-hidden="true" viewBox="0 0 112 28" className={cx('h-7 w-28 min-w-0 text-accent', className)}>
      <path d="M5 23Q56 -11 104 21" fill="none" stroke="currentColor" strokeWidth="1.5" strokeDasharray="2.5 4" />
      <circle cx="5" cy="23" r="3.5" fill="currentColor" />
      <circle cx="107" cy="23" r="3" fill="none" stroke="currentColor" strokeWidth="1.5" />
    </svg>
  );
}
