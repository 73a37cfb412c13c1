/*
 * Draws a small square with a cabin's one-letter code on that cabin's colour; the tooltip spells
 * the cabin out. Business is the default.
 */
import { cx } from '#renderer/ui/cx.ts';
import type { Cabin } from '#shared/people/roster.ts';
import { CABIN_BG, cabinCode, cabinLabel } from './cabinLook.ts';

export function CabinBadge({ cabin = 'business' }: { cabin?: Cabin }) {
  return (
    <span
      title={`${cabinLabel(cabin)} cabin`}
      className={cx(
        'figure inline-grid size-4 shrink-0 place-items-center rounded-sm text-3xs font-bold text-on-accent',
        CABIN_BG[cabin],
      )}
    >
      {cabinCode(cabin)}
    </span>
  );
}
