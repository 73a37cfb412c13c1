/*
 * Assembles the operations console from one snapshot and decides where a message's action leads.
 * The snapshot drives the header, strip, tiles and log, while the active flight, loaded
 * separately, drives the dialogs. Acknowledging a message refetches the snapshot, which brings the
 * parts up to date together.
 */
import { useState } from 'react';
import { useOcc } from '#renderer/data/inbox/useOcc.ts';
import type { Navigate } from '#renderer/data/navigation.ts';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { LoadFailure } from '#renderer/ui/status/LoadFailure.tsx';
import { SkeletonRows } from '#renderer/ui/status/SkeletonRows.tsx';
import type { OccAction } from '#shared/occ/occSnapshot.ts';
import { type ConsoleDialog, ConsoleDialogs } from './ConsoleDialogs.tsx';
import { ConsoleHeader } from './ConsoleHeader.tsx';
import { FlightStrip } from './FlightStrip.tsx';
import { MessageLog } from './MessageLog.tsx';
import { PreviewPicker } from './PreviewPicker.tsx';
import { StandingBy } from './StandingBy.tsx';
import { SystemTiles } from './SystemTiles.tsx';

export function OperationsCenterPage({ navigate }: { navigate: Navigate }) {
  const { data: snapshot, isLoading, error, refetch } = useOcc();
  const active = useActiveFlight().data;
  const [dialog, setDialog] = useState<ConsoleDialog | null>(null);

  // Settings and the live flight are pages of their own. The remaining targets name a dialog,
  // which is mounted only with an active flight, so without one they lead to the live flight page
  // too.
  function follow({ target }: OccAction): void {
    if (target === 'settings') navigate('settings', { settingsTab: 'simulator' });
    else if (target === 'liveFlight' || !active) navigate('live-flight');
    else setDialog(target);
  }

  // The dialogs are keyed by the time of acceptance, so a newly accepted flight mounts them afresh
  // and no state inside them carries over from the last one.
  return (
    <Page className="@container">
      <ConsoleHeader state={snapshot?.state ?? null} />
      {isLoading && <SkeletonRows label="Loading the console" rows={5} />}
      {error && <LoadFailure title="The console could not be read" error={error} onRetry={refetch} />}
      {snapshot?.flight && <FlightStrip flight={snapshot.flight} />}
      {snapshot && <SystemTiles tiles={snapshot.systems} />}
      {snapshot?.state === 'noFlight' && <StandingBy navigate={navigate} />}
      {snapshot && snapshot.state !== 'noFlight' && (
        <MessageLog messages={snapshot.messages} onFollow={follow} onAcknowledged={refetch} />
      )}
      {import.meta.env.DEV && <PreviewPicker />}
      {active && (
        <ConsoleDialogs key={active.acceptedAt} active={active} open={dialog} onClose={() => setDialog(null)} />
      )}
    </Page>
  );
}
