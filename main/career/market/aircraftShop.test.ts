/*
 * Tests the aircraft shop through its requests: the used market, buying, refusals, renaming, and
 * selling during a flight. Each test starts with a new pilot and a million in the bank, and lowers
 * the balance itself where money should run short. Tests that depend on time or chance set the
 * system time or seed the random numbers, so that exact values can be compared.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { findManufacturer } from '#shared/aircraft/manufacturers.ts';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { worldType } from '#shared/aircraft/testing/worldTypes.ts';
import { tierForAircraft } from '#shared/aircraft/tiers.ts';
import { USED_GRADE_BANDS } from '#shared/balancing/market.ts';
import type { BuyNewAircraftInput, RenameAircraftInput } from '#shared/market/aircraftShop.ts';
import { DAY_MS, HOUR_MS } from '#shared/math/durations.ts';
import { clamp } from '#shared/math/rounding.ts';
import { first, setBalance } from '../testing/arrange.ts';
import { CareerHarness } from '../testing/CareerHarness.ts';
import { postByoCharter } from '../testing/sampleJobs.ts';
import { seedRandom } from '../testing/seedRandom.ts';
import { setUsedMarketDemand } from './usedDemand.ts';

let career: CareerHarness;

beforeEach(async () => {
  career = new CareerHarness();
  await career.createPilot();
  setBalance(career, 1_000_000);
});

/**
 * This read is not passive: it restocks the market when that is empty or stale.
 */
const listings = async () => (await career.request('aircraft-shop:list')).used;

async function buyNew(input: Partial<BuyNewAircraftInput> = {}): Promise<OwnedAircraft> {
  // The spread comes last, so a test can replace the default C172.
  return (await career.request('aircraft-shop:buy-new', { aircraftCode: 'C172', ...input })).owned;
}

describe('the used market', () => {
  test('offers rated types at the price of their grade, and turns over after twelve hours', async () => {
    const shop = await career.request('aircraft-shop:list');
    // A new career has no listings yet, so this first read is what creates the eight.
    expect(shop.used).toHaveLength(8);
    for (const { aircraftCode, conditionGrade, ageYears, listPrice } of shop.used) {
      const { ageMin, ageMax, discountMin, discountMax } = USED_GRADE_BANDS[conditionGrade];
      // The share taken off the new price: a listing at 60,000 for a type that costs 100,000 new
      // gives 0.4.
      const discount = 1 - listPrice / worldType(aircraftCode).purchasePrice;
      // The new pilot is rated for this tier alone, so other types must not be offered.
      expect(tierForAircraft(worldType(aircraftCode))).toBe('single_piston');
      // Comparing a value with its own clamped self is a range check: it holds when the age lies
      // within the grade's band.
      expect(ageYears).toBe(clamp(ageYears, ageMin, ageMax));
      // The same range check with a tolerance of 0.00005, so that a list price in rounded money
      // may miss the edge of the band by a hair.
      expect(discount).toBeCloseTo(clamp(discount, discountMin, discountMax), 4);
    }

    const staleAt = Date.now() + 12 * HOUR_MS;
    expect(shop.nextRefreshAt).toBe(staleAt);
    // One millisecond before the limit the same listings must come back; at the limit itself they
    // must be replaced.
    vi.setSystemTime(staleAt - 1);
    expect(await listings()).toEqual(shop.used);
    vi.setSystemTime(staleAt);
    expect(await listings()).toMatchObject(Array(8).fill({ generatedAt: staleAt }));
  });

  test('follows a demand shift, by a quarter at most, for as long as it lasts', async () => {
    const cheapest = async () => {
      // The same seed before each refresh draws the same batch, so a difference in price can come
      // from demand alone.
      seedRandom(5);
      return first((await career.request('aircraft-shop:refresh-used')).used).listPrice;
    };
    const usual = await cheapest();
    // Asks for 40 percent, but the ratio below must be 1.25, which proves the cap.
    setUsedMarketDemand(career.repos, 40, DAY_MS, Date.now());
    expect((await cheapest()) / usual).toBeCloseTo(1.25, 3);
    // Exactly one day later the shift has already ended, so its end is exclusive.
    vi.setSystemTime(Date.now() + DAY_MS);
    expect(await cheapest()).toBe(usual);
    // The closing brace is missing, so the stored text is not valid JSON. It must count as no
    // shift instead of breaking the market.
    career.repos.settings.set('market.used_demand', '{"pct":"20"');
    expect(await cheapest()).toBe(usual);
  });
});

describe('buying', () => {
  test('new takes the last dollar and delivers at the factory', async () => {
    const type = worldType('C172');
    // The balance equals the price, so the purchase must pass and leave 0.
    setBalance(career, type.purchasePrice);
    // The registration comes back trimmed and in capitals. The name is cut to 40 characters, x
    // plus 39 planes; each plane takes two UTF-16 units, so cutting by string length would keep
    // fewer of them.
    expect(await buyNew({ registration: ' ph-ada ', name: `x${'🛩'.repeat(60)}` })).toMatchObject({
      registration: 'PH-ADA',
      name: `x${'🛩'.repeat(39)}`,
      condition: 'new',
      totalHours: 0,
      locationIcao: findManufacturer(type.manufacturer)?.deliveryIcao,
    });
    expect(career.ledger.at(-1)).toMatchObject({ description: `Bought new ${type.name} (PH-ADA)`, balanceAfter: 0 });
    // The order matters: the bought aircraft is reported before the general event.
    expect(career.told.slice(-2)).toEqual(['aircraftBought', 'aircraftPurchased']);
  });

  test('used takes the listing off the market, with its own registration unless the fleet has that', async () => {
    const kept = first(await listings());
    // A blank registration counts as none given, so the listing's own is used.
    const { owned } = await career.request('aircraft-shop:buy-used', { listingId: kept.id, registration: '' });
    expect(owned).toMatchObject({
      registration: kept.registration,
      locationIcao: kept.locationIcao,
      purchasePrice: kept.listPrice,
      hoursAtPurchase: kept.totalHours,
    });
    await expect(career.request('aircraft-shop:buy-used', { listingId: kept.id })).rejects.toThrow(
      'This listing is no longer available.',
    );

    const clashing = first(await listings());
    // Puts the listing's registration into the fleet first. Since the purchase below does not ask
    // for one, the clash must lead to another registration and not to a refusal.
    await buyNew({ registration: clashing.registration });
    const second = await career.request('aircraft-shop:buy-used', { listingId: clashing.id });
    expect(second.owned.registration).not.toBe(clashing.registration);
  });
});

test('a refusal leaves money and fleet as they were', async () => {
  await buyNew({ registration: 'N2' });
  const { id, locationIcao } = await buyNew({ registration: 'N1' });
  const ferry = (destinationIcao: string) => career.request('aircraft-shop:ferry', { ownedId: id, destinationIcao });
  // A valid name goes along with the bad registration, so a rename that was only half refused
  // would show up as "Lost" in the final comparison.
  const rename = (registration: string) => career.request('aircraft-shop:rename', id, { registration, name: 'Lost' });
  const before = await career.request('aircraft-shop:list');
  const refusals: [() => Promise<unknown>, string][] = [
    [() => buyNew({ aircraftCode: 'NOPE' }), 'Unknown aircraft: NOPE'],
    [() => buyNew({ aircraftCode: 'BE76' }), 'You need the type rating for this aircraft before you can buy one.'],
    [() => buyNew({ registration: 'N 1' }), 'Registration must be 2–10 characters'],
    [() => buyNew({ registration: 'n1' }), 'Another aircraft in your fleet already uses that registration.'],
    [() => rename('N2'), 'Another aircraft in your fleet already uses that registration.'],
    [() => rename('N1234567890'), 'Registration must be 2–10 characters'],
    [() => ferry(locationIcao), 'Aircraft is already parked at that airport.'],
    [() => ferry('NOPE'), 'Destination airport NOPE not found.'],
    [() => career.request('aircraft-shop:sell', 99), 'That aircraft is no longer in your fleet.'],
  ];
  // Runs the attempts one after another, and the sentence doubles as the message that tells which
  // one failed.
  for (const [attempt, sentence] of refusals) await expect(attempt(), sentence).rejects.toThrow(sentence);
  // Compares the whole shop answer, which covers the pilot's money, the fleet and the listings.
  expect(await career.request('aircraft-shop:list')).toEqual(before);

  // These refusals stand apart because changing the balance would upset the comparison above.
  setBalance(career, 1_000);
  await expect(buyNew()).rejects.toThrow('Insufficient funds for this aircraft.');
  await expect(career.request('aircraft-shop:buy-used', { listingId: first(before.used).id })).rejects.toThrow(
    'Insufficient funds for this aircraft.',
  );
  await expect(ferry('EHAM')).rejects.toThrow('Insufficient funds for this ferry transport.');
});

test('renaming changes only what was sent, and a blank name clears it', async () => {
  const { id } = await buyNew({ registration: 'N1', name: 'Old Faithful' });
  const rename = async (input: RenameAircraftInput) => (await career.request('aircraft-shop:rename', id, input)).owned;
  // An aircraft's own registration, sent again in small letters, must not count as a clash with
  // itself.
  expect(await rename({ registration: 'n1' })).toMatchObject({ registration: 'N1', name: 'Old Faithful' });
  expect(await rename({ registration: 'g-abcd' })).toMatchObject({ registration: 'G-ABCD', name: 'Old Faithful' });
  expect(await rename({ name: '  ' })).toMatchObject({ registration: 'G-ABCD', name: null });
});

test('completing a flight whose aircraft was sold leaves the next purchase alone', async () => {
  const spare = await buyNew();
  const flown = await buyNew();
  await career.request('active-flight:accept-byo', {
    contractId: postByoCharter(career.repos),
    ownedAircraftId: flown.id,
    callsign: 'VLA1',
    flightNumber: 'VLA1',
    registration: flown.registration,
    pilotTravelConsent: false,
    aircraftFerryConsent: true,
  });
  // Read after accepting, so that costs of the accepted flight do not blur the sale's amount.
  const { money } = career.pilot;
  await career.request('aircraft-shop:sell', spare.id);
  expect(career.pilot.money, 'the dealer keeps a tenth').toBe(money + spare.purchasePrice * 0.9);
  // Selling the spare must not cut the flight's link to the aircraft that is flying.
  expect(career.repos.activeFlight.get()?.ownedAircraftId).toBe(flown.id);
  await career.request('aircraft-shop:sell', flown.id);
  // New purchases could receive the ids of the two sold aircraft. If the flight still pointed at
  // its old id, completing it would change one of these.
  const next = [await buyNew(), await buyNew()];

  await career.fly();
  expect(next.map(({ id }) => career.repos.pilotAircraft.findById(id))).toEqual(next);
});
