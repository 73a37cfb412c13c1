import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { CareersPage } from '#renderer/screens/careers/CareersPage.tsx';
import { CancelFlightButton } from '#renderer/screens/live/actions/giveUpButtons.tsx';
import { useFlightActions } from '#renderer/screens/live/actions/useFlightActions.ts';
import { Notice } from '#renderer/ui/status/Notice.tsx';

/** A leg in the air pins its career, and the page on which it is cancelled may be the one that fails. */
function AirborneNotice() {
  const flight = useActiveFlight().data;
  const actions = useFlightActions();
  if (flight?.status !== 'in_flight') return null;
  return (
    <Notice tone="warning" action={<CancelFlightButton active={flight} actions={actions} />}>
      {actions.error ?? 'The open career has a flight in the air. Cancel it if you want to change career.'}
    </Notice>
  );
}

/** The Careers page without the frame around it, for leaving a career that cannot be drawn. */
export function CareersAlone() {
  return (
    <main className="flex h-full flex-col overflow-y-auto">
      <CareersPage onBack={() => location.reload()} backLabel="Back to the open career" banner={<AirborneNotice />} />
    </main>
  );
}
