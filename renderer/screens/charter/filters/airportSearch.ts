import { countryName } from '#renderer/format/countries.ts';
import { fold } from '#renderer/format/textSearch.ts';
import type { Airport } from '#shared/geo/airport.ts';

const WORD_BREAKS = [' ', '-', '/'];

/** `query` is folded, and may run on across later words. */
function anyWordStartsWith(field: string, query: string): boolean {
  const text = fold(field);
  return text.startsWith(query) || WORD_BREAKS.some((mark) => text.includes(mark + query));
}

/** `query` is trimmed and folded. An unknown airport matches by its code alone. */
export function matchesAirportSearch(
  icao: string,
  airportByIcao: ReadonlyMap<string, Airport>,
  query: string,
): boolean {
  if (icao.toLowerCase().startsWith(query)) return true;
  const airport = airportByIcao.get(icao);
  if (!airport) return false;
  return (
    [airport.iata, airport.country].some((code) => code?.toLowerCase().startsWith(query)) ||
    [airport.city, airport.name, countryName(airport.country)].some((field) => anyWordStartsWith(field, query))
  );
}
