/*
 * Lists the transactions in pages, with a filter by category. Ledger owns the filter and fetches
 * the rows for it, LedgerPages owns the page number and cuts out the rows to show, and LedgerRow
 * formats one entry. The summary supplies the true number of entries, which can exceed the rows
 * that were fetched. Paging works on rows already in memory and triggers no new request.
 */
import { useState } from 'react';
import { useTransactions } from '#renderer/data/pilot/useTransactions.ts';
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Select } from '#renderer/ui/form/Select.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { LoadFailure } from '#renderer/ui/status/LoadFailure.tsx';
import { SkeletonRows } from '#renderer/ui/status/SkeletonRows.tsx';
import { Pagination } from '#renderer/ui/table/Pagination.tsx';
import { Table, Td, Th, Tr } from '#renderer/ui/table/Table.tsx';
import {
  TRANSACTION_CATEGORY_LABELS,
  type Transaction,
  type TransactionCategory,
  type TransactionSummary,
} from '#shared/finance/transaction.ts';
import { entryCount } from './financeFigures.ts';
import { SignedAmount } from './SignedAmount.tsx';

const PAGE_SIZE = 25;

type Filter = TransactionCategory | 'all';

/**
 * The entry for all categories comes first because the spread puts the labels after it.
 * Object.entries types its keys as plain strings, hence the cast back to Filter.
 */
const FILTERS = Object.entries({ all: 'All categories', ...TRANSACTION_CATEGORY_LABELS }).map(([value, label]) => ({
  value: value as Filter,
  label,
}));

/**
 * One transaction with the balance it left. A category without a label is shown by its raw name,
 * and a balance below zero takes the shortfall colour.
 */
function LedgerRow({ row }: { row: Transaction }) {
  const { currency, date, time } = useFormat();
  return (
    <Tr>
      <Td className="figure w-0 pr-6 text-xs whitespace-nowrap">
        {date(row.occurredAt)} <span className="block text-subtle @4xl:inline">{time(row.occurredAt)}</span>
      </Td>
      <Td className="font-medium wrap-anywhere text-strong">{row.description}</Td>
      <Td>
        <Chip>{TRANSACTION_CATEGORY_LABELS[row.category] ?? row.category}</Chip>
      </Td>
      <Td numeric className="font-bold text-strong">
        <SignedAmount amount={row.amount} />
      </Td>
      <Td numeric className={cx(row.balanceAfter < 0 ? 'text-shortfall' : 'text-muted')}>
        {currency(row.balanceAfter)}
      </Td>
    </Tr>
  );
}

/** `total` counts the rows that exist, of which `rows` are the newest. */
function LedgerPages({ rows, total }: { rows: readonly Transaction[]; total: number }) {
  // Counts from 0 and records what was asked for, which may lie past the end once the rows change.
  const [wantedPage, setPage] = useState(0);
  const pageCount = Math.ceil(rows.length / PAGE_SIZE);
  // Keeps the page within the list: if 60 rows shrink to 40 while page 2 is open, page 1 is shown.
  // This needs at least one row, as an empty list would give page -1; Ledger mounts this component
  // for non-empty lists only.
  const page = Math.min(wantedPage, pageCount - 1);
  // Page 1 of 60 rows starts at index 25 and reads as 26–50 in the summary, which adds 1 because
  // people count from 1.
  const first = page * PAGE_SIZE;
  const shown = rows.slice(first, first + PAGE_SIZE);
  const listed = formatNumber(rows.length);
  // If 500 rows were fetched out of 1200, the text gives both numbers, so nobody takes the last
  // page for the start of the career. When nothing is left out, the row count alone will do.
  const extent = total > rows.length ? `the newest ${listed} (${formatNumber(total)} in all)` : listed;
  const head = (
    <>
      <Th>Date</Th>
      <Th>Description</Th>
      <Th>Category</Th>
      <Th numeric>Amount</Th>
      <Th numeric>Balance</Th>
    </>
  );
  return (
    <>
      <Table label="Ledger" head={head}>
        {shown.map((row) => (
          <LedgerRow key={row.id} row={row} />
        ))}
      </Table>
      {pageCount > 1 && (
        <Pagination
          page={page}
          pageCount={pageCount}
          onChange={setPage}
          summary={`${first + 1}–${first + shown.length} of ${extent}`}
          className="mt-3"
        />
      )}
    </>
  );
}

export function Ledger({ summary }: { summary: TransactionSummary }) {
  const [filter, setFilter] = useState<Filter>('all');
  // Null asks for all categories. The same value later picks the empty message and decides whether
  // the total covers one category or the whole summary.
  const category = filter === 'all' ? null : filter;
  const { data: rows, isLoading, error, refetch } = useTransactions({ category });
  // The filter also serves as the key of LedgerPages, so a new category mounts it afresh and
  // starts at the first page. Without the key the old page number would carry over.
  return (
    <Card
      data-tour="finance-ledger"
      title="Ledger"
      subtitle="Newest first"
      headerClassName="mb-2"
      action={<Select aria-label="Category" value={filter} options={FILTERS} onChange={setFilter} className="w-48" />}
    >
      {isLoading && <SkeletonRows label="Loading the ledger" />}
      {error && <LoadFailure title="The ledger could not be loaded" error={error} onRetry={refetch} />}
      {rows?.length === 0 && (
        <CenteredMessage>
          {category ? 'No entries in this category.' : 'No entries yet. Your first payout will show up here.'}
        </CenteredMessage>
      )}
      {rows && rows.length > 0 && (
        <LedgerPages key={filter} rows={rows} total={entryCount(summary, category ? [category] : undefined)} />
      )}
    </Card>
  );
}
