/*
 * Shows the current home base and lets the player search for another. The text typed is the only
 * state: the matches, the airport details and the note under the field are worked out from it and
 * from the loaded airports on each render. A pick goes to the parent, and the new code appears
 * once it comes back as the icao prop.
 */
import { useMemo, useRef, useState } from 'react';
import { useAirports } from '#renderer/data/world/WorldDataProvider.tsx';
import { countryName, flagEmoji } from '#renderer/format/countries.ts';
import { AirportRow } from '#renderer/ui/airport/AirportRow.tsx';
import { bringIntoView } from '#renderer/ui/bringIntoView.ts';
import { SearchField } from '#renderer/ui/form/SearchField.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { LoadFailure } from '#renderer/ui/status/LoadFailure.tsx';
import { PickList } from '#renderer/ui/table/PickList.tsx';
import { HOME_BASE_RESULT_CAP, homeBaseMatches } from './homeBaseMatches.ts';

function searchNote(search: string, matches: number): string {
  // Has to come first, so that a blank field gets the general remark instead of being judged by
  // its number of matches.
  if (!search.trim()) return 'A new home base does not move you or your aircraft.';
  if (matches === 0) return `No airports match “${search}”`;
  // A count equal to the cap is read as a list cut short. A search with exactly that many hits
  // gets the same note, since the count alone cannot tell the two apart.
  if (matches === HOME_BASE_RESULT_CAP) return `The first ${matches} matches. Keep typing to narrow them down.`;
  return 'Pick an airport to make it your home base.';
}

export function HomeBasePicker({ icao, onPick }: { icao: string | null; onPick: (icao: string) => void }) {
  const { data: airports, error, refetch } = useAirports();
  const [search, setSearch] = useState('');
  const searchRef = useRef<HTMLInputElement>(null);
  // Prepares the search once for each airport list, not at every keystroke. Until the airports
  // have loaded it searches an empty list, and the field is disabled.
  const find = useMemo(() => homeBaseMatches(airports ?? []), [airports]);
  const matches = find(search);
  // Undefined while the airports load, without a home base, or for a code that is not in the list.
  // The code then stands alone without name and city. The selected row is found by comparing
  // objects, so the matches must be the very objects of this list and not copies.
  const home = airports?.find((airport) => airport.icao === icao);

  // Empties the search and puts the focus back in the field, because the clicked row can vanish
  // with the list and would take the focus with it.
  function pick(picked: string) {
    onPick(picked);
    setSearch('');
    searchRef.current?.focus();
  }

  // The list's wrapper is keyed by the search text, so each change mounts it anew and
  // bringIntoView runs again. Without the key that ref would run only when the list first appears.
  // It also starts each new list at its top.
  return (
    <Card title="Home base" subtitle="This career only" headerClassName="mb-0" className="flex flex-col gap-3">
      <div className="flex items-center gap-4">
        <span className="figure text-3xl font-bold text-strong">{icao ?? 'None'}</span>
        {home && (
          <div className="min-w-0">
            <div className="truncate font-semibold text-strong">{home.name}</div>
            <div className="truncate text-xs text-subtle">
              {flagEmoji(home.country)} {home.city}, {countryName(home.country)}
            </div>
          </div>
        )}
      </div>
      {error && <LoadFailure title="The airports could not be loaded" error={error} onRetry={refetch} />}
      <SearchField
        ref={searchRef}
        size="md"
        aria-label="Search for a home base"
        placeholder="Search by city, country, ICAO or IATA"
        disabled={!airports}
        value={search}
        onChange={setSearch}
      />
      {matches.length > 0 && (
        <div key={search} ref={bringIntoView}>
          <PickList aria-label="Airports" className="max-h-72 divide-y overflow-y-auto rounded-xl border">
            {matches.map((airport) => (
              <li key={airport.icao}>
                <AirportRow airport={airport} selected={airport === home} onClick={() => pick(airport.icao)} />
              </li>
            ))}
          </PickList>
        </div>
      )}
      <p role="status" className="text-xs wrap-anywhere text-subtle">
        {searchNote(search, matches.length)}
      </p>
    </Card>
  );
}
