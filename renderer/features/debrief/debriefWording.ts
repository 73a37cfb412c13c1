/*
 * Turns the raw figures of a finished flight into the short texts the debrief shows. Each helper
 * is a pure function that copes with missing data by leaving a part out, falling back to a general
 * name or returning null. The hourly rate is shared: fuel burn uses it here and the reward ledger
 * uses it for pay.
 */
import { formatNumber } from '#renderer/format/numbers.ts';
import type { Formatters } from '#renderer/format/useFormat.ts';
import type { FlightCompletionResult } from '#shared/flights/flightEndings.ts';
import type { FlightLogEntry } from '#shared/flights/flightLog.ts';
import { HARD_LANDING_G } from '#shared/flights/scoring/landing.ts';
import { round } from '#shared/math/rounding.ts';
import { formatBlockMinutes } from '#shared/text/blockTime.ts';

/** Over a shorter block, a figure per hour would be nonsense. */
const LEAST_MINUTES_FOR_A_RATE = 5;
const HEAVY_LANDING_G = 1.8;

export interface Fact {
  label: string;
  value: string;
}

type Identity = Pick<FlightLogEntry, 'callsign' | 'aircraftCode' | 'registration'>;
type Figures = Pick<FlightCompletionResult, 'landingGForce' | 'blockMinutes' | 'distanceNm' | 'fuelBurnedKg'>;

export function identityLine(entry: Identity | null, typeName: string | undefined, isAirline: boolean): string {
  // The type name wins over the aircraft code. Filtering drops empty strings as well as null and
  // undefined, so a blank registration leaves no dangling separator. If nothing remains, the
  // joined text is empty and the general name takes over.
  const parts = [entry?.callsign, typeName ?? entry?.aircraftCode, entry?.registration].filter(Boolean);
  return parts.join(' · ') || (isAirline ? 'Airline rotation' : 'Charter');
}

export function perBlockHour(amount: number, blockMinutes: number): number | null {
  return blockMinutes >= LEAST_MINUTES_FOR_A_RATE ? round((amount / blockMinutes) * 60) : null;
}

export function flightFacts(result: Figures, pax: number, format: Pick<Formatters, 'distance' | 'weight'>): Fact[] {
  const { landingGForce, blockMinutes, distanceNm, fuelBurnedKg } = result;
  // Unknown fuel must stay null here, since arithmetic on null would count it as zero and report a
  // burn of nothing.
  const burnRate = fuelBurnedKg === null ? null : perBlockHour(fuelBurnedKg, blockMinutes);
  // The order of the keys is the order on screen. An entry that was not measured evaluates to
  // false and is removed below.
  const values = {
    'Peak G': landingGForce !== null && `${landingGForce.toFixed(2)} g`,
    Block: formatBlockMinutes(blockMinutes),
    Distance: format.distance(distanceNm),
    'Fuel burned': fuelBurnedKg !== null && format.weight(round(fuelBurnedKg)),
    'Avg burn': burnRate !== null && `${format.weight(burnRate)}/h`,
    Carried: pax > 0 && `${formatNumber(pax)} pax`,
  };
  return Object.entries(values).flatMap(([label, value]) => (value ? [{ label, value }] : []));
}

/** Null for a touchdown that needs no remark. */
export function hardLandingRemark(gForce: number | null): { title: string; detail: string } | null {
  // The lower bound is inclusive, so a landing at exactly the threshold gets a remark. From 1.8 g
  // the heavier wording replaces it.
  if (gForce === null || gForce < HARD_LANDING_G) return null;
  const peak = `peak ${gForce.toFixed(2)}g`;
  return gForce >= HEAVY_LANDING_G
    ? { title: 'Heavy landing', detail: `${peak}, gear inspection territory` }
    : { title: 'Hard landing', detail: `${peak}, the cabin felt that` };
}
