/*
 * Joins the airline list to the record of the airline picked in it. Filters, sort and the last
 * selection live in one stored state, while the search text lasts only as long as the page is
 * mounted. A link to an airline is written into the same stored selection as a click, so one rule
 * decides what is shown.
 */
import { useMemo, useState } from 'react';
import { z } from 'zod/mini';
import { type Navigate, useDeepLink } from '#renderer/data/navigation.ts';
import { useStoredState } from '#renderer/data/useStoredState.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { AirlineDetailBody } from '#renderer/features/airlineRecord/AirlineDetailBody.tsx';
import { PageHelpButton } from '#renderer/features/tour/PageHelpButton.tsx';
import { airlineQuerySchema, queryAirlines } from '#renderer/features/worldLists/airlineQuery.ts';
import { WorldDataGate } from '#renderer/features/worldLists/WorldDataGate.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { AirlineList } from './AirlineList.tsx';
import { CustomRoutesCard } from './routes/CustomRoutesCard.tsx';

const STORAGE_KEY = 'airlines-explorer:state-v1';
/**
 * A missing or malformed id falls back to null instead of failing the parse, which also lets an
 * empty object parse into the default state below.
 */
const explorerStateSchema = z.extend(airlineQuerySchema, {
  lastSelectedId: z.catch(z.nullable(z.int()), null),
});
type AirlinesExplorerState = z.infer<typeof explorerStateSchema>;

function useExplorerState(initialAirlineId: number | undefined) {
  const [state, setState] = useStoredState(STORAGE_KEY, explorerStateSchema, explorerStateSchema.parse({}));
  // Merges into the latest state, not the one of this render, so two changes made in a row both
  // survive.
  const update = (change: Partial<AirlinesExplorerState>) => setState((last) => ({ ...last, ...change }));

  // True for the first render pass only. Setting it during render makes React run the component
  // again at once, now with the flag down.
  const [entering, setEntering] = useState(true);
  if (entering) setEntering(false);
  // A link reported by the hook comes first. The initial id is taken up just on entering; used on
  // later renders, it would undo every pick the user makes.
  const linkedId = useDeepLink(initialAirlineId) ?? (entering ? initialAirlineId : undefined);
  if (linkedId !== undefined) update({ lastSelectedId: linkedId });
  return [state, update] as const;
}

interface AirlinesPageProps {
  initialAirlineId?: number;
  navigate: Navigate;
}

export function AirlinesPage({ initialAirlineId, navigate }: AirlinesPageProps) {
  const { airlines, airlineById, airports } = useWorldData();
  const [state, update] = useExplorerState(initialAirlineId);
  const [search, setSearch] = useState('');
  // A counter whose value means nothing in itself: each change to the custom routes raises it,
  // which tells the detail body that its routes are out of date.
  const [routesToken, setRoutesToken] = useState(0);

  // Taken apart so that the memo depends on the query fields alone. Picking an airline changes the
  // state object but does not filter and sort the list again.
  const { typeFilter, allianceFilter, sortKey, sortDir, lastSelectedId } = state;
  const listed = useMemo(
    () => queryAirlines(airlines, { typeFilter, allianceFilter, sortKey, sortDir }, search),
    [airlines, typeFilter, allianceFilter, sortKey, sortDir, search],
  );
  // The remembered airline is looked up among all airlines, so it stays on show when the filters
  // hide it. With no id, or one that is no longer known, the first listed airline is shown, and
  // with an empty list nothing.
  const shown = (lastSelectedId === null ? undefined : airlineById.get(lastSelectedId)) ?? listed[0];

  // The detail pane is keyed by the airline's id, so another airline gets a fresh pane, scrolled
  // to the top and without the local state of the last one.
  return (
    <Page fill>
      <HeaderPlate
        eyebrow="World / Airlines"
        title="Airlines"
        description="Reference record of every carrier: hubs, fleet, network, and the level required to sign."
        helpSlot={<PageHelpButton view="airlines" />}
      />
      <WorldDataGate>
        <div className="flex min-h-0 flex-1 gap-5">
          <AirlineList
            airlines={listed}
            query={state}
            onQuery={update}
            search={search}
            onSearch={setSearch}
            selectedId={shown?.id ?? null}
            onPick={({ id }) => update({ lastSelectedId: id })}
          />
          <div key={shown?.id} className="relative min-w-0 flex-1 overflow-y-auto rounded-2xl">
            {shown ? (
              <AirlineDetailBody
                airline={shown}
                onOpenAirport={(icao) => navigate('airports', { selectedAirportIcao: icao })}
                onOpenAircraft={(code) => navigate('aircraft', { selectedAircraftCode: code })}
                routesRefreshToken={routesToken}
                footerSlot={
                  <CustomRoutesCard
                    airline={shown}
                    airports={airports}
                    onRoutesChanged={() => setRoutesToken((token) => token + 1)}
                  />
                }
              />
            ) : (
              <CenteredMessage className="h-full">No airlines to show.</CenteredMessage>
            )}
          </div>
        </div>
      </WorldDataGate>
    </Page>
  );
}
