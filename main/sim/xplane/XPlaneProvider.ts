/*
 * Makes connection attempts for the redialing base class and passes a feed's frames, losses and
 * failures on as events. `#feed` marks the current attempt: the callbacks compare their own feed
 * with it, because `closeLink` or a newer attempt can take its place while `open` is still
 * waiting.
 */
import { boundedSocket } from '../boundedSocket.ts';
import { friendlyConnectionError } from '../friendlyConnectionError.ts';
import { RedialingProvider } from '../RedialingProvider.ts';
import { XPlaneApiError } from './XPlaneApiError.ts';
import { XPlaneFeed } from './XPlaneFeed.ts';

interface XPlaneProviderOptions {
  port?: number;
  createFeed?: () => XPlaneFeed;
}

/** One message to a turn of the event loop, so a subscription is known to have succeeded before its first values. */
export const createSocket = (address: string) => boundedSocket(address, { allowSynchronousEvents: false });

/** X-Plane 12 on this computer, through its web API. Every attempt gets a fresh feed. */
export class XPlaneProvider extends RedialingProvider {
  #feed: XPlaneFeed | null = null;
  readonly #createFeed: () => XPlaneFeed;

  constructor({ port, createFeed = () => new XPlaneFeed({ port, createSocket }) }: XPlaneProviderOptions) {
    super();
    this.#createFeed = createFeed;
  }

  protected async attemptConnect(): Promise<void> {
    const feed = this.#createFeed();
    this.#feed = feed;
    try {
      const { api, xplaneVersion } = await feed.open({
        onSnapshot: (data) => {
          if (feed === this.#feed) this.emitSimEvent({ type: 'snapshot', data });
        },
        onClose: (reason) => this.#onFeedClosed(feed, reason),
      });
      // The attempt was abandoned during `open`, so its feed is closed without reporting a
      // connection.
      if (feed !== this.#feed) {
        feed.close();
        return;
      }
      this.reportConnected();
      console.log(`[sim] Connected to X-Plane ${xplaneVersion ?? '12'} (Web API ${api})`);
    } catch (error) {
      // `open` can fail after the socket is up, so the feed is closed here as well.
      feed.close();
      if (feed === this.#feed) this.#feed = null;
      // Only errors of the X-Plane type carry a sentence fit to show; others are translated first.
      // A missing flight is reported as waiting, not as an error.
      if (!(error instanceof XPlaneApiError)) this.reportFailure(friendlyConnectionError(error, 'xplane'));
      else this.reportFailure(error.message, error.kind === 'no-flight' ? 'waiting' : 'error');
    }
  }

  protected closeLink(): void {
    this.#feed?.close();
    this.#feed = null;
  }

  #onFeedClosed(feed: XPlaneFeed, reason: string): void {
    if (feed !== this.#feed) return;
    // Cleared before the loss is reported, so a late frame from this feed is dropped.
    this.#feed = null;
    this.reportLoss(reason);
  }
}
