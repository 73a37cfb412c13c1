/*
 * Feeds made-up frames to the phase tracker and compares the phases it answers with. One table
 * gives each frame to a new tracker, so the guess from a single frame decides; the other sends a
 * sequence through one tracker, where the phase before matters too. Many values sit right on or
 * beside a threshold.
 */
import { expect, it } from 'vitest';
import type { FlightPhase } from '#shared/sim/flightPhase.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { PhaseTracker } from './PhaseTracker.ts';
import { sampleSnapshot } from './testing/sampleSnapshot.ts';

const parked = sampleSnapshot();
const rolling = (groundSpeedKts: number) =>
  sampleSnapshot({ groundSpeedKts, parkingBrake: false, enginesRunning: true });
/**
 * The two heights differ by 5000 ft, so reading the wrong one shows: 499 ft above ground at -101
 * fpm is a landing, but 5499 ft would be cruise.
 */
const flying = (altitudeAglFt: number, verticalSpeedFpm: number) =>
  sampleSnapshot({ onGround: false, altitudeAglFt, altitudeFt: altitudeAglFt + 5000, verticalSpeedFpm });

it.each<[SimSnapshot, FlightPhase]>([
  [rolling(4), 'preflight'],
  [rolling(50), 'takeoff'],
  [flying(499, -101), 'landing'],
  [flying(499, 0), 'takeoff'],
  [flying(1499, 101), 'takeoff'],
  [flying(1500, 501), 'climb'],
  [flying(3000, -501), 'descent'],
  [flying(2999, -101), 'approach'],
  [flying(35_000, 0), 'cruise'],
  [sampleSnapshot({ onGround: false, altitudeAglFt: null, altitudeFt: 2000, verticalSpeedFpm: -700 }), 'approach'],
])('guesses first frame %# by itself', (frame, phase) => {
  expect(new PhaseTracker().update(frame)).toBe(phase);
});

// A phase changes only past its limit: 1500 ft still holds 'takeoff', 100 fpm still holds 'climb',
// and a go-around from 'landing' holds at 3500 ft and climbs at 3501.
it.each<[string, [SimSnapshot, FlightPhase][]]>([
  [
    'a rejected take-off',
    [
      [rolling(5), 'taxi'],
      [rolling(50), 'takeoff'],
      [rolling(49), 'taxi'],
      [rolling(4), 'preflight'],
    ],
  ],
  [
    'a touch-and-go in the circuit',
    [
      [rolling(40), 'taxi'],
      [flying(10, 500), 'takeoff'],
      [flying(1500, -600), 'takeoff'],
      [rolling(60), 'takeoff'],
    ],
  ],
  [
    'level-offs and a step climb',
    [
      [flying(9000, 2000), 'climb'],
      [flying(9000, 100), 'climb'],
      [flying(9000, 99), 'cruise'],
      [flying(9500, 501), 'climb'],
      [flying(11_000, 0), 'cruise'],
      [flying(9000, -501), 'descent'],
      [flying(7000, 0), 'descent'],
      [flying(2999, 600), 'approach'],
    ],
  ],
  [
    'go-arounds',
    [
      [flying(400, -700), 'landing'],
      [flying(3500, 900), 'landing'],
      [flying(3501, 900), 'climb'],
      [flying(2900, -600), 'approach'],
      [flying(4000, 900), 'approach'],
      [flying(4001, 900), 'climb'],
    ],
  ],
  [
    'an arrival',
    [
      [flying(50, -600), 'landing'],
      [rolling(140), 'taxi-in'],
      [parked, 'shutdown'],
      [rolling(60), 'shutdown'],
      [flying(10, 900), 'takeoff'],
    ],
  ],
])('holds its phases through %s', (_name, steps) => {
  // The frames must run in order through this one tracker, since each update starts from the phase
  // before.
  const tracker = new PhaseTracker();
  expect(steps.map(([frame]) => tracker.update(frame))).toEqual(steps.map(([, phase]) => phase));
});
