/*
 * Checks how a briefing is derived from a contract, how roster clock times replace the derived
 * ones, and how the pay line is worded. The clock is frozen at noon on a fixed day before each
 * test, because the roster times are dated by the current day. Real timers and the environment are
 * restored afterwards, so a stubbed time zone does not reach the next test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { DEFAULT_PREFERENCES } from '#renderer/format/preferences.ts';
import { worldType } from '#shared/aircraft/testing/worldTypes.ts';
import { computeCompensation } from '#shared/airlines/compensation.ts';
import { charterIdentity } from '#shared/flights/charterIdentity.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import { applyScheduleLegOverride, buildFlightBriefing } from './flightBriefing.ts';
import { formatPayoutBreakdown } from './job/payoutBreakdown.ts';

/**
 * Months count from 0, so 5 is June. The time is local, which keeps the expected values right in
 * whatever zone the tests run.
 */
const today = (hours: number, minutes = 0) => new Date(2026, 5, 10, hours, minutes).getTime();

function airport(icao: string, latitude: number): Airport {
  const unknown = { iata: null, region: null, elevationFt: null, type: null };
  return { id: 1, icao, name: icao, city: '', country: 'NL', latitude, longitude: 5, scheduled: true, ...unknown };
}

/**
 * Without an airline the briefing takes the charter path. Both airports lie on longitude 5, the
 * second further south, which is why the bearing must be exactly 180; the deadline at 20:00 puts
 * the departure six hours earlier, at 14:00.
 */
function brief(id: string) {
  const contract = { id, distanceNm: 300, deadlineAt: today(20) };
  return buildFlightBriefing(contract, null, worldType('B738'), airport('EHAM', 52), airport('LFLL', 47));
}

beforeEach(() => vi.useFakeTimers({ now: today(12) }));
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

// Building the same contract twice must give equal results, so a random draw that does not depend
// on the contract would fail here.
it('derives a job from its contract alone, under the identity that acceptance gives it', () => {
  const briefing = brief('CHT-1');
  expect(briefing).toEqual(brief('CHT-1'));
  expect(briefing).toMatchObject({ ...charterIdentity('CHT-1', 'NL'), scheduledDeparture: today(14), bearing: 180 });
  expect(brief('CHK-1')).toMatchObject({ operation: 'checkride', pax: { total: 0 } });
});

// An arrival not later than the departure belongs to the next day: 23:10 is minute 1,390 and 01:05
// is 65 + 1,440 = 1,505, which leaves 115. Equal times therefore mean a full day. The row with
// '7:5' expects an unreadable time to count as midnight, and the row with null keeps the derived
// times.
it.each([
  ['9:05', '10:40', today(9, 5), 95],
  ['23:10', '01:05', today(23, 10), 115],
  ['08:00', '08:00', today(8), 1_440],
  ['7:5', '09:00', today(0), 540],
  ['08:00', null, today(20) - 6 * HOUR_MS, brief('CHT-1').blockTimeMin],
])('lays the roster times %s to %s over it', (depT, arrT, scheduledDeparture, blockTimeMin) => {
  const laid = applyScheduleLegOverride(brief('CHT-1'), { depT, arrT, registration: 'PH-BXA' });
  expect(laid).toMatchObject({ scheduledDeparture, blockTimeMin, registration: 'PH-BXA' });
  expect(laid.scheduledArrival - scheduledDeparture).toBe(blockTimeMin * 60_000);
});

// The last row crosses the night when clocks go back: 23:30 to 04:15 is 285 minutes by the clock,
// though 345 really pass. That is why this test compares clock faces and does not subtract the two
// instants.
it.each([
  ['2026-03-29', '08:00', '10:15', 135],
  ['2026-10-25', '08:00', '10:15', 135],
  ['2026-10-24', '23:30', '04:15', 285],
])('shows the roster times as they stand when the clocks change around %s', (day, depT, arrT, blockTimeMin) => {
  vi.stubEnv('TZ', 'Europe/Amsterdam');
  vi.setSystemTime(`${day}T12:00Z`);
  const laid = applyScheduleLegOverride(brief('CHT-1'), { depT, arrT, registration: 'PH-BXA' });
  const clocks = [laid.scheduledDeparture, laid.scheduledArrival].map((time) => new Date(time).toTimeString());
  expect(clocks.map((clock) => clock.slice(0, 5))).toEqual([depT, arrT]);
  expect(laid.blockTimeMin).toBe(blockTimeMin);
});

// The expected line is built from the computed rate and bonus, so a change of pay scale does not
// break the test, but dropping the two decimals does.
it('keeps the cents of the rate in the pay line', () => {
  const airline = { minPilotLevel: 1 };
  const { ratePerNm, landingBonus } = computeCompensation(airline, { level: 1 });
  expect(formatPayoutBreakdown({ distanceNm: 300 }, airline, 1, { preferences: DEFAULT_PREFERENCES })).toBe(
    `300 NM × $${ratePerNm.toFixed(2)}/nm + $${landingBonus} landing`,
  );
});
