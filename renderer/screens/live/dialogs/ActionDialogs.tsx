/*
 * Turns the pending question in the flight actions into the one matching modal, or into nothing
 * when none is pending. The modals differ in which action they confirm, but all close through
 * `dismiss`. The actions also dismiss once they settle, so no modal has to close itself after
 * confirming.
 */
import type { LiveLeg } from '#renderer/data/world/useLiveLeg.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import type { FlightActions } from '../actions/useFlightActions.ts';
import { EndFlightModal } from './EndFlightModal.tsx';
import { RestartFlightModal } from './RestartFlightModal.tsx';
import { WrongAircraftModal } from './WrongAircraftModal.tsx';

/** Whichever question is being asked before an action. */
export function ActionDialogs({ leg, actions }: { leg: LiveLeg; actions: FlightActions }) {
  const { aircraftByCode } = useWorldData();
  const { question, busy, dismiss } = actions;
  if (!question) return null;
  const shared = { busy, onClose: dismiss };
  switch (question.kind) {
    // A code missing from the map becomes null, which the modal words as an unrecognised aircraft.
    case 'wrong-aircraft':
      return (
        <WrongAircraftModal
          filed={leg.aircraft}
          loaded={aircraftByCode.get(question.sawCode) ?? null}
          simTitle={question.title}
          onConfirm={actions.start}
          {...shared}
        />
      );
    case 'restart':
      return <RestartFlightModal active={leg.active} onConfirm={actions.restart} {...shared} />;
    case 'end':
      return <EndFlightModal leg={leg} onConfirm={actions.complete} {...shared} />;
  }
}
