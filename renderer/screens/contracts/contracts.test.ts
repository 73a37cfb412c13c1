/*
 * Checks the pure logic behind the contracts screen: stored preferences and board lists, contract
 * wording, the choice of contract, the cost of leaving and the search for a base. Three sample
 * airlines and a one-type hangar are shared by the board tests and are not changed by them. Most
 * expectations are joined into one string, so a wrong order fails as well as a wrong member.
 */
import { expect, test } from 'vitest';
import { fleetOf, sampleAirline, sampleAirport } from '#renderer/features/worldLists/testing/sampleWorld.ts';
import { WORLD_TYPES_BY_CODE } from '#shared/aircraft/testing/worldTypes.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import { otherAirports } from './base/otherAirports.ts';
import { fleetAircraftOptions, offeredAirlines, visibleAirlines } from './board/boardLists.ts';
import { boardStateSchema } from './board/boardState.ts';
import { contractNumber, formatTenure, passReference } from './contractTexts.ts';
import { contractWith } from './openContract.ts';
import { leavingCost } from './resign/leavingCost.ts';

/**
 * NONE stands in the fleet but is missing from the fleet options expected below.
 */
const ALDER = sampleAirline('Alder', { id: 1, fleet: fleetOf({ A320: 9, NONE: 1 }) });
const AIRLINES = [
  ALDER,
  sampleAirline('Birch', { id: 2, country: 'JP', fleet: fleetOf({ B738: 4, A320: 2 }) }),
  sampleAirline('Cedar', { id: 3, country: '', fleet: fleetOf({ AT76: 3 }) }),
];
/**
 * Cedar alone flies the hangar's type, which is why 'in-sim' leaves just Cedar.
 */
const HANGAR = new Set(['AT76']);
const names = (airlines: { name: string }[]) => airlines.map(({ name }) => name).join(' ');

// An old matchRatings flag narrows the list to the ratings held, but a stored fleetFilter beats
// it. In the last row every value is unusable, and each falls back to its default instead of
// failing the parse.
test.each([
  [{ matchRatings: true }, 'Birch'],
  [{ matchRatings: true, fleetFilter: 'all' }, 'Alder Birch Cedar'],
  [{ fleetFilter: 'in-sim' }, 'Cedar'],
  [{ fleetAircraft: 'A320', regionFilter: 'europe' }, 'Alder'],
  [{ regionFilter: 'atlantis', fleetFilter: 3, fleetAircraft: {}, tab: 'mine' }, 'Alder Birch Cedar'],
])('the stored preferences %j show %s', (stored, expected) => {
  const state = boardStateSchema.parse(stored);
  const pilot = { licenses: ['B737'], hangarCodes: HANGAR, aircraftByCode: WORLD_TYPES_BY_CODE };
  expect(names(visibleAirlines(AIRLINES, state, '', pilot))).toBe(expected);
  // The old key is read once and must not survive into the parsed state.
  expect(state).not.toHaveProperty('matchRatings');
});

test('fleet types are offered hangar first, then by the number of operators', () => {
  // AT76 has one operator yet leads because it is in the hangar; A320 with two then comes before
  // B738 with one.
  const options = fleetAircraftOptions(AIRLINES, WORLD_TYPES_BY_CODE, HANGAR);
  expect(options.map(({ code, airlineCount }) => `${code} ${airlineCount}`)).toEqual(['AT76 1', 'A320 2', 'B738 1']);
});

test('only unanswered offers count, each airline once and never the employer', () => {
  const mail = [
    { category: 'Offer', status: 'read', meta: { airlines: [{ id: 3 }, null, { id: 1 }, { id: 99 }] } },
    { category: 'Offer', status: 'unread', meta: { airlineId: 3 } },
    { category: 'Offer', status: 'expired', meta: { airlineId: 2 } },
    { category: 'Notice', status: 'unread', meta: { airlineId: 2 } },
  ] as const;
  // The null entry and the unknown id 99 drop out, and airline 3, offered twice, appears once.
  // Birch is named only by an expired offer and by a notice, so it is absent.
  expect(names(offeredAirlines(mail, AIRLINES, null))).toBe('Alder Cedar');
  expect(names(offeredAirlines(mail, AIRLINES, 1))).toBe('Cedar');
});

test('a link to the employer opens the contract in force, not one to sign again', () => {
  // With 7 as the employer no id is returned, while any other employer turns the same link into an
  // offer.
  expect(contractWith(7, { currentAirlineId: 7 })).toEqual({ kind: 'executed' });
  expect(contractWith(7, { currentAirlineId: 8 })).toEqual({ kind: 'offer', airlineId: 7 });
});

test('the agreement and the pass each number a contract in an order of its own', () => {
  const numbersOf = (id: number) => [contractNumber, passReference].map((print) => print({ id, icao: 'ABC' }));
  expect(numbersOf(42)).toEqual(['CTR-0042-ABC', 'CTR-ABC-0042']);
  // An id longer than four digits is printed whole.
  expect(numbersOf(12_345)).toEqual(['CTR-12345-ABC', 'CTR-ABC-12345']);
});

test('a tenure is told in days, months or years', () => {
  // The values sit on the edges between units: 30 and 59 days, 359 and 360. A negative span reads
  // as 0 days.
  expect([-1, 1, 30, 59, 60, 359, 360, 390, 720].map((days) => formatTenure(days * DAY_MS)).join(', ')).toBe(
    '0 days, 1 day, 30 days, 1 month, 2 months, 11 months, 1 year, 1y 1m, 2 years',
  );
});

test('the cost of leaving adds the cancelled leg to severance and bond', () => {
  const pilot = { currentAirlineId: 1, airlineFlightHours: 12.5, airlineTrainingGranted: true };
  // 53,251 less the bond of 42,000 and the leg's 1,251 leaves 10,000 of severance. Fields that are
  // not listed here are not checked.
  expect(leavingCost(pilot, ALDER, WORLD_TYPES_BY_CODE, { payout: 2501 })).toMatchObject({
    bond: 42_000,
    cancelMoney: 1251,
    grandTotal: 53_251,
    reputationHit: 3,
  });
});

test('hubs and unscheduled fields are offered as a base only to a search, 200 at most', () => {
  const strips = Array.from({ length: 250 }, (_, n) => sampleAirport(`S${n}`, { country: 'NO', scheduled: false }));
  const airports = [
    sampleAirport('EHAM'),
    sampleAirport('EHBK', { city: 'Maastricht' }),
    sampleAirport('EHEH', { city: 'Eindhoven' }),
    ...strips,
  ];
  const find = (search: string) => otherAirports(airports, ['EHAM'], search);
  // A blank search hides the hub EHAM and the unscheduled strips. The expected order agrees with
  // the city names, Eindhoven before Maastricht, and not with the codes.
  expect(find('  ').rows.map(({ icao }) => icao)).toEqual(['EHEH', 'EHBK']);
  expect(find('eham').total).toBe(1);
  // The strips are found by the name of their country, though they store the code NO. The rows
  // stop at 200 while the total still reports all 250.
  expect([find('Norway').rows.length, find('Norway').total]).toEqual([200, 250]);
});
