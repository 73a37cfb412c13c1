/*
 * Tracks an update from check to install in one status object, broadcast each time it is set. A
 * check asks the updater and, side by side, fetches the policy. The updater answers through
 * callbacks that are connected once, and their changes go through #set, which merges them, works
 * out the mandatory verdict again and sends the result. Failures go through #fail, which may plan
 * another #ask after a delay.
 */
import { broadcast } from '#main/platform/broadcast.ts';
import { assertHttps } from '#main/platform/http.ts';
import { desktop } from '#main/platform/shell.ts';
import type { OfferedUpdate, Updater, UpdaterReports } from '#main/platform/updater.ts';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '#shared/math/durations.ts';
import type { UpdateStatus } from '#shared/updates/updateStatus.ts';
import { bumpPatch } from '#shared/updates/version.ts';
import { friendlyUpdateError } from './friendlyUpdateError.ts';
import { parseReleaseNotes } from './releaseNotes.ts';
import { updateLogger } from './updateLogger.ts';
import { feedUrl, fetchUpdatePolicy, mandatoryUpdate, type UpdatePolicy } from './updatePolicy.ts';

const PERIODIC_CHECK_MS = 6 * HOUR_MS;
/**
 * Indexed by the number of retries already planned. Past the third entry the lookup gives
 * undefined, which means no further retry until the next check.
 */
const RETRY_DELAYS_MS = [MINUTE_MS, 5 * MINUTE_MS, 20 * MINUTE_MS];
const UPDATE_STATUS_CHANNEL = 'updates:status';
const REHEARSED_PHASES = ['available', 'downloading', 'downloaded', 'error'] as const;

/** Keeps an installed copy current, and decides from the published policy whether the pending update is mandatory. */
export class UpdateService {
  #state: UpdateStatus = {
    phase: 'idle',
    currentVersion: desktop().appVersion,
    newVersion: null,
    progressPercent: null,
    error: null,
    lastCheckedAt: null,
    releaseNotes: [],
    retryScheduled: false,
    mandatory: false,
    mandatoryReason: null,
  };
  /**
   * Kept from the last fetch that gave a policy; a failed fetch does not clear it.
   */
  #policy: UpdatePolicy | null = null;
  #wired = false;
  #retryAttempt = 0;
  #lastFailure: unknown;
  #retryTimer: NodeJS.Timeout | undefined;

  getState(): UpdateStatus {
    return this.#state;
  }

  start(): void {
    const rehearsal = desktop().isDevelopment && process.env.VL_FORCE_UPDATE;
    if (rehearsal) {
      this.#rehearseMandatory(rehearsal);
      return;
    }
    void this.check();
    // The check reaches no await before it finds that updates are unsupported, so the phase is
    // already set here and such a copy starts no interval.
    if (this.#state.phase !== 'unsupported') setInterval(() => void this.check(), PERIODIC_CHECK_MS);
  }

  /** Never rejects: a failure shows in the status. */
  async check(): Promise<UpdateStatus> {
    const { updater, isDevelopment } = desktop();
    const feed = updater && (!isDevelopment || process.env.VL_UPDATE_DEV === '1') && feedUrl(updater.feedConfigPath);
    if (!updater || !feed) {
      this.#set({ phase: 'unsupported' });
      return this.#state;
    }
    // A new check replaces any planned retry and gets all three delays again.
    this.#clearRetry();
    this.#retryAttempt = 0;
    // Not awaited, so a slow policy cannot hold up the check. If it arrives after the offer, the
    // offer is judged again then.
    void this.#refreshPolicy(feed);
    await this.#ask(updater, feed);
    return this.#state;
  }

  installNow(): void {
    if (this.#state.phase !== 'downloaded') return;
    updateLogger.info(`Installing update ${this.#state.newVersion ?? '?'} on user request`);
    desktop().updater?.quitAndInstall();
  }

  async #ask(updater: Updater, feed: string): Promise<void> {
    this.#lastFailure = undefined;
    try {
      // What comes from the feed is run, and its checksum comes from the same place.
      assertHttps(feed, 'Update feed');
      this.#wire(updater, feed);
      await updater.check();
    } catch (error) {
      // Retries come back to #ask and not to check, which would set the attempt count to zero and
      // make every delay one minute.
      this.#fail(error, () => this.#ask(updater, feed));
    }
  }

  #wire(updater: Updater, feed: string): void {
    if (this.#wired) return;
    this.#wired = true;
    const offered = ({ version, releaseNotes }: OfferedUpdate) => ({
      newVersion: version,
      releaseNotes: parseReleaseNotes(releaseNotes),
      error: null,
    });
    const reports: UpdaterReports = {
      checking: () => this.#set({ phase: 'checking' }),
      available: (update) => this.#set({ phase: 'available', ...offered(update), lastCheckedAt: Date.now() }),
      notAvailable: () =>
        this.#set({ phase: 'up-to-date', newVersion: null, releaseNotes: [], error: null, lastCheckedAt: Date.now() }),
      progress: (percent) => this.#set({ phase: 'downloading', progressPercent: Math.round(percent) }),
      downloaded: (update) => this.#set({ phase: 'downloaded', ...offered(update), progressPercent: 100 }),
      error: (error) => this.#fail(error, () => this.#ask(updater, feed)),
    };
    updater.connect(reports, updateLogger);
  }

  #fail(error: unknown, retry: () => Promise<void>): void {
    // One failure arrives both as a report and as the failed check.
    if (error === this.#lastFailure) return;
    this.#lastFailure = error;
    const { message, retryable } = friendlyUpdateError(error);
    updateLogger.error('Update failed:', error);
    // A fault that comes back at once each time is retried 1, 6 and 26 minutes after the first
    // failure; the fourth failure finds no delay.
    const delay = retryable ? RETRY_DELAYS_MS[this.#retryAttempt] : undefined;
    this.#clearRetry();
    this.#set({ phase: 'error', error: message, lastCheckedAt: Date.now(), retryScheduled: delay !== undefined });
    if (delay === undefined) return;
    this.#retryAttempt += 1;
    updateLogger.info(`Retrying update check in ${delay / SECOND_MS}s`);
    this.#retryTimer = setTimeout(retry, delay);
  }

  async #refreshPolicy(feed: string): Promise<void> {
    const policy = await fetchUpdatePolicy(feed);
    if (!policy) return;
    updateLogger.info(`Update policy: minimum version ${policy.minimumVersion}`);
    this.#policy = policy;
    // An empty change still recomputes the verdict, so an update offered before the policy came
    // can become mandatory now.
    this.#set({});
  }

  #set(change: Partial<UpdateStatus>): void {
    const next = { ...this.#state, ...change };
    // News other than an error cancels a planned retry. The count survives 'checking', since a
    // retry can report that and then fail again; any other answer sets it back to zero.
    if (change.phase && change.phase !== 'error') {
      this.#clearRetry();
      next.retryScheduled = false;
      if (change.phase !== 'checking') this.#retryAttempt = 0;
    }
    const verdict = mandatoryUpdate(next.currentVersion, next.newVersion, this.#policy);
    // Warns on the change to mandatory, not on each progress report that follows.
    if (verdict.mandatory && !this.#state.mandatory) {
      updateLogger.warn(
        `Update to ${next.newVersion} is mandatory: below the published minimum of ${this.#policy?.minimumVersion}`,
      );
    }
    this.#state = { ...next, ...verdict };
    broadcast(UPDATE_STATUS_CHANNEL, this.#state);
  }

  #clearRetry(): void {
    clearTimeout(this.#retryTimer);
  }

  /** Lets a developer see the update gate without a feed. */
  #rehearseMandatory(wanted: string): void {
    // A value that is no known phase rehearses a downloaded update.
    const phase = REHEARSED_PHASES.find((known) => known === wanted) ?? 'downloaded';
    const newVersion = bumpPatch(this.#state.currentVersion);
    // The minimum equals the offered version, which makes the verdict true: from 0.10.0, the offer
    // 0.10.1 reaches the minimum 0.10.1 and the running version does not.
    this.#policy = {
      minimumVersion: newVersion,
      reason: 'A fault in this version can damage a saved career while you play.',
    };
    this.#set({
      phase,
      newVersion,
      progressPercent: phase === 'downloading' ? 43 : null,
      error: phase === 'error' ? 'Could not reach the update server.' : null,
      lastCheckedAt: Date.now(),
      releaseNotes: [],
    });
    updateLogger.info(`VL_FORCE_UPDATE: rehearsing a mandatory ${newVersion} in phase ${wanted}`);
  }
}
