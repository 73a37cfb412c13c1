/*
 * Chooses the buttons for the leg by its status. In briefing these are the SimBrief actions, start
 * and release; otherwise end, restart and cancel. The main button comes first, then errors, then
 * the ways to back out, so a failure shows right below the button that is most likely to have
 * caused it.
 */
import type { LiveLeg } from '#renderer/data/world/useLiveLeg.ts';
import { hasOfp } from '#renderer/features/briefing/active/briefedFlight.ts';
import { SimBriefActions } from '#renderer/features/simbrief/SimBriefActions.tsx';
import { SimBriefErrorBanner } from '#renderer/features/simbrief/SimBriefErrorBanner.tsx';
import type { SimBriefDispatchState } from '#renderer/features/simbrief/useSimBriefDispatch.ts';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { EndFlightButton, RestartFlightButton, StartFlightButton } from './gateButtons.tsx';
import { CancelFlightButton, ReleaseFlightButton } from './giveUpButtons.tsx';
import type { FlightActions } from './useFlightActions.ts';

interface ActionAreaProps {
  leg: LiveLeg;
  /**
   * Shared with the dialogs outside this panel, so a question raised by a button here is answered
   * there.
   */
  actions: FlightActions;
  simbrief: SimBriefDispatchState;
}

/** The foot of the side panel: what can be done with the leg now. */
export function ActionArea({ leg, actions, simbrief }: ActionAreaProps) {
  const { active } = leg;
  // Used twice, for the main buttons and for the row at the foot, so both halves always belong to
  // the same phase. The two errors are independent of it and of each other: both banners can show
  // at once, and each is dismissed through its own source. The restart button may still render
  // nothing, as it tests its own conditions.
  const inBriefing = active.status === 'briefing';
  return (
    <div className="flex max-h-[75%] shrink-0 flex-col gap-2 overflow-y-auto border-t border-dashed border-tear px-5 pt-4 pb-3 short:px-4 short:pt-3 short:pb-2">
      {inBriefing ? (
        <>
          <SimBriefActions simbrief={simbrief} hasOfp={hasOfp(active)} />
          <StartFlightButton leg={leg} actions={actions} />
        </>
      ) : (
        <EndFlightButton leg={leg} actions={actions} />
      )}
      {actions.error && <ActionErrorBanner message={actions.error} onDismiss={actions.clearError} />}
      {simbrief.error && (
        <SimBriefErrorBanner
          error={simbrief.error}
          onDismiss={simbrief.clearError}
          onOpenDispatch={simbrief.openDispatch}
        />
      )}
      <div className="flex flex-wrap justify-center gap-x-2">
        {inBriefing ? (
          <ReleaseFlightButton actions={actions} />
        ) : (
          <>
            <RestartFlightButton leg={leg} actions={actions} />
            <CancelFlightButton active={active} actions={actions} />
          </>
        )}
      </div>
    </div>
  );
}
