/*
 * Closes the flight in the air. The leg is first read into one record, then settled, reported and
 * compared with the earlier career inside a single commit scope, and after that the result is
 * built and broadcast. The earlier totals are taken ahead of the settlement, because settling adds
 * a logbook entry and changes the pilot, and the milestones need both states. Waking the inbox for
 * the completed flight is a separate step that works from the returned result.
 */
import { trackAnalytics } from '#main/career/analyticsSink.ts';
import { lifetimeBlockMinutes, requirePilot } from '#main/career/pilot/currentPilot.ts';
import {
  recordCareerEvent,
  recordFlightHourMilestones,
  recordLevelUps,
  recordReputationGradeUp,
} from '#main/career/pilot/progression.ts';
import type { CareerInbox } from '#main/career/ports.ts';
import { broadcast } from '#main/platform/broadcast.ts';
import { maybeAutoBackup } from '#main/store/backups.ts';
import { getDatabase } from '#main/store/careerFile.ts';
import { commitScope } from '#main/store/commitScope.ts';
import { foldInLogs } from '#main/store/foldInLogs.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { distanceBand, flightCountBucket, scoreBand } from '#shared/analytics/bands.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { ArrivalFix } from '#shared/flights/arrival.ts';
import { contractKind } from '#shared/flights/contractKind.ts';
import type { FlightCompletionResult } from '#shared/flights/flightEndings.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { type FlownLeg, type LegTrackers, readFlownLeg } from './flownLeg.ts';
import { type Settlement, settleFlight } from './settleFlight.ts';

interface CompletionOptions {
  /** The completion watcher closed the leg, not the player. */
  auto?: boolean;
  /** Without one, the flight counts as having arrived at its destination. */
  landedAt?: ArrivalFix | null;
}

/**
 * The trackers supply the readings; the inbox is only passed on to the settlement, for the crew's
 * follow-up.
 */
export interface CompletionServices extends LegTrackers {
  inbox: CareerInbox;
}

/** The career as it stood before the flight. Both totals include experience from before the logbook. */
interface CareerBefore {
  pilot: Pilot;
  /**
   * A pilot who brings 200 prior flights stands at 200 here, so the first-flight event is not
   * recorded for them.
   */
  flights: number;
  /**
   * Kept in minutes; recordProgress divides by 60 when it looks for hour milestones.
   */
  blockMinutes: number;
}

/** Scores, pays and logs the flight in the air, and empties the slot. The caller tells the inbox afterwards. */
export function completeActiveFlight(
  repos: Repositories,
  options: CompletionOptions,
  services: CompletionServices,
): FlightCompletionResult {
  const flight = repos.activeFlight.get();
  if (!flight) throw new Error('No active flight to complete');
  // A flight still in briefing is refused, so nothing is paid for a leg that never started.
  if (flight.status !== 'in_flight') {
    throw new Error(`Cannot complete a flight that is ${flight.status}, expected in_flight`);
  }
  const pilot = requirePilot(repos);
  // Must be taken before the settlement inserts the logbook row. Counted afterwards, a pilot's
  // first flight would give 1 instead of 0 and the first-flight event would be missed.
  const before: CareerBefore = {
    pilot,
    flights: repos.flightLog.countForPilot(pilot.id) + pilot.priorFlights,
    blockMinutes: lifetimeBlockMinutes(repos, pilot),
  };
  // Reading comes before the settlement because the track and the landing are read from the active
  // flight's slot, which the settlement clears.
  const leg = readFlownLeg(repos, flight, options.landedAt ?? null, services);
  // The settlement opens its own scope inside this one. The outer scope ties the milestones to it,
  // so an error while recording them also leaves the scope that holds the payment.
  const settlement = commitScope(() => {
    const settled = settleFlight(repos, pilot, leg, services.inbox);
    reportCompletion(leg, before.flights);
    recordProgress(repos, leg, before, settled.pilot);
    return settled;
  });

  const result = resultOf(leg, settlement, options.auto === true);
  // Sent once the scope has returned, when the slot is empty and the result carries the pilot
  // after the flight.
  broadcast('active-flight:changed');
  broadcast('flight-completed', result);

  // Counted again rather than taken from the earlier total: this figure includes the row just
  // inserted and leaves out the prior flights.
  const backupPath = maybeAutoBackup(getDatabase(), repos.flightLog.countForPilot(pilot.id));
  if (backupPath) console.log(`[db] auto-backed up career to ${backupPath}`);
  return result;
}

/**
 * The checkride test comes first, since the airline test alone would file a checkride under
 * charter or schedule.
 */
function sourceOf(flight: ActiveFlight): string {
  if (contractKind(flight.contractId) === 'checkride') return 'checkride';
  return flight.airlineId === null ? 'charter' : 'schedule';
}

/**
 * An aircraft that was not found is reported as ga_piston. A flight without a schedule counts as
 * on time; with one, only a score of exactly 100 does, so 99 is reported as not on time.
 */
function reportCompletion({ flight, aircraft, readings, grade }: FlownLeg, flightsBefore: number): void {
  trackAnalytics({
    type: 'Flight.completed',
    dimensions: {
      source: sourceOf(flight),
      simbrief: flight.simbriefFetchedAt === null ? 'skipped' : 'used',
      aircraft: aircraft?.category ?? 'ga_piston',
      distance: distanceBand(flight.distanceNm),
      score: scoreBand(grade.total),
      onTime: readings.onTime === null || readings.onTime.score === 100,
      careerFlights: flightCountBucket(flightsBefore),
    },
  });
}

/**
 * Each of the three comparisons takes the state before and after the flight. With 590 minutes
 * before and a leg of 20, the hours passed on are 9.83 and 10.17, so a mark at 10 hours would fall
 * between them.
 */
function recordProgress(repos: Repositories, leg: FlownLeg, before: CareerBefore, after: Pilot): void {
  if (before.flights === 0) {
    const { departureIcao, arrivalIcao } = leg.flight;
    recordCareerEvent(repos, {
      type: 'first_flight',
      title: 'First flight logged',
      detail: `${departureIcao} → ${arrivalIcao}`,
      meta: { departureIcao, arrivalIcao },
    });
  }
  recordLevelUps(repos, before.pilot.level, after.level);
  recordReputationGradeUp(repos, before.pilot.reputation, after.reputation);
  recordFlightHourMilestones(repos, before.blockMinutes / 60, (before.blockMinutes + leg.blockMinutes) / 60);
}

/**
 * On a diversion the arrival stays the planned one and the diversion field names where the leg
 * ended. Without a touchdown there is no breakdown, so the score areas become an empty list;
 * without a schedule the three on-time fields are null.
 */
function resultOf(leg: FlownLeg, settlement: Settlement, autoCompleted: boolean): FlightCompletionResult {
  const { flight, readings, grade } = leg;
  return {
    ...settlement,
    payout: flight.payout,
    xpReward: flight.xpReward,
    isAirline: flight.airlineId !== null,
    autoCompleted,
    blockMinutes: leg.blockMinutes,
    distanceNm: flight.distanceNm,
    departureIcao: flight.departureIcao,
    arrivalIcao: flight.arrivalIcao,
    divertedToIcao: leg.divertedToIcao,
    scoreTotal: grade.total,
    landingRateFpm: readings.landingRateFpm,
    landingGForce: readings.landingGForce,
    onTimeDeltaMin: readings.onTime?.deltaMin ?? null,
    onTimeScore: readings.onTime?.score ?? null,
    onTimeLabel: readings.onTime?.label ?? null,
    scheduledDepartureAt: flight.scheduledDepartureAt,
    scheduledArrivalAt: flight.scheduledArrivalAt,
    actualDepartureAt: leg.actualDepartureAt,
    actualArrivalAt: leg.actualArrivalAt,
    fuelBurnedKg: leg.fuelBurnedKg,
    reputationDelta: grade.reputationDelta,
    overspeedSec: Math.round(readings.warnings.overspeedSec),
    stallSec: Math.round(readings.warnings.stallSec),
    scoreAreas: grade.breakdown?.areas ?? [],
  };
}

/** Wakes the inbox for a completed flight, and then for the rating that it earned, and secures what they brought. */
export function raiseCompletionEvents(inbox: Pick<CareerInbox, 'onGameEvent'>, result: FlightCompletionResult): void {
  inbox.onGameEvent('flightCompleted');
  // The verdict is null on an ordinary flight, so that flight and a failed checkride both raise
  // the first event only.
  if (result.checkride?.passed) inbox.onGameEvent('licenseEarned');
  foldInLogs();
}
