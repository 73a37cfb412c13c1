/*
 * Draws the balance over time as an SVG line with a fading area beneath it. plotBalances turns the
 * ledger rows into path strings and pixel positions for the given size, and this component paints
 * them and adds the time captions. Rising or falling sets one text colour, which line, area and
 * end dot take up through currentColor.
 */
import { useId } from 'react';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import type { Transaction } from '#shared/finance/transaction.ts';
import { plotBalances } from './balancePlot.ts';

/** Pixels. In less, the two captions would run into each other. */
const WIDTH_FOR_BOTH_TIMES = 190;

interface BalanceChartProps {
  /** Newest first. */
  transactions: readonly Transaction[];
  width?: number;
  height?: number;
}

export function BalanceChart({ transactions, width = 800, height = 200 }: BalanceChartProps) {
  const { dateTimeCompact } = useFormat();
  // Gradient ids are shared by the whole page, so a fixed one would clash if two charts were
  // mounted.
  const gradient = useId();
  const plot = plotBalances(transactions, { width, height });
  // Null means that there are no rows. The placeholder takes the same width and height as the
  // chart would.
  if (!plot) {
    return (
      <p
        className="grid place-items-center rounded-xl border border-dashed border-tear text-xs text-subtle"
        style={{ width, height }}
      >
        No transactions yet. Your balance trajectory will plot here.
      </p>
    );
  }
  const { left, right, bottom, zeroY, end } = plot;
  // Absolute positioning keeps the drawing out of the layout, so it cannot stretch the box whose
  // size it was given. At height 200 the plot ends at 178 and the captions sit at 194, inside the
  // bottom margin of 22.
  return (
    <svg
      role="img"
      aria-label="Balance over time"
      width={width}
      height={height}
      className={cx('absolute', plot.rising ? 'text-success-bright' : 'text-danger')}
    >
      <linearGradient id={gradient} x2="0" y2="1">
        <stop offset="0" stopColor="currentColor" stopOpacity={0.22} />
        <stop offset="1" stopColor="currentColor" stopOpacity={0} />
      </linearGradient>
      {zeroY !== null && <path d={`M${left} ${zeroY}H${right}`} strokeDasharray="3 4" className="stroke-faint/40" />}
      <path d={plot.area} fill={`url(#${gradient})`} />
      <path
        d={plot.line}
        fill="none"
        stroke="currentColor"
        strokeWidth={2}
        strokeLinejoin="round"
        strokeLinecap="round"
      />
      <circle cx={end.x} cy={end.y} r={3.5} fill="currentColor" strokeWidth={2} className="stroke-canvas" />
      <g className="fill-faint text-2xs tabular-nums">
        {width >= WIDTH_FOR_BOTH_TIMES && (
          <text x={left} y={bottom + 16}>
            {dateTimeCompact(plot.from)}
          </text>
        )}
        <text x={right} y={bottom + 16} textAnchor="end">
          {dateTimeCompact(plot.to)}
        </text>
      </g>
    </svg>
  );
}
