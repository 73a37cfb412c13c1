import { expect, it, onTestFinished, vi } from 'vitest';
import { coalesce } from './sim/coalesce.ts';
import { thenReload } from './thenReload.ts';
import { countOutstations } from './world/countOutstations.ts';

it('answers after the reload, and reloads nothing after a refusal', async () => {
  // Counted inside the timer callback, so a wrapper that answered without awaiting the reload
  // would leave this at 0 when it is checked.
  let reloads = 0;
  const reload = () => new Promise((resolve) => setTimeout(() => resolve(reloads++)));
  await expect(thenReload(() => Promise.reject(new Error('No.')), reload)()).rejects.toThrow('No.');
  expect(await thenReload(async (amount: number) => amount * 2, reload)(21)).toBe(42);
  expect(reloads).toBe(1);
});

it('publishes only the newest frame of each interval, and none after a cancel', () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const published: number[] = [];
  const frames = coalesce<number>(200, (frame) => published.push(frame));
  // Frames come every 50 ms. Frame 1 starts a 200 ms timer, which fires after frame 4; frame 5
  // starts the next, which publishes 8. Frame 9 is still waiting when the cancel drops it.
  for (let frame = 1; frame <= 9; frame++) {
    frames.push(frame);
    vi.advanceTimersByTime(50);
  }
  frames.cancel();
  vi.advanceTimersByTime(1000);
  expect(published).toEqual([4, 8]);
});

it('counts each outstation once, leaving out hubs and unknown codes', () => {
  const airports = new Map(Object.entries({ AMS: { icao: 'EHAM' }, RTM: { icao: 'EHRD' }, JER: { icao: 'EGJJ' } }));
  const routes = [
    { dep: 'AMS', arr: 'RTM' },
    { dep: 'AMS', arr: 'JER' },
    { dep: 'JER', arr: 'XXX' },
  ];
  // Only JER counts, though two routes touch it.
  expect(countOutstations(routes, ['EHAM', 'EHRD'], airports)).toBe(1);
});
