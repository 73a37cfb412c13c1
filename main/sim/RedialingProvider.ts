/*
 * Keeps one retry timer for a link that subclasses open and close. An attempt ends in a report:
 * success clears the remembered error, while a failure or a loss arms the timer for the next
 * attempt, until `stop` ends the cycle.
 */
import { BaseSimDataProvider } from './BaseSimDataProvider.ts';

const RECONNECT_INTERVAL_MS = 5000;

/** A provider that dials its simulator at a steady interval and reports a repeated failure only once. */
export abstract class RedialingProvider extends BaseSimDataProvider {
  protected stopped = true;
  #retryTimer: NodeJS.Timeout | null = null;
  /**
   * Forgotten on connecting and on stopping, so the same message is reported again after either.
   */
  #reportedError: string | null = null;

  /** One attempt, ending in `reportConnected` or `reportFailure`. Never rejects. */
  protected abstract attemptConnect(): Promise<void>;

  protected abstract closeLink(): void;

  async start(): Promise<void> {
    if (this.isConnected()) return;
    this.stopped = false;
    this.#clearRetry();
    await this.attemptConnect();
  }

  async stop(): Promise<void> {
    // Set before the link closes, so that a failure or loss reported while closing arms no new
    // timer.
    this.stopped = true;
    this.#clearRetry();
    this.#reportedError = null;
    this.closeLink();
    this.reportDisconnected();
  }

  protected reportConnected(): void {
    this.connected = true;
    this.#reportedError = null;
    this.emitSimEvent({ type: 'connected' });
  }

  protected reportFailure(message: string, type: 'error' | 'waiting' = 'error'): void {
    if (this.stopped) return;
    if (message !== this.#reportedError) {
      this.#reportedError = message;
      this.emitSimEvent({ type, message });
    }
    this.#scheduleRetry();
  }

  protected reportLoss(reason: string): void {
    this.reportDisconnected(reason);
    this.#scheduleRetry();
  }

  #scheduleRetry(): void {
    if (this.stopped || this.#retryTimer) return;
    this.#retryTimer = setTimeout(() => {
      // Cleared before dialing; otherwise a failed attempt would find a timer still set and
      // schedule no further one.
      this.#retryTimer = null;
      if (!this.isConnected()) void this.attemptConnect();
    }, RECONNECT_INTERVAL_MS).unref();
  }

  #clearRetry(): void {
    if (this.#retryTimer) clearTimeout(this.#retryTimer);
    this.#retryTimer = null;
  }
}
