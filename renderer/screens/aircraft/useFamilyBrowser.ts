/*
 * Keeps the state behind the aircraft page and derives from it the listed families, the family
 * shown and the variant within it. Only the variant code is stored between visits.
 */
import { useMemo, useState } from 'react';
import { z } from 'zod/mini';
import { useDeepLink } from '#renderer/data/navigation.ts';
import { useStoredState } from '#renderer/data/useStoredState.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { type AircraftFamilyGroup, resolveAircraftFamilies } from '#shared/aircraft/families.ts';
import { searchFamilies, selectFamily } from './familySearch.ts';

const STORAGE_KEY = 'aircraft-page:state-v1';
const storedState = z.object({ lastVariantCode: z.nullable(z.string()) });

/** The encyclopaedia's search and selection. It opens on the linked type, else on the one chosen last time. */
export function useFamilyBrowser(types: readonly AircraftType[], linkedCode: string | undefined) {
  const [{ lastVariantCode }, store] = useStoredState(STORAGE_KEY, storedState, { lastVariantCode: null });
  // Read once as the initial value, so picking a variant later does not move the opening code.
  const [openingCode, setOpeningCode] = useState<string | null>(lastVariantCode);
  const [familyId, setFamilyId] = useState<string | null>(null);
  const [search, setSearch] = useState('');
  const [isOpened, setIsOpened] = useState(false);
  const pickVariant = (code: string) => store({ lastVariantCode: code });

  const laterLink = useDeepLink(linkedCode);
  // The first render takes the link it was opened with; after that only what useDeepLink reports
  // counts. The flag is set during render, guarded so that it happens once.
  const link = isOpened ? laterLink : linkedCode;
  if (!isOpened) setIsOpened(true);
  if (link !== undefined) {
    pickVariant(link);
    setOpeningCode(link);
    // A clicked family outranks the opening code in selectFamily, so it must be cleared for the
    // link to show.
    setFamilyId(null);
  }

  const families = useMemo(() => resolveAircraftFamilies(types), [types]);
  const listed = useMemo(() => searchFamilies(families, search), [families, search]);
  const family = selectFamily(families, listed, { familyId, openingCode });
  // The stored code may belong to another family, in which case the first member stands in.
  const variant = family?.members.find(({ code }) => code === lastVariantCode) ?? family?.members[0] ?? null;

  function pickFamily({ id, members: [first] }: AircraftFamilyGroup): void {
    setFamilyId(id);
    if (first) pickVariant(first.code);
  }

  return { families, listed, search, setSearch, family, variant, pickFamily, pickVariant };
}
