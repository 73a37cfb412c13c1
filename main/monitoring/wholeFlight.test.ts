/*
 * Flies held charters from the first frame to the logbook and checks the start, the tracking, the
 * score, the pay and the pilot's new location together. `framesOfHeldLeg` makes the frames for a
 * leg and `playFrames` feeds them in; `flyHeldLeg` gives back the result of a completed flight.
 * Tests that must alter or cut the flight take the frames themselves and read the result from the
 * 'flight-completed' push.
 */
import { describe, expect, it, vi } from 'vitest';
import { samplePlan } from '#main/career/testing/sampleJobs.ts';
import { startTestApp } from '#main/host/testing/testApp.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { airportOf, areasThatCost, flyHeldLeg, framesOfHeldLeg, playFrames } from './testing/flyHeldLeg.ts';
import { startWithCharter } from './testing/heldCharter.ts';

const AIRLINER = { aircraftCode: 'A320' };

describe('a charter flown in the simulator', () => {
  it('starts itself, is tracked, lands, completes, pays and is logged, all without a network', async () => {
    const app = await startWithCharter();
    const moneyBefore = app.repos.pilot.get()?.money ?? 0;
    // The touchdown is given as a positive rate of descent and reported as a negative landing
    // rate, so 137 comes back as -137.
    const result = await flyHeldLeg(app, { touchdownFpm: 137, fuelBurnKgPerHour: 30 });

    expect(result).toMatchObject({ autoCompleted: true, landingRateFpm: -137, divertedToIcao: null, payout: 1_250 });
    expect(result.fuelBurnedKg).toBeGreaterThan(10);
    expect(await app.request('active-flight:get')).toBeNull();
    expect(app.repos.pilot.get()).toMatchObject({ money: moneyBefore + 1_250, currentLocationIcao: 'EBBR' });

    const entry = await app.request('logbook:get', result.flightLogId);
    expect(entry).toMatchObject({ landingRateFpm: -137, landingGForce: 1.17 });
    const drawn = app.shell.pushed('flight-trail:appended');
    // The logged track must be point for point what was pushed to the map during the flight.
    expect(entry?.track.map(({ lat, lon }) => [lat, lon])).toEqual(drawn);
    // The default stands in for a missing point, so that an empty trail fails on the distances
    // below and not on unpacking.
    const ends = [drawn[0], drawn.at(-1)].map(([latitude, longitude] = [0, 0]) => ({ latitude, longitude }));
    expect(ends.map((end) => wholeNmBetween(end, airportOf(app, 'EBBR')))).toEqual([85, 0]);
  });

  // Each row has the faults flown and then the areas expected to lose points. The second row shows
  // that its four faults cost nothing by themselves.
  it.each([
    [[], []],
    [['bounce', 'no-seatbelts', 'no-beacon', 'apu-on'], []],
    [['overspeed'], ['speed']],
    [
      ['fast-taxi', 'stall'],
      ['stall', 'taxi'],
    ],
  ] as const)('with the faults %j loses points in %j', async (faults, areas) => {
    const app = await startWithCharter(AIRLINER);
    expect(areasThatCost(await flyHeldLeg(app, { faults, touchdownFpm: 120 }))).toEqual(areas);
  });

  it('loses points for a hard landing, and for switches that the aircraft reports but the pilot left off', async () => {
    const app = await startWithCharter(AIRLINER);
    const frames = framesOfHeldLeg(app, { touchdownFpm: 650 });
    // The first frame off the ground. The switches are held off up to there and keep their own
    // values afterwards, by which the program can tell that the aircraft does report them.
    const liftOff = frames.findIndex(({ onGround }) => !onGround);
    const late = frames.map((frame, at) =>
      at < liftOff ? { ...frame, seatbeltSign: false, beaconLight: false } : frame,
    );
    await playFrames(app, late);
    expect(app.shell.pushed('flight-completed').flat().map(areasThatCost)).toEqual([['landing', 'seatbelt', 'beacon']]);
  });

  it('completes at the alternate, but at no other field', async () => {
    const app = await startWithCharter(AIRLINER);
    // The plan names no such alternate yet, so the aircraft stands at EHEH and the leg stays open
    // for the restart below.
    await expect(flyHeldLeg(app, { divertTo: 'EHEH' })).rejects.toThrow('did not complete');

    await app.request('active-flight:restart');
    expect(await app.request('flight-trail:get')).toEqual([]);
    // Taken after the restart, to prove that the departure time comes from the second flight and
    // not from the first.
    const restartedAt = Date.now();
    await app.request('active-flight:set-simbrief-ofp', samplePlan({ alternateIcao: 'EHEH' }));
    const result = await flyHeldLeg(app, { divertTo: 'EHEH' });
    // The planned arrival stays in the result beside the diversion, while the pilot ends up where
    // the aircraft is.
    expect(result).toMatchObject({ arrivalIcao: 'EBBR', divertedToIcao: 'EHEH' });
    expect(result.actualDepartureAt).toBeGreaterThan(restartedAt);
    expect(app.repos.pilot.get()?.currentLocationIcao).toBe('EHEH');
  });

  it('counts nothing while the simulator is paused', async () => {
    const app = await startWithCharter(AIRLINER);
    const frames = framesOfHeldLeg(app, { faults: ['pause'] });
    const pausedAt = frames.filter(({ paused }) => paused).map(({ timestamp }) => timestamp);
    // Each of these would cost points in a running simulator, so a clean score shows that the
    // paused frames were passed over.
    const alarming = { overspeedWarning: true, stallWarning: true, beaconLight: false };
    await playFrames(
      app,
      frames.map((frame) => (frame.paused ? { ...frame, ...alarming } : frame)),
    );
    expect(app.shell.pushed('flight-completed').flat().map(areasThatCost)).toEqual([[]]);
    // Without this the check on the track would also pass if the flight had no paused frames at
    // all.
    expect(pausedAt).toHaveLength(120);
    expect((await app.request('logbook:get', 1))?.track.filter(({ ts }) => pausedAt.includes(ts))).toEqual([]);
  });

  it('goes on after the program is restarted in mid-air', async () => {
    const before = await startWithCharter(AIRLINER);
    const frames = framesOfHeldLeg(before, { faults: ['overspeed'], touchdownFpm: 210 });
    // Twelve frames into the overspeed, so that its seconds have to be added up across both runs.
    const midAir = frames.findIndex(({ overspeedWarning }) => overspeedWarning) + 12;
    await playFrames(before, frames.slice(0, midAir));
    before.shell.terminate();

    const after = await startTestApp({ userDataDir: before.shell.userDataDir });
    await playFrames(after, frames.slice(midAir));
    // The first frame after the restart only sets the clock.
    expect(after.shell.pushed('flight-completed')).toMatchObject([[{ landingRateFpm: -210, overspeedSec: 29 }]]);
    // Each run has a shell of its own, so the pushes of both together must match the one track
    // that is logged.
    const drawn = [before, after].flatMap(({ shell }) => shell.pushed('flight-trail:appended'));
    expect((await after.request('logbook:get', 1))?.track).toHaveLength(drawn.length);
  });

  it('is not due in 1970 when its plan has no times', async () => {
    const app = await startWithCharter(AIRLINER);
    // Zero stands for an absent time and must come out as null; read as a real time it would be
    // the start of 1970 and spoil the punctuality score.
    await app.request('active-flight:set-simbrief-ofp', samplePlan({ scheduledDepartureAt: 0, scheduledArrivalAt: 0 }));
    expect(await flyHeldLeg(app)).toMatchObject({ scheduledDepartureAt: null, onTimeScore: null });
  });

  it('does not read the stored trail or plan while it is being flown', async () => {
    const app = await startWithCharter(AIRLINER);
    const frames = framesOfHeldLeg(app, { faults: ['overspeed'] });
    // Gets the leg under way first, since the start watcher reads the whole flight once when it
    // meets a briefed leg.
    await playFrames(app, frames.slice(0, 200));
    app.occ.stop();
    const heavyReads = [vi.spyOn(app.repos.activeFlight, 'getTrack'), vi.spyOn(app.repos.activeFlight, 'get')];
    // The last 300 frames are left out, as the test is about the reads made in flight, not those
    // made in completing the leg.
    for (const frame of frames.slice(200, -300)) app.simulator.send(frame);
    expect(heavyReads.map((read) => read.mock.calls.length)).toEqual([0, 0]);
  });
});
