/*
 * Sells, ferries and renames aircraft that the player already owns. Selling and ferrying finish
 * their lookups and checks before they open a commit scope, so a refusal there changes nothing,
 * and they read the pilot again afterwards to answer with the new balance. Renaming involves
 * neither money nor a pilot; it normalises each given value and writes it only if it differs from
 * the stored one.
 */
import { commitScope } from '#main/store/commitScope.ts';
import { recordMoneyChange } from '#main/store/ledger.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { computeFerryCost } from '#shared/flights/ferry.ts';
import { normaliseName, normaliseRegistration } from '#shared/market/aircraftNaming.ts';
import type {
  AircraftFerryResult,
  AircraftRenameResult,
  AircraftSale,
  FerryAircraftInput,
  RenameAircraftInput,
} from '#shared/market/aircraftShop.ts';
import { computeSalePrice } from '#shared/market/valuation.ts';
import { canAfford } from '#shared/pilot/funds.ts';
import { recordAircraftFerry } from '../flights/aircraftFerry.ts';
import { NO_PILOT_YET, requirePilot } from '../pilot/currentPilot.ts';
import { requireAircraftType, requireOwnedAircraft } from './fleetLookups.ts';
import { assertRegistrationUsable } from './registrations.ts';

export function sellAircraft(repos: Repositories, ownedId: number): AircraftSale {
  // Called only for its refusal. The pilot it returns would be out of date after the sale, so the
  // result reads it anew.
  requirePilot(repos, NO_PILOT_YET);
  const owned = requireOwnedAircraft(repos, ownedId);
  const { aircraftCode, registration } = owned;
  const type = requireAircraftType(repos, aircraftCode);
  // Priced from the record read above, because the row is gone once the scope has run.
  const { salePrice } = computeSalePrice(owned);
  commitScope(() => {
    repos.pilotAircraft.deleteById(ownedId);
    // The next purchase may be given the same id, and completing the flight would then move and age that aircraft.
    repos.activeFlight.clearOwnedAircraft(ownedId);
    recordMoneyChange(repos, {
      amount: salePrice,
      category: 'aircraft_sell',
      description: `Sold ${type.name} (${registration})`,
    });
  });
  return { pilot: requirePilot(repos), salePrice, aircraftCode, registration };
}

export function ferryAircraft(
  repos: Repositories,
  { ownedId, destinationIcao }: FerryAircraftInput,
): AircraftFerryResult {
  const pilot = requirePilot(repos, NO_PILOT_YET);
  const { aircraftCode, registration, locationIcao } = requireOwnedAircraft(repos, ownedId);
  const type = requireAircraftType(repos, aircraftCode);
  // Refused before any price is worked out, so a ferry to the same airport cannot cost anything.
  if (destinationIcao === locationIcao) throw new Error('Aircraft is already parked at that airport.');
  const origin = repos.airports.findByIcao(locationIcao);
  if (!origin) throw new Error(`Origin airport ${locationIcao} not found.`);
  const destination = repos.airports.findByIcao(destinationIcao);
  if (!destination) throw new Error(`Destination airport ${destinationIcao} not found.`);
  // The trip starts where the aircraft is parked; the pilot's own location plays no part in the
  // price.
  const { cost, distanceNm } = computeFerryCost(type, origin, destination);
  if (!canAfford(pilot, cost)) throw new Error('Insufficient funds for this ferry transport.');

  commitScope(() =>
    recordAircraftFerry(repos, {
      ownedId,
      registration,
      fromIcao: origin.icao,
      toIcao: destination.icao,
      cost,
      distanceNm,
    }),
  );
  // Both rows are read again, since the copies loaded above predate the ferry.
  return { pilot: requirePilot(repos), owned: requireOwnedAircraft(repos, ownedId), cost, distanceNm };
}

export function renameAircraft(repos: Repositories, ownedId: number, input: RenameAircraftInput): AircraftRenameResult {
  const owned = requireOwnedAircraft(repos, ownedId);
  // An absent field is left alone, while a given one is normalised and checked even when it is
  // empty.
  if (input.registration !== undefined) {
    const registration = normaliseRegistration(input.registration);
    // With `ownedId` passed along, resending the aircraft's current registration is not taken for
    // a duplicate.
    assertRegistrationUsable(repos, registration, ownedId);
    if (registration !== owned.registration) repos.pilotAircraft.updateRegistration(ownedId, registration);
  }
  if (input.name !== undefined) {
    const name = normaliseName(input.name);
    if (name !== owned.name) repos.pilotAircraft.updateName(ownedId, name);
  }
  return { owned: requireOwnedAircraft(repos, ownedId) };
}
