/*
 * Offers the world regions as filter choices and tests a country against the chosen one. "all" is
 * an extra value beside the real regions, and `inRegion` lets it pass before looking the country
 * up.
 */
import { REGION_LABELS } from '#renderer/format/labels.ts';
import type { ChoiceOption } from '#renderer/ui/form/ChoiceOption.ts';
import { type WorldRegion, worldRegionForCountry } from '#shared/geo/worldRegion.ts';

export type RegionFilter = WorldRegion | 'all';

/**
 * Sets the order of the choices. The compiler does not notice a region missing here, so a new
 * `WorldRegion` must be added by hand.
 */
const REGIONS: readonly WorldRegion[] = [
  'europe',
  'north_america',
  'latin_america',
  'asia_pacific',
  'middle_east',
  'africa',
];

export function regionFilters(allLabel: string): ChoiceOption<RegionFilter>[] {
  return [{ value: 'all', label: allLabel }, ...REGIONS.map((value) => ({ value, label: REGION_LABELS[value] }))];
}

/** A country without a world region passes only "all". */
export function inRegion(country: string, filter: RegionFilter): boolean {
  return filter === 'all' || worldRegionForCountry(country) === filter;
}
