/*
 * Finds the few airports to offer for a typed text, scanning the list only until enough are found.
 */
import { anyContains, searchKey } from '#renderer/format/textSearch.ts';
import type { Airport } from '#shared/geo/airport.ts';

const MAX_RESULTS = 7;
const MIN_QUERY_LENGTH = 2;

/** The first matches in the order of the list, unranked. */
export function suggestAirports(airports: readonly Airport[], query: string): Airport[] {
  const key = searchKey(query);
  if (key.length < MIN_QUERY_LENGTH) return [];
  const found: Airport[] = [];
  for (const airport of airports) {
    const { icao, iata, city, name } = airport;
    // An ICAO code matches by its start, an IATA code only as a whole: "eh" finds EHAA, but "am"
    // does not find AMS by its code.
    if (icao.toLowerCase().startsWith(key) || iata?.toLowerCase() === key || anyContains([city, name], key)) {
      found.push(airport);
    }
    if (found.length === MAX_RESULTS) break;
  }
  return found;
}
