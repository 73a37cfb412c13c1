/*
 * Shows the airlines in a scrolling pick list beneath a search field, two filters and a sort
 * choice. The component holds no query state of its own: the list arrives filtered and sorted, and
 * each control reports its change upwards through a callback. Only the rows in the current window
 * are rendered, with padding in place of the rest, which works because every row has the same
 * fixed height.
 */
import { ArrowDown, ArrowUp } from 'lucide-react';
import { useRef } from 'react';
import {
  type AirlineQuery,
  ALLIANCE_FILTERS,
  DEFAULT_SORT_DIR,
  OPPOSITE_DIR,
  SORT_OPTIONS,
  TYPE_FILTERS,
} from '#renderer/features/worldLists/airlineQuery.ts';
import { airlineTypeLabels } from '#renderer/format/labels.ts';
import { AirlineBadge } from '#renderer/ui/aircraft/AirlineBadge.tsx';
import { FilterDropdown } from '#renderer/ui/form/FilterDropdown.tsx';
import { SearchField } from '#renderer/ui/form/SearchField.tsx';
import { Select } from '#renderer/ui/form/Select.tsx';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { PickList } from '#renderer/ui/table/PickList.tsx';
import { rowLook } from '#renderer/ui/table/rowLook.ts';
import { useWindowedRows } from '#renderer/ui/table/useWindowedRows.ts';
import type { Airline } from '#shared/airlines/airline.ts';

/** Pixels. */
const ROW_PITCH = 60;

/**
 * Built once for the module, so the select gets the same array on each render.
 */
const SORT_CHOICES = SORT_OPTIONS.map(({ value, label }) => ({ value, label: `Sort · ${label}` }));

/**
 * Keyed by the direction now in force, so icon and label tell the present order, while a click on
 * the button asks for the opposite one.
 */
const DIRECTIONS = {
  asc: { label: 'Sort ascending', title: 'Ascending', icon: <ArrowUp /> },
  desc: { label: 'Sort descending', title: 'Descending', icon: <ArrowDown /> },
};

interface QueryProps {
  query: AirlineQuery;
  /**
   * Receives only the fields that change; the owner merges them into the query it holds.
   */
  onQuery: (change: Partial<AirlineQuery>) => void;
}

interface AirlineListProps extends QueryProps {
  airlines: readonly Airline[];
  search: string;
  onSearch: (text: string) => void;
  /**
   * May name an airline that the filters hide, in which case no row is marked.
   */
  selectedId: number | null;
  onPick: (airline: Airline) => void;
}

export function AirlineList({ airlines, query, onQuery, search, onSearch, selectedId, onPick }: AirlineListProps) {
  const scrollRef = useRef<HTMLDivElement>(null);
  const listRef = useRef<HTMLDivElement>(null);
  // The count is that of the whole list, not of the rendered rows. The pitch must equal the real
  // row height, since the padding stands for the rows left out: for row 10 to sit in its place,
  // 600 pixels have to lie above it.
  const { start, end, padTop, padBottom } = useWindowedRows({
    scrollRef,
    listRef,
    count: airlines.length,
    pitch: ROW_PITCH,
  });
  // Scroll anchoring is turned off on the scroller because the browser would otherwise adjust the
  // scroll position itself as rows and padding change places. The empty message stands outside the
  // measured list.
  return (
    <Card padding="none" data-tour="airlines-list" className="flex w-68 shrink-0 flex-col xl:w-80">
      <div className="flex flex-col gap-2 border-b p-3">
        <SearchField value={search} onChange={onSearch} placeholder="Search ICAO, name, country…" />
        <QueryControls query={query} onQuery={onQuery} />
      </div>
      <div ref={scrollRef} className="min-h-0 flex-1 overflow-y-auto rounded-b-2xl [overflow-anchor:none]">
        {airlines.length === 0 && <CenteredMessage>No airlines match.</CenteredMessage>}
        <div ref={listRef} style={{ paddingTop: padTop, paddingBottom: padBottom }}>
          <PickList aria-label="Airlines">
            {airlines.slice(start, end).map((airline) => (
              <AirlineRow
                key={airline.id}
                airline={airline}
                active={airline.id === selectedId}
                onClick={() => onPick(airline)}
              />
            ))}
          </PickList>
        </div>
      </div>
    </Card>
  );
}

/**
 * Choosing a sort key also sends that key's default direction, so a direction picked for the
 * former key does not carry over. The direction button sends the direction alone and leaves the
 * key as it is.
 */
function QueryControls({ query, onQuery }: QueryProps) {
  return (
    <>
      <div className="grid grid-cols-2 gap-2">
        <FilterDropdown
          label="Type"
          options={TYPE_FILTERS}
          value={query.typeFilter}
          onChange={(typeFilter) => onQuery({ typeFilter })}
        />
        <FilterDropdown
          label="Alliance"
          align="right"
          options={ALLIANCE_FILTERS}
          value={query.allianceFilter}
          onChange={(allianceFilter) => onQuery({ allianceFilter })}
        />
      </div>
      <div className="flex gap-2">
        <Select
          aria-label="Sort by"
          className="flex-1"
          options={SORT_CHOICES}
          value={query.sortKey}
          onChange={(sortKey) => onQuery({ sortKey, sortDir: DEFAULT_SORT_DIR[sortKey] })}
        />
        <IconButton
          variant="secondary"
          {...DIRECTIONS[query.sortDir]}
          onClick={() => onQuery({ sortDir: OPPOSITE_DIR[query.sortDir] })}
        />
      </div>
    </>
  );
}

/**
 * The height is set from ROW_PITCH, the same constant the windowing counts with, so a change to
 * one reaches the other. The text is truncated because a wrapped line would not fit the fixed
 * height.
 */
function AirlineRow({ airline, active, onClick }: { airline: Airline; active: boolean; onClick: () => void }) {
  // When the row is not active, undefined leaves aria-current off the button altogether.
  return (
    <li className={rowLook(active, true)} style={{ height: ROW_PITCH }}>
      <button
        type="button"
        aria-current={active || undefined}
        onClick={onClick}
        className="flex size-full items-center gap-3 px-3 text-left -outline-offset-2"
      >
        <AirlineBadge icao={airline.icao} />
        <span className="min-w-0 flex-1">
          <span className="block truncate text-note font-semibold text-strong">{airline.name}</span>
          <span className="block truncate text-xs text-subtle">
            <span className="figure">{airline.icao}</span> · {airlineTypeLabels[airline.airlineType]}
          </span>
        </span>
        <span className="figure text-xs font-semibold text-muted">L{airline.minPilotLevel}</span>
      </button>
    </li>
  );
}
