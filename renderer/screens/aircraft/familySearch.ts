import { anyContains, searchKey } from '#renderer/format/textSearch.ts';
import type { AircraftFamilyGroup } from '#shared/aircraft/families.ts';

export function searchFamilies(families: readonly AircraftFamilyGroup[], text: string): AircraftFamilyGroup[] {
  const query = searchKey(text);
  return families.filter(({ label, manufacturerName, members }) =>
    anyContains(
      [label, manufacturerName, ...members.flatMap(({ code, name, manufacturer }) => [code, name, manufacturer])],
      query,
    ),
  );
}

interface FamilyChoice {
  /** The family that the player clicked. */
  familyId: string | null;
  /** The type that the page was opened on. */
  openingCode: string | null;
}

/** A chosen family stays on show while the search hides it; without one, the detail follows the search. */
export function selectFamily(
  families: readonly AircraftFamilyGroup[],
  listed: readonly AircraftFamilyGroup[],
  { familyId, openingCode }: FamilyChoice,
): AircraftFamilyGroup | null {
  const chosen = families.find(({ id, members }) =>
    familyId === null ? members.some(({ code }) => code === openingCode) : id === familyId,
  );
  return chosen ?? listed[0] ?? families[0] ?? null;
}
