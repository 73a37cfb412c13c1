/*
 * Breaks one side of the books, income or expense, down by category. recentBreakdown supplies the
 * shares, their total and whether the period is fully covered; the card turns each share into a
 * labelled bar.
 */
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { TRANSACTION_CATEGORY_LABELS } from '#shared/finance/transaction.ts';
import { type Books, BREAKDOWN_DAYS, recentBreakdown } from './financeFigures.ts';

/**
 * Colours go by place in the list, not by category, so a category can change colour when its rank
 * changes. After the eighth the list starts over: place 8 takes the first colour again.
 */
const CAT_COLORS = [
  'bg-sunset',
  'bg-ocean',
  'bg-desert',
  'bg-lavender',
  'bg-glacier',
  'bg-jungle',
  'bg-coral',
  'bg-faint',
];

const WORDING = {
  income: { title: 'Income', empty: 'Nothing came in.' },
  expense: { title: 'Expenses', empty: 'Nothing went out.' },
};

export function CategoryBreakdown({ books, side, now }: { books: Books; side: keyof typeof WORDING; now: number }) {
  const { currency } = useFormat();
  // An amount of 250 in a total of 1000 fills 25% of its bar. The division happens per share, so
  // an empty list never divides by its total.
  const { shares, total, complete } = recentBreakdown(books, side, now);
  const { title, empty } = WORDING[side];
  // When the rows do not cover the full period, the subtitle names the number of entries read
  // instead of claiming the days.
  const period = complete ? `Last ${BREAKDOWN_DAYS} days` : `Newest ${formatNumber(books.rows.length)} entries`;
  return (
    <Card aria-label={title} title={title} subtitle={period} headerClassName="mb-2">
      <div className="figure text-2xl font-bold tracking-tight text-strong">{currency(total)}</div>
      {shares.length === 0 && <p className="mt-1 text-note text-subtle">{empty}</p>}
      <ul>
        {shares.map(({ category, amount }, place) => (
          <li key={category} className="mt-3">
            <div className="mb-1.5 flex items-baseline justify-between gap-3 text-note">
              {TRANSACTION_CATEGORY_LABELS[category] ?? category}
              <span className="figure font-semibold text-strong">{currency(amount)}</span>
            </div>
            <ProgressBar
              percent={(amount / total) * 100}
              barClassName={`min-w-1.5 ${CAT_COLORS[place % CAT_COLORS.length]}`}
            />
          </li>
        ))}
      </ul>
    </Card>
  );
}
