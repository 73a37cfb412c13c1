/*
 * Puts the three kinds of provider through the same tests, each against a fake simulator that
 * speaks its protocol over a local socket. A test starts a server, dials it and reads the
 * provider's events in order from an `EventLog`. Server and provider are closed when the test
 * finishes, even if it fails.
 */
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import type { ProviderKind } from '#shared/sim/providerConfig.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { WIRE_SERVERS } from '#tools/fake-sim/FakeSim.ts';
import { scriptedFlight } from '#tools/fake-sim/scriptedFlight.ts';
import { createSimProvider } from './createSimProvider.ts';
import { roundSnapshot } from './roundSnapshot.ts';
import { EventLog } from './testing/EventLog.ts';
import { sampleSnapshot } from './testing/sampleSnapshot.ts';
import { fakeClockOverRealSockets } from './testing/socketClock.ts';

// The tests step through retry delays by hand while the sockets carry real traffic.
fakeClockOverRealSockets();

async function serve(kind: ProviderKind, port?: number) {
  const server = await WIRE_SERVERS[kind](port);
  onTestFinished(() => server.close());
  return server;
}

/**
 * The log is attached before anyone calls `start`, so that it hears the first event too.
 */
function dial(kind: ProviderKind, port: number) {
  const provider = createSimProvider({ kind, host: '127.0.0.1', port });
  onTestFinished(() => provider.stop());
  return { provider, log: new EventLog(provider) };
}

/** Unit conversions on the way may tip a figure that lies on a rounding boundary. */
function differences(received: SimSnapshot, sent: SimSnapshot): string[] {
  const fields = Object.keys(sent) as (keyof SimSnapshot)[];
  return fields.flatMap((field) => {
    const [got, wanted] = [received[field], sent[field]];
    // Feet, knots and kilograms may be off by 1, so 34999 passes for 35000. Other fields, and a
    // `null` on either side, must match exactly.
    const converted = /Ft$|Kts$|Kg$/.test(field) && typeof got === 'number' && typeof wanted === 'number';
    const same = converted ? Math.abs(got - wanted) <= 1 : got === wanted;
    return same ? [] : [`${field}: ${got}, not ${wanted}`];
  });
}

describe.each([
  { kind: 'simconnect', lost: 'Lost the connection to MSFS', absent: /^MSFS not reachable \(connection refused\)\.$/ },
  { kind: 'xplane', lost: 'X-Plane closed', absent: /^X-Plane not reachable \(connection refused\)\.$/ },
  { kind: 'bridge', lost: 'Bridge disconnected', absent: /^Could not reach bridge at 127\.0\.0\.1:\d+\.$/ },
] as const)('$kind over a real socket', ({ kind, lost, absent }) => {
  it('delivers a whole scripted flight as it was flown', async () => {
    const server = await serve(kind);
    const { provider, log } = dial(kind, server.port);
    // This frame is read before the flight begins, so that the loop's first snapshot belongs to
    // the flight's first frame.
    server.send(sampleSnapshot());
    await provider.start();
    await log.next('snapshot');

    const flight = scriptedFlight({
      from: { latitude: 52.3086, longitude: 4.7639, elevationFt: -11 },
      to: { latitude: 51.9569, longitude: 4.4372, elevationFt: 300 },
      touchdownFpm: 240,
      faults: ['bounce', 'pause', 'overspeed', 'stall'],
    });
    for (const frame of flight) {
      // A provider that stamps a frame on arrival then yields the frame's own time, which the
      // comparison needs.
      vi.setSystemTime(frame.timestamp);
      server.send(frame);
      const sent = { ...roundSnapshot(frame), aircraftIcao: kind === 'simconnect' ? null : 'A320' };
      // Waiting for each frame before sending the next keeps the pairs aligned; a dropped or
      // doubled frame would shift all later ones.
      expect(differences((await log.next('snapshot')).data, sent)).toEqual([]);
    }
    expect(log.events.at(-1)).toMatchObject({ data: { touchdownVerticalSpeedFpm: -240, enginesRunning: false } });
  });

  it('drops a frame whose readings are impossible', async () => {
    const server = await serve(kind);
    const { provider, log } = dial(kind, server.port);
    server.send(sampleSnapshot());
    await provider.start();
    await log.next('snapshot');
    for (const junk of [{ latitude: 91 }, { altitudeFt: 1e308 }, { fuelTotalKg: 1e19 }])
      server.send(sampleSnapshot(junk));
    // Sent last, this frame is the next snapshot only if the three before it were dropped. The
    // heading of 90 identifies it.
    server.send(sampleSnapshot({ headingTrue: 90, timestamp: 1000.4 }));
    const { data } = await log.next('snapshot');
    expect([data.headingTrue, Number.isInteger(data.timestamp)]).toEqual([90, true]);
  });

  it('survives its peer being killed and restarted', async () => {
    const server = await serve(kind);
    const { provider, log } = dial(kind, server.port);
    server.send(sampleSnapshot());
    await provider.start();
    await log.next('snapshot');

    await server.close();
    expect(await log.next('disconnected')).toEqual({ type: 'disconnected', reason: lost });
    // Five seconds are enough for another try, which finds nobody at the port.
    vi.advanceTimersByTime(5000);
    expect((await log.next('error')).message).toMatch(absent);

    // The same port again, since the provider goes on dialling the address it was given.
    const restarted = await serve(kind, server.port);
    // The dash and the accented letter also check that text survives the wire as UTF-8.
    restarted.send(sampleSnapshot({ aircraftTitle: 'Fokker 70 — Étoile' }));
    vi.advanceTimersByTime(5000);
    expect((await log.next('snapshot')).data.aircraftTitle).toBe('Fokker 70 — Étoile');
    expect(provider.isConnected()).toBe(true);

    await provider.stop();
    // A stop that was asked for carries no reason, unlike the lost connection above.
    expect(log.events.at(-1)).toEqual({ type: 'disconnected' });
  });

  it.each(['answers', 'is absent'])('says nothing once stopped while dialling a peer that %s', async (peer) => {
    const server = await serve(kind);
    server.send(sampleSnapshot());
    if (peer === 'is absent') await server.close();
    const { provider, log } = dial(kind, server.port);
    // `stop` is called before `start` has settled, so the dialling is still under way.
    await Promise.all([provider.start(), provider.stop()]);
    await server.close();
    // A minute is far longer than the five-second steps above, so a retry left running would show
    // up in the log.
    await vi.advanceTimersByTimeAsync(60_000);
    expect(log.events).toEqual([]);
  });
});
