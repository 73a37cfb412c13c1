import { countryName } from '#renderer/format/countries.ts';
import { fold, searchKey } from '#renderer/format/textSearch.ts';
import type { Airport } from '#shared/geo/airport.ts';

const MIN_QUERY_LENGTH = 2;
const MAX_MATCHES = 8;

/** The first airports that hold the text anywhere, in the order given. Null while the text is too short to search. */
export function searchDestinations(airports: readonly Airport[], originIcao: string, text: string): Airport[] | null {
  const query = searchKey(text);
  if (query.length < MIN_QUERY_LENGTH) return null;

  const matches: Airport[] = [];
  for (const airport of airports) {
    const { icao, city, name, country } = airport;
    const searched = fold(`${icao} ${city} ${name} ${country} ${countryName(country)}`);
    if (icao !== originIcao && searched.includes(query)) matches.push(airport);
    if (matches.length === MAX_MATCHES) break;
  }
  return matches;
}
