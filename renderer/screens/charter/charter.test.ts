/*
 * Tests the charter screens' plain functions without rendering anything: filtering, sorting,
 * paging, stored pins, the trip to a departure, and the choice of an own aircraft. Three made-up
 * airport records and small job builders feed them all. Many cases compare joined one-letter ids,
 * so a single string checks both which jobs were kept and in what order.
 */
import { describe, expect, test } from 'vitest';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { WORLD_TYPES_BY_CODE, worldType } from '#shared/aircraft/testing/worldTypes.ts';
import type { ByoCharterContract } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { pilotTrip } from './accept/pilotTrip.ts';
import { matchesAirportSearch } from './filters/airportSearch.ts';
import { orderJobs } from './list/jobOrder.ts';
import { listPage } from './list/listPage.ts';
import {
  ANY_CHARTER,
  type CharterFilters,
  chainFromIcao,
  charterSortRules,
  filterCharters,
} from './operator/operatorList.ts';
import { loadPinned } from './operator/pinnedJobs.ts';
import { ANY_BYO_JOB, blockTimeForRoute, byoToFlightContract, filterByoJobs, payoutInAircraft } from './own/byoJobs.ts';
import { pickAircraftForBriefing, ratedFleet } from './own/fleetFit.ts';

/**
 * Builds a large, scheduled airport at 0, 0 with blank names; `facts` is spread last and overrides
 * any of it.
 */
function airport(icao: string, facts: Partial<Airport>): Airport {
  const blank = { iata: null, name: '', city: '', country: '', region: null, elevationFt: null };
  return { id: 0, icao, ...blank, latitude: 0, longitude: 0, type: 'large', scheduled: true, ...facts };
}

const LONDON = airport('EGLL', { iata: 'LHR', city: 'London', country: 'GB', latitude: 51.5 });
const NEW_YORK = airport('KJFK', { city: 'New York', country: 'US', latitude: 40.6, longitude: -73.8 });
/**
 * The odd one out: a small airport whose city ends in "lon" and whose name has a hyphen. The
 * search cases and the trip cases both depend on those details.
 */
const STRIP = airport('CAVA', {
  name: 'Aix-Saint Pierre',
  city: 'Avalon',
  country: 'CA',
  type: 'small',
  latitude: 46,
  longitude: -72,
});
const AIRPORTS = [LONDON, NEW_YORK, STRIP];
const airportByIcao = new Map(AIRPORTS.map((each) => [each.icao, each]));

function byoJob(id: string, terms: Partial<ByoCharterContract> = {}): ByoCharterContract {
  const limits = { minLandingRateFpm: 0, maxLandingRateFpm: 600, earlyWindowMin: 10, lateWindowMin: 10 };
  const route = { departureIcao: 'EGLL', arrivalIcao: 'KJFK', distanceNm: 300 };
  return { id, status: 'available', pax: 2, payout: 1000, xpReward: 50, deadlineAt: 0, ...route, ...limits, ...terms };
}

/**
 * Goes through the real conversion from an own-aircraft job, so operator lists are tested on
 * contracts of the proper shape.
 */
const job = (id: string, terms: Partial<ByoCharterContract> = {}, type = 'C172') =>
  byoToFlightContract(byoJob(id, terms), type);
const ids = (jobs: readonly { id: string }[]) => jobs.map(({ id }) => id).join('');

describe('filters', () => {
  // Matches begin at the start of a word: "lon" misses Avalon, while "saint p" is found after the
  // hyphen. "united st" finds KJFK by its country's name though the record holds only US, and the
  // unknown ZZZZ can be found by its code alone.
  test.each([
    ['KJFK', 'york', true],
    ['KJFK', 'united st', true],
    ['EGLL', 'lh', true],
    ['EGLL', 'gb', true],
    ['CAVA', 'lon', false],
    ['CAVA', 'saint p', true],
    ['ZZZZ', 'zz', true],
    ['ZZZZ', 'a', false],
  ])('%s searched for by "%s": %s', (icao, query, found) => {
    expect(matchesAirportSearch(icao, airportByIcao, query)).toBe(found);
  });

  // The distances sit on the boundary: 299 NM is short and 300 NM is already medium.
  const board = [
    job('a', { distanceNm: 299, arrivalIcao: 'ZZZZ' }),
    job('b', { distanceNm: 300 }, 'PC12'),
    job('c', { distanceNm: 1500, departureIcao: 'KJFK', arrivalIcao: 'CAVA' }),
  ];
  const facts = { locationIcao: 'KJFK', hangarCodes: new Set(['C172']), airportByIcao };

  // Search text is trimmed and its case ignored, so blanks filter nothing. Region and airport
  // match either end of a route, while "from here" looks at the departure only. In the last row
  // both a and b leave from Europe, but b needs a PC12, which is not among the hangar codes.
  test.each<[Partial<CharterFilters>, string]>([
    [{ airportSearch: '  ' }, 'abc'],
    [{ airportSearch: ' YORK ' }, 'bc'],
    [{ distanceFilter: 'short' }, 'a'],
    [{ distanceFilter: 'medium' }, 'b'],
    [{ distanceFilter: 'long' }, 'c'],
    [{ regionFilter: 'north_america' }, 'bc'],
    [{ airportIcao: 'KJFK' }, 'bc'],
    [{ fromCurrentLocation: true }, 'c'],
    [{ aircraftCodes: ['PC12'] }, 'b'],
    [{ onlyInSim: true, regionFilter: 'europe' }, 'a'],
  ])('%j keeps %s', (filters, kept) => {
    expect(ids(filterCharters(board, { ...ANY_CHARTER, ...filters }, facts))).toBe(kept);
  });

  test('"from here" hides nothing from a pilot who is nowhere', () => {
    const filters = { ...ANY_CHARTER, fromCurrentLocation: true };
    expect(ids(filterCharters(board, filters, { ...facts, locationIcao: null }))).toBe('abc');
  });
});

describe('the list', () => {
  test('puts pins first and unknown block times last, and keeps the order of ties', () => {
    const rules = charterSortRules(WORLD_TYPES_BY_CODE);
    // Jobs a and b tie at the default payout of 1000, so they stay in board order behind c with
    // 5000. Type GONE has no record and hence no block time, which puts a last in both directions.
    const board = [job('a', {}, 'GONE'), job('b', { distanceNm: 900 }), job('c', { payout: 5000 })];
    expect(ids(orderJobs(board, rules.payout, 'desc'))).toBe('cab');
    expect(ids(orderJobs(board, rules.payout, 'desc', new Set('b')))).toBe('bca');
    expect(ids(orderJobs(board, rules.block, 'asc'))).toBe('cba');
    expect(ids(orderJobs(board, rules.block, 'desc'))).toBe('bca');
  });

  test('falls back to its last page and to the first row of that page', () => {
    // One job more than a full page of 100. Asking for page 5 gives page 1, the last one, and the
    // unknown id "hidden" falls back to its only row.
    const jobs = Array.from({ length: 101 }, (_, index) => ({ id: String(index) }));
    expect(listPage(jobs, 5, 'hidden')).toMatchObject({
      page: 1,
      totalPages: 2,
      rows: [{ id: '100' }],
      selected: { id: '100' },
    });
    // Job 7 is on the first page, yet stays selected while the second is shown.
    expect(listPage(jobs, 1, '7').selected).toEqual({ id: '7' });
    expect(listPage(jobs.slice(1), 1, null)).toMatchObject({ page: 0, totalPages: 1 });
    // An empty list still counts as one page.
    expect(listPage([], 3, '7')).toMatchObject({ page: 0, totalPages: 1, selected: null });
  });

  test('marks the jobs that chain', () => {
    // The route runs EGLL to KJFK to CAVA. Each later job departs where an earlier one arrives and
    // yields that airport; the first departs from EGLL, where neither arrives, and yields null.
    const out = job('a');
    const onward = job('b', { departureIcao: 'KJFK', arrivalIcao: 'CAVA' });
    const last = job('c', { departureIcao: 'CAVA' });
    expect([out, onward, last].map((each) => chainFromIcao(each, onward, out))).toEqual([null, 'KJFK', 'CAVA']);
  });
});

describe('stored pins', () => {
  function storageOf(entries: Record<string, string>) {
    const items = new Map(Object.entries(entries));
    return {
      getItem: (key: string) => items.get(key) ?? null,
      setItem: (key: string, value: string) => void items.set(key, value),
      removeItem: (key: string) => void items.delete(key),
    };
  }

  // Entries that are not strings are dropped one by one, while a value that is not an array, or
  // not valid JSON, reads as no pins at all.
  test.each([
    ['["a",1,"b"]', ['a', 'b']],
    ['{"a":1}', []],
    ['[broken', []],
  ])('%s reads as %j', (stored, pins) => {
    expect([...loadPinned(storageOf({ 'charter:pins:1-50': stored }), '1-50')]).toEqual(pins);
  });

  test('under the older key go to the first career that has none of its own', () => {
    // The order of these reads matters because loading changes the storage. Career 1-50 has its
    // own list, which counts even though it is empty. 1-60 takes over the old pins, 1-70 finds
    // nothing left, and the second read of 1-60 shows that it kept them.
    const storage = storageOf({ 'charter:pins:1': '["old"]', 'charter:pins:1-50': '[]' });
    expect(['1-50', '1-60', '1-70', '1-60'].map((key) => [...loadPinned(storage, key)])).toEqual([
      [],
      ['old'],
      [],
      ['old'],
    ]);
  });
});

describe('the trip to the departure', () => {
  const world = { airports: AIRPORTS, airportByIcao };

  // The same pair of airports is travelled in both directions. CAVA is the location in one row and
  // the departure in the other, and has to be named each time.
  test.each([
    ['CAVA', LONDON],
    ['EGLL', STRIP],
  ])('from %s blames its stop on the end that has no service', (location, departure) => {
    expect(pilotTrip(location, departure, world)?.sentence).toMatch(
      /NM away by way of KJFK, since nothing scheduled serves CAVA\.$/,
    );
  });

  test('is not needed from the departure or from nowhere, and is unpriced from an unknown airport', () => {
    expect([pilotTrip('EGLL', LONDON, world), pilotTrip(null, LONDON, world)]).toEqual([null, null]);
    expect(pilotTrip('ZZZZ', LONDON, world)).toEqual({ cost: 0, sentence: "You're at ZZZZ · EGLL is 0 NM away." });
  });
});

describe('own aircraft', () => {
  const tourer = { ...worldType('C172'), paxMax: 4, rangeNm: 1200 };
  const shuttle = { ...worldType('A320'), paxMax: 180, rangeNm: 500 };
  const unrated = { ...worldType('B738'), paxMax: 189, rangeNm: 3000 };
  const catalogue = [worldType('A380'), tourer, shuttle, unrated];
  // Ids follow the array order: B738 is 0, GONE 1, C172 2 and A320 3. Only 2 and 3 are rated, so
  // choosing 0 below means choosing an aircraft the pilot may not fly.
  const fleet = ['B738', 'GONE', 'C172', 'A320'].map((aircraftCode, id) => ({ id, aircraftCode }) as OwnedAircraft);
  const rated = ratedFleet(fleet, ['C172', 'A320'], new Map(catalogue.map((type) => [type.code, type])));
  // Each rated aircraft fails on one count: the tourer has the range but 4 seats, the shuttle has
  // the seats but only 500 NM.
  const beyondBoth = byoJob('c', { pax: 100, distanceNm: 1000 });

  test('a job is flyable only when one rated aircraft has both the seats and the range', () => {
    // Jobs a and b sit exactly on one aircraft's limits, which shows that both limits are
    // inclusive.
    const board = [byoJob('a', { pax: 4, distanceNm: 1200 }), byoJob('b', { pax: 180, distanceNm: 500 }), beyondBoth];
    expect(ids(filterByoJobs(board, { ...ANY_BYO_JOB, flyableOnly: true }, rated, airportByIcao))).toBe('ab');
  });

  test('a job is briefed in the chosen aircraft, else the first that fits, else the closest type built', () => {
    expect(pickAircraftForBriefing(byoJob('a'), rated, catalogue, 3)).toMatchObject({
      type: shuttle,
      owned: { id: 3 },
    });
    expect(pickAircraftForBriefing(byoJob('a'), rated, catalogue, 0)?.type).toBe(tourer);
    // No rated aircraft fits, so a type comes back without an owned aircraft. It is the B738,
    // although the A380 stands first in the catalogue.
    expect(pickAircraftForBriefing(beyondBoth, rated, catalogue, 3)).toEqual({ type: unrated });
    expect(pickAircraftForBriefing(byoJob('a', { pax: 2000 }), rated, catalogue, null)).toBeNull();
  });

  test('the bonus compares the two rounded payouts', () => {
    const short = byoJob('a', { distanceNm: 50, payout: 500 });
    // From 500 to 550 is a rise of 50, or 10 percent of the listed payout.
    expect(payoutInAircraft(short, worldType('BE58'))).toEqual({ payout: 550, bonusPercent: 10 });
  });

  // Each time is distance over speed plus 24 minutes. For 319 NM at 200 kt that is 95.7 + 24 =
  // 119.7 minutes, rounded to 120 and written "2h" with no minutes. Under an hour the hours are
  // left out, and a speed of 0 gives a dash instead of a division by zero.
  test.each([
    [300, 150, '2h 24m'],
    [319, 200, '2h'],
    [100, 200, '54m'],
    [100, 0, '-'],
  ])('%i NM at %i kt takes %s', (distanceNm, knots, text) => {
    expect(blockTimeForRoute(distanceNm, knots)).toBe(text);
  });
});
