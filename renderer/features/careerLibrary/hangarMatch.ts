import type { AircraftCategory } from '#shared/aircraft/aircraftType.ts';
import { familyForCode } from '#shared/aircraft/families.ts';

export type HangarMatch = { kind: 'installed' } | { kind: 'family'; standIn: string } | { kind: 'missing' };

/** The player's hangar, and what is known of aircraft types so far. */
export interface HangarLookup {
  installed: ReadonlySet<string>;
  aircraftName: (code: string) => string;
  categoryOf: (code: string) => AircraftCategory | undefined;
}

/** A type that is not installed can be flown with an installed one of the same family and category. */
export function hangarMatch(code: string, { installed, categoryOf }: HangarLookup): HangarMatch {
  if (installed.has(code)) return { kind: 'installed' };
  const standIn = familyForCode(code)?.codes.find(
    (other) => installed.has(other) && categoryOf(other) === categoryOf(code),
  );
  return standIn ? { kind: 'family', standIn } : { kind: 'missing' };
}
