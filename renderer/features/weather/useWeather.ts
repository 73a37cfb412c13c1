import { useCallback, useEffect, useRef, useState } from 'react';
import { weatherApi } from '#renderer/data/clients.ts';
import { asError } from '#shared/errorMessage.ts';
import type { WeatherSnapshot } from '#shared/weather/weatherSnapshot.ts';

interface WeatherState {
  /** The last good answer, kept when a refresh fails. */
  data: WeatherSnapshot[] | null;
  isLoading: boolean;
  isRefetching: boolean;
  error: Error | null;
  /** When the service gave the oldest of these reports: it may have had nothing new since. Null without a report. */
  lastFetchedAt: number | null;
}

function initialState(key: string): WeatherState & { key: string } {
  return { key, data: key ? null : [], isLoading: key !== '', isRefetching: false, error: null, lastFetchedAt: null };
}

function oldestFetch(weather: readonly WeatherSnapshot[]): number | null {
  const fetches = weather.filter(({ metar, taf }) => metar || taf).map(({ fetchedAt }) => fetchedAt);
  return fetches.length === 0 ? null : Math.min(...fetches);
}

async function requestWeather(key: string): Promise<Partial<WeatherState>> {
  try {
    const data = await weatherApi.fetch(key.split(','));
    return { data, error: null, lastFetchedAt: oldestFetch(data) };
  } catch (failure) {
    return { error: asError(failure) };
  }
}

/** The METARs and TAFs of a list of airports, in one request. Another list drops the old weather at once. */
export function useWeather(
  icaos: readonly string[],
  { refreshIntervalMs = 0 }: { refreshIntervalMs?: number } = {},
): WeatherState & { refetch: () => Promise<void> } {
  const key = icaos.join(',');
  const [stored, setStored] = useState(() => initialState(key));
  const state = stored.key === key ? stored : initialState(key);
  if (state !== stored) setStored(state);

  // Counts the lists that have been left behind, whose answers are of no use any more.
  const generation = useRef(0);
  const load = useCallback(async () => {
    if (!key) return;
    const askedIn = generation.current;
    const outcome = await requestWeather(key);
    if (askedIn !== generation.current) return;
    setStored((old) => (old.key === key ? { ...old, ...outcome, isLoading: false, isRefetching: false } : old));
  }, [key]);

  useEffect(() => {
    void load();
    return () => {
      generation.current++;
    };
  }, [load]);

  const refetch = useCallback(() => {
    setStored((old) => ({ ...old, isRefetching: old.key !== '' }));
    return load();
  }, [load]);

  useEffect(() => {
    if (!key || refreshIntervalMs <= 0) return;
    const timer = setInterval(refetch, refreshIntervalMs);
    return () => clearInterval(timer);
  }, [key, refreshIntervalMs, refetch]);

  return { ...state, refetch };
}
