/*
 * Generates random used-aircraft listings for the market. Each slot of a batch draws a type, an
 * airport and a condition grade; the grade's band limits age and discount, and from those follow
 * the hours and the price. Nothing is stored here: the caller supplies the time and the price
 * multiplier and gets the listings back.
 */
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { UsedAircraftListing } from '#shared/aircraft/ownedAircraft.ts';
import {
  type ConditionGrade,
  USED_AIRCRAFT_BATCH_SIZE,
  USED_GRADE_BANDS,
  USED_GRADE_WEIGHTS,
  USED_HOURS_PER_YEAR_MAX,
  USED_HOURS_PER_YEAR_MIN,
} from '#shared/balancing/market.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { roundToDecimals } from '#shared/math/rounding.ts';
import { pickRandom } from '#shared/random/Rng.ts';
import { pickWeighted, randInRange, randomId } from '#shared/random/unseeded.ts';
import { marketRegistration } from './registrations.ts';

/**
 * Applied after the discount and the multiplier, so a cheap type in a weak market cannot fall
 * below it.
 */
const MIN_LIST_PRICE = 1000;
const GRADES = Object.keys(USED_GRADE_BANDS) as ConditionGrade[];

/** One market's worth of listings; types and airports may repeat. Empty when there is no type or no airport. */
export function generateUsedBatch(
  pool: readonly AircraftType[],
  airports: readonly Airport[],
  now: number,
  priceMultiplier: number,
): UsedAircraftListing[] {
  return Array.from({ length: USED_AIRCRAFT_BATCH_SIZE }).flatMap(() => {
    const aircraft = pickRandom(pool);
    const airport = pickRandom(airports);
    return aircraft && airport ? [buildListing(aircraft, airport, now, priceMultiplier)] : [];
  });
}

function buildListing(
  aircraft: AircraftType,
  airport: Airport,
  now: number,
  priceMultiplier: number,
): UsedAircraftListing {
  const conditionGrade = pickGrade();
  const band = USED_GRADE_BANDS[conditionGrade];
  // Hours are computed from the unrounded age: 7.46 years at 400 hours a year is listed as 7.5
  // years with 2,984 hours.
  const ageYears = randInRange(band.ageMin, band.ageMax);
  const hoursPerYear = randInRange(USED_HOURS_PER_YEAR_MIN, USED_HOURS_PER_YEAR_MAX);
  // A fraction of the price when new: 200,000 with a discount of 0.4 and a multiplier of 1.1 is
  // listed at 132,000.
  const discount = randInRange(band.discountMin, band.discountMax);
  return {
    id: `USED-${now.toString(36)}-${randomId()}`,
    aircraftCode: aircraft.code,
    registration: marketRegistration(),
    ageYears: roundToDecimals(ageYears, 1),
    totalHours: Math.round(ageYears * hoursPerYear),
    conditionGrade,
    listPrice: Math.max(MIN_LIST_PRICE, Math.round(aircraft.purchasePrice * (1 - discount) * priceMultiplier)),
    locationIcao: airport.icao,
    generatedAt: now,
  };
}

function pickGrade(): ConditionGrade {
  // The fallback covers a weighted pick that yields nothing.
  return pickWeighted(GRADES, (grade) => USED_GRADE_WEIGHTS[grade]) ?? 'good';
}
