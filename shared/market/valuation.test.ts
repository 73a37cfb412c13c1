/*
 * Pins the resale arithmetic of computeSalePrice with exact prices for an aircraft bought for one
 * million at time zero. Each row changes a few fields and passes its age in years as the current
 * time, so no result depends on the real clock.
 */
import { expect, test } from 'vitest';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { ONE_YEAR_MS } from '#shared/math/durations.ts';
import { computeSalePrice } from './valuation.ts';

/**
 * Purchase at time 0 makes `now` equal to the time owned; `changes` is spread last so that a row
 * can override it.
 */
const bought = (changes: Partial<OwnedAircraft>): OwnedAircraft => ({
  id: 1,
  aircraftCode: 'C172',
  registration: 'N1',
  name: null,
  condition: 'new',
  purchasedAt: 0,
  purchasePrice: 1_000_000,
  ageYearsAtPurchase: 0,
  totalHours: 0,
  hoursAtPurchase: 0,
  locationIcao: 'KICT',
  ...changes,
});

// The first row loses only the dealer's tenth: 1,000,000 less 100,000. At the hours cap 585,000 is
// 65% of that 900,000, so 35% is the most that flying can take off.
test.each([
  ['on the day of purchase', {}, 0, 900_000, 'excellent'],
  ['with the clock set back', {}, -2, 900_000, 'excellent'],
  ['after three years and 500 hours', { totalHours: 500 }, 3, 816_000, 'excellent'],
  ['with the hours wear at its cap', { totalHours: 10_000 }, 0, 585_000, 'excellent'],
  [
    'without the hours it came with',
    { ageYearsAtPurchase: 15, totalHours: 9000, hoursAtPurchase: 9000 },
    0,
    900_000,
    'fair',
  ],
  ['on the step at five years', {}, 5, 750_000, 'good'],
  ['past the last band', { ageYearsAtPurchase: 35 }, 10, 900_000, 'high_time'],
  ['for no less than 1', { purchasePrice: 0 }, 0, 1, 'excellent'],
])('an aircraft sells %s', (_, changes, years, salePrice, conditionGrade) => {
  expect(computeSalePrice(bought(changes), years * ONE_YEAR_MS)).toMatchObject({ salePrice, conditionGrade });
});
