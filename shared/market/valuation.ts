import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import {
  type ConditionGrade,
  DEALER_CUT_RATIO,
  HOURS_WEAR_MAX,
  HOURS_WEAR_PER_HOUR,
  USED_GRADE_BANDS,
} from '#shared/balancing/market.ts';
import { ONE_YEAR_MS } from '#shared/math/durations.ts';

export interface SaleValuation {
  /** What the pilot receives. */
  salePrice: number;
  conditionGrade: ConditionGrade;
  /** Share of the purchase price lost to age and hours, before the dealer's cut. */
  wearFraction: number;
  dealerCut: number;
}

export function currentAgeYears(owned: OwnedAircraft, now = Date.now()): number {
  return owned.ageYearsAtPurchase + Math.max(0, (now - owned.purchasedAt) / ONE_YEAR_MS);
}

export function gradeFromAge(ageYears: number): ConditionGrade {
  if (ageYears < USED_GRADE_BANDS.good.ageMin) return 'excellent';
  if (ageYears < USED_GRADE_BANDS.fair.ageMin) return 'good';
  if (ageYears < USED_GRADE_BANDS.high_time.ageMin) return 'fair';
  return 'high_time';
}

/** The discount off the new price, from 0 to 1: linear inside a grade's band, with a step between grades. */
function depreciationForAge(ageYears: number, grade: ConditionGrade): number {
  const { ageMin, ageMax, discountMin, discountMax } = USED_GRADE_BANDS[grade];
  if (ageYears <= ageMin) return discountMin;
  if (ageYears >= ageMax) return discountMax;
  return discountMin + ((ageYears - ageMin) / (ageMax - ageMin)) * (discountMax - discountMin);
}

function valueLeftAtAge(ageYears: number): number {
  return 1 - depreciationForAge(ageYears, gradeFromAge(ageYears));
}

/** Value is relative to what the pilot paid, so a bargain cannot be flipped for a profit. */
export function computeSalePrice(owned: OwnedAircraft, now = Date.now()): SaleValuation {
  const ageYears = currentAgeYears(owned, now);
  const ageRatio = Math.min(1, valueLeftAtAge(ageYears) / Math.max(0.01, valueLeftAtAge(owned.ageYearsAtPurchase)));
  const hoursFlown = Math.max(0, owned.totalHours - owned.hoursAtPurchase);
  const valueRatio = ageRatio * (1 - Math.min(HOURS_WEAR_MAX, hoursFlown * HOURS_WEAR_PER_HOUR));
  const beforeDealer = owned.purchasePrice * valueRatio;
  const dealerCut = Math.round(beforeDealer * DEALER_CUT_RATIO);
  return {
    salePrice: Math.max(1, Math.round(beforeDealer - dealerCut)),
    conditionGrade: gradeFromAge(ageYears),
    wearFraction: Math.max(0, 1 - valueRatio),
    dealerCut,
  };
}
