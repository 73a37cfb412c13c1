/*
 * Broadcasts a made-up flight-completed event that carries a check ride verdict, either passed or
 * failed. The pilot is the one real part. Scores, landing figures and verdict lines are fixed, and
 * the passed flag chooses between two prepared sets, which have to tell the same story in the
 * event and in the verdict.
 */
import { requirePilot } from '#main/career/pilot/currentPilot.ts';
import { broadcast } from '#main/platform/broadcast.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { CHECKRIDE_STANDARD } from '#shared/balancing/ratings.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import type { CheckrideFailure, CheckrideLine, CheckrideVerdict } from '#shared/ratings/checkrideVerdict.ts';

const COVERED_CODES = ['A319', 'A320', 'A20N', 'A21N'];
const BLOCK_MINUTES = 41;

type Mark = [score: number, detail: string];
const CLEAN: Mark = [100, 'clean'];

/**
 * Each line holds its mark for a passed ride and then for a failed one. The scores in the first
 * column must not fall below the standard's minimum, or a passed ride would show a failed line.
 */
const LINES: [key: CheckrideLine['key'], name: string, onPass: Mark, onFail: Mark][] = [
  ['arrival', 'Arrival', [100, 'EBBR · 0.4 NM'], [100, 'EBBR · 1.1 NM']],
  ['landing', 'Landing technique', [95, '182 fpm · 1.18g'], [45, '612 fpm · 1.71g']],
  ['speed', 'Speed control', CLEAN, [0, '34s']],
  ['stall', 'Stall margin', CLEAN, CLEAN],
  ['seatbelt', 'Cabin discipline', [88, '12s'], [91, '9s']],
  ['beacon', 'Beacon discipline', CLEAN, CLEAN],
  ['taxi', 'Ground handling', [79, '7s'], [82, '6s']],
  ['apu', 'APU discipline', CLEAN, CLEAN],
];

/**
 * The actual values repeat the 612 fpm and 34s of LINES and of the broadcast event, so a change to
 * one has to reach the others.
 */
const FAILURES: CheckrideFailure[] = [
  { key: 'landing-rate', label: 'Touchdown rate', required: '400 fpm or softer', actual: '612 fpm' },
  { key: 'overspeed', label: 'Time in overspeed', required: '10s or less', actual: '34s' },
];

/** Shows a check ride's result. Nothing is flown, written or granted. */
export function stageCheckride(repos: Repositories, passed: boolean): void {
  const now = Date.now();
  // The pilot is read while the event is being built, so without a pilot this throws and nothing
  // is broadcast.
  broadcast('flight-completed', {
    pilot: requirePilot(repos, 'No pilot to stage a check ride for.'),
    payout: 0,
    xpReward: 250,
    isAirline: false,
    autoCompleted: false,
    flightLogId: 0,
    blockMinutes: BLOCK_MINUTES,
    distanceNm: 85,
    departureIcao: 'EHAM',
    arrivalIcao: 'EBBR',
    divertedToIcao: null,
    scoreTotal: passed ? 92 : 61,
    landingRateFpm: passed ? -182 : -612,
    landingGForce: passed ? 1.18 : 1.71,
    onTimeDeltaMin: null,
    onTimeScore: null,
    onTimeLabel: null,
    scheduledDepartureAt: null,
    scheduledArrivalAt: null,
    actualDepartureAt: now - BLOCK_MINUTES * MINUTE_MS,
    actualArrivalAt: now,
    fuelBurnedKg: null,
    reputationDelta: 0,
    overspeedSec: passed ? 0 : 34,
    stallSec: 0,
    scoreAreas: [],
    checkride: stagedVerdict(passed),
  });
}

function stagedVerdict(passed: boolean): CheckrideVerdict {
  return {
    groupKey: 'family:a320',
    groupLabel: 'Airbus A320 family',
    tier: 'narrow_body',
    tierLabel: 'Narrow-body',
    aircraftCode: 'A320',
    coveredCodes: COVERED_CODES,
    passed,
    failures: passed ? [] : FAILURES,
    lines: LINES.map(([key, name, onPass, onFail]) => {
      const [score, detail] = passed ? onPass : onFail;
      // The failed mark is computed from the score, not written in the table. On a failed ride
      // that flags landing with 45 and speed with 0.
      return { key, name, score, detail, failed: score < CHECKRIDE_STANDARD.minScore };
    }),
    standard: CHECKRIDE_STANDARD,
    grantedCodes: passed ? COVERED_CODES : [],
    wasTierUnlock: passed,
    feePaid: 90_000,
    retakeFee: 36_000,
    attemptsTotal: 3,
    attemptsUsed: 1,
    attemptsRemaining: passed ? 0 : 2,
  };
}
