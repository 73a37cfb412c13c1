import { OCEANIC_MIN_NM } from '#shared/balancing/routeRules.ts';
import type { Airport } from './airport.ts';
import { indexByCountry } from './indexByCountry.ts';
import { WORLD_REGION_COUNTRIES } from './tables/worldRegions.ts';

/** Where airports and airlines lie, for the route rules and the region filters. */
export type WorldRegion = keyof typeof WORLD_REGION_COUNTRIES;

export const WORLD_REGIONS = Object.keys(WORLD_REGION_COUNTRIES) as readonly WorldRegion[];

const COUNTRY_REGION = indexByCountry(WORLD_REGION_COUNTRIES);

export function worldRegionForCountry(code: string | null | undefined): WorldRegion | null {
  return COUNTRY_REGION.get(code?.toUpperCase() ?? '') ?? null;
}

const inAmericas = (region: WorldRegion) => region === 'north_america' || region === 'latin_america';

/** An ocean lies between the Americas and every other region, and nowhere else. */
export function crossesOcean(
  dep: Pick<Airport, 'country'>,
  arr: Pick<Airport, 'country'>,
  distanceNm: number,
): boolean {
  if (distanceNm < OCEANIC_MIN_NM) return false;
  const from = worldRegionForCountry(dep.country);
  const to = worldRegionForCountry(arr.country);
  return from !== null && to !== null && inAmericas(from) !== inAmericas(to);
}
