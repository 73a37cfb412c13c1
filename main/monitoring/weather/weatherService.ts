import { assertHttps, fetchBounded } from '#main/platform/http.ts';
import { desktop } from '#main/platform/shell.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import { isRecord, type JsonRecord, numericOrNull } from '#shared/looseJson.ts';
import { MINUTE_MS, SECOND_MS } from '#shared/math/durations.ts';

const ENDPOINTS = {
  METAR: 'https://aviationweather.gov/api/data/metar',
  TAF: 'https://aviationweather.gov/api/data/taf',
  SIGMET: 'https://aviationweather.gov/api/data/isigmet',
  AIRSIGMET: 'https://aviationweather.gov/api/data/airsigmet',
};

const NO_CONTENT = 204;

/** The service wants a request repeated no sooner than this. */
export const RETRY_AFTER_MS = MINUTE_MS;

/** The rows of one kind of report, or null when the service could not be reached or read. */
export async function fetchReportRows(kind: keyof typeof ENDPOINTS, icaos?: string[]): Promise<JsonRecord[] | null> {
  try {
    const ids = icaos ? `ids=${encodeURIComponent(icaos.join(','))}&` : '';
    const address = assertHttps(`${ENDPOINTS[kind]}?${ids}format=json`, `${kind} fetch`);
    // The service asks its clients to name themselves.
    const headers = { Accept: 'application/json', 'User-Agent': `Velantra/${desktop().appVersion}` };
    const answer = await fetchBounded(address, { headers });
    if (!answer.ok) throw new Error(`${kind} fetch ${answer.status}`);
    const rows = answer.status === NO_CONTENT ? [] : answer.json();
    if (!Array.isArray(rows)) throw new Error(`${kind} fetch: the answer is not a list`);
    return rows.filter(isRecord);
  } catch (error) {
    // Flying offline is normal, and the screens already mark the weather as stale.
    console.debug(`[weather] no ${kind}:`, errorMessage(error));
    return null;
  }
}

export function secondsToMs(epochSeconds: unknown, fallback = 0): number {
  const seconds = numericOrNull(epochSeconds);
  return seconds === null ? fallback : (numericOrNull(seconds * SECOND_MS) ?? fallback);
}
