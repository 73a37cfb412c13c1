import { useEffect } from 'react';
import { weatherApi } from '#renderer/data/clients.ts';
import { type AsyncState, useAsync } from '#renderer/data/useAsync.ts';
import type { WeatherSnapshot } from '#shared/weather/weatherSnapshot.ts';

interface Weather extends AsyncState<WeatherSnapshot[]> {
  /** When the service gave the oldest of these reports: it may have had nothing new since. Null without a report. */
  lastFetchedAt: number | null;
}

const NO_WEATHER: WeatherSnapshot[] = [];

function oldestFetch(weather: readonly WeatherSnapshot[]): number | null {
  const fetches = weather.filter(({ metar, taf }) => metar || taf).map(({ fetchedAt }) => fetchedAt);
  return fetches.length === 0 ? null : Math.min(...fetches);
}

/** The METARs and TAFs of a list of airports, in one request. Another list drops the old weather at once. */
export function useWeather(
  icaos: readonly string[],
  { refreshIntervalMs = 0 }: { refreshIntervalMs?: number } = {},
): Weather {
  const key = icaos.join(',');
  const answer = useAsync(() => weatherApi.fetch([...icaos]), key || null);
  const { refetch } = answer;
  useEffect(() => {
    if (!key || refreshIntervalMs <= 0) return;
    const timer = setInterval(refetch, refreshIntervalMs);
    return () => clearInterval(timer);
  }, [key, refreshIntervalMs, refetch]);

  const data = key ? answer.data : NO_WEATHER;
  return { ...answer, data, lastFetchedAt: data && oldestFetch(data) };
}
