/*
 * Shows the weather at the stations that matter to the pilot now, a row for each. chooseStations
 * picks them from the pilot's location and the next flight, useWeather fetches their reports
 * together, and each row then finds its own report by ICAO code. A row without a report still
 * shows its station, with a placeholder or a note where the readings would be. A single station is
 * set larger, as it has the card to itself.
 */
import { CloudOff, CloudSun, MapPin, Wind } from 'lucide-react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { FltCatBadge } from '#renderer/features/weather/FltCatBadge.tsx';
import { useWeather } from '#renderer/features/weather/useWeather.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Skeleton } from '#renderer/ui/status/Skeleton.tsx';
import { type MetarReport, snapshotFor } from '#shared/weather/weatherSnapshot.ts';
import { CardEmpty } from '../frame/CardEmpty.tsx';
import { DashCard } from '../frame/DashCard.tsx';
import type { NextFlight } from '../nextFlight/useNextFlight.ts';
import { chooseStations, metarReadings, type Station } from './stations.ts';

interface WeatherCardProps {
  /**
   * Null when no location is known. If the flight yields no station either, the card asks for a
   * home base.
   */
  currentLocationIcao: string | null;
  flight: NextFlight | null;
}

export function WeatherCard({ currentLocationIcao, flight }: WeatherCardProps) {
  const { airportByIcao } = useWorldData();
  const stations = chooseStations(currentLocationIcao, flight);
  // One request covers the whole list. Until data is there, the rows search an empty list and get
  // a null report. The codes also serve as row keys, so the chosen stations have to differ.
  const { data, isLoading } = useWeather(stations.map(({ icao }) => icao));
  return (
    <DashCard marker={<CloudSun />} label="Weather" bodyClassName="-my-3 divide-y">
      {stations.length === 0 && (
        <CardEmpty icon={<MapPin />}>Set a home base in profile settings to see local weather.</CardEmpty>
      )}
      {stations.map((station) => (
        <StationRow
          key={station.icao}
          {...station}
          city={airportByIcao.get(station.icao)?.city ?? null}
          metar={snapshotFor(data ?? [], station.icao)?.metar ?? null}
          loading={isLoading}
          alone={stations.length === 1}
        />
      ))}
    </DashCard>
  );
}

interface StationRowProps extends Station {
  city: string | null;
  metar: MetarReport | null;
  /**
   * Shared by the rows, as they wait for the same request. It matters just to a row without a
   * report: one that has its report goes on showing it during a reload.
   */
  loading: boolean;
  /** A station that has the card to itself is set larger. */
  alone: boolean;
}

function StationRow({ icao, city, role, metar, loading, alone }: StationRowProps) {
  // Null without a report, which leaves out the temperature and puts NoReport in place of the
  // readings. The category badge is drawn either way, with no category in that case.
  const readings = metar && metarReadings(metar);
  // Shared by the code and the temperature, so that the two ends of the row keep the same size.
  const headline = cx('figure font-bold tracking-tight text-strong', alone ? 'text-4xl @lg:text-5xl' : 'text-2xl');
  return (
    <div className={cx('flex flex-1 flex-col justify-center', alone ? 'gap-4' : 'gap-1.5')}>
      <div className="flex items-end justify-between gap-3">
        <div className="min-w-0">
          <Eyebrow className={cx(alone && 'mb-1.5')}>{role}</Eyebrow>
          <p className="flex items-baseline gap-2.5">
            <span className={headline}>{icao}</span>
            {city && <span className="truncate text-note text-faint">{city}</span>}
          </p>
        </div>
        <div className="flex shrink-0 items-center gap-2.5">
          {readings?.temperature && <span className={headline}>{readings.temperature}</span>}
          <FltCatBadge cat={metar?.fltCat} size="sm" />
        </div>
      </div>
      <div
        className={cx(
          'figure flex min-h-4 flex-wrap items-center gap-x-4 text-muted [&_svg]:size-3.5',
          alone ? 'text-sm' : 'text-xs',
        )}
      >
        {readings ? <Readings {...readings} /> : <NoReport loading={loading} />}
      </div>
      {metar?.raw && (
        <p
          title={metar.raw}
          className={cx(
            'figure truncate rounded-lg bg-raised px-2.5 text-mini text-muted',
            alone ? 'py-2.5' : 'py-1.5',
          )}
        >
          {metar.raw}
        </p>
      )}
    </div>
  );
}

/**
 * Wind is kept apart from the other readings because it alone has an icon. The others use their
 * own text as key, so two equal readings in one report would clash.
 */
function Readings({ wind, others }: { wind: string | null; others: string[] }) {
  return (
    <>
      {wind && (
        <span className="flex items-center gap-1.5">
          <Wind className="text-accent" />
          {wind}
        </span>
      )}
      {others.map((reading) => (
        <span key={reading}>{reading}</span>
      ))}
    </>
  );
}

/**
 * Separates a report that is still on its way from one that did not come. Once loading ends, a
 * failed request and a station without a report read the same.
 */
function NoReport({ loading }: { loading: boolean }) {
  // Three bars stand in for the readings. Their widths double as keys, so they must stay different
  // from one another.
  if (loading) return [68, 46, 42].map((width) => <Skeleton key={width} width={width} />);
  return (
    <span className="flex items-center gap-1.5 font-sans text-faint">
      <CloudOff />
      No report available
    </span>
  );
}
