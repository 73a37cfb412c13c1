import { desktop } from '#main/platform/shell.ts';
import type { Repositories } from '#main/store/repositories.ts';

/** Keeps the display awake while a leg is in flight, for a player who has asked for that. */
export class PowerSaveManager {
  readonly #repos: Repositories;
  #releaseBlocker: (() => void) | null = null;

  constructor(repos: Repositories) {
    this.#repos = repos;
  }

  /** To be called whenever the setting, the held flight or the open career has changed. */
  sync(): void {
    const { settings, activeFlight } = this.#repos;
    const wanted = settings.get('power.prevent_sleep') === 'on' && activeFlight.getHeldLeg()?.status === 'in_flight';
    if (wanted && !this.#releaseBlocker) {
      this.#releaseBlocker = desktop().blockDisplaySleep();
      console.log('[power] display-sleep blocker started');
    } else if (!wanted && this.#releaseBlocker) {
      this.#releaseBlocker();
      this.#releaseBlocker = null;
      console.log('[power] display-sleep blocker stopped');
    }
  }
}
