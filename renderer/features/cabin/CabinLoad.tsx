/*
 * Draws one bar per cabin, comparing the seats sold with the seats there are.
 */
import { cx } from '#renderer/ui/cx.ts';
import type { PassengerLoad } from '#shared/people/roster.ts';
import { CABIN_CLASSES, cabinLoads } from './cabinLoads.ts';
import { CABIN_BG, cabinLabel } from './cabinLook.ts';
import { ShareBar } from './ShareBar.tsx';

/** How full each cabin is. A single-class aircraft has nothing to compare, and shows nothing. */
export function CabinLoad({ pax, className }: { pax: PassengerLoad; className?: string }) {
  const loads = cabinLoads(pax);
  // Must come before the bars: it also keeps the division below from meeting zero seats. A load
  // without `cabins` counts as 0 business seats, so it draws nothing.
  if (CABIN_CLASSES.some((cabin) => loads[cabin].seats <= 0)) return null;
  return (
    <div className={cx('flex flex-col gap-3', className)}>
      {CABIN_CLASSES.map((cabin) => {
        const { sold, seats } = loads[cabin];
        // 45 sold of 60 seats gives 75.
        const percent = Math.round((sold / seats) * 100);
        return (
          <ShareBar key={cabin} label={cabinLabel(cabin)} percent={percent} fill={CABIN_BG[cabin]} mark="square">
            <b>{sold}</b> / {seats}
          </ShareBar>
        );
      })}
    </div>
  );
}
