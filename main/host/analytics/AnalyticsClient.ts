/*
 * Wraps each signal in the identity of this installation and session and posts it over https. The
 * identity is fixed when the client is made, so every signal from one client carries the same
 * session id, and a new client starts a new session for the same user digest.
 */
import { createHash, randomUUID } from 'node:crypto';
import { assertHttps, fetchBounded } from '#main/platform/http.ts';
import { desktop } from '#main/platform/shell.ts';
import type { AnalyticsDimensions } from '#shared/analytics/analyticsEvent.ts';
import { BUILD_SETTINGS } from '#shared/settings/buildSettings.ts';

/** Posts signals to the build's analytics address. The installation's identifier leaves the PC only as a digest. */
export class AnalyticsClient {
  readonly #identity: { appId: string; user: string; session: string; testMode: boolean };

  constructor(installId: string) {
    this.#identity = {
      appId: BUILD_SETTINGS.analyticsAppId,
      user: createHash('sha256').update(installId).digest('hex'),
      session: randomUUID(),
      testMode: desktop().isDevelopment,
    };
  }

  /**
   * Being async, it turns a refused address into a rejection, so callers have one kind of failure
   * to handle.
   */
  async send(type: string, payload: AnalyticsDimensions): Promise<{ ok: boolean; status: number }> {
    return fetchBounded(assertHttps(BUILD_SETTINGS.analyticsUrl, 'Analytics'), {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ ...this.#identity, type, payload }),
    });
  }
}

export function analyticsConfigured(): boolean {
  return BUILD_SETTINGS.analyticsUrl !== '' && BUILD_SETTINGS.analyticsAppId !== '';
}
