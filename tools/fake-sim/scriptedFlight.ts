import { sampleSnapshot } from '#main/sim/testing/sampleSnapshot.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { type CompletePlan, completePlan, type FlightPlan } from './flight/flightPlan.ts';
import { positionAlong } from './flight/route.ts';
import { buildTimeline, progressAt, type Segment, type Timeline } from './flight/timeline.ts';

/** However fast the script runs, every stage lasts long enough for a watcher that counts frames to notice it. */
const LEAST_FRAMES_PER_STAGE = 4;
const RESERVE_HOURS = 0.75;

export interface Pacing {
  /** Time between two frames' stamps; 1,000 by default. */
  frameIntervalMs?: number;
  /** Seconds of flight that pass in each second of those stamps; 1 by default. */
  speed?: number;
  /** Stamp of the first frame; now by default. */
  startAt?: number;
}

/** The unrounded frames of one flight, from cold and dark at the departure to shut down at the arrival. */
export function* scriptedFlight(flightPlan: FlightPlan, pacing: Pacing = {}): Generator<SimSnapshot, void> {
  const { frameIntervalMs = 1000, speed = 1, startAt = Date.now() } = pacing;
  const plan = completePlan(flightPlan);
  const timeline = buildTimeline(plan);
  let timestamp = startAt;
  for (const segment of timeline.segments) {
    const seconds = Math.max(segment.leastSeconds, segment.seconds / speed);
    const count = Math.max(LEAST_FRAMES_PER_STAGE, Math.round((seconds * 1000) / frameIntervalMs));
    for (let frame = 1; frame <= count; frame++) {
      if (!segment.unseen) yield { ...frameAt(plan, timeline, segment, frame / count), timestamp };
      timestamp += frameIntervalMs;
    }
  }
}

function frameAt(plan: CompletePlan, { route, tripFuelKg }: Timeline, segment: Segment, fraction: number): SimSnapshot {
  const { speedKts, altitudeFt, terrainFt, flownNm, burnedKg } = progressAt(segment, fraction);
  const { latitude, longitude, headingTrue } = positionAlong(route, flownNm);
  return sampleSnapshot({
    latitude,
    longitude,
    altitudeFt,
    indicatedAltitudeFt: altitudeFt,
    altitudeAglFt: altitudeFt - terrainFt,
    groundSpeedKts: speedKts,
    // Still air, in which the airspeed indicator reads about 2% low for every thousand feet.
    indicatedAirspeedKts: speedKts / (1 + altitudeFt / 50_000),
    verticalSpeedFpm: ((segment.end.altitudeFt - segment.start.altitudeFt) / segment.seconds) * 60,
    headingTrue,
    headingMagnetic: headingTrue,
    aircraftTitle: plan.aircraftTitle,
    aircraftIcao: plan.aircraftIcao,
    fuelTotalKg: tripFuelKg + plan.fuelBurnKgPerHour * RESERVE_HOURS - burnedKg,
    seatbeltSign: false,
    beaconLight: false,
    ...segment.readings,
  });
}
