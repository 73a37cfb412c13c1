/*
 * Moves a pilot into, out of and between airlines, and relocates the base within one. Joining and
 * resigning each make their writes inside one commitScope, so money, reputation, history, schedule
 * and pilot record change as a group. Both ways of leaving run dropDuties first and closeStint
 * last, with the exit charge between them. The pilot object read at the start serves as a
 * snapshot: employer and hours are taken from it even after the repositories have been written to.
 */
import { commitScope } from '#main/store/commitScope.ts';
import { recordMoneyChange } from '#main/store/ledger.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { holdsFleetRating } from '#shared/airlines/fleetRatings.ts';
import { computeResignCost } from '#shared/airlines/resignCost.ts';
import { flightCountBucket } from '#shared/analytics/bands.ts';
import { resignReputationHit } from '#shared/balancing/penalties.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { trackAnalytics } from '../analyticsSink.ts';
import { cancelActiveFlight } from '../flights/dropFlight.ts';
import { indexAircraft } from '../indexAircraft.ts';
import { requirePilot } from '../pilot/currentPilot.ts';
import { recordCareerEvent } from '../pilot/progression.ts';
import { assertEligible } from './application.ts';
import { regenerateScheduleForCurrentAirline } from './buildSchedule.ts';

/** Signs the pilot with an airline, leaving the present one first. Without a base, the first hub is taken. */
export function applyToAirline(airlineId: number, baseIcao: string | null, repos: Repositories): Pilot {
  // Eligibility and base are settled before the scope opens, so a refused application or a bad
  // base throws before the old job is touched.
  const { pilot, airline } = assertEligible(repos, airlineId);
  const base = chooseBase(repos, airline, baseIcao);
  // One timestamp closes the old stint, opens the new one and dates both career events, so the
  // history shows neither gap nor overlap between two airlines.
  const joinedAt = Date.now();

  const signed = commitScope(() => {
    // Both branches leave the schedule empty, since leaveForRival clears it through dropDuties.
    if (pilot.currentAirlineId === null) repos.airlineSchedule.clear();
    else leaveForRival(repos, pilot, pilot.currentAirlineId, joinedAt);

    // This has to follow leaveForRival: closeOpenStint is told the pilot but not the airline, so
    // the old stint must be closed before a new one is opened.
    repos.airlineHistory.insert(pilot.id, airline.id, joinedAt);
    repos.pilot.signWithAirline(airline.id, base);
    recordCareerEvent(repos, {
      type: 'airline_signed',
      title: `Signed with ${airline.name}`,
      detail: base ? `Based ${base}` : airline.icao,
      occurredAt: joinedAt,
      meta: { airlineId: airline.id },
    });
    // With no base the pilot stays at the present location.
    if (base) repos.pilot.setCurrentLocation(base);
    // A recruit who can fly nothing in the fleet gets a roster only after the sponsored check ride.
    const fleetCodes = airline.fleet.map(({ aircraftCode }) => aircraftCode);
    // The roster call receives only the repositories, so the new airline must already be stored on
    // the pilot by now.
    if (holdsFleetRating(pilot, fleetCodes, indexAircraft(repos))) regenerateScheduleForCurrentAirline(repos);
    return requirePilot(repos, 'Failed to update pilot after signing');
  });
  trackAnalytics({
    type: 'Airline.signed',
    dimensions: { careerFlights: flightCountBucket(repos.flightLog.countForPilot(pilot.id)) },
  });
  return signed;
}

function chooseBase(repos: Repositories, { name, hubIcaos }: Airline, wanted: string | null): string | null {
  // Null and an empty string both mean no wish. An airline without hubs then gives null, and the
  // signing goes ahead with no base.
  if (!wanted) return hubIcaos[0] ?? null;
  // The hub rule applies only to an airline that lists hubs; without any, every airport known to
  // the repository will do.
  if (hubIcaos.length > 0 && !hubIcaos.includes(wanted)) throw new Error(`${wanted} is not a hub of ${name}`);
  if (!repos.airports.findByIcao(wanted)) throw new Error('Unknown airport');
  return wanted;
}

/**
 * The pilot's employer is not cleared here, because the caller overwrites it with signWithAirline
 * straight afterwards.
 */
function leaveForRival(repos: Repositories, pilot: Pilot, airlineId: number, at: number): void {
  const previous = repos.airlines.findById(airlineId);
  // An airline that can no longer be found costs nothing and gets no career event, but its duties
  // and stint are still closed.
  const exitCost = previous ? computeResignCost(pilot, previous, indexAircraft(repos)).total : 0;
  dropDuties(repos, airlineId);
  if (previous && exitCost > 0) {
    recordMoneyChange(repos, {
      amount: -exitCost,
      category: 'resign_penalty',
      description: `Switched airlines, severance + training bond to ${previous.name}`,
    });
  }
  closeStint(repos, pilot, at);
  if (previous) {
    recordCareerEvent(repos, {
      type: 'airline_resigned',
      title: `Left ${previous.name}`,
      detail: previous.icao,
      occurredAt: at,
      meta: { airlineId },
    });
  }
}

export function resignFromAirline(repos: Repositories): Pilot {
  const pilot = requirePilot(repos);
  const airlineId = pilot.currentAirlineId;
  if (airlineId === null) throw new Error('You are not currently employed by an airline');
  const airline = repos.airlines.findById(airlineId);
  const name = airline?.name ?? 'previous employer';
  // The cost is fixed before the scope, so the cancellation penalties in dropDuties cannot alter
  // what is charged for resigning.
  const cost = computeResignCost(pilot, airline, indexAircraft(repos));

  return commitScope(() => {
    dropDuties(repos, airlineId);
    recordMoneyChange(repos, {
      // Subtracted rather than negated: a free resignation must not be reported as −0.
      amount: 0 - cost.total,
      category: 'resign_penalty',
      description: `Resigned from ${name}${cost.bond > 0 ? ', severance + unamortized training bond' : ''}`,
    });
    closeStint(repos, pilot, Date.now());
    repos.pilot.clearAirline();
    recordCareerEvent(repos, {
      type: 'airline_resigned',
      title: `Left ${name}`,
      detail: airline?.icao ?? '',
      meta: { airlineId },
    });
    return requirePilot(repos, 'Failed to update pilot after resigning');
  });
}

/** A flight held for the airline is cancelled, with the usual penalties. */
function dropDuties(repos: Repositories, airlineId: number): void {
  // Without an active flight the comparison is against undefined and fails, so nothing is
  // cancelled. A flight held for anyone else is left alone too.
  if (repos.activeFlight.get()?.airlineId === airlineId) cancelActiveFlight(repos);
  repos.airlineSchedule.clear();
}

/** Leaving early is remembered: the shorter the service, the greater the loss of reputation. */
function closeStint(repos: Repositories, pilot: Pilot, at: number): void {
  // The hours come from the caller's snapshot, so they are still those of the airline being left,
  // whatever has been written since.
  const reputationHit = resignReputationHit(pilot.airlineFlightHours);
  if (reputationHit > 0) repos.pilot.adjustReputation(-reputationHit);
  repos.airlineHistory.closeOpenStint(pilot.id, at, pilot.airlineFlightHours);
}

/** The move is free, and the new base need not be a hub. */
export function changeAirlineBase(repos: Repositories, icao: string): void {
  const airport = repos.airports.findByIcao(icao);
  if (!airport) throw new Error('Unknown airport');
  const pilot = repos.pilot.get();
  if (!pilot || pilot.currentAirlineId === null) throw new Error('Not employed by an airline');
  // Choosing the present base again ends quietly, without a second career event.
  if (pilot.airlineBaseIcao === icao) return;
  // Only the stored base and the career log change here. The roster and the pilot's current
  // location are not touched.
  commitScope(() => {
    repos.pilot.setAirlineBase(icao);
    recordCareerEvent(repos, {
      type: 'base_changed',
      title: `Relocated to ${icao}`,
      detail: airport.city,
      meta: { icao },
    });
  });
}
