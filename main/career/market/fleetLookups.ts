/*
 * Looks up an aircraft type by code or an owned aircraft by id, and throws a readable message when
 * the store has none, so callers can continue without a null check.
 */
import type { Repositories } from '#main/store/repositories.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';

export function requireAircraftType(repos: Repositories, code: string): AircraftType {
  const type = repos.aircraft.findByCode(code);
  if (!type) throw new Error(`Unknown aircraft: ${code}`);
  return type;
}

export function requireOwnedAircraft(repos: Repositories, ownedId: number): OwnedAircraft {
  const owned = repos.pilotAircraft.findById(ownedId);
  if (!owned) throw new Error('That aircraft is no longer in your fleet.');
  return owned;
}
