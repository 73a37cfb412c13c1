/*
 * Prints the second article: where the pilot is based and what the airline flies. The home-base
 * line is filled by the caller, which may pass a selector, a button or a plain name. The other
 * figures come from the airline's record, except the destinations, which are counted from its
 * routes.
 */
import type { ReactNode } from 'react';
import { countOutstations } from '#renderer/data/world/countOutstations.ts';
import { useAirlineRoutes } from '#renderer/data/world/useAirlineRoutes.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { topTypes } from '#renderer/features/airlineRecord/airlineFacts.ts';
import { formatNumber } from '#renderer/format/numbers.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { Article, Leader, PartyLabel } from './typesetting.tsx';

export function ScopeArticle({ airline, pilot, homeBase }: { airline: Airline; pilot: Pilot; homeBase: ReactNode }) {
  const { iata, size, fleet, minPilotLevel, hubIcaos } = airline;
  // Both hooks are called within the arguments, but on every render and in the same order, as
  // React requires. The hubs are passed along so that the count can tell them from outstations.
  const outstations = countOutstations(useAirlineRoutes(iata), hubIcaos, useWorldData().airportByIata);
  // A size of 0 falls back to the number of fleet entries, and an empty list of types to "mixed
  // fleet". Hubs are counted in full, but the note names three at most. "You qualify" speaks of
  // the level alone; reputation and ratings are not looked at here.
  return (
    <Article no={2} title="Where & what you'll fly">
      <div className="mb-4 flex items-baseline gap-3">
        <PartyLabel>HOME BASE</PartyLabel>
        <Leader />
        {homeBase}
      </div>
      <div className="grid grid-cols-2 gap-x-12 gap-y-3">
        <ScopeItem label="FLEET ACCESS" value={size || fleet.length} note={topTypes(airline, 3) || 'mixed fleet'} />
        <ScopeItem
          label="MIN LEVEL"
          value={`LVL ${minPilotLevel}`}
          note={pilot.level >= minPilotLevel ? 'you qualify' : `you're L${pilot.level}`}
        />
        <ScopeItem label="HUBS" value={hubIcaos.length} note={hubIcaos.slice(0, 3).join(' · ')} />
        <ScopeItem label="DESTINATIONS" value={formatNumber(outstations)} note="on the schedule" />
      </div>
    </Article>
  );
}

/**
 * The note is cut short when space runs out, while the value never shrinks.
 */
function ScopeItem({ label, value, note }: { label: string; value: string | number; note: string }) {
  return (
    <div className="flex items-baseline gap-3">
      <PartyLabel>{label}</PartyLabel>
      <Leader />
      <b className="figure shrink-0 text-strong">{value}</b>
      <i className="truncate pr-0.5 text-note text-faint">{note}</i>
    </div>
  );
}

/** The home base where there is nothing to choose. */
export function BaseName({ base }: { base: Airport | null }) {
  // Without a base a dash is shown and the city is left out.
  return (
    <>
      <b className="figure text-lg text-strong">{base?.icao ?? '-'}</b>
      {base && <i className="text-faint">{base.city}</i>}
    </>
  );
}
