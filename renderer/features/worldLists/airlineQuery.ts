/*
 * Filters, searches and sorts a list of airlines, and defines the choices that are remembered for
 * it. The option tables serve both as the choices on offer and as the check on stored values:
 * `storedChoice` looks a value up in its table, so the schema gives a usable query even from
 * outdated data. `queryAirlines` then applies the type, the alliance and the search text in turn,
 * and sorts what remains. The search text is a separate argument and is not part of the remembered
 * query.
 */
import { z } from 'zod/mini';
import { countryName } from '#renderer/format/countries.ts';
import { airlineTypeLabels } from '#renderer/format/labels.ts';
import { anyContains, searchKey } from '#renderer/format/textSearch.ts';
import type { ChoiceOption } from '#renderer/ui/form/ChoiceOption.ts';
import type { Airline } from '#shared/airlines/airline.ts';

export type SortKey = 'level' | 'name' | 'size' | 'founding' | 'icao';
export type SortDir = 'asc' | 'desc';

/**
 * `as const` keeps the values literal, so that `storedChoice` infers their union and not plain
 * `string`. Apart from "all", a value must equal an `airlineType` exactly to match anything.
 */
export const TYPE_FILTERS = [
  { value: 'all', label: 'All' },
  { value: 'full_service', label: 'Full' },
  { value: 'low_cost', label: 'LCC' },
  { value: 'ultra_low_cost', label: 'ULCC' },
  { value: 'hybrid', label: 'Hybrid' },
  { value: 'regional', label: 'Regional' },
  { value: 'leisure', label: 'Leisure' },
] as const;

/**
 * "independent" is no alliance in the data: `queryAirlines` puts it in place of a null alliance
 * before comparing. The other values are compared with the airline's alliance as written.
 */
export const ALLIANCE_FILTERS = [
  { value: 'all', label: 'All' },
  { value: 'Star Alliance', label: 'Star' },
  { value: 'SkyTeam', label: 'SkyTeam' },
  { value: 'Oneworld', label: 'Oneworld' },
  { value: 'independent', label: 'Indep.' },
] as const;

export const SORT_OPTIONS: readonly ChoiceOption<SortKey>[] = [
  { value: 'level', label: 'Min level' },
  { value: 'name', label: 'Name' },
  { value: 'size', label: 'Fleet size' },
  { value: 'founding', label: 'Founded' },
  { value: 'icao', label: 'ICAO' },
];

/** The direction that a key takes when it is chosen. */
export const DEFAULT_SORT_DIR: Record<SortKey, SortDir> = {
  level: 'asc',
  name: 'asc',
  size: 'desc',
  founding: 'desc',
  icao: 'asc',
};

export const OPPOSITE_DIR: Record<SortDir, SortDir> = { asc: 'desc', desc: 'asc' };

/** Reads a stored choice. One that its table does not hold takes the default. */
export function storedChoice<Value extends string>(options: readonly ChoiceOption<Value>[], fallback: NoInfer<Value>) {
  // Accepts anything, undefined included, so that a bad value reaches the lookup and takes the
  // fallback; a stricter input would fail the parse of the whole query.
  return z.pipe(
    z.optional(z.unknown()),
    z.transform((stored) => options.find(({ value }) => value === stored)?.value ?? fallback),
  );
}

/** What both lists of airlines remember between visits. */
export const airlineQuerySchema = z.object({
  typeFilter: storedChoice(TYPE_FILTERS, 'all'),
  allianceFilter: storedChoice(ALLIANCE_FILTERS, 'all'),
  sortKey: storedChoice(SORT_OPTIONS, 'level'),
  sortDir: z.catch(z.enum(['asc', 'desc']), 'asc'),
});

/**
 * The type after parsing, in which each field has a value.
 */
export type AirlineQuery = z.infer<typeof airlineQuerySchema>;

const byName = (a: Airline, b: Airline) => a.name.localeCompare(b.name);
/**
 * An unknown year counts as later than any real one, so it comes last in ascending order. Two
 * unknown years subtract to 0 and leave the order to the name.
 */
const founded = ({ foundingYear }: Airline) => foundingYear ?? Number.MAX_SAFE_INTEGER;

/**
 * Each comparator is written for ascending order; `queryAirlines` flips the sign for descending. A
 * difference of 0 is falsy, so `||` goes on to the name: two airlines of level 3 are listed
 * alphabetically.
 */
const ASCENDING: Record<SortKey, (a: Airline, b: Airline) => number> = {
  level: (a, b) => a.minPilotLevel - b.minPilotLevel || byName(a, b),
  name: byName,
  size: (a, b) => a.size - b.size || byName(a, b),
  founding: (a, b) => founded(a) - founded(b) || byName(a, b),
  icao: (a, b) => a.icao.localeCompare(b.icao),
};

function compareAirlines(a: Airline, b: Airline, key: SortKey): number {
  return ASCENDING[key](a, b);
}

/**
 * The country goes in as code and name together, so a search can hit either. The type goes in by
 * its label, so rewording `airlineTypeLabels` also changes what a search finds.
 */
function searchTexts({ name, icao, iata, country, airlineType }: Airline) {
  return [name, icao, iata, `${country} ${countryName(country)}`, airlineTypeLabels[airlineType]];
}

/** A filtered, sorted copy. Descending order reverses the tie-break by name too. */
export function queryAirlines(airlines: readonly Airline[], query: AirlineQuery, search: string): Airline[] {
  const { typeFilter, allianceFilter, sortKey, sortDir } = query;
  // Prepared once for the whole list, not again for each airline.
  const key = searchKey(search);
  const sign = sortDir === 'asc' ? 1 : -1;
  // The filters return new arrays, so the sort, which works in place, never reorders the caller's
  // list.
  return airlines
    .filter(({ airlineType }) => typeFilter === 'all' || typeFilter === airlineType)
    .filter(({ alliance }) => allianceFilter === 'all' || allianceFilter === (alliance ?? 'independent'))
    .filter((airline) => anyContains(searchTexts(airline), key))
    .sort((a, b) => sign * compareAirlines(a, b, sortKey));
}
