import type { AircraftByCode } from '#shared/aircraft/aircraftType.ts';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { sumOf } from '#shared/math/sum.ts';
import { computeSalePrice } from './valuation.ts';

/** What the fleet would fetch today. An aircraft of an unknown type cannot be sold, so it adds nothing. */
export function fleetWorth(owned: readonly OwnedAircraft[], aircraftByCode: AircraftByCode): number {
  return owned
    .filter(({ aircraftCode }) => aircraftByCode.has(aircraftCode))
    .reduce((sum, aircraft) => sum + computeSalePrice(aircraft).salePrice, 0);
}

export function paidTotal(owned: readonly OwnedAircraft[]): number {
  return sumOf(owned, ({ purchasePrice }) => purchasePrice);
}
