/*
 * Holds the three cards under the map of a job's overview: route, aircraft and contract terms.
 * They keep no state and combine two sources: fixed facts come from the job's airports, aircraft
 * type and contract, while callsign, registration, block time and seat capacity come from the
 * briefing. Values taken from the briefing thus already include a roster leg's times or a
 * registration laid over it.
 */
import { aircraftCategoryLabels } from '#renderer/format/labels.ts';
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { KeyValueList, KeyValueRow } from '#renderer/ui/figures/KeyValueList.tsx';
import { formatLatLon } from '#renderer/ui/map/positions.ts';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { formatBlockMinutes } from '#shared/text/blockTime.ts';
import type { FlightBriefing } from '../flightBriefing.ts';
import type { BriefedJob } from './briefedJob.ts';

/**
 * The ends are stacked with the departure first, because the dashed line is drawn by the departure
 * and runs downwards to the arrival's dot.
 */
export function RouteCard({ departure, arrival }: Pick<BriefedJob, 'departure' | 'arrival'>) {
  return (
    <Card title="Route">
      <RouteEnd airport={departure} isDeparture />
      <RouteEnd airport={arrival} />
    </Card>
  );
}

/**
 * The departure gets a filled dot, the line and extra bottom padding. The padding is what gives
 * the line its length: the marker column stretches to the height of the text beside it, and the
 * line fills what the dot leaves over. Elevation is compared with null, so an airport at sea level
 * still shows 0 ft.
 */
function RouteEnd({ airport, isDeparture = false }: { airport: Airport; isDeparture?: boolean }) {
  return (
    <div className="flex gap-3">
      <div aria-hidden className="flex flex-col items-center pt-1.5">
        <span className={cx('size-2.5 shrink-0 rounded-full border-2 border-accent', isDeparture && 'bg-accent')} />
        {isDeparture && <span className="mt-1.5 flex-1 border-l border-dashed border-tear" />}
      </div>
      <div className={cx('min-w-0', isDeparture && 'pb-8')}>
        <div className="font-semibold text-strong">
          <span className="figure">{airport.icao}</span> · {airport.name}
        </div>
        <div className="figure mt-0.5 text-mini text-subtle">
          {formatLatLon(airport.latitude, airport.longitude)}
          {airport.elevationFt !== null && ` · ${formatNumber(airport.elevationFt)} ft`}
        </div>
      </div>
    </div>
  );
}

/**
 * The range and cruise speed describe the aircraft type, but the capacity is read from the
 * briefing's passenger load, so it matches the seat count shown with the load figures elsewhere in
 * the overview.
 */
export function AircraftCard({ aircraft, briefing }: { aircraft: AircraftType; briefing: FlightBriefing }) {
  const format = useFormat();
  return (
    <Card title="Aircraft" subtitle={briefing.registration}>
      <div className="font-semibold text-strong">{aircraft.name}</div>
      <div className="figure mt-0.5 text-mini text-subtle">
        {aircraft.code} · {aircraftCategoryLabels[aircraft.category]}
      </div>
      <KeyValueList className="mt-2 -mb-2">
        <KeyValueRow label="Cruise">{aircraft.cruiseSpeedKts} kt</KeyValueRow>
        <KeyValueRow label="Range">{format.distance(aircraft.rangeNm)}</KeyValueRow>
        <KeyValueRow label="Capacity">{briefing.pax.capacity} pax</KeyValueRow>
      </KeyValueList>
    </Card>
  );
}

interface TermsCardProps {
  job: BriefedJob;
  briefing: FlightBriefing;
  className?: string;
}

/**
 * The fourth figure depends on the mode: an airline job names the aircraft it is flown with, any
 * other job shows the contract's deadline. The block time is the briefing's, so for a roster leg
 * it is the span between the leg's clock times and not the estimate from distance and speed.
 */
export function TermsCard({ job: { contract, mode }, briefing, className }: TermsCardProps) {
  const format = useFormat();
  return (
    <Card title="Contract terms" className={className}>
      <div className="grid grid-cols-[repeat(4,auto)] gap-4">
        <Figure label="Callsign">{briefing.callsign}</Figure>
        <Figure label="Distance">{format.distance(contract.distanceNm)}</Figure>
        <Figure label="Block time">{formatBlockMinutes(briefing.blockTimeMin)}</Figure>
        {mode === 'airline' ? (
          <Figure label="Tail">{briefing.registration}</Figure>
        ) : (
          <Figure label="Deadline">{format.dateTimeCompact(contract.deadlineAt)}</Figure>
        )}
      </div>
    </Card>
  );
}
