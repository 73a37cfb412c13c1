/*
 * Assembles the dashboard from one data hook and shares the result between header, banner and
 * cards. The page's only state of its own is whether the briefing is open, and that is tied to
 * there being an active flight.
 */
import { useState } from 'react';
import type { Navigate } from '#renderer/data/navigation.ts';
import { ActiveFlightBanner } from '#renderer/features/jobBoard/ActiveFlightBanner.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { CardGrid } from './CardGrid.tsx';
import { DashboardHeader } from './DashboardHeader.tsx';
import { DashboardBriefingModal } from './nextFlight/DashboardBriefingModal.tsx';
import { useDashboardData } from './useDashboardData.ts';

export function DashboardPage({ pilot, navigate }: { pilot: Pilot; navigate: Navigate }) {
  const data = useDashboardData(pilot);
  const { activeFlight } = data;
  const [briefingOpen, setBriefingOpen] = useState(false);
  // Resets the flag during render once the flight is gone. If it stayed true, the dialog would pop
  // up unasked as soon as another flight became active.
  if (briefingOpen && !activeFlight) setBriefingOpen(false);

  // The modal is keyed by acceptedAt, so a different flight mounts a fresh one and carries over no
  // state.
  return (
    <Page className="gap-4">
      <DashboardHeader pilot={pilot} airline={data.airline} nowMs={data.nowMs} />
      {activeFlight && (
        <ActiveFlightBanner
          callsign={activeFlight.callsign}
          departureIcao={activeFlight.departureIcao}
          arrivalIcao={activeFlight.arrivalIcao}
          aircraftCode={activeFlight.aircraftCode}
          onOpen={() => navigate('live-flight')}
        />
      )}
      <CardGrid
        pilot={pilot}
        data={data}
        navigate={navigate}
        onOpenBriefing={activeFlight && (() => setBriefingOpen(true))}
      />
      {briefingOpen && activeFlight && (
        <DashboardBriefingModal
          key={activeFlight.acceptedAt}
          active={activeFlight}
          onClose={() => setBriefingOpen(false)}
        />
      )}
    </Page>
  );
}
