import { useMemo, useState } from 'react';
import { countryName } from '#renderer/format/countries.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { SearchField } from '#renderer/ui/form/SearchField.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import type { Airport } from '#shared/geo/airport.ts';
import { CheckMark } from '../CheckMark.tsx';
import type { StepProps } from '../wizard/wizardState.ts';
import { HomeBaseCard } from './HomeBaseCard.tsx';
import { homeBaseSearch } from './homeBaseSearch.ts';

function AirportRow({ airport, selected, onClick }: { airport: Airport; selected: boolean; onClick: () => void }) {
  return (
    <button
      type="button"
      aria-pressed={selected}
      onClick={onClick}
      className={cx(
        'flex w-full items-center gap-1.5 border-l-3 py-2.5 pr-3 pl-3.5 text-left -outline-offset-2 transition-colors',
        selected ? 'border-accent bg-accent/8' : 'border-transparent hover:bg-raised/60',
      )}
    >
      <span className="min-w-0 flex-1">
        <span className="block truncate text-note text-muted">
          <span className="font-semibold text-strong">{airport.city}</span> - {airport.name}
        </span>
        <span className="block truncate text-xs text-subtle">{countryName(airport.country)}</span>
      </span>
      <Chip className={cx(selected && 'bg-accent text-on-accent')}>{airport.icao}</Chip>
      <span className="flex w-10 shrink-0">
        {airport.iata && <Chip className="border border-border-strong bg-transparent">{airport.iata}</Chip>}
      </span>
      <CheckMark on={selected} className={cx('ml-1', !selected && 'invisible')} />
    </button>
  );
}

export function HomeBaseStep({ state, airports, onChange }: StepProps & { airports: readonly Airport[] }) {
  const [search, setSearch] = useState('');
  const find = useMemo(() => homeBaseSearch(airports), [airports]);
  const { rows, summary } = find(search);
  const chosen = airports.find(({ icao }) => icao === state.homeBaseIcao) ?? null;

  return (
    <>
      <SearchField placeholder="Search by city, country, ICAO, or IATA..." value={search} onChange={setSearch} />
      <div className="grid gap-4 lg:grid-cols-[minmax(0,1fr)_300px]">
        <div className="grid h-[clamp(15rem,100dvh-20.5rem,27.5rem)] grid-cols-1 grid-rows-1">
          {rows.length === 0 ? (
            <EmptyState title={`No airports match “${search}”`} className="wrap-anywhere" />
          ) : (
            <ul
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
            </ul>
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
