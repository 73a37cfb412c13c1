/*
 * Checks the pure helpers behind the fleet screens: price comparison, countdown, maker groups,
 * ferry search and sale figures. Each test calls them directly with small made-up aircraft,
 * listings or airports, and no component is rendered.
 */
import { expect, it } from 'vitest';
import { formatCurrency } from '#renderer/format/numbers.ts';
import type { OwnedAircraft, UsedAircraftListing } from '#shared/aircraft/ownedAircraft.ts';
import { WORLD_TYPES_BY_CODE, worldType } from '#shared/aircraft/testing/worldTypes.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { fleetWorth } from '#shared/market/fleetWorth.ts';
import { HOUR_MS, MINUTE_MS } from '#shared/math/durations.ts';
import { formatRelative } from './market/countdown.ts';
import { groupByManufacturer, initiallyOpenMakers } from './market/makerGroups.ts';
import { amountAgainstNew, percentAgainstNew } from './market/offer.ts';
import { hoursPerYear, saleLedger } from './owned/airframeFigures.ts';
import { searchDestinations } from './owned/destinationSearch.ts';

/**
 * Bought this moment at age 0 with no hours, so that age adds no wear and a test sees just the
 * change it passes in. The cast hides the fields left out, so a helper that starts reading one of
 * them gets undefined here.
 */
function boughtNew(changes: Partial<OwnedAircraft> = {}): OwnedAircraft {
  const airframe = { aircraftCode: 'C172', purchasePrice: 100_000, purchasedAt: Date.now(), ageYearsAtPurchase: 0 };
  return { ...airframe, totalHours: 0, hoursAtPurchase: 0, ...changes } as OwnedAircraft;
}

// 87,500 is 12.5% below new and must round away from zero to 13. 100,200 is 0.2% above, which
// rounds to 0 but keeps its plus sign.
it.each([
  [75_000, '-25%', '-$25,000'],
  [87_500, '-13%', '-$12,500'],
  [104_000, '+4%', '+$4,000'],
  [100_200, '+0%', '+$200'],
])('gives an asking price of %i a single sign against 100,000 new', (listPrice, percent, amount) => {
  const offer = {
    aircraft: { ...worldType('C172'), purchasePrice: 100_000 },
    listing: { listPrice } as UsedAircraftListing,
  };
  expect([percentAgainstNew(offer), amountAgainstNew(offer, formatCurrency)]).toEqual([percent, amount]);
});

it('counts down to the next batch in its two largest units', () => {
  // Seconds are dropped, not rounded up, so 59 of them read "in 0m"; "now" is for zero.
  expect([0, 59_000, 90 * MINUTE_MS, 25 * HOUR_MS].map(formatRelative)).toEqual([
    'now',
    'in 0m',
    'in 1h 30m',
    'in 1d 1h',
  ]);
});

it('orders the showroom by maker and model number, and opens the rated makers or else the first', () => {
  // Code and name are the same here, so the set of rated codes below can be written with model
  // names.
  const model = (manufacturer: string, name: string) => ({ ...worldType('C172'), code: name, manufacturer, name });
  const groups = groupByManufacturer([model('Zenith', 'Model 100'), model('Zenith', 'Model 90'), model('Acme', 'One')]);

  // Plain text order would put "Model 100" before "Model 90".
  expect(groups.map(({ types }) => types.map(({ name }) => name))).toEqual([['One'], ['Model 90', 'Model 100']]);
  expect([...initiallyOpenMakers(groups, new Set(['Model 90']))]).toEqual(['Zenith']);
  expect([...initiallyOpenMakers(groups, new Set())]).toEqual(['Acme']);
});

it('finds at most eight ferry destinations, never the origin', () => {
  const airports = [...'ABCDEFGHIJ'].map(
    (letter) => ({ icao: `EHA${letter}`, city: '', name: 'Field', country: 'NL' }) as Airport,
  );
  const found = (text: string) =>
    searchDestinations(airports, 'EHAB', text)
      ?.map(({ icao }) => icao.at(-1))
      .join('');

  // The country matches all ten airports; B is the origin and J falls past the limit of eight.
  // Searching for the origin finds an empty list, while one letter after trimming is too short to
  // search at all.
  expect([' NETHERLANDS ', 'ehab', ' e '].map(found)).toEqual(['ACDEFGHI', '', undefined]);
});

it('leads from the price paid down to the sale price, and values no unknown type', () => {
  // 100,000 less 8,000 wear leaves 92,000; the dealer's tenth is 9,200, which leaves 82,800, or
  // 83% rounded.
  expect(saleLedger(boughtNew({ totalHours: 1000 }))).toMatchObject({
    wearAmount: 8000,
    dealerCut: 9200,
    salePrice: 82_800,
    retainedPercent: 83,
  });
  // A price of 0 would otherwise mean dividing by zero.
  expect(saleLedger(boughtNew({ purchasePrice: 0 })).retainedPercent).toBe(100);
  expect(fleetWorth([boughtNew(), boughtNew({ aircraftCode: 'NONE' })], WORLD_TYPES_BY_CODE)).toBe(90_000);
  // 6,000 hours over 12.5 years is 480 a year; 0.05 years is too short a time for a meaningful
  // rate.
  expect([hoursPerYear(6000, 12.5), hoursPerYear(3, 0.05)]).toEqual([480, null]);
});
