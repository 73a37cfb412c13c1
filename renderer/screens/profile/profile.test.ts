/*
 * Checks the calculations behind the profile screen: licence numbers, career statistics, special
 * charters and what a new level brings. The cases call plain functions and render no component.
 * Most flights are copies of one base flight with a few fields changed, so each case spells out
 * only the values it depends on.
 */
import { describe, expect, it } from 'vitest';
import { formatCurrency } from '#renderer/format/numbers.ts';
import { worldType } from '#shared/aircraft/testing/worldTypes.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { airlinesHiringBetween, nextMilestoneAfter, ratingsUnlockedBetween } from './levelUp/unlocks.ts';
import { licenceClassForLevel, licenceNumbers } from './licence.ts';
import { topRoutes, topTypeHours } from './record/logbookStats.ts';
import { statTiles } from './record/statTiles.ts';
import { buildSpecialCharterBadges, summariseProgress } from './specials/badges.ts';
import { filterBadges } from './specials/filterBadges.ts';

const FLIGHT = {
  id: 1,
  contractId: null,
  departureIcao: 'EHAM',
  arrivalIcao: 'EGJJ',
  aircraftCode: 'C172',
  blockMinutes: 60,
  scoreTotal: 80,
  landingRateFpm: null,
  payout: 1000,
  scheduledArrivalAt: null,
  actualArrivalAt: 0,
};
/**
 * The same route in both directions. The statistics below count it as two flights but one unique
 * route.
 */
const OUT_AND_BACK = [FLIGHT, { ...FLIGHT, departureIcao: 'EGJJ', arrivalIcao: 'EHAM' }];

it('prints the licence of a pilot with and without a country and an airline', () => {
  const pilot = { id: 7, name: 'Sam Rivers', nationality: 'NL' };
  expect(licenceNumbers(pilot, 'KLM')).toEqual({
    licenceNo: 'VL-NL-000007',
    contractRef: 'CTR-KLM-0007',
    mrz: { line1: 'P<NLRIVERS<<SAM'.padEnd(44, '<'), line2: 'VLNL000007NL'.padEnd(44, '<') },
  });
  // toMatchObject leaves the machine-readable lines out of this comparison. They are checked in
  // full above.
  expect(licenceNumbers({ ...pilot, nationality: null }, null)).toMatchObject({
    licenceNo: 'VL-INT-000007',
    contractRef: '-',
  });
  // The levels sit on either side of each threshold: 5, 10 and 20.
  expect([4, 5, 9, 10, 19, 20].map(licenceClassForLevel).join(' ')).toBe('STUDENT PPL(A) PPL(A) CPL(A) CPL(A) ATPL(A)');
});

describe('the career statistics', () => {
  it('count fifteen minutes late as on time, and take their tone from the unrounded score', () => {
    // The first flight is 15 minutes late, scores 84 and lands at -149. The second is 16 minutes
    // late, scores 85 and lands at -150. So one of two is on time, and the mean score of 84.5 is
    // displayed as 85 while its tone stays unset.
    const flights = OUT_AND_BACK.map((flight, index) => ({
      ...flight,
      scheduledArrivalAt: 0,
      actualArrivalAt: (15 + index) * MINUTE_MS,
      scoreTotal: 84 + index,
      landingRateFpm: -149 - index,
    }));
    expect(statTiles(flights, 5, formatCurrency).map(({ value, sub, tone }) => [value, sub, tone])).toEqual([
      ['2', '2h 00m block', undefined],
      ['5', 'Lifetime', undefined],
      ['85/100', 'All flights', undefined],
      ['50%', '1/2 rated', undefined],
      ['149 fpm', 'Across 2 landings', 'success'],
      ['$2,000', 'Payouts only', undefined],
      ['2', '1 unique routes', undefined],
    ]);
  });

  it('rank routes by flights and types by time, the latest first among equals', () => {
    // The C172 flies three times for 3 * 60 = 180 minutes and the PC12 once for 200, so ranking
    // types by flights instead of time would swap the two.
    const flights = [
      { ...FLIGHT, arrivalIcao: 'LFPG' },
      { ...FLIGHT, arrivalIcao: 'EDDF', aircraftCode: 'PC12', blockMinutes: 200 },
      ...OUT_AND_BACK,
    ];
    // The routes to LFPG and EDDF tie at one flight each. The limit of 2 leaves room for one of
    // them, and the one earlier in the list wins.
    expect(topRoutes(flights, 2).map(({ key, count }) => [key, count])).toEqual([
      ['EGJJ-EHAM', 2],
      ['EHAM-LFPG', 1],
    ]);
    expect(topTypeHours(flights, 6)).toEqual([
      { code: 'PC12', minutes: 200, flights: 1 },
      { code: 'C172', minutes: 180, flights: 3 },
    ]);
  });
});

describe('the special charters', () => {
  // The first three flights belong to one charter route, with or without a suffix on the contract
  // id. The lower-case id and the flight without a contract must earn nothing.
  const badges = buildSpecialCharterBadges([
    { ...FLIGHT, id: 4, contractId: 'SPC-BIAR-BIRK-x', actualArrivalAt: 30, landingRateFpm: -350 },
    { ...FLIGHT, id: 3, contractId: 'SPC-BIAR-BIRK', actualArrivalAt: 30, scoreTotal: 95 },
    { ...FLIGHT, id: 2, contractId: 'SPC-BIAR-BIRK-y', actualArrivalAt: 10, landingRateFpm: -120 },
    { ...FLIGHT, contractId: 'spc-EGPB-EGPA-z' },
    FLIGHT,
  ]);

  it('sum every flight of a route into one stamp', () => {
    // Flights 4 and 3 arrive at the same time, and the one listed first counts as the latest. The
    // best landing is the softest, 120 rather than 350, with the missing rate ignored, and the
    // payout is 3 * 1000.
    expect(badges.flatMap(({ earned }) => earned ?? [])).toEqual([
      { firstFlownAt: 10, latestFlightLogId: 4, timesFlown: 3, bestScore: 95, bestLandingFpm: 120, totalPayout: 3000 },
    ]);
    expect(summariseProgress(badges)).toEqual({
      earned: 1,
      total: 89,
      byTier: {
        fair: { earned: 1, total: 28 },
        trusted: { earned: 0, total: 35 },
        excellent: { earned: 0, total: 26 },
      },
    });
  });

  it('are filtered, and searched by city', () => {
    // Only one airport has a city here. The padded, upper-case search still finds it, and the same
    // search with an empty map finds nothing, which shows that the match comes from the city.
    const airports = new Map([['BIAR', { city: 'Northtown' }]]);
    expect(filterBadges(badges, 'stamped', ' NORTHT ', airports)).toHaveLength(1);
    expect(filterBadges(badges, 'stamped', 'northt', new Map())).toHaveLength(0);
    // All 89 charters less the one that is stamped.
    expect(filterBadges(badges, 'outstanding', '', airports)).toHaveLength(88);
  });
});

describe('a new level', () => {
  const rise = { fromLevel: 7, toLevel: 10 };

  it('brings the ratings whose lead type it reaches and that are not held', () => {
    // AT46 at 9 lies within the rise, but its rating goes by AT76 at 7, which the pilot had
    // already reached. CRJ7 at 9 is in range too, and the CRJ9 licence is there to rule it out.
    // DH8D at 8 and B738 at 10 remain.
    const types = Object.entries({ AT76: 7, AT46: 9, B738: 10, B737: 12, DH8D: 8, CRJ7: 9, CRJ9: 11 }).map(
      ([code, minPilotLevel]) => ({ ...worldType(code), minPilotLevel }),
    );
    expect(ratingsUnlockedBetween(types, ['CRJ9'], rise).map(({ members }) => members[0].code)).toEqual([
      'DH8D',
      'B738',
    ]);
  });

  it('lists the airlines by level and then by size', () => {
    // Each pair is a minimum level and a size, and the index becomes the id. Ids 0 and 4 fall
    // outside the rise, and ids 2 and 3 share level 8, where the larger size puts 3 first. The
    // cast is needed because the other airline fields are left out.
    const airlines = [
      [7, 9],
      [10, 9],
      [8, 1],
      [8, 5],
      [11, 9],
    ].map(([minPilotLevel, size], id) => ({ id, minPilotLevel, size }) as Airline);
    expect(airlinesHiringBetween(airlines, rise).map(({ id }) => id)).toEqual([3, 2, 1]);
  });

  it('points to the next milestone until there is none', () => {
    // A milestone at the level itself counts as reached, so level 10 already looks ahead to
    // Senior. At 20 the function returns null, which the optional chaining turns into undefined.
    expect([9, 10, 20].map((level) => nextMilestoneAfter(level)?.label)).toEqual([
      'Established tier',
      'Senior tier',
      undefined,
    ]);
  });
});
