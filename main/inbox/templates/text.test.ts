/*
 * Pins the exact text that the letter helpers produce, mostly at the edges: rounding, teens, past
 * deadlines and the turn of a year. The second test fixes which variant a key selects, so a
 * changed hash shows up here.
 */
import { expect, it } from 'vitest';
import { HOUR_MS } from '#shared/math/durations.ts';
import { dollars } from '#shared/pilot/funds.ts';
import { formatBlockHm } from '#shared/text/blockTime.ts';
import { signOffFor } from './signOff.ts';
import { formatMonth, greet, ordinal, pick, previousMonthKey, timeLeftLabel } from './text.ts';

it('writes figures and times as the letters quote them', () => {
  expect(dollars(1234.5)).toBe('$1,235');
  expect([0, 45, 60, 125].map(formatBlockHm)).toEqual(['0m', '45m', '1h 00m', '2h 05m']);
  expect([1, 2, 3, 11, 12, 23, 25, 113].map(ordinal).join(' ')).toBe('1st 2nd 3rd 11th 12th 23rd 25th 113th');
  // 60 hours are 2.5 days and round up to 3; 1.4 hours round to 1; 0.3 and the past deadline both
  // fall through to the last wording.
  expect([60, 47.4, 1.4, 0.3, -5].map((hours) => timeLeftLabel(hours * HOUR_MS, 0))).toEqual([
    '3 days',
    '47 hours',
    'the hour',
    'the next hour',
    'the next hour',
  ]);
  // Only year and month are carried over, so 31 March cannot spill past February, and January's
  // month index of −1 becomes December.
  expect([Date.UTC(2026, 2, 31), Date.UTC(2026, 0, 9)].map(previousMonthKey)).toEqual(['2026-02', '2025-12']);
  expect(['2026-03', '2026'].map(formatMonth)).toEqual(['March 2026', 'January 2026']);
  expect(greet({ pilotName: 'Ada Reyes' }, 'first')).toBe('Hi Ada,\n\n');
});

it('picks the same wording and closing for the same key', () => {
  expect(pick(['a', 'b', 'c', 'd', 'e'], 1)).toBe('e');
  expect(signOffFor('warm', 'abc', 'Bo')).toBe('Blue skies,\nBo');
  expect(signOffFor('neutral', 'mail-simbrief', 'Bo')).toBe('Best regards,\nBo');
  // This key hashes to −2^31, whose absolute value does not fit in 32 bits.
  expect(signOffFor('neutral', 'polygenelubricants', 'Bo')).toBe('Regards,\nBo');
});
