/*
 * Judges a pilot's record in two ways: against the employer's marks after recent flights, and over
 * the finished calendar month for an award. The first moves from warning to dismissal, with the
 * delivered warning as the only memory between the two stages. Both need a minimum number of
 * flights before an average counts.
 */
import type { Mailroom } from '#main/inbox/delivery/Mailroom.ts';
import { monthKey, previousMonthKey } from '#main/inbox/templates/text.ts';
import { INBOX_EOM_BONUS, INBOX_EOM_MIN_FLIGHTS, INBOX_EOM_MIN_SCORE } from '#shared/balancing/inbox/social.ts';
import {
  INBOX_PERF_MIN_FLIGHTS,
  INBOX_PERF_TERMINATE_AVG,
  INBOX_PERF_TERMINATE_REPUTATION,
  INBOX_PERF_WARN_AVG,
  INBOX_PERF_WARN_REPUTATION,
  INBOX_PERF_WINDOW,
} from '#shared/balancing/inbox/thresholds.ts';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { sumOf } from '#shared/math/sum.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { airlineNameOf } from '../lookups.ts';

/**
 * Needs at least one flight, as an empty list would give NaN. Both callers check the number of
 * flights first.
 */
function averageScore(flights: readonly FlightLogSummary[]): number {
  return sumOf(flights, ({ scoreTotal }) => scoreTotal) / flights.length;
}

/** One warning for an employment, and no dismissal before that warning has landed. */
export function maybeDeliverPerformance(mailroom: Mailroom, pilot: Pilot): void {
  const { currentAirlineId: airlineId, airlineJoinedAt: joinedAt, reputation } = pilot;
  if (airlineId === null || joinedAt === null) return;
  const forEmployer = mailroom.repos.flightLog.latestForAirline(
    pilot.id,
    airlineId,
    Math.max(INBOX_PERF_MIN_FLIGHTS, INBOX_PERF_WINDOW),
  );
  if (forEmployer.length < INBOX_PERF_MIN_FLIGHTS) return;

  // The fetch above takes the larger of minimum and window, so the minimum can be met even if the
  // window is smaller; the average then uses the window alone.
  const avg = averageScore(forEmployer.slice(0, INBOX_PERF_WINDOW));
  // Poor flying is named before poor standing when both apply. A value exactly on a mark is still
  // good enough.
  const groundsFor = (scoreMark: number, reputationMark: number) => {
    if (avg < scoreMark) return 'flying';
    return reputation < reputationMark ? 'standing' : null;
  };
  const airlineName = airlineNameOf(mailroom.repos, airlineId);
  // Matching on the joining date keeps a warning from an earlier employment from counting in this
  // one.
  if (mailroom.wasDelivered('mail-performance-warning', { joinedAt })) {
    const reason = groundsFor(INBOX_PERF_TERMINATE_AVG, INBOX_PERF_TERMINATE_REPUTATION);
    if (reason) mailroom.deliverWithMeta('mail-termination', { airlineId, airlineName, reason });
    return;
  }
  const reason = groundsFor(INBOX_PERF_WARN_AVG, INBOX_PERF_WARN_REPUTATION);
  if (reason) mailroom.enqueueOnce('mail-performance-warning', { joinedAt, airlineName, avg: Math.round(avg), reason });
}

export function maybeDeliverEmployeeOfMonth(mailroom: Mailroom, pilot: Pilot): void {
  const month = previousMonthKey(mailroom.now);
  // An employer gives no award for a month in which the pilot was not on its books yet.
  if (pilot.airlineJoinedAt !== null && monthKey(pilot.airlineJoinedAt) > month) return;
  // The start date only sets the lower end; the filter drops flights that arrived after the month
  // was over.
  const flights = mailroom.repos.flightLog
    .listForPilotSince(pilot.id, Date.parse(`${month}-01`))
    .filter(({ actualArrivalAt }) => monthKey(actualArrivalAt) === month);
  if (flights.length < INBOX_EOM_MIN_FLIGHTS) return;
  const avg = averageScore(flights);
  if (avg < INBOX_EOM_MIN_SCORE) return;
  mailroom.enqueueOnce('mail-eom', {
    month,
    airlineName: airlineNameOf(mailroom.repos, pilot.currentAirlineId),
    flights: flights.length,
    avg: Math.round(avg),
    bonus: INBOX_EOM_BONUS,
  });
}
