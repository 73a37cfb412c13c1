/*
 * Plans a trip between two airports with the shared travel planner, broadcasts it as a positioning
 * event and also returns it to the caller. The career is only read, for the airports.
 */
import { broadcast } from '#main/platform/broadcast.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { DebugPositioningInput } from '#shared/debugTools.ts';
import { type PilotPositionedEvent, planPilotTravel } from '#shared/flights/travel.ts';

/** Shows a positioning trip without moving or charging the pilot. */
export function stagePositioning(repos: Repositories, input: DebugPositioningInput): PilotPositionedEvent {
  const airport = (icao: string) => {
    const found = repos.airports.findByIcao(icao);
    if (!found) throw new Error(`Unknown airport: ${icao}`);
    return found;
  };
  const from = airport(input.fromIcao);
  const to = airport(input.toIcao);
  // Compares the airports found, not the text typed in.
  if (from.icao === to.icao) throw new Error('Pick two different airports.');

  const { coverage, payerName = null } = input;
  const { legs, totalDistanceNm: distanceNm, cost } = planPilotTravel(from, to, repos.airports.listConnecting());
  // The pilot sees a cost only when paying for the trip, otherwise it is zero.
  const trip = { legs, distanceNm, cost: coverage === 'self' ? cost : 0, coverage, payerName };
  broadcast('pilot:positioned', trip);
  return trip;
}
