import { fold, searchKey } from '#renderer/format/textSearch.ts';
import { homeBaseSearch } from '#renderer/ui/airport/homeBaseSearch.ts';
import type { Airport } from '#shared/geo/airport.ts';

export const HOME_BASE_RESULT_CAP = 30;

/** Any other kind of field is smaller still. */
const SMALLEST_FIRST: readonly Airport['type'][] = ['small', 'medium', 'large'];

/** 0 for the airport whose code was typed, since "AMS" is also in dozens of town names; then the town of that name. */
function closeness({ icao, iata, city }: Airport, key: string): number {
  if (fold(icao) === key || fold(iata ?? '') === key) return 0;
  return fold(city).startsWith(key) ? 1 : 2;
}

/** A short list: the closest matches first, and among those the biggest airports. */
export function homeBaseMatches(airports: readonly Airport[]): (search: string) => Airport[] {
  const find = homeBaseSearch(airports);
  return (search) => {
    const key = searchKey(search);
    if (!key) return [];
    return find(search)
      .found.map((airport) => ({ airport, rank: closeness(airport, key), size: SMALLEST_FIRST.indexOf(airport.type) }))
      .sort((a, b) => a.rank - b.rank || b.size - a.size)
      .slice(0, HOME_BASE_RESULT_CAP)
      .map(({ airport }) => airport);
  };
}
