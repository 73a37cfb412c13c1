/*
 * Gives tests a complete snapshot, so that each names only the fields it is about. The overrides
 * are spread last and win, even where a key is explicitly `undefined`. The time stamp is taken at
 * each call and follows a faked clock.
 */
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

/** An airliner parked at Amsterdam with its engines off, stamped with the current time. */
export function sampleSnapshot(overrides: Partial<SimSnapshot> = {}): SimSnapshot {
  return {
    timestamp: Date.now(),
    latitude: 52.3086,
    longitude: 4.7639,
    altitudeFt: 0,
    indicatedAltitudeFt: 0,
    altitudeAglFt: 0,
    groundSpeedKts: 0,
    indicatedAirspeedKts: 0,
    verticalSpeedFpm: 0,
    headingTrue: 270,
    headingMagnetic: 268,
    onGround: true,
    enginesRunning: false,
    parkingBrake: true,
    gearDown: true,
    flapsPosition: 0,
    flapsHandlePositions: 5,
    aircraftTitle: 'Airbus A320',
    aircraftIcao: null,
    phase: 'cruise',
    paused: false,
    gForce: 1,
    fuelTotalKg: 6000,
    touchdownVerticalSpeedFpm: 0,
    overspeedWarning: false,
    stallWarning: false,
    seatbeltSign: true,
    beaconLight: true,
    apuRunning: false,
    ...overrides,
  };
}
