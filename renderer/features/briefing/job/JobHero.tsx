/*
 * Draws the band at the top of a job's briefing: who flies it and with what, the two ends with
 * their times, and the callsign. Times, block time and bearing come from the briefing, so roster
 * times laid over it show here too, while the distance is the contract's own. Jobs outside airline
 * mode also show how long is left until the deadline.
 */
import { Timer } from 'lucide-react';
import { formatRemaining, remainingMs } from '#renderer/format/durations.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import type { Airport } from '#shared/geo/airport.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import { formatBlockMinutes } from '#shared/text/blockTime.ts';
import { threeDigits } from '#shared/text/threeDigits.ts';
import type { FlightBriefing } from '../flightBriefing.ts';
import { RouteArrow } from '../RouteArrow.tsx';
import type { BriefedJob } from './briefedJob.ts';
import { formatShortDate, legClock } from './legTimes.ts';

/**
 * The airline and the mode are looked at separately: a missing airline removes the chip and puts
 * 'Charter' in the heading, while the mode alone chooses between the rotation caption and the
 * countdown.
 */
export function JobHero({ job, briefing }: { job: BriefedJob; briefing: FlightBriefing }) {
  const { contract, airline, aircraft, departure, arrival, mode } = job;
  return (
    <PassportBand className="shrink-0 py-6 pr-14 pl-7 short:py-4">
      <div className="mb-3 flex items-center gap-2.5 short:mb-2">
        {airline && <Chip tone="accent">{airline.icao}</Chip>}
        <Eyebrow tone="accent" className="truncate">
          {airline?.name ?? 'Charter'} · {aircraft.name}
        </Eyebrow>
      </div>
      <div className="flex items-center justify-between gap-10">
        <div className="flex min-w-0 flex-1 items-center gap-8">
          <Endpoint airport={departure} time={briefing.scheduledDeparture} />
          <RouteArrow
            above={`${contract.distanceNm.toLocaleString()} NM · ${formatBlockMinutes(briefing.blockTimeMin)}`}
            below={`Bearing ${threeDigits(briefing.bearing)}°`}
          />
          <Endpoint airport={arrival} time={briefing.scheduledArrival} className="text-right" />
        </div>
        <div className="flex shrink-0 flex-col items-end gap-1">
          <div className="figure text-2xl font-bold text-braid">{briefing.callsign}</div>
          {mode === 'airline' ? <Eyebrow>Scheduled rotation leg</Eyebrow> : <TimeLeft deadline={contract.deadlineAt} />}
        </div>
      </div>
    </PassportBand>
  );
}

/**
 * The width is capped, so a long city name is cut off and does not squeeze the route arrow. The
 * date stands beside the clock time because an arrival may fall on the day after the departure.
 */
function Endpoint({ airport, time, className }: { airport: Airport; time: number; className?: string }) {
  const format = useFormat();
  return (
    <div className={cx('max-w-48', className)}>
      <div className="figure text-5xl leading-none font-bold tracking-tight text-strong short:text-4xl">
        {airport.icao}
      </div>
      <div className="mt-1 truncate text-note text-muted">{airport.city}</div>
      <div className="figure mt-1 text-xs whitespace-nowrap text-subtle">
        <b className="text-sm text-strong">{legClock(time, format)}</b> {formatShortDate(time)}
      </div>
    </div>
  );
}

/**
 * The tone follows the time left: 30 hours is neutral, 5 hours is a warning, and exactly one day
 * is still neutral because the comparison is strict.
 */
function TimeLeft({ deadline }: { deadline: number }) {
  const left = remainingMs(deadline);
  // This has to come before the tone is chosen, since zero or less is also under a day and would
  // otherwise show as a warning with time left. A deadline reached to the millisecond already
  // counts as expired.
  if (left <= 0) return <Eyebrow tone="danger">Expired</Eyebrow>;
  return (
    <Eyebrow tone={left < DAY_MS ? 'warning' : 'neutral'} icon={<Timer />}>
      {formatRemaining(left)} left
    </Eyebrow>
  );
}
