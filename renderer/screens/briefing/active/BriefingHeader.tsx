/*
 * Heads the flight briefing with the operator's tile, callsign, route and a chip that tells
 * whether the OFP is there. `BriefingHeader` reads all of it from one `BriefedFlight` and holds no
 * state; its button only calls `onClose`.
 */
import { AirlineBadge } from '#renderer/ui/aircraft/AirlineBadge.tsx';
import { findAirlineLogo } from '#renderer/ui/art/logos.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import { type BriefedFlight, hasOfp } from './briefedFlight.ts';

export function BriefingHeader({ flight, onClose }: { flight: BriefedFlight; onClose: () => void }) {
  // `airline` may be null, and "Charter" then opens the description. Empty parts are dropped
  // before the join, so a missing registration leaves no dangling separator.
  const { active, airline, aircraft, departure, arrival } = flight;
  // Worked out once, so that the chip's tone, its dot and its wording cannot disagree.
  const ready = hasOfp(active);
  return (
    <DialogHeader
      band
      className="short:py-3"
      leading={<OperatorTile airline={airline} />}
      eyebrow="— Operations / Flight briefing"
      title={
        <span className="figure flex items-baseline gap-4">
          {active.callsign}{' '}
          <span className="text-lead font-semibold text-muted">
            {departure.icao} → {arrival.icao}
          </span>
        </span>
      }
      description={
        <Eyebrow className="overflow-hidden text-ellipsis whitespace-pre">
          {[airline?.name ?? 'Charter', aircraft.name, active.registration].filter(Boolean).join('  ·  ')}
        </Eyebrow>
      }
      trailing={
        <>
          <Chip tone={ready ? 'success' : 'neutral'} className="h-7 gap-2 px-3">
            <StatusDot tone={ready ? 'success' : 'warning'} />
            {ready ? 'SimBrief OFP · Ready' : 'OFP · Pending'}
          </Chip>
          <Button size="sm" onClick={onClose} className="eyebrow text-2xs">
            ← Live flight
          </Button>
        </>
      }
    />
  );
}

/**
 * The badge needs an airline whose logo is found. Otherwise the tile shows the airline's code, or
 * CHT without an airline, drawn by CSS from `data-code`. A brand colour overrides the dark
 * background class; without one the class stays in force.
 */
function OperatorTile({ airline }: { airline: Airline | null }) {
  if (airline && findAirlineLogo(airline.icao)) return <AirlineBadge icao={airline.icao} size="lg" />;
  return (
    <span
      aria-hidden
      data-code={airline?.icao ?? 'CHT'}
      className="figure grid size-12 shrink-0 place-items-center rounded-xl bg-braid-dark font-bold text-white inset-ring inset-ring-white/25 before:content-[attr(data-code)]"
      style={{ backgroundColor: airline?.brandColor ?? undefined }}
    />
  );
}
