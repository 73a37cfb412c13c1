/*
 * Draws the column beside the airport sheet: search, size and region controls above a scrolling
 * list of airports. It neither filters nor keeps state. Each control reports only the part of the
 * query it changed, the page merges that and passes down a new list, and a click on a row reports
 * its code.
 */
import { flagEmoji } from '#renderer/format/countries.ts';
import { cx } from '#renderer/ui/cx.ts';
import { FilterDropdown } from '#renderer/ui/form/FilterDropdown.tsx';
import { SearchField } from '#renderer/ui/form/SearchField.tsx';
import { Segmented } from '#renderer/ui/form/Segmented.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { PickList } from '#renderer/ui/table/PickList.tsx';
import { rowLook } from '#renderer/ui/table/rowLook.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { type DirectoryQuery, REGION_FILTERS, SIZE_FILTERS } from './airportDirectory.ts';

interface AirportListProps {
  /**
   * Already filtered, sorted and capped by `listAirports`; the rows appear in this order. The
   * codes serve as React keys, so no two may be equal.
   */
  airports: readonly Airport[];
  query: DirectoryQuery;
  /**
   * Gets a single key, such as `{ size: 'large' }`, so the receiver must merge it into the query
   * rather than replace the query with it.
   */
  onQuery: (change: Partial<DirectoryQuery>) => void;
  /**
   * The airport on the sheet. It may be absent from `airports` after the filters change, and then
   * no row is marked.
   */
  shownIcao: string | null;
  onPick: (icao: string) => void;
}

export function AirportList({ airports, query, onQuery, shownIcao, onPick }: AirportListProps) {
  // The card is a flex column in which the controls keep their height. `min-h-0` lets the list
  // shrink below the height of its rows, so it scrolls by itself and the controls stay in view.
  return (
    <Card padding="none" className="flex w-60 shrink-0 flex-col xl:w-75">
      <div className="flex flex-col gap-2 border-b p-3">
        <div data-tour="airports-search">
          <SearchField
            value={query.search}
            onChange={(search) => onQuery({ search })}
            placeholder="Search ICAO, city…"
          />
        </div>
        <Segmented
          aria-label="Size"
          className="w-full"
          options={SIZE_FILTERS}
          value={query.size}
          onChange={(size) => onQuery({ size })}
        />
        <FilterDropdown
          label="Region"
          options={REGION_FILTERS}
          value={query.region}
          onChange={(region) => onQuery({ region })}
        />
      </div>
      {airports.length === 0 ? (
        <CenteredMessage>No airports match.</CenteredMessage>
      ) : (
        <PickList aria-label="Airports" className="min-h-0 flex-1 overflow-y-auto rounded-b-2xl">
          {airports.map((airport) => (
            <DirectoryRow
              key={airport.icao}
              airport={airport}
              active={airport.icao === shownIcao}
              onClick={() => onPick(airport.icao)}
            />
          ))}
        </PickList>
      )}
    </Card>
  );
}

/**
 * The button fills the row, so a click anywhere on it picks the airport. `active || undefined`
 * leaves `aria-current` out of the inactive rows instead of writing "false". The flag is hidden
 * from screen readers, and the negative offset draws the focus outline inside the row, where the
 * scrolling list can't clip it.
 */
function DirectoryRow({ airport, active, onClick }: { airport: Airport; active: boolean; onClick: () => void }) {
  return (
    <li className={rowLook(active, true)}>
      <button
        type="button"
        aria-current={active || undefined}
        onClick={onClick}
        className="flex h-14 w-full items-center gap-3 px-4 text-left -outline-offset-2"
      >
        <span aria-hidden className="w-6 shrink-0 text-xl">
          {flagEmoji(airport.country)}
        </span>
        <span className="min-w-0">
          <span className={cx('figure font-bold', active ? 'text-accent-bright' : 'text-strong')}>{airport.icao}</span>{' '}
          <span className="figure ml-1 text-mini text-subtle">{airport.iata}</span>
          <span className="block truncate text-xs text-subtle">{airport.city}</span>
        </span>
      </button>
    </li>
  );
}
