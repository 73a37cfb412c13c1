/*
 * Shows when the board was last refreshed, how many free refreshes are left and when they reset,
 * next to the button that asks for another. The times are measured against a single `now`, so they
 * agree within a render. A next cost above 0 switches the control to its paid wording.
 */
import { RefreshCw } from 'lucide-react';
import { formatRelativeFuture, formatRelativePast } from '#renderer/format/durations.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { useNow } from '#renderer/format/useNow.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import type { RefreshBudget } from '#shared/boards/charterBoard.ts';

/**
 * The button's tooltip while the next refresh costs money.
 */
export const SPENT_HINT = 'The free ones are gone. The operator will still take your call, for a fee.';

interface RefreshControlProps {
  /**
   * Null shows a dash in place of the time.
   */
  lastGeneratedAt: number | null;
  refreshes: RefreshBudget | null;
  refreshing: boolean;
  onRefresh: () => void;
}

export function RefreshControl({ lastGeneratedAt, refreshes, refreshing, onRefresh }: RefreshControlProps) {
  const format = useFormat();
  const now = useNow();
  // An unknown budget counts as 0, so the button carries no price until there is one to show.
  const cost = refreshes?.nextCost ?? 0;
  // Comes to 0 without a budget or a reset time, and below 0 once the reset has passed; in both
  // cases the countdown is left out.
  const untilReset = (refreshes?.resetsAt ?? now) - now;
  return (
    <div className="flex items-center gap-1.5 text-mini whitespace-nowrap text-faint">
      {lastGeneratedAt === null ? (
        <span>-</span>
      ) : (
        <span title={format.dateTimeCompact(lastGeneratedAt)}>
          Refreshed {formatRelativePast(now - lastGeneratedAt)}
        </span>
      )}
      {refreshes && (
        <>
          <span aria-hidden>·</span>
          {cost > 0 ? (
            <span className="text-warning">Free refreshes spent</span>
          ) : (
            <span>
              {refreshes.left} of {refreshes.allowance} refreshes left
            </span>
          )}
        </>
      )}
      {untilReset > 0 && (
        <>
          <span aria-hidden>·</span>
          <span>Resets {formatRelativeFuture(untilReset)}</span>
        </>
      )}
      <Button
        size="sm"
        icon={<RefreshCw className={cx(refreshing && 'animate-spin')} />}
        title={cost > 0 ? SPENT_HINT : undefined}
        disabled={refreshing}
        onClick={() => onRefresh()}
        className="ml-1.5"
      >
        Refresh {cost > 0 && <span className="figure text-warning">{format.currency(cost)}</span>}
      </Button>
    </div>
  );
}
