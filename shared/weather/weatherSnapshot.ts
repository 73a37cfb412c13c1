export const FLIGHT_CATEGORIES = ['VFR', 'MVFR', 'IFR', 'LIFR'] as const;

export type FlightCategory = (typeof FLIGHT_CATEGORIES)[number];

export interface MetarReport {
  icao: string;
  raw: string;
  observedAt: number;
  fltCat: FlightCategory | null;
  tempC: number | null;
  dewpC: number | null;
  /** Null also for a variable wind. */
  windDirDeg: number | null;
  windSpeedKt: number | null;
  /** Statute miles as the service writes them: "2.5", "6+". */
  visibility: string | null;
  altimHpa: number | null;
}

/** A time that the service did not give is 0. */
export interface TafReport {
  icao: string;
  raw: string;
  issuedAt: number;
  validFrom: number;
  validTo: number;
}

/** The weather of one airport. */
export interface WeatherSnapshot {
  icao: string;
  metar: MetarReport | null;
  taf: TafReport | null;
  fetchedAt: number;
  /** The last request brought nothing for this airport, so this is an older snapshot or an empty one. */
  stale: boolean;
}

export function snapshotFor(weather: readonly WeatherSnapshot[], icao: string | null): WeatherSnapshot | null {
  return weather.find((snapshot) => snapshot.icao === icao) ?? null;
}
