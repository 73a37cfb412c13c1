import { describe, expect, it, vi } from 'vitest';
import { startTestApp, type TestApp } from '#main/host/testing/testApp.ts';
import { airportOf } from '../testing/flyHeldLeg.ts';
import { sendFrames, startWithCharter, startWithOpenLeg } from '../testing/heldCharter.ts';

const ROLLING = { enginesRunning: true, groundSpeedKts: 5 };

const statusOf = ({ repos }: TestApp) => repos.activeFlight.get()?.status ?? 'closed';

function atArrival(app: TestApp) {
  const { latitude, longitude } = airportOf(app, 'EBBR');
  return { latitude, longitude };
}

describe('the automatic start', () => {
  it('takes three rolling frames in a row at the departure, which a pause does not break', async () => {
    const app = await startWithCharter();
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
    sendFrames(before, 1, { onGround: false });
    before.shell.terminate();
    const after = await startTestApp({ userDataDir: before.shell.userDataDir });
    sendFrames(after, 4, atArrival(after));
    expect(statusOf(after)).toBe('closed');
  });

  it('leaves a leg to the player after one failure', async () => {
    const app = await startWithOpenLeg();
    vi.spyOn(app.repos.flightLog, 'insert').mockImplementationOnce(() => {
      throw new Error('disk I/O error');
    });
    sendFrames(app, 1, { onGround: false });
    sendFrames(app, 20, atArrival(app));
    expect(statusOf(app)).toBe('in_flight');
    expect(await app.request('active-flight:complete')).toMatchObject({ autoCompleted: false });
  });
});

it('keeps the display awake from the automatic start to the automatic completion, when asked to', async () => {
  const app = await startWithCharter();
  app.repos.settings.set('power.prevent_sleep', 'on');
  sendFrames(app, 4, { ...ROLLING, groundSpeedKts: 12 });
  expect(app.shell.displaySleepBlocks).toBe(1);
  app.powerSave.sync();
  sendFrames(app, 4, atArrival(app));
  expect(app.shell.displaySleepBlocks).toBe(0);
});
