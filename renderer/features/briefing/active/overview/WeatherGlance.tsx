/*
 * Lists the current weather of the flight's airports, one row each for departure, arrival and, if
 * there is one, the alternate. The stations are gathered first, asked for in a single hook call,
 * and each row then picks its own report out of the shared result.
 */
import { FltCatBadge } from '#renderer/features/weather/FltCatBadge.tsx';
import { useWeather } from '#renderer/features/weather/useWeather.ts';
import { glanceLine } from '#renderer/features/weather/weatherTexts.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { type MetarReport, snapshotFor } from '#shared/weather/weatherSnapshot.ts';

/**
 * Rows are keyed by role and not by ICAO code, because an alternate may be the same airport as the
 * departure, which would make the codes collide.
 */
export function WeatherGlance({ active }: { active: ActiveFlight }) {
  const fields = [
    { role: 'Departure', icao: active.departureIcao },
    { role: 'Arrival', icao: active.arrivalIcao },
    ...(active.alternateIcao ? [{ role: 'Alternate', icao: active.alternateIcao }] : []),
  ];
  // Until data arrives the lookup runs over an empty list, so the rows are already drawn, each
  // with a null report.
  const { data } = useWeather(fields.map(({ icao }) => icao));
  return (
    <Card title="Weather · at a glance" headerClassName="mb-2">
      <ul className="-mb-2 divide-y">
        {fields.map((field) => (
          <WeatherGlanceRow key={field.role} {...field} metar={snapshotFor(data ?? [], field.icao)?.metar ?? null} />
        ))}
      </ul>
    </Card>
  );
}

/**
 * A null report still gives a full row: the badge receives undefined and is told to show its
 * fallback, and the text helper is handed the null itself.
 */
function WeatherGlanceRow({ icao, role, metar }: { icao: string; role: string; metar: MetarReport | null }) {
  return (
    <li className="flex items-center justify-between gap-3 py-2">
      <div>
        <div className="figure text-lead font-bold text-strong">{icao}</div>
        <Eyebrow>{role}</Eyebrow>
      </div>
      <div className="flex flex-col items-end gap-0.5">
        <FltCatBadge cat={metar?.fltCat} size="sm" showFallback />
        <span className="figure text-mini text-subtle">{glanceLine(metar)}</span>
      </div>
    </li>
  );
}
