import { countryName } from '#renderer/format/countries.ts';
import type { Airport } from '#shared/geo/airport.ts';

const MAX_RESULTS = 300;

/** Sorts the airports by city and lower-cases their names once, and gives the search that every keystroke runs. */
export function homeBaseSearch(airports: readonly Airport[]): (search: string) => { rows: Airport[]; summary: string } {
  const { compare } = new Intl.Collator();
  const entries = airports
    .toSorted((a, b) => compare(a.city, b.city))
    .map((airport) => {
      const { city, country, icao, iata, name } = airport;
      // No query holds a line break, so none can match across two fields.
      const text = [city, `${country} ${countryName(country)}`, icao, iata, name].join('\n').toLowerCase();
      return { airport, text };
    });

  return (search) => {
    const query = search.trim().toLowerCase();
    const found = entries.filter(({ airport, text }) => (query ? text.includes(query) : airport.scheduled));
    const rows = found.slice(0, MAX_RESULTS).map(({ airport }) => airport);
    const capped = found.length > MAX_RESULTS;
    const summary = query
      ? `${rows.length} of ${found.length} matches${capped ? ' · refine search' : ''}`
      : `${found.length} airports with scheduled service${capped ? ` (showing first ${MAX_RESULTS})` : ''}`;
    return { rows, summary };
  };
}
