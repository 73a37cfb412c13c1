import type { Repositories } from '#main/store/repositories.ts';
import { type AircraftType, indexByCode } from '#shared/aircraft/aircraftType.ts';

/** Every aircraft type by its code, as the rating rules want them. */
export function indexAircraft(repos: Repositories): Map<string, AircraftType> {
  return indexByCode(repos.aircraft.listAll());
}
