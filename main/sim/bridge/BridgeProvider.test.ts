/*
 * Drives a BridgeProvider over a real loopback WebSocket, with the test playing the Bridge, and
 * checks the events that come out. A test calls setUp for a server, a started provider and its
 * log, sends messages with say, then awaits a log entry before asserting. Messages on one socket
 * arrive in order, so a later event shows that the earlier messages were already handled. Retries,
 * pings and the ageing of failures follow the fake clock, which the tests move by hand.
 */
import { once } from 'node:events';
import { createServer } from 'node:http';
import { expect, it, onTestFinished, vi } from 'vitest';
import { type WebSocket, WebSocketServer } from 'ws';
import { HOUR_MS } from '#shared/math/durations.ts';
import { listenOnLoopback } from '#tools/fake-sim/wire/loopback.ts';
import { EventLog } from '../testing/EventLog.ts';
import { sampleSnapshot } from '../testing/sampleSnapshot.ts';
import { fakeClockOverRealSockets } from '../testing/socketClock.ts';
import { BridgeProvider } from './BridgeProvider.ts';

fakeClockOverRealSockets();

const HELLO = { type: 'hello', protocolVersion: 1 };

/** A Bridge that says only what the test tells it to. */
async function setUp({ autoPong = true } = {}) {
  const http = createServer();
  const { port, close } = await listenOnLoopback(http, 0);
  // Compression is offered here, so a link without it shows the provider's own refusal.
  const sockets = new WebSocketServer({ server: http, autoPong, perMessageDeflate: true });
  const provider = new BridgeProvider('127.0.0.1', port);
  const log = new EventLog(provider);
  // The provider stops first, since losing the server while running would set off its retries.
  onTestFinished(() => provider.stop().then(close));
  const accept = async () => {
    const socket: WebSocket = (await once(sockets, 'connection'))[0];
    const say = (...messages: unknown[]) => {
      for (const message of messages) socket.send(typeof message === 'string' ? message : JSON.stringify(message));
    };
    return { socket, say };
  };
  // This resolves before the connection is made, so accept() still attaches its listener in time.
  await provider.start();
  return { provider, log, accept, close, ...(await accept()) };
}

it('drops what is malformed or early, and reads junk in a frame as absent', async () => {
  const { log, say } = await setUp();
  const snapshot = (changes: object) => ({ type: 'snapshot', data: { ...sampleSnapshot(), ...changes } });
  // The first snapshot is well formed but precedes the greeting, so it is dropped. The greeting's
  // junk simulator is read as msfs.
  say(snapshot({}), '{"type":', 'null', '[]', { type: 'gossip' }, { ...HELLO, simulator: { evil: true } });
  say(snapshot({ latitude: '52' }), snapshot({ onGround: 1 }), snapshot({ aircraftTitle: 'Unknown' }), {
    type: 'error',
    message: {},
  });
  const junk = {
    gForce: 'heavy',
    fuelTotalKg: [1],
    seatbeltSign: undefined,
    beaconLight: 0,
    stallWarning: 'yes',
    aircraftIcao: 7,
    extra: 1,
  };
  // JSON.stringify would write Infinity as null, so 1e999 is spliced into the text. JSON.parse
  // reads it as Infinity, which must come out as null.
  say(JSON.stringify(snapshot({ ...junk, touchdownVerticalSpeedFpm: 'HUGE' })).replace('"HUGE"', '1e999'));
  await log.next('snapshot');
  expect(log.events).toEqual([
    { type: 'connected' },
    { type: 'simulator', simulator: 'msfs' },
    { type: 'snapshot', data: sampleSnapshot({ fuelTotalKg: null, touchdownVerticalSpeedFpm: null }) },
  ]);
});

it('takes no compression, and ends the link on an oversized message', async () => {
  const { log, say, socket } = await setUp();
  expect(socket.extensions).toBe('');
  // One million bytes exceed the provider's limit of 262,144. The greeting goes first so that the
  // end shows as a disconnection.
  say(HELLO, ' '.repeat(1_000_000));
  await log.next('disconnected');
});

it('says when the simulator behind the Bridge comes and goes', async () => {
  const { log, say } = await setUp();
  const closed = { type: 'sim-state', connected: false, simulator: 'xplane' };
  const running = { type: 'sim-state', connected: true };
  const failed = { type: 'error', message: 'Disk full.' };
  // The second `closed` repeats the standing note and emits nothing. The second greeting clears
  // the note silently and forgets the simulator's state, so the `closed` after it is news again.
  say(HELLO, running, closed, closed, failed, { ...HELLO, simulator: 'xplane' }, closed, running);
  // Without `connected` the state counts as not running, and without a simulator the note names
  // none.
  say({ type: 'sim-state' }, failed);
  say({ type: 'snapshot', data: sampleSnapshot() });
  await log.next('snapshot');
  expect(log.linkEvents.slice(2)).toEqual([
    { type: 'simulator', simulator: 'xplane' },
    { type: 'note', message: 'Bridge online, but X-Plane is not running on the host.' },
    { type: 'note', message: 'Disk full.' },
    { type: 'connected' },
    { type: 'note', message: 'Bridge online, but X-Plane is not running on the host.' },
    { type: 'note', message: null },
    { type: 'note', message: 'Bridge online, but no simulator is running on the host.' },
    { type: 'note', message: 'Disk full.' },
  ]);
});

it.each([
  ['frame', { type: 'snapshot', data: sampleSnapshot() }],
  ['repeated word that the simulator runs', { type: 'sim-state', connected: true }],
])('withdraws a reported failure on the next %s, once it has stood long enough to be read', async (_name, next) => {
  const { log, say } = await setUp();
  const frame = { type: 'snapshot', data: sampleSnapshot() };
  // A repeated sim-state emits nothing by itself, so the trailing frame gives the test something
  // to await.
  say(HELLO, { type: 'sim-state', connected: true }, { type: 'error', message: 'SimConnect failed.' }, next, frame);
  await log.next('snapshot');
  vi.advanceTimersByTime(9000);
  say(next, frame);
  await log.next('snapshot');
  expect(log.events.filter(({ type }) => type === 'note')).toEqual([{ type: 'note', message: 'SimConnect failed.' }]);
  // 9000 + 1000 ms reaches the 10,000 ms reading time exactly, the first moment the note may go.
  vi.advanceTimersByTime(1000);
  say(next);
  expect(await log.next('note')).toEqual({ type: 'note', message: null });
});

it('withdraws a reported failure on the next frame after the clock was set back', async () => {
  const { log, say } = await setUp();
  say(HELLO, { type: 'error', message: 'SimConnect failed.' });
  await log.next('note');
  // The failure now lies an hour in the future. Judged by elapsed time alone, its note would stand
  // for over an hour.
  vi.setSystemTime(Date.now() - HOUR_MS);
  say({ type: 'snapshot', data: sampleSnapshot() });
  expect(await log.next('note')).toEqual({ type: 'note', message: null });
});

it('withdraws a reported failure at once on news that the simulator runs', async () => {
  const { log, say } = await setUp();
  // The state goes from unknown to running, and such a change clears the note however fresh the
  // failure is.
  say(HELLO, { type: 'error', message: 'SimConnect failed.' }, { type: 'sim-state', connected: true });
  const notes = [await log.next('note'), await log.next('note')];
  expect(notes.map(({ message }) => message)).toEqual(['SimConnect failed.', null]);
});

it.each([
  [{ protocolVersion: 2, bridgeVersion: '3.1' }, 'The bridge (v3.1) is newer than this copy of Velantra'],
  [{ protocolVersion: '1' }, 'The bridge is older than this copy of Velantra'],
])('refuses the greeting %j for good', async (greeting, sentence) => {
  const { provider, log, say, socket } = await setUp();
  // The valid greeting behind the refused one must go unheard, because the refusal has already
  // released the socket.
  say({ type: 'hello', ...greeting }, HELLO);
  await once(socket, 'close');
  provider.reconnectNow();
  // A minute outlasts the longest retry delay of 30 seconds, so a scheduled attempt would have
  // shown up.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(log.events).toEqual([{ type: 'error', message: expect.stringContaining(sentence) }]);
});

it('climbs the ladder of delays, and dials at once on waking', async () => {
  const { provider, log, close } = await setUp();
  await close();
  const delays: number[] = [];
  while (delays.length < 6) {
    await log.next('error');
    const failedAt = Date.now();
    // The retry is scheduled in the same turn as the error is emitted, so its timer is already
    // waiting here.
    vi.advanceTimersToNextTimer();
    delays.push(Date.now() - failedAt);
  }
  expect(delays).toEqual([1000, 2000, 5000, 10_000, 30_000, 30_000]);
  await log.next('error');
  // No timer is advanced after this, so the next error can only come from an attempt made at once.
  provider.reconnectNow();
  expect((await log.next('error')).message).toMatch(/^Could not reach bridge/);
});

it.each([true, false])('keeps a link only while its pings are answered (%s)', async (autoPong) => {
  const { log, say, socket } = await setUp({ autoPong });
  say(HELLO);
  await log.next('connected');
  vi.advanceTimersByTime(15_000);
  await once(socket, 'ping');
  // An automatic pong leaves before this message, so once the note arrives the provider has
  // handled the pong.
  say({ type: 'error', message: 'Sent after the pong, if any.' });
  await log.next('note');
  // Completes the 5000 ms allowed for a pong, yet stays short of the next ping at 30,000 ms.
  vi.advanceTimersByTime(5000);
  say({ type: 'error', message: 'Still here.' });
  await log.next(autoPong ? 'note' : 'disconnected');
  expect(log.events.some(({ type }) => type === 'disconnected')).toBe(!autoPong);
});

it("keeps the new socket when a replaced one's closing comes late", async () => {
  const { provider, log, say, accept } = await setUp();
  say(HELLO);
  await log.next('simulator');
  // The first call terminates the socket and leaves redialling to its close event. The second
  // finds no socket in use, ends the link itself and dials, so that late close must be ignored.
  provider.reconnectNow();
  provider.reconnectNow();
  const successor = await accept();
  successor.say(HELLO);
  await log.next('simulator');
  expect(log.events.map(({ type }) => type)).toEqual([
    'connected',
    'simulator',
    'disconnected',
    'connected',
    'simulator',
  ]);
  // The successor closes only if the provider still holds it, which a wrongly heeded close would
  // have undone.
  await Promise.all([provider.stop(), once(successor.socket, 'close')]);
});
