import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createApi } from '#api/createApi.ts';
import { watchToastSources } from './watchToastSources.ts';

beforeEach(() => vi.useFakeTimers({ now: 0 }));
afterEach(() => vi.useRealTimers());

function watch(listMail: () => Promise<unknown> = async () => []) {
  const listeners = new Map<string, (payload: unknown) => void>();
  const api = createApi(
    {
      request: listMail,
      subscribe(channel, listener) {
        listeners.set(channel, listener);
        return () => listeners.delete(channel);
      },
    },
    { platform: 'linux', windowControls: false },
  );
  const raised: string[] = [];
  const stop = watchToastSources(api, ({ title, body, view }) => raised.push(`${title} | ${body} | ${view}`));
  return { raised, stop, listeners, push: (channel: string, payload?: unknown) => listeners.get(channel)?.(payload) };
}

it('raises a toast for mail, advisories and gains, but not for news or losses', () => {
  const { raised, push } = watch();
  push('inbox:delivered', { channel: 'news', subject: 'Fares fall' });
  push('inbox:delivered', { channel: 'mail', subject: 'Welcome' });
  push('occ:message', [
    { title: 'Fog', body: 'EHAM' },
    { title: 'Fuel', body: 'Thin' },
  ]);
  for (const amount of [-500, 0, 1200]) push('finance:recorded', { amount, description: `Booked ${amount}` });
  for (const delta of [-3, 2]) push('pilot:reputation', { delta, reputationAfter: 64 });
  expect(raised).toEqual([
    'New mail | Welcome | inbox',
    'Fog | EHAM | operations-center',
    'Fuel | Thin | operations-center',
    'Money received | Booked 1200 | finance',
    'Reputation +2 | Now at 64/100 | career',
  ]);
});

it('announces a downloaded version once, unless it is mandatory', () => {
  const { raised, push } = watch();
  push('updates:status', { phase: 'downloading', newVersion: '1.1.0' });
  push('updates:status', { phase: 'downloaded', newVersion: '1.2.0', mandatory: true });
  push('updates:status', { phase: 'downloaded', newVersion: '1.3.0' });
  push('updates:status', { phase: 'downloaded', newVersion: '1.3.0' });
  expect(raised).toEqual(['Update ready | Version 1.3.0 installs on restart | settings']);
});

it('warns once about each open mail in its last hour, and recovers from a failed look', async () => {
  const mail = (id: string, expiresAt: number | null, status = 'read') => ({ id, subject: id, expiresAt, status });
  const items = [
    mail('soon', 20_000),
    mail('hour', 3_600_000),
    mail('later', 3_600_001),
    mail('gone', 0),
    mail('never', null),
    mail('answered', 20_000, 'actioned'),
  ];
  const { raised, push } = watch(vi.fn(async () => items).mockRejectedValueOnce(new Error('busy')));
  push('inbox:changed');
  push('inbox:changed');
  await vi.advanceTimersByTimeAsync(0);
  expect(raised).toEqual(['Expiring soon | soon · 1 min left | inbox', 'Expiring soon | hour · 60 min left | inbox']);
  await vi.advanceTimersByTimeAsync(180_000);
  expect(raised.slice(2)).toEqual(['Expiring soon | later · 59 min left | inbox']);
});

it('leaves nothing behind when stopped, not even a look in flight', async () => {
  const { raised, stop, listeners } = watch(async () => [{ id: 'a', status: 'unread', expiresAt: 1000 }]);
  stop();
  await vi.advanceTimersByTimeAsync(0);
  expect([raised.length, listeners.size, vi.getTimerCount()]).toEqual([0, 0, 0]);
});
