import type { JobTerms } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';

type AirportIndex = ReadonlyMap<string, Airport>;

export function jobAirports(job: JobTerms | null, airportByIcao: AirportIndex) {
  return {
    departure: (job && airportByIcao.get(job.departureIcao)) ?? null,
    arrival: (job && airportByIcao.get(job.arrivalIcao)) ?? null,
  };
}

/** From where the pilot stands to a departure; null when already there or when either airport is unknown. */
export function ferryNmFromCurrent(
  departureIcao: string,
  locationIcao: string | null,
  airportByIcao: AirportIndex,
): number | null {
  if (locationIcao === null || locationIcao === departureIcao) return null;
  const location = airportByIcao.get(locationIcao);
  const departure = airportByIcao.get(departureIcao);
  return location && departure ? wholeNmBetween(location, departure) : null;
}
