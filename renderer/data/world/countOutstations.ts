import type { RouteEntry } from '#shared/airlines/routeFile.ts';

/** The number of distinct airports, hubs apart, that the routes touch. */
export function countOutstations(
  routes: readonly Pick<RouteEntry, 'dep' | 'arr'>[],
  hubIcaos: readonly string[],
  airportByIata: ReadonlyMap<string, { icao: string }>,
): number {
  const served = routes.flatMap(({ dep, arr }) => [dep, arr]).flatMap((iata) => airportByIata.get(iata)?.icao ?? []);
  return new Set(served.filter((icao) => !hubIcaos.includes(icao))).size;
}
