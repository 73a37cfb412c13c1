import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { JobTerms } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { jobAirports } from '../list/jobAirports.ts';

export interface ResolvedJob<Job> {
  contract: Job;
  aircraft: AircraftType;
  departure: Airport;
  arrival: Airport;
}

/** A job with the world records that flying it needs; null when the job or any of them is missing. */
export function resolveJob<Job extends JobTerms>(
  contract: Job | undefined,
  aircraft: AircraftType | null | undefined,
  airportByIcao: ReadonlyMap<string, Airport>,
): ResolvedJob<Job> | null {
  const { departure, arrival } = jobAirports(contract ?? null, airportByIcao);
  return contract && aircraft && departure && arrival ? { contract, aircraft, departure, arrival } : null;
}
