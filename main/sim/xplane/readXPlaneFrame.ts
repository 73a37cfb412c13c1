/*
 * Turns the latest dataref values into one snapshot, using the add-on's own switches and flap
 * lever where its profile names them and they are being delivered, and the standard datarefs
 * otherwise. The functions keep no state, so the same input gives the same frame. Absent values
 * fall back to a neutral reading or to `null`, except for the position and the aircraft's path,
 * without which there is no frame. Ground contact is read in two ways: steadily for the frame, and
 * more sharply for timing a touchdown.
 */
import { clamp } from '#shared/math/rounding.ts';
import { type SimSnapshot, UNKNOWN_AIRCRAFT_TITLE } from '#shared/sim/snapshot.ts';
import { DR, METERS_TO_FEET, MPS_TO_KNOTS } from './datarefs.ts';
import { anyAbove, anyOf, type DatarefValues, flag, num, text } from './datarefValues.ts';
import type { FlapSource, SwitchSource, XPlaneProfile } from './profiles.ts';

const PARKING_BRAKE_SET_RATIO = 0.5;
/**
 * The force must exceed this, so a reading of exactly 1 is still airborne.
 */
const GEAR_CONTACT_NEWTONS = 1;
const TYRE_CONTACT_METERS = 0.01;
/**
 * Elements of the engine list from the fifth on are ignored.
 */
const MAX_ENGINES = 4;

interface XPlaneFrameInput {
  values: DatarefValues;
  profile: XPlaneProfile | null;
  /** The profile's datarefs that are not being delivered; the standard ones are read in their place. */
  missing: ReadonlySet<string>;
  touchdownVerticalSpeedFpm: number;
  timestamp: number;
}

interface FlapReading {
  position: number | null;
  positions: number | null;
}

/**
 * One object shared by all readings without flaps, so it must not be changed.
 */
const NO_FLAP_READING: FlapReading = { position: null, positions: null };

/** The unrounded frame, or `null` while no aircraft is loaded or placed. */
export function readXPlaneFrame(input: XPlaneFrameInput): SimSnapshot | null {
  const { values, profile } = input;
  const latitude = num(values, DR.latitude);
  const longitude = num(values, DR.longitude);
  const elevation = num(values, DR.elevation);
  // The coordinates are compared with `null`, not tested for truth, because 0 is a real latitude,
  // longitude or elevation.
  if (text(values, DR.relativePath) === '' || latitude === null || longitude === null || elevation === null)
    return null;

  const heightAgl = num(values, DR.heightAgl);
  // Also stands in for the magnetic heading when that is absent.
  const headingTrue = num(values, DR.headingTrue) ?? 0;
  const flaps = readFlaps(input);
  return {
    timestamp: input.timestamp,
    latitude,
    longitude,
    altitudeFt: elevation * METERS_TO_FEET,
    indicatedAltitudeFt: num(values, DR.altitudePilot),
    altitudeAglFt: heightAgl === null ? null : heightAgl * METERS_TO_FEET,
    groundSpeedKts: (num(values, DR.groundspeed) ?? 0) * MPS_TO_KNOTS,
    indicatedAirspeedKts: num(values, DR.iasPilot) ?? 0,
    verticalSpeedFpm: num(values, DR.verticalSpeed) ?? 0,
    headingTrue,
    headingMagnetic: num(values, DR.headingMagnetic) ?? headingTrue,
    onGround: readOnGround(values, profile),
    enginesRunning: anyOf(values, DR.engineRunning, MAX_ENGINES),
    parkingBrake: (num(values, DR.parkingBrake) ?? 0) > PARKING_BRAKE_SET_RATIO || flag(values, DR.parkingBrakeValve),
    gearDown: flag(values, DR.gearHandleDown),
    flapsPosition: flaps.position,
    flapsHandlePositions: flaps.positions,
    aircraftTitle: aircraftTitleOf(values),
    aircraftIcao: text(values, DR.icao).toUpperCase() || null,
    phase: 'cruise',
    paused: readPaused(values),
    gForce: num(values, DR.gForce) ?? 1,
    fuelTotalKg: num(values, DR.fuelKg),
    touchdownVerticalSpeedFpm: input.touchdownVerticalSpeedFpm,
    // X-Plane has no overspeed annunciator; exceeding one of these speeds stands for it.
    overspeedWarning: flag(values, DR.overVne) || flag(values, DR.overVfe) || flag(values, DR.overVle),
    stallWarning: flag(values, DR.stallWarning),
    seatbeltSign: switchOn(input, profile?.seatbelt, DR.seatbelts),
    beaconLight: switchOn(input, profile?.beacon, DR.beacon) || switchOn(input, profile?.strobe, DR.strobe),
    apuRunning: switchOn(input, profile?.apu, DR.apuRunning),
  };
}

/** Somebody watching a replay is not flying. */
export function readPaused(values: DatarefValues): boolean {
  return flag(values, DR.paused) || flag(values, DR.inReplay);
}

/** The contact that times a touchdown; it can lead the frame's `onGround` by a moment. */
export function readGearContact(values: DatarefValues, profile: XPlaneProfile | null): boolean {
  const gearForce = num(values, DR.gearForce);
  // The struts come first for profiles that ask for them, even when a gear force is present.
  // Without a force, the frame's own reading is used.
  if (gearForce === null || readsGroundByStrut(values, profile)) return readOnGround(values, profile);
  return gearForce > GEAR_CONTACT_NEWTONS;
}

function readOnGround(values: DatarefValues, profile: XPlaneProfile | null): boolean {
  return readsGroundByStrut(values, profile)
    ? anyAbove(values, DR.tyreDeflection, TYRE_CONTACT_METERS)
    : flag(values, DR.onGroundAny);
}

function readsGroundByStrut(values: DatarefValues, profile: XPlaneProfile | null): boolean {
  // Asks whether the deflection is delivered at all. Without this check, its absence would read as
  // no contact, and the aircraft would never be on the ground; as it is, `onground_any` takes
  // over.
  return profile?.groundByStrut === true && values.has(DR.tyreDeflection);
}

function aircraftTitleOf(values: DatarefValues): string {
  // `||` rather than `??`, because `text` gives an empty string for an absent value.
  return text(values, DR.uiName) || text(values, DR.description) || UNKNOWN_AIRCRAFT_TITLE;
}

/**
 * The standard dataref is read when the profile names no source or its source is not delivered;
 * the two are never combined.
 */
function switchOn({ values, missing }: XPlaneFrameInput, source: SwitchSource | undefined, standard: string): boolean {
  if (!source || missing.has(source.dataref)) return flag(values, standard);
  const value = num(values, source.dataref, source.index);
  // The source is expected but has no number yet, or its list is too short. That reads as off and
  // does not fall back to the standard dataref.
  if (value === null) return false;
  // With `onAtLeast: 1`, a value of 0.5 is off; without a limit it is on, and so is a negative
  // value.
  return source.onAtLeast === undefined ? value !== 0 : value >= source.onAtLeast;
}

function readFlaps({ values, profile, missing }: XPlaneFrameInput): FlapReading {
  // Once the profile's lever is chosen, a lever without a value gives no reading instead of the
  // standard one.
  if (profile?.flaps && !missing.has(profile.flaps.dataref)) return readProfileFlaps(values, profile.flaps);
  return readStandardFlaps(num(values, DR.flapHandle), num(values, DR.flapDetents));
}

function readProfileFlaps(values: DatarefValues, { dataref, index, stops }: FlapSource): FlapReading {
  const lever = num(values, dataref, index);
  if (lever === null || stops.length < 2) return NO_FLAP_READING;
  const distances = stops.map((stop) => Math.abs(stop - lever));
  // The nearest stop wins, so a lever on its way still has a position. With stops at every eighth,
  // 0.3 is 0.05 from 0.25 and 0.075 from 0.375, which gives position 2 of 9. On a tie `indexOf`
  // takes the first, the one nearer to flaps up.
  return { position: distances.indexOf(Math.min(...distances)), positions: stops.length };
}

function readStandardFlaps(ratio: number | null, detents: number | null): FlapReading {
  // An aircraft without detents has no flap positions to report.
  if (ratio === null || detents === null || detents < 1) return NO_FLAP_READING;
  // Clamping keeps the position between 0 and the number of detents: 1.3 with 3 detents gives 3,
  // not 4. One is added to the count for the up position, which the detents leave out.
  return { position: Math.round(clamp(ratio, 0, 1) * detents), positions: detents + 1 };
}
