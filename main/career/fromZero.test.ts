/*
 * Plays one career through the harness's requests: charters up to level 3, a twin checkride, more
 * charters up to 90,000, then buying, ferrying, flying and selling a used aircraft. The single
 * test calls the helpers in that order, and each one builds on the state the earlier ones left
 * behind. They share `career`, and nearly every request passes through `step`, which checks the
 * ledger once the request has finished.
 */
import { beforeEach, expect, test } from 'vitest';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { worldType } from '#shared/aircraft/testing/worldTypes.ts';
import { charterIdentity } from '#shared/flights/charterIdentity.ts';
import type { ByoCharterContract } from '#shared/flights/flightContract.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { first } from './testing/arrange.ts';
import { CareerHarness } from './testing/CareerHarness.ts';

const TWIN = 'class:twin_piston';

let career: CareerHarness;

beforeEach(() => {
  career = new CareerHarness();
});

/** Every step of the career must leave the ledger adding up to the balance. */
async function step<T>(action: Promise<T>): Promise<T> {
  // The request is already under way when it is passed in, so it has to be awaited before the
  // check. A rejected request skips the check and fails the test by itself.
  const result = await action;
  career.expectLedgerToBalance();
  return result;
}

async function flyBestPaidCharter(): Promise<void> {
  const { contracts } = await step(career.request('contracts:list-charter'));
  // Jobs that leave from where the pilot stands are preferred. If there are none the whole list is
  // used, and the accept below sends travel consent for that case.
  const here = contracts.filter((job) => job.departureIcao === career.pilot.currentLocationIcao);
  // `toSorted` works on a copy, highest payout first: 800, 1250 and 900 become 1250, 900, 800, so
  // 1250 is taken.
  const job = first((here.length > 0 ? here : contracts).toSorted((a, b) => b.payout - a.payout));
  await step(career.request('active-flight:accept', { contractId: job.id, travelConsent: true }));
  await step(career.fly());
}

async function flyChartersUntil(reached: (pilot: Pilot) => boolean): Promise<void> {
  // The goal is tested before each flight, on a pilot read anew, so a goal that is already met
  // flies nothing.
  for (let flights = 0; !reached(career.pilot); flights++) {
    // Turns a goal that is never reached into a failed assertion instead of an endless loop: 200
    // flights may be flown, and the next round fails here.
    expect(flights, 'charters flown towards one goal').toBeLessThan(200);
    await flyBestPaidCharter();
  }
}

async function earnTwinRating(): Promise<void> {
  // The plan chooses the aircraft and the arrival airport, and both go back unchanged when the
  // checkride is accepted.
  const { aircraftCode, arrivalIcao } = await step(career.request('licenses:plan-checkride', { groupKey: TWIN }));
  await step(
    career.request('licenses:accept-checkride', { groupKey: TWIN, aircraftCode, arrivalIcao, dropActiveFlight: false }),
  );
  // Flying the accepted flight is the exam itself, so the verdict arrives with the flight's
  // completion.
  const { checkride } = await step(career.fly());
  expect(checkride).toMatchObject({ passed: true, wasTierUnlock: true });
  expect(career.pilot.licenses).toContain(aircraftCode);
}

/** Refreshes the used market until it offers a four-seater for half of what the pilot has. */
async function buyBargain(): Promise<OwnedAircraft> {
  for (let visit = 0; visit < 50; visit++) {
    const { used, pilot } = await step(career.request('aircraft-shop:refresh-used'));
    // With 90,000 in hand the limit is 45,000, which leaves at least half of the money for the
    // ferry that follows. Four seats widen the choice of charters in `ferryAndFly`.
    const bargain = used.find(
      ({ listPrice, aircraftCode }) => listPrice <= pilot.money / 2 && worldType(aircraftCode).paxMax >= 4,
    );
    if (bargain) return (await step(career.request('aircraft-shop:buy-used', { listingId: bargain.id }))).owned;
  }
  throw new Error('The used market never offered anything affordable.');
}

async function ferryAndFly(owned: OwnedAircraft): Promise<ByoCharterContract> {
  const { paxMax, rangeNm } = worldType(owned.aircraftCode);
  const { contracts } = await step(career.request('contracts:list-byo-charter'));
  // A job at the aircraft's own airport would break the next step, because a ferry to the place
  // where it is already parked is refused.
  const elsewhere = contracts.filter(({ departureIcao }) => departureIcao !== owned.locationIcao);
  // The job must also fit the aircraft's seats and range.
  const job = first(elsewhere.filter(({ pax, distanceNm }) => pax <= paxMax && distanceNm <= rangeNm));
  await step(career.request('aircraft-shop:ferry', { ownedId: owned.id, destinationIcao: job.departureIcao }));
  await step(
    career.request('active-flight:accept-byo', {
      ...charterIdentity(job.id, career.airport(job.departureIcao).country),
      contractId: job.id,
      ownedAircraftId: owned.id,
      pilotTravelConsent: true,
      aircraftFerryConsent: false,
    }),
  );
  // These 120 minutes are the two hours that the test later expects on top of the aircraft's
  // total.
  await step(career.fly({ minutes: 120 }));
  return job;
}

test('a career from zero earns its way to a twin rating and an aircraft of its own', async () => {
  await step(career.createPilot());
  await flyChartersUntil(({ level }) => level >= 3);
  await earnTwinRating();
  await flyChartersUntil(({ money }) => money >= 90_000);

  const beforePurchase = career.pilot.money;
  const owned = await buyBargain();
  expect(career.pilot.money).toBe(beforePurchase - owned.purchasePrice);
  const job = await ferryAndFly(owned);
  // Matching against an array also checks its length, so this proves that the fleet holds exactly
  // one aircraft, parked where the job ended.
  expect((await career.request('aircraft-shop:list')).owned).toMatchObject([
    { locationIcao: job.arrivalIcao, totalHours: owned.totalHours + 2 },
  ]);

  const beforeSale = career.pilot.money;
  const { salePrice } = await step(career.request('aircraft-shop:sell', owned.id));
  // Two digits of precision allow a difference of just under 0.005, so the sale must bring about
  // nine tenths of the purchase price even after the flight.
  expect(salePrice / owned.purchasePrice).toBeCloseTo(0.9, 2);
  expect(career.pilot.money).toBe(beforeSale + salePrice);
  expect((await career.request('aircraft-shop:list')).owned).toEqual([]);
  // `arrayContaining` ignores order and extra entries: each category must occur at least once.
  expect(career.ledger.map(({ category }) => category)).toEqual(
    expect.arrayContaining(['flight_payout', 'license_buy', 'aircraft_buy', 'ferry', 'aircraft_sell']),
  );
  expect(career.repos.careerEvent.listForPilot(career.pilot.id).map(({ title }) => title)).toEqual(
    expect.arrayContaining(['Unlocked Twin piston tier', 'Type rating: Twin piston class rating']),
  );
});
