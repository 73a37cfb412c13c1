import type { SimEvent } from '#shared/sim/simEvent.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { BaseSimDataProvider } from '../BaseSimDataProvider.ts';
import { roundSnapshot } from '../roundSnapshot.ts';
import type { SimManagerOptions } from '../SimManager.ts';

/** A provider without a socket: it connects at once and reports whatever it is handed. */
export class ScriptedProvider extends BaseSimDataProvider {
  /** Options for a `SimManager` that uses this provider for every configuration and stays off the network. */
  readonly managerOptions: SimManagerOptions = {
    createProvider: () => this,
    browseMdns: () => ({ services: [], update: () => undefined }),
  };

  async start(): Promise<void> {
    if (!this.connected) this.report({ type: 'connected' });
  }

  async stop(): Promise<void> {
    this.reportDisconnected();
  }

  report(event: SimEvent): void {
    if (event.type === 'connected' || event.type === 'disconnected') this.connected = event.type === 'connected';
    this.emitSimEvent(event);
  }

  send(frame: SimSnapshot): void {
    this.report({ type: 'snapshot', data: roundSnapshot(frame) });
  }

  /** Sends the frames in order, first moving the caller's fake clock on to each one's time stamp. */
  play(frames: Iterable<SimSnapshot>, advanceClock: (ms: number) => unknown): void {
    for (const frame of frames) {
      advanceClock(Math.max(0, frame.timestamp - Date.now()));
      this.send(frame);
    }
  }
}
