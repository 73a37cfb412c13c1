/*
 * Judges a flown check ride against a standard and answers the verdict, the failures, and a line
 * for the arrival and for each score area. Small checks each return a list of failures, empty when
 * the rule is met; gradeCheckride joins the lists, and the ride passes when the joined list is
 * empty. The failures also decide which lines are marked as failed, so a good area score does not
 * clear a broken limit.
 */
import type { CheckrideStandard } from '#shared/balancing/ratings.ts';
import type { ScoreArea, ScoreAreaKey } from '#shared/flights/scoring/score.ts';
import type {
  CheckrideFailure,
  CheckrideFailureKey,
  CheckrideLine,
  CheckrideVerdict,
} from '#shared/ratings/checkrideVerdict.ts';

/** What the standard is applied to. */
export interface CheckrideMeasures {
  /** From the end of the track to the filed arrival; null when either is unknown. */
  arrivalDistanceNm: number | null;
  arrivalIcao: string;
  /**
   * Null when no touchdown was observed. The sign is dropped before grading, so -400 and 400 count
   * alike.
   */
  landingRateFpm: number | null;
  /**
   * Null leaves the load ungraded and does not fail the ride.
   */
  landingGForce: number | null;
  overspeedSec: number;
  stallSec: number;
  seatbeltSec: number;
  beaconSec: number;
  taxiOverspeedSec: number;
  apuSec: number;
  scoreTotal: number;
  /**
   * Without an APU the time in apuSec is ignored; hasSeatbeltSign does the same for seatbeltSec.
   */
  hasApu: boolean;
  hasSeatbeltSign: boolean;
}

/**
 * Arrival and score are absent: the arrival has a line of its own, and the total score belongs to
 * no single area.
 */
const AREA_OF_FAILURE: Partial<Record<CheckrideFailureKey, ScoreAreaKey>> = {
  'no-touchdown': 'landing',
  'landing-rate': 'landing',
  'landing-g': 'landing',
  overspeed: 'speed',
  stall: 'stall',
  seatbelt: 'seatbelt',
  beacon: 'beacon',
  taxi: 'taxi',
  apu: 'apu',
};

export function gradeCheckride(
  measures: CheckrideMeasures,
  standard: CheckrideStandard,
  areas: readonly ScoreArea[],
): Pick<CheckrideVerdict, 'passed' | 'failures' | 'lines'> {
  const missedArrival = arrivalFailures(measures, standard);
  const failures = [
    ...missedArrival,
    ...landingFailures(measures, standard),
    ...disciplineFailures(measures, standard),
    ...scoreFailures(measures, standard),
  ];
  // An arrival or score failure puts undefined in the set, which matches no area key.
  const failedAreas = new Set(failures.map(({ key }) => AREA_OF_FAILURE[key]));
  const lines = [
    arrivalLine(measures, missedArrival.length > 0),
    ...areas.map(({ key, name, score, reading }) => ({
      key,
      name,
      score,
      detail: reading,
      failed: failedAreas.has(key),
    })),
  ];
  return { passed: failures.length === 0, failures, lines };
}

function arrivalLine({ arrivalDistanceNm, arrivalIcao }: CheckrideMeasures, failed: boolean): CheckrideLine {
  const detail = arrivalDistanceNm === null ? 'not recorded' : `${arrivalIcao} · ${arrivalDistanceNm.toFixed(1)} NM`;
  // There is no partial credit for the arrival: the score is either 100 or 0.
  return { key: 'arrival', name: 'Arrival', score: failed ? 0 : 100, detail, failed };
}

function arrivalFailures(
  { arrivalDistanceNm, arrivalIcao }: CheckrideMeasures,
  standard: CheckrideStandard,
): CheckrideFailure[] {
  // An unknown distance counts as a miss. The limit itself passes: with 3 NM allowed, 3 passes and
  // 4 fails.
  if (arrivalDistanceNm !== null && arrivalDistanceNm <= standard.arrivalProximityNm) return [];
  return [
    {
      key: 'arrival',
      label: 'Arrival at the filed destination',
      required: `within ${standard.arrivalProximityNm} NM of ${arrivalIcao}`,
      actual: arrivalDistanceNm === null ? 'no arrival recorded' : `${Math.round(arrivalDistanceNm)} NM away`,
    },
  ];
}

function landingFailures(
  { landingRateFpm, landingGForce }: CheckrideMeasures,
  { maxLandingRateFpm, maxLandingG }: CheckrideStandard,
): CheckrideFailure[] {
  // Without a touchdown there is nothing to measure, so this single failure replaces the rate and
  // load checks.
  if (landingRateFpm === null) {
    return [
      { key: 'no-touchdown', label: 'Landing', required: 'a touchdown at the destination', actual: 'none observed' },
    ];
  }
  const failures: CheckrideFailure[] = [];
  // Rounded before it is compared, so the verdict agrees with the figure shown: -400.5 becomes 400
  // and passes a limit of 400, while -400.6 becomes 401 and fails.
  const fpm = Math.abs(Math.round(landingRateFpm));
  if (fpm > maxLandingRateFpm) {
    failures.push({
      key: 'landing-rate',
      label: 'Touchdown rate',
      required: `${maxLandingRateFpm} fpm or softer`,
      actual: `${fpm} fpm`,
    });
  }
  // Tested apart from the rate, so a hard landing can fail on both.
  if (landingGForce !== null && landingGForce > maxLandingG) {
    failures.push({
      key: 'landing-g',
      label: 'Touchdown load',
      required: `${maxLandingG.toFixed(2)}g or less`,
      actual: `${landingGForce.toFixed(2)}g`,
    });
  }
  return failures;
}

function disciplineFailures(measures: CheckrideMeasures, standard: CheckrideStandard): CheckrideFailure[] {
  // Equipment the aircraft lacks counts as 0 seconds, whatever time was recorded for it.
  const seatbeltSec = measures.hasSeatbeltSign ? measures.seatbeltSec : 0;
  const apuSec = measures.hasApu ? measures.apuSec : 0;
  return [
    ...overLimit('overspeed', 'Time in overspeed', measures.overspeedSec, standard.maxOverspeedSec),
    ...overLimit('stall', 'Time in stall warning', measures.stallSec, standard.maxStallSec),
    ...overLimit('seatbelt', 'Seatbelt sign off when required', seatbeltSec, standard.maxSeatbeltSec),
    ...overLimit('beacon', 'Beacon off with engines running', measures.beaconSec, standard.maxBeaconSec),
    ...overLimit('taxi', 'Taxi above the speed limit', measures.taxiOverspeedSec, standard.maxTaxiOverspeedSec),
    ...overLimit('apu', 'APU running airborne', apuSec, standard.maxApuSec),
  ];
}

function overLimit(key: CheckrideFailureKey, label: string, seconds: number, limit: number): CheckrideFailure[] {
  // A reading that is not finite gives no failure. The raw seconds are compared and rounding is
  // left to the text, so 10.4 against a limit of 10 fails but reads 10s.
  if (!Number.isFinite(seconds) || seconds <= limit) return [];
  return [{ key, label, required: `${limit}s or less`, actual: `${Math.round(seconds)}s` }];
}

function scoreFailures({ scoreTotal }: CheckrideMeasures, { minScore }: CheckrideStandard): CheckrideFailure[] {
  // The minimum itself passes: 70 meets a minimum of 70 and 69 does not.
  if (scoreTotal >= minScore) return [];
  return [{ key: 'score', label: 'Overall score', required: `${minScore} or better`, actual: String(scoreTotal) }];
}
