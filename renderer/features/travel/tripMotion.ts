import type { TravelLeg } from '#shared/flights/travel.ts';
import { clamp, roundToStep } from '#shared/math/rounding.ts';
import { sumOf } from '#shared/math/sum.ts';

const MIN_MS = 2100;
const MAX_MS = 7700;
const MS_PER_NM = 1.8;

// The shares of a leg over which the animated flight climbs and descends; the gain steepens both.
const CLIMB_SHARE = 0.16;
const DESCENT_SHARE = 0.2;
const RAMP_GAIN = 1.5;

interface TripPosition {
  legIndex: number;
  legFraction: number;
  flownNm: number;
  remainingNm: number;
  totalNm: number;
}

interface FlightState {
  altitudeFt: number;
  groundSpeedKts: number;
}

export function travelDurationMs(distanceNm: number, pace = 1): number {
  return clamp(MIN_MS + distanceNm * MS_PER_NM, MIN_MS, MAX_MS) * pace;
}

export function easeInOut(t: number): number {
  return t * t * (3 - 2 * t);
}

/** Where a share of the whole distance falls. A stop belongs to the leg that ends there. */
export function positionAlong(legs: readonly { distanceNm: number }[], progress: number): TripPosition {
  const totalNm = sumOf(legs, ({ distanceNm }) => distanceNm);
  const flownNm = totalNm * clamp(progress, 0, 1);
  const distances = { flownNm, remainingNm: totalNm - flownNm, totalNm };

  let startNm = 0;
  for (const [legIndex, { distanceNm }] of legs.entries()) {
    if (startNm + distanceNm >= flownNm) {
      return { legIndex, legFraction: distanceNm > 0 ? (flownNm - startNm) / distanceNm : 1, ...distances };
    }
    startNm += distanceNm;
  }
  return { legIndex: 0, legFraction: 0, ...distances };
}

function cruiseFor(kind: TravelLeg['kind'], distanceNm: number): FlightState {
  return kind === 'feeder'
    ? { altitudeFt: clamp(55 * distanceNm, 6000, 25_000), groundSpeedKts: clamp(130 + 0.55 * distanceNm, 150, 300) }
    : {
        altitudeFt: clamp(26_000 + 6 * distanceNm, 28_000, 41_000),
        groundSpeedKts: clamp(390 + 0.06 * distanceNm, 400, 510),
      };
}

/** Altitude and speed at a fraction of a leg: nothing at both ends, cruise between. */
export function profileAt(kind: TravelLeg['kind'], distanceNm: number, fraction: number): FlightState {
  const flown = clamp(fraction, 0, 1);
  const share = Math.min(flown / CLIMB_SHARE, (1 - flown) / DESCENT_SHARE);
  const ramp = Math.min(1, share * RAMP_GAIN);
  const cruise = cruiseFor(kind, distanceNm);
  return {
    altitudeFt: roundToStep(cruise.altitudeFt * ramp, 100),
    groundSpeedKts: Math.round(cruise.groundSpeedKts * ramp),
  };
}
