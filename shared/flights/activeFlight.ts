import type { FlightContract } from './flightContract.ts';
import type { PlanFigures, RouteWaypoint, SimBriefWeights } from './flightPlan.ts';

/** A completed or cancelled flight has no status: it is no longer the active flight. */
export type ActiveFlightStatus = 'briefing' | 'in_flight';

/** Flight-discipline seconds gathered over the current leg. */
export interface FoqaTotals {
  seatbeltViolationSec: number;
  beaconViolationSec: number;
  taxiOverspeedSec: number;
  apuViolationSec: number;
  flapsViolationSec: number;
}

export const NO_VIOLATIONS: Readonly<FoqaTotals> = {
  seatbeltViolationSec: 0,
  beaconViolationSec: 0,
  taxiOverspeedSec: 0,
  apuViolationSec: 0,
  flapsViolationSec: 0,
};

export interface WarningTotals {
  overspeedSec: number;
  stallSec: number;
}

/** The one accepted flight. Its track and the touchdown's peak g are read separately. */
export interface ActiveFlight extends Omit<FlightContract, 'id' | 'status'>, PlanFigures, WarningTotals, FoqaTotals {
  contractId: string;
  callsign: string;
  flightNumber: string;
  registration: string;
  /** The pilot's own aircraft on a bring-your-own job. */
  ownedAircraftId: number | null;
  status: ActiveFlightStatus;
  acceptedAt: number;
  scheduledDepartureAt: number | null;
  scheduledArrivalAt: number | null;
  routeWaypoints: RouteWaypoint[];
  simbriefWeights: SimBriefWeights | null;
  /** Null while the flight has no plan. */
  simbriefFetchedAt: number | null;
  startFuelKg: number | null;
  landingRateFpm: number | null;
  apuRestricted: boolean;
  flapsRestricted: boolean;
  flapsMaxIndex: number;
  /** The rating group being examined, when this flight is a check ride. */
  checkrideGroupKey: string | null;
}

/** Which leg is held and whether it is open. */
export type HeldLeg = Pick<ActiveFlight, 'contractId' | 'status' | 'acceptedAt'>;
