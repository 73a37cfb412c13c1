/*
 * Runs the manager with a memory shell and mostly scripted providers, and checks what reaches the
 * window, the listeners and the state. Requests go in through the shell's channels or straight to
 * the manager, events come in from the provider, and results are read from the shell's recorded
 * pushes, the `heard` list or `getState`. The sleep cases use the real providers against wire
 * servers instead, and the discovery cases replace the network browser with a mock whose notices
 * they send by hand.
 */
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { broadcast } from '#main/platform/broadcast.ts';
import { watchForResume } from '#main/platform/browser/resumeWatch.ts';
import { installMemoryShell } from '#main/platform/memory/MemoryShell.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import type { SimProviderConfig } from '#shared/sim/providerConfig.ts';
import type { SimEvent } from '#shared/sim/simEvent.ts';
import { WIRE_SERVERS } from '#tools/fake-sim/FakeSim.ts';
import type { MdnsHandlers, MdnsService } from './bridge/mdnsBrowser.ts';
import { createSimProvider } from './createSimProvider.ts';
import { SimManager, type SimManagerOptions } from './SimManager.ts';
import { registerSimIpc } from './simIpc.ts';
import { EventLog } from './testing/EventLog.ts';
import { ScriptedProvider } from './testing/ScriptedProvider.ts';
import { sampleSnapshot } from './testing/sampleSnapshot.ts';
import { fakeClockOverRealSockets } from './testing/socketClock.ts';

fakeClockOverRealSockets();

/**
 * The given options are spread last, so they replace the scripted provider. `heard` is subscribed
 * before a test adds its own listeners and therefore hears each event first.
 */
function setUp(options: SimManagerOptions = {}) {
  const shell = installMemoryShell();
  const provider = new ScriptedProvider();
  const manager = new SimManager({ ...provider.managerOptions, ...options });
  const heard: SimEvent[] = [];
  manager.setRecipient(broadcast);
  manager.onEvent((event) => heard.push(event));
  registerSimIpc(manager);
  return { shell, provider, manager, heard };
}

describe('the link', () => {
  it('rounds a frame and stamps its phase for the window and every listener, even past one that fails', async () => {
    const { shell, provider, manager } = setUp();
    const last = vi.fn();
    await shell.request('sim:apply-config', { kind: 'xplane' });
    manager.onEvent(() => {
      throw new Error('broken listener');
    });
    manager.onEvent(last);
    // Applying the configuration has already pushed states and events; emptying the record leaves
    // the frame's push alone to compare.
    shell.pushes.length = 0;

    provider.send(
      sampleSnapshot({ latitude: 47.12345678, verticalSpeedFpm: -150.5, gForce: 1.236, fuelTotalKg: null }),
    );

    // The half in -150.5 rounds up to -150, an unknown fuel total stays null, and the phase is the
    // one the manager derived.
    const data = sampleSnapshot({
      latitude: 47.123457,
      verticalSpeedFpm: -150,
      gForce: 1.24,
      fuelTotalKg: null,
      phase: 'preflight',
    });
    // A frame updates the state without a 'sim:state' push, so exactly one push is expected.
    expect(shell.pushes).toEqual([{ channel: 'sim:snapshot', payload: [data] }]);
    expect(last).toHaveBeenCalledExactlyOnceWith({ type: 'snapshot', data });
    expect(await shell.request('sim:get-state')).toMatchObject({ status: 'connected', lastSnapshotTs: data.timestamp });
  });

  it('moves sinceTs with the status only, and forgets the frame and the phase on a loss', async () => {
    const { shell, provider, manager } = setUp();
    const { sinceTs } = await manager.applyConfig({ kind: 'bridge' });
    provider.send(sampleSnapshot({ onGround: false, altitudeAglFt: 9000 }));
    // Moves the clock on, so that a `sinceTs` stamped anew by the note or the simulator event
    // would differ.
    vi.advanceTimersByTime(1000);
    provider.report({ type: 'note', message: 'Loading' });
    provider.report({ type: 'simulator', simulator: 'xplane' });
    expect(manager.getState()).toMatchObject({
      status: 'connected',
      via: 'bridge',
      simulator: 'xplane',
      message: 'Loading',
      sinceTs,
    });

    provider.report({ type: 'disconnected', reason: 'Gone' });
    // The state is updated and pushed before the event itself is passed on.
    expect(shell.pushes.slice(-2).map(({ channel }) => channel)).toEqual(['sim:state', 'sim:event']);
    expect(manager.getState()).toMatchObject({
      status: 'disconnected',
      message: 'Gone',
      sinceTs: Date.now(),
      lastSnapshotTs: null,
    });
    expect(manager.getLatestSnapshot()).toBeNull();
    provider.report({ type: 'error', message: 'Closed' });
    provider.report({ type: 'waiting', message: 'In the menu' });
    expect(manager.getState()).toMatchObject({ status: 'connecting', message: 'In the menu' });
    // Had the airborne phase survived the loss, this parked frame would read 'shutdown' instead of
    // 'preflight'.
    provider.send(sampleSnapshot());
    expect(manager.getLatestSnapshot()?.phase).toBe('preflight');
  });

  it('replaces providers one at a time and stops hearing the old one', async () => {
    const [slow, second] = [new ScriptedProvider(), new ScriptedProvider()];
    // Holds the first provider in its start, so that the two later requests have to wait in the
    // queue.
    const handshake = Promise.withResolvers<void>();
    vi.spyOn(slow, 'start').mockImplementation(() => handshake.promise.then(() => slow.report({ type: 'connected' })));
    const { shell, manager, heard } = setUp({ createProvider: ({ kind }) => (kind === 'simconnect' ? slow : second) });

    const answers = Promise.all([
      manager.applyConfig({ kind: 'simconnect' }),
      manager.applyConfig({ kind: 'xplane' }),
      shell.request('sim:stop'),
    ]);
    await vi.advanceTimersByTimeAsync(1000);
    expect(heard).toEqual([]);
    handshake.resolve();

    // Each answer is the state at the end of its own task, not the final state after all three.
    expect((await answers).map(({ status, simulator }) => [status, simulator])).toEqual([
      ['connected', 'msfs'],
      ['connected', 'xplane'],
      ['disconnected', null],
    ]);
    // The old provider was unsubscribed when it was replaced, so this frame must add nothing to
    // `heard`.
    slow.send(sampleSnapshot());
    expect(heard.map(({ type }) => type)).toEqual(['connected', 'disconnected', 'connected', 'disconnected']);
  });

  it('reports a provider that fails to start, and carries on past one that fails to stop', async () => {
    const { provider, manager } = setUp();
    vi.spyOn(provider, 'start').mockRejectedValueOnce(new Error('No driver.'));
    // This failure is used up by the clean-up after the failed start, which stops the provider
    // too. The link must be dropped all the same, or the second configuration could not connect.
    vi.spyOn(provider, 'stop').mockRejectedValueOnce(new Error('Stuck.'));
    expect(await manager.applyConfig({ kind: 'xplane' })).toMatchObject({ status: 'error', message: 'No driver.' });
    expect(await manager.applyConfig({ kind: 'xplane' })).toMatchObject({ status: 'connected', message: null });
  });

  it.each([
    ['bridge', ['connected', 'disconnected', 'connected']],
    ['simconnect', ['connected']],
  ] as const)('after a sleep, takes a %s link through %j', async (kind, changes) => {
    const server = await WIRE_SERVERS[kind]();
    const config = { kind, host: '127.0.0.1', port: server.port };
    const provider = createSimProvider(config);
    // Subscribed before the manager starts the provider, so that the first 'connected' is in the
    // log.
    const log = new EventLog(provider);
    const { manager } = setUp({ createProvider: () => provider });
    onTestFinished(() => manager.stop().then(server.close));
    const resume = vi.fn(() => manager.handleResume());
    watchForResume(resume);
    server.send(sampleSnapshot());
    await manager.applyConfig(config);
    await log.next('snapshot');
    vi.advanceTimersByTime(5000);
    expect(resume).not.toHaveBeenCalled();

    // Asleep, the clock goes on while the timers stand still.
    vi.setSystemTime(Date.now() + HOUR_MS);
    // The clock has jumped an hour with no timer run, so the watch's next tick finds the gap and
    // reports one resume.
    vi.advanceTimersByTime(5000);
    expect(resume).toHaveBeenCalledOnce();
    if (kind === 'bridge') {
      await log.next('disconnected');
      vi.advanceTimersByTime(1000);
    } else server.send(sampleSnapshot());
    // The 'simconnect' link stayed up and needs the new frame sent above for this wait to end; the
    // 'bridge' link had to be lost first.
    await log.next('snapshot');
    expect(log.linkEvents.map(({ type }) => type).filter((type) => type !== 'simulator')).toEqual(changes);
  });

  it.each([
    [
      { kind: 'bridge', host: 'pc' },
      { via: 'bridge', simulator: 'msfs', message: 'Bridge provider needs both host and port.' },
    ],
    [{ kind: 'pigeon' }, { via: 'local', simulator: null, message: 'Unknown sim provider kind: pigeon' }],
  ])('answers the unusable configuration %j with an error state', async (config, state) => {
    // The explicit undefined overrides the scripted provider and lets the constructor's default
    // apply, so the real factory judges the configuration.
    const { shell } = setUp({ createProvider: undefined });
    expect(await shell.request('sim:apply-config', config as SimProviderConfig)).toMatchObject({
      status: 'error',
      ...state,
    });
  });
});

describe('Bridge discovery', () => {
  const cockpit = { name: 'Cockpit', fqdn: 'Cockpit._velantra._tcp.local', host: 'cockpit.local', port: 7891 };

  // Constructing the manager starts discovery, so the mock has already been given its handlers
  // when `notices` is read.
  function setUpNetwork() {
    const browser = { services: [] as MdnsService[], update: vi.fn() };
    const browseMdns = vi.fn((_handlers: MdnsHandlers) => browser);
    const { shell, manager } = setUp({ browseMdns });
    return { shell, manager, browser, notices: browseMdns.mock.lastCall?.[0] };
  }

  // The sender's address wins when it is an announced IPv4 one. Otherwise the first announced IPv4
  // address is taken, then the sender's own IPv4 address, and last the host name.
  it.each([
    [['10.0.0.2', '10.0.0.3'], '10.0.0.3', '10.0.0.3'],
    [['fe80::1', '10.0.0.2', '10.0.0.3'], '172.16.0.9', '10.0.0.2'],
    [['fe80::1'], '10.0.0.9', '10.0.0.9'],
    [['fe80::1'], 'fe80::1', 'cockpit.local'],
  ])('reaches a Bridge that announces %j and is heard from %s at %s', (addresses, address, host) => {
    const { manager, notices } = setUpNetwork();
    notices?.onUp({ ...cockpit, addresses, referer: { address } });
    expect(manager.listBridges()).toEqual([{ id: cockpit.fqdn, name: 'Cockpit', host, port: 7891 }]);
  });

  it('pushes the list on every change and on nothing else', async () => {
    const { shell, browser, notices } = setUpNetwork();
    // 'Portless' has no port and must appear in none of the pushed lists.
    browser.services.push(cockpit, { name: 'Den', host: 'den.local', port: 1 }, { name: 'Portless', host: 'x.local' });
    expect(await shell.request('sim:rescan-bridges')).toEqual([]);
    vi.advanceTimersByTime(500);
    notices?.onUp({ ...cockpit, port: 2 });
    vi.advanceTimersByTime(10_000);
    // A Bridge that was not listed changes nothing when it leaves, so no push follows.
    notices?.onDown({ name: 'Stranger' });
    notices?.onDown(cockpit);

    expect(browser.update).toHaveBeenCalledTimes(2);
    expect(shell.pushed('sim:bridges').map(([bridges]) => bridges.map(({ port }) => port))).toEqual([
      [7891, 1],
      [2, 1],
      [1],
    ]);
  });

  it('moves a Bridge only when it has left its address, and lists no endless number of them', () => {
    const { manager, notices } = setUpNetwork();
    const heardFrom = (address: string, ...addresses: string[]) => {
      notices?.onUp({ ...cockpit, addresses, referer: { address } });
      return manager.listBridges()[0]?.host;
    };
    expect(heardFrom('10.0.0.2', '10.0.0.2', '10.0.0.3')).toBe('10.0.0.2');
    expect(heardFrom('10.0.0.3', '10.0.0.2', '10.0.0.3')).toBe('10.0.0.2');
    expect(heardFrom('10.0.0.7', '10.0.0.7')).toBe('10.0.0.7');

    for (let index = 0; index < 100; index++) notices?.onUp({ name: `Flood ${index}`, host: 'x.local', port: 1 });
    expect(manager.listBridges()).toHaveLength(32);
  });

  // Discovery starts inside the manager's constructor, so an escaping error would leave no manager
  // at all, and no link either.
  it('leaves the link working when it cannot start', async () => {
    const { manager } = setUp({
      browseMdns: () => {
        throw new Error('No multicast.');
      },
    });
    expect(manager.rescanBridges()).toEqual([]);
    expect((await manager.applyConfig({ kind: 'xplane' })).status).toBe('connected');
  });
});
