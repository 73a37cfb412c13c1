/*
 * Runs the trackers inside a test app under fake timers, sending simulator frames and reading back
 * what reaches the store and the requests. Expected seconds work out at 0.1 s per frame, except
 * that the first frame of a leg or connection has no predecessor and adds nothing. Several tests
 * therefore send one frame more than the seconds they expect, or one frame ahead of the stages
 * that are measured.
 */
import { describe, expect, it, vi } from 'vitest';
import { postCharter } from '#main/career/testing/sampleJobs.ts';
import { startTestApp } from '#main/host/testing/testApp.ts';
import { sampleSnapshot } from '#main/sim/testing/sampleSnapshot.ts';
import { type FoqaTotals, NO_VIOLATIONS } from '#shared/flights/activeFlight.ts';
import { HOUR_MS, MINUTE_MS, ONE_YEAR_MS } from '#shared/math/durations.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { sendFrames, startWithCharter, startWithOpenLeg } from '../testing/heldCharter.ts';
import { shouldKeepTrackSample } from './trackFilter.ts';

const AIRLINER = { aircraftCode: 'A320' };
const AIRBORNE = { onGround: false, enginesRunning: true, groundSpeedKts: 200, altitudeFt: 5000, altitudeAglFt: 5000 };
const rollingAt = (groundSpeedKts: number) => ({ enginesRunning: true, parkingBrake: false, groundSpeedKts });
const descendingAt = (altitudeAglFt: number) => ({ ...AIRBORNE, altitudeAglFt, verticalSpeedFpm: -700 });
/**
 * One degree of latitude is about 111,195 m, so the offset gives a distance from latitude 50 that
 * does not depend on the longitude.
 */
const north = (metres: number) => ({ latitude: 50 + metres / 111_195 });

describe('the track', () => {
  it.each<[Partial<SimSnapshot>, boolean]>([
    [{ timestamp: 19_999, headingTrue: 1, altitudeFt: 299, ...north(29) }, false],
    [{ timestamp: 20_000 }, true],
    [{ headingTrue: 2 }, true],
    [{ altitudeFt: 300 }, true],
    [north(31), true],
    [{ ...north(101), onGround: false, groundSpeedKts: 99 }, true],
    [{ ...north(299), onGround: false, groundSpeedKts: 100 }, false],
    [{ ...north(799), onGround: false, groundSpeedKts: 250 }, false],
    [{ ...north(801), onGround: false, groundSpeedKts: 480 }, true],
  ])('given %j keeps the frame: %s', (change, kept) => {
    // The kept point lies at time 0 with heading 359. The first row stays just under the limits
    // together: 19,999 ms, 2 degrees across north, 299 ft and 29 m. The rows after it each cross
    // one limit or stop just short of it; at exactly 250 kts the 800 m limit already applies, so
    // 799 m is not enough.
    const frame = sampleSnapshot({ timestamp: 100, latitude: 50, longitude: 4, headingTrue: 359, ...change });
    expect(shouldKeepTrackSample([0, 50, 4, 0, 0, 0, 359, 0], frame)).toBe(kept);
  });

  it('survives a failed write, and is stored when the link drops', async () => {
    const app = await startWithOpenLeg();
    sendFrames(app, 2);
    // With nothing saved yet, the flush writes the trail through `setTrack`. The recorder catches
    // the error and leaves its saved count at 0, so the disconnection below writes the same trail
    // again.
    vi.spyOn(app.repos.activeFlight, 'setTrack').mockImplementationOnce(() => {
      throw new Error('disk I/O error');
    });
    vi.advanceTimersByTime(30_000);
    expect(await app.request('flight-trail:get')).toHaveLength(0);
    app.simulator.report({ type: 'disconnected' });
    expect(await app.request('flight-trail:get')).toHaveLength(1);
  });

  it('is stored batch after batch, each sample once', async () => {
    const app = await startWithOpenLeg();
    // Points a whole degree apart pass the filter. The first batch is set and the later ones
    // appended from the saved count on, so a wrong count would show as a repeated or lost
    // latitude. The empty batch lets a flush run with nothing new.
    for (const batch of [[51], [52, 53], [], [54]]) {
      for (const latitude of batch) sendFrames(app, 1, { ...AIRBORNE, latitude });
      vi.advanceTimersByTime(30_000);
    }
    expect(app.repos.activeFlight.getTrack().map(([, latitude]) => latitude)).toEqual([51, 52, 53, 54]);
  });

  // Setting the clock moves the boot time that the recorder derives from it, and the trail is
  // shifted to match. A sleep must leave that boot time alone, so its hour remains part of the
  // flight.
  it.each([
    ['a clock set forward', () => vi.setSystemTime(Date.now() + 16 * ONE_YEAR_MS), 0],
    ['a clock set back', () => vi.setSystemTime(Date.now() - HOUR_MS), 0],
    ['a sleep of the PC', () => vi.advanceTimersByTime(HOUR_MS), 60],
  ])('times a flight of a few seconds with %s in it', async (_name, happens, minutes) => {
    const app = await startWithOpenLeg({ arrivalIcao: 'EHAM' });
    sendFrames(app, 10);
    happens();
    sendFrames(app, 10);
    // A precision of -4 accepts a difference of up to 5 s, which leaves room for the frames
    // themselves.
    expect(Date.now() - ((await app.request('active-flight:block-start')) ?? 0)).toBeCloseTo(minutes * MINUTE_MS, -4);
    // A flight of a few seconds is still expected to give one block minute.
    expect(await app.request('active-flight:complete')).toMatchObject({ blockMinutes: minutes || 1 });
  });

  it('hands nothing on to the same job taken again before the next frame', async () => {
    const app = await startWithOpenLeg();
    sendFrames(app, 20, { stallWarning: true, enginesRunning: true });
    await app.request('active-flight:cancel');
    await app.request('active-flight:accept', { contractId: postCharter(app.repos), travelConsent: true });
    // The disconnection makes the trackers flush while they still hold the cancelled leg. They
    // must notice that the stored leg has another acceptance time or contract, or the old trail
    // and stall seconds would land on the new one.
    app.simulator.report({ type: 'disconnected' });
    expect(await app.request('flight-trail:get')).toEqual([]);
    // The first frame of the new leg has its engines running, so it sets the anchor at once.
    sendFrames(app, 1, { enginesRunning: true, fuelTotalKg: 90 });
    expect(await app.request('active-flight:get')).toMatchObject({ stallSec: 0, startFuelKg: 90 });
  });
});

it('anchors the fuel once, at the first engine start', async () => {
  const app = await startWithCharter();
  sendFrames(app, 1, { fuelTotalKg: 150 });
  sendFrames(app, 1, { fuelTotalKg: 140, enginesRunning: true });
  sendFrames(app, 1, { fuelTotalKg: 160, enginesRunning: true });
  // A frame without a fuel reading returns before the briefing rules, so its stopped engines do
  // not clear the anchor of 140, and 160 remains the latest reading.
  sendFrames(app, 1, { fuelTotalKg: null });
  expect([app.repos.activeFlight.getStartFuelKg(), app.fuelTracker.getLatestFuelKg()]).toEqual([140, 160]);
});

it.each([
  ['cold', [{ fuelTotalKg: 900 }, { fuelTotalKg: 880, enginesRunning: true }], 880],
  ['with its engines running', [{ fuelTotalKg: 900, enginesRunning: true }], 900],
])('anchors the fuel anew when a stranded aircraft is reloaded at the gate %s', async (_name, atGate, startKg) => {
  const app = await startWithOpenLeg();
  const stranded = { ...north(0), enginesRunning: true, fuelTotalKg: 300 };
  sendFrames(app, 1, stranded);
  app.simulator.report({ type: 'disconnected' });
  await app.request('active-flight:restart');
  app.simulator.report({ type: 'connected' });
  // The old aircraft is still loaded when the link returns, and its running engines anchor 300 kg
  // on the restarted leg. The frames at the gate have to replace that: the cold case by its
  // stopped engines, the other by the jump in position.
  sendFrames(app, 1, stranded);
  for (const frame of atGate) sendFrames(app, 1, frame);
  await app.request('active-flight:start');
  // The leg is now in flight, so stopping and restarting the engines at 500 kg must not move the
  // anchor.
  sendFrames(app, 1, { fuelTotalKg: 500 });
  sendFrames(app, 1, { fuelTotalKg: 500, enginesRunning: true });
  expect(app.repos.activeFlight.getStartFuelKg()).toBe(startKg);
});

it('keeps the discipline totals, and a touchdown still being measured, when the program quits', async () => {
  // Five different values, so that two totals swapped on the way to or from the store would show.
  const totals = {
    seatbeltViolationSec: 1,
    beaconViolationSec: 2,
    taxiOverspeedSec: 3,
    apuViolationSec: 4,
    flapsViolationSec: 5,
  };
  const before = await startWithOpenLeg();
  before.repos.activeFlight.setFoqaSeconds(totals);
  // Makes the tracker drop its tally, so that the next frame builds one from the totals just
  // stored.
  before.foqaTracker.resetForRestart();
  sendFrames(before, 1, AIRBORNE);
  // The contact is one frame old and its figures are still being gathered; only the flush on
  // quitting can store it.
  sendFrames(before, 1, { touchdownVerticalSpeedFpm: -310 });
  before.shell.terminate();
  const after = await startTestApp({ userDataDir: before.shell.userDataDir });
  expect([after.foqaTracker.getTotals(), after.repos.activeFlight.getLanding().fpm]).toEqual([totals, -310]);
});

describe('warnings', () => {
  it('gain at most 2 s from a gap, and nothing across a disconnection', async () => {
    const app = await startWithOpenLeg();
    sendFrames(app, 12, { overspeedWarning: true });
    // The gap of 10 s is cut to 2 s. The 12 overspeed frames before it give 11 steps, or 1.1 s,
    // and the frame after the disconnection starts from zero again.
    vi.advanceTimersByTime(10_000);
    sendFrames(app, 1, { stallWarning: true });
    app.simulator.report({ type: 'disconnected' });
    sendFrames(app, 1, { stallWarning: true });
    expect(app.repos.activeFlight.getWarningSeconds()).toEqual({ overspeedSec: expect.closeTo(1.1), stallSec: 2 });
  });

  it('are not counted in briefing or with the check off, and stored ones count without a new frame', async () => {
    const app = await startWithCharter();
    app.repos.settings.set('foqa.check_warnings', 'off');
    sendFrames(app, 5, { stallWarning: true });
    await app.request('active-flight:start');
    sendFrames(app, 5, { stallWarning: true });
    expect(app.warningTracker.getTotals().stallSec).toBe(0);

    // The check only stops the counting: a new tally still begins with the stored 7 and 3 and
    // reports them, although the setting is off.
    app.repos.activeFlight.setWarningSeconds(7, 3);
    app.warningTracker.resetForRestart();
    expect(app.warningTracker.getTotals()).toEqual({ overspeedSec: 7, stallSec: 3 });
  });
});

describe('flight discipline', () => {
  // Each stage lasts 10 s. Seconds above the limit are held: getting airborne drops them, slowing
  // down commits them. After a touchdown nothing is held until the aircraft has slowed once, which
  // is why the 45 kts stage is free and the later 35 kts stage counts.
  it.each([
    ['a take-off roll', [rollingAt(40), rollingAt(90), AIRBORNE, rollingAt(20)], 0],
    ['a landing roll-out', [AIRBORNE, rollingAt(45), rollingAt(20)], 0],
    ['a fast taxi after the roll-out', [AIRBORNE, rollingAt(45), rollingAt(20), rollingAt(35), rollingAt(30)], 10],
    ['a fast taxi still going on at completion', [rollingAt(35)], 10],
  ])('counts the fast-taxi seconds of %s', async (_name, stages, seconds) => {
    const app = await startWithOpenLeg();
    // Gives the first stage a predecessor, so that its 100 frames make a full 10 s.
    sendFrames(app, 1);
    for (const stage of stages) sendFrames(app, 100, stage);
    expect(app.foqaTracker.getTotals().taxiOverspeedSec).toBeCloseTo(seconds);
    app.repos.settings.set('foqa.check_taxi', 'off');
    // The discipline checks are read again when the totals are asked for, so seconds already
    // counted disappear.
    expect(app.foqaTracker.getTotals().taxiOverspeedSec).toBe(0);
  });

  it.each([
    ['A320', 4],
    ['C172', 0],
  ])('holds the seatbelt seconds of a %s until the sign is seen on', async (aircraftCode, seconds) => {
    const app = await startWithOpenLeg({ aircraftCode });
    sendFrames(app, 1, { seatbeltSign: false });
    sendFrames(app, 40, { ...rollingAt(15), seatbeltSign: false });
    // The sign has not been seen on yet, so the 4 s are held back and not reported.
    expect(app.foqaTracker.getTotals().seatbeltViolationSec).toBe(0);
    // The sign now reads on, which releases the held seconds of the A320. The C172 row still
    // expects none.
    sendFrames(app, 1, rollingAt(15));
    expect(app.foqaTracker.getTotals().seatbeltViolationSec).toBeCloseTo(seconds);
  });

  it.each<[string, Partial<SimSnapshot>, Partial<FoqaTotals>]>([
    ['the sign off in the cruise', { ...AIRBORNE, seatbeltSign: false }, {}],
    ['the sign off on the approach', { ...descendingAt(2000), seatbeltSign: false }, { seatbeltViolationSec: 1 }],
    ['the sign off on short final', { ...descendingAt(300), seatbeltSign: false }, { seatbeltViolationSec: 1 }],
    ['the beacon off with the engines off', { beaconLight: false }, {}],
    ['the beacon off with one running', { beaconLight: false, enginesRunning: true }, { beaconViolationSec: 1 }],
  ])('judges %s, unless that check is switched off', async (_name, readings, counted) => {
    const app = await startWithOpenLeg(AIRLINER);
    // The overrides come after the readings, so both switches are seen on first; otherwise their
    // seconds would only be held back.
    sendFrames(app, 2, { ...readings, seatbeltSign: true, beaconLight: true });
    // Together with the next frame's own step this makes one second, carried by a single frame and
    // below the 2 s cap, so the totals can be compared exactly.
    vi.advanceTimersByTime(900);
    sendFrames(app, 1, readings);
    expect(app.foqaTracker.getTotals()).toEqual({ ...NO_VIOLATIONS, ...counted });
    for (const check of ['seatbelt', 'beacon'] as const) app.repos.settings.set(`foqa.check_${check}`, 'off');
    expect(app.foqaTracker.getTotals()).toEqual(NO_VIOLATIONS);
  });

  it.each([
    [null, 3],
    ['family:a320', 2],
  ])('counts broken restrictions (check ride: %s) until their check is switched off', async (groupKey, apuSec) => {
    const app = await startWithCharter(AIRLINER);
    const { activeFlight, settings } = app.repos;
    activeFlight.setRestrictions({ apuRestricted: true, flapsRestricted: true, flapsMaxIndex: 3 });
    if (groupKey) activeFlight.setCheckrideGroupKey(groupKey);
    activeFlight.setStatus('in_flight');
    // Eleven frames on the ground make 1 s with the APU running. The flaps are at the permitted
    // index 3, which is not a violation.
    sendFrames(app, 11, { apuRunning: true, flapsPosition: 3 });
    // Another 2 s with the APU running, now in the air, and flaps at 4. The normal leg thus gets 1
    // + 2 = 3 s for the APU, while the check ride is charged only the 2 s in the air.
    sendFrames(app, 20, { ...AIRBORNE, apuRunning: true, flapsPosition: 4 });
    const counted = { apuViolationSec: expect.closeTo(apuSec), flapsViolationSec: expect.closeTo(2) };
    expect(app.foqaTracker.getTotals()).toMatchObject(counted);

    settings.set('foqa.check_restrictions', 'off');
    expect(app.foqaTracker.getTotals()).toMatchObject({ apuViolationSec: 0, flapsViolationSec: 0 });
    // Switching the check off hides the seconds from the totals, but the stored leg keeps them.
    expect(activeFlight.get()).toMatchObject(counted);
  });
});
