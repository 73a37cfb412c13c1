import type { AircraftFamilyGroup } from '#shared/aircraft/families.ts';

/** A new set with `codes` put in or taken out. */
export function withCodes(held: ReadonlySet<string>, codes: readonly string[], included: boolean): Set<string> {
  return new Set(included ? [...held, ...codes] : [...held].filter((code) => !codes.includes(code)));
}

/** Keeps the types in whose code, name, family or maker every word of the search occurs. */
export function searchFamilies(families: readonly AircraftFamilyGroup[], search: string): AircraftFamilyGroup[] {
  const words = search.toLowerCase().split(/\s+/);
  return families.flatMap((family) => {
    const members = family.members.filter(({ code, name }) => {
      const text = `${family.manufacturerName} ${family.label} ${name} ${code}`.toLowerCase();
      return words.every((word) => text.includes(word));
    });
    return members.length > 0 ? [{ ...family, members }] : [];
  });
}
