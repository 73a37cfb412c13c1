import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { AirlineType } from '#shared/airlines/airline.ts';
import type { SpecialLoad } from '#shared/flights/specials/specialRoute.ts';
import type { FlightOperation } from '../roster/flightOperation.ts';

/** What decides how many passengers a flight carries and who they are. */
export interface PaxFlight {
  aircraft: AircraftType;
  airlineType: AirlineType | null;
  departureCountry: string;
  arrivalCountry: string;
  operation: FlightOperation | null;
  specialLoad: SpecialLoad | null;
}

/** The head count that a special job's client booked; null when the load is drawn. */
export function bookedPax({ specialLoad }: PaxFlight): number | null {
  return typeof specialLoad?.pax === 'number' ? specialLoad.pax : null;
}
