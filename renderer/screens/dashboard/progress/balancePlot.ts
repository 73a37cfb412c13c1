import type { Transaction } from '#shared/finance/transaction.ts';
import { clamp } from '#shared/math/rounding.ts';

/** How far back the wallet looks in the ledger. */
export const WALLET_ROWS = 30;

const MARGIN = { top: 12, right: 12, bottom: 22, left: 12 };

type LedgerRow = Pick<Transaction, 'amount' | 'balanceAfter' | 'occurredAt'>;

/** The balance now against the balance just before the oldest of these rows, which come newest first. */
export function balanceChange(balance: number, rows: readonly LedgerRow[]): number {
  const oldest = rows.at(-1);
  return oldest ? balance - oldest.balanceAfter + oldest.amount : 0;
}

/** Lays out ledger rows, given newest first, in pixels. They stand evenly apart, whatever the time between them. */
export function plotBalances(rows: readonly LedgerRow[], size: { width: number; height: number }) {
  const [newest, oldest] = [rows[0], rows.at(-1)];
  if (!newest || !oldest) return null;
  const { left, top } = MARGIN;
  const width = Math.max(0, size.width - left - MARGIN.right);
  const height = Math.max(0, size.height - top - MARGIN.bottom);
  const bottom = top + height;

  const balances = rows.map(({ balanceAfter }) => balanceAfter).reverse();
  const [min, max] = [Math.min(...balances), Math.max(...balances)];
  const headroom = Math.max(1, max - min) / 10;
  const [low, high] = [min - headroom, max + headroom];
  const x = (index: number) => left + width * (rows.length === 1 ? 0.5 : index / (rows.length - 1));
  const y = (balance: number) => bottom - (height * (balance - low)) / (high - low);

  const line = `M${balances.map((balance, index) => `${x(index).toFixed(2)},${y(balance).toFixed(2)}`).join('L')}`;
  const end = { x: x(rows.length - 1), y: y(newest.balanceAfter) };
  return {
    left,
    right: left + width,
    bottom,
    line,
    area: `${line}V${clamp(y(0), top, bottom).toFixed(2)}H${x(0).toFixed(2)}Z`,
    zeroY: low <= 0 && high >= 0 ? y(0) : null,
    end,
    rising: newest.balanceAfter >= oldest.balanceAfter,
    from: oldest.occurredAt,
    to: newest.occurredAt,
  };
}
