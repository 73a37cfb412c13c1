import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { reconcileActiveLegTimes } from '../airlines/legStates.ts';
import type {
  CareerInbox,
  FoqaReadings,
  FuelReadings,
  LegBuffer,
  OperationsCentre,
  PowerSave,
  RestartableLegState,
  SimLink,
  WarningReadings,
} from '../ports.ts';
import { acceptByoFlight } from './acceptByoFlight.ts';
import { acceptFlightRequest } from './acceptFlight.ts';
import { completeActiveFlight, raiseCompletionEvents } from './completion/completeFlight.ts';
import { cancelActiveFlight, releaseActiveFlight } from './dropFlight.ts';
import { assertReadyToComplete, assertReadyToStart } from './flightGates.ts';
import { flightPlanSchema } from './flightPlanSchema.ts';
import { restartActiveFlight } from './restartFlight.ts';

export interface ActiveFlightServices {
  sim: SimLink;
  trackRecorder: LegBuffer;
  landingDetector: LegBuffer;
  fuelTracker: FuelReadings;
  warningTracker: WarningReadings;
  foqaTracker: FoqaReadings;
  powerSave: PowerSave;
  occ: OperationsCentre;
  inbox: CareerInbox;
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
  const { sim, powerSave, occ, inbox } = services;

  /** Tells the services around the flight that the slot has changed, and passes the channel's answer on. */
  function announced<T>(answer: T, tellInbox?: () => void): T {
    powerSave.sync();
    tellInbox?.();
    occ.refreshQuietly();
    return answer;
  }

  handle('active-flight:get', [], () => repos.activeFlight.get());

  handle('active-flight:accept', [acceptRequest], (request) =>
    announced(acceptFlightRequest(repos, request), () => inbox.onFlightAccepted()),
  );

  handle('active-flight:accept-byo', [acceptByoInput], (input) =>
    announced(acceptByoFlight(repos, input), () => inbox.onFlightAccepted()),
  );

  handle('active-flight:start', [], () => {
    const flight = assertReadyToStart(repos, sim.getState(), sim.getLatestSnapshot());
    repos.activeFlight.setStatus('in_flight');
    return announced({ ...flight, status: 'in_flight' as const });
  });

  handle('active-flight:set-simbrief-ofp', [flightPlanSchema, z.number().optional()], (plan, acceptedAt) => {
    const held = repos.activeFlight.getHeldLeg();
    if (acceptedAt !== undefined && acceptedAt !== held?.acceptedAt) {
      throw new Error('This plan was fetched for a flight that you no longer hold.');
    }
    const flight = repos.activeFlight.setSimBriefOfp(plan);
    reconcileActiveLegTimes(repos, flight.scheduledDepartureAt, flight.scheduledArrivalAt);
    inbox.onSimBriefFiled();
    occ.refreshQuietly();
    return flight;
  });

  handle('active-flight:cancel', [], () => announced(cancelActiveFlight(repos)));

  handle('active-flight:restart', [], () =>
    announced(restartActiveFlight(repos, sim.getState(), sim.getLatestSnapshot(), services.legStateHolders)),
  );

  handle('active-flight:release', [], () => announced(releaseActiveFlight(repos)));

  handle('active-flight:complete', [], () => {
    const landedAt = assertReadyToComplete(repos, sim.getLatestSnapshot());
    const result = completeActiveFlight(repos, { landedAt }, services);
    return announced(result, () => raiseCompletionEvents(inbox, result));
  });

  handle('flight-trail:get', [], () =>
    repos.activeFlight.getTrack().map(([, lat, lon]): [number, number] => [lat, lon]),
  );

  handle('active-flight:block-start', [], () => repos.activeFlight.getTrack()[0]?.[0] ?? null);
}
