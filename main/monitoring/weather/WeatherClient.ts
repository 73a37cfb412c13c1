import { MINUTE_MS } from '#shared/math/durations.ts';
import { isWaiting } from '#shared/math/isWaiting.ts';
import type { WeatherSnapshot } from '#shared/weather/weatherSnapshot.ts';
import { fetchMetarBatch, fetchTafBatch } from './airportReports.ts';
import { RETRY_AFTER_MS } from './weatherService.ts';

const CACHE_TTL_MS = 15 * MINUTE_MS;
/** Most small airports have no station, and the operations centre asks several times a minute. */
const NO_REPORT_TTL_MS = 10 * MINUTE_MS;

/** Airport weather for all who ask: one batch for what is missing, and no airport in two requests at once. */
export class WeatherClient {
  /** The last answer for each airport, and how long from `askedAt` the service is left in peace. */
  readonly #cache = new Map<string, { snapshot: WeatherSnapshot; askedAt: number; ttlMs: number }>();
  readonly #inFlight = new Map<string, Promise<WeatherSnapshot>>();

  /** One snapshot for each code, in order. Never fails: what the service does not deliver comes back stale. */
  async fetchWeather(codes: readonly string[]): Promise<WeatherSnapshot[]> {
    const icaos = codes.map((code) => code.toUpperCase());
    const now = Date.now();
    const atHand = (icao: string) => this.#fresh(icao, now) ?? this.#inFlight.get(icao);
    const missing = [...new Set(icaos)].filter((icao) => !atHand(icao));
    if (missing.length > 0) this.#fetchBatch(missing);
    return Promise.all(icaos.flatMap((icao) => atHand(icao) ?? []));
  }

  #fresh(icao: string, now: number): WeatherSnapshot | undefined {
    const cached = this.#cache.get(icao);
    return cached && isWaiting(cached.askedAt, cached.ttlMs, now) ? cached.snapshot : undefined;
  }

  #fetchBatch(icaos: string[]): void {
    const batch = Promise.all([fetchMetarBatch(icaos), fetchTafBatch(icaos)]).then(([metars, tafs]) => ({
      metars,
      tafs,
      fetchedAt: Date.now(),
    }));
    for (const icao of icaos) {
      const share = batch.then(({ metars, tafs, fetchedAt }) =>
        this.#receive(
          { icao, metar: metars?.get(icao) ?? null, taf: tafs?.get(icao) ?? null, fetchedAt, stale: false },
          metars && tafs ? NO_REPORT_TTL_MS : RETRY_AFTER_MS,
        ),
      );
      this.#inFlight.set(icao, share);
    }
  }

  #receive(received: WeatherSnapshot, emptyTtlMs: number): WeatherSnapshot {
    const { icao, metar, taf, fetchedAt } = received;
    const isEmpty = !metar && !taf;
    const snapshot = isEmpty ? { ...(this.#cache.get(icao)?.snapshot ?? received), stale: true } : received;
    this.#inFlight.delete(icao);
    this.#cache.set(icao, { snapshot, askedAt: fetchedAt, ttlMs: isEmpty ? emptyTtlMs : CACHE_TTL_MS });
    return snapshot;
  }
}
