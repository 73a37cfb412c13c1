import { countryName } from '#renderer/format/countries.ts';
import { anyContains, searchKey } from '#renderer/format/textSearch.ts';
import type { Airport } from '#shared/geo/airport.ts';

const MAX_RESULTS = 200;

const cityOrder = new Intl.Collator();

/** By city. Without a search: the airports with scheduled service that are not hubs. With one: any airport. */
export function otherAirports(airports: readonly Airport[], hubIcaos: readonly string[], search: string) {
  const key = searchKey(search);
  const matches = airports.filter(({ icao, iata, city, name, country, scheduled }) =>
    key === ''
      ? scheduled && !hubIcaos.includes(icao)
      : anyContains([city, `${country} ${countryName(country)}`, icao, iata, name], key),
  );
  return {
    rows: matches.sort((a, b) => cityOrder.compare(a.city, b.city)).slice(0, MAX_RESULTS),
    total: matches.length,
  };
}
