import type { Repositories } from '#main/store/repositories.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';

/** Every aircraft type by its code, as the rating rules want them. */
export function indexAircraft(repos: Repositories): Map<string, AircraftType> {
  return new Map(repos.aircraft.listAll().map((type) => [type.code, type]));
}
