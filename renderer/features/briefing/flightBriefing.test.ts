import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { DEFAULT_PREFERENCES } from '#renderer/format/preferences.ts';
import { worldType } from '#shared/aircraft/testing/worldTypes.ts';
import { computeCompensation } from '#shared/airlines/compensation.ts';
import { charterIdentity } from '#shared/flights/charterIdentity.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import { applyScheduleLegOverride, buildFlightBriefing } from './flightBriefing.ts';
import { formatPayoutBreakdown } from './job/payoutBreakdown.ts';

const today = (hours: number, minutes = 0) => new Date(2026, 5, 10, hours, minutes).getTime();

function airport(icao: string, latitude: number): Airport {
  const unknown = { iata: null, region: null, elevationFt: null, type: null };
  return { id: 1, icao, name: icao, city: '', country: 'NL', latitude, longitude: 5, scheduled: true, ...unknown };
}

function brief(id: string) {
  const contract = { id, distanceNm: 300, deadlineAt: today(20) };
  return buildFlightBriefing(contract, null, worldType('B738'), airport('EHAM', 52), airport('LFLL', 47));
}

beforeEach(() => vi.useFakeTimers({ now: today(12) }));
afterEach(() => vi.useRealTimers());

it('derives a job from its contract alone, under the identity that acceptance gives it', () => {
  const briefing = brief('CHT-1');
  expect(briefing).toEqual(brief('CHT-1'));
  expect(briefing).toMatchObject({ ...charterIdentity('CHT-1', 'NL'), scheduledDeparture: today(14), bearing: 180 });
  expect(brief('CHK-1')).toMatchObject({ operation: 'checkride', pax: { total: 0 } });
});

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

it('keeps the cents of the rate in the pay line', () => {
  const airline = { minPilotLevel: 1 };
  const { ratePerNm, landingBonus } = computeCompensation(airline, { level: 1 });
  expect(formatPayoutBreakdown({ distanceNm: 300 }, airline, 1, { preferences: DEFAULT_PREFERENCES })).toBe(
    `300 NM × $${ratePerNm.toFixed(2)}/nm + $${landingBonus} landing`,
  );
});
