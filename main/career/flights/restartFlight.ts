/*
 * Returns a started leg to briefing when the simulator can no longer finish it. The check runs
 * before anything is changed; then the stored flight is reset, then the holders of live state, and
 * the flight is read again for the broadcast and the answer.
 */
import { broadcast } from '#main/platform/broadcast.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { canRestartLeg, usableAlternateIcao } from '#shared/flights/arrival.ts';
import type { SimState } from '#shared/sim/simState.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import type { RestartableLegState } from '../ports.ts';
import { pointFor } from './flightGates.ts';

/** Puts a leg that the simulator left stranded back to briefing, with the attempt wiped and no penalty. */
export function restartActiveFlight(
  repos: Repositories,
  simState: SimState,
  snapshot: SimSnapshot | null,
  holders: readonly RestartableLegState[],
): ActiveFlight {
  assertStranded(repos, simState, snapshot);
  repos.activeFlight.resetToBriefing();
  // The holders keep their own state of the attempt, apart from the stored flight. Left alone,
  // they could carry readings from the old attempt into the next one.
  for (const holder of holders) holder.resetForRestart();

  const flight = repos.activeFlight.get();
  if (!flight) throw new Error('No active flight after restart');
  broadcast('active-flight:changed');
  console.log(
    `[restart] ${flight.callsign} put back to briefing at ${flight.departureIcao} (sim link ${simState.status})`,
  );
  return flight;
}

/**
 * Only a flight in the air qualifies; one in briefing has nothing to wipe.
 */
function assertStranded(repos: Repositories, simState: SimState, snapshot: SimSnapshot | null): void {
  const flight = repos.activeFlight.get();
  if (!flight) throw new Error('No active flight to restart');
  if (flight.status !== 'in_flight') {
    throw new Error(
      `Cannot restart a flight that is ${flight.status}. Only a leg that has already started can be put back to briefing.`,
    );
  }
  // With the link down, any snapshot is ignored and the position is passed as null, because it may
  // no longer show where the aircraft is. An unknown destination or alternate is passed as null
  // too.
  const linkDown = simState.status !== 'connected';
  const stranded = canRestartLeg({
    linkDown,
    position: linkDown ? null : snapshot,
    destination: pointFor(repos, flight.arrivalIcao),
    alternate: pointFor(repos, usableAlternateIcao(flight)),
  });
  if (!stranded) {
    throw new Error(
      'The simulator still has this leg flying, so it can be finished. Restarting is for a leg the sim left stranded; to walk away from one that can still be flown, cancel it.',
    );
  }
}
