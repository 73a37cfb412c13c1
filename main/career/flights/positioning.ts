import { broadcast } from '#main/platform/broadcast.ts';
import { afterCommit } from '#main/store/commitScope.ts';
import { recordMoneyChange } from '#main/store/ledger.ts';
import type { Repositories } from '#main/store/repositories.ts';
import {
  type PilotPositionedEvent,
  type PositioningCoverage,
  planPilotTravel,
  type TravelItinerary,
  travelDescription,
} from '#shared/flights/travel.ts';

/** The pilot's trip to a job's departure, priced but not yet made. */
export interface Positioning {
  toIcao: string;
  /** Null only on a trip that someone else pays and whose airports are unknown. */
  itinerary: TravelItinerary | null;
  /** What the pilot pays. */
  cost: number;
  coverage: PositioningCoverage;
}

interface PositioningRequest {
  fromIcao: string | null;
  toIcao: string;
  coverage: PositioningCoverage;
  consent: boolean;
}

/** Null when no trip is needed. Refuses a trip at the pilot's expense that was not agreed to or cannot be priced. */
export function planPositioning(repos: Repositories, request: PositioningRequest): Positioning | null {
  const { fromIcao, toIcao, coverage, consent } = request;
  if (!fromIcao || fromIcao === toIcao) return null;
  const pilotPays = coverage === 'self';
  if (pilotPays && !consent) throw new Error(`Travel to ${toIcao} required but not confirmed by the player.`);

  const from = repos.airports.findByIcao(fromIcao);
  const to = repos.airports.findByIcao(toIcao);
  if (!from || !to) {
    if (pilotPays) throw new Error('Travel cost cannot be computed: airport reference data missing.');
    return { toIcao, itinerary: null, cost: 0, coverage };
  }
  const itinerary = planPilotTravel(from, to, repos.airports.listConnecting());
  return { toIcao, itinerary, cost: pilotPays ? itinerary.cost : 0, coverage };
}

/** Charges the ticket and moves the pilot, inside the caller's transaction. */
export function positionPilot(
  repos: Repositories,
  { toIcao, itinerary, cost }: Positioning,
  purpose: 'roster leg' | 'charter' | 'BYO charter',
): void {
  if (itinerary && cost > 0) {
    recordMoneyChange(repos, {
      amount: -cost,
      category: 'ferry',
      description: `Travel to ${toIcao} (${travelDescription(itinerary)} positioning for ${purpose})`,
    });
  }
  repos.pilot.setCurrentLocation(toIcao);
}

/** Lets the window play the trip, once it has been committed. */
export function announcePositioning({ itinerary, cost, coverage }: Positioning, airlineName: string | null): void {
  if (!itinerary || itinerary.totalDistanceNm <= 0) return;
  const event: PilotPositionedEvent = {
    legs: itinerary.legs,
    distanceNm: itinerary.totalDistanceNm,
    cost,
    coverage,
    payerName: coverage === 'airline' ? airlineName : null,
  };
  afterCommit(() => broadcast('pilot:positioned', event));
}
