/*
 * Shows the logged flights as a table that can be searched, filtered, sorted and paged. The
 * controls above the table and its header cells change one query object, from which queryLog
 * derives the matches and pageOfLog the visible rows, so no rows are kept in state. The current
 * time is an input as well, because the month filter depends on it.
 */
import { useMemo, useState } from 'react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { useNow } from '#renderer/format/useNow.ts';
import { SearchField } from '#renderer/ui/form/SearchField.tsx';
import { Segmented } from '#renderer/ui/form/Segmented.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { Pagination } from '#renderer/ui/table/Pagination.tsx';
import { Table, Th } from '#renderer/ui/table/Table.tsx';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { LogbookRow } from './LogbookRow.tsx';
import {
  FILTERS,
  INITIAL_LOG_QUERY,
  type LogQuery,
  type LogSort,
  type LogSortKey,
  pageOfLog,
  queryLog,
  sortAfterClick,
} from './listView.ts';

/**
 * LogbookRow writes its cells in this same order by hand, so a column has to be added, moved or
 * removed in both places. Route has no width and takes the space the fixed columns leave.
 */
const COLUMNS: { key: LogSortKey; label: string; className?: string; numeric?: boolean }[] = [
  { key: 'date', label: 'Date', className: 'w-20 xl:w-24.5' },
  { key: 'flight', label: 'Flight', className: 'w-27' },
  { key: 'route', label: 'Route' },
  { key: 'aircraft', label: 'Acft', className: 'w-21 xl:w-24' },
  { key: 'block', label: 'Block', className: 'w-20 xl:w-24', numeric: true },
  { key: 'landing', label: 'Landing', className: 'w-25 xl:w-29', numeric: true },
  { key: 'score', label: 'Score', className: 'w-20 pr-0 pl-4 text-center' },
];

const ARIA_SORT = { asc: 'ascending', desc: 'descending' } as const;

interface LogbookListProps {
  flights: readonly FlightLogSummary[];
  onSelect: (id: number) => void;
}

export function LogbookList({ flights, onSelect }: LogbookListProps) {
  const { airportByIcao } = useWorldData();
  // Lets the month filter follow a change of month while the list stays open. A finer interval
  // would filter and sort the log more often, since this value is a dependency of the memo below.
  const now = useNow(MINUTE_MS);
  const [query, setQuery] = useState(INITIAL_LOG_QUERY);
  const [requestedPage, setRequestedPage] = useState(0);
  const matches = useMemo(() => queryLog(flights, query, airportByIcao, now), [flights, query, airportByIcao, now]);
  // The requested page may no longer exist once the list has shrunk. With 41 flights and page 2
  // requested, deleting one leaves two pages, and paging.page becomes 1.
  const { rows, ...paging } = pageOfLog(matches, requestedPage);

  // Goes back to the first page, since a page number from the old result means nothing in the new
  // one.
  function change(changes: Partial<LogQuery>) {
    setQuery({ ...query, ...changes });
    setRequestedPage(0);
  }

  // Rows are empty just when nothing matches, as pageOfLog falls back to the last page. If a
  // search and a filter are both set, the message names the search; a search of spaces counts as
  // none.
  return (
    <Card padding="none" className="px-5 py-4 short:py-2.5">
      <div className="mb-3 flex items-center gap-3 short:mb-1">
        <CardHeader title="Recent flights" className="flex-1 whitespace-nowrap" />
        <SearchField
          size="md"
          placeholder="Search route, callsign, aircraft…"
          value={query.search}
          onChange={(search) => change({ search })}
          className="w-72"
        />
        <Segmented
          aria-label="Filter"
          options={FILTERS}
          value={query.filter}
          onChange={(filter) => change({ filter })}
        />
      </div>
      <Table
        label="Logged flights"
        className="table-fixed [--cell-y:0.55rem]"
        head={<HeaderCells sort={query.sort} onClick={(key) => change({ sort: sortAfterClick(query.sort, key) })} />}
      >
        {rows.map((flight) => (
          <LogbookRow key={flight.id} flight={flight} onSelect={() => onSelect(flight.id)} />
        ))}
      </Table>
      {rows.length > 0 ? (
        <ListFooter {...paging} onChange={setRequestedPage} />
      ) : (
        <CenteredMessage>
          {query.search.trim() ? 'No flights match your search.' : 'No flights match this filter.'}
        </CenteredMessage>
      )}
    </Card>
  );
}

/**
 * The sorted column alone gets a direction; null tells the others apart from it. The rest of the
 * column's settings pass straight to the cell.
 */
function HeaderCells({ sort, onClick }: { sort: LogSort; onClick: (key: LogSortKey) => void }) {
  return COLUMNS.map(({ key, label, ...look }) => (
    <Th key={key} {...look} sorted={key === sort.key ? ARIA_SORT[sort.direction] : null} onSort={() => onClick(key)}>
      {label}
    </Th>
  ));
}

function ListFooter(paging: { page: number; pageCount: number; summary: string; onChange: (page: number) => void }) {
  return (
    <div className="figure border-t pt-3 pl-2.5 text-mini text-subtle">
      {paging.pageCount > 1 ? <Pagination {...paging} caption="Page" /> : paging.summary}
    </div>
  );
}
