import { homeBaseSearch } from '#renderer/ui/airport/homeBaseSearch.ts';
import type { Airport } from '#shared/geo/airport.ts';

export const HOME_BASE_RESULT_CAP = 30;

/** A short list, led by the airport whose code was typed: "AMS" is also in dozens of town names. */
export function homeBaseMatches(airports: readonly Airport[]): (search: string) => Airport[] {
  const find = homeBaseSearch(airports);
  return (search) => {
    const code = search.trim().toUpperCase();
    if (!code) return [];
    const named = airports.filter(({ icao, iata }) => icao === code || iata === code);
    return [...new Set([...named, ...find(search).rows])].slice(0, HOME_BASE_RESULT_CAP);
  };
}
