/*
 * Applies the results of a flown leg to the career inside one commit scope. Pay, hours and
 * location come first, then the logbook row, then the steps that need the row's id, and the slot
 * is cleared near the end. The pilot passed in is the one from before the flight and serves the
 * logbook and the airline check, while the answer carries a pilot read again after the writes.
 * Posting onward jobs is the one step whose failure is caught.
 */
import { markActiveLegCompleteFromFlightLog } from '#main/career/airlines/legStates.ts';
import { addOnwardCharterContracts } from '#main/career/boards/charterBoard.ts';
import { crewAfterFlight } from '#main/career/crew/crewAfterFlight.ts';
import { requirePilot } from '#main/career/pilot/currentPilot.ts';
import type { CareerInbox } from '#main/career/ports.ts';
import { resolveCheckride } from '#main/career/ratings/resolveCheckride.ts';
import { commitScope } from '#main/store/commitScope.ts';
import { recordMoneyChange } from '#main/store/ledger.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import type { CheckrideVerdict } from '#shared/ratings/checkrideVerdict.ts';
import type { FlownLeg } from './flownLeg.ts';
import { logbookEntryFor } from './logbookEntry.ts';

export interface Settlement {
  /** The pilot after the flight. */
  pilot: Pilot;
  flightLogId: number;
  /**
   * Null when the flight was not a checkride.
   */
  checkride: CheckrideVerdict | null;
}

/** Writes everything that a flown leg changes, all or nothing. */
export function settleFlight(repos: Repositories, pilot: Pilot, leg: FlownLeg, inbox: CareerInbox): Settlement {
  const { flight, roster, grade } = leg;
  // Without a roster the crew is empty, so the crew's follow-up is skipped and no passengers are
  // added.
  const crew = roster ? [...roster.crew.flightCrew, ...roster.crew.cabinCrew] : [];
  return commitScope(() => {
    payPilot(repos, leg);
    logHoursAndMove(repos, pilot, leg);
    // Members without an id are dropped, because an empty array flattens to nothing: ids 7, null
    // and 9 become 7 and 9. The follow-up further down gets the full crew, with or without ids.
    repos.crew.recordLegFlown(
      crew.flatMap(({ id }) => id ?? []),
      leg.actualArrivalAt,
    );
    repos.pilot.addPaxCarried(roster?.pax.total ?? 0);
    if (grade.reputationDelta !== 0) repos.pilot.adjustReputation(grade.reputationDelta);

    // Inserted ahead of the leg state and the crew's follow-up, since both refer to the row by its
    // id.
    const flightLogId = repos.flightLog.insert(logbookEntryFor(repos, pilot, leg));
    markActiveLegCompleteFromFlightLog(repos, { airlineId: flight.airlineId, id: flightLogId });
    if (crew.length > 0) {
      crewAfterFlight(repos, inbox, crew, {
        flightLogId,
        landingRateFpm: leg.readings.landingRateFpm,
        depIcao: flight.departureIcao,
        arrIcao: leg.landedAtIcao,
      });
    }
    const checkride = examine(repos, leg);
    if (flight.airlineId === null) postOnwardJobs(repos, leg);
    repos.activeFlight.clear();
    // Read after the writes, so that the caller can compare the new level and reputation with the
    // old ones.
    return { pilot: requirePilot(repos, 'No pilot after complete'), flightLogId, checkride };
  });
}

/** Pay and XP are the contract's, whatever the score, the delay or the diversion. */
function payPilot(repos: Repositories, { flight, divertedToIcao }: FlownLeg): void {
  // The ledger line names the planned arrival and adds the diversion in brackets, which explains
  // full pay for a leg that ended elsewhere.
  const diversion = divertedToIcao ? ` (diverted to ${divertedToIcao})` : '';
  const kind = flight.airlineId === null ? 'charter' : 'airline';
  recordMoneyChange(repos, {
    amount: flight.payout,
    category: 'flight_payout',
    description: `Completed ${flight.departureIcao} → ${flight.arrivalIcao}${diversion} (${kind})`,
  });
  repos.pilot.adjustXp(flight.xpReward);
}

function logHoursAndMove(repos: Repositories, pilot: Pilot, { flight, landedAtIcao, blockMinutes }: FlownLeg): void {
  // A fraction, not whole hours: 90 minutes adds 1.5.
  const blockHours = blockMinutes / 60;
  repos.pilot.setCurrentLocation(landedAtIcao);
  // Hours count only for the airline that the pilot is with now. The null test is needed because a
  // charter and a pilot without an airline both have null there and would otherwise match.
  if (flight.airlineId !== null && flight.airlineId === pilot.currentAirlineId) {
    repos.pilot.addAirlineFlightHours(blockHours);
  }
  // An owned aircraft goes where the leg ended, so after a diversion it stands at the same field
  // as the pilot.
  if (flight.ownedAircraftId !== null) {
    repos.pilotAircraft.addHours(flight.ownedAircraftId, blockHours);
    repos.pilotAircraft.updateLocation(flight.ownedAircraftId, landedAtIcao);
  }
}

/**
 * The examiner gets the planned arrival together with the last recorded position, not the field
 * where the leg was closed. An empty track gives a null position.
 */
function examine(repos: Repositories, { flight, track, readings, grade }: FlownLeg): CheckrideVerdict | null {
  if (flight.checkrideGroupKey === null) return null;
  const lastPoint = track.at(-1);
  return resolveCheckride(repos, {
    groupKey: flight.checkrideGroupKey,
    aircraftCode: flight.aircraftCode,
    arrivalIcao: flight.arrivalIcao,
    lastPosition: lastPoint ? { lat: lastPoint.lat, lon: lastPoint.lon } : null,
    landingRateFpm: readings.landingRateFpm,
    landingGForce: readings.landingGForce,
    overspeedSec: readings.warnings.overspeedSec,
    stallSec: readings.warnings.stallSec,
    foqa: readings.foqa,
    onTimeScore: readings.onTime?.score ?? null,
    onTimeDeltaMin: readings.onTime?.deltaMin ?? null,
    apuRestricted: flight.apuRestricted,
    flapsRestricted: flight.flapsRestricted,
    scoreTotal: grade.total,
  });
}

/** Onward jobs are a courtesy: failing to post them must not cost the pilot the flight. */
function postOnwardJobs(repos: Repositories, { flight, landedAtIcao }: FlownLeg): void {
  // The catch sits outside the inner scope, so an error ends that scope as a failure before it is
  // swallowed here. Caught inside, the scope would end normally with perhaps only some of the jobs
  // posted. Either way the settlement goes on to clear the slot.
  try {
    const posted = commitScope(() => addOnwardCharterContracts(repos, landedAtIcao, flight.aircraftCode));
    if (posted > 0) console.log(`[charter] posted ${posted} onward legs out of ${landedAtIcao}`);
  } catch (error) {
    console.error('[charter] failed to post onward legs:', error);
  }
}
