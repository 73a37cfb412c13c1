/*
 * Reports on a flight once it is in the logbook: a debrief with its highlights, a career
 * milestone, and the settlement note of a charter. All three start from the latest entry or the
 * pilot it belongs to, and the highlights come from comparing that entry with the rest of the log.
 * The flight therefore has to be logged before any of this runs. The debrief and the charter note
 * are delivered directly, while the milestone is queued with its bonus.
 */
import type { Mailroom } from '#main/inbox/delivery/Mailroom.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import { ordinal } from '#main/inbox/templates/text.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { INBOX_MILESTONE_FLIGHTS, milestoneBonus } from '#shared/balancing/inbox/milestones.ts';
import { contractKind } from '#shared/flights/contractKind.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { round } from '#shared/math/rounding.ts';
import { cityOf } from '../lookups.ts';
import type { Logbook } from '../rule.ts';

export function maybeDeliverFlightDebrief(mailroom: Mailroom, logbook: Logbook): void {
  mailroom.deliverOnce('mail-flight-debrief', debriefMeta(mailroom.repos, logbook));
}

export function debriefMeta(repos: Repositories, logbook: Logbook): MetaOf<'mail-flight-debrief'> {
  const { latest } = logbook;
  // The arrival difference is positive when late and negative when early, in minutes, and null
  // when the flight had no schedule.
  return {
    flightLogId: latest.id,
    depIcao: latest.departureIcao,
    arrIcao: latest.arrivalIcao,
    divertedToIcao: latest.divertedToIcao,
    aircraftCode: latest.aircraftCode,
    scoreTotal: latest.scoreTotal,
    landingRateFpm: latest.landingRateFpm,
    landingGForce: latest.landingGForce,
    onTimeDeltaMin:
      latest.scheduledArrivalAt === null
        ? null
        : round((latest.actualArrivalAt - latest.scheduledArrivalAt) / MINUTE_MS),
    blockMinutes: latest.blockMinutes,
    fuelBurnedKg: latest.fuelBurnedKg,
    callouts: computeFlightCallouts(repos, logbook),
  };
}

function computeFlightCallouts(repos: Repositories, { latest, pilotId }: Logbook): string[] {
  const { flightLog } = repos;
  const callouts: string[] = [];

  // After a diversion the place that counts is where the aircraft came down, not where it was
  // bound.
  const place = latest.divertedToIcao ?? latest.arrivalIcao;
  if (flightLog.isOnlyLandingThere(pilotId, latest)) {
    const city = cityOf(repos, place);
    callouts.push(`First time landing at ${city ? `${city} (${place})` : place}.`);
  }
  const onType = flightLog.countOnType(pilotId, latest.aircraftCode);
  // Only an exact hit counts, so the remark appears on the flight that reaches the number and not
  // on those after it.
  if (INBOX_MILESTONE_FLIGHTS.includes(onType)) {
    callouts.push(`Your ${ordinal(onType)} flight in the ${latest.aircraftCode}.`);
  }
  const longestBefore = flightLog.longestOtherBlockMinutes(pilotId, latest.id);
  // Null means there is no other flight to compare with, so a first flight claims no record.
  // Equalling the old record is not enough either.
  if (longestBefore !== null && longestBefore < latest.blockMinutes) {
    callouts.push('Longest flight of your career so far.');
  }
  return callouts;
}

export function maybeDeliverMilestone(mailroom: Mailroom, { pilotId }: Logbook): void {
  // The count includes the flight just logged: the tenth flight yields 10, not 9.
  const milestone = mailroom.repos.flightLog.countForPilot(pilotId);
  if (!INBOX_MILESTONE_FLIGHTS.includes(milestone)) return;
  mailroom.enqueueOnce('mail-milestone', { milestone, bonus: milestoneBonus(milestone) });
}

export function maybeDeliverCharterComplete(mailroom: Mailroom, { latest }: Logbook): void {
  const { id, airlineId, contractId, departureIcao: dep, arrivalIcao: arr, payout } = latest;
  // A null airline covers check rides as well as charters, so the kind is read from the contract
  // id. The id is tested first because an entry may lack one.
  if (airlineId !== null || !contractId || contractKind(contractId) === 'checkride') return;
  mailroom.deliverOnce('mail-charter-complete', { flightLogId: id, dep, arr, payout });
}
