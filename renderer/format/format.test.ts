/*
 * Pins down how figures, dates, durations and country names are written, mostly at the values
 * where the text changes: halves, unit limits, midnight and invalid input. Settings are passed
 * explicitly as changes to the defaults, so no test depends on a stored preference. Local instants
 * are built with `new Date(...)` and UTC ones with `Date.UTC`, which lets the expected texts hold
 * in whatever zone the tests run.
 */
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { careerTimeCaption, formatCareerTime } from './careerTime.ts';
import { countryName, flagEmoji } from './countries.ts';
import { formatDate, formatDateTime, formatDateTimeCompact, formatTime, formatTimeZulu } from './dates.ts';
import { formatRelativeFuture, formatRelativePast, formatRemaining } from './durations.ts';
import { formatBytes, formatCurrency } from './numbers.ts';
import { DEFAULT_PREFERENCES, type DisplayPreferences } from './preferences.ts';
import { convertWeight, formatAltitudeFt, formatDistance, formatTemperature, formatWeight } from './units.ts';

const prefs = (changes: Partial<DisplayPreferences>) => ({ ...DEFAULT_PREFERENCES, ...changes });
/**
 * `Intl` may put no-break spaces into its texts; they look like plain ones but fail a string
 * comparison.
 */
const plainSpaces = (text: string) => text.replace(/\s/g, ' ');

describe('figures', () => {
  it('rounds what it converts and leaves the native unit as it comes', () => {
    // 250 × 1.852 = 463.
    expect(formatDistance(250, prefs({ distance: 'km' }))).toBe('463 km');
    // An unknown unit falls back to nautical miles and keeps its decimals. The expected text uses
    // `toLocaleString` because the decimal sign depends on the machine's locale.
    expect(formatDistance(12.5, prefs({ distance: 'furlongs' }))).toBe(`${(12.5).toLocaleString()} NM`);
    expect(formatAltitudeFt(1000, prefs({ altitude: 'm' }))).toBe('305 m');
    expect(formatWeight(10, prefs({ weight: 'lb' }))).toBe('22 lb');
    expect(convertWeight(10.6)).toBe(11);
    // 21.5 × 1.8 + 32 = 70.7, which rounds to 71.
    expect(formatTemperature(21.5, prefs({ temperature: 'f' }))).toBe('71°F');
    // A negative half goes up towards zero here, as with `Math.round`.
    expect(formatTemperature(-2.5)).toBe('-2°C');
  });

  it('never writes a negative zero', () => {
    // Each of these rounds to -0, which `toLocaleString` would write with its minus sign.
    expect([formatTemperature(-0.4), formatAltitudeFt(-1, prefs({ altitude: 'm' })), formatCurrency(-0.2)]).toEqual([
      '0°C',
      '0 m',
      '$0',
    ]);
  });

  // Here the half rounds away from zero, -1234.5 to -1,235, unlike the temperature above. The XAU
  // row expects the same text as dollars.
  it.each([
    ['USD', '-$1,235'],
    ['EUR', '€ -1.235'],
    ['XAU', '-$1,235'],
  ])('writes money with the currency set to %s', (currency, text) => {
    expect(plainSpaces(formatCurrency(-1234.5, prefs({ currency })))).toBe(text);
  });

  it('changes the byte unit at the powers of 1,024', () => {
    // The unit is chosen before rounding, so one byte short of a megabyte reads 1024 KB. 1,535
    // bytes are just under 1.5 KB and round down; 1,536 round up.
    expect([1023, 1535, 1536, 1_048_575, 1_048_576].map(formatBytes)).toEqual([
      '1023 B',
      '1 KB',
      '2 KB',
      '1024 KB',
      '1.0 MB',
    ]);
  });
});

describe('dates', () => {
  // One zone is ahead of UTC and one behind. A date taken in UTC would be a day early at 00:30 in
  // Auckland and a day late at 23:30 in Los Angeles.
  it.each(['Pacific/Auckland', 'America/Los_Angeles'])('keeps the date local around midnight in %s', (zone) => {
    vi.stubEnv('TZ', zone);
    // The zone belongs to the whole process, so it is put back even when an expectation fails.
    onTestFinished(() => void vi.unstubAllEnvs());
    expect(formatDateTime(new Date(2026, 4, 2, 0, 30).getTime())).toBe('2026-05-02 00:30');
    expect(formatDateTime(new Date(2026, 4, 2, 23, 30).getTime())).toBe('2026-05-02 23:30');
    expect(formatTimeZulu(Date.UTC(2026, 4, 2, 9, 5))).toBe('09:05z');
  });

  it('follows the date and clock settings', () => {
    const instant = new Date(2026, 4, 2, 0, 5).getTime();
    expect(formatDate(instant, prefs({ dateFormat: 'us' }))).toBe('May 2, 2026');
    expect(formatDate(instant, prefs({ dateFormat: 'eu' }))).toBe('02 May 2026');
    // The compact form follows the clock setting but keeps its own day and month order, whatever
    // the date format.
    expect(plainSpaces(formatDateTimeCompact(instant, prefs({ dateFormat: 'us', timeFormat: '12h' })))).toBe(
      '02 May, 12:05 AM',
    );
  });

  it.each([formatDate, formatTime, formatTimeZulu, formatDateTime, formatDateTimeCompact])(
    'shows a dash for an invalid instant (%#)',
    (format) => {
      expect(format(Number.NaN, prefs({ dateFormat: 'eu', timeFormat: '12h' }))).toBe('-');
      // A valid number, but beyond the 8.64e15 ms that a `Date` can hold.
      expect(format(9e15)).toBe('-');
    },
  );
});

describe('durations', () => {
  const minutes = (...counts: number[]) => counts.map((count) => count * 60_000);

  it('rounds time left and time passed down', () => {
    // 0.99 minutes is not yet expired, though it rounds down to 0h 0m. 1,565 minutes are 26 hours
    // and 5 minutes; from a day up the minutes are dropped.
    expect(minutes(0, 0.99, 90, 1565).map(formatRemaining)).toEqual(['Expired', '0h 0m', '1h 30m', '1d 2h']);
    expect(minutes(-5, 59, 60, 2820).map(formatRelativePast)).toEqual(['just now', '59m ago', '1h ago', '1d ago']);
    expect(minutes(-1, 119, 1439, 1440).map(formatRelativeFuture)).toEqual(['in 0m', 'in 1h', 'in 23h', 'in 1d']);
  });

  it('words the career time', () => {
    expect([-3, 0.4, 0.5, 59.6, 119].map(formatCareerTime)).toEqual(['0h', '0h', '1m', '1h', '1h']);
    // 3,000, 15,000 and 90,000 minutes are exactly 50, 250 and 1,500 hours: a limit belongs to the
    // caption above it.
    expect([0, 2999, 3000, 15_000, 90_000].map(careerTimeCaption)).toEqual([
      'No flights yet',
      'Building hours',
      'Multi-engine ready',
      'Type-rating ready',
      'ATPL territory',
    ]);
  });
});

it('names and flags a country, and survives a malformed code', () => {
  // The arrow function matters: `map` would otherwise pass the index as the `locale` argument of
  // `countryName`.
  expect(['nl', 'n1x', null].map((code) => countryName(code))).toEqual(['Netherlands', 'N1X', '']);
  expect(['nl', 'NLD', 'N1', null].map(flagEmoji)).toEqual(['🇳🇱', '', '', '']);
});
