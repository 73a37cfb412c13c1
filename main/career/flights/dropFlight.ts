/*
 * Ends a flight without completing it, in one of two ways. A release takes only a flight in
 * briefing and puts its leg back to pending, while a cancellation takes one in any status, charges
 * the penalties and marks the leg cancelled. Both write inside a commit scope, clear the slot
 * after the other writes and then read the pilot again. With an empty slot both answer with the
 * unchanged pilot instead of failing.
 */
import { broadcast } from '#main/platform/broadcast.ts';
import { afterCommit, commitScope } from '#main/store/commitScope.ts';
import { recordMoneyChange } from '#main/store/ledger.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { cancellationPenalties, type FlightCancellation, type FlightRelease } from '#shared/flights/flightEndings.ts';
import { markActiveLegCancelled, markActiveLegPending } from '../airlines/legStates.ts';
import { requirePilot } from '../pilot/currentPilot.ts';

/** Hands back a flight still in briefing. It costs nothing and refunds nothing. */
export function releaseActiveFlight(repos: Repositories): FlightRelease {
  const flight = repos.activeFlight.get();
  if (!flight) return { pilot: requirePilot(repos), isAirline: false };
  // A started flight has to go through the cancellation, or its penalties could be avoided by
  // releasing it.
  if (flight.status !== 'briefing') {
    throw new Error(
      `Cannot release a flight that is ${flight.status}. Use cancel to drop a flight that has already started.`,
    );
  }
  const pilot = commitScope(() => {
    markActiveLegPending(repos, flight);
    repos.activeFlight.clear();
    return requirePilot(repos, 'No pilot after release');
  });
  // Held until the commit, so that a window which reads the slot on this message finds it empty.
  afterCommit(() => broadcast('active-flight:changed'));
  return { pilot, isAirline: flight.airlineId !== null };
}

/** Walks away from the flight, started or not. The penalty may take the balance below zero. */
export function cancelActiveFlight(repos: Repositories): FlightCancellation {
  const pilot = requirePilot(repos);
  const flight = repos.activeFlight.get();
  if (!flight) return { pilot, moneyPenalty: 0, reputationPenalty: 0, isAirline: false };

  const isAirline = flight.airlineId !== null;
  // Both penalties are positive amounts and are negated when booked: 500 goes into the ledger as
  // -500. A penalty of zero writes nothing.
  const { moneyPenalty, reputationPenalty } = cancellationPenalties(flight);
  return commitScope(() => {
    if (moneyPenalty > 0) {
      recordMoneyChange(repos, {
        amount: -moneyPenalty,
        category: 'cancel_penalty',
        description: `Cancelled ${flight.departureIcao} → ${flight.arrivalIcao} (${isAirline ? 'airline' : 'charter'})`,
      });
    }
    if (reputationPenalty > 0) repos.pilot.adjustReputation(-reputationPenalty);
    // The status is not looked at, so cancelling a checkride costs an attempt even while it is
    // still in briefing.
    if (flight.checkrideGroupKey !== null) repos.checkrides.burnAttempt(pilot.id, flight.checkrideGroupKey);
    markActiveLegCancelled(repos, flight);
    repos.activeFlight.clear();
    return { pilot: requirePilot(repos, 'No pilot after cancel'), moneyPenalty, reputationPenalty, isAirline };
  });
}
