/*
 * Sums the career up in four net figures and a line of text for the remainder. The summary gives
 * the net per category, and the fines arrive separately and are folded into the Fees tile.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { StatTile } from '#renderer/ui/figures/StatTile.tsx';
import type { TransactionSummary } from '#shared/finance/transaction.ts';
import { netOf } from './financeFigures.ts';
import { SignedAmount } from './SignedAmount.tsx';

/**
 * Each category belongs to one tile. One that is listed nowhere ends up in the remainder below the
 * tiles.
 */
const TILES = [
  { label: 'Earnings', sub: 'Payouts and bonuses', categories: ['flight_payout', 'bonus'] },
  { label: 'Training', sub: 'Ratings and re-sits', categories: ['license_buy'] },
  { label: 'Aircraft', sub: 'Sales less purchases', categories: ['aircraft_buy', 'aircraft_sell'] },
  {
    label: 'Fees',
    sub: 'Travel and penalties',
    categories: ['ferry', 'cancel_penalty', 'resign_penalty', 'board_refresh'],
  },
] as const;

/** The whole career in four figures, with what they leave out, so that everything adds up to the balance. */
export function SummaryTiles({ summary, fines }: { summary: TransactionSummary; fines: number }) {
  const { currency } = useFormat();
  // What the tiles do not explain. With a net of 10000, fines of -200 and 7000 across the listed
  // categories, 3200 remains. The fines are taken off here because the Fees tile already includes
  // them; otherwise they would count twice.
  const rest =
    summary.net -
    fines -
    netOf(
      summary,
      TILES.flatMap(({ categories }) => categories),
    );
  return (
    <section aria-label="Career totals" data-tour="finance-summary">
      <div className="grid grid-cols-4 gap-3 @5xl:gap-5">
        {TILES.map(({ label, sub, categories }) => (
          <StatTile
            key={label}
            label={label}
            sub={sub}
            value={<SignedAmount amount={netOf(summary, categories) + (label === 'Fees' ? fines : 0)} />}
          />
        ))}
      </div>
      <p className="mt-2.5 px-1 text-xs text-subtle">
        Over your whole career: {currency(summary.totalIncome)} in, {currency(summary.totalExpense)} out.
        {rest !== 0 && ` Starting funds and adjustments make up ${currency(rest)} of the balance.`}
      </p>
    </section>
  );
}
