/*
 * Cuts a frame's readings down to a fixed precision and passes the other fields through unchanged.
 */
import { round, roundToDecimals } from '#shared/math/rounding.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

/**
 * The sixth decimal of a degree of latitude is about 11 cm.
 */
const round6 = (value: number) => roundToDecimals(value, 6);
const round2 = (value: number) => roundToDecimals(value, 2);
/**
 * An unknown reading stays `null` and does not turn into a number.
 */
const roundKnown = (value: number | null) => (value === null ? null : round(value));

/**
 * The spread has to come first, so that the rounded values replace the raw ones: a `gForce` of
 * 1.237 ends as 1.24.
 */
export function roundSnapshot(frame: SimSnapshot): SimSnapshot {
  return {
    ...frame,
    timestamp: round(frame.timestamp),
    latitude: round6(frame.latitude),
    longitude: round6(frame.longitude),
    altitudeFt: round(frame.altitudeFt),
    indicatedAltitudeFt: roundKnown(frame.indicatedAltitudeFt),
    altitudeAglFt: roundKnown(frame.altitudeAglFt),
    groundSpeedKts: round(frame.groundSpeedKts),
    indicatedAirspeedKts: round(frame.indicatedAirspeedKts),
    verticalSpeedFpm: round(frame.verticalSpeedFpm),
    headingTrue: round(frame.headingTrue),
    headingMagnetic: round(frame.headingMagnetic),
    gForce: round2(frame.gForce),
    fuelTotalKg: roundKnown(frame.fuelTotalKg),
    touchdownVerticalSpeedFpm: roundKnown(frame.touchdownVerticalSpeedFpm),
  };
}
