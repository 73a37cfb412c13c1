/*
 * Runs the provider over real loopback sockets while the clock is faked, so that timeouts and
 * redials need no real waiting. Most of the tests create a provider with its event log through
 * dial, or start from an established link through connected, then feed it packets and compare the
 * logged events. The last two check the registry scripts and the wording of failures without any
 * connection.
 */
import { once } from 'node:events';
import { mkdtemp, writeFile } from 'node:fs/promises';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { Protocol, RecvID, SimConnectException } from 'node-simconnect';
import { expect, it, onTestFinished, vi } from 'vitest';
import { installMemoryShell } from '#main/platform/memory/MemoryShell.ts';
import { listenOnLoopback } from '#tools/fake-sim/wire/loopback.ts';
import { exceptionPacket, objectDataPacket, openPacket, packet } from '#tools/fake-sim/wire/simConnectPackets.ts';
import { MENU_FRAME, startSimConnectServer } from '#tools/fake-sim/wire/simConnectServer.ts';
import { friendlyConnectionError } from '../friendlyConnectionError.ts';
import { EventLog } from '../testing/EventLog.ts';
import { sampleSnapshot } from '../testing/sampleSnapshot.ts';
import { fakeClockOverRealSockets } from '../testing/socketClock.ts';
import { LocalSimConnectProvider } from './LocalSimConnectProvider.ts';
import { useUnpackedRegeditScripts } from './regeditScripts.ts';

fakeClockOverRealSockets();

/**
 * A null port means no remote address, which sends the provider to look for a simulator on this
 * computer. The provider is not started here, so a test can prepare its server first.
 */
function dial(port: number | null) {
  const provider = new LocalSimConnectProvider(port === null ? null : { host: '127.0.0.1', port });
  onTestFinished(() => provider.stop());
  return { provider, log: new EventLog(provider) };
}

/**
 * Waits for a first snapshot, so that a test begins on a link that is known to deliver data.
 */
async function connected() {
  const server = await startSimConnectServer();
  onTestFinished(() => server.close());
  const { provider, log } = dial(server.port);
  server.send(sampleSnapshot());
  await provider.start();
  await log.next('snapshot');
  return { server, log };
}

it('drops short frames and frames without an aircraft, and goes on', async () => {
  const { server, log } = await connected();
  server.sendRaw(objectDataPacket(0, 0, [Buffer.alloc(299, 1)]));
  server.sendRaw(objectDataPacket(7, 0, [Buffer.alloc(300, 65)]));
  server.send(sampleSnapshot({ aircraftTitle: '   ' }));
  server.send(sampleSnapshot({ latitude: 0, longitude: 0 }));
  server.send(sampleSnapshot({ fuelTotalKg: null, flapsHandlePositions: 1 }));
  // The last of the five frames is the next snapshot expected, which shows that the four before it
  // produced none. It also shows a flaps count of 1 arriving as null.
  expect((await log.next('snapshot')).data).toEqual(sampleSnapshot({ fuelTotalKg: null, flapsHandlePositions: null }));
});

it('drops the frames of the menu, but not a flight over the same spot', async () => {
  const { server, log } = await connected();
  // The position is close to latitude 0, longitude 0, but the speed is 450 knots, so a filter that
  // went by position alone would fail here.
  const crossing = sampleSnapshot({ latitude: 0.0004, longitude: 0.014, groundSpeedKts: 450, flapsHandlePositions: 2 });
  server.send(MENU_FRAME);
  server.send(crossing);
  expect((await log.next('snapshot')).data).toEqual(crossing);
});

it.each([
  ['a quit notice', packet(RecvID.ID_QUIT), 'MSFS closed'],
  ['a packet cut off in its header', packet(RecvID.ID_SIMOBJECT_DATA), 'Lost the connection to MSFS'],
  ['bytes that are no packet', Buffer.alloc(16), 'Lost the connection to MSFS'],
])('reports the loss once after %s, and dials again', async (_name, bytes, reason) => {
  const { server, log } = await connected();
  server.sendRaw(bytes);
  await log.next('disconnected');
  // Moves the fake clock far enough for the next dial; the snapshot awaited below proves that the
  // new link works.
  vi.advanceTimersByTime(5000);
  await log.next('snapshot');
  // The whole list is compared, so a second report of the same loss, for instance from the socket
  // closing after the quit notice, would fail the test.
  expect(log.linkEvents).toEqual([{ type: 'connected' }, { type: 'disconnected', reason }, { type: 'connected' }]);
});

it('times a silent peer out, and reports a repeated failure only once', async () => {
  // It accepts connections but never answers, so the handshake can end only by timeout.
  const silent = createServer();
  const { port, close } = await listenOnLoopback(silent, 0);
  onTestFinished(close);
  const { provider, log } = dial(port);
  for (let attempt = 0; attempt < 2; attempt++) {
    const started = provider.start();
    const [socket] = await once(silent, 'connection');
    // The clock may move only after the client has sent its first bytes; moved earlier, it could
    // pass before the handshake's timer is set. The 5000 ms stay below the 10 seconds of
    // openConnection's own deadline, so the library's timer is the one that fires.
    await once(socket, 'data');
    vi.advanceTimersByTime(5000);
    await started;
  }
  // Two attempts failed alike, yet one error event is logged.
  expect(log.events).toEqual([{ type: 'error', message: 'MSFS connection timed out.' }]);
});

it('offers the older protocol level to a simulator that refuses the newer', async () => {
  const offered: number[] = [];
  const older = createServer((socket) =>
    socket.once('data', (call: Buffer) => {
      // The protocol level is read as a little-endian 32-bit number at byte 4 of the client's
      // first packet.
      const level = call.readUInt32LE(4);
      offered.push(level);
      socket.write(
        level > Protocol.KittyHawk ? exceptionPacket(SimConnectException.VERSION_MISMATCH) : openPacket('2020'),
      );
    }),
  );
  const { port, close } = await listenOnLoopback(older, 0);
  onTestFinished(close);
  const { provider, log } = dial(port);
  await provider.start();
  // SunRise is above KittyHawk and gets refused, so a second connection offers KittyHawk and is
  // opened. The refusal stays inside openConnection: the log below holds no error.
  expect(offered).toEqual([Protocol.SunRise, Protocol.KittyHawk]);
  expect(log.events).toEqual([{ type: 'connected' }]);
});

it('reports a faulty SimConnect.cfg in place of crashing', async () => {
  const folder = await mkdtemp(join(installMemoryShell().userDataDir, 'cwd-'));
  await writeFile(join(folder, 'SimConnect.cfg'), '[SimConnect]\nProtocol=Pipe\nAddress=.\nPort=1\n');
  // The library looks for SimConnect.cfg in the working directory, among other places, so pointing
  // that at the temporary folder makes it read the faulty file.
  vi.spyOn(process, 'cwd').mockReturnValue(folder);
  const { provider, log } = dial(null);
  await provider.start();
  expect((await log.next('error')).message).toMatch(/^Could not connect to MSFS: .*protocol/);
});

it('finds the registry scripts in a packaged Windows build', () => {
  installMemoryShell({ platform: 'win32', isDevelopment: false });
  const warn = vi.spyOn(console, 'warn');
  useUnpackedRegeditScripts();
  // A console warning is the sign of failure here, so silence is what the test checks.
  expect(warn).not.toHaveBeenCalled();
});

// The failure may be an Error or a plain string. A blank message gives the sentence without a
// detail, and a text that is not recognised is trimmed and appended.
it.each([
  [new Error('connect ENOENT pipe'), 'MSFS not running on this machine.'],
  [new Error('connect EHOSTUNREACH'), 'MSFS host not reachable on the network.'],
  [new Error('  '), 'Could not connect to MSFS.'],
  [' Odd Failure ', 'Could not connect to MSFS: Odd Failure'],
])('words the failure %s', (error, sentence) => {
  expect(friendlyConnectionError(error)).toBe(sentence);
});
