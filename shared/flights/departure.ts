import { ROLLING_THRESHOLD_KTS, START_FLIGHT_PROXIMITY_NM } from '#shared/balancing/flightRules.ts';
import { type Position, wholeNmBetween } from '#shared/geo/distance.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

/** What the automatic start waits for. Without a known departure the aircraft may be anywhere. */
export function isRollingAtDeparture(frame: SimSnapshot, departure: Position | null): boolean {
  if (!frame.enginesRunning || !frame.onGround || frame.groundSpeedKts < ROLLING_THRESHOLD_KTS) return false;
  return !departure || wholeNmBetween(frame, departure) <= START_FLIGHT_PROXIMITY_NM;
}
