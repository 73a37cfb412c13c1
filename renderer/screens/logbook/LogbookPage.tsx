/*
 * Lays out the logbook screen: totals, routes map and flight list, with the report of a chosen
 * flight over them. The page holds the selected id, which comes from a row or a deep link, and
 * useReportEntry turns it into the entry to show. Closing the report clears the id and fetches the
 * list again; deleting a flight goes through the same path and refreshes the pilot too.
 */
import { BookOpen } from 'lucide-react';
import { useMemo, useState } from 'react';
import { useDeepLink } from '#renderer/data/navigation.ts';
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { useLogbookList } from '#renderer/data/pilot/useLogbookList.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { MapStyleToggle } from '#renderer/ui/map/MapStyleToggle.tsx';
import { useMapStylePref } from '#renderer/ui/map/mapStyle.ts';
import { Page } from '#renderer/ui/page/Page.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { computeStats } from '#shared/flights/logbookStats.ts';
import { LogbookList } from './list/LogbookList.tsx';
import { FlightDetail } from './report/FlightDetail.tsx';
import { LogbookRoutesMap } from './routes/LogbookRoutesMap.tsx';
import { BroughtForward, LogbookHeader, LogbookTiles } from './totals.tsx';
import { useReportEntry } from './useReportEntry.ts';

export function LogbookPage({ initialSelectedId }: { initialSelectedId?: number | null }) {
  const list = useLogbookList();
  const { refetch: refetchPilot } = usePilot();
  const [selectedId, setSelectedId] = useState(initialSelectedId ?? null);
  const linkedId = useDeepLink(initialSelectedId);
  // Setting state while rendering makes React render this component again at once, so it relies on
  // useDeepLink giving undefined once a link has been taken up. Undefined leaves the selection as
  // it is.
  if (linkedId !== undefined) setSelectedId(linkedId);
  const report = useReportEntry(selectedId);

  // Notes can be edited in the report, so the list is fetched again on every close, not just after
  // a deletion.
  function closeReport() {
    setSelectedId(null);
    void list.refetch();
  }

  async function deleteFlight(id: number) {
    // Awaited first, so that the list is fetched without the flight. If the removal rejects,
    // nothing below runs and the report stays open.
    await report.remove(id);
    closeReport();
    // Its hours leave the pilot's total.
    void refetchPilot();
  }

  // Comes before the data check, so an error replaces the list even if data is present.
  if (list.error) {
    return (
      <Page>
        <ActionErrorBanner message={list.error.message} />
      </Page>
    );
  }
  // An empty logbook is an empty array, which is truthy, so it passes this line and reaches the
  // empty state in Logbook.
  if (!list.data) return <CenteredMessage className="h-full">Loading…</CenteredMessage>;
  // The report is keyed by flight id, so its local state starts fresh for another flight. The
  // failure banner stands apart from it and can show without an entry.
  return (
    <Page fill className="min-h-0 gap-0! pb-0!">
      <Logbook flights={list.data} onSelect={setSelectedId} />
      {report.entry && (
        <FlightDetail
          key={report.entry.id}
          open
          flight={report.entry}
          onClose={closeReport}
          onUpdateNotes={report.updateNotes}
          onDelete={deleteFlight}
        />
      )}
      {report.failure && (
        <div className="absolute bottom-6 left-1/2 z-10 -translate-x-1/2 rounded-xl bg-surface shadow-lifted">
          <ActionErrorBanner message={report.failure} />
        </div>
      )}
    </Page>
  );
}

function Logbook({ flights, onSelect }: { flights: FlightLogSummary[]; onSelect: (id: number) => void }) {
  // With no pilot loaded, the empty object lets both figures fall back to 0.
  const { priorFlights = 0, priorBlockMinutes = 0 } = usePilot().pilot ?? {};
  const stats = useMemo(() => computeStats(flights), [flights]);
  // Adds the flights brought forward to the logged ones: 40 logged and 10 prior give 50. The stats
  // themselves cover logged flights alone.
  const totals = { flights: stats.count + priorFlights, minutes: stats.blockMin + priorBlockMinutes };
  // Looks at logged flights alone, so a pilot with prior hours but no log sees the empty state
  // below a header that counts those hours.
  const empty = flights.length === 0;
  return (
    <>
      <LogbookHeader totals={totals} empty={empty} />
      <div
        data-tour="logbook-list"
        className="relative isolate -mr-3.5 -ml-3 min-h-0 flex-1 space-y-5 overflow-y-auto py-5 pr-1 pl-3 [scrollbar-gutter:stable] short:space-y-3 short:py-3"
      >
        {empty ? (
          <LogbookEmpty />
        ) : (
          <>
            <LogbookTiles totals={totals} stats={stats} />
            <RoutesFrame flights={flights} />
            {(priorFlights > 0 || priorBlockMinutes > 0) && (
              <BroughtForward flights={priorFlights} minutes={priorBlockMinutes} />
            )}
            <LogbookList flights={flights} onSelect={onSelect} />
          </>
        )}
      </div>
    </>
  );
}

function RoutesFrame({ flights }: { flights: FlightLogSummary[] }) {
  const { airportByIcao } = useWorldData();
  const [style, setStyle] = useMapStylePref('logbook-routes-map', 'map');
  return (
    <div className="relative isolate h-[clamp(9rem,100vh-36rem,18.75rem)] overflow-hidden rounded-2xl border bg-(--map-sea) shadow-paper">
      <LogbookRoutesMap flights={flights} airportByIcao={airportByIcao} style={style} />
      <MapStyleToggle value={style} onChange={setStyle} />
    </div>
  );
}

function LogbookEmpty() {
  return (
    <EmptyState
      icon={<BookOpen />}
      title="No flights logged yet"
      body="Every flight you complete lands here with its landing score, on-time record, and full route. Take a job from the charter board or your airline schedule to log your first."
    />
  );
}
