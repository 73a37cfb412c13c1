import { airportsApi } from '#renderer/data/clients.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import type { Runway } from '#shared/geo/airport.ts';

/** An airport's runways, longest first. Null until they arrive, and while `active` is false. */
export function useRunways(icao: string | null, active = true): readonly Runway[] | null {
  return useAsync(() => airportsApi.runways(icao ?? ''), active ? icao : null).data;
}
