/*
 * Pins the wording helpers of the debrief at their edges: missing measurements, very short blocks,
 * unknown aircraft names and the G thresholds. The real distance and weight formatters are used,
 * so the expected strings cover units as well as order.
 */
import { expect, it } from 'vitest';

import { formatDistance, formatWeight } from '#renderer/format/units.ts';
import { flightFacts, hardLandingRemark, identityLine } from './debriefWording.ts';

const format = { distance: formatDistance, weight: formatWeight };

it('lists only the facts that were measured', () => {
  // Burning 412.6 kg in 50 minutes is 495.12 kg per hour, hence the rounded 495 expected below.
  const flight = { landingGForce: 1.234, blockMinutes: 50, distanceNm: 312, fuelBurnedKg: 412.6 };
  const labels = (changes: Partial<Parameters<typeof flightFacts>[0]>) =>
    flightFacts({ ...flight, ...changes }, 0, format).map(({ label }) => label);

  expect(
    flightFacts(flight, 6, format)
      .map(({ value }) => value)
      .join(', '),
  ).toBe('1.23 g, 00:50, 312 NM, 413 kg, 495 kg/h, 6 pax');
  // Four minutes is too short for an hourly rate, and the helper passes no passengers, so both Avg
  // burn and Carried disappear.
  expect(labels({ blockMinutes: 4 })).toEqual(['Peak G', 'Block', 'Distance', 'Fuel burned']);
  expect(labels({ landingGForce: null, fuelBurnedKg: null })).toEqual(['Block', 'Distance']);
});

it('names the flight from what the logbook knows of it', () => {
  const entry = { callsign: 'KLM12', aircraftCode: 'B738', registration: '' };
  expect(identityLine(entry, 'Boeing 737-800', true)).toBe('KLM12 · Boeing 737-800');
  expect(identityLine(entry, undefined, true)).toBe('KLM12 · B738');
  expect(identityLine(null, undefined, true)).toBe('Airline rotation');
});

it('remarks on a landing from 1.4 g', () => {
  const titles = [null, 1.39, 1.4, 1.8].map((gForce) => hardLandingRemark(gForce)?.title);
  expect(titles).toEqual([undefined, undefined, 'Hard landing', 'Heavy landing']);
});
