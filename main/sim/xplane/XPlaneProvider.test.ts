/*
 * Runs the provider, feed and API client together against a local fake X-Plane server, a stubbed
 * `fetch` or a server that misbehaves, and judges them by the events they emit. Sockets run in
 * real time while the clock and timers are faked, so a test first waits for real traffic and then
 * moves the clock by hand. `dial` builds a provider without starting it, and `connected` goes on
 * to the first snapshot. `log.next` consumes events in order, which makes the sequence of waits in
 * a test matter.
 */
import { once } from 'node:events';
import { createServer } from 'node:http';
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { type WebSocket, WebSocketServer } from 'ws';
import { listenOnLoopback } from '#tools/fake-sim/wire/loopback.ts';
import { type Datarefs, xplaneDatarefs } from '#tools/fake-sim/wire/xplaneDatarefs.ts';
import { startXPlaneServer } from '#tools/fake-sim/wire/xplaneServer.ts';
import { EventLog } from '../testing/EventLog.ts';
import { sampleSnapshot } from '../testing/sampleSnapshot.ts';
import { fakeClockOverRealSockets } from '../testing/socketClock.ts';
import { DR, STANDARD_DATAREFS } from './datarefs.ts';
import { XPlaneFeed } from './XPlaneFeed.ts';
import { createSocket, XPlaneProvider } from './XPlaneProvider.ts';
import { type XPlaneApiOptions, XPlaneWebApi } from './XPlaneWebApi.ts';

fakeClockOverRealSockets();

const SEATBELT_SWITCH = 'laminar/B738/toggle_switch/seatbelt_sign_pos';

/**
 * The log subscribes before the provider is started, so it also holds the events of the first
 * attempt. Options given here replace the default socket factory.
 */
function dial(options: Partial<XPlaneApiOptions>) {
  const provider = new XPlaneProvider({ createFeed: () => new XPlaneFeed({ createSocket, ...options }) });
  onTestFinished(() => provider.stop());
  return { provider, log: new EventLog(provider) };
}

async function connected(options: Partial<XPlaneApiOptions> = {}) {
  const server = await startXPlaneServer();
  onTestFinished(() => server.close());
  const { provider, log } = dial({ port: server.port, ...options });
  // Sent before the start, because a server without a flight offers no names and the provider
  // would only report that it is waiting.
  server.send(sampleSnapshot());
  await provider.start();
  // Takes the first frame off the log, so that `frameAfter` gets the one caused by its own update.
  await log.next('snapshot');
  const frameAfter = async (datarefs: Datarefs, seconds = 0) => {
    // Moves the date alone and fires no timers, so the quiet repeat cannot slip an extra frame in.
    vi.setSystemTime(Date.now() + seconds * 1000);
    server.publish(datarefs);
    return (await log.next('snapshot')).data;
  };
  return { server, log, frameAfter };
}

/** Answers successive requests with these statuses or bodies. */
function answering(...answers: (number | object)[]) {
  return async () => {
    // Each request uses up one answer, so a list must be as long as the number of requests its
    // test causes.
    const answer = answers.shift();
    // A number gives a body that is not JSON, so the status 200 leads to a parsing error.
    return typeof answer === 'number' ? new Response('<html>', { status: answer }) : Response.json(answer);
  };
}

describe('opening', () => {
  const v2 = { api: { versions: ['v1', 'v2'] } };
  // The answers follow the order of the requests: one for the versions, with a second if that
  // gives 404, then one for the required names and two for the standard names, which do not fit
  // into one batch of twenty.
  const onlyLatitude = { data: [{ id: 1, name: DR.latitude, value_type: 'double' }] };

  it.each([
    [[403], 'X-Plane is refusing connections. Allow incoming traffic under Settings > Network in X-Plane.'],
    [[{ api: { versions: ['v9'] } }], 'X-Plane 12.1.1 or newer is needed.'],
    [[404, 404], 'X-Plane 12.1.1 or newer is needed.'],
    [[404, 200, 500], 'X-Plane refused the lookup (500).'],
    [[v2, onlyLatitude, onlyLatitude, {}], `X-Plane does not offer ${DR.longitude}. Update X-Plane 12.`],
    [[v2, { data: 7 }], 'Could not connect to X-Plane: the answer was not understood.'],
    [[200], expect.stringMatching(/^Could not connect to X-Plane: .*JSON/)],
  ])('explains the answers %j', async (answers, message) => {
    const { provider, log } = dial({ fetch: answering(...answers) });
    await provider.start();
    // A further attempt would need the faked clock to move, so exactly one event is expected.
    expect(log.events).toEqual([{ type: 'error', message }]);
  });

  it.each([
    ['sends it elsewhere', 'X-Plane 12.1.1 or newer is needed.'],
    ['answers without end', expect.stringContaining('sent more than')],
  ])('turns away from a program that %s', async (behaviour, message) => {
    // Records every path requested, to prove that the redirect was not followed.
    const asked: (string | undefined)[] = [];
    const stranger = createServer((request, response) => {
      asked.push(request.url);
      response.writeHead(behaviour === 'answers without end' ? 200 : 302, { location: '/elsewhere' });
      const blanks = ' '.repeat(65_536);
      // Writes until `write` returns false because the buffer is full; `drain` then starts it
      // again, which gives a body without an end.
      const pour = () => {
        while (response.write(blanks));
      };
      if (behaviour === 'answers without end') pour();
      else response.end();
      response.on('drain', pour);
    });
    const { port, close } = await listenOnLoopback(stranger, 0);
    onTestFinished(close);
    const { provider, log } = dial({ port });
    await provider.start();
    expect(log.events).toEqual([{ type: 'error', message }]);
    expect(asked).not.toContain('/elsewhere');
  });

  it('waits in the main menu, then does without a name that an older X-Plane lacks', async () => {
    const server = await startXPlaneServer();
    onTestFinished(() => server.close());
    const { provider, log } = dial({ port: server.port });
    await provider.start();
    expect(log.events).toEqual([{ type: 'waiting', message: 'X-Plane is running, but no flight is loaded yet.' }]);

    // Leaves the valve out of the names on offer, so the brake state has to come from the other
    // dataref.
    const { [DR.parkingBrakeValve]: _valve, ...older } = xplaneDatarefs(sampleSnapshot());
    server.publish({ ...older, [DR.parkingBrake]: 1 });
    // Brings on the next attempt, which finds the flight loaded.
    vi.advanceTimersByTime(5000);
    expect((await log.next('snapshot')).data).toEqual(sampleSnapshot({ parkingBrake: true }));
  });

  it.each(['handshake', 'subscription'])('gives up on a %s that is not answered in five seconds', async (step) => {
    const mute = createServer();
    const { port, close } = await listenOnLoopback(mute, 0);
    onTestFinished(close);
    // The listeners are in place before the provider starts. Taking the `upgrade` event without
    // replying leaves the handshake open, whereas the WebSocket server completes it and then
    // ignores the subscription message.
    const asked =
      step === 'handshake'
        ? once(mute, 'upgrade')
        : once(new WebSocketServer({ server: mute }), 'connection').then(([socket]) => once(socket, 'message'));
    const everything = { data: STANDARD_DATAREFS.map((name, id) => ({ id, name, value_type: 'float' })) };
    // The lookups are answered by the stub, so only the socket reaches the mute server.
    const { provider, log } = dial({ port, fetch: answering(v2, everything, everything, everything) });
    const started = provider.start();
    // The request must really have arrived before the clock moves, or the deadline might not be
    // running yet.
    await asked;

    await vi.advanceTimersByTimeAsync(4999);
    expect(log.events).toEqual([]);
    vi.advanceTimersByTime(1);
    await started;
    expect(log.events).toEqual([{ type: 'error', message: 'X-Plane did not answer in time.' }]);
  });

  it('looks names up twenty at a time in the newest API version', async () => {
    const fetch = vi.fn<(address: string) => Promise<Response>>(answering(v2, {}, {}));
    const api = new XPlaneWebApi({ createSocket, fetch });
    await api.probe();
    // The names `a/0` to `a/19` fill the first batch, which leaves `a/20` alone in the last
    // request.
    await api.resolve(Array.from({ length: 21 }, (_, index) => `a/${index}`));
    expect(fetch).toHaveBeenLastCalledWith(
      'http://127.0.0.1:8086/api/v2/datarefs?filter%5Bname%5D=a%2F20&fields=id,name,value_type',
    );
  });
});

describe('a live link', () => {
  it('repeats the last frame while X-Plane has nothing new, and ignores broken messages', async () => {
    // The spy keeps the feed's own socket within reach, so that messages can be emitted on it as
    // if X-Plane had sent them.
    const sockets = vi.fn(createSocket);
    const { log } = await connected({ createSocket: sockets });
    const socket: WebSocket = sockets.mock.results[0]?.value;
    for (const junk of [
      '{',
      '7',
      '{"type":"result","req_id":99}',
      '{"type":"dataref_update_values","data":{"5000000000":true}}',
    ]) {
      socket.emit('message', Buffer.from(junk));
    }
    vi.advanceTimersByTime(500);
    expect((await log.next('snapshot')).data).toEqual(sampleSnapshot());
  });

  it('is given up when the pongs stop', async () => {
    const { log } = await connected();
    // Time passes without a turn of the event loop, so no pong can arrive.
    vi.advanceTimersByTime(15_000);
    expect(log.linkEvents).toEqual([{ type: 'connected' }]);
    // This step must also cover the wait before redialing, as nothing moves the clock afterwards.
    vi.advanceTimersByTime(10_000);
    // Finds the second connection, since the first was passed over on the way to the first
    // snapshot.
    await log.next('connected');
    expect(log.linkEvents.slice(1)).toEqual([
      { type: 'disconnected', reason: 'X-Plane stopped responding' },
      { type: 'connected' },
    ]);
  });

  it.each<[string, number, Datarefs, number]>([
    ['a landing', 15, { [DR.heightAgl]: 1 }, -197],
    ['a pause before contact', 15, { [DR.paused]: 1, [DR.localVy]: 0 }, -197],
    ['a hop', 13, { [DR.heightAgl]: 1 }, 0],
    ['a jump', 15, { [DR.latitude]: 53 }, 0],
    ['an update held up until the next', 15, { [DR.latitude]: sampleSnapshot().latitude + 0.0001 }, -197],
    ['a reloaded flight', 15, { [DR.flightTime]: 0 }, 0],
    ['another aircraft', 15, { [DR.uiName]: 'Cessna 172' }, 0],
  ])('holds the right touchdown rate after %s', async (_name, airborneSeconds, lastMoment, fpm) => {
    // At a pitch of 60 degrees the cosine is 0.5, so -2 m/s counts as -1 m/s, or -197 feet per
    // minute. The last moment comes 1 ms before contact: 0.0001 degrees of latitude in that time
    // would be some 21,600 knots if it were not rounded to 0 miles. The 13 seconds of the hop fall
    // short of the 15 needed for a landing.
    const { frameAfter } = await connected();
    await frameAfter({ [DR.gearForce]: 0, [DR.localVy]: 5 });
    await frameAfter({ [DR.localVy]: -2, [DR.pitch]: 60 }, airborneSeconds);
    await frameAfter(lastMoment, 0.001);
    const touchdown = await frameAfter({ [DR.gearForce]: 9000, [DR.localVy]: 0, [DR.paused]: 0 });
    expect(touchdown.touchdownVerticalSpeedFpm).toBe(fpm);
  });

  it("reads an add-on's own switches", async () => {
    const { log, frameAfter } = await connected();
    const loaded = await frameAfter({ [DR.uiName]: 'Zibo 737', [DR.seatbelts]: 0, [SEATBELT_SWITCH]: 1 });
    // The add-on's switch is not subscribed yet, so the standard one, set to 0, still decides.
    expect(loaded.seatbeltSign).toBe(false);
    expect((await log.next('snapshot')).data.seatbeltSign).toBe(true);
  });

  it("keeps to the standard switches when an add-on's cannot be subscribed", async () => {
    // The lookup succeeds, so the failure comes at the subscription.
    const staleId = Response.json({ data: [{ id: 1, name: SEATBELT_SWITCH, value_type: 'int' }] });
    // A promise resolves with the first argument only, so the error logged after the text is left
    // out of the comparison.
    const warned = new Promise((resolve) => vi.spyOn(console, 'warn').mockImplementation(resolve));
    const { frameAfter } = await connected({
      fetch: async (address) => (address.includes('B738') ? staleId : fetch(address)),
    });
    await frameAfter({ [DR.uiName]: 'Zibo 737' });
    expect(await warned).toBe('[xplane] profile zibo-737 datarefs unavailable:');
    expect((await frameAfter({ [DR.heightAgl]: 1 })).seatbeltSign).toBe(true);
  });
});
