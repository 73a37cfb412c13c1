import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';

/** A job that has not been taken yet, with the world records that it names. */
export interface BriefedJob {
  contract: FlightContract;
  airline: Airline | null;
  aircraft: AircraftType;
  departure: Airport;
  arrival: Airport;
  /** A charter runs against a deadline; a roster leg does not. */
  mode?: 'charter' | 'airline';
}
