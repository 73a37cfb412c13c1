/*
 * Checks the way from raw dataref values to a frame: decoding, the choice of an add-on's profile,
 * the frame's fields and the contact that times a touchdown. The tables state just the values that
 * matter to a case, on top of an aircraft that is already placed, and compare just the fields
 * named in the row. Profiles are picked through the real `profileFor`, so these cases also depend
 * on the patterns and datarefs of the built-in list.
 */
import { expect, it } from 'vitest';
import { DR } from './datarefs.ts';
import { type DatarefValue, decodeValue } from './datarefValues.ts';
import { profileFor } from './profiles.ts';
import { readGearContact, readXPlaneFrame } from './readXPlaneFrame.ts';

const LIGHTS = 'AirbusFBW/OHPLightSwitches';
const ZIBO_FLAPS = 'laminar/B738/flt_ctrls/flap_lever';

/**
 * `extra` is spread last and so can override the placed aircraft. `addOn` alone picks the profile,
 * as if it were the path; an empty one gives none.
 */
function read(extra: Record<string, DatarefValue>, addOn = '') {
  const placed = { [DR.latitude]: 47, [DR.longitude]: 8, [DR.elevation]: 1000, [DR.relativePath]: 'a.acf' };
  return readXPlaneFrame({
    values: new Map(Object.entries({ ...placed, ...extra })),
    profile: profileFor(addOn, ''),
    missing: new Set(),
    touchdownVerticalSpeedFpm: 0,
    timestamp: 0,
  });
}

it('reads no frame in the main menu or without a position', () => {
  // A single space is trimmed to an empty path, which counts as no aircraft.
  expect(read({ [DR.relativePath]: ' ' })).toBeNull();
  expect(read({ [DR.elevation]: Number.NaN })).toBeNull();
});

// Several rows sit on a boundary. A brake ratio of 0.5 is not yet set, and the fifth engine
// element is not read. Half of 3 detents is 1.5, which rounds to 2 of 4 positions. A Zibo lever at
// 0.5625 lies midway between 0.5 and 0.625 and takes the lower stop, index 4. A tyre deflection of
// exactly 0.01 is no contact.
it.each<[Record<string, DatarefValue>, string, object]>([
  [
    { [DR.headingTrue]: 90 },
    '',
    {
      headingMagnetic: 90,
      gForce: 1,
      fuelTotalKg: null,
      altitudeAglFt: null,
      flapsPosition: null,
      aircraftTitle: 'Unknown',
    },
  ],
  [{ [DR.parkingBrake]: 0.5, [DR.engineRunning]: [0, 0, 0, 0, 1] }, '', { parkingBrake: false, enginesRunning: false }],
  [{ [DR.parkingBrake]: 0.51, [DR.parkingBrakeValve]: 0 }, '', { parkingBrake: true }],
  [{ [DR.icao]: ' b738 ', [DR.description]: 'Boeing' }, '', { aircraftIcao: 'B738', aircraftTitle: 'Boeing' }],
  [
    { [DR.strobe]: 1, [DR.inReplay]: 1, [DR.overVle]: 1 },
    '',
    { beaconLight: true, paused: true, overspeedWarning: true },
  ],
  [{ [DR.flapHandle]: 0.5, [DR.flapDetents]: 3 }, '', { flapsPosition: 2, flapsHandlePositions: 4 }],
  [{ [DR.flapHandle]: 1.3, [DR.flapDetents]: 3 }, '', { flapsPosition: 3 }],
  [
    { [ZIBO_FLAPS]: 0.5625, [DR.seatbelts]: 1 },
    'zibo',
    { flapsPosition: 4, flapsHandlePositions: 9, seatbeltSign: false },
  ],
  [{ [LIGHTS]: [0, 0, 0, 0, 0, 0, 0, 1, 0, 0, 0, 2] }, 'toliss', { beaconLight: true, seatbeltSign: true }],
  [{ [DR.onGroundAny]: 1, [DR.tyreDeflection]: [0.01, 0] }, 'toliss', { onGround: false }],
  [{ [DR.onGroundAny]: 0, [DR.tyreDeflection]: [0, 0.02] }, 'toliss', { onGround: true }],
])('reads %j %s', (values, addOn, expected) => {
  expect(read(values, addOn)).toMatchObject(expected);
});

// Both aircraft get the same values: the struts show 0.02 m, above the limit, while the gear force
// of 0 denies contact. The answer shows which of the two was read.
it.each([
  ['toliss', true],
  ['zibo', false],
])('times the touchdown of %s by its struts: %s', (addOn, contact) => {
  const values = new Map<string, DatarefValue>([
    [DR.gearForce, 0],
    [DR.tyreDeflection, [0, 0.02]],
  ]);
  expect(readGearContact(values, profileFor(addOn, ''))).toBe(contact);
});

// The third row has a path and a name that match different profiles, and the path wins although
// the other profile stands earlier in the list.
it.each([
  ['Aircraft\\B737-800X\\b738.acf', '', 'zibo-737'],
  ['Aircraft/Laminar/b738.acf', 'A321', undefined],
  ['Aircraft/CL650/CL650.acf', 'Zibo', 'hotstart-cl650'],
  ['Aircraft/x.acf', 'MD-11', 'rotate-md11'],
  ['', 'A300-600R', 'inibuilds-a300'],
])('chooses the profile of %s named "%s"', (path, name, id) => {
  expect(profileFor(path, name)?.id).toBe(id);
});

// Text ends at the zero byte, so the 88 after it is dropped. A string that does not look like
// Base64 is returned as it came, and one element that is not a number rejects the whole list.
it.each([
  [[66, 55, 0, 88], 'data', 'B7'],
  ['QjcAWA==', 'data', 'B7'],
  ['Not Base64!', 'data', 'Not Base64!'],
  [[1, '2'], 'int_array', null],
  [true, 'int', null],
])('decodes %j of type %s', (value, type, decoded) => {
  expect(decodeValue(value, type)).toBe(decoded);
});
