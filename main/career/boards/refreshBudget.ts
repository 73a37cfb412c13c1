import { CHARTER_PAID_REFRESH_COST, charterRefreshAllowance } from '#shared/balancing/boards.ts';
import type { RefreshBudget } from '#shared/boards/charterBoard.ts';
import { isWaiting } from '#shared/math/isWaiting.ts';

/** A board's stored refresh window. */
export interface RefreshBudgetState {
  windowStartedAt: number;
  /** Free and paid refreshes together. */
  used: number;
}

/** Reads "start:count"; anything else counts as no window. */
export function parseRefreshBudgetState(text: string): RefreshBudgetState | null {
  const [start, count] = text.split(':');
  if (!start || !count) return null;
  const windowStartedAt = Number(start);
  const used = Number(count);
  if (!Number.isFinite(windowStartedAt) || !Number.isFinite(used)) return null;
  return { windowStartedAt, used: Math.max(0, Math.trunc(used)) };
}

export function serializeRefreshBudgetState({ windowStartedAt, used }: RefreshBudgetState): string {
  return `${windowStartedAt}:${used}`;
}

export function isWindowExpired(state: RefreshBudgetState, intervalMs: number, now: number): boolean {
  return !isWaiting(state.windowStartedAt, intervalMs, now);
}

/** `running` is the window that has not ended yet, if there is one. */
export function refreshBudget(
  running: RefreshBudgetState | null,
  reputation: number,
  intervalMs: number,
): RefreshBudget {
  const allowance = charterRefreshAllowance(reputation);
  const used = Math.min(allowance, running?.used ?? 0);
  return {
    allowance,
    used,
    left: allowance - used,
    resetsAt: running && running.windowStartedAt + intervalMs,
    nextCost: used < allowance ? 0 : CHARTER_PAID_REFRESH_COST,
  };
}
