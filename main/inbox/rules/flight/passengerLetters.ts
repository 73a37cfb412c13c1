import type { Mailroom } from '#main/inbox/delivery/Mailroom.ts';
import {
  COMPLAINT_VARIANTS,
  FANMAIL_VARIANTS,
  type PassengerNote,
} from '#main/inbox/templates/mail/social/passengerWording.ts';
import {
  INBOX_COMPLAINT_CHANCE,
  INBOX_COMPLAINT_MAX_SCORE,
  INBOX_FANMAIL_CHANCE,
  INBOX_FANMAIL_MIN_SCORE,
} from '#shared/balancing/inbox/social.ts';
import { contractKind } from '#shared/flights/contractKind.ts';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { pickRandom } from '#shared/random/Rng.ts';
import type { Logbook } from '../rule.ts';
import { flightChance } from './flightChance.ts';

export function maybeDeliverFanmail(mailroom: Mailroom, { latest }: Logbook): void {
  if (latest.scoreTotal < INBOX_FANMAIL_MIN_SCORE || flightChance(latest.id, 'fanmail') >= INBOX_FANMAIL_CHANCE) return;
  const flavorIndex = drawNote(mailroom, latest, FANMAIL_VARIANTS);
  if (flavorIndex !== undefined) {
    mailroom.enqueueOnce('mail-fanmail', 'flightLogId', { flightLogId: latest.id, flavorIndex });
  }
}

export function maybeDeliverComplaint(mailroom: Mailroom, { latest }: Logbook): void {
  if (latest.scoreTotal > INBOX_COMPLAINT_MAX_SCORE) return;
  if (flightChance(latest.id, 'complaint') >= INBOX_COMPLAINT_CHANCE) return;
  const flavorIndex = drawNote(mailroom, latest, COMPLAINT_VARIANTS);
  if (flavorIndex !== undefined) {
    mailroom.enqueueOnce('mail-complaint', 'flightLogId', { flightLogId: latest.id, flavorIndex });
  }
}

/** A note that somebody aboard could have written; nobody rides along on a check ride. */
function drawNote(
  { repos }: Mailroom,
  { contractId, aircraftCode }: FlightLogSummary,
  notes: readonly PassengerNote[],
): number | undefined {
  if (contractId && contractKind(contractId) === 'checkride') return undefined;
  const seats = repos.aircraft.findByCode(aircraftCode)?.paxTypical ?? 0;
  return pickRandom(notes.flatMap((note, index) => (note.seats <= seats ? index : [])));
}
