/*
 * Pins down how a flight turns into grades, first through the scorers for touchdown, arrival and
 * recorded seconds, and then through scoreFlightAreas, which combines them. The early tests probe
 * values on both sides of a band edge, so moving a limit or swapping an inclusive comparison for
 * an exclusive one shows up as a changed label or score. The later ones vary one narrow-body
 * flight and check which areas are weighed, what the total is and how the lost points are shared
 * out. A seeded property test then repeats the sharing check over random flights in every listed
 * tier.
 */
import fc from 'fast-check';
import { describe, expect, it } from 'vitest';
import { TIER_DISPLAY_ORDER } from '#shared/aircraft/tiers.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { plannedAreas } from './areas.ts';
import { foqaFindings } from './foqaFindings.ts';
import { formatFpm, scoreLanding, scoreLandingG, scoreLandingRate } from './landing.ts';
import { formatOnTimeDelta, scoreOnTime } from './onTime.ts';
import type { FlightScoreInput } from './score.ts';
import { scoreFlightAreas } from './scoreFlight.ts';

/**
 * The base flight that later tests copy and change. Only the landing, the arrival, the seatbelt
 * seconds and the taxi seconds cost points here. The restriction flags are off, so apu and flaps
 * get no mark, and their weight is spread over the seven remaining areas. The on-time score is
 * given ready-made, since scoreFlightAreas takes it as it stands and uses the minutes only for the
 * reading.
 */
const FLIGHT: FlightScoreInput = {
  tier: 'narrow_body',
  landingRateFpm: -250,
  landingGForce: 1.3,
  onTimeScore: 88,
  onTimeDeltaMin: 20,
  overspeedSec: 0,
  stallSec: 0,
  seatbeltSec: 45,
  beaconSec: 0,
  taxiOverspeedSec: 12,
  apuSec: 0,
  flapsSec: 0,
  hasSeatbeltSign: true,
  apuRestricted: false,
  flapsRestricted: false,
};

describe('the touchdown', () => {
  // Rates are signed, with descent negative. The pairs sit on the band edges: 50 is Floating but
  // 49.9 a Greaser, -100 is already Perfect, and -450 and -800 still belong to the milder band
  // while one more foot per minute drops to the next. The score is not highest at the softest
  // touch, as -99 earns 85 and -100 earns 100.
  it.each([
    [50, 60, 'Floating'],
    [49.9, 85, 'Greaser'],
    [-99, 85, 'Greaser'],
    [-100, 100, 'Perfect'],
    [-200, 100, 'Perfect'],
    [-450, 70, 'Firm'],
    [-451, 45, 'Hard'],
    [-800, 20, 'Heavy'],
    [-801, 0, 'Crash'],
  ])('grades %d fpm', (fpm, score, label) => {
    expect(scoreLandingRate(fpm)).toEqual({ score, label });
  });

  it('blends in the load when there is a reading', () => {
    // The limits 1.4 and 2.2 are inclusive: 1.4 g still earns 80 and 1.41 g drops to 55, while 2.2
    // g earns 10 and 2.21 g nothing.
    expect([1.1, 1.4, 1.41, 2.2, 2.21].map((g) => scoreLandingG(g).score)).toEqual([100, 80, 55, 10, 0]);
    // At -80 fpm the rate alone earns 85. A load of 1.2 g lifts the blend to 89, and a null load
    // leaves the rate's score as the total instead of counting as zero.
    expect([scoreLanding(-80, 1.2).total, scoreLanding(-80, null).total]).toEqual([89, 85]);
    // The sign is the typographic minus, not a hyphen, so a text comparison must use the same
    // character. A half rounds away from zero, where Math.round(-180.5) would give -180, and zero
    // carries no sign.
    expect([-180.5, 0, 12].map(formatFpm)).toEqual(['−181 fpm', '0 fpm', '+12 fpm']);
  });
});

// Being early costs nothing, and the labels change just past 15 minutes early and just past 35
// minutes late. The late scores fit a loss of 2.5 points a minute beyond 15 minutes: 16 gives
// 97.5, shown as 98, 35 gives 100 - 20 * 2.5 = 50, 36 gives 47.5, shown as 48, and 90 stops at 0.
// Half a minute rounds upwards in the reading, so -0.5 reads as on time and 0.5 as one minute
// late, although both have the label for on time.
it.each([
  [-16, 100, 'Very early', '−16 min early'],
  [-15, 100, 'Early', '−15 min early'],
  [-0.5, 100, 'On time', 'On time'],
  [0.5, 100, 'On time', '+1 min late'],
  [16, 98, 'Late', '+16 min late'],
  [35, 50, 'Late', '+35 min late'],
  [36, 48, 'Very late', '+36 min late'],
  [90, 0, 'Very late', '+90 min late'],
])('grades an arrival %d minutes off schedule', (minutes, score, label, reading) => {
  // With the schedule at 0, the arrival time in milliseconds is itself the deviation, and a
  // negative one means early.
  const result = scoreOnTime(minutes * MINUTE_MS, 0, 15, 15);
  expect([result.score, result.label, formatOnTimeDelta(result.deltaMin)]).toEqual([score, label, reading]);
});

it('makes a finding from exactly the grace, on the unrounded seconds', () => {
  // Each total tries a different edge. The 29.6 would round to 30 but makes no finding, which
  // shows that the comparison comes before the rounding. The 20 is enough by itself, 10.5 passes
  // and is then reported as 11, and neither NaN nor 0 produces a finding.
  const totals = {
    seatbeltViolationSec: 29.6,
    beaconViolationSec: 20,
    taxiOverspeedSec: 10.5,
    apuViolationSec: Number.NaN,
    flapsViolationSec: 0,
  };
  expect(foqaFindings(totals)).toEqual([
    { type: 'beacon', seconds: 20, label: 'Beacon off with engines running', extrasKey: 'beaconSec' },
    { type: 'taxi', seconds: 11, label: 'Fast taxi', extrasKey: 'taxiOverspeedSec' },
  ]);
});

it('plans the heaviest areas first, equal ones in their usual order', () => {
  // The predicate removes the on-time area, so the list holds the other eight. Seatbelt comes
  // before stall here because of its weight, whereas the scored flight below lists stall first:
  // scoreFlightAreas does not sort by weight.
  const keys = plannedAreas('regional_jet', (key) => key !== 'ontime').map(({ key }) => key);
  expect(keys).toEqual(['landing', 'speed', 'seatbelt', 'stall', 'beacon', 'taxi', 'apu', 'flaps']);
});

describe('the flight score', () => {
  // Lays the changes over the base flight and returns only the area keys, in the order in which
  // they were scored, so the expected lists below check both membership and order.
  const keysOf = (changes: Partial<FlightScoreInput>) =>
    scoreFlightAreas({ ...FLIGHT, ...changes }).areas.map(({ key }) => key);

  it('weighs the areas that apply', () => {
    const { areas, total } = scoreFlightAreas(FLIGHT);
    // The weighted scores are about 22.93 + 17.6 + 14.44 + 10 + 6.11 + 8.89 + 5.69 = 85.67, which
    // becomes 86 and leaves 14 points to share out as costs.
    expect(total).toBe(86);
    // The exact losses are about 3.73 for landing, 2.4 for ontime, 5 for seatbelt and 3.2 for
    // taxi. Their whole parts add up to 13, so the one point left of the 14 goes to the largest
    // remainder, landing, which ends at 4. Weights are compared to four decimals because they are
    // inexact fractions after being spread over the areas that apply. The seatbelt score of 55
    // fits a limit of 30 seconds: 100 - 45 / 30 * 30.
    expect(
      areas.map(({ key, score, reading, weight, cost }) => [key, score, reading, weight.toFixed(4), cost]),
    ).toEqual([
      ['landing', 86, '−250 fpm · 1.30g', '0.2667', 4],
      ['ontime', 88, '+20 min late', '0.2000', 2],
      ['speed', 100, 'clean', '0.1444', 0],
      ['stall', 100, 'clean', '0.1000', 0],
      ['seatbelt', 55, '45s', '0.1111', 5],
      ['beacon', 100, 'clean', '0.0889', 0],
      ['taxi', 64, '12s', '0.0889', 3],
    ]);
  });

  it('leaves out what the tier is not marked on and what was not read', () => {
    // A restricted APU does get a mark, and so do speed, ontime and seatbelt, but the tier gives
    // them no place, so a mark alone is not enough to be weighed.
    expect(keysOf({ tier: 'single_piston', apuRestricted: true })).toEqual(['landing', 'stall', 'beacon', 'taxi']);
    // Here the marks decide instead of the tier: a null on-time score and an absent seatbelt sign
    // remove two areas, and the flaps restriction adds one. The apu area stays out because the
    // base flight leaves its flag off.
    expect(keysOf({ onTimeScore: null, hasSeatbeltSign: false, flapsRestricted: true })).toEqual([
      'landing',
      'speed',
      'stall',
      'beacon',
      'taxi',
      'flaps',
    ]);
    // Without a touchdown the total is 0 and not 100, and no costs are listed, so callers cannot
    // expect costs and total to add up to 100 in this case.
    expect(scoreFlightAreas({ ...FLIGHT, landingRateFpm: null })).toEqual({ areas: [], total: 0 });
  });

  it('accounts for every lost point, each area within a point of its exact share', () => {
    // The constant makes clean areas frequent, since a random double would seldom be exactly 0.
    // Without the noNaN option fc.double can also yield NaN, which countedSeconds turns into 0
    // seconds and so into a clean area.
    const seconds = fc.oneof(fc.constant(0), fc.double({ min: 0, max: 90 }));
    // The fields not listed keep their base values, such as 12 taxi seconds and a load of 1.3 g.
    // The landing rate must never be null here, because an ungraded flight has no areas and a
    // total of 0, which would break the sum below. By default fc.option yields null now and then,
    // so flights without an on-time score are covered too.
    const flights = fc.record({
      tier: fc.constantFrom(...TIER_DISPLAY_ORDER),
      landingRateFpm: fc.integer({ min: -900, max: 100 }),
      onTimeScore: fc.option(fc.integer({ min: 0, max: 100 })),
      overspeedSec: seconds,
      stallSec: seconds,
      seatbeltSec: seconds,
      beaconSec: seconds,
      apuSec: seconds,
      apuRestricted: fc.boolean(),
    });
    const costsAddUp = fc.property(flights, (flight) => {
      const { areas, total } = scoreFlightAreas({ ...FLIGHT, ...flight });
      // The sum starts from the total, so whole-point costs and total must meet at exactly 100.
      expect(areas.reduce((sum, { cost }) => sum + cost, total)).toBe(100);
      // A cost is the floor of the exact share or one more, so it stays less than a point away.
      // Handing the extra points to the largest remainders first keeps them from areas that lost
      // nothing.
      for (const { cost, weight, score } of areas) expect(Math.abs(cost - weight * (100 - score))).toBeLessThan(1);
    });
    // The fixed seed draws the same 500 flights on each run, so a failure can be repeated.
    fc.assert(costsAddUp, { seed: 1, numRuns: 500 });
  });
});
