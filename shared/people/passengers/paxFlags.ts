/*
 * Estimates the special-service passengers by drawing each count around an expected share of the
 * total. The early returns use no random numbers. After them the fields are drawn in the order
 * written, so moving one changes the counts that a seed gives.
 */
import type { Rng } from '#shared/random/Rng.ts';
import type { PaxFlags } from '../roster.ts';
import { bookedPax, type PaxFlight } from './paxFlight.ts';
import { AIRLINER_MIN_SEATS, SPECIAL_SERVICE_RATES } from './paxTables.ts';

const LONG_HAUL_MIN_RANGE_NM = 3500;
const DOMESTIC_MINORS_FACTOR = 1.4;
const MAX_INFANTS = 8;

/** How many passengers need special service. */
export function paxFlags(rng: Rng, total: number, flight: PaxFlight): PaxFlags {
  const none = { vips: 0, unaccompaniedMinors: 0, wheelchairs: 0, infants: 0 };
  if (total === 0 || bookedPax(flight) !== null || flight.operation === 'ferry') return none;
  if (flight.operation === 'vip') return { ...none, vips: 1 };
  if (flight.aircraft.paxTypical < AIRLINER_MIN_SEATS) return none;

  const rates = SPECIAL_SERVICE_RATES[flight.airlineType ?? 'none'];
  // Picks the short-haul or long-haul entry of each rate pair, by the range of the type and not by
  // the length of the route.
  const haul = flight.aircraft.rangeNm >= LONG_HAUL_MIN_RANGE_NM ? 1 : 0;
  const minorsFactor = flight.departureCountry === flight.arrivalCountry ? DOMESTIC_MINORS_FACTOR : 1;
  return {
    vips: sampleCount(rng, total * rates.vips[haul]),
    unaccompaniedMinors: sampleCount(rng, total * (rates.unaccompaniedMinors[haul] * minorsFactor)),
    wheelchairs: sampleCount(rng, total * rates.wheelchairs[haul]),
    infants: Math.min(MAX_INFANTS, sampleCount(rng, total * rates.infants[haul])),
  };
}

function sampleCount(rng: Rng, expected: number): number {
  // A rate of zero skips the draw as well, which shifts the numbers that later counts receive.
  if (expected <= 0) return 0;
  const spread = Math.sqrt(expected);
  // For 180 passengers at 0.012 the expectation is 2.16 and the spread about 1.47, so the result
  // runs from 1 to 4.
  return Math.max(0, Math.round(expected + rng.between(-spread, spread)));
}
