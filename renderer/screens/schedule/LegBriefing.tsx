/*
 * Opens the briefing dialog for one leg of the roster and works out whether the flight can be
 * started from there. The airline and aircraft come from the roster, the contract and airports
 * from the leg. Starting closes the dialog and passes the leg to the caller.
 */
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { FlightBriefingModal } from '#renderer/features/briefing/job/FlightBriefingModal.tsx';
import { formatPayoutBreakdown } from '#renderer/features/briefing/job/payoutBreakdown.ts';
import { mainAction } from '#renderer/features/jobBoard/mainAction.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import type { Roster, RosterLeg } from './useRoster.ts';

interface LegBriefingProps {
  roster: Roster;
  briefed: RosterLeg;
  payLevel: number;
  onClose: () => void;
  onTake: (leg: RosterLeg) => void;
}

/** The pre-departure briefing of any leg; only the next one can be begun from it. */
export function LegBriefing({ roster, briefed, payLevel, onClose, onTake }: LegBriefingProps) {
  const format = useFormat();
  // Anything other than null counts as an active flight, undefined included.
  const hasActiveFlight = useActiveFlight().data !== null;
  const { airline, aircraft } = roster;
  const { leg, contract, departure, arrival, override } = briefed;
  // The dialog needs the aircraft and both airports, so nothing is drawn if one of them is absent.
  // The hooks above have already run by then, as React requires.
  if (!aircraft || !departure || !arrival) return null;

  // The next leg is recognised by object identity, so briefed has to be the very object held in
  // the roster; a copy with equal fields would not match.
  const begin = mainAction({
    mode: 'airline',
    hasActiveFlight,
    isNextLeg: briefed === roster.flyable,
    legStatus: leg.status,
  });
  // The button is also disabled for any leg that isn't pending, whatever mainAction decides.
  return (
    <FlightBriefingModal
      open
      onClose={onClose}
      mode="airline"
      contract={contract}
      airline={airline}
      aircraft={aircraft}
      departure={departure}
      arrival={arrival}
      scheduleLeg={override}
      payoutBreakdown={formatPayoutBreakdown(leg, airline, payLevel, format)}
      beginLabel={begin.label}
      beginDisabled={begin.disabled || leg.status !== 'pending'}
      onBegin={() => {
        // Closes first, so the dialog has been told to go before the caller starts on the leg.
        onClose();
        onTake(briefed);
      }}
    />
  );
}
