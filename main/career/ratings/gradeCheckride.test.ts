/*
 * Pins down the edges of gradeCheckride: a ride exactly at the limits passes, and a step past one
 * limit gives one failure. Each case changes a few fields of a shared baseline, so a broken test
 * points to that change.
 */
import { expect, test } from 'vitest';
import { CHECKRIDE_STANDARD } from '#shared/balancing/ratings.ts';
import type { ScoreArea, ScoreAreaKey } from '#shared/flights/scoring/score.ts';
import { type CheckrideMeasures, gradeCheckride } from './gradeCheckride.ts';

/**
 * The rate of -400.5 sits at the edge because Math.round takes it to -400, while the -400.6 used
 * below becomes -401.
 */
const AT_THE_LIMITS: CheckrideMeasures = {
  arrivalDistanceNm: 3,
  arrivalIcao: 'EHRD',
  landingRateFpm: -400.5,
  landingGForce: 1.6,
  overspeedSec: 10,
  stallSec: 5,
  seatbeltSec: 30,
  beaconSec: 20,
  taxiOverspeedSec: 10,
  apuSec: 20,
  scoreTotal: 70,
  hasApu: true,
  hasSeatbeltSign: true,
};

const area = (key: ScoreAreaKey): ScoreArea => ({
  key,
  name: key,
  detail: '',
  weight: 0.5,
  reading: '',
  score: 80,
  cost: 10,
});
/**
 * One area for each key that a failure can mark, so the tests can see which line is flagged.
 */
const AREAS = (['landing', 'speed', 'stall', 'seatbelt', 'beacon', 'taxi', 'apu'] as const).map(area);

const grade = (changes: Partial<CheckrideMeasures>) =>
  gradeCheckride({ ...AT_THE_LIMITS, ...changes }, CHECKRIDE_STANDARD, AREAS);

// A missing G reading, a time that is not a number, and times for equipment the aircraft lacks
// must not fail a ride.
test.each<Partial<CheckrideMeasures>>([
  {},
  { landingGForce: null },
  { overspeedSec: Number.NaN },
  { hasApu: false, apuSec: 900, hasSeatbeltSign: false, seatbeltSec: 900 },
])('a ride at the limits passes with %o', (changes) => {
  expect(grade(changes)).toMatchObject({ passed: true, failures: [] });
});

test.each<[Partial<CheckrideMeasures>, string, string, string[]]>([
  [{ arrivalDistanceNm: 4 }, 'within 3 NM of EHRD', '4 NM away', ['arrival']],
  [{ arrivalDistanceNm: null }, 'within 3 NM of EHRD', 'no arrival recorded', ['arrival']],
  [{ landingRateFpm: null, landingGForce: 3 }, 'a touchdown at the destination', 'none observed', ['landing']],
  [{ landingRateFpm: -400.6 }, '400 fpm or softer', '401 fpm', ['landing']],
  [{ landingGForce: 1.61 }, '1.60g or less', '1.61g', ['landing']],
  [{ overspeedSec: 10.4 }, '10s or less', '10s', ['speed']],
  [{ stallSec: 6 }, '5s or less', '6s', ['stall']],
  [{ seatbeltSec: 31 }, '30s or less', '31s', ['seatbelt']],
  [{ beaconSec: 21 }, '20s or less', '21s', ['beacon']],
  [{ taxiOverspeedSec: 11 }, '10s or less', '11s', ['taxi']],
  [{ apuSec: 21 }, '20s or less', '21s', ['apu']],
  [{ scoreTotal: 69 }, '70 or better', '69', []],
])('%o fails that item alone', (changes, required, actual, failedLines) => {
  const { passed, failures, lines } = grade(changes);
  // toMatchObject also compares array length, so a second failure would break the test.
  expect({ passed, failures }).toMatchObject({ passed: false, failures: [{ required, actual }] });
  expect(lines.filter(({ failed }) => failed).map(({ key }) => key)).toEqual(failedLines);
});
