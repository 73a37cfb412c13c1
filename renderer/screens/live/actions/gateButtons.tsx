/*
 * Holds the buttons that start, end and restart a flight. Start and end turn live sim data into a
 * distance or an arrival fix, pass it to the functions in `gates.ts`, and draw the result: open or
 * shut, with a label and a reason. Ending and restarting ask for confirmation through
 * `actions.ask`, while starting does so only when the wrong aircraft is loaded.
 */
import { RotateCcw } from 'lucide-react';
import { useMemo } from 'react';
import type { LiveLeg } from '#renderer/data/world/useLiveLeg.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { aircraftMatch } from '#shared/aircraft/aircraftMatch.ts';
import { END_FLIGHT_GS_KTS, END_FLIGHT_PROXIMITY_NM } from '#shared/balancing/flightRules.ts';
import { canRestartLeg, resolveArrival } from '#shared/flights/arrival.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { useCoarsePosition } from '../useCoarsePosition.ts';
import { useLiveSnapshot, useSimConnected } from '../useLiveSnapshot.ts';
import { endGate, startGate } from './gates.ts';
import type { FlightActions } from './useFlightActions.ts';

interface GateButtonProps {
  leg: LiveLeg;
  actions: FlightActions;
}

export function StartFlightButton({ leg: { departure, aircraft }, actions }: GateButtonProps) {
  const connected = useSimConnected();
  const snapshot = useLiveSnapshot();
  const catalogue = useWorldData().aircraft;
  const position = useCoarsePosition(snapshot);
  // Null passes straight through when there is no position, and the gate reads that as still
  // waiting. The memo reruns only when the position or the departure changes, not on each
  // snapshot.
  const distanceNm = useMemo(() => position && wholeNmBetween(position, departure), [position, departure]);
  const { open, label, tooltip } = startGate({ connected, departureIcao: departure.icao, distanceNm });

  // Runs on click rather than on render, so it judges the aircraft loaded at that moment.
  function checkAirframeAndStart() {
    const title = snapshot?.aircraftTitle ?? null;
    const { verdict, sawCode } = aircraftMatch(title, aircraft, catalogue, snapshot?.aircraftIcao);
    // The question names the code that was seen, so a mismatch without one cannot be asked about
    // and the flight starts directly, as it does for any other verdict.
    if (verdict === 'mismatch' && sawCode) actions.ask({ kind: 'wrong-aircraft', sawCode, title });
    else void actions.start();
  }

  return (
    <Button
      variant={open ? 'primary' : 'secondary'}
      size="lg"
      title={tooltip}
      disabled={!open || actions.busy}
      onClick={checkAirframeAndStart}
    >
      {open && actions.busy ? 'Starting…' : label}
    </Button>
  );
}

export function EndFlightButton({ leg: { arrival, alternate }, actions }: GateButtonProps) {
  const connected = useSimConnected();
  const snapshot = useLiveSnapshot();
  const position = useCoarsePosition(snapshot);
  // Tries the position against the arrival and the alternate within the end-of-flight radius. It
  // stays null without a position, which keeps the gate shut.
  const fix = useMemo(
    () => position && resolveArrival(position, arrival, alternate, END_FLIGHT_PROXIMITY_NM),
    [position, arrival, alternate],
  );
  // A missing snapshot counts as moving, and so does a speed exactly at the limit, because the
  // comparison is strict. While the gate is shut its reason is also printed below the button, not
  // just kept in the tooltip.
  const { open, label, tooltip } = endGate({
    connected,
    fix,
    arrivalIcao: arrival.icao,
    alternateIcao: alternate?.icao ?? null,
    stationary: snapshot !== null && snapshot.groundSpeedKts < END_FLIGHT_GS_KTS,
  });
  return (
    <>
      <Button
        variant={open ? 'success' : 'secondary'}
        size="lg"
        title={tooltip}
        disabled={!open || actions.busy}
        onClick={() => actions.ask({ kind: 'end' })}
      >
        {actions.busy ? 'Ending…' : label}
      </Button>
      {!open && <p className="text-center text-xs text-balance text-subtle">{tooltip}</p>}
    </>
  );
}

export function RestartFlightButton({ leg: { arrival, alternate }, actions }: GateButtonProps) {
  // Restarting depends on the link being down or on where the aircraft is, as `canRestartLeg`
  // weighs them. When it says no, the button is absent rather than disabled.
  const linkDown = !useSimConnected();
  const position = useLiveSnapshot();
  if (!canRestartLeg({ linkDown, position, destination: arrival, alternate })) return null;
  return (
    <Button
      variant="ghost"
      size="sm"
      icon={<RotateCcw />}
      title="Put this leg back to briefing and fly it again. No penalty."
      disabled={actions.busy}
      onClick={() => actions.ask({ kind: 'restart' })}
    >
      Restart flight
    </Button>
  );
}
