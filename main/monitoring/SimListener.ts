import type { SimEvent, SimEventListener } from '#shared/sim/simEvent.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

export interface SimEventSource {
  /** Adding a listener that is already there does nothing. */
  onEvent(listener: SimEventListener): void;
  offEvent(listener: SimEventListener): void;
}

/** A service that hears the simulator between `start` and `stop`, in the order in which the services were started. */
export abstract class SimListener {
  readonly #sim: SimEventSource;

  constructor(sim: SimEventSource) {
    this.#sim = sim;
  }

  start(): void {
    this.#sim.onEvent(this.#hear);
  }

  stop(): void {
    this.#sim.offEvent(this.#hear);
  }

  protected abstract onFrame(frame: SimSnapshot): void;

  protected onConnected?(): void;

  protected onDisconnected?(): void;

  readonly #hear = (event: SimEvent): void => {
    if (event.type === 'snapshot') this.onFrame(event.data);
    else if (event.type === 'connected') this.onConnected?.();
    else if (event.type === 'disconnected') this.onDisconnected?.();
  };
}
