/*
 * Turns the text of a frame into a message, and a relayed snapshot into a complete one.
 * BridgeProvider parses first, picks a handler by `type`, and completes a snapshot only after
 * isSnapshotShaped has accepted it. The remaining fields are checked where they are used.
 */
import { numericOrNull, stringOrNull } from '#shared/looseJson.ts';
import type { SimSnapshot, SnapshotShaped } from '#shared/sim/snapshot.ts';

/** A message as it arrived. Anything on the network can pose as a Bridge, so no field is trusted to have its type. */
export interface BridgeMessage {
  type: unknown;
  /**
   * Compared strictly with a number, so the string '1' is a mismatch.
   */
  protocolVersion?: unknown;
  bridgeVersion?: unknown;
  simulator?: unknown;
  /**
   * Only an exact `true` means running.
   */
  connected?: unknown;
  data?: unknown;
  message?: unknown;
}

/**
 * Gives `null` for broken JSON, `null` and `[]` alike, so the caller needs a single check.
 */
export function parseBridgeMessage(text: string): BridgeMessage | null {
  try {
    const parsed: unknown = JSON.parse(text);
    if (typeof parsed === 'object' && parsed !== null && 'type' in parsed) return parsed;
    console.warn('[bridge-provider] dropped a frame that is not a message');
  } catch (error) {
    console.warn('[bridge-provider] dropped malformed frame:', error);
  }
  return null;
}

/**
 * Does not coerce: 0 and 'yes' both give the fallback.
 */
const flagOr = (value: unknown, fallback: boolean) => (typeof value === 'boolean' ? value : fallback);

/** Fills what is absent or junk with neutral values, so that a field a Bridge does not send never costs a penalty. */
export function completeRelayedSnapshot(data: SnapshotShaped): SimSnapshot {
  // Fields copied as they are rely on the earlier shape check. Listing them one by one keeps
  // unknown ones out, and a `phase` that was sent is not read.
  return {
    timestamp: data.timestamp,
    latitude: data.latitude,
    longitude: data.longitude,
    altitudeFt: data.altitudeFt,
    indicatedAltitudeFt: numericOrNull(data.indicatedAltitudeFt),
    altitudeAglFt: numericOrNull(data.altitudeAglFt),
    groundSpeedKts: data.groundSpeedKts,
    indicatedAirspeedKts: data.indicatedAirspeedKts,
    verticalSpeedFpm: data.verticalSpeedFpm,
    headingTrue: data.headingTrue,
    headingMagnetic: data.headingMagnetic,
    onGround: data.onGround,
    enginesRunning: data.enginesRunning,
    parkingBrake: flagOr(data.parkingBrake, false),
    gearDown: flagOr(data.gearDown, false),
    flapsPosition: numericOrNull(data.flapsPosition),
    flapsHandlePositions: numericOrNull(data.flapsHandlePositions),
    aircraftTitle: data.aircraftTitle,
    aircraftIcao: stringOrNull(data.aircraftIcao),
    phase: 'cruise',
    paused: flagOr(data.paused, false),
    gForce: numericOrNull(data.gForce) ?? 1,
    fuelTotalKg: numericOrNull(data.fuelTotalKg),
    touchdownVerticalSpeedFpm: numericOrNull(data.touchdownVerticalSpeedFpm),
    overspeedWarning: flagOr(data.overspeedWarning, false),
    stallWarning: flagOr(data.stallWarning, false),
    seatbeltSign: flagOr(data.seatbeltSign, true),
    beaconLight: flagOr(data.beaconLight, true),
    apuRunning: flagOr(data.apuRunning, false),
  };
}
