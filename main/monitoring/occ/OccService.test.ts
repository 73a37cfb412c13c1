/*
 * Drives the console service through a whole test app: simulator events, requests and timer steps
 * go in, and the pushes, notifications and replies that come out are checked. Time is advanced by
 * hand, because the service refreshes on an interval as well as on events. The pushes pile up in
 * the shell, so several tests empty the list just before the part they measure.
 */
import { describe, expect, it, vi } from 'vitest';
import { postCharter } from '#main/career/testing/sampleJobs.ts';
import { startTestApp, type TestApp } from '#main/host/testing/testApp.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { sendFrames, startWithCharter } from '../testing/heldCharter.ts';
import { RETRY_AFTER_MS } from '../weather/weatherService.ts';

/**
 * Equal to the refresh interval of the service, which does not export it. Change both together, or
 * a step of this length no longer meets exactly one interval refresh.
 */
const TICK_MS = 20_000;
const JOB = { deadlineAt: Date.UTC(2030, 0) };
/**
 * Message ids read system, dot, slug, colon, contract id; this one belongs to the test charter.
 */
const OFFLINE = 'crew.sim-offline:CHT-TEST-0001';

/**
 * Ids from all the occ:message pushes in the order sent. One push carries an array of messages,
 * hence the flattening; a message announced twice is listed twice.
 */
const announced = ({ shell }: TestApp) => shell.pushed('occ:message').flatMap(([raised]) => raised.map(({ id }) => id));

/**
 * The service refreshes at once when the link is lost but merely notes a restored link. The tick
 * afterwards is what lets the console see the condition clear.
 */
async function setLink(app: TestApp, type: 'connected' | 'disconnected'): Promise<void> {
  app.simulator.report({ type });
  await vi.advanceTimersByTimeAsync(TICK_MS);
}

describe('announcements', () => {
  it('come once for each spell of a condition, dated by its start, until it is acknowledged', async () => {
    const app = await startWithCharter(JOB);
    await vi.advanceTimersByTimeAsync(TICK_MS);
    // Drops the pushes of the set-up, so that the counts below cover the lost link alone.
    app.shell.pushes.length = 0;
    app.shell.focused = false;
    const lostAt = Date.now();
    await setLink(app, 'disconnected');
    // Two more refreshes with the link still down: they must neither push again nor move the date
    // of the message.
    await vi.advanceTimersByTimeAsync(2 * TICK_MS);
    expect((await app.request('occ:get')).messages[0]).toMatchObject({ id: OFFLINE, occurredAt: lostAt });
    // One push after three ticks, because the key that detects a change leaves out the times.
    expect(app.shell.pushed('occ:changed')).toHaveLength(1);
    expect(app.shell.notifications).toMatchObject([{ title: 'No link to the simulator' }]);

    // Clearing takes the id off the announced set, so the second spell is news again. The
    // acknowledgement then given outlasts the next clearing, and the third spell stays silent: two
    // announcements for three spells.
    await setLink(app, 'connected');
    await setLink(app, 'disconnected');
    await app.request('occ:acknowledge', OFFLINE);
    await setLink(app, 'connected');
    await setLink(app, 'disconnected');
    expect(announced(app)).toEqual([OFFLINE, OFFLINE]);
    expect((await app.request('occ:get')).messages[0]).toMatchObject({ id: OFFLINE, status: 'acknowledged' });
  });

  it('leave out what was already open when the program started', async () => {
    const before = await startWithCharter(JOB);
    expect(announced(before)).toEqual(['flightPlan.missing:CHT-TEST-0001']);
    // The second app opens the same data directory, so it starts with the leg and its missing
    // flight plan already there.
    before.shell.terminate();
    const after = await startTestApp({ userDataDir: before.shell.userDataDir });
    await vi.advanceTimersByTimeAsync(TICK_MS);
    // Shows that a refresh was published after the restart; without this, the empty list below
    // could also mean that nothing ran.
    expect(after.shell.pushed('occ:changed')).not.toEqual([]);
    expect(announced(after)).toEqual([]);
  });

  // Makes storing a new status of the leg fail, so that an automatic start cannot take it out of
  // briefing.
  function refuseWrites({ repos }: TestApp): void {
    vi.spyOn(repos.activeFlight, 'setStatus').mockImplementation(() => {
      throw new Error('disk I/O error');
    });
  }

  // The columns are the test name, readings laid over the rolling frame, a change made before the
  // first frame, and the number of the frame that brings the warning, null for none. Frames 1 and
  // 3 meet no tick, so a warning there comes from the refresh that the frame itself sets off.
  it.each<[string, Partial<SimSnapshot>, (app: TestApp) => void, number | null]>([
    ['never when the leg opens by itself', {}, () => {}, null],
    ['at once under tow', { enginesRunning: false }, () => {}, 1],
    ['at once at another airport', { latitude: 50 }, () => {}, 1],
    ['at once with the automatic start off', {}, ({ repos }) => repos.settings.set('flight.auto_start', 'off'), 1],
    ['when the automatic start has failed', {}, refuseWrites, 3],
  ])('warn of rolling with the leg not open %s', async (_name, readings, arrange, onFrame) => {
    const app = await startWithCharter(JOB);
    arrange(app);
    const warnedOn: number[] = [];
    for (let frame = 1; frame <= 7; frame++) {
      // Emptied for each frame, so that a warning is counted on the frame that caused it.
      app.shell.pushes.length = 0;
      // The readings of the row come last and override the defaults, as with the engines off under
      // tow.
      sendFrames(app, 1, { groundSpeedKts: 5, enginesRunning: true, aircraftTitle: 'Cessna 172', ...readings });
      // Every second frame meets a tick.
      await vi.advanceTimersByTimeAsync(frame % 2 === 0 ? TICK_MS : 0);
      if (announced(app).includes('crew.rolling-unstarted:CHT-TEST-0001')) warnedOn.push(frame);
    }
    // At most one entry for seven rolling frames: continued rolling must not warn again.
    expect(warnedOn).toEqual(onFrame ? [onFrame] : []);
  });
});

describe('a refresh that waits for a hung weather service', () => {
  it.each<[string, (app: TestApp) => unknown, number]>([
    ['goes on without the weather', () => {}, 1],
    ['is dropped when the leg is handed back', (app) => app.request('active-flight:release'), 0],
    ['is dropped when the leg goes without a request', (app) => app.repos.activeFlight.clear(), 0],
    ['is dropped when the program quits', (app) => app.shell.terminate(), 0],
  ])('%s', async (_name, meanwhile, announcements) => {
    const app = await startWithCharter(JOB);
    await app.request('active-flight:release');
    // Until then the service would not be asked again.
    await vi.advanceTimersByTimeAsync(RETRY_AFTER_MS);
    app.shell.pushes.length = 0;
    // A promise that never settles stands for the hung service.
    app.shell.respond = () => new Promise(() => {});
    // Accepting the leg sets off the refresh that then waits for the weather; what the row does
    // meanwhile happens during that wait.
    await app.request('active-flight:accept', { contractId: postCharter(app.repos, JOB), travelConsent: true });
    await meanwhile(app);
    // Long enough for the wait to end without an answer, as the first row shows by its single
    // announcement.
    await vi.advanceTimersByTimeAsync(15_000);
    expect(announced(app)).toHaveLength(announcements);
  });
});

it('logs a failed refresh that nobody waits for', async () => {
  const app = await startWithCharter(JOB);
  const logged = vi.spyOn(console, 'error');
  vi.spyOn(app.weather, 'fetchWeather').mockRejectedValueOnce(new Error('broken'));
  sendFrames(app, 1);
  // The request must still resolve, although the refresh fails in the background.
  await app.request('active-flight:start');
  // Advancing by zero lets the pending promises settle, so that the rejection has reached the log.
  await vi.advanceTimersByTimeAsync(0);
  expect(logged).toHaveBeenCalledWith('[occ] refresh failed:', new Error('broken'));
});

it('previews chosen samples over the real console until the preview is ended', async () => {
  const { request } = await startTestApp();
  const fuel = (await request('occ:debug-preview-catalogue')).filter(({ system }) => system === 'fuel');
  const ids = fuel.map(({ id }) => id);
  // Chosen in reverse to show that the messages keep the catalogue's order, while the stored
  // selection keeps the order it was given.
  await request('occ:debug-preview-set', ids.toReversed());
  const preview = await request('occ:get');
  expect(preview).toMatchObject({ state: 'critical', flight: null, messages: fuel });
  // Index 2 is the fuel tile in the fixed order of tiles.
  expect(preview.systems[2]).toMatchObject({ status: 'actionRequired', detail: '3 open items' });
  expect(await request('occ:debug-preview-state')).toEqual(ids.toReversed());
  expect(await request('occ:debug-preview-set', null)).toMatchObject({ state: 'noFlight', messages: [] });
});
