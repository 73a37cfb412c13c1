import type { FlightContract } from './flightContract.ts';

/** Take a charter from the board, or a leg of the current roster block. */
export interface AcceptFlightRequest {
  contractId: string;
  /** The player agreed to pay the positioning trip if one is needed and nobody else pays it. */
  travelConsent: boolean;
}

/** How a flight is known on the radio and on the apron. */
export interface FlightIdentity {
  callsign: string;
  flightNumber: string;
  registration: string;
}

/** Take an own-aircraft job. */
export interface AcceptByoFlightInput extends FlightIdentity {
  contractId: string;
  ownedAircraftId: number;
  pilotTravelConsent: boolean;
  aircraftFerryConsent: boolean;
}

/** What acceptance puts on the active-flight slot. */
export interface AcceptFlightInput extends FlightIdentity {
  contract: FlightContract;
  ownedAircraftId?: number;
  travelConsent?: boolean;
  /** A client pays the positioning, as on a job offered by mail. */
  positioningCovered?: boolean;
}
