import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { BriefingDetailModal } from '../briefing/active/BriefingDetailModal.tsx';
import { useDispatchPax } from '../briefing/simbrief/useDispatchPax.ts';
import { useSimBriefDispatch } from '../briefing/simbrief/useSimBriefDispatch.ts';
import { WeatherModal } from '../briefing/weather/WeatherModal.tsx';
import { type LiveLeg, useLiveLeg } from '../live/useLiveLeg.ts';

export type ConsoleDialog = 'briefing' | 'weather';

interface DialogChoice {
  open: ConsoleDialog | null;
  onClose: () => void;
}

/** The two sheets that a message can open without leaving the desk. */
export function ConsoleDialogs({ active, ...choice }: DialogChoice & { active: ActiveFlight }) {
  const leg = useLiveLeg(active);
  return leg && <LegDialogs leg={leg} {...choice} />;
}

function LegDialogs({ leg, open, onClose }: DialogChoice & { leg: LiveLeg }) {
  const { active, aircraft, departure, arrival } = leg;
  const { setSimBriefOfp } = useActiveFlight();
  const simbrief = useSimBriefDispatch(active, aircraft.simbriefType, useDispatchPax(active), setSimBriefOfp);
  return (
    <>
      <BriefingDetailModal open={open === 'briefing'} onClose={onClose} simbrief={simbrief} {...leg} />
      <WeatherModal open={open === 'weather'} onClose={onClose} departure={departure} arrival={arrival} />
    </>
  );
}
