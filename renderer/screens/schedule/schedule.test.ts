import { expect, it } from 'vitest';
import { blockTime } from '#renderer/format/legTimes.ts';
import { WORLD_TYPES_BY_CODE } from '#shared/aircraft/testing/worldTypes.ts';
import type { ScheduleLegStatus } from '#shared/airlines/airlineSchedule.ts';
import { nearestCourseLock } from '#shared/airlines/fleetRatings.ts';
import { skipBudget } from '#shared/airlines/skipRules.ts';
import { isBlockComplete, nextFlyableLegIndex } from '#shared/flights/rosterBlock.ts';
import { awaitedRatingText } from './awaitedRating.ts';
import { automaticStartLabel, ratedTypeOptions } from './generator/choices.ts';
import { allowancePips, allowanceSentence } from './skip/allowance.ts';

function block(...statuses: ScheduleLegStatus[]) {
  return {
    legs: statuses.map((status) => ({
      fl: 'KLM1',
      dep: 'AMS',
      arr: 'LHR',
      depT: null,
      arrT: null,
      distanceNm: 200,
      status,
    })),
  };
}

it.each<[ScheduleLegStatus[], number, boolean]>([
  [['completed', 'skipped', 'pending', 'pending'], 2, false],
  [['pending', 'pending', 'active'], 2, false],
  [['completed', 'skipped'], -1, true],
  [[], -1, true],
])('finds the flyable leg of %j', (statuses, flyable, complete) => {
  expect(nextFlyableLegIndex(block(...statuses))).toBe(flyable);
  expect(isBlockComplete(block(...statuses))).toBe(complete);
});

it.each([
  ['7:05', '09:10', '02:05'],
  ['23:30', '01:10', '01:40'],
  ['10:00', '10:00', '00:00'],
  ['10:00', null, '-'],
  ['7:5', '09:00', '-'],
  ['07:05:00', '09:00', '-'],
])('times a leg from %s to %s', (depT, arrT, text) => {
  expect(blockTime(depT, arrT)).toBe(text);
});

it.each([
  [10, 0, 'this free', '1 of 2 still free after this.'],
  [10, 1, 'spent this', 'That is the last free one. Anything after it is charged.'],
  [10, 2, 'spent spent', 'Your 2 free skips are gone. Every leg you hand back from here is charged.'],
  [4, 2, 'spent', 'Your one free skip is gone, and this is charged skip number 2 on this block.'],
])('explains the next skip on a block of %i legs with %i skipped', (legs, skipped, pips, sentence) => {
  const budget = skipBudget(
    block(...Array.from({ length: legs }, (_, leg) => (leg < skipped ? 'skipped' : 'pending'))),
  );
  expect(allowancePips(budget).join(' ')).toBe(pips);
  expect(allowanceSentence(budget)).toBe(sentence);
});

it.each([
  ['EHAM', 'EGLL', 'Airline base · EHAM (Amsterdam)'],
  [null, 'EGLL', 'Current location · EGLL (London)'],
  [null, null, 'Current location'],
])('names where a block starts with base %s and location %s', (airlineBaseIcao, currentLocationIcao, label) => {
  const airports = new Map(Object.entries({ EHAM: { city: 'Amsterdam' }, EGLL: { city: 'London' } }));
  expect(automaticStartLabel({ airlineBaseIcao, currentLocationIcao }, airports)).toBe(label);
});

it('offers the known, rated types of a fleet, the most numerous first', () => {
  const fleet = Object.entries({ B737: 6, B77W: 40, NONE: 99, B738: 31 }).map(([aircraftCode, count]) => ({
    aircraftCode,
    count,
  }));
  const offered = ratedTypeOptions({ fleet }, { licenses: ['B737', 'B738'] }, WORLD_TYPES_BY_CODE);
  expect(offered.map(({ value }) => value)).toEqual(['B738', 'B737']);
});

it.each([
  [1, ['AT76', 'BN2'], 'Twin piston class rating, needs level 3.'],
  [3, ['AT76', 'BN2'], 'Flight training wrote to you'],
  [7, ['E190'], 'needs level 10 and a rating in the Turboprop class.'],
  [40, ['B77W', 'A359'], ', needs a rating in the'],
])('tells a level %i recruit to a fleet of %j what the roster waits for', (level, fleet, words) => {
  const lock = nearestCourseLock({ level, licenses: ['C172'] }, fleet, WORLD_TYPES_BY_CODE);
  expect(awaitedRatingText(lock)).toContain(words);
});
