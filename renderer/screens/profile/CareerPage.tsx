/*
 * Shows the pilot's licence above two tabs, the flying record and the special charters. Both tabs
 * draw on one logbook load, and the badges worked out from it feed the count on the tab as well as
 * the board. A failed load is reported above the tab, which is still drawn.
 */
import { useMemo, useState } from 'react';
import { type Navigate, useDeepLink } from '#renderer/data/navigation.ts';
import { useAircraftShop } from '#renderer/data/pilot/useAircraftShop.ts';
import { useLogbookList } from '#renderer/data/pilot/useLogbookList.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { PageTabs } from '#renderer/ui/page/PageTabs.tsx';
import { LoadFailure } from '#renderer/ui/status/LoadFailure.tsx';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { LicenceHero } from './LicenceHero.tsx';
import { PilotRecord } from './record/PilotRecord.tsx';
import { buildSpecialCharterBadges, summariseProgress } from './specials/badges.ts';
import { SpecialChartersBoard } from './specials/SpecialChartersBoard.tsx';

type CareerTab = 'record' | 'specials';

/**
 * A shared constant, because a new [] on each render would change the dependency of the badges
 * memo and make it run every time.
 */
const NO_FLIGHTS: readonly FlightLogSummary[] = [];

interface CareerPageProps {
  pilot: Pilot;
  navigate: Navigate;
  initialTab?: CareerTab;
  initialSpecialRouteId?: string;
}

export function CareerPage({ pilot, navigate, initialTab, initialSpecialRouteId }: CareerPageProps) {
  const [tab, setTab] = useState(initialTab ?? 'record');
  const linkedTab = useDeepLink(initialTab);
  // Setting state during render makes React render again at once, before the old tab is painted.
  // This needs useDeepLink to give undefined again once a link has been taken, or the renders
  // would never settle.
  if (linkedTab !== undefined) setTab(linkedTab);

  const logbook = useLogbookList();
  const flights = logbook.data ?? NO_FLIGHTS;
  const badges = useMemo(() => buildSpecialCharterBadges(flights), [flights]);
  const owned = useAircraftShop().data?.owned ?? [];
  const { airlineById } = useWorldData();
  // Null covers both a pilot without an airline and an id that the world data does not know, so
  // the parts below have one case to handle.
  const airline = pilot.currentAirlineId === null ? null : (airlineById.get(pilot.currentAirlineId) ?? null);

  // PilotRecord gets logbook.data and not the fallback list, so it can tell a logbook that has not
  // loaded from an empty one.
  return (
    <Page className="@container">
      <LicenceHero pilot={pilot} airline={airline} />
      <PageTabs<CareerTab>
        tabs={[
          { id: 'record', label: 'Pilot record' },
          { id: 'specials', label: 'Special charters', count: summariseProgress(badges).earned },
        ]}
        active={tab}
        onChange={setTab}
        maxWidth={null}
        className="px-0"
      />
      {logbook.error && (
        <LoadFailure title="Your flights could not be loaded" error={logbook.error} onRetry={logbook.refetch} />
      )}
      {tab === 'specials' ? (
        <SpecialChartersBoard
          badges={badges}
          initialRouteId={initialSpecialRouteId}
          onOpenLogbook={(selectedFlightLogId) => navigate('logbook', { selectedFlightLogId })}
        />
      ) : (
        <PilotRecord pilot={pilot} airline={airline} flights={logbook.data} owned={owned} />
      )}
    </Page>
  );
}
