/*
 * Checks the course ladder, the booking terms and the verdict wording on plain data, without
 * rendering anything. A builder makes store entries from a few overrides. The ladder tests share
 * one grouped list, while each row of the booking table builds its own entry and puts it through
 * fee, booking and lock text, which have to agree.
 */
import { describe, expect, test } from 'vitest';
import type { AircraftTier } from '#shared/aircraft/aircraftType.ts';
import { CHECKRIDE_STANDARD } from '#shared/balancing/ratings.ts';
import type { CheckrideVerdict } from '#shared/ratings/checkrideVerdict.ts';
import type { LicenseGroupEvaluation, LicenseStoreEntry } from '#shared/ratings/licenseStore.ts';
import { canBookCheckride, feeText, lockText } from './ladder/ratingTerms.ts';
import { groupByTier, shownTier } from './ladder/tierLadder.ts';
import { examinerRemark, failHeadline, scoreStanding } from './result/verdictWording.ts';

/**
 * Leaving out attemptsUsed means not enrolled: 0 of 0 attempts with 3 - 3 = 0 remaining. Passing 1
 * means enrolled with 2 of 3 left. The judged fields are spread last, so they override the
 * defaults.
 */
function course(
  groupKey: string,
  tier: AircraftTier,
  judged: Partial<LicenseGroupEvaluation>,
  attemptsUsed?: number,
): LicenseStoreEntry {
  const enrolled = attemptsUsed !== undefined;
  return {
    groupKey,
    groupLabel: groupKey,
    groupTagline: null,
    tier,
    members: [],
    operatedBy: [],
    evaluation: {
      status: 'available',
      isTierUnlock: false,
      tierUnlocked: false,
      price: 10_000,
      basePrice: 10_000,
      sponsored: false,
      lockReason: null,
      lockMessage: null,
      minLevel: 5,
      ...judged,
    },
    checkride: {
      enrolled,
      attemptsUsed: attemptsUsed ?? 0,
      attemptsTotal: enrolled ? 3 : 0,
      attemptsRemaining: 3 - (attemptsUsed ?? 3),
    },
  };
}

describe('the ladder', () => {
  // The courses are given out of order, so that the expected order has to come from the grouping.
  const tiers = groupByTier([
    course('airliner', 'narrow_body', { status: 'locked' }),
    course('regional', 'regional_jet', { status: 'owned' }),
    course('dear', 'business_jet', { minLevel: 9 }),
    course('cheap', 'business_jet', { minLevel: 9, price: 9_000 }),
    course('paid for', 'business_jet', { minLevel: 9 }, 1),
    course('lowest', 'business_jet', { status: 'locked' }),
    course('first', 'single_piston', { status: 'owned' }),
  ]);

  test('has one current tier, which a held one may follow', () => {
    // The 9,000 is the price of the cheapest course in the current tier; held and locked tiers
    // carry no cost.
    expect(tiers.map(({ tier, status, unlockCost }) => [tier, status, unlockCost])).toEqual([
      ['single_piston', 'done', null],
      ['business_jet', 'current', 9_000],
      ['regional_jet', 'done', null],
      ['narrow_body', 'locked', null],
    ]);
    // The lower level leads although it is locked, then the lower price; 'dear' and 'paid for' tie
    // on both and keep their given order.
    expect(tiers[1]?.entries.map(({ groupKey }) => groupKey)).toEqual(['lowest', 'cheap', 'dear', 'paid for']);
  });

  test('opens on the picked tier, else the linked rating, else the current tier', () => {
    expect(shownTier(tiers, 'regional_jet', 'airliner')?.tier).toBe('regional_jet');
    // No course here is in the heavy tier, so the pick is passed over and the linked airliner
    // decides.
    expect(shownTier(tiers, 'heavy', 'airliner')?.tier).toBe('narrow_body');
    expect(shownTier(tiers, null, 'unknown')?.tier).toBe('business_jet');
  });
});

/**
 * Some rows with this lock are still expected to be bookable: a covered price or a paid attempt
 * outweighs the stored reason.
 */
const NO_FUNDS = { status: 'locked', lockReason: 'insufficient-funds' } as const;

// The columns are case name, overrides, attempts used, money, fee text and whether it can be
// booked. The rows with 4000 and 3999 pin the edge of the re-sit fee.
test.each<[string, Partial<LicenseGroupEvaluation>, number | undefined, number, string, boolean]>([
  ['open', {}, undefined, 10_000, '10000', true],
  ['too dear', NO_FUNDS, undefined, 9999, '10000', false],
  ['free, for a pilot in debt', { ...NO_FUNDS, price: 0, sponsored: true }, undefined, -500, 'Covered', true],
  ['paid for already', NO_FUNDS, 1, -500, '2 left', true],
  ['spent, with just the re-sit fee in hand', NO_FUNDS, 3, 4000, '4000', true],
  ['spent, short of the re-sit fee', NO_FUNDS, 3, 3999, '4000', false],
  ['above the level, whatever the attempts', { status: 'locked', lockReason: 'level' }, 2, 50_000, '1 left', false],
])('a course that is %s', (_case, judged, attemptsUsed, money, fee, bookable) => {
  const entry = course('course', 'turboprop', judged, attemptsUsed);
  // String serves as the money formatter, which is why the expected fees are bare digits.
  expect([feeText(entry, String), canBookCheckride(entry, { money })]).toEqual([fee, bookable]);
  expect(lockText(entry, { money }) === null).toBe(bookable);
});

describe('the verdict', () => {
  const line = (name: string, score: number) => ({ name, score, detail: '240 fpm' });
  const failed = {
    passed: false,
    failures: [{}],
    standard: CHECKRIDE_STANDARD,
    attemptsRemaining: 0,
  } as CheckrideVerdict;

  test('counts marks before it counts items, and says when the course is spent', () => {
    // 70 - 64 leaves 6 marks; 85 is above the minimum, so the single failure is counted instead.
    expect([64, 85].map((score) => scoreStanding(failed, score))).toEqual(['6 marks short', '1 item below standard']);
    expect(failHeadline(failed)).toContain('The course is spent');
  });

  test('remarks on the first of the weakest lines, unless all are near perfect', () => {
    const remark = (...lines: object[]) => examinerRemark({ lines } as CheckrideVerdict);
    expect(remark(line('Arrival', 100), line('Landing', 88), line('Taxi', 88))).toContain(
      'landing was the weakest item at 88 (240 fpm)',
    );
    // A score of exactly 95 already counts as flawless, and a verdict without lines has no weakest
    // one.
    expect([remark(line('Landing', 95)), remark()]).toEqual([null, null]);
  });
});
