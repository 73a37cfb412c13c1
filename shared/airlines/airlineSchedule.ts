export type ScheduleLegStatus = 'pending' | 'active' | 'completed' | 'skipped';

export interface ScheduleLeg {
  /** Flight number. */
  fl: string;
  /** Departure and arrival, as IATA codes. */
  dep: string;
  arr: string;
  /** "HH:MM": the route's local time, or UTC once a flight plan has been applied to the leg. */
  depT: string | null;
  arrT: string | null;
  distanceNm: number;
  status: ScheduleLegStatus;
  /** Present when the leg does not start where the previous one ended. */
  positioning?: true;
  /** The logbook row of the flight that completed the leg. */
  flightLogId?: number;
}

/** The current roster block: one airframe, and its legs in flying order. */
export interface AirlineSchedule {
  pilotId: number;
  airlineId: number;
  aircraftCode: string;
  registration: string;
  /** Also identifies the block inside the contract id of each of its legs. */
  generatedAt: number;
  legs: ScheduleLeg[];
}
