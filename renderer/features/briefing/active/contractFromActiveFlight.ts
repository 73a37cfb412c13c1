import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';

/** The job that the held flight was accepted from, so that whatever derives from a contract derives from it too. */
export function contractFromActiveFlight(flight: ActiveFlight): FlightContract {
  return {
    id: flight.contractId,
    airlineId: flight.airlineId,
    airlineIcao: flight.airlineIcao,
    airlineName: flight.airlineName,
    departureIcao: flight.departureIcao,
    arrivalIcao: flight.arrivalIcao,
    aircraftCode: flight.aircraftCode,
    distanceNm: flight.distanceNm,
    payout: flight.payout,
    xpReward: flight.xpReward,
    deadlineAt: flight.deadlineAt,
    minLandingRateFpm: flight.minLandingRateFpm,
    maxLandingRateFpm: flight.maxLandingRateFpm,
    earlyWindowMin: flight.earlyWindowMin,
    lateWindowMin: flight.lateWindowMin,
    status: 'available',
  };
}
