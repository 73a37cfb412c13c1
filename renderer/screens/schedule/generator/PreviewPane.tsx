import { Sparkles } from 'lucide-react';
import { formatLegTimeLocal } from '#renderer/format/dates.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { StatCell, StatGrid } from '#renderer/ui/figures/StatGrid.tsx';
import { ScrollArea } from '#renderer/ui/ScrollArea.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import type { AircraftByCode } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { AirlineSchedule, ScheduleLeg } from '#shared/airlines/airlineSchedule.ts';
import { toIcaoFlightNumber } from '#shared/airlines/flightNumber.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { sumOf } from '#shared/math/sum.ts';
import { twoDigits } from '#shared/text/twoDigits.ts';

interface PreviewPaneProps {
  schedule: AirlineSchedule | null;
  airline: Airline;
  aircraftByCode: AircraftByCode;
  airportByIata: ReadonlyMap<string, Airport>;
  building: boolean;
}

export function PreviewPane({ schedule, airline, aircraftByCode, airportByIata, building }: PreviewPaneProps) {
  const format = useFormat();
  if (!schedule) {
    return (
      <EmptyState
        icon={<Sparkles />}
        tone="accent"
        title={building ? 'Crewing is cutting a block…' : 'No block on the table yet.'}
        body="Set it up on the left and build one. Build as many as you like; the roster you fly today is untouched until you take one on."
        className="m-5 flex-1 p-6"
      />
    );
  }

  const { legs, aircraftCode, registration } = schedule;
  return (
    <div
      aria-busy={building}
      className={cx('flex min-w-0 flex-1 flex-col px-5 pt-5 transition-opacity', building && 'opacity-50')}
    >
      <StatGrid cols={3} className="shrink-0">
        <StatCell label="Aircraft" sub={registration}>
          {aircraftCode}
        </StatCell>
        <StatCell label="Legs" sub={`${legs[0]?.dep ?? '-'} → ${legs.at(-1)?.arr ?? '-'}`}>
          {legs.length}
        </StatCell>
        <StatCell label="Block distance" sub={aircraftByCode.get(aircraftCode)?.name}>
          {format.distance(sumOf(legs, ({ distanceNm }) => distanceNm))}
        </StatCell>
      </StatGrid>
      <ScrollArea label="Proposed legs" className="mt-1 min-h-0 flex-1">
        <ol className="divide-y">
          {[...legs.entries()].map(([index, leg]) => (
            <PreviewLeg key={index} index={index} leg={leg} airline={airline} airportByIata={airportByIata} />
          ))}
        </ol>
      </ScrollArea>
    </div>
  );
}

interface PreviewLegProps extends Pick<PreviewPaneProps, 'airline' | 'airportByIata'> {
  index: number;
  leg: ScheduleLeg;
}

function PreviewLeg({ index, leg, airline, airportByIata }: PreviewLegProps) {
  const format = useFormat();
  const city = (iata: string) => airportByIata.get(iata)?.city ?? iata;
  return (
    <li className="flex items-center gap-4 px-3 py-2.5">
      <span className="figure text-xs text-faint">{twoDigits(index + 1)}</span>
      <span className="figure w-17 shrink-0 text-xs font-semibold text-accent-bright">
        {toIcaoFlightNumber(leg.fl, airline.iata, airline.icao)}
      </span>
      <div className="min-w-0 flex-1">
        <div className="figure flex items-center gap-2.5 text-lead font-bold text-strong">
          {leg.dep} → {leg.arr}
          {leg.positioning && <Chip tone="warning">Positioning</Chip>}
        </div>
        <div className="truncate text-xs text-subtle">
          {city(leg.dep)} → {city(leg.arr)}
        </div>
      </div>
      <div className="figure text-right text-xs">
        <div className="font-semibold">
          {formatLegTimeLocal(leg.depT)} → {formatLegTimeLocal(leg.arrT)}
        </div>
        <div className="mt-0.5 text-subtle">{leg.distanceNm > 0 ? format.distance(leg.distanceNm) : '-'}</div>
      </div>
    </li>
  );
}
