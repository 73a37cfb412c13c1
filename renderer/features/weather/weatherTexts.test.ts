/*
 * Checks the wording of METARs, forecasts and the air at cruise against exact strings. Each METAR
 * row lays a few fields over a blank report and runs it through all three wordings, so one row
 * shows where they differ. The age test fakes the clock, and the hook after each test puts the
 * real one back.
 */
import { afterEach, expect, it, vi } from 'vitest';
import type { MetarReport } from '#shared/weather/weatherSnapshot.ts';
import { enrouteCells } from './enroute.ts';
import { decodeMetarSummary, formatObsAge, formatValidRange, glanceLine, metarCells } from './weatherTexts.ts';

const BLANK: MetarReport = {
  icao: 'EHAM',
  raw: '',
  observedAt: 0,
  fltCat: null,
  tempC: null,
  dewpC: null,
  windDirDeg: null,
  windSpeedKt: null,
  visibility: null,
  altimHpa: null,
};
const values = (cells: [string, string][]) => cells.map(([, value]) => value).join(' | ');

afterEach(() => vi.useRealTimers());

// The columns are the changed fields, the cells, the summary and the glance line. A visibility of
// "6+" reads as 10 km+ in the summary alone, and a wind without a direction drops out of the
// glance line alone.
it.each<[Partial<MetarReport>, string, string | null, string]>([
  [
    { windDirDeg: 5, windSpeedKt: 7, visibility: '6+', tempC: 0, dewpC: -2, altimHpa: 1017.6 },
    '005/7 | 6+ SM | 0°C | Q1018',
    'Wind 005° at 7 kt, vis 10 km+, 0°C / dp -2°C, Q1018',
    '005/07 · 6+ SM',
  ],
  [{ windSpeedKt: 3, visibility: '2.5' }, '3 kt | 2.5 SM | - | -', 'Wind 3 kt, vis 2.5 SM', '2.5 SM'],
  [{ windDirDeg: 0, windSpeedKt: 0 }, '000/0 | - | - | -', 'Wind 000° at 0 kt', '000/00'],
  [{}, '- | - | - | -', null, '-'],
])('words the METAR %j', (report, cells, summary, glance) => {
  const metar = { ...BLANK, ...report };
  expect([values(metarCells(metar)), decodeMetarSummary(metar), glanceLine(metar)]).toEqual([cells, summary, glance]);
});

it('tells the age of an observation and the validity of a forecast', () => {
  // `Date.UTC` counts months from 0, and the faked clock stands at noon on the 18th, hence "1812Z"
  // below.
  vi.useFakeTimers({ now: Date.UTC(2026, 2, 18, 12) });
  // Covers an observation ahead of the clock, both sides of the half minute, and 59.5 minutes,
  // which must round up to 1h and not read 60m.
  const ages = [-300, 29, 30, 3_571, 7_500].map((seconds) => formatObsAge(Date.now() - seconds * 1000));
  expect(ages).toEqual(['0m ago', '0m ago', '1m ago', '1h ago', '2h 5m ago']);
  expect(formatValidRange(Date.now(), Date.UTC(2026, 2, 19, 18))).toBe('1812Z → 1918Z');
  expect(formatValidRange(0, Date.now())).toBeNull();
});

// Level 370 lies above the tropopause, where -56.5 rounds up to -56. Level 0 means no cruise
// level, which blanks the temperature but keeps the deviation.
it.each([
  [350, 5, 'FL350 | 045/32 | -49°C | ISA +5°C | FL361'],
  [370, 0, 'FL370 | 045/32 | -56°C | ISA | FL361'],
  [0, -3, '- | 045/32 | - | ISA −3°C | FL361'],
])('works out the air at level %i with a deviation of %i', (cruiseAltitudeFl, avgTempDev, expected) => {
  const plan = { cruiseAltitudeFl, avgTempDev, avgWindDir: 45, avgWindSpd: 32, avgTropopauseFt: 36_089 };
  expect(values(enrouteCells({ ...plan, alternateIcao: null }))).toBe(expected);
});
