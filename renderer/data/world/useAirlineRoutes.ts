import type { RouteEntry } from '#shared/airlines/routeFile.ts';
import { airlinesApi } from '../clients.ts';
import { useAsync, useRefetchOnChange } from '../useAsync.ts';

const NO_ROUTES: RouteEntry[] = [];

/** An airline's routes, never another airline's while they load. A new `refreshToken` reads them again. */
export function useAirlineRoutes(iata: string | null | undefined, refreshToken = 0): RouteEntry[] {
  const { data, refetch } = useAsync(() => airlinesApi.routes(iata ?? ''), iata || null);
  useRefetchOnChange(refreshToken, refetch);
  return data?.routes ?? NO_ROUTES;
}
