import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { computeSalePrice } from '#shared/market/valuation.ts';
import { clamp } from '#shared/math/rounding.ts';

/** Under about 18 days an average would only magnify the first flights. */
const MIN_AGE_FOR_AVERAGE_YEARS = 0.05;

export function hoursPerYear(totalHours: number, ageYears: number): number | null {
  return ageYears > MIN_AGE_FOR_AVERAGE_YEARS ? Math.round(totalHours / ageYears) : null;
}

/** The sale estimate with the figures that lead from the price paid down to it. */
export function saleLedger(owned: OwnedAircraft) {
  const estimate = computeSalePrice(owned);
  return {
    ...estimate,
    wearAmount: Math.round(owned.purchasePrice * estimate.wearFraction),
    retainedPercent: clamp(Math.round((estimate.salePrice / Math.max(1, owned.purchasePrice)) * 100), 0, 100),
  };
}
