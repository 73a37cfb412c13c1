import {
  CANCEL_REPUTATION_HIT_AIRLINE,
  CANCEL_REPUTATION_HIT_CHARTER,
  cancelMoneyPenalty,
} from '#shared/balancing/penalties.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import type { CheckrideVerdict } from '#shared/ratings/checkrideVerdict.ts';
import type { ActiveFlight } from './activeFlight.ts';
import type { ScoreBreakdown } from './flightLog.ts';

/** The answer to handing back a flight that is still in briefing. */
export interface FlightRelease {
  pilot: Pilot;
  isAirline: boolean;
}

export interface FlightCancellation {
  pilot: Pilot;
  moneyPenalty: number;
  reputationPenalty: number;
  isAirline: boolean;
}

/** What the debrief shows of a completed flight. */
export interface FlightCompletionResult {
  /** The pilot after the flight. */
  pilot: Pilot;
  payout: number;
  xpReward: number;
  isAirline: boolean;
  autoCompleted: boolean;
  flightLogId: number;
  blockMinutes: number;
  distanceNm: number;
  departureIcao: string;
  /** The contract's arrival, also after a diversion. */
  arrivalIcao: string;
  divertedToIcao: string | null;
  scoreTotal: number;
  landingRateFpm: number | null;
  landingGForce: number | null;
  onTimeDeltaMin: number | null;
  onTimeScore: number | null;
  onTimeLabel: string | null;
  scheduledDepartureAt: number | null;
  scheduledArrivalAt: number | null;
  actualDepartureAt: number;
  actualArrivalAt: number;
  fuelBurnedKg: number | null;
  /** What the score asked for, before reputation is held to 0..100. */
  reputationDelta: number;
  overspeedSec: number;
  stallSec: number;
  scoreAreas: ScoreBreakdown['areas'];
  checkride: CheckrideVerdict | null;
}

type CancelledFlight = Pick<ActiveFlight, 'payout' | 'airlineId' | 'checkrideGroupKey'>;

/** What walking away from a flight costs. A check ride costs an attempt instead. */
export function cancellationPenalties(
  flight: CancelledFlight,
): Pick<FlightCancellation, 'moneyPenalty' | 'reputationPenalty'> {
  if (flight.checkrideGroupKey !== null) return { moneyPenalty: 0, reputationPenalty: 0 };
  return {
    moneyPenalty: cancelMoneyPenalty(flight.payout),
    reputationPenalty: flight.airlineId === null ? CANCEL_REPUTATION_HIT_CHARTER : CANCEL_REPUTATION_HIT_AIRLINE,
  };
}
