/*
 * Turns the raw buffer of one simulator frame into a snapshot in two passes. The first walks the
 * field table and takes each value off the buffer in turn; the second renames the values, converts
 * units and turns numeric flags into booleans. The bytes are read without names or offsets, so the
 * order of the table is all that ties a value to its field. Only the paused state comes from the
 * caller.
 */
import type { RawBuffer } from 'node-simconnect';
import { numericOrNull } from '#shared/looseJson.ts';
import { LB_TO_KG } from '#shared/math/mass.ts';
import { SIM_DATA_FIELDS, type SimDataNumbers } from '#shared/sim/simDataFields.ts';
import { type SimSnapshot, UNKNOWN_AIRCRAFT_TITLE } from '#shared/sim/snapshot.ts';
import { bytesToText } from '../bytesToText.ts';

/** Reads one frame of the data definition; a frame that cannot be read is logged and gives `null`. */
export function readSnapshotFrame(frame: RawBuffer, paused: boolean): SimSnapshot | null {
  try {
    const { numbers, title } = readFields(frame);
    return toSnapshot(numbers, title, paused);
  } catch (error) {
    console.error('[sim] failed to parse simObjectData frame:', error);
    return null;
  }
}

/**
 * Each read moves the buffer on: 128 bytes for `string128`, 8 for `f64` and 4 for anything else.
 * An entry that is added, dropped or given another type therefore shifts every value read after
 * it.
 */
function readFields(frame: RawBuffer): { numbers: SimDataNumbers; title: string } {
  const numbers = {} as SimDataNumbers;
  let title = '';
  for (const field of SIM_DATA_FIELDS) {
    if (field.type === 'string128') title = bytesToText(frame.readBytes(128));
    else numbers[field.key] = field.type === 'f64' ? frame.readFloat64() : frame.readInt32();
  }
  return { numbers, title };
}

/**
 * Flags count as set for any number but 0. A touchdown velocity of 3 feet per second becomes -180
 * feet per minute, and a flap handle count of 4 becomes 5 positions.
 */
function toSnapshot(read: SimDataNumbers, title: string, paused: boolean): SimSnapshot {
  const engines = [read.engine1Burning, read.engine2Burning, read.engine3Burning, read.engine4Burning];
  return {
    timestamp: Date.now(),
    latitude: read.latitude,
    longitude: read.longitude,
    altitudeFt: read.altitudeFt,
    indicatedAltitudeFt: numericOrNull(read.indicatedAltitudeFt),
    altitudeAglFt: numericOrNull(read.altitudeAglFt),
    groundSpeedKts: read.groundSpeed,
    indicatedAirspeedKts: read.ias,
    verticalSpeedFpm: read.verticalSpeed,
    headingTrue: read.headingTrue,
    headingMagnetic: read.headingMagnetic,
    onGround: read.onGround !== 0,
    enginesRunning: engines.some((burning) => burning !== 0),
    parkingBrake: read.parkingBrake !== 0,
    gearDown: read.gearDown !== 0,
    flapsPosition: read.flapsPosition,
    // The simulator leaves the up position out of its count. 0 is no answer, not an aircraft without flaps.
    flapsHandlePositions: read.flapsHandlePositions >= 1 ? read.flapsHandlePositions + 1 : null,
    aircraftTitle: title || UNKNOWN_AIRCRAFT_TITLE,
    aircraftIcao: null,
    phase: 'cruise',
    paused,
    gForce: numericOrNull(read.gForce) ?? 1,
    // Converted here so that the figure does not depend on the units chosen in the simulator.
    fuelTotalKg: read.fuelLbsPerGallon > 0 ? numericOrNull(read.fuelGallons * read.fuelLbsPerGallon * LB_TO_KG) : null,
    touchdownVerticalSpeedFpm: numericOrNull(-read.touchdownNormalVelocityFps * 60),
    overspeedWarning: read.overspeedWarning !== 0,
    stallWarning: read.stallWarning !== 0,
    seatbeltSign: read.seatbeltSign !== 0,
    beaconLight: read.beaconLight !== 0 || read.strobeLight !== 0,
    apuRunning: read.apuRunning !== 0,
  };
}
