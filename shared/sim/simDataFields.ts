/**
 * Defines the values read from the simulator for each frame, with the variable, unit and type that
 * each is requested by. One ordered list serves as both the request and the layout of the reply,
 * so a reader walks it in order and advances by the size of each type. The key type of
 * `SimDataNumbers` is derived from the same list, which means that a numeric field added there
 * appears in the type as well.
 */
interface SimDataField {
  /**
   * The property name of the value in a decoded frame. `as const` keeps each key as a literal, and
   * `SimDataNumbers` is built from those literals, so renaming one changes that type too.
   */
  key: string;
  /** The SimConnect simulation variable. */
  name: string;
  /**
   * Null for the title, which is text and has no unit. Related fields can differ in unit:
   * `verticalSpeed` is in feet per minute but `touchdownNormalVelocityFps` in feet per second, so
   * 5 there equals 300 in the other.
   */
  units: string | null;
  /**
   * Sets how many bytes the field takes: 8 for f64, 4 for i32 and 128 for string128. Packed end to
   * end, the first 13 f64 fields fill 104 bytes and the 15 i32 fields another 60, so
   * `altitudeAglFt` starts at byte 164 and the title at 172. As 164 is not a multiple of 8, that
   * f64 must be read in a way that allows unaligned offsets, such as through a `DataView`.
   */
  type: 'f64' | 'i32' | 'string128';
}

/**
 * The SimConnect data definition, which the Bridge shares. Its order is the byte layout of every frame, so a new field
 * goes at the end, just before the title: one inserted higher up would put an older reader a slot out.
 */
export const SIM_DATA_FIELDS = [
  { key: 'latitude', name: 'PLANE LATITUDE', units: 'degrees', type: 'f64' },
  { key: 'longitude', name: 'PLANE LONGITUDE', units: 'degrees', type: 'f64' },
  { key: 'altitudeFt', name: 'PLANE ALTITUDE', units: 'feet', type: 'f64' },
  {
    key: 'indicatedAltitudeFt',
    name: 'INDICATED ALTITUDE',
    units: 'feet',
    type: 'f64',
  },
  { key: 'ias', name: 'AIRSPEED INDICATED', units: 'knots', type: 'f64' },
  { key: 'groundSpeed', name: 'GROUND VELOCITY', units: 'knots', type: 'f64' },
  {
    key: 'verticalSpeed',
    name: 'VERTICAL SPEED',
    units: 'feet per minute',
    type: 'f64',
  },
  {
    key: 'headingTrue',
    name: 'PLANE HEADING DEGREES TRUE',
    units: 'degrees',
    type: 'f64',
  },
  {
    key: 'headingMagnetic',
    name: 'PLANE HEADING DEGREES MAGNETIC',
    units: 'degrees',
    type: 'f64',
  },
  { key: 'gForce', name: 'G FORCE', units: 'gforce', type: 'f64' },
  {
    key: 'fuelGallons',
    name: 'FUEL TOTAL QUANTITY',
    units: 'gallons',
    type: 'f64',
  },
  {
    key: 'fuelLbsPerGallon',
    name: 'FUEL WEIGHT PER GALLON',
    units: 'pounds',
    type: 'f64',
  },
  {
    key: 'touchdownNormalVelocityFps',
    name: 'PLANE TOUCHDOWN NORMAL VELOCITY',
    units: 'feet per second',
    type: 'f64',
  },
  { key: 'onGround', name: 'SIM ON GROUND', units: 'bool', type: 'i32' },
  {
    key: 'engine1Burning',
    name: 'ENG COMBUSTION:1',
    units: 'bool',
    type: 'i32',
  },
  {
    key: 'parkingBrake',
    name: 'BRAKE PARKING POSITION',
    units: 'bool',
    type: 'i32',
  },
  { key: 'gearDown', name: 'GEAR HANDLE POSITION', units: 'bool', type: 'i32' },
  {
    key: 'flapsPosition',
    name: 'FLAPS HANDLE INDEX',
    units: 'number',
    type: 'i32',
  },
  {
    key: 'overspeedWarning',
    name: 'OVERSPEED WARNING',
    units: 'bool',
    type: 'i32',
  },
  { key: 'stallWarning', name: 'STALL WARNING', units: 'bool', type: 'i32' },
  {
    key: 'seatbeltSign',
    name: 'CABIN SEATBELTS ALERT SWITCH',
    units: 'bool',
    type: 'i32',
  },
  { key: 'beaconLight', name: 'LIGHT BEACON', units: 'bool', type: 'i32' },
  { key: 'apuRunning', name: 'APU SWITCH', units: 'bool', type: 'i32' },
  {
    key: 'flapsHandlePositions',
    name: 'FLAPS NUM HANDLE POSITIONS',
    units: 'number',
    type: 'i32',
  },
  {
    key: 'engine2Burning',
    name: 'ENG COMBUSTION:2',
    units: 'bool',
    type: 'i32',
  },
  {
    key: 'engine3Burning',
    name: 'ENG COMBUSTION:3',
    units: 'bool',
    type: 'i32',
  },
  {
    key: 'engine4Burning',
    name: 'ENG COMBUSTION:4',
    units: 'bool',
    type: 'i32',
  },
  { key: 'strobeLight', name: 'LIGHT STROBE', units: 'bool', type: 'i32' },
  {
    key: 'altitudeAglFt',
    name: 'PLANE ALT ABOVE GROUND',
    units: 'feet',
    type: 'f64',
  },
  { key: 'aircraftTitle', name: 'TITLE', units: null, type: 'string128' },
] as const satisfies readonly SimDataField[];

/** The numeric fields of one frame, by key. */
export type SimDataNumbers = Record<Exclude<(typeof SIM_DATA_FIELDS)[number]['key'], 'aircraftTitle'>, number>;
