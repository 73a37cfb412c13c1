/*
 * Shows the METAR of both ends of a flight, with their age and a refresh button. The caller owns
 * the fetching and passes in its result; the reports are looked up here by airport code, and a
 * block for each end shows its text or says why there is none.
 */
import { RefreshCw } from 'lucide-react';
import { FltCatBadge } from '#renderer/features/weather/FltCatBadge.tsx';
import type { useWeather } from '#renderer/features/weather/useWeather.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { snapshotFor, type WeatherSnapshot } from '#shared/weather/weatherSnapshot.ts';
import { Age } from './Age.tsx';

export function LiveWeather({ active, weather }: { active: ActiveFlight; weather: ReturnType<typeof useWeather> }) {
  const { data, lastFetchedAt, isRefetching, refetch } = weather;
  // Data may be missing before the first load, and the empty list then stands in, so that both
  // lookups find nothing.
  const departure = snapshotFor(data ?? [], active.departureIcao);
  const arrival = snapshotFor(data ?? [], active.arrivalIcao);
  // With neither report the whole section goes, header and refresh button included. One report is
  // enough to show both blocks.
  if (!departure && !arrival) return null;
  return (
    <section className="flex flex-col gap-2">
      <CardHeader
        title={
          <span>
            Weather
            {lastFetchedAt !== null && (
              <span className="font-medium text-faint">
                {' '}
                · <Age since={lastFetchedAt} />
              </span>
            )}
          </span>
        }
        action={
          <IconButton label="Refresh METAR" icon={<RefreshCw />} size="sm" busy={isRefetching} onClick={refetch} />
        }
      />
      <LiveMetarBlock label={`${active.departureIcao} departure`} report={departure} />
      <LiveMetarBlock label={`${active.arrivalIcao} arrival`} report={arrival} />
    </section>
  );
}

/**
 * Tells two gaps apart: a null report has not come in and reads as loading, while a report without
 * a METAR says that none is available. The first case shows up when the other airport's report is
 * already there.
 */
function LiveMetarBlock({ label, report }: { label: string; report: WeatherSnapshot | null }) {
  return (
    <div className="rounded-xl bg-raised px-3.5 py-3">
      <div className="mb-1 flex h-5 items-center justify-between">
        <Eyebrow tone="neutral">{label}</Eyebrow>
        <FltCatBadge cat={report?.metar?.fltCat} size="sm" className="bg-surface" />
      </div>
      {report?.metar ? (
        <p className="figure text-xs leading-relaxed wrap-break-word">{report.metar.raw}</p>
      ) : (
        <p className="text-xs text-subtle">{report ? 'No METAR available' : 'Loading…'}</p>
      )}
    </div>
  );
}
