import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { FlightDetailPanel } from '#renderer/features/jobBoard/FlightDetailPanel.tsx';
import { DETAIL_COLUMN } from './detailColumn.ts';
import type { Roster, RosterLeg } from './useRoster.ts';

interface LegDetailProps {
  roster: Roster;
  shown: RosterLeg | null;
  onTake: (leg: RosterLeg) => void;
  onSkip: (index: number) => void;
}

export function LegDetail({ roster, shown, onTake, onSkip }: LegDetailProps) {
  const hasActiveFlight = useActiveFlight().data !== null;
  const isNextLeg = shown !== null && shown === roster.flyable;
  return (
    <div data-tour="schedule-detail" className={DETAIL_COLUMN}>
      <FlightDetailPanel
        mode="airline"
        contract={shown?.contract ?? null}
        departure={shown?.departure ?? null}
        arrival={shown?.arrival ?? null}
        aircraft={roster.aircraft}
        hasActiveFlight={hasActiveFlight}
        isNextLeg={isNextLeg}
        legStatus={shown?.leg.status}
        scheduleLeg={shown?.override}
        onAccept={() => shown && onTake(shown)}
        onSkipLeg={isNextLeg && shown.leg.status === 'pending' ? () => onSkip(shown.index) : undefined}
        skipIsFree={roster.budget?.nextCosts === false}
      />
    </div>
  );
}
