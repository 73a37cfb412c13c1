import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { reconcileActiveLegTimes } from '../airlines/legStates.ts';
import type { RestartableLegState, SimLink } from '../ports.ts';
import { acceptByoFlight } from './acceptByoFlight.ts';
import { acceptFlightRequest } from './acceptFlight.ts';
import { type CompletionServices, completeActiveFlight, raiseCompletionEvents } from './completion/completeFlight.ts';
import { cancelActiveFlight, releaseActiveFlight } from './dropFlight.ts';
import { assertReadyToComplete, assertReadyToStart } from './flightGates.ts';
import { flightPlanSchema } from './flightPlanSchema.ts';
import { restartActiveFlight } from './restartFlight.ts';

export interface ActiveFlightServices extends CompletionServices {
  sim: SimLink;
  /** Track recorder, fuel, warning and discipline trackers, landing detector. */
  legStateHolders: readonly RestartableLegState[];
}

const acceptRequest = z.object({ contractId: z.string(), travelConsent: z.boolean().default(false) });

const acceptByoInput = z.object({
  contractId: z.string(),
  ownedAircraftId: z.number().int(),
  callsign: z.string(),
  flightNumber: z.string(),
  registration: z.string(),
  pilotTravelConsent: z.boolean().default(false),
  aircraftFerryConsent: z.boolean().default(false),
});

export function registerActiveFlightIpc(repos: Repositories, services: ActiveFlightServices): void {
  const { sim, inbox } = services;

  handle('active-flight:get', [], () => repos.activeFlight.get());

  handle('active-flight:accept', [acceptRequest], (request) => {
    const flight = acceptFlightRequest(repos, request);
    inbox.onFlightAccepted();
    return flight;
  });

  handle('active-flight:accept-byo', [acceptByoInput], (input) => {
    const flight = acceptByoFlight(repos, input);
    inbox.onFlightAccepted();
    return flight;
  });

  handle('active-flight:start', [], () => {
    const flight = assertReadyToStart(repos, sim.getState(), sim.getLatestSnapshot());
    repos.activeFlight.setStatus('in_flight');
    return { ...flight, status: 'in_flight' as const };
  });

  handle('active-flight:set-simbrief-ofp', [flightPlanSchema, z.number().optional()], (plan, acceptedAt) => {
    const held = repos.activeFlight.getHeldLeg();
    if (acceptedAt !== undefined && acceptedAt !== held?.acceptedAt) {
      throw new Error('This plan was fetched for a flight that you no longer hold.');
    }
    const flight = repos.activeFlight.setSimBriefOfp(plan);
    reconcileActiveLegTimes(repos, flight.scheduledDepartureAt, flight.scheduledArrivalAt);
    inbox.onSimBriefFiled();
    return flight;
  });

  handle('active-flight:cancel', [], () => cancelActiveFlight(repos));

  handle('active-flight:restart', [], () =>
    restartActiveFlight(repos, sim.getState(), sim.getLatestSnapshot(), services.legStateHolders),
  );

  handle('active-flight:release', [], () => releaseActiveFlight(repos));

  handle('active-flight:complete', [], () => {
    const landedAt = assertReadyToComplete(repos, sim.getLatestSnapshot());
    const result = completeActiveFlight(repos, { landedAt }, services);
    raiseCompletionEvents(inbox, result);
    return result;
  });

  handle('flight-trail:get', [], () =>
    repos.activeFlight.getTrack().map(([, lat, lon]): [number, number] => [lat, lon]),
  );

  handle('active-flight:block-start', [], () => repos.activeFlight.getTrack()[0]?.[0] ?? null);
}
