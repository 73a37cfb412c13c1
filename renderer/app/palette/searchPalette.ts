/*
 * Ranks pages, airports, airlines and aircraft against the typed text and returns rows that carry
 * their own navigation target. searchPalette turns the text into one key and hands it to the four
 * scan functions. Those name the fields to match and describe a hit, while the shared scan scores
 * the entries and drops the misses. A bias per source is added to the text score, so a single
 * ascending sort gives the final order.
 */
import { Building2, type LucideIcon, MapPin, Plane } from 'lucide-react';
import { fold, searchKey } from '#renderer/format/textSearch.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { Deeplink } from '#shared/navigation.ts';
import { PAGES } from './pages.ts';

export interface PaletteResult extends Deeplink {
  id: string;
  kind: 'page' | 'airport' | 'airline' | 'aircraft';
  label: string;
  sub: string | null;
  icon: LucideIcon;
  /** Lower is better. */
  score: number;
}

/** The part of the world data that the palette reads. */
export interface Searchable {
  airports: readonly Pick<Airport, 'icao' | 'iata' | 'name' | 'city' | 'country'>[];
  airlines: readonly Pick<Airline, 'id' | 'icao' | 'iata' | 'name' | 'country'>[];
  aircraft: readonly Pick<AircraftType, 'code' | 'name' | 'manufacturer'>[];
}

const MAX_RESULTS = 50;
/**
 * Infinity loses to a real score in Math.min, so one matching field is enough and an entry without
 * one stays at Infinity.
 */
const NO_MATCH = Number.POSITIVE_INFINITY;

// Added to the text score, so that every page ranks above everything in the world data.
const PAGE_BIAS = -1;
/**
 * Text scores run from 0 to 3, so pages end up between -1 and 2 and world entries between 10 and
 * 13. The two ranges must not overlap.
 */
const WORLD_BIAS = 10;

/**
 * Expects a field that is already folded. With the query "york", the field "york" gives 0,
 * "yorkton" 1, "new york" 2 and "newyork" 3.
 */
function scoreField(query: string, field: string): number {
  if (!field.includes(query)) return NO_MATCH;
  if (field === query) return 0;
  if (field.startsWith(query)) return 1;
  return field.split(/\s+/).some((word) => word.startsWith(query)) ? 2 : 3;
}

/**
 * The best field decides, and null or empty fields count as misses. An empty query gives 1 for any
 * entry, so nothing is filtered out and all tie.
 */
function scoreText(query: string, fields: (string | null)[]): number {
  if (query === '') return 1;
  return Math.min(...fields.map((field) => (field ? scoreField(query, fold(field)) : NO_MATCH)));
}

function scan<T>(
  query: string,
  entries: readonly T[],
  fieldsOf: (entry: T) => (string | null)[],
  describe: (entry: T) => Omit<PaletteResult, 'score'>,
  bias = WORLD_BIAS,
): PaletteResult[] {
  // flatMap lets a miss vanish as an empty array, while a hit is added as one row.
  return entries.flatMap((entry) => {
    const score = scoreText(query, fieldsOf(entry));
    return score === NO_MATCH ? [] : { ...describe(entry), score: score + bias };
  });
}

/**
 * The view id is matched as well as the label, so a page can also be found by its id.
 */
function scanPages(query: string): PaletteResult[] {
  return scan(
    query,
    PAGES,
    ({ label, sub, view }) => [label, sub, view],
    (page) => ({ ...page, id: `page:${page.view}`, kind: 'page' }),
    PAGE_BIAS,
  );
}

/**
 * The country appears only next to a city; without a city, the second line is the city value
 * itself.
 */
function scanAirports(query: string, airports: Searchable['airports']): PaletteResult[] {
  return scan(
    query,
    airports,
    ({ icao, iata, name, city }) => [icao, iata, name, city],
    ({ icao, name, city, country }) => ({
      id: `airport:${icao}`,
      kind: 'airport',
      label: `${icao} · ${name}`,
      sub: city && country ? `${city} · ${country}` : city,
      icon: MapPin,
      view: 'airports',
      payload: { selectedAirportIcao: icao },
    }),
  );
}

function scanAirlines(query: string, airlines: Searchable['airlines']): PaletteResult[] {
  return scan(
    query,
    airlines,
    ({ icao, iata, name }) => [icao, iata, name],
    ({ id, icao, name, country }) => ({
      id: `airline:${id}`,
      kind: 'airline',
      label: `${icao} · ${name}`,
      sub: country,
      icon: Building2,
      view: 'airlines',
      payload: { selectedAirlineId: id },
    }),
  );
}

function scanAircraft(query: string, aircraft: Searchable['aircraft']): PaletteResult[] {
  return scan(
    query,
    aircraft,
    ({ code, name, manufacturer }) => [code, name, manufacturer],
    ({ code, name, manufacturer }) => ({
      id: `aircraft:${code}`,
      kind: 'aircraft',
      label: `${code} · ${name}`,
      sub: manufacturer,
      icon: Plane,
      view: 'aircraft',
      payload: { selectedAircraftCode: code },
    }),
  );
}

/** The palette's rows, best first. The world data joins in from the first typed character. */
export function searchPalette(text: string, { airports, airlines, aircraft }: Searchable): PaletteResult[] {
  const query = searchKey(text);
  // Blank text lists the pages in their own order, with no sort and no limit.
  if (query === '') return scanPages(query);
  // The sort is stable, so equal scores keep this order: airports, then airlines, then aircraft.
  // The limit comes after the sort, or many weak airport hits could push out an exact aircraft
  // code.
  return [
    ...scanPages(query),
    ...scanAirports(query, airports),
    ...scanAirlines(query, airlines),
    ...scanAircraft(query, aircraft),
  ]
    .sort((a, b) => a.score - b.score)
    .slice(0, MAX_RESULTS);
}
