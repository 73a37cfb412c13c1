/*
 * Lets the pilot search for an airport and pick it as home base. The search text lives here, while
 * the choice is kept in the wizard's state as an ICAO code. Each render looks up the matching rows
 * and the chosen airport from these two, and the card beside the list shows the choice.
 */
import { useMemo, useState } from 'react';
import { AirportRow } from '#renderer/ui/airport/AirportRow.tsx';
import { homeBaseSearch } from '#renderer/ui/airport/homeBaseSearch.ts';
import { SearchField } from '#renderer/ui/form/SearchField.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import { PickList } from '#renderer/ui/table/PickList.tsx';
import type { Airport } from '#shared/geo/airport.ts';
import type { StepProps } from '../wizard/wizardState.ts';
import { HomeBaseCard } from './HomeBaseCard.tsx';

export function HomeBaseStep({ state, airports, onChange }: StepProps & { airports: readonly Airport[] }) {
  const [search, setSearch] = useState('');
  // The search is prepared once for a given airport list and then reused for each keystroke;
  // without the memo it would be set up again on every render.
  const find = useMemo(() => homeBaseSearch(airports), [airports]);
  // The text also serves as the list's key, so a changed search mounts a new list, and nothing
  // such as a scroll position carries over from the old results.
  const { rows, summary } = find(search);
  // Looked up among all airports and not among the rows, so the card keeps the choice when a new
  // search no longer lists it. Rows are marked as selected by object identity, so the search must
  // return the same objects as this array holds. An unknown or missing code gives null, which
  // shows the prompt.
  const chosen = airports.find(({ icao }) => icao === state.homeBaseIcao) ?? null;

  return (
    <>
      <SearchField placeholder="Search by city, country, ICAO, or IATA..." value={search} onChange={setSearch} />
      <div className="grid gap-4 lg:grid-cols-[minmax(0,1fr)_300px]">
        <div className="grid h-[clamp(15rem,100dvh-20.5rem,27.5rem)] grid-cols-1 grid-rows-1">
          {rows.length === 0 ? (
            <EmptyState title={`No airports match “${search}”`} className="wrap-anywhere" />
          ) : (
            <PickList
              key={search}
              aria-label="Airports"
              className="divide-y overflow-y-auto rounded-2xl border bg-surface shadow-paper"
            >
              {rows.map((airport) => (
                <li key={airport.icao}>
                  <AirportRow
                    airport={airport}
                    selected={airport === chosen}
                    onClick={() => onChange({ homeBaseIcao: airport.icao })}
                  />
                </li>
              ))}
            </PickList>
          )}
        </div>
        <HomeBaseCard airport={chosen} />
      </div>
      <div className="-mt-1 -mb-3 flex justify-between gap-4 text-xs text-subtle">
        <span role="status">{summary}</span>
        {chosen && (
          <span>
            Selected <b className="figure text-strong">{chosen.icao}</b>
          </span>
        )}
      </div>
    </>
  );
}
