import { countryName } from '#renderer/format/countries.ts';
import { fold, searchKey } from '#renderer/format/textSearch.ts';
import type { Airport } from '#shared/geo/airport.ts';

const MAX_RESULTS = 300;

interface HomeBaseResults {
  found: Airport[];
  /** As many of them as a list shows. */
  rows: Airport[];
  summary: string;
}

/** Sorts the airports by city and folds their names once, and gives the search that every keystroke runs. */
export function homeBaseSearch(airports: readonly Airport[]): (search: string) => HomeBaseResults {
  const { compare } = new Intl.Collator();
  const entries = airports
    .toSorted((a, b) => compare(a.city, b.city))
    .map((airport) => {
      const { city, country, icao, iata, name } = airport;
      // No query holds a line break, so none can match across two fields.
      const text = fold([city, `${country} ${countryName(country)}`, icao, iata, name].join('\n'));
      return { airport, text };
    });

  return (search) => {
    const query = searchKey(search);
    const found = entries
      .filter(({ airport, text }) => (query ? text.includes(query) : airport.scheduled))
      .map(({ airport }) => airport);
    const rows = found.slice(0, MAX_RESULTS);
    const capped = found.length > MAX_RESULTS;
    const summary = query
      ? `${rows.length} of ${found.length} matches${capped ? ' · refine search' : ''}`
      : `${found.length} airports with scheduled service${capped ? ` (showing first ${MAX_RESULTS})` : ''}`;
    return { found, rows, summary };
  };
}
