/*
 * Lays out the weather for a flight: a card each for departure and arrival, and below them the
 * enroute conditions when they are given. One `useWeather` call covers all the stations, and each
 * card picks its own snapshot from the shared result. Loading and error therefore apply to both
 * airport cards at once.
 */
import { cx } from '#renderer/ui/cx.ts';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { Airport } from '#shared/geo/airport.ts';
import { type MetarReport, snapshotFor } from '#shared/weather/weatherSnapshot.ts';
import { type EnrouteConditions, enrouteCells } from './enroute.ts';
import { useWeather } from './useWeather.ts';
import { WeatherCard } from './WeatherCard.tsx';
import { WEATHER_SERVICE_NAME } from './weatherTexts.ts';

interface WeatherBriefingPanelProps {
  departure: Airport;
  arrival: Airport;
  enroute?: EnrouteConditions | null;
  className?: string;
}

export function WeatherBriefingPanel({ departure, arrival, enroute = null, className }: WeatherBriefingPanelProps) {
  // Null both without enroute conditions and without an alternate; either way the request holds
  // just the two airports.
  const alternate = enroute?.alternateIcao ?? null;
  const { data, isLoading, error } = useWeather([departure.icao, arrival.icao, ...(alternate ? [alternate] : [])]);
  // Data that has not arrived counts as an empty list, so lookups work from the first render.
  const at = (icao: string | null) => snapshotFor(data ?? [], icao);
  return (
    <div className={cx('grid grid-cols-2 gap-4', className)}>
      <WeatherCard
        label="Departure"
        airport={departure}
        snapshot={at(departure.icao)}
        loading={isLoading}
        error={error}
      />
      <WeatherCard label="Arrival" airport={arrival} snapshot={at(arrival.icao)} loading={isLoading} error={error} />
      {enroute && <EnrouteCard enroute={enroute} alternateMetar={at(alternate)?.metar ?? null} />}
      <p className="col-span-2 text-center text-mini text-faint">
        Live data from <span className="figure">{WEATHER_SERVICE_NAME}</span>, cached 15 min.
      </p>
    </div>
  );
}

/**
 * The alternate gets its own card only when there is one, and the conditions then share the row
 * with it. A missing report and an empty raw text both read "No METAR available." Cell labels
 * double as React keys, so they must differ from each other.
 */
function EnrouteCard({ enroute, alternateMetar }: { enroute: EnrouteConditions; alternateMetar: MetarReport | null }) {
  return (
    <div className="col-span-2 flex gap-4">
      <Card title="Enroute conditions" className="flex-2">
        <div className="grid grid-cols-5 gap-3">
          {enrouteCells(enroute).map(([label, value]) => (
            <Figure key={label} label={label}>
              {value}
            </Figure>
          ))}
        </div>
      </Card>
      {enroute.alternateIcao && (
        <Card className="flex-1">
          <Figure label="Alternate" tone="warning">
            {enroute.alternateIcao}
          </Figure>
          <p className="figure mt-1.5 text-xs wrap-break-word text-muted">
            {alternateMetar?.raw || 'No METAR available.'}
          </p>
        </Card>
      )}
    </div>
  );
}
