/*
 * Stands in for the flight view when the leg could not be put together, and offers the way to give
 * the flight up that suits its status.
 */
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { CancelFlightButton, ReleaseFlightButton } from './actions/giveUpButtons.tsx';
import { useFlightActions } from './actions/useFlightActions.ts';

/** A flight that cannot be shown still blocks every other, so it can be given up from here. */
export function MissingReferenceData({ active }: { active: ActiveFlight }) {
  // While world data is still loading the leg may yet resolve, so no way out is offered until
  // loading ends.
  const { isLoading } = useWorldData();
  const actions = useFlightActions();
  // A briefing is released; a flight in any other status is cancelled instead.
  const WayOut = active.status === 'briefing' ? ReleaseFlightButton : CancelFlightButton;
  return (
    <CenteredMessage className="h-full flex-col gap-3 p-8">
      <p>Missing reference data, try restarting the app.</p>
      {!isLoading && <WayOut active={active} actions={actions} />}
      {actions.error && <ActionErrorBanner message={actions.error} onDismiss={actions.clearError} />}
    </CenteredMessage>
  );
}
