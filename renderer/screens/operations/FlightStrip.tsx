/*
 * Shows the watched flight as one strip: callsign and status on the left, the route with its
 * progress in the middle, the aircraft on the right. Everything comes from the flight overview
 * passed in, and no state is kept here. On a narrow page the route drops below the other two cells
 * and takes the full width.
 */
import { Plane } from 'lucide-react';
import { formatTimeZulu } from '#renderer/format/dates.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { TONE_FILL } from '#renderer/ui/tone.ts';
import type { OccFlightOverview } from '#shared/occ/occSnapshot.ts';

/**
 * Keyed by the flight's status, so a new status needs an entry here before the strip can draw it.
 * `as const` keeps the tones as literal types, which lets them index TONE_FILL.
 */
const STATUS_LOOK = {
  briefing: { label: 'Briefing', tone: 'accent' },
  in_flight: { label: 'In flight', tone: 'success' },
} as const;

/** The flight as a controller's paper strip in its holder. */
export function FlightStrip({ flight }: { flight: OccFlightOverview }) {
  // The same tone colours the edge of the strip and the status chip, so the two cannot disagree.
  // Further down, the flight number is printed only where it differs from the callsign, which
  // avoids showing the same text twice.
  const { label, tone } = STATUS_LOOK[flight.status];
  return (
    <Card padding="none" aria-label="Flight strip" className="flex overflow-hidden rounded-xl">
      <div aria-hidden className={cx('w-2.5 shrink-0', TONE_FILL[tone])} />
      <div className="grid flex-1 grid-cols-2 gap-px bg-border *:min-w-0 *:bg-surface *:px-5 *:py-4 short:*:py-2.5 @4xl:grid-cols-[1fr_2.6fr_1fr]">
        <div>
          <div className="flex flex-wrap items-center gap-x-3">
            <span className="figure text-2xl font-bold text-strong">{flight.callsign}</span>
            <Chip tone={tone}>{label}</Chip>
          </div>
          <div className="mt-1 truncate text-note text-subtle">{flight.airlineName ?? 'Private operation'}</div>
          {flight.flightNumber !== flight.callsign && (
            <div className="figure text-xs text-faint">{flight.flightNumber}</div>
          )}
        </div>
        <div className="order-last col-span-full flex items-center gap-5 @4xl:order-none @4xl:col-span-1">
          <Station
            icao={flight.departureIcao}
            city={flight.departureCity}
            caption="STD"
            at={flight.scheduledDepartureAt}
          />
          <Track flight={flight} />
          <Station
            icao={flight.arrivalIcao}
            city={flight.arrivalCity}
            caption="STA"
            at={flight.scheduledArrivalAt}
            className="text-right"
          />
        </div>
        <div>
          <div className="figure text-2xl font-bold text-strong">{flight.aircraftCode}</div>
          <div className="mt-1 truncate text-note text-subtle">{flight.aircraftName}</div>
          <div className="figure text-xs text-faint">{flight.registration}</div>
        </div>
      </div>
    </Card>
  );
}

interface StationProps {
  icao: string;
  city: string | null;
  caption: string;
  /**
   * Null when no time is scheduled. The strip then prints --:-- after the caption, so the line
   * keeps its place.
   */
  at: number | null;
  className?: string;
}

function Station({ icao, city, caption, at, className }: StationProps) {
  return (
    <div className={cx('max-w-40 min-w-20', className)}>
      <div className="figure text-2xl font-bold text-strong">{icao}</div>
      <div className="mt-1 truncate text-note text-subtle">{city}</div>
      <div className="figure text-xs text-faint">
        {caption} {at === null ? '--:--' : formatTimeZulu(at)}
      </div>
    </div>
  );
}

/**
 * Draws the line between the two stations. The solid part and the plane share one percentage, so
 * the plane sits where the solid line ends and the dashed rest begins.
 */
function Track({ flight: { flownNm, remainingNm, distanceNm } }: { flight: OccFlightOverview }) {
  const format = useFormat();
  // Both distances must be known. If either is null, the plane stays at the start and the caption
  // gives the planned distance instead.
  const tracked = flownNm !== null && remainingNm !== null;
  // The share is taken of flown plus remaining, not of distanceNm, so a detour cannot push the
  // plane past the end: 300 flown with 100 to go gives 75%, and nothing to go gives 100%. Testing
  // for more than zero flown also avoids 0 / 0, which would put NaN into the styles.
  const percent = tracked && flownNm > 0 ? (100 * flownNm) / (flownNm + remainingNm) : 0;
  return (
    <div className="min-w-0 flex-1">
      <div aria-hidden className="relative mx-2.5 flex h-6 items-center">
        <span className="h-0.5 bg-accent" style={{ width: `${percent}%` }} />
        <span className="flex-1 border-t-2 border-dashed border-tear" />
        <span className="size-2 rounded-full border-2 border-faint" />
        <Plane
          className="absolute size-5 -translate-x-1/2 rotate-45 fill-current text-accent"
          style={{ left: `${percent}%` }}
        />
      </div>
      <Eyebrow className="mt-1 text-center tracking-widest">
        {tracked
          ? `${format.distance(flownNm)} flown · ${format.distance(remainingNm)} to go`
          : format.distance(distanceNm)}
      </Eyebrow>
    </div>
  );
}
