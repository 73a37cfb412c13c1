/** The size class of an airport. */
export type AirportType = 'large' | 'medium' | 'small' | 'heliport' | 'seaplane' | 'closed';

export interface Airport {
  id: number;
  icao: string;
  iata: string | null;
  name: string;
  /** May be empty. */
  city: string;
  /** ISO 3166-1 alpha-2; may be empty. */
  country: string;
  /** ISO 3166-2. */
  region: string | null;
  latitude: number;
  longitude: number;
  elevationFt: number | null;
  type: AirportType | null;
  /** Whether airlines serve it on a schedule. */
  scheduled: boolean;
}

/** `le` and `he` are the low-numbered and the high-numbered end. */
export interface Runway {
  id: number;
  airportIcao: string;
  lengthFt: number | null;
  widthFt: number | null;
  surface: string | null;
  closed: boolean;
  leId: string | null;
  heId: string | null;
  leLatitude: number | null;
  leLongitude: number | null;
  heLatitude: number | null;
  heLongitude: number | null;
  leElevationFt: number | null;
  heElevationFt: number | null;
  leHeadingDeg: number | null;
  heHeadingDeg: number | null;
}

export interface AirportFrequency {
  id: number;
  airportIcao: string;
  /** A short code such as ATIS, GND or TWR. */
  type: string;
  description: string | null;
  mhz: number;
}
