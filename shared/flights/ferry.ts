/*
 * Prices an empty repositioning flight from the whole-mile distance between two positions: a base
 * fee plus a per-mile rate set by the aircraft's category, rounded to a step.
 */
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { FERRY_BASE_FEE, FERRY_COST_PER_NM } from '#shared/balancing/travel.ts';
import { type Position, wholeNmBetween } from '#shared/geo/distance.ts';
import { roundToStep } from '#shared/math/rounding.ts';

export interface FerryQuote {
  distanceNm: number;
  cost: number;
}

const FERRY_ROUND_TO = 100;

/** The price of having an owned aircraft flown empty to another airport. */
export function computeFerryCost(
  aircraft: Pick<AircraftType, 'category'>,
  origin: Position,
  destination: Position,
): FerryQuote {
  const distanceNm = wholeNmBetween(origin, destination);
  // Without this exit, a ferry to the same place would still cost the base fee.
  if (distanceNm === 0) return { distanceNm, cost: 0 };
  const price = FERRY_BASE_FEE + distanceNm * FERRY_COST_PER_NM[aircraft.category];
  // The floor comes after the rounding, so rounding can't take a short hop below the base fee.
  return { distanceNm, cost: Math.max(FERRY_BASE_FEE, roundToStep(price, FERRY_ROUND_TO)) };
}
