/*
 * Shows the balance, its change over the latest ledger rows and a chart of them. The change and
 * the chart share the same slice of rows, so they cover the same stretch. With transactions still
 * null just the balance appears; with fewer than two rows a note takes the place of the chart.
 */
import { ChartLine, Wallet } from 'lucide-react';
import { useCountUp } from '#renderer/format/useCountUp.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { useElementSize } from '#renderer/ui/useElementSize.ts';
import type { Transaction } from '#shared/finance/transaction.ts';
import { CardEmpty } from '../frame/CardEmpty.tsx';
import { DashCard } from '../frame/DashCard.tsx';
import { BalanceChart } from './BalanceChart.tsx';
import { balanceChange, WALLET_ROWS } from './balancePlot.ts';

/** Pixels. */
const MIN_CHART_H = 48;

interface WalletCardProps {
  balance: number;
  /** Newest first. */
  transactions: readonly Transaction[] | null;
  onOpenFinance: () => void;
}

export function WalletCard({ balance, transactions, onOpenFinance }: WalletCardProps) {
  const { currency } = useFormat();
  // The count-up passes through fractions, so it is rounded before formatting. The length of this
  // text also sets the font size: 10 characters divide the free width by 6.
  const shown = currency(Math.round(useCountUp(balance)));
  const rows = transactions?.slice(0, WALLET_ROWS) ?? [];
  // A line needs two points. The change beside it uses the real balance, not the animated one:
  // with 1200 now and an oldest row of -100 that left 900, the balance before that row was 1000,
  // so the change is +200.
  const hasTrend = rows.length >= 2;
  return (
    <DashCard marker={<Wallet />} label="Wallet" action={{ label: 'Finance', onClick: onOpenFinance }}>
      <div className="flex flex-wrap items-end justify-between gap-x-4 gap-y-2.5">
        <div className="@max-xs:w-full">
          {/* A monospaced figure is 0.6 em wide, so this is the largest size at which it fits the card. */}
          <p
            className="figure leading-8 font-bold tracking-tight text-strong"
            style={{ fontSize: `min(28px, (100cqi - 2rem) / ${shown.length * 0.6})` }}
          >
            {shown}
          </p>
          <p className="text-xs text-subtle">available balance</p>
        </div>
        {hasTrend && <Change amount={balanceChange(balance, rows)} rowCount={rows.length} />}
      </div>
      {hasTrend && <ChartArea rows={rows} />}
      {transactions && !hasTrend && (
        <CardEmpty icon={<ChartLine />}>Not enough activity yet to chart a trend.</CardEmpty>
      )}
    </DashCard>
  );
}

/**
 * The sign is written by hand and the amount made absolute, so that the formatter does not add a
 * second minus. Zero counts as a gain.
 */
function Change({ amount, rowCount }: { amount: number; rowCount: number }) {
  const { currency } = useFormat();
  return (
    <div className="@xs:text-right">
      <p className={cx('figure text-note font-bold whitespace-nowrap', amount >= 0 ? 'text-success' : 'text-danger')}>
        {amount >= 0 ? '▲ +' : '▼ −'}
        {currency(Math.abs(amount))}
      </p>
      <Eyebrow className="text-3xs">last {rowCount} tx</Eyebrow>
    </div>
  );
}

/**
 * The chart needs its size in pixels, so the box is measured first and nothing is drawn until it
 * has a width and at least the minimum height. The box takes its height from the card, not from
 * the chart.
 */
function ChartArea({ rows }: { rows: readonly Transaction[] }) {
  const [ref, { width, height }] = useElementSize();
  return (
    <div ref={ref} className="relative -mx-3 mt-1 -mb-1.5 min-h-0 flex-1">
      {width > 0 && height >= MIN_CHART_H && <BalanceChart transactions={rows} width={width} height={height} />}
    </div>
  );
}
