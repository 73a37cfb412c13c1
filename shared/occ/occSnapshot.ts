import type { ActiveFlight } from '#shared/flights/activeFlight.ts';

export type OccState = 'noFlight' | 'normal' | 'advisory' | 'actionRequired' | 'critical';

export type OccSeverity = 'critical' | 'actionRequired' | 'advisory' | 'information';

export type OccSystem = 'weather' | 'flightPlan' | 'fuel' | 'airports' | 'crew' | 'aircraft';

export type OccDesk = 'Flight Dispatch' | 'Ground' | 'Crew Control' | 'Fleet' | 'Network Control';

export interface OccAction {
  label: string;
  target: 'briefing' | 'weather' | 'settings' | 'liveFlight';
}

export interface OccMessage {
  /** `system.slug:contractId`, stable for as long as the condition holds on that leg. */
  id: string;
  system: OccSystem;
  severity: OccSeverity;
  title: string;
  body: string;
  desk: OccDesk;
  occurredAt: number;
  action: OccAction | null;
  status: 'unread' | 'acknowledged';
  /** A standing message holds for the whole leg and cannot be acknowledged. */
  standing?: boolean;
}

export interface OccSystemTile {
  id: OccSystem;
  label: string;
  status: 'normal' | 'advisory' | 'actionRequired' | 'unavailable';
  detail: string;
}

/** The flight strip. */
export interface OccFlightOverview
  extends Pick<
    ActiveFlight,
    | 'contractId'
    | 'callsign'
    | 'flightNumber'
    | 'airlineName'
    | 'departureIcao'
    | 'arrivalIcao'
    | 'aircraftCode'
    | 'registration'
    | 'status'
    | 'scheduledDepartureAt'
    | 'scheduledArrivalAt'
    | 'distanceNm'
  > {
  departureCity: string | null;
  arrivalCity: string | null;
  aircraftName: string | null;
  /** Both distances are known only in flight. */
  flownNm: number | null;
  remainingNm: number | null;
}

/** The whole operations-centre console, derived from the active flight and never stored. */
export interface OccSnapshot {
  state: OccState;
  /** Null exactly when `state` is `noFlight`. */
  flight: OccFlightOverview | null;
  /** Most severe first. */
  messages: OccMessage[];
  systems: OccSystemTile[];
  computedAt: number;
}
