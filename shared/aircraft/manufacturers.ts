import { findAircraftReference } from './reference.ts';
import { MANUFACTURERS, type Manufacturer } from './tables/manufacturers.ts';
import { FAMILY_PRODUCTION, type FamilyProduction } from './tables/production.ts';
import { MANUFACTURER_WORKFORCE, type ManufacturerWorkforce } from './tables/workforce.ts';

const BY_NAME = new Map(MANUFACTURERS.map((maker) => [maker.name, maker]));

/** By the exact `manufacturer` of an aircraft type. */
export function findManufacturer(name: string): Manufacturer | null {
  return BY_NAME.get(name) ?? null;
}

export function findManufacturerWorkforce(manufacturer: string): ManufacturerWorkforce | null {
  return MANUFACTURER_WORKFORCE.get(manufacturer) ?? null;
}

/** Goes by the type's production family, which may span makers: the Boeing 717 counts with the DC-9. */
export function findFamilyProduction(code: string): FamilyProduction | null {
  const reference = findAircraftReference(code);
  return (reference && FAMILY_PRODUCTION[reference.familyKey]) ?? null;
}
