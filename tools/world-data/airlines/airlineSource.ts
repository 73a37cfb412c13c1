import type { AirlineType, Alliance } from '#shared/airlines/airline.ts';
import { sumOf } from '#shared/math/sum.ts';

/** Two IATA airport codes, flown in both directions. The outbound flight leaves from the first. */
export type CityPair = readonly [origin: string, destination: string];

/** One airline as its regional table gives it. */
export interface AirlineSource {
  iata: string;
  icao: string;
  name: string;
  callsign: string | null;
  country: string;
  airlineType: AirlineType;
  founding: number;
  alliance: Alliance | null;
  color: string;
  fleet: { code: string; count: number }[];
  hubs: string[];
  pairs: CityPair[];
}

/** Every airport of an airline once, in the order of its table. */
export function networkOf(airline: AirlineSource): string[] {
  return [...new Set(airline.pairs.flat())];
}

export function fleetSize(airline: AirlineSource): number {
  return sumOf(airline.fleet, (line) => line.count);
}

/** An airline as the regional resource files hold it. Its pilot level is left for the loader to derive. */
export function toAirlineRecord(airline: AirlineSource) {
  const { hubs, pairs: _pairs, ...facts } = airline;
  const destinations = networkOf(airline).filter((iata) => !hubs.includes(iata));
  return { ...facts, size: fleetSize(airline), hub: hubs, destinations };
}
