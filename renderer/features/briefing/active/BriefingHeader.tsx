/*
 * Builds the header of the briefing dialog: airline mark, callsign with the route, a line on
 * airline and aircraft, the state of the OFP, and a button back to the live flight. It keeps no
 * state and takes everything from the briefed flight.
 */
import { AirlineMark } from '#renderer/ui/airline/AirlineMark.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import { type BriefedFlight, hasOfp } from './briefedFlight.ts';

/** Also for an airline with neither a logo nor a colour of its own. */
const CHARTER_COLOR = '#C98A3C';

/**
 * A null airline means a charter: the mark then shows "CHT" in the charter colour and the
 * description starts with "Charter". The description drops empty parts before joining, so an
 * aircraft without a registration leaves no dangling dot, and its whitespace is preserved to keep
 * the double spaces around the dots.
 */
export function BriefingHeader({ flight, onClose }: { flight: BriefedFlight; onClose: () => void }) {
  const { active, airline, aircraft, departure, arrival } = flight;
  // Tells only that an OFP was fetched, not that it has a route, weights or a PDF.
  const ready = hasOfp(active);
  return (
    <DialogHeader
      band
      className="short:py-3"
      leading={
        <AirlineMark
          icao={airline?.icao ?? ''}
          letters={airline?.icao ?? 'CHT'}
          color={airline?.brandColor ?? CHARTER_COLOR}
          className="size-12"
        />
      }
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
