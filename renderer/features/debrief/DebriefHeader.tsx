/*
 * Draws the top band of the debrief: a title line with the close button, and below it the route.
 * `RouteEnd` draws departure and arrival, with `TrackArc`, the distance and the block time between
 * them. Codes and times come from the flight result, while city names are looked up in the world
 * data and may be absent.
 */
import { X } from 'lucide-react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { formatTimeZulu } from '#renderer/format/dates.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import type { FlightCompletionResult } from '#shared/flights/flightEndings.ts';
import { formatBlockMinutes } from '#shared/text/blockTime.ts';

/**
 * `TrackArc` draws this curve twice, so the dashed and the solid line coincide. It runs between
 * the centres of the two dots, (4, 28) and (256, 28). The control point at y -12 lies outside the
 * view box, but the curve only rises to (28 - 2 × 12 + 28) / 4 = 8.
 */
const ARC = 'M4 28Q130 -12 256 28';

interface DebriefHeaderProps {
  result: FlightCompletionResult;
  identity: string;
  onClose: () => void;
}

export function DebriefHeader({ result, identity, onClose }: DebriefHeaderProps) {
  const format = useFormat();
  const { airportByIcao } = useWorldData();
  // After a diversion the large code is the airport landed at, and the note names the planned one:
  // planned EDDF, landed EDDK shows "EDDK" and "Diverted from EDDF". The city is that of the
  // planned arrival, which does no harm because the note takes its place.
  const { departureIcao, arrivalIcao, divertedToIcao } = result;
  return (
    <PassportBand plane="md" className="shrink-0 px-6 pt-4 pb-5 low:pt-3 low:pb-3.5">
      <div className="flex items-center gap-3">
        <span aria-hidden className="-mr-1 h-px w-4 shrink-0 bg-accent" />
        <Eyebrow as="h2" tone="accent" className="shrink-0 tracking-[0.22em]">
          Flight complete
        </Eyebrow>
        <span className="truncate text-xs text-faint">{identity}</span>
        {result.autoCompleted && <Chip tone="accent">Auto-filed</Chip>}
        <IconButton
          label="Close"
          icon={<X />}
          size="sm"
          onClick={onClose}
          className="-mr-2 ml-auto size-8 border-border"
        />
      </div>
      <div className="mt-3 flex items-end gap-6 low:mt-1">
        <RouteEnd
          icao={departureIcao}
          city={airportByIcao.get(departureIcao)?.city}
          actualAt={result.actualDepartureAt}
          scheduledAt={result.scheduledDepartureAt}
        />
        <div className="min-w-0 flex-1">
          <TrackArc />
          <Eyebrow tone="neutral" className="mt-2 text-center">
            {format.distance(result.distanceNm)} · Block {formatBlockMinutes(result.blockMinutes)}
          </Eyebrow>
        </div>
        <RouteEnd
          icao={divertedToIcao ?? arrivalIcao}
          city={airportByIcao.get(arrivalIcao)?.city}
          note={divertedToIcao && `Diverted from ${arrivalIcao}`}
          actualAt={result.actualArrivalAt}
          scheduledAt={result.scheduledArrivalAt}
          align="right"
        />
      </div>
    </PassportBand>
  );
}

interface RouteEndProps {
  icao: string;
  city: string | null | undefined;
  /** Takes the place of the city. */
  note?: string | null;
  actualAt: number;
  /**
   * Null leaves out the SCH line.
   */
  scheduledAt: number | null;
  align?: 'left' | 'right';
}

function RouteEnd({ icao, city, note, actualAt, scheduledAt, align = 'left' }: RouteEndProps) {
  // `||` makes an empty note fall back to the city, as null does. With neither, the time stands
  // alone, since the separating dot sits inside the same span as the place.
  const place = note || city;
  return (
    <div className={cx('w-48 shrink-0', align === 'right' && 'text-right')}>
      <div className="figure text-4xl font-bold text-strong">{icao}</div>
      <div className="mt-1 text-xs text-muted">
        {place && <span className={cx(note && 'text-warning')}>{place} · </span>}
        <span className="figure">{formatTimeZulu(actualAt)}</span>
      </div>
      {scheduledAt !== null && (
        <div className="figure mt-0.5 text-2xs text-faint">SCH {formatTimeZulu(scheduledAt)}</div>
      )}
    </div>
  );
}

function TrackArc() {
  // The box is stretched to the width available, so the arc fills the space between the two ends.
  // The solid line has a single dash of 520, about twice the length of the curve, so at rest it is
  // unbroken. `backwards` applies the first keyframe during the 250 ms delay; without it the full
  // line would show before the animation starts.
  return (
    <svg aria-hidden="true" viewBox="0 0 260 34" preserveAspectRatio="none" className="h-8.5 w-full fill-none">
      <path d={ARC} strokeWidth={1.5} strokeDasharray="4 6" className="stroke-passport-accent/28" />
      <path
        d={ARC}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeDasharray={520}
        className="animate-[debrief-draw_1.4s_cubic-bezier(0.35,0.75,0.3,1)_250ms_backwards] stroke-passport-accent"
      />
      <circle cx={4} cy={28} r={4} className="fill-passport-text" />
      <circle cx={256} cy={28} r={4} className="fill-success" />
    </svg>
  );
}
