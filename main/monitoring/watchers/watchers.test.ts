/*
 * Drives the whole program with simulated frames and checks when a leg opens and closes by itself,
 * and how long the display is kept awake. A helper puts a charter or a roster leg in place,
 * `sendFrames` feeds a number of equal frames, and the result is read from the stored status or
 * from the shell's counters. Frame counts are chosen to stop one short of a threshold and then to
 * cross it.
 */
import { describe, expect, it, vi } from 'vitest';
import { regenerateScheduleForCurrentAirline } from '#main/career/airlines/buildSchedule.ts';
import { startTestApp, type TestApp } from '#main/host/testing/testApp.ts';
import { createTestPilot } from '#main/store/testing/testCareer.ts';
import { scheduleContractId } from '#shared/flights/rotation.ts';
import { airportOf } from '../testing/flyHeldLeg.ts';
import { sendFrames, startWithCharter, startWithOpenLeg } from '../testing/heldCharter.ts';

const ROLLING = { enginesRunning: true, groundSpeedKts: 5 };

/**
 * A completed leg is no longer held, so the lack of a flight reads as 'closed'.
 */
const statusOf = ({ repos }: TestApp) => repos.activeFlight.get()?.status ?? 'closed';

/** The whole program with the first leg of a KLM roster held, and the aircraft at its departure. */
async function startWithRosterLeg(): Promise<TestApp> {
  const app = await startTestApp();
  createTestPilot(app.repos, { level: 14, initialLicenseCode: 'B738' });
  const airlineId = app.repos.airlines.findByIcao('KLM')?.id ?? 0;
  app.repos.pilot.signWithAirline(airlineId, null);
  const generatedAt = regenerateScheduleForCurrentAirline(app.repos)?.generatedAt ?? 0;
  const contractId = scheduleContractId(airlineId, generatedAt, 0);
  const { departureIcao } = await app.request('active-flight:accept', { contractId, travelConsent: true });
  const { latitude, longitude } = airportOf(app, departureIcao);
  // One frame is enough to place the aircraft at the departure airport, which depends on the
  // generated roster.
  sendFrames(app, 1, { latitude, longitude });
  return app;
}

function atArrival(app: TestApp) {
  const { latitude, longitude } = airportOf(app, 'EBBR');
  return { latitude, longitude };
}

describe('the automatic start', () => {
  it('takes three rolling frames in a row at the departure, which a pause does not break', async () => {
    const app = await startWithCharter();
    // The five at the arrival airport count nothing, and the two after them are wiped out by the
    // frames with the engines off. The next two survive the pause, so a single further frame makes
    // three.
    sendFrames(app, 5, { ...ROLLING, ...atArrival(app) });
    sendFrames(app, 2, ROLLING);
    sendFrames(app, 5, { ...ROLLING, enginesRunning: false });
    sendFrames(app, 2, ROLLING);
    sendFrames(app, 5, { ...ROLLING, paused: true });
    expect(statusOf(app)).toBe('briefing');
    sendFrames(app, 1, ROLLING);
    expect(statusOf(app)).toBe('in_flight');
  });

  it('acts on the next frame once it is switched on', async () => {
    const app = await startWithCharter();
    app.repos.settings.set('flight.auto_start', 'off');
    // Nine frames are well past the three needed, so the setting alone holds the leg back.
    sendFrames(app, 9, ROLLING);
    expect(statusOf(app)).toBe('briefing');
    app.repos.settings.set('flight.auto_start', 'on');
    sendFrames(app, 1, ROLLING);
    expect(statusOf(app)).toBe('in_flight');
  });
});

describe('the automatic completion', () => {
  it('needs movement, its setting, and four frames parked with the engines off', async () => {
    const app = await startWithOpenLeg();
    const gate = atArrival(app);
    // Parked frames before any movement do not count, nor do those with the engines running or
    // with the setting off. After switching on, three frames are therefore still too few and the
    // fourth closes the leg, unlike the automatic start, whose count goes on while it is off.
    sendFrames(app, 8, gate);
    sendFrames(app, 1, { ...gate, groundSpeedKts: 10 });
    sendFrames(app, 8, { ...gate, enginesRunning: true });
    app.repos.settings.set('flight.auto_complete', 'off');
    sendFrames(app, 8, gate);
    app.repos.settings.set('flight.auto_complete', 'on');
    sendFrames(app, 3, gate);
    expect(statusOf(app)).toBe('in_flight');
    sendFrames(app, 1, gate);
    expect(statusOf(app)).toBe('closed');
  });

  it('takes the stored trail for movement when the program is restarted at the arrival stand', async () => {
    const before = await startWithOpenLeg();
    // One airborne frame leaves a trail in the user data folder, which the second program opens
    // again.
    sendFrames(before, 1, { onGround: false });
    before.shell.terminate();
    const after = await startTestApp({ userDataDir: before.shell.userDataDir });
    sendFrames(after, 4, atArrival(after));
    expect(statusOf(after)).toBe('closed');
  });

  it('leaves a leg to the player after one failure', async () => {
    const app = await startWithOpenLeg();
    // Just the first insert throws, so a second automatic try would succeed and close the leg.
    // That it is still open after twenty frames shows that there was none, and the player's own
    // request then goes through.
    vi.spyOn(app.repos.flightLog, 'insert').mockImplementationOnce(() => {
      throw new Error('disk I/O error');
    });
    sendFrames(app, 1, { onGround: false });
    sendFrames(app, 20, atArrival(app));
    expect(statusOf(app)).toBe('in_flight');
    expect(await app.request('active-flight:complete')).toMatchObject({ autoCompleted: false });
  });
});

describe('the display, for a player who asked to keep it awake,', () => {
  const wakeful = (app: TestApp) => app.repos.settings.set('power.prevent_sleep', 'on');

  it('stays awake from the automatic start to the automatic completion', async () => {
    const app = await startWithCharter();
    wakeful(app);
    sendFrames(app, 4, { ...ROLLING, groundSpeedKts: 12 });
    expect(app.shell.displaySleepBlocks).toBe(1);
    // A further sync with the blocker already held must not take a second one, or a block would be
    // left over after the completion.
    app.powerSave.sync();
    sendFrames(app, 4, atArrival(app));
    expect(app.shell.displaySleepBlocks).toBe(0);
  });

  it.each(['active-flight:cancel', 'pilot:resign', 'pilot:reset'] as const)(
    'may sleep after %s in the air, and the operations centre knows',
    async (ending) => {
      const app = await startWithRosterLeg();
      wakeful(app);
      await app.request('active-flight:start');
      expect(app.shell.displaySleepBlocks).toBe(1);
      // Lets the pushes caused by the start go out before the list is emptied, so that the one
      // counted below belongs to the ending.
      await vi.advanceTimersByTimeAsync(0);
      app.shell.pushes.length = 0;
      await app.request(ending);
      await vi.advanceTimersByTimeAsync(0);
      expect(app.shell.displaySleepBlocks).toBe(0);
      expect(app.shell.pushed('occ:changed')).toHaveLength(1);
    },
  );
});
