import type { AircraftType } from './aircraftType.ts';
import { codeForDesignator } from './designators.ts';
import { familyForCode } from './families.ts';

export interface AircraftMatchResult {
  verdict: 'match' | 'mismatch' | 'unknown';
  /** The type that the verdict is about. */
  sawCode: string | null;
}

type NamedType = Pick<AircraftType, 'code' | 'name' | 'manufacturer'>;

/** Anything shorter turns up in titles by accident. */
const MIN_TOKEN_LENGTH = 4;

/** How the simulators' titles name the types whose code and name they leave out. */
const TITLE_NAMES: Readonly<Record<string, readonly string[]>> = {
  B739: ['737-900'],
  BE36: ['Bonanza G36'],
  BE58: ['Baron G58'],
  C172: ['Cessna Skyhawk'],
  C208: ['Grand Caravan', 'Black Square Caravan'],
  C25C: ['Cessna CJ4'],
  C700: ['Cessna Longitude'],
  E175: ['E75L', 'E75S'],
  PC6: ['Pilatus PC-6'],
  SF50: ['Vision Jet'],
};

/** Names of whole families, for titles that name no type more closely. */
const FAMILY_NAMES: Readonly<Record<string, readonly string[]>> = {
  B350: ['Beechcraft King Air'],
  BE36: ['Beechcraft Bonanza'],
};

/** No simulator has this one, only the aircraft that it is a variant of. The two are rated apart. */
const FLOWN_AS: Readonly<Record<string, string>> = { A35KULR: 'A35K' };

/** Whether the simulator's aircraft is the filed type or one of its family. A known ICAO code outranks the title. */
export function aircraftMatch(
  title: string | null,
  filed: NamedType | null,
  catalogue: readonly NamedType[],
  icaoCode: string | null = null,
): AircraftMatchResult {
  const seen = filed && (typeByCode(icaoCode, catalogue) ?? typeByTitle(title, [filed, ...catalogue]));
  if (!filed || !seen) return { verdict: 'unknown', sawCode: null };
  return { verdict: sameAircraftFamily(filed.code, seen.code) ? 'match' : 'mismatch', sawCode: seen.code };
}

function sameAircraftFamily(code: string, otherCode: string): boolean {
  if (code === otherCode || FLOWN_AS[code] === otherCode) return true;
  const family = familyForCode(code);
  return family !== null && family.id === familyForCode(otherCode)?.id;
}

function typeByCode(icaoCode: string | null, types: readonly NamedType[]): NamedType | undefined {
  const code = icaoCode && codeForDesignator(icaoCode);
  return types.find((type) => type.code === code);
}

function typeByTitle(title: string | null, types: readonly NamedType[]): NamedType | undefined {
  const text = normalise(title ?? '');
  const named = (tokensOf: (type: NamedType) => string[]) =>
    types.find((type) => tokensOf(type).some((token) => text.includes(token)));
  return named(tokensFor) ?? named(({ code }) => (FAMILY_NAMES[code] ?? []).map(normalise));
}

function tokensFor({ code, name, manufacturer }: NamedType): string[] {
  const model = name.toUpperCase().startsWith(manufacturer.toUpperCase()) ? name.slice(manufacturer.length) : name;
  const ownCode = codeForDesignator(code) === code ? code : '';
  return [ownCode, name, model, ...(TITLE_NAMES[code] ?? [])]
    .map(normalise)
    .filter((token) => token.length >= MIN_TOKEN_LENGTH);
}

function normalise(text: string): string {
  return text.toUpperCase().replace(/[^A-Z0-9]/g, '');
}
