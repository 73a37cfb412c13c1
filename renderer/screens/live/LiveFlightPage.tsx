/*
 * Picks what the live page shows: a loading message, the flight, an error with a retry, or the
 * empty boarding pass. A flight is resolved into a leg before it is drawn, and one that cannot be
 * resolved gets its own screen.
 */
import { CircleAlert } from 'lucide-react';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { useLiveLeg } from '#renderer/data/world/useLiveLeg.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { ActiveFlightView } from './ActiveFlightView.tsx';
import { MissingReferenceData } from './MissingReferenceData.tsx';
import { NoActiveFlight } from './NoActiveFlight.tsx';

export function LiveFlightPage() {
  const { data, isLoading, error, refetch } = useActiveFlight();
  if (isLoading) return <CenteredMessage className="h-full">Loading active flight…</CenteredMessage>;
  // Tested before the error, so a flight on hand stays visible even if an error is set. The key
  // remounts the view when another flight is accepted, which drops local state such as an open
  // dialog.
  if (data) return <HeldFlight key={data.acceptedAt} active={data} />;
  return (
    <div className="grid h-full place-items-center p-8">
      {error ? (
        <EmptyState
          tone="danger"
          icon={<CircleAlert />}
          title={error.message}
          action={<Button onClick={refetch}>Try again</Button>}
        />
      ) : (
        <NoActiveFlight />
      )}
    </div>
  );
}

function HeldFlight({ active }: { active: ActiveFlight }) {
  const leg = useLiveLeg(active);
  return leg ? <ActiveFlightView leg={leg} /> : <MissingReferenceData active={active} />;
}
