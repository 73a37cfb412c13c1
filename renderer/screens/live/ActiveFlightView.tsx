/*
 * Sets out the active flight: a header on top, the facts and action buttons in a side panel, and
 * the map above the progress strip beside it. It owns the two pieces of state that these parts
 * share, the flight actions and the SimBrief dispatch, and hands them down as props.
 */
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import type { LiveLeg } from '#renderer/data/world/useLiveLeg.ts';
import { useDispatchPax } from '#renderer/features/simbrief/useDispatchPax.ts';
import { useSimBriefDispatch } from '#renderer/features/simbrief/useSimBriefDispatch.ts';
import { Card } from '#renderer/ui/page/Card.tsx';
import { ActionArea } from './actions/ActionArea.tsx';
import { useFlightActions } from './actions/useFlightActions.ts';
import { ActionDialogs } from './dialogs/ActionDialogs.tsx';
import { FlightHeader } from './FlightHeader.tsx';
import { MapArea } from './map/MapArea.tsx';
import { FlightFacts } from './panel/FlightFacts.tsx';
import { FlightProgressStrip } from './progress/FlightProgressStrip.tsx';

export function ActiveFlightView({ leg }: { leg: LiveLeg }) {
  const { active, aircraft, departure, arrival } = leg;
  const { setSimBriefOfp } = useActiveFlight();
  // Must be a single instance: a button in the action area raises a question on this object with
  // `ask`, and `ActionDialogs` below reads the same object. A second call to the hook there would
  // not be the object the button spoke to.
  const actions = useFlightActions();
  // The header and the action area both receive this state, so a dispatch is followed in one place
  // whichever of them shows it.
  const simbrief = useSimBriefDispatch(active, aircraft.simbriefType, useDispatchPax(active), setSimBriefOfp);

  return (
    <div className="@container h-full min-h-140">
      <div className="flex h-full flex-col gap-5 p-5 short:gap-3 short:p-3">
        <FlightHeader leg={leg} simbrief={simbrief} />
        <div className="flex min-h-0 flex-1 gap-5 short:gap-3">
          <Card
            padding="none"
            aria-label="Flight"
            data-tour="live-panel"
            className="flex w-84 shrink-0 flex-col overflow-hidden @6xl:w-110"
          >
            <FlightFacts leg={leg} actions={actions} />
            <ActionArea leg={leg} actions={actions} simbrief={simbrief} />
          </Card>
          <Card padding="none" className="@container flex flex-1 flex-col overflow-hidden">
            <MapArea leg={leg} />
            <FlightProgressStrip active={active} departure={departure} arrival={arrival} />
          </Card>
        </div>
      </div>
      <ActionDialogs leg={leg} actions={actions} />
    </div>
  );
}
