import { setTimeout as delay } from 'node:timers/promises';
import { HOUR_MS } from '#shared/math/durations.ts';
import type { ProviderKind, SimProviderConfig } from '#shared/sim/providerConfig.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import type { FlightPlan } from './flight/flightPlan.ts';
import { scriptedFlight } from './scriptedFlight.ts';
import { startBridgeServer } from './wire/bridgeServer.ts';
import { LOOPBACK, type WireServer } from './wire/loopback.ts';
import { startSimConnectServer } from './wire/simConnectServer.ts';
import { startXPlaneServer } from './wire/xplaneServer.ts';

const FRAME_INTERVAL_MS = 50;
/** Only a Bridge passes its own PC's time on. */
const WRONG_CLOCK_MS = -2 * HOUR_MS;

export const WIRE_SERVERS: Record<ProviderKind, (port?: number) => Promise<WireServer>> = {
  simconnect: startSimConnectServer,
  xplane: startXPlaneServer,
  bridge: startBridgeServer,
};

interface FlyOptions {
  /** Seconds of flight for each real second. A whole flight takes about five at the least, some faults more. */
  speed?: number;
  /** Called with every frame; the aircraft holds on that frame until a returned promise settles. */
  onFrame?: (frame: SimSnapshot) => unknown;
}

/**
 * A simulator on loopback that runs in real time. Like a real one it never falls silent: between flights it repeats its
 * last frame. The application times what it sees by its own clock, so a switch left wrong throughout a sped-up flight
 * counts only for as long as that really takes. Over X-Plane such a flight counts as a series of jumps and brings no
 * held touchdown rate.
 */
export class FakeSim {
  /** What to hand to `sim:apply-config`. */
  readonly config: Required<SimProviderConfig>;
  /** The settings that point the application at this simulator. */
  readonly settings: Record<string, string>;
  readonly #server: WireServer;
  readonly #repeater: NodeJS.Timeout;
  #held: SimSnapshot | null = null;
  #sentSinceTick = false;
  #closed = false;
  #clockErrorMs = 0;

  /** Port 0 takes a free one. */
  static async start(protocol: ProviderKind, port = 0): Promise<FakeSim> {
    return new FakeSim(protocol, await WIRE_SERVERS[protocol](port));
  }

  private constructor(kind: ProviderKind, server: WireServer) {
    this.#server = server;
    this.config = { kind, host: LOOPBACK, port: server.port };
    this.settings = {
      'sim.simulator': kind === 'xplane' ? 'xplane' : 'msfs',
      'sim.provider': kind,
      ...(kind === 'xplane' ? {} : { [`sim.${kind}_host`]: LOOPBACK }),
      [`sim.${kind}_port`]: String(server.port),
    };
    this.#repeater = setInterval(() => this.#repeatIfIdle(), 2 * FRAME_INTERVAL_MS);
  }

  /** Puts the aircraft in one state and leaves it there. */
  show(frame: SimSnapshot): void {
    this.#held = frame;
    this.#sentSinceTick = true;
    this.#server.send({ ...frame, timestamp: Date.now() + this.#clockErrorMs });
  }

  /** Stands the aircraft cold and dark at the plan's departure. */
  park(plan: FlightPlan): void {
    this.#setClock(plan);
    const [first] = scriptedFlight(plan);
    if (first) this.show(first);
  }

  /** Completes when the aircraft is shut down at the arrival, or the simulator is closed. */
  async fly(plan: FlightPlan, { speed = 1, onFrame }: FlyOptions = {}): Promise<void> {
    this.#setClock(plan);
    for (const frame of scriptedFlight(plan, { speed, frameIntervalMs: FRAME_INTERVAL_MS })) {
      if (this.#closed) return;
      this.show(frame);
      await Promise.all([onFrame?.(frame), delay(FRAME_INTERVAL_MS)]);
    }
  }

  close(): Promise<void> {
    this.#closed = true;
    clearInterval(this.#repeater);
    return this.#server.close();
  }

  #setClock({ faults }: FlightPlan): void {
    this.#clockErrorMs = faults?.includes('wrong-clock') ? WRONG_CLOCK_MS : 0;
  }

  #repeatIfIdle(): void {
    if (this.#held && !this.#sentSinceTick) this.show(this.#held);
    this.#sentSinceTick = false;
  }
}
