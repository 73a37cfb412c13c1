/*
 * Decides which careers the library list shows. A career must pass the category, then the hangar
 * check if that is switched on, and then contain every word of the query. The careers that remain
 * keep the order they came in.
 */
import { fold } from '#renderer/format/textSearch.ts';
import type { CatalogEntry } from '#shared/careers/careerLibrary.ts';
import { type HangarLookup, hangarMatch } from './hangarMatch.ts';

export interface LibraryFilter {
  query: string;
  /** A `LibraryCategory`, or "all". */
  category: string;
  flyableOnly: boolean;
}

export const NO_FILTER: LibraryFilter = { query: '', category: 'all', flyableOnly: false };

/**
 * The spaces keep a search term, which holds none itself, from matching across two fields.
 */
function searchText(career: CatalogEntry, { aircraftName }: HangarLookup): string {
  const { pilot, title, tagline, rank, employer, homeBaseIcao, next, aircraft } = career;
  return [
    pilot.name,
    title,
    tagline,
    rank,
    employer?.name,
    employer?.icao,
    homeBaseIcao,
    next.from,
    next.to,
    next.flightNumber,
    ...aircraft,
    ...aircraft.map(aircraftName),
  ].join(' ');
}

export function inCategory(career: CatalogEntry, category: string): boolean {
  return category === 'all' || career.category === category;
}

export function filterCareers<Entry extends CatalogEntry>(
  careers: readonly Entry[],
  filter: LibraryFilter,
  hangar: HangarLookup,
): Entry[] {
  // Query and career text are both folded, so they compare in the same form. A blank query yields
  // no terms, and `every` on an empty list is true, so nothing is dropped. "captain 737" gives two
  // terms, which may match in different fields and in either order.
  const terms = fold(filter.query).match(/\S+/g) ?? [];
  return careers.filter((career) => {
    if (!inCategory(career, filter.category)) return false;
    if (filter.flyableOnly && hangarMatch(career.next.aircraft, hangar).kind === 'missing') return false;
    const text = fold(searchText(career, hangar));
    return terms.every((term) => text.includes(term));
  });
}
