/*
 * Reduces the sim's detailed phases to the six shown to the pilot, with a recorded landing taking
 * priority while the aircraft is on the ground or no snapshot is there.
 */
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { FlightPhase } from '#shared/sim/flightPhase.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

export type BroadPhase = 'departure' | 'climb' | 'cruise' | 'descent' | 'approach' | 'arrival';

const BROAD_PHASES: Record<FlightPhase, BroadPhase> = {
  preflight: 'departure',
  taxi: 'departure',
  takeoff: 'departure',
  climb: 'climb',
  cruise: 'cruise',
  descent: 'descent',
  approach: 'approach',
  landing: 'arrival',
  'taxi-in': 'arrival',
  shutdown: 'arrival',
};

export function collapsePhase(
  snapshot: Pick<SimSnapshot, 'phase' | 'onGround'> | null,
  { landingRateFpm }: Pick<ActiveFlight, 'landingRateFpm'>,
): BroadPhase {
  // Compared with null, because a landing rate of 0 is still a landing.
  const hasLanded = landingRateFpm !== null;
  if (!snapshot) return hasLanded ? 'arrival' : 'departure';
  // Being on the ground is required as well, so a go-around after a touchdown shows climb and not
  // arrival.
  return hasLanded && snapshot.onGround ? 'arrival' : BROAD_PHASES[snapshot.phase];
}
