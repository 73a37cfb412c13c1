import { indexByCountry } from '#shared/geo/indexByCountry.ts';
import { STAFF_REGION_COUNTRIES } from './tables/staffRegions.ts';

/** Callers index this list by a hash, so a new order would recast the staff of existing careers. */
export const STAFF_REGIONS = ['europe', 'north-america', 'south-america', 'asia', 'africa', 'oceania'] as const;

/** Where the people of a career come from. It is cut differently from the world regions of the route rules. */
export type StaffRegion = (typeof STAFF_REGIONS)[number];

const DEFAULT_STAFF_REGION: StaffRegion = 'europe';

const COUNTRY_REGION = indexByCountry<StaffRegion>(STAFF_REGION_COUNTRIES);

export function staffRegionForCountry(code: string | null | undefined): StaffRegion {
  return COUNTRY_REGION.get(code?.toUpperCase() ?? '') ?? DEFAULT_STAFF_REGION;
}
