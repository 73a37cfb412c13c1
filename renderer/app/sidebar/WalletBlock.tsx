/*
 * Shows the pilot's balance as a button that opens the finance page, with the number passed
 * through a count-up before it is formatted.
 */
import { ChevronRight } from 'lucide-react';
import { useCountUp } from '#renderer/format/useCountUp.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { entryLook } from './entryLook.ts';

export function WalletBlock({ money, active, onClick }: { money: number; active: boolean; onClick: () => void }) {
  const { currency } = useFormat();
  // Drives the displayed digits only. Values in between may be fractions, so they are rounded
  // before formatting. The colour follows the real balance: on a drop from 500 to -200 it turns to
  // danger at once, whatever number is on display.
  const shown = useCountUp(money);
  return (
    <button
      type="button"
      aria-label="Open finance"
      aria-current={active ? 'page' : undefined}
      data-tour="nav-finance"
      onClick={onClick}
      className={cx(entryLook(active), 'group px-5 py-3 short:py-1.5')}
    >
      <span className="flex items-center gap-2 text-faint">
        <Eyebrow as="span">Balance</Eyebrow>
        <span className="flex-1 border-t border-dashed border-tear" />
        <ChevronRight className="size-3 opacity-0 transition-opacity group-hover:opacity-100 group-focus-visible:opacity-100" />
      </span>
      <span className="mt-1 flex flex-col short:mt-0 short:flex-row short:items-baseline short:gap-2">
        <span
          className={cx('figure truncate text-2xl font-bold short:text-lg', money < 0 ? 'text-danger' : 'text-braid')}
        >
          {currency(Math.round(shown))}
        </span>
        <span className="text-mini text-faint">available</span>
      </span>
    </button>
  );
}
