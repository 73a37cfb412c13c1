import type { AircraftType } from './aircraftType.ts';
import { type AircraftFamily, FAMILY_MAP } from './tables/families.ts';

const CODE_TO_FAMILY = new Map(FAMILY_MAP.flatMap((family) => family.codes.map((code) => [code, family] as const)));

export function familyForCode(code: string): AircraftFamily | null {
  return CODE_TO_FAMILY.get(code) ?? null;
}

/** One entry of an aircraft picker. */
export interface AircraftFamilyGroup {
  /** The family's id, or the code of a type that has no family. */
  id: string;
  label: string;
  manufacturerName: string;
  tagline: string | null;
  members: AircraftType[];
  hasVariants: boolean;
}

const alphabetical = new Intl.Collator('en', { sensitivity: 'base' });
const natural = new Intl.Collator('en', { sensitivity: 'base', numeric: true });

/** Groups types for a picker, by maker and then by name. Unlike rating groups, pistons join their families here. */
export function resolveAircraftFamilies(aircraft: readonly AircraftType[]): AircraftFamilyGroup[] {
  const families = FAMILY_MAP.map((family) => familyGroup(family, aircraft)).filter(
    ({ members }) => members.length > 0,
  );
  const loners = aircraft.filter(({ code }) => !CODE_TO_FAMILY.has(code)).map(groupOfOne);
  return [...families, ...loners].sort(
    (a, b) => alphabetical.compare(a.manufacturerName, b.manufacturerName) || natural.compare(a.label, b.label),
  );
}

function familyGroup(family: AircraftFamily, aircraft: readonly AircraftType[]): AircraftFamilyGroup {
  const { id, label, manufacturerName, tagline = null, codes } = family;
  const members = aircraft.filter(({ code }) => codes.includes(code)).sort((a, b) => natural.compare(a.name, b.name));
  return { id, label, manufacturerName, tagline, members, hasVariants: members.length > 1 };
}

function groupOfOne(type: AircraftType): AircraftFamilyGroup {
  return {
    id: type.code,
    label: type.name,
    manufacturerName: type.manufacturer,
    tagline: null,
    members: [type],
    hasVariants: false,
  };
}
