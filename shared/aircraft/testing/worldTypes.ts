import { aircraftSeeds } from '../aircraftSeeds.ts';
import { type AircraftByCode, type AircraftType, indexByCode } from '../aircraftType.ts';

/** The shipped types as a career database lists them: by minimum level, then code. */
export const WORLD_TYPES: readonly AircraftType[] = aircraftSeeds
  .map((seed, index) => ({ id: index + 1, ...seed }))
  .sort((a, b) => a.minPilotLevel - b.minPilotLevel || (a.code < b.code ? -1 : 1));

export const WORLD_TYPES_BY_CODE: AircraftByCode = indexByCode(WORLD_TYPES);

export function worldType(code: string): AircraftType {
  const type = WORLD_TYPES_BY_CODE.get(code);
  if (!type) throw new Error(`No aircraft type ${code}`);
  return type;
}
