/*
 * Builds airlines, airports and fleets for tests, which then state only the fields they care
 * about. The overrides are spread last and so win over the defaults. Each record has id 1 unless
 * told otherwise, so a test that tells records apart by id must set it.
 */
import type { Airline, AirlineFleetEntry } from '#shared/airlines/airline.ts';
import type { Airport } from '#shared/geo/airport.ts';

export function sampleAirline(name: string, overrides: Partial<Airline> = {}): Airline {
  return {
    id: 1,
    icao: 'ABC',
    iata: null,
    name,
    callsign: null,
    country: 'NL',
    airlineType: 'full_service',
    size: 10,
    foundingYear: null,
    alliance: null,
    brandColor: null,
    minPilotLevel: 1,
    hubIcaos: [],
    destinationIcaos: [],
    fleet: [],
    ...overrides,
  };
}

export function sampleAirport(icao: string, overrides: Partial<Airport> = {}): Airport {
  return {
    id: 1,
    icao,
    iata: null,
    name: 'Field',
    city: 'Town',
    country: 'NL',
    region: null,
    latitude: 0,
    longitude: 0,
    elevationFt: null,
    type: 'large',
    scheduled: true,
    ...overrides,
  };
}

/**
 * Turns `{ A320: 4 }` into one entry with that code and a count of 4. Codes made only of digits
 * come first, as JavaScript orders such keys ahead of the others.
 */
export function fleetOf(counts: Record<string, number>): AirlineFleetEntry[] {
  return Object.entries(counts).map(([aircraftCode, count]) => ({ aircraftCode, count }));
}
