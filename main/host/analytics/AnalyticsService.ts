/*
 * Takes usage signals, decides whether each may leave the PC, and logs what became of it. A signal
 * passes the checks on consent, type and build settings in #offer, is logged, and is then sent;
 * its log entry is corrected if sending fails. The client is made at the first send and dropped
 * when consent ends. A stored flag, set by openSession and cleared by closeSession, tells the next
 * start whether the previous run ended properly.
 */
import { randomUUID } from 'node:crypto';
import type { Broadcast } from '#main/platform/broadcast.ts';
import { desktop } from '#main/platform/shell.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { ANALYTICS_EVENT_TYPES, type AnalyticsDimensions } from '#shared/analytics/analyticsEvent.ts';
import type { AnalyticsDebugState, AnalyticsLogEntry } from '#shared/analytics/analyticsLog.ts';
import { BUILD_SETTINGS } from '#shared/settings/buildSettings.ts';
import { AnalyticsClient, analyticsConfigured } from './AnalyticsClient.ts';
import { launchDimensions } from './launchDimensions.ts';

const ANALYTICS_LOG_LIMIT = 50;
/** The launch signal is the only source of user counts, so it alone does not wait for consent. */
const ALWAYS_SENT = ['App.launched'];
const ALLOWED_TYPES = new Set<string>(ANALYTICS_EVENT_TYPES);

type Signal = { type: string; dimensions: AnalyticsDimensions };

/**
 * This catches only what is thrown while work runs. A promise started inside it needs its own
 * handling, as in #send.
 */
function quietly(what: string, work: () => void): void {
  try {
    work();
  } catch (error) {
    console.warn(`[analytics] ${what} failed:`, error);
  }
}

/** Counts how the program is used, in bands and categories. Nothing that fails here reaches the caller. */
export class AnalyticsService {
  readonly #repos: Repositories;
  readonly #broadcast: Broadcast;
  #client: AnalyticsClient | null = null;
  #log: AnalyticsLogEntry[] = [];

  constructor(repos: Repositories, broadcast: Broadcast) {
    this.#repos = repos;
    this.#broadcast = broadcast;
  }

  track(signal: Signal): void {
    quietly(signal.type, () => this.#offer(signal));
  }

  /**
   * The dimensions are gathered inside the guarded function, because reading them from the store
   * can fail as well.
   */
  trackLaunch(): void {
    quietly('App.launched', () => this.#offer({ type: 'App.launched', dimensions: launchDimensions(this.#repos) }));
  }

  trackCrash(where: 'unclean-exit' | 'render-gone'): void {
    this.track({ type: 'App.crashed', dimensions: { where } });
  }

  openSession(): void {
    quietly('opening the session', () => {
      // The flag must be read before it is set below. If it is still '1', the previous run never
      // reached closeSession.
      if (this.#repos.settings.get('analytics.session_open') === '1') this.trackCrash('unclean-exit');
      this.#repos.settings.set('analytics.session_open', '1');
    });
  }

  closeSession(): void {
    quietly('closing the session', () => this.#repos.settings.set('analytics.session_open', ''));
  }

  /** Withdrawing consent ends the client's session. */
  syncConsent(): void {
    // With the client gone, a later signal builds a new one with a new session id; the
    // installation's id stays stored.
    if (!this.#detailedOn()) this.#client = null;
  }

  /**
   * The log is cloned, since its entries may still change when a send fails, and the caller should
   * hold a steady picture.
   */
  debugState(): AnalyticsDebugState {
    return {
      appId: BUILD_SETTINGS.analyticsAppId,
      installId: this.#repos.settings.get('analytics.install_id'),
      consented: this.#detailedOn(),
      testMode: desktop().isDevelopment,
      recent: structuredClone(this.#log),
    };
  }

  #offer({ type, dimensions }: Signal): void {
    const { appVersion, platform, locale } = desktop();
    // The signal's own dimensions come last, so they win over a common field of the same name.
    const payload = { appVersion, platform, locale, ...dimensions };
    // Consent is tested first, so without it an undeclared type is logged as suppressed and not as
    // rejected.
    if (!this.#detailedOn() && !ALWAYS_SENT.includes(type)) {
      this.#record(type, payload, 'suppressed');
    } else if (!ALLOWED_TYPES.has(type)) {
      console.warn(`[analytics] refusing unknown signal '${type}'`);
      this.#record(type, payload, 'rejected', 'not in the declared schema');
    } else if (!analyticsConfigured()) {
      this.#record(type, payload, 'suppressed', 'this build has no analytics service');
    } else {
      // The entry says sent before the answer is known, and #send changes it if that proves wrong.
      // The promise can be left alone because #send catches its own errors.
      void this.#send(this.#record(type, payload, 'sent'));
    }
  }

  #detailedOn(): boolean {
    return this.#repos.settings.get('analytics.enabled') === 'on';
  }

  /** Made with the first signal that really leaves the PC. */
  #installId(): string {
    const { settings } = this.#repos;
    if (!settings.get('analytics.install_id')) settings.set('analytics.install_id', randomUUID());
    return settings.get('analytics.install_id');
  }

  async #send(entry: AnalyticsLogEntry): Promise<void> {
    try {
      // Making the client inside the try means that a failure to store the id or build the client
      // also marks the entry as failed.
      this.#client ??= new AnalyticsClient(this.#installId());
      const { ok, status } = await this.#client.send(entry.type, entry.payload);
      if (!ok) this.#markFailed(entry, `HTTP ${status}`);
    } catch (error) {
      this.#markFailed(entry, String(error));
    }
  }

  #record(
    type: string,
    payload: AnalyticsDimensions,
    outcome: AnalyticsLogEntry['outcome'],
    detail: string | null = null,
  ): AnalyticsLogEntry {
    const entry = { at: Date.now(), type, payload, outcome, detail };
    // Newest first: with 50 entries kept, the next one pushes out the oldest.
    this.#log = [entry, ...this.#log].slice(0, ANALYTICS_LOG_LIMIT);
    this.#broadcast('analytics:changed');
    return entry;
  }

  /**
   * Changes the very object held in the log, so the entry needs no lookup. If it has already
   * dropped off the end, the change does no harm.
   */
  #markFailed(entry: AnalyticsLogEntry, detail: string): void {
    entry.outcome = 'failed';
    entry.detail = detail;
    console.debug(`[analytics] ${entry.type} failed: ${detail}`);
    this.#broadcast('analytics:changed');
  }
}
