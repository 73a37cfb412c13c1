import type { FlightPhase } from './flightPhase.ts';

/** One frame of the user aircraft. Never changed once emitted: whoever needs another value makes a copy. */
export interface SimSnapshot {
  /** Epoch ms; the Bridge's own clock for a relayed frame. */
  timestamp: number;
  latitude: number;
  longitude: number;
  /** True altitude above mean sea level. */
  altitudeFt: number;
  /** What the pilot's altimeter shows. */
  indicatedAltitudeFt: number | null;
  altitudeAglFt: number | null;
  groundSpeedKts: number;
  indicatedAirspeedKts: number;
  verticalSpeedFpm: number;
  headingTrue: number;
  headingMagnetic: number;
  onGround: boolean;
  /** Any of the first four engines. */
  enginesRunning: boolean;
  parkingBrake: boolean;
  gearDown: boolean;
  /** Index of the flap lever, 0 being up. */
  flapsPosition: number | null;
  /** Number of lever positions, up included, so full flap is this minus one. */
  flapsHandlePositions: number | null;
  aircraftTitle: string;
  aircraftIcao: string | null;
  /** Providers leave `cruise` here; the manager stamps the derived phase before anybody else sees the frame. */
  phase: FlightPhase;
  /** Also true during an X-Plane replay. */
  paused: boolean;
  gForce: number;
  fuelTotalKg: number | null;
  /** Negative downwards, and held unchanged until the next touchdown. */
  touchdownVerticalSpeedFpm: number | null;
  overspeedWarning: boolean;
  stallWarning: boolean;
  seatbeltSign: boolean;
  /** Beacon or strobes: many light aircraft have only the latter. */
  beaconLight: boolean;
  apuRunning: boolean;
}

export const UNKNOWN_AIRCRAFT_TITLE = 'Unknown';

const REQUIRED_NUMBERS = [
  'timestamp',
  'latitude',
  'longitude',
  'altitudeFt',
  'groundSpeedKts',
  'indicatedAirspeedKts',
  'verticalSpeedFpm',
  'headingTrue',
  'headingMagnetic',
] as const;

type RequiredField = (typeof REQUIRED_NUMBERS)[number] | 'onGround' | 'enginesRunning' | 'aircraftTitle';

/** A frame from outside the process whose indispensable fields are sound; the others may hold anything. */
export type SnapshotShaped = Pick<SimSnapshot, RequiredField> & {
  [Field in Exclude<keyof SimSnapshot, RequiredField>]?: unknown;
};

export function isSnapshotShaped(value: unknown): value is SnapshotShaped {
  if (typeof value !== 'object' || value === null) return false;
  const record: { [Field in keyof SimSnapshot]?: unknown } = value;
  return (
    REQUIRED_NUMBERS.every((field) => Number.isFinite(record[field])) &&
    typeof record.onGround === 'boolean' &&
    typeof record.enginesRunning === 'boolean' &&
    typeof record.aircraftTitle === 'string'
  );
}

/** In its menus MSFS stands the aircraft near 0°, 0°, not on it. There is only sea that close. */
const MENU_RADIUS_DEG = 1;
const MENU_MAX_SPEED_KTS = 5;

/** False for the frames a simulator sends from its menus, with no aircraft loaded. */
export function isMeaningfulSnapshot(
  frame: Pick<SimSnapshot, 'latitude' | 'longitude' | 'groundSpeedKts' | 'aircraftTitle'>,
): boolean {
  const offOriginDeg = Math.hypot(frame.latitude, frame.longitude);
  if (offOriginDeg === 0 || (offOriginDeg <= MENU_RADIUS_DEG && frame.groundSpeedKts < MENU_MAX_SPEED_KTS))
    return false;
  return frame.aircraftTitle !== '' && frame.aircraftTitle !== UNKNOWN_AIRCRAFT_TITLE;
}
