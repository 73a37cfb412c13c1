import type { AircraftTier } from '#shared/aircraft/aircraftType.ts';
import { END_FLIGHT_PROXIMITY_NM } from './flightRules.ts';
import { SCORE_LIMITS } from './scoreWeights.ts';

/** The price of the first rating in a tier. Later ones cost their group's dearest type rating. */
export const TIER_UNLOCK_COST: Readonly<Record<AircraftTier, number>> = {
  single_piston: 0,
  twin_piston: 12_000,
  turboprop: 35_000,
  business_jet: 50_000,
  regional_jet: 60_000,
  narrow_body: 90_000,
  wide_body: 130_000,
  heavy: 180_000,
  supersonic: 250_000,
};

/** The pilot's share of a rating that the employer's fleet uses; `licenses.sponsored_ratio` overrides it. */
export const SPONSORED_RATING_COST_RATIO = 0.1;

export const CHECKRIDE_ATTEMPTS_PER_ENROLMENT = 3;
/** Share of the rating's price for a new enrolment once the attempts are spent. */
export const CHECKRIDE_RETAKE_RATIO = 0.4;
export const CHECKRIDE_DEADLINE_HOURS = 12;
export const CHECKRIDE_XP_REWARD = 250;

/** Both ends are allowed. */
export const CHECKRIDE_DISTANCE_BAND: Readonly<Record<AircraftTier, { minNm: number; maxNm: number }>> = {
  single_piston: { minNm: 30, maxNm: 100 },
  twin_piston: { minNm: 40, maxNm: 120 },
  turboprop: { minNm: 50, maxNm: 160 },
  business_jet: { minNm: 60, maxNm: 200 },
  regional_jet: { minNm: 60, maxNm: 200 },
  narrow_body: { minNm: 70, maxNm: 240 },
  wide_body: { minNm: 150, maxNm: 400 },
  heavy: { minNm: 200, maxNm: 500 },
  supersonic: { minNm: 300, maxNm: 700 },
};

export interface CheckrideStandard {
  arrivalProximityNm: number;
  /** A magnitude. */
  maxLandingRateFpm: number;
  maxLandingG: number;
  maxOverspeedSec: number;
  maxStallSec: number;
  maxSeatbeltSec: number;
  maxBeaconSec: number;
  maxTaxiOverspeedSec: number;
  maxApuSec: number;
  minScore: number;
}

export const CHECKRIDE_STANDARD: Readonly<CheckrideStandard> = {
  arrivalProximityNm: END_FLIGHT_PROXIMITY_NM,
  maxLandingRateFpm: 400,
  maxLandingG: 1.6,
  maxOverspeedSec: SCORE_LIMITS.speed,
  maxStallSec: SCORE_LIMITS.stall,
  maxSeatbeltSec: SCORE_LIMITS.seatbelt,
  maxBeaconSec: SCORE_LIMITS.beacon,
  maxTaxiOverspeedSec: SCORE_LIMITS.taxi,
  maxApuSec: SCORE_LIMITS.apu,
  minScore: 70,
};
