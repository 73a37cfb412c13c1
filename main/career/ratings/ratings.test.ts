/*
 * Tests the rating shop from listing to verdict, mostly through the same request channels that the
 * application uses. Each test gets a fresh career at level 3, arranges the pilot through the
 * repositories, then plans, files and flies a ride and checks the verdict, the ledger, the
 * licences and the notices sent. The twin piston class stands for a rating that the pilot pays
 * for, and the A320 family for one that an airline may owe or sponsor.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { ratingGroupKey } from '#shared/aircraft/ratingGroups.ts';
import { worldType } from '#shared/aircraft/testing/worldTypes.ts';
import type { ActiveFlight, FoqaTotals, WarningTotals } from '#shared/flights/activeFlight.ts';
import { clamp } from '#shared/math/rounding.ts';
import type { CheckrideAcceptInput, CheckridePlanArgs } from '#shared/ratings/checkridePlan.ts';
import type { LicenseStoreEntry } from '#shared/ratings/licenseStore.ts';
import type { CareerInbox } from '../ports.ts';
import { first, setBalance, setLevel } from '../testing/arrange.ts';
import { CareerHarness } from '../testing/CareerHarness.ts';
import { postCharter, samplePlan } from '../testing/sampleJobs.ts';
import { acceptCheckride } from './acceptCheckride.ts';

const TWIN = 'class:twin_piston';
const A320 = ratingGroupKey(worldType('A320'));
/**
 * Fails on the sink rate, 450 against a limit of 400 fpm, while 1.3 g stays under the 1.6 g limit.
 */
const HARD_LANDING = { touchdown: { fpm: -450, gForce: 1.3 } };

let career: CareerHarness;

// Level 3 is exactly what the twin piston class asks for, so the default ride can be filed without
// more setup.
beforeEach(async () => {
  career = new CareerHarness();
  await career.createPilot();
  setLevel(career, 3);
});

/**
 * Requests the store anew on each call, so changes made through the repositories in between show
 * up.
 */
async function entry(groupKey: string): Promise<LicenseStoreEntry> {
  const { entries } = await career.request('licenses:list-store');
  return first(entries.filter((candidate) => candidate.groupKey === groupKey));
}

const plan = (args: Partial<CheckridePlanArgs> = {}) =>
  career.request('licenses:plan-checkride', { groupKey: TWIN, ...args });

/**
 * Plans first to get a valid aircraft and destination, then lets the input override single fields.
 * A refusal can therefore come from either the plan or the filing.
 */
async function file(input: Partial<CheckrideAcceptInput> = {}): Promise<ActiveFlight> {
  const { groupKey, aircraftCode, arrivalIcao } = await plan({ groupKey: input.groupKey ?? TWIN });
  return career.request('licenses:accept-checkride', {
    groupKey,
    aircraftCode,
    arrivalIcao,
    dropActiveFlight: false,
    ...input,
  });
}

/** A regional-jet pilot who has just joined an airline that flies nothing they are rated on. */
function joinAirlineUnrated(): void {
  // Level 15 clears the level 12 that the A320 group asks for, so the level does not get in the
  // way.
  setLevel(career, 15);
  career.repos.pilot.addLicense(career.pilot.id, 'F28');
  career.repos.pilot.signWithAirline(career.airline('EZY').id, 'EGKK');
}

describe('the store', () => {
  test('locks a group by level, then by tier, then by money', async () => {
    // A function, because the message has to be read again after each change to the pilot.
    const lock = async () => (await entry(A320)).evaluation.lockMessage;
    setLevel(career, 11);
    expect(await lock()).toBe('Unlocks at Level 12.');
    setLevel(career, 12);
    // The level is now met, and this type does not open the tier before the A320's, so the tier
    // lock shows next.
    career.repos.pilot.addLicense(career.pilot.id, 'C25C');
    expect(await lock()).toBe('Unlock the Regional jet tier first.');
    career.repos.pilot.addLicense(career.pilot.id, 'E175');
    expect(await lock()).toBe('Insufficient funds for this type rating.');
    // The balance equals the price, which shows that having exactly enough is enough.
    setBalance(career, 90_000);
    expect((await entry(A320)).evaluation).toMatchObject({ status: 'available', isTierUnlock: true, price: 90_000 });
  });

  test('prices a second family of a tier by its dearest member, and names each operator once', async () => {
    // Holding the B738 means that the tier is already open, so the A320 group costs its dearest
    // member's rating and not the 90,000 of a tier unlock.
    career.repos.pilot.addLicense(career.pilot.id, 'B738');
    const { evaluation, members, operatedBy } = await entry(A320);
    expect(evaluation).toMatchObject({
      isTierUnlock: false,
      price: Math.max(...members.map((type) => type.typeRatingCost)),
    });
    expect(operatedBy.filter(({ icao }) => icao === 'EZY')).toHaveLength(1);
  });

  test('gives the rating that an airline owes for nothing, even in debt, and later ones at its share', async () => {
    joinAirlineUnrated();
    // A negative balance must not lock a rating whose price is 0.
    setBalance(career, -50_000);
    expect((await entry(A320)).evaluation).toMatchObject({
      status: 'available',
      price: 0,
      basePrice: 90_000,
      sponsored: true,
    });

    // Marks the debt as settled, so from here on the airline only shares the cost.
    career.repos.pilot.markAirlineTrainingGranted();
    // A ratio of 0.25 makes 22,500 of the 90,000. The other two are out of range or not a number,
    // so the default ratio applies and gives 9,000.
    for (const [ratio, price] of [
      ['0.25', 22_500],
      ['1.5', 9_000],
      ['abc', 9_000],
    ] as const) {
      career.repos.settings.set('licenses.sponsored_ratio', ratio);
      expect((await entry(A320)).evaluation.price, ratio).toBe(price);
    }
  });
});

describe('planning', () => {
  test('prefers an installed type and lists what the school asks for', async () => {
    // One installed member makes it the proposed aircraft and counts as 1 in the simulator
    // requirement.
    career.repos.hangar.setCodes(['DA42']);
    const { aircraftCode, aircraftOptions, requirements, areas, fee } = await plan();
    expect({ aircraftCode, fee }).toEqual({ aircraftCode: 'DA42', fee: 12_000 });
    expect(requirements.map(({ label, value, met }) => [label, value, met])).toEqual([
      ['Career level', 'L3 / L3', true],
      ['Single piston class', 'Held', true],
      ['Balance', '$25,000 / $12,000', true],
      ['Aircraft in MSFS', `1 of ${aircraftOptions.length}`, true],
    ]);
    // None of these three areas may show up in the briefing for this aircraft.
    expect(areas.filter(({ key }) => ['seatbelt', 'apu', 'flaps'].includes(key))).toEqual([]);

    // Planning still succeeds without the money; the shortfall is only reported as a requirement
    // that is not met.
    setBalance(career, -800);
    expect((await plan()).requirements).toContainEqual({
      key: 'funds',
      label: 'Balance',
      value: '$-800 / $12,000',
      met: false,
    });
  });

  test('offers every destination in the band once before it repeats one', async () => {
    career.repos.pilot.setCurrentLocation('LEMG');
    const offered: string[] = [];
    let next = await plan();
    // Stops at the first repeat. Since each offer joins the exclusions, a repeat means that the
    // planner has run out of new destinations.
    while (!offered.includes(next.arrivalIcao)) {
      // Clamping leaves a number unchanged only if it already lies within 40 to 120, so this is a
      // range check.
      expect(next.distanceNm).toBe(clamp(next.distanceNm, 40, 120));
      offered.push(next.arrivalIcao);
      next = await plan({ excludeIcaos: offered });
    }
    // These three must be among the offers; others may be there too.
    expect(offered).toEqual(expect.arrayContaining(['LEZL', 'LEGR', 'LEJR']));
  });
});

describe('filing', () => {
  test('refuses before it writes anything', async () => {
    const { money } = career.pilot;
    // Each row spoils one field of an otherwise valid filing. EHAM is refused as the departure
    // itself, and EHRD because its distance is outside the band.
    const refusals: [Partial<CheckrideAcceptInput>, string][] = [
      [{ groupKey: 'class:nope' }, 'Unknown rating group: class:nope'],
      [{ groupKey: 'class:single_piston' }, 'You already hold this rating.'],
      [{ groupKey: A320 }, 'Unlocks at Level 12.'],
      [{ aircraftCode: 'C172' }, 'C172 is not covered by the Twin piston class rating rating.'],
      [{ arrivalIcao: 'NOPE' }, 'Unknown airport: NOPE'],
      [{ arrivalIcao: 'EHAM' }, 'A check ride has to go somewhere.'],
      [{ arrivalIcao: 'EHRD' }, 'NM; the Twin piston check is flown over 40 to 120 NM.'],
    ];
    // toThrow looks for the sentence within the message, which lets the EHRD row leave out the
    // distance in front. The second argument of expect names the row that failed.
    for (const [input, sentence] of refusals) await expect(file(input), sentence).rejects.toThrow(sentence);
    expect(career.pilot.money).toBe(money);

    // One dollar short of the 12,000 fee.
    setBalance(career, 11_999);
    await expect(file()).rejects.toThrow('Insufficient funds for this course.');
    career.repos.pilot.setCurrentLocation('SCIP');
    await expect(plan()).rejects.toThrow('No suitable check-ride destination within range of SCIP');
    // After all the refusals there must be neither a flight nor a course.
    expect(career.repos.activeFlight.get()).toBeNull();
    expect((await entry(TWIN)).checkride.enrolled).toBe(false);
  });

  test('keeps an airliner off a runway that is too short for it', async () => {
    // The airline owes this rating, so money cannot be the reason for the refusal.
    joinAirlineUnrated();
    await expect(file({ groupKey: A320, aircraftCode: 'A320', arrivalIcao: 'EGLC' })).rejects.toThrow(
      'EGLC is too short for the',
    );
  });

  test('displaces a flight only with consent, at the price that the plan quoted', async () => {
    // The payout of 8,000 matters below: abandoning the charter after take-off costs 4,000, half
    // of it.
    const contractId = postCharter(career.repos, { payout: 8_000 });
    await career.request('active-flight:accept', { contractId, travelConsent: false });
    expect((await plan()).conflict).toMatchObject({ kind: 'charter-briefing', moneyPenalty: 0, reputationPenalty: 0 });
    await career.takeOff();
    expect((await plan()).conflict).toMatchObject({
      kind: 'charter-in-flight',
      moneyPenalty: 4_000,
      reputationPenalty: 3,
    });

    // Without consent the charter stays, although it has already been quoted a price.
    await expect(file()).rejects.toThrow('There is already an active flight.');
    const flight = await file({ dropActiveFlight: true });
    expect(flight).toMatchObject({
      status: 'briefing',
      checkrideGroupKey: TWIN,
      payout: 0,
      xpReward: 250,
      apuRestricted: false,
    });
    expect(flight.callsign).toMatch(/^CHK\d{3}$/);
    // The penalty and the course fee are both taken, which leaves 9,000, and the reputation drops
    // by 3 from 60.
    expect(career.pilot).toMatchObject({ money: 25_000 - 4_000 - 12_000, reputation: 57 });
    expect(career.told.at(-1)).toBe('checkrideAccepted');
  });

  test('hands a flight that is still in briefing back for nothing', async () => {
    // Accepted but never started, so only the course fee of 12,000 is missing afterwards and the
    // reputation stays at 60.
    await career.request('active-flight:accept', { contractId: postCharter(career.repos), travelConsent: false });
    await file({ dropActiveFlight: true });
    expect(career.pilot).toMatchObject({ money: 25_000 - 12_000, reputation: 60 });
  });

  test('over a started last attempt is a paid re-sit', async () => {
    await file();
    // Two of the three attempts are gone, so the last one is still free to file.
    career.repos.checkrides.burnAttempt(career.pilot.id, TWIN);
    career.repos.checkrides.burnAttempt(career.pilot.id, TWIN);
    expect((await plan()).fee).toBe(0);
    // Once the last attempt is in the air, displacing it uses it up. The plan therefore quotes a
    // re-sit at 4,800, which is 40 percent of 12,000.
    await career.takeOff();
    const { fee, aircraftCode, arrivalIcao } = await plan();
    expect(fee).toBe(4_800);

    // Called directly with a mock, because the harness's inbox records just the name of a notice
    // and this test needs its content.
    const onCheckrideAccepted = vi.fn<CareerInbox['onCheckrideAccepted']>();
    acceptCheckride(
      career.repos,
      { groupKey: TWIN, aircraftCode, arrivalIcao, dropActiveFlight: true },
      { onCheckrideAccepted },
    );
    expect(career.ledger.at(-1)).toMatchObject({
      amount: -4_800,
      description: 'Check-ride re-sit, Twin piston class rating',
    });
    // The re-sit opens a new course, so the count starts again at attempt 1 of 3.
    expect(onCheckrideAccepted.mock.lastCall).toMatchObject([
      { attempt: 1, attemptsTotal: 3, limits: expect.arrayContaining(['Touchdown no harder than 400 fpm and 1.60g']) },
    ]);
  });
});

describe('the verdict', () => {
  // Each part reaches the ride by its own way: flying goes to the harness's flight, the other two
  // into its warning and discipline totals.
  interface Ride {
    flying?: Parameters<CareerHarness['fly']>[0];
    warnings?: Partial<WarningTotals>;
    foqa?: Partial<FoqaTotals>;
  }

  // Each reading stays just inside the value that fails a ride by itself, such as 10 seconds of
  // overspeed against the 11 below. Together with a flight of 200 minutes they pull the total
  // score too low.
  const LATE_AND_BARELY_WITHIN_LIMITS: Ride = {
    flying: { minutes: 200, touchdown: { fpm: -400, gForce: 1.6 } },
    warnings: { overspeedSec: 10, stallSec: 5 },
    foqa: { seatbeltViolationSec: 29, beaconViolationSec: 19, taxiOverspeedSec: 9, apuViolationSec: 19 },
  };

  // Each row breaks one limit and leaves the other readings harmless, so the key names the single
  // expected failure.
  test.each<[string, Ride]>([
    ['arrival', { flying: { landAt: 'EBCI' } }],
    ['landing-g', { flying: { touchdown: { fpm: -150, gForce: 1.61 } } }],
    ['overspeed', { warnings: { overspeedSec: 11 } }],
    ['stall', { warnings: { stallSec: 6 } }],
    ['seatbelt', { foqa: { seatbeltViolationSec: 31 } }],
    ['apu', { foqa: { apuViolationSec: 21 } }],
    ['score', LATE_AND_BARELY_WITHIN_LIMITS],
  ])('fails a ride on %s alone, as it was flown', async (key, { flying, warnings, foqa }) => {
    joinAirlineUnrated();
    await file({ groupKey: A320, aircraftCode: 'A320', arrivalIcao: 'EGKK' });
    // EBCI is the planned alternate, so the arrival row shows that even a proper diversion does
    // not pass the ride.
    await career.request('active-flight:set-simbrief-ofp', samplePlan({ alternateIcao: 'EBCI' }));
    // Changes the totals in place, because the harness's trackers hand out these same objects.
    Object.assign(career.warnings, warnings);
    Object.assign(career.foqa, foqa);
    const { checkride, pilot } = await career.fly(flying);
    // Matching an array also compares its length, so a second failure would break the test.
    expect(checkride?.failures).toMatchObject([{ key }]);
    expect(pilot.licenses).not.toContain('A320');
    expect(career.told).not.toContain('licenseEarned');
  });

  test('comes with a ledger row like that of a charter, which pays nothing', async () => {
    // The ride is logged as a charter with an amount of 0, and that row is the newest in the
    // ledger.
    await file({ arrivalIcao: 'EBBR' });
    await career.fly();
    expect(career.ledger.at(-1)).toMatchObject({ amount: 0, description: 'Completed EHAM → EBBR (charter)' });
  });

  test('on another rating leaves the one that an airline owes still free', async () => {
    joinAirlineUnrated();
    // The ride is for the twin piston class while the airline owes the A320. Passing it must not
    // use up the free rating.
    await file();
    expect((await career.fly()).checkride?.passed).toBe(true);
    expect(career.told).toContain('licenseEarned');
    expect(career.pilot.airlineTrainingGranted).toBe(false);
    expect((await entry(A320)).evaluation.price).toBe(0);
  });

  test("on one more rating of the employer's fleet leaves no training bond and no new roster", async () => {
    // With the B738 the pilot already holds a rating for this fleet, so the airline owes nothing
    // and the A320 is just one more, at a fee of 8,000.
    career.repos.pilot.addLicense(career.pilot.id, 'B738');
    setLevel(career, 15);
    career.repos.pilot.signWithAirline(career.airline('THY').id, 'LTFM');
    await file({ groupKey: A320 });
    expect((await career.fly()).checkride).toMatchObject({ passed: true, feePaid: 8_000 });
    expect(career.pilot.airlineTrainingGranted).toBe(false);
    // No debt was settled, so passCourse leaves out both the training mark and the roster.
    expect(career.repos.airlineSchedule.get()).toBeNull();
  });

  test('spends a course in three failures, for which the pilot needs no more money', async () => {
    // Exactly the price of one course. The first filing takes it all, and the next two are free
    // because the course still has attempts.
    setBalance(career, 12_000);
    for (const attemptsRemaining of [2, 1, 0]) {
      await file();
      const { checkride } = await career.fly(HARD_LANDING);
      expect(checkride).toMatchObject({
        passed: false,
        grantedCodes: [],
        attemptsRemaining,
        feePaid: 12_000,
        retakeFee: 4_800,
      });
    }
    // With the three attempts spent the next filing costs money again, and the balance is 0.
    await expect(file()).rejects.toThrow('Insufficient funds for this course.');
  });

  test('on the rating that an airline owed settles its debt and builds the roster', async () => {
    joinAirlineUnrated();
    // Kept from before the ride, because the pilot is read anew later and the free course must
    // leave this amount unchanged.
    const { money } = career.pilot;
    expect(await file({ groupKey: A320 })).toMatchObject({ apuRestricted: true, flapsRestricted: false });
    const { checkride } = await career.fly();

    expect(checkride).toMatchObject({ passed: true, wasTierUnlock: true, attemptsUsed: 0, feePaid: 0 });
    expect(career.pilot).toMatchObject({ money, airlineTrainingGranted: true });
    // One ride grants the whole family, not just the A320 that was flown.
    expect(career.pilot.licenses).toEqual(expect.arrayContaining(['A319', 'A320', 'A321']));
    expect(career.repos.airlineSchedule.get()?.legs.length).toBeGreaterThan(0);
    // The group is now owned, so sponsorship no longer applies, and the course has been removed.
    expect(await entry(A320)).toMatchObject({
      evaluation: { status: 'owned', sponsored: false },
      checkride: { enrolled: false },
    });
  });
});
