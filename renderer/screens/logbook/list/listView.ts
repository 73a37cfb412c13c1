/*
 * Works out what the logbook list shows, from the flights, the query, the airports and the time,
 * and keeps no state. queryLog filters, searches and sorts, pageOfLog cuts one page from its
 * result, and sortAfterClick gives the next sort for a header click.
 */
import { fold } from '#renderer/format/textSearch.ts';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';

export const FILTERS = [
  { value: 'all', label: 'All' },
  { value: 'month', label: 'This month' },
  { value: 'top', label: 'Top rated' },
] as const;

/**
 * Follows from the options above. A new option also needs its own case in passesFilter, which
 * treats whatever is neither 'month' nor 'all' as top rated.
 */
type LogFilter = (typeof FILTERS)[number]['value'];
export type LogSortKey = 'date' | 'flight' | 'route' | 'aircraft' | 'block' | 'landing' | 'score';

export interface LogSort {
  key: LogSortKey;
  direction: 'asc' | 'desc';
}

const PAGE_SIZE = 20;
const TOP_RATED_FROM = 90;

const FIRST_CLICK_DIR: Record<LogSortKey, LogSort['direction']> = {
  date: 'desc',
  flight: 'asc',
  route: 'asc',
  aircraft: 'asc',
  block: 'desc',
  landing: 'desc',
  score: 'desc',
};

type Entry = FlightLogSummary;
type Airports = ReadonlyMap<string, { city: string | null }>;

const collator = new Intl.Collator();
const byText = (read: (entry: Entry) => string) => (a: Entry, b: Entry) => collator.compare(read(a), read(b));
const byNumber = (read: (entry: Entry) => number) => (a: Entry, b: Entry) => read(a) - read(b);

/**
 * Each column's order is written once, and queryLog flips the sign for descending. Landings
 * compare by magnitude, with an unrecorded rate as the largest: last when ascending, first when
 * descending.
 */
const ASCENDING: Record<LogSortKey, (a: Entry, b: Entry) => number> = {
  date: byNumber((entry) => entry.actualArrivalAt),
  flight: byText((entry) => entry.callsign ?? ''),
  route: byText((entry) => `${entry.departureIcao}-${entry.arrivalIcao}`),
  aircraft: byText((entry) => entry.aircraftCode),
  block: byNumber((entry) => entry.blockMinutes),
  landing: byNumber((entry) => Math.abs(entry.landingRateFpm ?? Number.MAX_SAFE_INTEGER)),
  score: byNumber((entry) => entry.scoreTotal),
};

export function sortAfterClick(sort: LogSort, key: LogSortKey): LogSort {
  if (key !== sort.key) return { key, direction: FIRST_CLICK_DIR[key] };
  return { key, direction: sort.direction === 'asc' ? 'desc' : 'asc' };
}

/**
 * Counts months across years, so March 2026 (24314) differs from March 2025 (24302), which the
 * month alone would not show.
 */
function localMonth(epoch: number): number {
  const date = new Date(epoch);
  return date.getFullYear() * 12 + date.getMonth();
}

function passesFilter(entry: Entry, filter: LogFilter, now: number): boolean {
  if (filter === 'month') return localMonth(entry.actualArrivalAt) === localMonth(now);
  return filter === 'all' || entry.scoreTotal >= TOP_RATED_FROM;
}

function matchesSearch(entry: Entry, tokens: readonly string[], airports: Airports): boolean {
  if (tokens.length === 0) return true;
  const { callsign, departureIcao, arrivalIcao, aircraftCode } = entry;
  const cities = [departureIcao, arrivalIcao].map((icao) => airports.get(icao)?.city);
  // join writes null and undefined as nothing, so a missing callsign or unknown city cannot match
  // "null".
  const text = fold([callsign, departureIcao, arrivalIcao, aircraftCode, ...cities].join(' '));
  return tokens.every((token) => text.includes(token));
}

export interface LogQuery {
  sort: LogSort;
  filter: LogFilter;
  search: string;
}

export const INITIAL_LOG_QUERY: LogQuery = { sort: { key: 'date', direction: 'desc' }, filter: 'all', search: '' };

/** The entries that pass the filter and the search, in order. Of equal ones the later logged comes first. */
export function queryLog(entries: readonly Entry[], query: LogQuery, airports: Airports, now: number): Entry[] {
  const { sort, filter, search } = query;
  // Splitting a blank or padded search leaves empty pieces; dropping them makes a blank search
  // match everything.
  const tokens = fold(search).split(/\s+/).filter(Boolean);
  // The sign leaves the tie-break by id alone, so equal entries keep the same order in both
  // directions.
  const sign = sort.direction === 'asc' ? 1 : -1;
  // filter returns a new array, so sorting in place does not touch the caller's entries.
  return entries
    .filter((entry) => passesFilter(entry, filter, now) && matchesSearch(entry, tokens, airports))
    .sort((a, b) => sign * ASCENDING[sort.key](a, b) || b.id - a.id);
}

/** Pages count from 0; one beyond the end gives the last. */
export function pageOfLog<Row>(all: readonly Row[], requestedPage: number) {
  // At least one page, so that an empty list gives page 0 and not -1.
  const pageCount = Math.max(1, Math.ceil(all.length / PAGE_SIZE));
  const page = Math.min(requestedPage, pageCount - 1);
  const first = page * PAGE_SIZE;
  const rows = all.slice(first, first + PAGE_SIZE);
  return { rows, page, pageCount, summary: `${first + 1}–${first + rows.length} of ${all.length}` };
}
