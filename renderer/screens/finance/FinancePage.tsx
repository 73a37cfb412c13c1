/*
 * Loads the pilot's books and lays out the finance screen. loadBooks gathers the career summary,
 * the rows and the fines in one go, and Accounts hands them to the tiles and charts. The ledger
 * gets just the summary from here and fetches its own rows by category. A push for a recorded
 * transaction loads the books again, while the balance in the header comes from the pilot data.
 */
import { transactionsApi } from '#renderer/data/clients.ts';
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { useAsync } from '#renderer/data/useAsync.ts';
import { usePush } from '#renderer/data/usePush.ts';
import { PageHelpButton } from '#renderer/features/tour/PageHelpButton.tsx';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { LoadFailure } from '#renderer/ui/status/LoadFailure.tsx';
import { SkeletonRows } from '#renderer/ui/status/SkeletonRows.tsx';
import { CashFlowChart } from './CashFlowChart.tsx';
import { CategoryBreakdown } from './CategoryBreakdown.tsx';
import { type Books, netOfFines } from './financeFigures.ts';
import { Ledger } from './Ledger.tsx';
import { SummaryTiles } from './SummaryTiles.tsx';

/**
 * The fines travel apart from the summary because they are worked out from the entries of the
 * manual category, which the summary tiles do not list.
 */
type FullBooks = Books & { fines: number };

/** Loaded together: comparing the list with the summary tells whether it was cut short. */
async function loadBooks(): Promise<FullBooks> {
  // The requests run side by side, and one failure rejects them all, so the page never shows books
  // with a part left out.
  const [summary, rows, adjustments] = await Promise.all([
    transactionsApi.summary(),
    transactionsApi.list({}),
    transactionsApi.list({ category: 'manual' }),
  ]);
  return { rows, summary, fines: netOfFines(adjustments) };
}

function Accounts({ books }: { books: FullBooks }) {
  // Read once and passed down, so that the chart and both breakdowns measure their periods from
  // the same moment.
  const now = Date.now();
  return (
    <>
      <SummaryTiles summary={books.summary} fines={books.fines} />
      <div className="grid grid-cols-2 gap-5 @5xl:grid-cols-3">
        <CashFlowChart books={books} now={now} className="col-span-2 @5xl:row-span-2" />
        <CategoryBreakdown books={books} side="income" now={now} />
        <CategoryBreakdown books={books} side="expense" now={now} />
      </div>
      <Ledger summary={books.summary} />
    </>
  );
}

export function FinancePage() {
  const { currency } = useFormat();
  // Counts as 0 while there is no pilot. Below zero the figure switches to the shortfall tone.
  const balance = usePilot().pilot?.money ?? 0;
  const { data: books, isLoading, error, refetch } = useAsync(loadBooks);
  usePush(transactionsApi.onRecorded, refetch);

  // Error, loading and books are tested separately and do not exclude one another, so whatever
  // useAsync reports at the same time is shown together.
  return (
    <Page className="@container">
      <HeaderPlate
        eyebrow="Career / Finance"
        title="Finance"
        description="Every payout and every charge, with the balance it left you."
        helpSlot={<PageHelpButton view="finance" />}
        rightSlot={
          <Figure label="Balance" size="lg" align="right" tone={balance < 0 ? 'shortfall' : 'braid'}>
            {currency(balance)}
          </Figure>
        }
      />
      {error && <LoadFailure title="Your finances could not be loaded" error={error} onRetry={refetch} />}
      {isLoading && (
        <Card>
          <SkeletonRows label="Loading your finances" rows={6} />
        </Card>
      )}
      {books && <Accounts books={books} />}
    </Page>
  );
}
