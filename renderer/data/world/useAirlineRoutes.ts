import { useEffect, useMemo, useState } from 'react';
import type { RouteEntry } from '#shared/airlines/routeFile.ts';
import { airlinesApi } from '../clients.ts';

const NO_ROUTES: RouteEntry[] = [];

/** An airline's routes, never another airline's while they load. A new `refreshToken` reads them again. */
export function useAirlineRoutes(iata: string | null | undefined, refreshToken = 0): RouteEntry[] {
  const [loaded, setLoaded] = useState<{ iata: string; routes: RouteEntry[] } | null>(null);
  const request = useMemo(() => (iata ? { iata, refreshToken } : null), [iata, refreshToken]);

  useEffect(() => {
    if (!request) return;
    let isNewest = true;
    airlinesApi.routes(request.iata).then(
      (file) => isNewest && setLoaded({ iata: request.iata, routes: file?.routes ?? NO_ROUTES }),
      (error: unknown) => console.warn(`[renderer] could not read the routes of ${request.iata}:`, error),
    );
    return () => {
      isNewest = false;
    };
  }, [request]);

  return loaded && loaded.iata === iata ? loaded.routes : NO_ROUTES;
}
