/*
 * Turns lapses recorded in a flight's score into strikes and writes to the pilot about the worst
 * of them. Each run loads the stored strikes, works out a new level for every kind of violation,
 * saves the result and then queues at most one letter. Low levels bring a warning and higher ones
 * a fine. The id of the last counted flight is stored with the strikes, so the two must be saved
 * together.
 */
import { z } from 'zod';
import type { Mailroom } from '#main/inbox/delivery/Mailroom.ts';
import { readStoredSetting } from '#main/inbox/delivery/storedSetting.ts';
import type { Repositories } from '#main/store/repositories.ts';
import {
  INBOX_FOQA_FINE_BASE,
  INBOX_FOQA_FINE_LEVEL,
  INBOX_FOQA_FINE_MAX,
} from '#shared/balancing/inbox/thresholds.ts';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { airlineNameOf } from '../lookups.ts';
import type { Logbook } from '../rule.ts';
import { FOQA_VIOLATIONS, type FoqaViolation } from './foqaViolations.ts';

const strikeStateSchema = z.object({ lastFlightLogId: z.number(), strikes: z.record(z.string(), z.number()) });

type FoqaStrikeState = z.infer<typeof strikeStateSchema>;

interface Reading {
  violation: FoqaViolation;
  seconds: number;
  offended: boolean;
  /** The strike level after this flight. */
  level: number;
}

/** Each airline flight adds a strike for every kind of violation it shows, and takes one off every other kind. */
export function maybeDeliverFoqaEscalation(mailroom: Mailroom, { latest }: Logbook): void {
  const { repos } = mailroom;
  if (latest.airlineId === null) return;
  const state = loadFoqaState(repos);
  // The rule may run again for the same flight; counting it twice would raise or wear down every
  // level once too often.
  if (state.lastFlightLogId === latest.id) return;

  const extras = repos.flightLog.getById(latest.id)?.scoreBreakdown?.extras;
  const readings = FOQA_VIOLATIONS.map((violation): Reading => {
    const seconds = Math.round(extras?.[violation.key] ?? 0);
    const offended = seconds >= violation.thresholdSec;
    // Held at zero, so a run of clean flights builds up no credit against a later lapse.
    const level = Math.max(0, (state.strikes[violation.type] ?? 0) + (offended ? 1 : -1));
    return { violation, seconds, offended, level };
  });
  const strikes = Object.fromEntries(readings.map(({ violation, level }) => [violation.type, level]));
  saveFoqaState(repos, { lastFlightLogId: latest.id, strikes });

  // The highest level wins and the seconds only break a tie: level 2 with 20 seconds goes before
  // level 1 with 90.
  const [worst] = readings
    .filter(({ offended }) => offended)
    .sort((a, b) => b.level - a.level || b.seconds - a.seconds);
  if (worst) writeToOffender(mailroom, latest, worst);
}

function loadFoqaState(repos: Repositories): FoqaStrikeState {
  return readStoredSetting(repos, 'inbox.foqa_strikes', strikeStateSchema) ?? { lastFlightLogId: -1, strikes: {} };
}

function saveFoqaState(repos: Repositories, state: FoqaStrikeState): void {
  repos.settings.set('inbox.foqa_strikes', JSON.stringify(state));
}

function writeToOffender(mailroom: Mailroom, flight: FlightLogSummary, { violation, level, seconds }: Reading): void {
  const airlineName = airlineNameOf(mailroom.repos, flight.airlineId);
  const finding = {
    flightLogId: flight.id,
    label: violation.label,
    description: violation.blurb,
    level,
    seconds,
    airlineName,
  };
  if (level < INBOX_FOQA_FINE_LEVEL) {
    mailroom.enqueueMailDelayed('mail-foqa-warning', finding);
    return;
  }
  // The first fined level pays the base once and each further level adds it again. With a base of
  // 1,500 from level 3, level 5 costs 4,500; level 7 would cost 7,500 but stops at the 6,000
  // maximum.
  const fine = Math.min(INBOX_FOQA_FINE_MAX, INBOX_FOQA_FINE_BASE * (level - INBOX_FOQA_FINE_LEVEL + 1));
  mailroom.enqueueMailDelayed('mail-foqa-fine', { ...finding, fine });
}
