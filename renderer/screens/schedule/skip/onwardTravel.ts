import type { Airline } from '#shared/airlines/airline.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

export interface TravelTerms {
  hint: string;
  value: string;
  charged: boolean;
}

/** Who pays the trip to the departure after a skipped leg. `next` is null after a block's last. */
export function onwardTravel(next: FlightContract | null, pilot: Pilot, airline: Airline): TravelTerms {
  if (!next) return { hint: `${airline.name} brings you to the next block`, value: 'Covered', charged: false };
  return next.departureIcao === pilot.currentLocationIcao
    ? { hint: 'The next leg leaves from where you are', value: 'None', charged: false }
    : { hint: 'You reach the next departure at your own cost', value: 'Your own fare', charged: true };
}
