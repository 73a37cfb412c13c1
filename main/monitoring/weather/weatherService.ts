import { assertHttps, fetchBounded } from '#main/platform/http.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import { isRecord, type JsonRecord, numericOrNull } from '#shared/looseJson.ts';
import { SECOND_MS } from '#shared/math/durations.ts';

const ENDPOINTS = {
  METAR: 'https://aviationweather.gov/api/data/metar',
  TAF: 'https://aviationweather.gov/api/data/taf',
  SIGMET: 'https://aviationweather.gov/api/data/isigmet',
  AIRSIGMET: 'https://aviationweather.gov/api/data/airsigmet',
};

const NO_CONTENT = 204;

/** The rows of one kind of report, or null when the service could not be reached or read. */
export async function fetchReportRows(kind: keyof typeof ENDPOINTS, icaos?: string[]): Promise<JsonRecord[] | null> {
  try {
    const ids = icaos ? `ids=${encodeURIComponent(icaos.join(','))}&` : '';
    const address = assertHttps(`${ENDPOINTS[kind]}?${ids}format=json`, `${kind} fetch`);
    const answer = await fetchBounded(address, { headers: { Accept: 'application/json' } });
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
