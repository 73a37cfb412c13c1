/*
 * Decides whether a message deserves a desktop banner and gathers those that do. A push is dropped
 * at once if it is silenced or the window has focus; otherwise it waits in the queue until a
 * single timer flushes it. Flushing goes through stop, so the next push opens a new batch.
 */
import type { DesktopNotification } from '#api/desktop.ts';
import { desktop } from '#main/platform/shell.ts';
import type { Repositories } from '#main/store/repositories.ts';

const BATCH_WINDOW_MS = 4_000;
const TITLES_IN_SUMMARY = 4;

/** Desktop banners for a player who is looking at the simulator. Those that arrive close together become one. */
export class NativeNotifier {
  readonly #repos: Repositories;
  #queue: DesktopNotification[] = [];
  #timer: NodeJS.Timeout | null = null;

  constructor(repos: Repositories) {
    this.#repos = repos;
  }

  push(source: 'mail' | 'occ', title: string, body: string): void {
    const { settings } = this.#repos;
    // Either switch is enough: the general one or the one for this source.
    const silenced =
      settings.get('notifications.native') === 'off' || settings.get(`notifications.native_${source}`) === 'off';
    if (silenced || windowHasFocus()) return;
    this.#queue.push({ title, body });
    // Only the first message starts the timer. Later ones join without extending the wait, so a
    // steady stream cannot hold the banner back.
    this.#timer ??= setTimeout(() => this.#flush(), BATCH_WINDOW_MS);
  }

  /** Drops what is queued. The notifier stays usable. */
  stop(): void {
    if (this.#timer) clearTimeout(this.#timer);
    this.#timer = null;
    this.#queue = [];
  }

  #flush(): void {
    const batch = this.#queue;
    // stop replaces the queue with a new array, so the batch taken above stays whole.
    this.stop();
    const [first] = batch;
    // The player may have returned to the window during the wait.
    if (first && !windowHasFocus()) desktop().notify(batch.length === 1 ? first : summaryOf(batch));
  }
}

function windowHasFocus(): boolean {
  return desktop().window?.isFocused() ?? false;
}

function summaryOf(batch: DesktopNotification[]): DesktopNotification {
  const lines = batch.slice(0, TITLES_IN_SUMMARY).map(({ title }) => title);
  // Six messages give four titles and then "and 2 more".
  if (batch.length > TITLES_IN_SUMMARY) lines.push(`and ${batch.length - TITLES_IN_SUMMARY} more`);
  return { title: `${batch.length} new messages`, body: lines.join('\n') };
}
