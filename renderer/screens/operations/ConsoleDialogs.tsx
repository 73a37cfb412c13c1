/*
 * Hosts the briefing and weather sheets of the operations console for the accepted flight. The
 * caller owns which sheet is open; this code resolves the flight to a live leg and feeds both
 * sheets from it. Nothing is drawn until that leg is there.
 */
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { type LiveLeg, useLiveLeg } from '#renderer/data/world/useLiveLeg.ts';
import { BriefingDetailModal } from '#renderer/features/briefing/active/BriefingDetailModal.tsx';
import { useDispatchPax } from '#renderer/features/simbrief/useDispatchPax.ts';
import { useSimBriefDispatch } from '#renderer/features/simbrief/useSimBriefDispatch.ts';
import { WeatherModal } from '#renderer/features/weather/WeatherModal.tsx';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';

export type ConsoleDialog = 'briefing' | 'weather';

interface DialogChoice {
  open: ConsoleDialog | null;
  onClose: () => void;
}

/** The two sheets that a message can open without leaving the desk. */
export function ConsoleDialogs({ active, ...choice }: DialogChoice & { active: ActiveFlight }) {
  // The leg can be missing, and hooks may not be called conditionally. The hooks that need its
  // aircraft therefore live in LegDialogs, which mounts only once there is a leg.
  const leg = useLiveLeg(active);
  return leg && <LegDialogs leg={leg} {...choice} />;
}

function LegDialogs({ leg, open, onClose }: DialogChoice & { leg: LiveLeg }) {
  const { active, aircraft, departure, arrival } = leg;
  const { setSimBriefOfp } = useActiveFlight();
  const simbrief = useSimBriefDispatch(active, aircraft.simbriefType, useDispatchPax(active), setSimBriefOfp);
  // Both sheets stay mounted and compare `open` with their own name, so at most one shows and null
  // closes both.
  return (
    <>
      <BriefingDetailModal open={open === 'briefing'} onClose={onClose} simbrief={simbrief} {...leg} />
      <WeatherModal open={open === 'weather'} onClose={onClose} departure={departure} arrival={arrival} />
    </>
  );
}
