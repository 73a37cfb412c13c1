import type { AircraftByCode } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { computeResignCost, type ResignCost } from '#shared/airlines/resignCost.ts';
import { cancelMoneyPenalty, resignReputationHit } from '#shared/balancing/penalties.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

export interface LeavingCost extends ResignCost {
  /** For the held leg that is cancelled. */
  cancelMoney: number;
  grandTotal: number;
  /** For leaving early, apart from the cancelled leg's. */
  reputationHit: number;
}

/** Everything that leaving the employer takes, whether by resigning or by signing elsewhere. */
export function leavingCost(
  pilot: Pick<Pilot, 'currentAirlineId' | 'airlineFlightHours' | 'airlineTrainingGranted'>,
  employer: Airline,
  aircraftByCode: AircraftByCode,
  heldLeg: Pick<ActiveFlight, 'payout'> | null,
): LeavingCost {
  const cost = computeResignCost(pilot, employer, aircraftByCode);
  const cancelMoney = heldLeg ? cancelMoneyPenalty(heldLeg.payout) : 0;
  return {
    ...cost,
    cancelMoney,
    grandTotal: cost.total + cancelMoney,
    reputationHit: resignReputationHit(pilot.airlineFlightHours),
  };
}
