/*
 * Turns a leg's two airports and two times into evenly spaced track points. Each point is placed
 * by the share of the flight already flown, which sets time and position directly and altitude,
 * speed and vertical speed through profileAt.
 */
import type { TrackPoint } from '#shared/flights/track.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { initialBearingDeg } from '#shared/geo/distance.ts';
import { SECOND_MS } from '#shared/math/durations.ts';

const TRACK_SAMPLE_SECONDS = 30;
/**
 * Must stay above one, since the share flown is divided by the count less one.
 */
const MIN_SAMPLES = 20;
/** The share of the flight that the climb takes, and the descent. */
const SLOPE_SHARE = 0.18;

export interface SampleLeg {
  departure: Airport;
  arrival: Airport;
  departedAt: number;
  arrivedAt: number;
  cruiseAltFt: number;
  cruiseKts: number;
}

const between = (from: number, to: number, share: number) => from + (to - from) * share;

/** A straight line with a climb, a cruise and a descent. */
export function buildTrackSamples(leg: SampleLeg): TrackPoint[] {
  const { departure, arrival, departedAt, arrivedAt } = leg;
  // One point per 30 seconds: 59 minutes give 118 points.
  const count = Math.max(MIN_SAMPLES, Math.floor((arrivedAt - departedAt) / (TRACK_SAMPLE_SECONDS * SECOND_MS)));
  // The bearing at departure is used for the whole track.
  const hdgDeg = Math.round(
    initialBearingDeg(departure.latitude, departure.longitude, arrival.latitude, arrival.longitude),
  );
  return Array.from({ length: count }, (_, index) => {
    // Runs from exactly 0 to exactly 1, so the first and last points sit on the two airports.
    const flown = index / (count - 1);
    const { altFt, iasKt, vsFpm } = profileAt(leg, flown);
    return {
      ts: Math.round(between(departedAt, arrivedAt, flown)),
      lat: between(departure.latitude, arrival.latitude, flown),
      lon: between(departure.longitude, arrival.longitude, flown),
      altFt: Math.round(altFt),
      iasKt: Math.round(iasKt),
      gsKt: Math.round(iasKt + 30),
      hdgDeg,
      vsFpm,
    };
  });
}

/**
 * At a share of 0.09 the climb is half done, and altitude and speed are midway between their end
 * values. The vertical speeds are fixed figures, not derived from that slope.
 */
function profileAt({ departure, arrival, cruiseAltFt, cruiseKts }: SampleLeg, flown: number) {
  if (flown < SLOPE_SHARE) {
    const climbed = flown / SLOPE_SHARE;
    return {
      altFt: between(departure.elevationFt ?? 0, cruiseAltFt, climbed),
      iasKt: between(220, cruiseKts, climbed),
      vsFpm: 1_800,
    };
  }
  if (flown > 1 - SLOPE_SHARE) {
    const descended = (flown - (1 - SLOPE_SHARE)) / SLOPE_SHARE;
    return {
      altFt: between(cruiseAltFt, arrival.elevationFt ?? 0, descended),
      iasKt: between(cruiseKts, 180, descended),
      vsFpm: -1_500,
    };
  }
  return { altFt: cruiseAltFt, iasKt: cruiseKts, vsFpm: 0 };
}
