/*
 * Shows the two ends of a flight with the distance and block time between them. Both ends share
 * one component, the arrival being its mirrored form with an extra chip for how the landing
 * compared with the schedule. The times are the actual ones, in Zulu.
 */
import { formatTimeZulu } from '#renderer/format/dates.ts';
import { formatNumber } from '#renderer/format/numbers.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { FlightLogEntry } from '#shared/flights/flightLog.ts';
import { formatBlockHm } from '#shared/text/blockTime.ts';
import { orDash } from '../readings.ts';
import { scheduleVarianceLabel } from './reportWording.ts';
import type { ReportFacts } from './useReportFacts.ts';

export function RouteCard({ flight, facts }: { flight: FlightLogEntry; facts: ReportFacts }) {
  const { scheduledArrivalAt, actualArrivalAt } = flight;
  // The middle column never gets narrower than 7rem, and the outer two share the remaining width
  // equally. The line with the plane is decoration and hidden from screen readers; its font
  // variant asks for the text form of the symbol, which takes the accent colour where an emoji
  // would not. A flight without a schedule passes no badge, as there is nothing to compare with.
  return (
    <Card className="grid grid-cols-[1fr_minmax(7rem,1fr)_1fr] items-center gap-3">
      <RouteEnd
        label="Departure"
        icao={flight.departureIcao}
        city={facts.departure?.city}
        time={formatTimeZulu(flight.actualDepartureAt)}
      />
      <div className="figure text-center">
        <div className="text-note font-bold text-strong">
          {orDash(facts.distanceNm, (nm) => `${formatNumber(nm)} NM`)}
        </div>
        <div aria-hidden className="flex items-center gap-1 text-accent">
          <span className="size-2 rounded-full bg-current" />
          <span className="flex-1 border-t border-dashed border-current" />
          <span className="text-xl [font-variant-emoji:text]">✈</span>
          <span className="flex-1 border-t border-dashed border-current" />
          <span className="size-2 rounded-full border border-current" />
        </div>
        <div className="text-mini text-subtle">Block {formatBlockHm(flight.blockMinutes)}</div>
      </div>
      <RouteEnd
        label="Arrival"
        align="right"
        icao={flight.arrivalIcao}
        city={facts.arrival?.city}
        time={formatTimeZulu(actualArrivalAt)}
        badge={scheduledArrivalAt === null ? undefined : scheduleVarianceLabel(scheduledArrivalAt, actualArrivalAt)}
      />
    </Card>
  );
}

interface RouteEndProps {
  label: string;
  icao: string;
  /**
   * Missing when the airport was not found; the line is then left out.
   */
  city?: string | null;
  time: string;
  /**
   * Right alignment applies to the text and to the row with the time, which is a flex box and
   * needs its own justify class.
   */
  align?: 'left' | 'right';
  /**
   * Without it, or with an empty string, no chip is drawn.
   */
  badge?: string;
}

function RouteEnd({ label, icao, city, time, align = 'left', badge }: RouteEndProps) {
  // A grid item does not shrink below its content by default. The zero minimum width lifts that,
  // so a long city name is cut off with an ellipsis instead of widening the column.
  return (
    <div className={cx('min-w-0', align === 'right' && 'text-right')}>
      <Eyebrow>{label}</Eyebrow>
      <div className="figure text-4xl leading-tight font-bold text-strong">{icao}</div>
      {city && <div className="truncate text-note text-subtle">{city}</div>}
      <div className={cx('mt-2 flex items-center gap-2', align === 'right' && 'justify-end')}>
        <span className="figure font-bold text-accent-bright">{time}</span>
        {badge && <Chip className="tracking-normal normal-case">{badge}</Chip>}
      </div>
    </div>
  );
}
