import type { AircraftTier } from '#shared/aircraft/aircraftType.ts';
import { roundToStep } from '#shared/math/rounding.ts';

export const PAYOUT_PER_NM = 4.5;
export const PAYOUT_ROUND_TO = 50;
export const PAYOUT_MIN = 500;

const XP_PER_NM = 1;
const XP_ROUND_TO = 10;
export const XP_MIN = 100;

export const XP_TIER_MULTIPLIER: Readonly<Record<AircraftTier, number>> = {
  single_piston: 1,
  twin_piston: 1.1,
  turboprop: 1.25,
  business_jet: 1.35,
  regional_jet: 1.5,
  narrow_body: 1.75,
  wide_body: 2.1,
  heavy: 2.5,
  supersonic: 3,
};

const BYO_PAYOUT_PER_NM = 8;
const BYO_PAYOUT_PER_PAX_NM = 0.4;
const BYO_XP_PER_PAX_NM = 0.05;

/** Payout factor of an own-aircraft job, by the tier of the aircraft that flies it. */
export const CHARTER_OWN_AIRCRAFT_MULT: Readonly<Record<AircraftTier, number>> = {
  single_piston: 1,
  twin_piston: 1.3,
  turboprop: 1.9,
  business_jet: 2.5,
  regional_jet: 3.2,
  narrow_body: 4.5,
  wide_body: 6.5,
  heavy: 8.5,
  supersonic: 11,
};

const settlePayout = (raw: number) => Math.max(PAYOUT_MIN, roundToStep(raw, PAYOUT_ROUND_TO));
const settleXp = (raw: number) => Math.max(XP_MIN, roundToStep(raw, XP_ROUND_TO));

export function payoutForRoute(distanceNm: number): number {
  return settlePayout(distanceNm * PAYOUT_PER_NM);
}

export function xpForLeg(distanceNm: number, tier?: AircraftTier | null): number {
  return settleXp(distanceNm * XP_PER_NM * (tier ? XP_TIER_MULTIPLIER[tier] : 1));
}

function rawByoPayout(distanceNm: number, pax: number): number {
  return BYO_PAYOUT_PER_NM * distanceNm + BYO_PAYOUT_PER_PAX_NM * pax * distanceNm;
}

/** The payout that the board lists for an own-aircraft job, before an aircraft is chosen. */
export function payoutForByoCharter(distanceNm: number, pax: number): number {
  return settlePayout(rawByoPayout(distanceNm, pax));
}

/** What the job pays when it is flown in an owned aircraft of this tier. */
export function payoutForByoCharterInAircraft(distanceNm: number, pax: number, tier: AircraftTier): number {
  return settlePayout(rawByoPayout(distanceNm, pax) * CHARTER_OWN_AIRCRAFT_MULT[tier]);
}

export function xpForByoCharter(distanceNm: number, pax: number): number {
  return settleXp(XP_PER_NM * distanceNm + BYO_XP_PER_PAX_NM * pax * distanceNm);
}
