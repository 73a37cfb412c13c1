import type { AirportType } from '#shared/geo/airport.ts';

export interface RunwayEnd {
  id: string | null;
  lat: number | null;
  lon: number | null;
  elev: number | null;
  hdg: number | null;
}

interface Runway {
  lengthFt: number | null;
  widthFt: number | null;
  surface: string | null;
  closed: boolean;
  low?: RunwayEnd;
  high?: RunwayEnd;
}

export type RunwayRecord = ReturnType<typeof toRunwayRecord>;

export interface FrequencyRecord {
  type: string;
  description: string | null;
  mhz: number;
}

/** An entry of `airports.json`, with the frequencies that go into a file of their own. */
export interface AirportSource {
  /** The code in use today. */
  icao: string;
  /** OurAirports' permanent key, which is the code that the airport had when it was first listed. */
  ident: string;
  iata: string | null;
  name: string;
  city: string;
  country: string;
  region: string | null;
  lat: number;
  lon: number;
  elev: number;
  type: AirportType;
  scheduled: boolean;
  runways: RunwayRecord[];
  frequencies: FrequencyRecord[];
}

/** Anything else is a beacon, HF, military UHF or a slip of the pen, and no cockpit's VHF radio tunes it. */
export function isVoiceFrequency({ mhz }: FrequencyRecord): boolean {
  return mhz >= 108 && mhz < 137;
}

/** Five decimals place a point to about a metre. */
export const DEGREE_DECIMALS = 5;

function rounded(value: number | null | undefined, decimals = 0): number | undefined {
  return typeof value === 'number' ? Number(value.toFixed(decimals)) : undefined;
}

/** A runway as `airports.json` holds it. What is unknown stays undefined, and so out of the file. */
export function toRunwayRecord({ lengthFt, widthFt, surface, closed, low, high }: Runway) {
  return {
    length: rounded(lengthFt) || undefined,
    width: rounded(widthFt) || undefined,
    surface: surface || undefined,
    closed: closed || undefined,
    le_id: low?.id || undefined,
    le_lat: rounded(low?.lat, DEGREE_DECIMALS),
    le_lon: rounded(low?.lon, DEGREE_DECIMALS),
    le_elev: rounded(low?.elev),
    le_hdg: rounded(low?.hdg, 1),
    he_id: high?.id || undefined,
    he_lat: rounded(high?.lat, DEGREE_DECIMALS),
    he_lon: rounded(high?.lon, DEGREE_DECIMALS),
    he_elev: rounded(high?.elev),
    he_hdg: rounded(high?.hdg, 1),
  };
}

/** 0 when no open runway has a known length. */
export function longestOpenRunwayFt(runways: RunwayRecord[]): number {
  return Math.max(0, ...runways.map((runway) => (runway.closed ? 0 : (runway.length ?? 0))));
}
