import type { SimEvent, SimEventListener } from '#shared/sim/simEvent.ts';
import { isPossibleFrame } from './isPossibleFrame.ts';

/** A source of simulator events. An absent simulator never fails a provider: it reports an `error` and keeps trying. */
export abstract class BaseSimDataProvider {
  protected connected = false;
  readonly #listeners = new Set<SimEventListener>();

  /** Makes the first connection attempt; does nothing when already connected. */
  abstract start(): Promise<void>;

  /** Ends the link and every retry. Nothing is emitted afterwards. */
  abstract stop(): Promise<void>;

  /** Offered by providers whose link does not survive the computer's sleep. */
  reconnectNow?(): void;

  isConnected(): boolean {
    return this.connected;
  }

  /** Returns the operation that unsubscribes. */
  subscribe(listener: SimEventListener): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }

  // Events leave from socket and timer callbacks, where an escaping failure would end the application.
  protected emitSimEvent(event: SimEvent): void {
    if (event.type === 'snapshot' && !isPossibleFrame(event.data)) return;
    try {
      for (const listener of [...this.#listeners]) listener(event);
    } catch (error) {
      console.error(`[sim] a listener failed on '${event.type}':`, error);
    }
  }

  /** Says that a live link has ended, and nothing when there was none. */
  protected reportDisconnected(reason?: string): void {
    if (!this.connected) return;
    this.connected = false;
    this.emitSimEvent(reason === undefined ? { type: 'disconnected' } : { type: 'disconnected', reason });
  }
}
