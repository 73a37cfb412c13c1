/*
 * Charts income against expense per month, with the exact figures of one month above the bars.
 * CashFlowChart derives the months and the axis from the books on each render and remembers which
 * month was last pointed at. Each MonthColumn reports hover and focus back to it, and Readout
 * prints the month it settles on. A month without totals is hatched rather than drawn as zero, and
 * a notice below the chart explains why.
 */
import { useState } from 'react';
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import { TONE_FILL } from '#renderer/ui/tone.ts';
import { axisTicks, type Books, type MonthFlow, monthlyCashFlow } from './financeFigures.ts';
import { SignedAmount } from './SignedAmount.tsx';

/**
 * Neither formatter names a time zone, so a month's start is printed in the zone of the system.
 * They are built once here because creating an Intl formatter costs far more than using it.
 */
const MONTH = new Intl.DateTimeFormat('en-US', { month: 'short' });
const MONTH_AND_YEAR = new Intl.DateTimeFormat('en-US', { month: 'long', year: 'numeric' });
const NOT_TOTALLED = 'Not totalled';
/**
 * Ties each side of the totals to its label and colour. Readout and MonthColumn both walk this
 * list, so the legend and the bars keep the same order and tones.
 */
const SERIES = [
  { side: 'income', label: 'In', tone: 'cash' },
  { side: 'expense', label: 'Out', tone: 'neutral' },
] as const;

/** The exact figures of one month, which double as the legend. */
function Readout({ month: { start, totals } }: { month: MonthFlow }) {
  const { currency } = useFormat();
  return (
    <div className="flex flex-wrap items-end gap-x-7 gap-y-2">
      <h3 className="mr-auto text-xl font-bold tracking-tight">{MONTH_AND_YEAR.format(start)}</h3>
      {SERIES.map(({ side, label, tone }) => (
        <Figure
          key={side}
          align="right"
          label={
            <span className="flex items-center justify-end gap-1.5">
              <StatusDot tone={tone} />
              {label}
            </span>
          }
        >
          {totals ? currency(totals[side]) : '-'}
        </Figure>
      ))}
      <Figure label="Net" align="right">
        {totals ? <SignedAmount amount={totals.income - totals.expense} /> : NOT_TOTALLED}
      </Figure>
    </div>
  );
}

interface MonthColumnProps {
  month: MonthFlow;
  /** The amount at the top of the chart. */
  ceiling: number;
  /**
   * Marks the column whose figures stand in the readout, which may be one that the pointer has
   * already left.
   */
  shown: boolean;
  onShow: () => void;
}

/**
 * One month as a pair of bars, each a percentage of the ceiling: 300 under a ceiling of 1200
 * stands 25% high. The division needs a ceiling above zero. An amount above zero keeps a minimum
 * height so that it stays visible, while zero draws no bar.
 */
function MonthColumn({ month: { start, totals }, ceiling, shown, onShow }: MonthColumnProps) {
  const { currency } = useFormat();
  // Goes into the accessible name, because the bars themselves carry no text.
  const figures = totals ? `${currency(totals.income)} in, ${currency(totals.expense)} out` : NOT_TOTALLED;
  // A button without a click action: being focusable lets the keyboard bring up the same figures
  // as the mouse.
  return (
    <button
      type="button"
      aria-label={`${MONTH_AND_YEAR.format(start)}: ${figures}`}
      onMouseEnter={onShow}
      onFocus={onShow}
      className={cx('flex min-w-0 flex-1 cursor-default flex-col rounded-lg transition-colors', shown && 'bg-accent/7')}
    >
      <span className="flex flex-1 items-end justify-center gap-1 px-1.5">
        {totals ? (
          SERIES.map(({ side, tone }) => (
            <span
              key={side}
              className={cx('max-w-8 flex-1 rounded-t', TONE_FILL[tone], totals[side] > 0 && 'min-h-0.5')}
              style={{ height: `${(totals[side] / ceiling) * 100}%` }}
            />
          ))
        ) : (
          <span className="h-full max-w-17 flex-1 bg-[repeating-linear-gradient(135deg,var(--border)_0_1px,transparent_1px_7px)]" />
        )}
      </span>
      <span className={cx('eyebrow h-7 leading-7', shown ? 'text-strong' : 'text-subtle')}>{MONTH.format(start)}</span>
    </button>
  );
}

export function CashFlowChart({ books, now, className }: { books: Books; now: number; className: string }) {
  const { currency } = useFormat();
  // Holds the start of the month, not the month object, because the months are derived again on
  // each render and an old object need not match a new one.
  const [shownStart, setShownStart] = useState<number | null>(null);
  const months = monthlyCashFlow(books, now);
  // Falls back to the last month when nothing has been pointed at yet, or when the remembered
  // month is no longer in the list. The result is an element of this same array, which the
  // identity test for the highlighted column relies on.
  const shown = months.find(({ start }) => start === shownStart) ?? months.at(-1);
  // The axis is fitted to the largest single bar, not to a sum: months of 900 in and 1200 out,
  // then 400 in and 300 out, pass on 1200. Months without totals count as 0.
  const ticks = axisTicks(Math.max(...months.flatMap(({ totals }) => [totals?.income ?? 0, totals?.expense ?? 0])));
  // Bars are scaled to the top tick rather than to the largest amount, so that they agree with the
  // grid lines.
  const ceiling = Math.max(...ticks);

  // The axis and the grid are padded at the bottom by the height of the month names, so that bars
  // and lines share one base. Both spread the ticks evenly from top to bottom, which matches the
  // bars as long as the ticks fall in equal steps from the ceiling to zero.
  return (
    <Card
      title="Cash flow"
      subtitle={`Last ${months.length} months`}
      headerClassName="mb-0"
      className={cx('flex flex-col gap-4', className)}
    >
      {shown && <Readout month={shown} />}
      <div className="mt-2 flex min-h-56 flex-1 gap-3">
        <div aria-hidden className="figure flex flex-col justify-between pb-7 text-right text-2xs leading-0 text-faint">
          {ticks.map((tick) => (
            <span key={tick}>{currency(tick)}</span>
          ))}
        </div>
        <div className="relative min-w-0 flex-1">
          <div aria-hidden className="flex h-full flex-col justify-between pb-7">
            {ticks.map((tick) => (
              <span key={tick} className={cx('border-t', tick === 0 ? 'border-border-strong' : 'border-dashed')} />
            ))}
          </div>
          <div className="absolute inset-0 flex">
            {months.map((month) => (
              <MonthColumn
                key={month.start}
                month={month}
                ceiling={ceiling}
                shown={month === shown}
                onShow={() => setShownStart(month.start)}
              />
            ))}
          </div>
        </div>
      </div>
      {months.some(({ totals }) => !totals) && (
        <Notice tone="neutral">
          The chart reads your newest {formatNumber(books.rows.length)} entries. Hatched months reach back beyond them
          and are not totalled.
        </Notice>
      )}
    </Card>
  );
}
