/*
 * Pins the results of the balancing formulas and the agreement between their tables. The penalty
 * and reward cases feed in values around rounding steps and limits; the table cases check row
 * lookups, milestone keys and weights. Changing a balancing number can therefore call for new
 * expected values here.
 */
import { describe, expect, it } from 'vitest';
import { BYO_CHARTER_PAX_BANDS, charterRefreshAllowance } from './boards.ts';
import {
  INBOX_AIRLINE_HOURS_BONUS,
  INBOX_AIRLINE_HOURS_MILESTONES,
  INBOX_GREASER_STREAK_MILESTONES,
  INBOX_MILESTONE_BONUS,
  INBOX_MILESTONE_FLIGHTS,
  INBOX_ONTIME_STREAK_MILESTONES,
  INBOX_REPUTATION_MILESTONE_BONUS,
  INBOX_REPUTATION_MILESTONES,
  INBOX_STREAK_BONUS,
  milestoneBonus,
} from './inbox/milestones.ts';
import { offerTierFor } from './inbox/offers.ts';
import { cancelMoneyPenalty, reputationDeltaFromScore, resignReputationHit } from './penalties.ts';
import {
  payoutForByoCharter,
  payoutForByoCharterInAircraft,
  payoutForRoute,
  xpForByoCharter,
  xpForLeg,
} from './rewards.ts';
import { SCORE_AREA_WEIGHTS } from './scoreWeights.ts';

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

describe('penalties', () => {
  it('moves reputation by a point for every ten off par, halves upward and never by −0', () => {
    const scores = [100, 95, 94, 85, 84, 75, 74, 70, 65, 64, 55, 54, 45, 44, 1, 0];
    // Par is 70. 75 is half a point up and rounds to 1, while 65 is half a point down and rounds
    // to 0. toEqual tells 0 from -0, so a bare Math.round(-0.5) would fail.
    expect(scores.map(reputationDeltaFromScore)).toEqual([3, 3, 2, 2, 1, 1, 0, 0, 0, -1, -1, -2, -2, -3, -3, 0]);
  });

  it('forgives a resignation with the hours served', () => {
    // The expected hits fall by 2 for every 5 hours from 8. At 18.75 hours 0.5 is left and rounds
    // up to 1; at 19 hours 0.4 rounds to 0. Negative hours count as none.
    expect([-4, 0, 5, 10, 15, 18.75, 19, 200].map(resignReputationHit)).toEqual([8, 8, 6, 4, 2, 1, 0, 0]);
  });

  it('charges half the payout for a cancellation', () => {
    expect([0, 501].map(cancelMoneyPenalty)).toEqual([0, 251]);
  });
});

describe('rewards', () => {
  it('pays charters in steps above a minimum', () => {
    expect([0, 116, 117, 150, 250, 1000].map(payoutForRoute)).toEqual([500, 500, 550, 700, 1150, 4500]);
  });

  it('scales experience by tier', () => {
    expect([xpForLeg(345, 'narrow_body'), xpForLeg(345), xpForLeg(50, 'narrow_body')]).toEqual([600, 350, 100]);
  });

  it('applies the own-aircraft factor before rounding', () => {
    expect(payoutForByoCharter(300, 6)).toBe(3100);
    expect(payoutForByoCharterInAircraft(300, 6, 'business_jet')).toBe(7800);
    expect(xpForByoCharter(300, 6)).toBe(390);
    expect([payoutForByoCharter(50, 2), xpForByoCharter(50, 2)]).toEqual([500, 100]);
  });
});

describe('tables', () => {
  it('reads the row that a reputation reaches, and the nearest one outside the scale', () => {
    // 84.9 is not rounded up to the row of 85, and -1 reaches no row, so it gets the lowest
    // allowance.
    expect([100, 85, 84.9, 65, 24, -1].map(charterRefreshAllowance)).toEqual([6, 6, 5, 5, 2, 2]);
    expect([-5, 24.9, 25, 69, 82, 140].map((reputation) => offerTierFor(reputation).floor)).toEqual([
      0, 0, 25, 45, 82, 82,
    ]);
  });

  it('has a bonus for every milestone and for nothing else', () => {
    // Object keys are strings, so they become numbers before the comparison with the milestone
    // lists.
    const reached = (table: object) => new Set(Object.keys(table).map(Number));
    expect(reached(INBOX_MILESTONE_BONUS)).toEqual(new Set(INBOX_MILESTONE_FLIGHTS));
    expect(reached(INBOX_REPUTATION_MILESTONE_BONUS)).toEqual(new Set(INBOX_REPUTATION_MILESTONES));
    expect(reached(INBOX_AIRLINE_HOURS_BONUS)).toEqual(new Set(INBOX_AIRLINE_HOURS_MILESTONES));
    // Both streak ladders share one bonus table, and the set merges their common 5 and 10.
    expect(reached(INBOX_STREAK_BONUS)).toEqual(
      new Set([...INBOX_ONTIME_STREAK_MILESTONES, ...INBOX_GREASER_STREAK_MILESTONES]),
    );
    expect([10, 11, 1000].map(milestoneBonus)).toEqual([1000, 0, 200_000]);
  });

  it('keeps every set of weights summing to 1', () => {
    // Decimal fractions do not add up exactly in floating point, hence toBeCloseTo; the tier is
    // the message that names a failing row.
    for (const [tier, row] of Object.entries(SCORE_AREA_WEIGHTS))
      expect(sum(Object.values(row)), tier).toBeCloseTo(1, 9);
    expect(sum(BYO_CHARTER_PAX_BANDS.map(({ weight }) => weight))).toBeCloseTo(1, 9);
  });
});
