import type { WebSocket } from 'ws';
import { errorMessage } from '#shared/errorMessage.ts';
import { stringOrNull } from '#shared/looseJson.ts';
import { isWaiting } from '#shared/math/isWaiting.ts';
import { BRIDGE_PROTOCOL_VERSION } from '#shared/sim/bridge.ts';
import { parseSimulator, type SimulatorId } from '#shared/sim/simulator.ts';
import { isMeaningfulSnapshot, isSnapshotShaped } from '#shared/sim/snapshot.ts';
import { BaseSimDataProvider } from '../BaseSimDataProvider.ts';
import { boundedSocket } from '../boundedSocket.ts';
import { roundSnapshot } from '../roundSnapshot.ts';
import { type BridgeMessage, completeRelayedSnapshot, parseBridgeMessage } from './bridgeMessage.ts';
import { describeProtocolMismatch, upstreamSimMissingNote } from './bridgeNotices.ts';
import { startKeepalive, warnOnFailure } from './keepalive.ts';

/** Delays before successive attempts; the last one repeats. */
const RECONNECT_LADDER_MS = [1000, 2000, 5000, 10_000, 30_000];
const HANDSHAKE_TIMEOUT_MS = 10_000;
/** A Bridge tells of a failure once, and may send its next frame a moment later. */
const FAILURE_READING_MS = 10_000;

/** A simulator on another computer, relayed by the Velantra Bridge over a WebSocket. */
export class BridgeProvider extends BaseSimDataProvider {
  readonly #address: string;
  /** The socket in use; `null` once it has been given up, even if it has not closed yet. */
  #ws: WebSocket | null = null;
  /** The socket opened last: only its closing counts. */
  #newestSocket: WebSocket | null = null;
  #stopKeepalive: (() => void) | null = null;
  #retryTimer: NodeJS.Timeout | null = null;
  #retryStep = 0;
  /** Why a connected Bridge sends no frames, or what has failed there. */
  #upstreamNote: string | null = null;
  #failureReportedAt = 0;
  /** What the Bridge last said. One that has said nothing is taken to have its simulator running. */
  #upstreamRuns: boolean | null = null;
  #simulator: SimulatorId | null = null;
  #stopped = true;

  constructor(host: string, port: number) {
    super();
    this.#address = `${host}:${port}`;
  }

  async start(): Promise<void> {
    if (!this.#stopped) return;
    this.#stopped = false;
    this.#openSocket();
  }

  async stop(): Promise<void> {
    this.#shutDown();
    this.reportDisconnected();
  }

  /** Drops the socket and connects afresh from the foot of the ladder. */
  override reconnectNow(): void {
    if (this.#stopped) return;
    this.#retryStep = 0;
    const socket = this.#releaseSocket();
    if (socket) {
      warnOnFailure('terminate during reconnectNow', () => socket.terminate());
      return;
    }
    // A socket terminated a moment ago may not have closed yet, and will not be heard once it has a successor.
    this.#endLink();
    this.#clearRetry();
    this.#openSocket();
  }

  #openSocket(): void {
    try {
      const socket = boundedSocket(`ws://${this.#address}`, { handshakeTimeout: HANDSHAKE_TIMEOUT_MS });
      this.#ws = socket;
      this.#newestSocket = socket;
      this.#wireHandlers(socket);
    } catch (error) {
      this.emitSimEvent({ type: 'error', message: `Bridge connection failed: ${errorMessage(error)}` });
      this.#scheduleRetry();
    }
  }

  #wireHandlers(socket: WebSocket): void {
    socket.on('open', () => {
      if (socket === this.#ws) this.#stopKeepalive = startKeepalive(socket);
    });
    socket.on('message', (raw) => {
      if (socket === this.#ws) this.#onFrame(raw.toString());
    });
    socket.on('error', (error) => {
      if (socket === this.#ws) console.warn('[bridge-provider] socket error:', error.message);
    });
    socket.on('close', () => {
      if (socket === this.#newestSocket) this.#onClosed();
    });
  }

  #onClosed(): void {
    this.#releaseSocket();
    if (!this.connected && !this.#stopped) {
      this.emitSimEvent({ type: 'error', message: `Could not reach bridge at ${this.#address}.` });
    }
    this.#endLink();
    this.#scheduleRetry();
  }

  #onFrame(text: string): void {
    const message = parseBridgeMessage(text);
    try {
      if (message) this.#onBridgeMessage(message);
    } catch (error) {
      console.error('[bridge-provider] failed to handle a bridge message:', error);
    }
  }

  #onBridgeMessage(message: BridgeMessage): void {
    if (message.type === 'hello') this.#onHello(message);
    else if (message.type === 'snapshot') this.#onSnapshot(message.data);
    else if (message.type === 'sim-state') this.#onSimState(message);
    else if (message.type === 'error' && typeof message.message === 'string') {
      this.#failureReportedAt = Date.now();
      this.#setUpstreamNote(message.message);
    }
  }

  #onHello(hello: BridgeMessage): void {
    if (hello.protocolVersion !== BRIDGE_PROTOCOL_VERSION) {
      this.#refuse(hello);
      return;
    }
    this.connected = true;
    this.#retryStep = 0;
    // Being connected takes any note off the screen, even when the greeting is a second one.
    this.#upstreamNote = null;
    this.#upstreamRuns = null;
    this.emitSimEvent({ type: 'connected' });
    this.#setSimulator(parseSimulator(hello.simulator));
  }

  // Retrying cannot mend a mismatch, so the link stays down until the player connects again.
  #refuse(hello: BridgeMessage): void {
    const mismatch = describeProtocolMismatch(hello.protocolVersion, stringOrNull(hello.bridgeVersion));
    const versions = `v${JSON.stringify(mismatch.bridgeProtocolVersion)}, app v${mismatch.appProtocolVersion}`;
    console.warn(`[bridge-provider] protocol mismatch: bridge ${versions}; ${mismatch.side} needs updating`);
    this.emitSimEvent({ type: 'error', message: mismatch.message });
    this.#shutDown();
  }

  #onSnapshot(data: unknown): void {
    if (!isSnapshotShaped(data)) console.warn('[bridge-provider] dropped a snapshot of the wrong shape');
    else if (this.connected && isMeaningfulSnapshot(data)) {
      if (this.#upstreamRuns !== false && !this.#isFailureFresh()) this.#setUpstreamNote(null);
      this.emitSimEvent({ type: 'snapshot', data: roundSnapshot(completeRelayedSnapshot(data)) });
    }
  }

  #onSimState(state: BridgeMessage): void {
    const simulator = state.simulator ? parseSimulator(state.simulator) : null;
    if (simulator) this.#setSimulator(simulator);
    const runs = state.connected === true;
    const isNews = runs !== this.#upstreamRuns;
    this.#upstreamRuns = runs;
    if (isNews || !this.#isFailureFresh()) this.#setUpstreamNote(runs ? null : upstreamSimMissingNote(simulator));
  }

  #isFailureFresh(): boolean {
    return isWaiting(this.#failureReportedAt, FAILURE_READING_MS, Date.now());
  }

  #setSimulator(simulator: SimulatorId): void {
    if (simulator === this.#simulator) return;
    this.#simulator = simulator;
    this.emitSimEvent({ type: 'simulator', simulator });
  }

  #setUpstreamNote(note: string | null): void {
    if (note === this.#upstreamNote) return;
    this.#upstreamNote = note;
    this.emitSimEvent({ type: 'note', message: note });
  }

  #endLink(): void {
    this.#upstreamNote = null;
    this.#upstreamRuns = null;
    this.#simulator = null;
    this.reportDisconnected(this.#stopped ? undefined : 'Bridge disconnected');
  }

  #shutDown(): void {
    this.#stopped = true;
    this.#clearRetry();
    const socket = this.#releaseSocket();
    warnOnFailure('close', () => socket?.close());
  }

  #releaseSocket(): WebSocket | null {
    const socket = this.#ws;
    this.#stopKeepalive?.();
    this.#stopKeepalive = null;
    this.#ws = null;
    return socket;
  }

  #scheduleRetry(): void {
    if (this.#stopped || this.#retryTimer) return;
    this.#retryTimer = setTimeout(() => {
      this.#retryTimer = null;
      this.#retryStep = Math.min(this.#retryStep + 1, RECONNECT_LADDER_MS.length - 1);
      this.#openSocket();
    }, RECONNECT_LADDER_MS[this.#retryStep]);
  }

  #clearRetry(): void {
    if (this.#retryTimer) clearTimeout(this.#retryTimer);
    this.#retryTimer = null;
  }
}
