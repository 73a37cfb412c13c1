export const VALID_TYPES = ['full_service', 'regional', 'low_cost', 'hybrid', 'ultra_low_cost', 'leisure'] as const;
export type AirlineType = (typeof VALID_TYPES)[number];

export const VALID_ALLIANCES = ['SkyTeam', 'Star Alliance', 'Oneworld'] as const;
export type Alliance = (typeof VALID_ALLIANCES)[number];

export interface AirlineFleetEntry {
  aircraftCode: string;
  count: number;
}

export interface Airline {
  id: number;
  icao: string;
  /** Also names the airline's route file. */
  iata: string | null;
  name: string;
  callsign: string | null;
  /** ISO 3166-1 alpha-2; may be empty. */
  country: string;
  airlineType: AirlineType;
  /** Fleet size in aircraft; 0 when unknown. */
  size: number;
  foundingYear: number | null;
  alliance: Alliance | null;
  /** `#RRGGBB`. */
  brandColor: string | null;
  minPilotLevel: number;
  hubIcaos: string[];
  /** May repeat a hub. */
  destinationIcaos: string[];
  fleet: AirlineFleetEntry[];
}
