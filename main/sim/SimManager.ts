import type { Broadcast } from '#main/platform/broadcast.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import type { DiscoveredBridge } from '#shared/sim/bridge.ts';
import { type SimProviderConfig, simulatorForKind, viaForKind } from '#shared/sim/providerConfig.ts';
import type { SimEvent, SimEventListener } from '#shared/sim/simEvent.ts';
import { INITIAL_SIM_STATE, type SimState } from '#shared/sim/simState.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import type { BaseSimDataProvider } from './BaseSimDataProvider.ts';
import { BridgeDiscovery } from './bridge/BridgeDiscovery.ts';
import type { BrowseMdns } from './bridge/mdnsBrowser.ts';
import { createSimProvider } from './createSimProvider.ts';
import { PhaseTracker } from './PhaseTracker.ts';

/** The manager's two ways out to the network; both default to the real thing. */
export interface SimManagerOptions {
  createProvider?: (config: SimProviderConfig) => BaseSimDataProvider;
  browseMdns?: BrowseMdns;
}

/** The one way to a simulator: owns the provider, the link state and the latest frame, and hands every event on. */
export class SimManager {
  #link: { provider: BaseSimDataProvider; unsubscribe: () => void } | null = null;
  #state = INITIAL_SIM_STATE;
  #recipient: Broadcast | null = null;
  #latestSnapshot: SimSnapshot | null = null;
  #configQueue: Promise<unknown> = Promise.resolve();
  readonly #externalListeners = new Set<SimEventListener>();
  readonly #phaseTracker = new PhaseTracker();
  readonly #discovery: BridgeDiscovery;
  readonly #createProvider: typeof createSimProvider;

  constructor({ createProvider = createSimProvider, browseMdns }: SimManagerOptions = {}) {
    this.#createProvider = createProvider;
    this.#discovery = new BridgeDiscovery((bridges) => this.#recipient?.('sim:bridges', bridges), browseMdns);
    this.#discovery.start();
  }

  /** Pushes are dropped while there is no recipient. */
  setRecipient(recipient: Broadcast | null): void {
    this.#recipient = recipient;
  }

  getState(): SimState {
    return this.#state;
  }

  /** Where the aircraft was on the last frame; `null` when nothing is live. */
  getLatestSnapshot(): SimSnapshot | null {
    return this.#latestSnapshot;
  }

  /** The next frame's phase is judged afresh; on the ground as an arrival, if the aircraft has landed already. */
  restartPhases(hasLanded: boolean): void {
    this.#phaseTracker.reset(hasLanded);
  }

  listBridges(): DiscoveredBridge[] {
    return this.#discovery.list();
  }

  /** Answers with the list held now; what the fresh query finds is pushed later. */
  rescanBridges(): DiscoveredBridge[] {
    this.#discovery.refresh();
    return this.#discovery.list();
  }

  /** Listeners run in the order they were added, after the state update and the push to the window. */
  onEvent(listener: SimEventListener): void {
    this.#externalListeners.add(listener);
  }

  offEvent(listener: SimEventListener): void {
    this.#externalListeners.delete(listener);
  }

  /** A network link that looked healthy before sleep is usually dead, and its keepalive is slow to notice. */
  handleResume(): void {
    this.#link?.provider.reconnectNow?.();
  }

  /** Replaces the provider. An unusable configuration or an absent simulator shows in the state, never as a failure. */
  applyConfig(config: SimProviderConfig): Promise<SimState> {
    return this.#enqueue(async () => {
      await this.#disposeProvider();
      const { kind } = config;
      this.#updateState({
        status: 'connecting',
        via: viaForKind(kind),
        simulator: simulatorForKind(kind),
        message: null,
      });
      try {
        const provider = this.#createProvider(config);
        this.#link = { provider, unsubscribe: provider.subscribe((event) => this.#process(event)) };
        await provider.start();
      } catch (error) {
        this.#updateState({ status: 'error', message: errorMessage(error) });
        await this.#disposeProvider();
      }
    });
  }

  stop(): Promise<SimState> {
    return this.#enqueue(async () => {
      await this.#disposeProvider();
      this.#updateState({ status: 'disconnected', simulator: null, message: null, lastSnapshotTs: null });
    });
  }

  // A change of simulator fires several reloads back to back; side by side they could leave a link that nobody owns.
  #enqueue(task: () => Promise<void>): Promise<SimState> {
    const result = this.#configQueue.then(task).then(() => this.#state);
    this.#configQueue = Promise.allSettled([result]);
    return result;
  }

  async #disposeProvider(): Promise<void> {
    if (!this.#link) return;
    const { provider, unsubscribe } = this.#link;
    try {
      // Still subscribed here, so that every listener hears the provider's own `disconnected`.
      await provider.stop();
    } catch (error) {
      console.error('[sim] provider stop failed:', error);
    }
    unsubscribe();
    this.#link = null;
    this.#latestSnapshot = null;
    this.#phaseTracker.reset();
  }

  #process(reported: SimEvent): void {
    const event = this.#withDerivedPhase(reported);
    this.#applyToState(event);
    if (event.type === 'snapshot') this.#recipient?.('sim:snapshot', event.data);
    else this.#recipient?.('sim:event', event);
    for (const listener of [...this.#externalListeners]) {
      try {
        listener(event);
      } catch (error) {
        console.error('[sim] external listener failed:', error);
      }
    }
  }

  #withDerivedPhase(event: SimEvent): SimEvent {
    if (event.type !== 'snapshot') return event;
    const phase = this.#phaseTracker.update(event.data);
    return phase === event.data.phase ? event : { type: 'snapshot', data: { ...event.data, phase } };
  }

  #applyToState(event: SimEvent): void {
    switch (event.type) {
      case 'connected':
        this.#phaseTracker.reset();
        this.#updateState({ status: 'connected', message: null });
        break;
      case 'disconnected':
        this.#phaseTracker.reset();
        this.#latestSnapshot = null;
        this.#updateState({ status: 'disconnected', message: event.reason ?? null, lastSnapshotTs: null });
        break;
      case 'simulator':
        if (event.simulator !== this.#state.simulator) this.#updateState({ simulator: event.simulator });
        break;
      case 'snapshot':
        this.#latestSnapshot = event.data;
        this.#state = { ...this.#state, lastSnapshotTs: event.data.timestamp };
        break;
      case 'error':
        this.#updateState({ status: 'error', message: event.message });
        break;
      case 'waiting':
        this.#updateState({ status: 'connecting', message: event.message });
        break;
      case 'note':
        this.#updateState({ message: event.message });
        break;
    }
  }

  #updateState(changes: Partial<SimState>): void {
    const next = { ...this.#state, ...changes };
    this.#state = next.status === this.#state.status ? next : { ...next, sinceTs: Date.now() };
    this.#recipient?.('sim:state', this.#state);
  }
}
