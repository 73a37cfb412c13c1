import type { FlightContract } from '#shared/flights/flightContract.ts';

/** A board's refresh allowance as the player sees it. */
export interface RefreshBudget {
  /** Free refreshes per window at the pilot's reputation. */
  allowance: number;
  /** Never shown above `allowance`, although paid refreshes are counted too. */
  used: number;
  left: number;
  /** End of the running window; null while none runs. */
  resetsAt: number | null;
  nextCost: number;
}

/** The answer of every read and refresh, on the charter board and on the own-aircraft board. */
export interface CharterBoard<Job = FlightContract> {
  /** Unexpired jobs, soonest deadline first. */
  contracts: Job[];
  lastGeneratedAt: number | null;
  /** For display only: nothing regenerates the board at this time. */
  nextRefreshAt: number | null;
  refreshes: RefreshBudget;
}
