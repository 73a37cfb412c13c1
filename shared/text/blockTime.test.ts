/*
 * Pins the block time formats at their edges: negative input, halves, and minutes that round up
 * into a new hour.
 */
import { expect, it } from 'vitest';
import { estimateBlockMinutes } from '#shared/flights/blockEstimate.ts';
import { formatBlockHm, formatBlockMinutes, formatBlockMs } from './blockTime.ts';

it('rounds block time to the nearest minute before splitting off the hours', () => {
  // 59.6 becomes 60 first, hence 01:00 and not 00:60.
  expect([-5, 0.5, 59.6, 6000].map(formatBlockMinutes)).toEqual(['00:00', '00:01', '01:00', '100:00']);
  expect([0, 59, 61.6, 605].map(formatBlockHm)).toEqual(['0m', '59m', '1h 02m', '10h 05m']);
  expect(formatBlockMs(90_000)).toBe('00:02');
  expect([estimateBlockMinutes(300, 150), estimateBlockMinutes(300, 0)]).toEqual([145, 0]);
});
