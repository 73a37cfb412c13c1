/*
 * Judges how well a flight was flown and queues the company's reaction: a review of a rough
 * landing, a bonus for a streak, a remark on fuel burned against the plan. A very hard landing
 * also makes the news, which is a rule of its own and is delivered at once. Streaks are not stored
 * anywhere but counted again from the logbook each time, so the flight must be logged first.
 */
import type { Mailroom } from '#main/inbox/delivery/Mailroom.ts';
import { DEFAULT_LATE_WINDOW_MIN } from '#shared/balancing/flightRules.ts';
import {
  INBOX_GREASER_STREAK_MILESTONES,
  INBOX_ONTIME_STREAK_MILESTONES,
  INBOX_STREAK_BONUS,
} from '#shared/balancing/inbox/milestones.ts';
import {
  INBOX_FUEL_DEVIATION_PCT,
  INBOX_HARD_LANDING_NEWS_CRASH_FPM,
  INBOX_HARD_LANDING_NEWS_FPM,
} from '#shared/balancing/inbox/thresholds.ts';
import { contractKind } from '#shared/flights/contractKind.ts';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { aircraftNameOf, airlineNameOf } from '../lookups.ts';
import type { Logbook } from '../rule.ts';
import { landedRoughly, landedSoftly } from './touchdown.ts';

/**
 * Each row pairs a mail with its milestones and the test that a flight must pass to keep the
 * streak alive. The test arrivedOnTime can be named before its declaration because functions are
 * hoisted.
 */
const STREAKS = [
  { templateId: 'mail-greaser-recognition', milestones: INBOX_GREASER_STREAK_MILESTONES, keptBy: landedSoftly },
  { templateId: 'mail-on-time-streak', milestones: INBOX_ONTIME_STREAK_MILESTONES, keptBy: arrivedOnTime },
] as const;

export function maybeDeliverFlightQuality(mailroom: Mailroom, logbook: Logbook): void {
  reviewRoughArrival(mailroom, logbook.latest);
  commendStreaks(mailroom, logbook);
  noteFuelAgainstPlan(mailroom, logbook.latest);
}

function arrivedOnTime({ scheduledArrivalAt, actualArrivalAt }: FlightLogSummary): boolean {
  // The window includes its last minute, and an early arrival gives a negative difference and
  // passes. A flight without a schedule fails, and so breaks the streak.
  return scheduledArrivalAt !== null && actualArrivalAt - scheduledArrivalAt <= DEFAULT_LATE_WINDOW_MIN * MINUTE_MS;
}

function sectorOf({ id, departureIcao, arrivalIcao }: FlightLogSummary) {
  return { flightLogId: id, depIcao: departureIcao, arrIcao: arrivalIcao };
}

function reviewRoughArrival(mailroom: Mailroom, flight: FlightLogSummary): void {
  if (!landedRoughly(flight)) return;
  const { landingRateFpm, landingGForce } = flight;
  mailroom.enqueueOnce('mail-rough-flight-review', { ...sectorOf(flight), landingRateFpm, landingGForce });
}

function commendStreaks(mailroom: Mailroom, { latest, pilotId }: Logbook): void {
  for (const { templateId, milestones, keptBy } of STREAKS) {
    // One flight more than the last milestone shows that a streak has passed it.
    const flights = mailroom.repos.flightLog.latestForPilot(pilotId, Math.max(...milestones) + 1);
    // The flights run from the newest back, so the position of the first one that fails is the
    // length of the current streak. With five good flights after a late one, the late one is at
    // index 5.
    const brokenAt = flights.findIndex((flight) => !keptBy(flight));
    const streak = brokenAt === -1 ? flights.length : brokenAt;
    // Only the exact number is rewarded, so a streak between two milestones brings nothing.
    if (!milestones.includes(streak)) continue;
    mailroom.enqueueOnce(templateId, { flightLogId: latest.id, streak, bonus: INBOX_STREAK_BONUS[streak] ?? 0 });
  }
}

function noteFuelAgainstPlan(mailroom: Mailroom, flight: FlightLogSummary): void {
  const burnedKg = flight.fuelBurnedKg;
  if (!flight.hasSimBrief || burnedKg === null) return;
  // The summary only tells that there is a plan. The figures have to be read from the full entry.
  const plan = mailroom.repos.flightLog.getById(flight.id)?.simbrief;
  const plannedKg = (plan?.fuelTripKg ?? 0) + (plan?.fuelTaxiKg ?? 0);
  // Also keeps the division below from dividing by zero when the plan has no usable fuel figures.
  if (plannedKg <= 0) return;
  // Positive when more was burned than planned. With 900 kg against 1,000 this is -10, and the
  // sign is dropped only for the comparison with the limit.
  const deltaPct = ((burnedKg - plannedKg) / plannedKg) * 100;
  if (Math.abs(deltaPct) < INBOX_FUEL_DEVIATION_PCT) return;
  mailroom.enqueueOnce('mail-fuel-performance', { ...sectorOf(flight), burnedKg, plannedKg, deltaPct });
}

export function maybeDeliverHardLandingNews(mailroom: Mailroom, { latest }: Logbook): void {
  const { repos } = mailroom;
  // The rate is negative in a descent, so its size is compared. A flight without a recorded rate
  // counts as 0 and stays out of the news.
  const fpm = Math.abs(latest.landingRateFpm ?? 0);
  if (fpm < INBOX_HARD_LANDING_NEWS_FPM) return;
  const arrIcao = latest.arrivalIcao;
  const airport = repos.airports.findByIcao(arrIcao);
  mailroom.deliverOnce('news-hard-landing', {
    flightLogId: latest.id,
    aircraft: aircraftNameOf(repos, latest.aircraftCode),
    airline: airlineNameOf(repos, latest.airlineId),
    isCheckride: latest.contractId !== null && contractKind(latest.contractId) === 'checkride',
    airportName: airport?.name || arrIcao,
    airportCity: airport?.city || arrIcao,
    arrIcao,
    fpm,
    severity: fpm >= INBOX_HARD_LANDING_NEWS_CRASH_FPM ? 'crash' : 'heavy',
  });
}
