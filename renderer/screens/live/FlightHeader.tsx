/*
 * Names the flight at the top of the live page: callsign and route as the title, airline, aircraft
 * and registration below, and the status at the right. It also opens two dialogs, the full
 * briefing and the aircraft details, from a single piece of state. The badge and the status pill
 * are small helpers that pick their look from the leg.
 */
import { ClipboardList } from 'lucide-react';
import { useState } from 'react';
import type { LiveLeg } from '#renderer/data/world/useLiveLeg.ts';
import { BriefingDetailModal } from '#renderer/features/briefing/active/BriefingDetailModal.tsx';
import type { SimBriefDispatchState } from '#renderer/features/simbrief/useSimBriefDispatch.ts';
import { PageHelpButton } from '#renderer/features/tour/PageHelpButton.tsx';
import { AircraftInfoModal } from '#renderer/ui/aircraft/AircraftInfoModal.tsx';
import { AirlineBadge } from '#renderer/ui/aircraft/AirlineBadge.tsx';
import { findAirlineLogo } from '#renderer/ui/art/logos.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { LinkButton } from '#renderer/ui/LinkButton.tsx';
import { HeaderPlate, HeaderPlateBadge } from '#renderer/ui/page/HeaderPlate.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';

/**
 * `airline` may be missing from a leg, and the description then reads "Charter" in place of its
 * name.
 */
export function FlightHeader({ leg, simbrief }: { leg: LiveLeg; simbrief: SimBriefDispatchState }) {
  const { active, aircraft, airline, departure, arrival } = leg;
  // One value for both dialogs means that at most one is open: choosing 'aircraft' makes the test
  // for 'briefing' false.
  const [sheet, setSheet] = useState<'briefing' | 'aircraft' | null>(null);
  // Shared by both dialogs, since null closes whichever is open.
  const close = () => setSheet(null);
  return (
    <>
      <HeaderPlate
        keepDescription
        badge={<OperatorBadge leg={leg} />}
        eyebrow="Operations / Live Flight"
        title={
          <span className="flex items-baseline gap-[0.45em] text-2xl leading-none @5xl:text-[2.6rem] short:text-2xl">
            <span className="truncate">{active.callsign}</span>{' '}
            <span className="figure text-[0.72em] font-semibold text-accent-bright">
              {departure.icao} → {arrival.icao}
            </span>
          </span>
        }
        description={
          <>
            {airline?.name ?? 'Charter'} · <LinkButton onClick={() => setSheet('aircraft')}>{aircraft.name}</LinkButton>{' '}
            · <span className="figure">{active.registration}</span>
          </>
        }
        rightSlot={
          <>
            <StatusPill inFlight={active.status === 'in_flight'} />
            <Button icon={<ClipboardList />} onClick={() => setSheet('briefing')}>
              Full briefing
            </Button>
          </>
        }
        helpSlot={<PageHelpButton view="live-flight" />}
      />
      <BriefingDetailModal open={sheet === 'briefing'} onClose={close} simbrief={simbrief} {...leg} />
      <AircraftInfoModal open={sheet === 'aircraft'} onClose={close} aircraft={aircraft} />
    </>
  );
}

/**
 * Falls back in steps: a logo when the airline is known and has one, then the flight's airline
 * code, then the start of the callsign.
 */
function OperatorBadge({ leg: { active, airline } }: { leg: LiveLeg }) {
  const logo = airline && findAirlineLogo(airline.icao);
  if (airline && logo) return <AirlineBadge icao={airline.icao} logoSrc={logo} size="lg" className="rounded-xl" />;
  // With no airline code, a callsign of ABC123 gives the badge ABC. A callsign shorter than three
  // characters is shown whole, as `slice` does not pad.
  return <HeaderPlateBadge>{active.airlineIcao ?? active.callsign.slice(0, 3)}</HeaderPlateBadge>;
}

function StatusPill({ inFlight }: { inFlight: boolean }) {
  // The same tone colours the chip and its dot. The dot pulses only in flight, and each status
  // other than 'in_flight' reads as "Briefing".
  const tone = inFlight ? 'success' : 'accent';
  return (
    <Chip role="status" tone={tone} icon={<StatusDot tone={tone} pulse={inFlight} />} className="h-7 gap-2 px-3">
      {inFlight ? 'In flight' : 'Briefing'}
    </Chip>
  );
}
