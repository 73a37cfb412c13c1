/*
 * Pins down the wording and thresholds of the live screen's plain helper functions, from the gates
 * to the telemetry readings. Inputs are literal values, so no component is rendered and no
 * simulator is needed. Many cases sit on or just beside a limit, so that a changed comparison or
 * rounding makes a test fail.
 */
import { describe, expect, it } from 'vitest';
import { formatCurrency } from '#renderer/format/numbers.ts';
import { cancelWording } from './actions/cancelWording.ts';
import { endGate, startGate } from './actions/gates.ts';
import { fieldCheck, stoppedCheck, touchdownCheck } from './dialogs/closingChecks.ts';
import { linkLostAdvice } from './panel/linkLostAdvice.ts';
import { formatSignedThousands, gTone, vsTone } from './telemetry/readings.ts';

describe('the gates', () => {
  // The gate opens at 3 NM and is shut at 4. A null distance means the position is still awaited,
  // while 0 is a real distance and must open the gate.
  it.each([
    [false, null, false, 'Sim not connected'],
    [true, null, false, 'Waiting for sim…'],
    [true, 4, false, 'Not at EHAM · 4 NM away'],
    [true, 3, true, 'Start flight →'],
    [true, 0, true, 'Start flight →'],
  ])('start: connected %s at %s NM', (connected, distanceNm, open, label) => {
    expect(startGate({ connected, distanceNm, departureIcao: 'EHAM' })).toMatchObject({ open, label });
  });

  it('end: opens only when stopped at the arrival or the alternate', () => {
    const fix = { icao: 'EBBR', diverted: true, distanceNm: 2 };
    const diverted = { connected: true, arrivalIcao: 'EGLL', alternateIcao: 'EBBR', fix, stationary: true };
    expect(endGate(diverted)).toMatchObject({ open: true, label: 'End flight at alternate →' });
    // Only `stationary` changes here, so the tooltip must be about speed although the position is
    // good.
    expect(endGate({ ...diverted, stationary: false })).toMatchObject({
      open: false,
      tooltip: 'Slow the aircraft to under 5 kt first',
    });
    // A null `icao` stands for being at neither field, and the advice then has to name both places
    // where the leg may end.
    expect(endGate({ ...diverted, fix: { icao: null, diverted: false, distanceNm: 40 } })).toEqual({
      open: false,
      label: 'End flight →',
      tooltip: 'Aircraft is 40 NM from EGLL. Taxi to the gate at EGLL or EBBR first.',
    });
  });
});

it('quotes the cost of cancelling, which for a check ride is an attempt', () => {
  const format = { currency: formatCurrency };
  // A payout of 12,000 costs 6,000 to cancel, which is half.
  const leg = { payout: 12_000, airlineId: 7, checkrideGroupKey: null };
  expect(cancelWording(leg, format)).toMatchObject({
    label: 'Cancel flight · −$6,000 / −8 rep',
    question: { paragraphs: ['This will cost you $6,000 and 8 reputation.'] },
  });
  // The same leg as a check ride costs no money and no reputation, but the text must mention the
  // attempt.
  expect(cancelWording({ ...leg, checkrideGroupKey: 'a320' }, format).question.paragraphs[0]).toMatch(
    /\$0 and 0 reputation\..*attempt/,
  );
});

it('names what to check when the link is lost', () => {
  expect(linkLostAdvice({ via: 'local', simulator: 'xplane' })).toBe('Check that X-Plane is still running.');
  expect(linkLostAdvice({ via: 'local', simulator: 'msfs' })).toContain('Microsoft Flight Simulator');
  // The advice follows `via` first: over the bridge it must mention the bridge, even though a
  // simulator is given.
  expect(linkLostAdvice({ via: 'bridge', simulator: 'xplane' })).toContain('the bridge');
});

it('judges the closing checks on unrounded figures, and takes a zero for a reading', () => {
  expect(stoppedCheck(4.9)).toMatchObject({ ok: true, detail: '5 kt on the ground' });
  // The limit itself fails, so the comparison is strict.
  expect(stoppedCheck(5).ok).toBe(false);
  expect(touchdownCheck(0)).toMatchObject({ ok: true, detail: '0 fpm at the flare' });
  // Exactly 1 NM is no longer 'On the field', and being at the alternate passes just as the
  // arrival would.
  expect(fieldCheck({ icao: 'EBBR', diverted: true, distanceNm: 1 }, 'EGLL')).toEqual({
    ok: true,
    label: 'At EBBR, your alternate',
    detail: '1.0 NM out · gate is 3 NM',
  });
});

it('writes and colours the telemetry', () => {
  // Values that round to zero lose their sign, and -1500.5 rounds up to -1,500, as `Math.round`
  // does with halves.
  expect([2400.4, 0.4, -0.4, -1500.5].map(formatSignedThousands)).toEqual(['+2,400', '0', '0', '-1,500']);
  // The tone starts at 100 in either direction, and 2,000 is a warning whether climbing or
  // sinking.
  expect([99, 100, -100, -2000, 2000].map(vsTone)).toEqual([null, 'success', 'accent', 'warning', 'warning']);
  // Readings on both sides of 1 are coloured, the further ones more severely.
  expect([1, 1.4, 1.8, 0.5, 0.2].map(gTone)).toEqual([null, 'warning', 'danger', 'warning', 'danger']);
});
