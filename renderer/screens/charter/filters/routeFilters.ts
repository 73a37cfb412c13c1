/*
 * Decides whether a job passes the distance, region and airport filters. One table gives the
 * distance buckets both their labels and their bounds. A job has to pass all three filters, but
 * for region and search it is enough that one end of the route fits.
 */
import { searchKey } from '#renderer/format/textSearch.ts';
import type { JobTerms } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { type WorldRegion, worldRegionForCountry } from '#shared/geo/worldRegion.ts';
import { matchesAirportSearch } from './airportSearch.ts';

/** A bucket holds its lower bound but not its upper one. */
export const DISTANCE_BUCKETS = {
  all: { label: 'Any distance', minNm: 0, maxNm: Number.POSITIVE_INFINITY },
  short: { label: '< 300 NM', minNm: 0, maxNm: 300 },
  medium: { label: '300–1500 NM', minNm: 300, maxNm: 1500 },
  long: { label: '1500+ NM', minNm: 1500, maxNm: Number.POSITIVE_INFINITY },
};

/** The filters that both boards have. */
export interface RouteFilters {
  distanceFilter: keyof typeof DISTANCE_BUCKETS;
  regionFilter: WorldRegion | 'all';
  /** As typed. */
  airportSearch: string;
}

export const ANY_ROUTE: RouteFilters = { distanceFilter: 'all', regionFilter: 'all', airportSearch: '' };

export function passesRouteFilters(
  { departureIcao, arrivalIcao, distanceNm }: JobTerms,
  { distanceFilter, regionFilter, airportSearch }: RouteFilters,
  airportByIcao: ReadonlyMap<string, Airport>,
): boolean {
  // A job of exactly 300 NM fails `short`, as 300 < 300 is false, and passes `medium`, so
  // neighbouring buckets never share a job.
  const { minNm, maxNm } = DISTANCE_BUCKETS[distanceFilter];
  // Prepared once for both ends, since `matchesAirportSearch` expects a query that is already
  // trimmed and folded.
  const query = searchKey(airportSearch);
  const ends = [departureIcao, arrivalIcao];
  const liesInRegion = (icao: string) => worldRegionForCountry(airportByIcao.get(icao)?.country) === regionFilter;
  return (
    distanceNm >= minNm &&
    distanceNm < maxNm &&
    (regionFilter === 'all' || ends.some(liesInRegion)) &&
    (query === '' || ends.some((icao) => matchesAirportSearch(icao, airportByIcao, query)))
  );
}
