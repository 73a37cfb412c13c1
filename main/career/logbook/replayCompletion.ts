/*
 * Rebuilds a `flight-completed` message from the newest logbook entry and broadcasts it, answering
 * whether there was one to show.
 */
import { broadcast } from '#main/platform/broadcast.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { buildExportRow } from './exportRow.ts';

/** Shows the newest flight's debrief again, for working on that screen. It grants and writes nothing. */
export function replayCompletion(repos: Repositories): boolean {
  const pilot = repos.pilot.get();
  // Without flights the list is empty and `[0]` is undefined; `&&` carries a missing pilot or
  // flight down to the single check below.
  const newest = pilot && repos.flightLog.latestForPilot(pilot.id, 1)[0];
  const entry = newest && repos.flightLog.getById(newest.id);
  if (!pilot || !entry) return false;

  // Rewards are sent as 0, and the on-time figures and checkride as null, whatever the original
  // flight had. An unknown airport gives a distance of 0, and an entry without a score breakdown
  // gives an empty list of areas.
  broadcast('flight-completed', {
    pilot,
    payout: entry.payout,
    xpReward: 0,
    isAirline: entry.airlineId !== null,
    autoCompleted: false,
    flightLogId: entry.id,
    blockMinutes: entry.blockMinutes,
    distanceNm: buildExportRow(entry, repos).distanceNm ?? 0,
    departureIcao: entry.departureIcao,
    arrivalIcao: entry.arrivalIcao,
    divertedToIcao: entry.divertedToIcao,
    scoreTotal: entry.scoreTotal,
    landingRateFpm: entry.landingRateFpm,
    landingGForce: entry.landingGForce,
    onTimeDeltaMin: null,
    onTimeScore: null,
    onTimeLabel: null,
    scheduledDepartureAt: entry.scheduledDepartureAt,
    scheduledArrivalAt: entry.scheduledArrivalAt,
    actualDepartureAt: entry.actualDepartureAt,
    actualArrivalAt: entry.actualArrivalAt,
    fuelBurnedKg: entry.fuelBurnedKg,
    reputationDelta: 0,
    overspeedSec: 0,
    stallSec: 0,
    scoreAreas: entry.scoreBreakdown?.areas ?? [],
    checkride: null,
  });
  return true;
}
