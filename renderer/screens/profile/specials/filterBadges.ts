/*
 * Narrows the stamp collection by earned state and by search text; a badge has to pass both tests
 * and the order is kept.
 */
import { anyContains, searchKey } from '#renderer/format/textSearch.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { SpecialCharterBadge } from './badges.ts';

export const STAMP_FILTERS = [
  { value: 'all', label: 'All' },
  { value: 'stamped', label: 'Stamped' },
  { value: 'outstanding', label: 'Outstanding' },
] as const;

/**
 * Derived from the options above, so a new value there widens this type, but the comparison in
 * filterBadges has to learn it too.
 */
export type StampFilter = (typeof STAMP_FILTERS)[number]['value'];

export function filterBadges(
  badges: readonly SpecialCharterBadge[],
  filter: StampFilter,
  search: string,
  airportByIcao: ReadonlyMap<string, Pick<Airport, 'city'>>,
): SpecialCharterBadge[] {
  // Prepared once for all badges. Cities are searched as well as codes, and an unknown airport
  // contributes undefined to the list.
  const query = searchKey(search);
  return badges
    .filter(({ earned }) => filter === 'all' || filter === (earned ? 'stamped' : 'outstanding'))
    .filter(({ route: { title, client, depIcao, arrIcao } }) =>
      anyContains(
        [title, client, depIcao, arrIcao, airportByIcao.get(depIcao)?.city, airportByIcao.get(arrIcao)?.city],
        query,
      ),
    );
}
