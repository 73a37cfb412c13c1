/*
 * Joins the airport list and the sheet into one page and owns the state between them: the filter
 * query and the chosen code. A query change yields a new list through `listAirports`, and a click
 * in the list or a deep link sets the code. The airport shown is derived from both on each render
 * and not stored, so it can't fall out of step with them.
 */
import { TowerControl } from 'lucide-react';
import { useMemo, useState } from 'react';
import { type Navigate, useDeepLink } from '#renderer/data/navigation.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { PageHelpButton } from '#renderer/features/tour/PageHelpButton.tsx';
import { WorldDataGate } from '#renderer/features/worldLists/WorldDataGate.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { AirportList } from './AirportList.tsx';
import { AirportSheet } from './AirportSheet.tsx';
import { type DirectoryQuery, listAirports } from './airportDirectory.ts';

interface AirportsPageProps {
  navigate: Navigate;
  pilot: Pilot;
  initialSelectedIcao?: string;
}

export function AirportsPage({ navigate, pilot, initialSelectedIcao }: AirportsPageProps) {
  const { airports, airportByIcao } = useWorldData();
  const [query, setQuery] = useState<DirectoryQuery>({ search: '', size: 'all', region: 'all' });
  // An empty code stands for no choice yet and leads to the first listed airport below.
  const [chosenIcao, setChosenIcao] = useState(initialSelectedIcao ?? '');
  const linkedIcao = useDeepLink(initialSelectedIcao);
  // Setting state during render makes React run this component again at once, before its children,
  // so the old airport isn't drawn first. The guard is essential: an unconditional call here would
  // loop.
  if (linkedIcao !== undefined) setChosenIcao(linkedIcao);

  const listed = useMemo(() => listAirports(airports, query), [airports, query]);
  // Looks in all airports and not in `listed`, so a chosen airport stays on the sheet when the
  // filters hide its row. Without a valid choice the sheet follows the top row, and it is
  // undefined if the list is empty too.
  const shown = airportByIcao.get(chosenIcao) ?? listed[0];
  // The pilot's current location, or the home base if there is none. Null makes the sheet show a
  // dash for the distance.
  const position = airportByIcao.get(pilot.currentLocationIcao ?? pilot.homeBaseIcao ?? '') ?? null;

  // The `key` on the sheet mounts a new one for each airport, so no state or scroll position
  // carries over from the last.
  return (
    <Page fill>
      <HeaderPlate
        eyebrow="World / Airports"
        title="Airport directory"
        description="Browse every field in your world: aerodrome charts, runways, and COM frequencies."
        helpSlot={<PageHelpButton view="airports" />}
      />
      <WorldDataGate>
        <div className="flex min-h-0 flex-1 gap-5">
          <AirportList
            airports={listed}
            query={query}
            onQuery={(change) => setQuery({ ...query, ...change })}
            shownIcao={shown?.icao ?? null}
            onPick={setChosenIcao}
          />
          <div data-tour="airports-sheet" className="min-w-0 flex-1">
            {shown ? (
              <AirportSheet key={shown.icao} airport={shown} currentLocation={position} navigate={navigate} />
            ) : (
              <EmptyState
                icon={<TowerControl />}
                title="No airport selected"
                body="Pick an airport from the list to view its aerodrome sheet."
                className="h-full"
              />
            )}
          </div>
        </div>
      </WorldDataGate>
    </Page>
  );
}
