import { MINUTE_MS } from '#shared/math/durations.ts';
import type { WeatherSnapshot } from '#shared/weather/weatherSnapshot.ts';
import { fetchMetarBatch, fetchTafBatch } from './airportReports.ts';

const CACHE_TTL_MS = 15 * MINUTE_MS;

/** Airport weather for all who ask: one batch for what is missing, and no airport in two requests at once. */
export class WeatherClient {
  /** The last good snapshot of each airport. */
  readonly #cache = new Map<string, WeatherSnapshot>();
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
    return cached && now - cached.fetchedAt < CACHE_TTL_MS ? cached : undefined;
  }

  #fetchBatch(icaos: string[]): void {
    const batch = Promise.all([fetchMetarBatch(icaos), fetchTafBatch(icaos)]).then(([metars, tafs]) => ({
      metars,
      tafs,
      fetchedAt: Date.now(),
    }));
    for (const icao of icaos) {
      const share = batch.then(({ metars, tafs, fetchedAt }) =>
        this.#receive({ icao, metar: metars.get(icao) ?? null, taf: tafs.get(icao) ?? null, fetchedAt, stale: false }),
      );
      this.#inFlight.set(icao, share);
    }
  }

  #receive(snapshot: WeatherSnapshot): WeatherSnapshot {
    const { icao, metar, taf } = snapshot;
    this.#inFlight.delete(icao);
    if (!metar && !taf) return { ...(this.#cache.get(icao) ?? snapshot), stale: true };
    this.#cache.set(icao, snapshot);
    return snapshot;
  }
}
