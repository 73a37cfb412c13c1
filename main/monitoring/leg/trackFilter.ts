/*
 * Thins the trail by comparing a frame with the last kept point. Time, heading, altitude and
 * distance are separate reasons to keep it, and one is enough. The distance needed grows from 30 m
 * on the ground to 800 m in fast flight.
 */
import type { TrackTuple } from '#shared/flights/track.ts';
import { exactDistanceNm } from '#shared/geo/distance.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

/**
 * Even an aircraft standing still gets a point this often.
 */
const SAFETY_NET_MS = 20_000;
const HEADING_DELTA_DEG = 3;
const ALT_DELTA_FT = 300;
const TAXI_DISTANCE_M = 30;
const SLOW_DISTANCE_M = 100;
const MID_DISTANCE_M = 300;
const CRUISE_DISTANCE_M = 800;
const SLOW_BELOW_KTS = 100;
const MID_BELOW_KTS = 250;
const METRES_PER_NM = 1852;

/** Whether a frame adds something to the line on the map: sparse in the cruise, dense in turns and on the ground. */
export function shouldKeepTrackSample(lastKept: TrackTuple | undefined, frame: SimSnapshot): boolean {
  if (!lastKept) return true;
  const [ts, lat, lon, altFt, , , hdgDeg] = lastKept;
  const distanceM = exactDistanceNm(lat, lon, frame.latitude, frame.longitude) * METRES_PER_NM;
  return (
    frame.timestamp - ts >= SAFETY_NET_MS ||
    angleBetween(hdgDeg, frame.headingTrue) >= HEADING_DELTA_DEG ||
    Math.abs(frame.altitudeFt - altFt) >= ALT_DELTA_FT ||
    distanceM >= distanceThresholdM(frame)
  );
}

function angleBetween(fromDeg: number, toDeg: number): number {
  // Headings wrap at north: 359 and 1 differ by 358, which the next line turns into 2.
  const difference = Math.abs(fromDeg - toDeg) % 360;
  return Math.min(difference, 360 - difference);
}

function distanceThresholdM({ onGround, groundSpeedKts }: SimSnapshot): number {
  if (onGround) return TAXI_DISTANCE_M;
  if (groundSpeedKts < SLOW_BELOW_KTS) return SLOW_DISTANCE_M;
  return groundSpeedKts < MID_BELOW_KTS ? MID_DISTANCE_M : CRUISE_DISTANCE_M;
}
