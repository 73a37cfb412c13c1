/*
 * Tests the scripted flight from the application's side. The first two tests play its frames
 * through a `SimManager` on fake timers and judge the phases and readings that come out. The last
 * one runs a `FakeSim` on loopback in real time and connects an ordinary provider to it, once for
 * each protocol.
 */
import { afterEach, expect, it, onTestFinished, vi } from 'vitest';
import { createSimProvider } from '#main/sim/createSimProvider.ts';
import { SimManager } from '#main/sim/SimManager.ts';
import { EventLog } from '#main/sim/testing/EventLog.ts';
import { ScriptedProvider } from '#main/sim/testing/ScriptedProvider.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import { SETTINGS_DEFAULTS } from '#shared/settings/settings.ts';
import { simConfigFromSettings } from '#shared/sim/providerConfig.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { FakeSim } from './FakeSim.ts';
import type { FlightPlan } from './flight/flightPlan.ts';
import { scriptedFlight } from './scriptedFlight.ts';

/**
 * The elevations cover ground below sea level and high in the mountains; the two Pacific airports
 * leave theirs out, which counts as 0.
 */
const AMSTERDAM = { latitude: 52.3086, longitude: 4.7639, elevationFt: -11 };
const LONDON = { latitude: 51.4706, longitude: -0.4619, elevationFt: 83 };
const SAMEDAN = { latitude: 46.5341, longitude: 9.8841, elevationFt: 5600 };
const AUCKLAND = { latitude: -37.0081, longitude: 174.792 };
const HONOLULU = { latitude: 21.3187, longitude: -157.922 };

// The loopback test waits on real sockets and timers, so a fake clock must not outlast its test.
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Collects the frames as the manager emits them, with the phase it has given each. The listener is
 * added before the configuration is applied, and the script is handed the fake clock, so hours of
 * flight need no waiting.
 */
async function flyThroughManager(plan: FlightPlan, speed = 1): Promise<SimSnapshot[]> {
  vi.useFakeTimers();
  const provider = new ScriptedProvider();
  const manager = new SimManager(provider.managerOptions);
  const frames: SimSnapshot[] = [];
  manager.onEvent((event) => event.type === 'snapshot' && frames.push(event.data));
  await manager.applyConfig({ kind: 'simconnect' });
  provider.play(scriptedFlight(plan, { speed }), vi.advanceTimersByTime);
  return frames;
}

// The circuit has a direct length of zero, so it flies only because the route gets a dog-leg. The
// highest speed checks that short stages still produce enough frames for their phases to be
// recognised.
it.each<[string, FlightPlan, number]>([
  ['a short haul', { from: AMSTERDAM, to: LONDON }, 1],
  ['a circuit', { from: AMSTERDAM, to: AMSTERDAM, cruiseSpeedKts: 110 }, 1],
  ['a diversion into the mountains', { from: AMSTERDAM, to: LONDON, divertTo: SAMEDAN }, 30],
  ['a leg across the date line, as fast as it goes', { from: AUCKLAND, to: HONOLULU }, 1e6],
])('flies %s through every phase, from gate to gate', async (_name, plan, speed) => {
  const frames = await flyThroughManager(plan, speed);
  // Drops only repeats in a row: taxi, taxi, takeoff, taxi becomes taxi, takeoff, taxi. A phase
  // that flickers or comes back therefore fails the comparison.
  const phases = frames.map(({ phase }) => phase).filter((phase, index, all) => phase !== all[index - 1]);
  expect(phases.join(' ')).toBe('preflight taxi takeoff climb cruise descent approach landing taxi-in shutdown');

  const rolling = frames.filter((frame) => frame.phase === 'taxi' && wholeNmBetween(frame, plan.from) <= 1);
  expect(rolling.length).toBeGreaterThanOrEqual(3);
  const shutDown = frames.filter(({ phase }) => phase === 'shutdown');
  const { latitude, longitude } = plan.divertTo ?? plan.to;
  expect(shutDown.length).toBeGreaterThanOrEqual(4);
  // The match is exact, so the flight has to end on the airport's own coordinates, with its wheels
  // on the ground and the clock's present time. The same 1800 kg must be left whatever the length
  // of the leg.
  expect(shutDown.at(-1)).toMatchObject({
    latitude,
    longitude,
    altitudeAglFt: 0,
    fuelTotalKg: 1800,
    timestamp: Date.now(),
  });
  // With 1800 kg left at the end, this asks for more than 100 kg burned on the way.
  expect(frames[0]?.fuelTotalKg).toBeGreaterThan(1900);
  // Comparing with an empty list, not a count, makes a failure print the frames that were below
  // ground.
  expect(frames.filter(({ altitudeAglFt }) => (altitudeAglFt ?? 0) < 0)).toEqual([]);
});

it('commits the faults it is asked for, and no others', async () => {
  const faultsSeen = async (faults: FlightPlan['faults']) => {
    const frames = await flyThroughManager({ from: AMSTERDAM, to: LONDON, faults });
    const count = (test: (frame: SimSnapshot) => boolean) => frames.filter(test).length;
    // At 42 kts the fast taxi is held for 40 seconds, well over the 30 frames asked for; the
    // stages that speed up and slow down only pass through.
    return {
      fastTaxi: count(({ phase, groundSpeedKts }) => phase === 'taxi' && groundSpeedKts === 42) > 30,
      bounce: count(({ onGround, touchdownVerticalSpeedFpm }) => !onGround && touchdownVerticalSpeedFpm !== 0) > 0,
      pause: count(({ paused }) => paused),
      dark: count(({ enginesRunning, beaconLight }) => enginesRunning && !beaconLight) > 0,
    };
  };
  expect(await faultsSeen([])).toEqual({ fastTaxi: false, bounce: false, pause: 0, dark: false });
  expect(await faultsSeen(['fast-taxi', 'bounce', 'pause', 'no-beacon'])).toEqual({
    fastTaxi: true,
    bounce: true,
    pause: 120,
    dark: true,
  });
});

it.each(['simconnect', 'xplane', 'bridge'] as const)(
  'is reached over %s through the settings it offers',
  async (kind) => {
    const sim = await FakeSim.start(kind);
    const provider = createSimProvider(simConfigFromSettings({ ...SETTINGS_DEFAULTS, ...sim.settings }, false));
    const log = new EventLog(provider);
    // The provider stops first, so that it does not see its simulator vanish and try to deal with
    // that.
    onTestFinished(() => provider.stop().then(() => sim.close()));
    // Parked before anyone is connected: the simulator keeps repeating its last frame, so the
    // provider still receives it.
    sim.park({ from: SAMEDAN, to: LONDON, faults: ['wrong-clock'] });
    await provider.start();
    const { data } = await log.next('snapshot');
    expect(data).toMatchObject({ latitude: SAMEDAN.latitude, altitudeFt: 5600, enginesRunning: false });
    // The fault sets the simulator's clock two hours back. Only the bridge passes that time on,
    // and the limit of one hour leaves ample room for delays.
    expect(Date.now() - data.timestamp > HOUR_MS).toBe(kind === 'bridge');
  },
);
