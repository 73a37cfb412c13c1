import { aircraftSeeds } from '../aircraftSeeds.ts';
import type { AircraftType } from '../aircraftType.ts';

/** The shipped types as a career database lists them: by minimum level, then code. */
export const WORLD_TYPES: readonly AircraftType[] = aircraftSeeds
  .map((seed, index) => ({ id: index + 1, ...seed }))
  .sort((a, b) => a.minPilotLevel - b.minPilotLevel || (a.code < b.code ? -1 : 1));

export const WORLD_TYPES_BY_CODE: ReadonlyMap<string, AircraftType> = new Map(
  WORLD_TYPES.map((type) => [type.code, type]),
);

export function worldType(code: string): AircraftType {
  const type = WORLD_TYPES_BY_CODE.get(code);
  if (!type) throw new Error(`No aircraft type ${code}`);
  return type;
}
