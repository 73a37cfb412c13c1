/*
 * Decides which airports the directory lists and in what order, and holds the choices for its size
 * and region filters.
 */
import { inRegion, type RegionFilter, regionFilters } from '#renderer/features/worldLists/regionFilter.ts';
import { anyContains, searchKey } from '#renderer/format/textSearch.ts';
import type { Airport } from '#shared/geo/airport.ts';

/**
 * Applied after sorting, so the cut drops the lowest ranked matches.
 */
const LIST_CAP = 40;

export const SIZE_FILTERS = [
  { value: 'all', label: 'ALL' },
  { value: 'large', label: 'LRG' },
  { value: 'medium', label: 'MED' },
  { value: 'small', label: 'SML' },
] as const;

export const REGION_FILTERS = regionFilters('All regions');

export interface DirectoryQuery {
  search: string;
  size: (typeof SIZE_FILTERS)[number]['value'];
  region: RegionFilter;
}

/** 0 for a large airport with scheduled service, 2 for one that is neither. */
function rank({ scheduled, type }: Airport): number {
  // A large airport without scheduled service and a small one with it both get 1, so the ICAO code
  // decides between them.
  return (scheduled ? 0 : 1) + (type === 'large' ? 0 : 1);
}

/** With nothing asked for, the list holds only the major airports. */
export function listAirports(airports: readonly Airport[], { search, size, region }: DirectoryQuery): Airport[] {
  const key = searchKey(search);
  // Tests the key and not the raw text, so a search of mere spaces still counts as nothing asked
  // for.
  const isNarrowed = key !== '' || size !== 'all' || region !== 'all';
  // `filter` returns a new array, which matters because `sort` works in place and must not reorder
  // the caller's list.
  return airports
    .filter((airport) => isNarrowed || rank(airport) === 0)
    .filter(({ type, country }) => (size === 'all' || type === size) && inRegion(country, region))
    .filter(({ icao, iata, city, name }) => anyContains([icao, iata, city, name], key))
    .sort((a, b) => rank(a) - rank(b) || a.icao.localeCompare(b.icao))
    .slice(0, LIST_CAP);
}
