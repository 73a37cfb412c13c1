/*
 * Guards the start and the closing of a leg by hand. Each check reads the active flight, then the
 * simulator's snapshot, then the distance to the airports concerned, and throws an error worded
 * for the player at the first thing that is wrong. On success the caller gets what it goes on
 * with: the flight to start, or the field where the leg ended. Nothing is written.
 */
import type { Repositories } from '#main/store/repositories.ts';
import {
  END_FLIGHT_GS_KTS,
  END_FLIGHT_PROXIMITY_NM,
  START_FLIGHT_PROXIMITY_NM,
} from '#shared/balancing/flightRules.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { type ArrivalFix, type FieldPoint, resolveArrival, usableAlternateIcao } from '#shared/flights/arrival.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import type { SimState } from '#shared/sim/simState.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

// Where the aircraft must stand before the player may start or close a leg by hand.

export function pointFor(repos: Repositories, icao: string | null): FieldPoint | null {
  // No code and an unknown airport both give null, so callers have a single case to handle.
  return icao ? repos.airports.findByIcao(icao) : null;
}

/** Answers the flight that may start. */
export function assertReadyToStart(
  repos: Repositories,
  simState: SimState,
  snapshot: SimSnapshot | null,
): ActiveFlight {
  const flight = repos.activeFlight.get();
  if (!flight) throw new Error('No flight on the board to start.');
  if (flight.status !== 'briefing') throw new Error(`This flight is already ${flight.status.replace('_', ' ')}.`);
  // The link is tested as well as the snapshot, so a position left over from a lost connection
  // does not count as live.
  if (simState.status !== 'connected' || !snapshot) {
    throw new Error('Connect your sim first: Start Flight needs live telemetry.');
  }
  const departure = pointFor(repos, flight.departureIcao);
  // Without the departure's coordinates there is nothing to measure, so the start is allowed.
  if (!departure) return flight;
  const distanceNm = wholeNmBetween(snapshot, departure);
  // The distance is in whole miles, and one equal to the limit still passes.
  if (distanceNm > START_FLIGHT_PROXIMITY_NM) {
    throw new Error(`The aircraft is ${distanceNm} NM from ${departure.icao}. Reposition to the departure gate first.`);
  }
  return flight;
}

/**
 * Leaves the check that the flight is in the air to completeActiveFlight.
 */
export function assertReadyToComplete(repos: Repositories, snapshot: SimSnapshot | null): ArrivalFix {
  const flight = repos.activeFlight.get();
  if (!flight) throw new Error('No active flight to complete');
  if (!snapshot) {
    throw new Error(
      'No live position from the simulator, so the arrival cannot be confirmed. Reconnect and try again.',
    );
  }
  // A speed equal to the limit is already refused.
  if (snapshot.groundSpeedKts >= END_FLIGHT_GS_KTS) {
    throw new Error(`Still moving at ${Math.round(snapshot.groundSpeedKts)} kt. Bring the aircraft to a stop first.`);
  }
  const destination = pointFor(repos, flight.arrivalIcao);
  // An unknown destination cannot be measured against, so the leg counts as having arrived there.
  if (!destination) return { icao: flight.arrivalIcao, diverted: false, distanceNm: 0 };

  const alternate = pointFor(repos, usableAlternateIcao(flight));
  const fix = resolveArrival(snapshot, destination, alternate, END_FLIGHT_PROXIMITY_NM);
  // A null code means that neither field was near enough. The error then names the alternate only
  // when it is known.
  if (fix.icao !== null) return fix;
  const fields = alternate ? `${destination.icao} or ${alternate.icao}` : destination.icao;
  throw new Error(`${fix.distanceNm} NM from ${destination.icao}. A leg can only be closed at ${fields}.`);
}
