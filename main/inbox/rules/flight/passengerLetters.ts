/*
 * Decides whether a flight moves a passenger to write, and which letter they send. The score and a
 * chance fixed by the flight id settle whether there is a letter at all; the aircraft, the
 * touchdown and the letters already sent settle which one. Praise and complaints differ only in
 * their limits, their wordings and the kind of landing worth a mention, and share the rest.
 */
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
import { landedRoughly, landedSoftly } from './touchdown.ts';

export function maybeDeliverFanmail(mailroom: Mailroom, { latest }: Logbook): void {
  // A score equal to the minimum qualifies. The draw wins when it is below the chance, so a chance
  // of 0 would send nothing.
  if (latest.scoreTotal < INBOX_FANMAIL_MIN_SCORE || flightChance(latest.id, 'fanmail') >= INBOX_FANMAIL_CHANCE) return;
  queueNote(mailroom, latest, 'mail-fanmail', FANMAIL_VARIANTS, landedSoftly(latest));
}

export function maybeDeliverComplaint(mailroom: Mailroom, { latest }: Logbook): void {
  if (latest.scoreTotal > INBOX_COMPLAINT_MAX_SCORE) return;
  if (flightChance(latest.id, 'complaint') >= INBOX_COMPLAINT_CHANCE) return;
  queueNote(mailroom, latest, 'mail-complaint', COMPLAINT_VARIANTS, landedRoughly(latest));
}

/** A note that somebody aboard could have written, at best one not used lately. A check ride has no passengers. */
function queueNote(
  mailroom: Mailroom,
  { id: flightLogId, contractId, aircraftCode }: FlightLogSummary,
  templateId: 'mail-fanmail' | 'mail-complaint',
  notes: readonly PassengerNote[],
  touchdownStoodOut: boolean,
): void {
  if (contractId && contractKind(contractId) === 'checkride') return;
  // An aircraft that cannot be found counts as having no seats, which leaves only notes that ask
  // for none.
  const seats = mailroom.repos.aircraft.findByCode(aircraftCode)?.paxTypical ?? 0;
  const received = mailroom.liveMail(templateId).filter(({ status }) => status !== 'expired');
  // Queued letters still carry their index, whereas delivered ones are recognised below by the end
  // of their subject.
  const waiting = mailroom.queued(templateId).map(({ meta }) => meta.flavorIndex);
  const isUsed = (index: number) =>
    waiting.includes(index) || received.some(({ subject }) => subject.endsWith(notes[index]?.subject ?? ''));
  // Yields positions in the full list, not the notes themselves, because the index is what gets
  // stored. Filtering the notes first would shift the positions and point to the wrong wording.
  const fitting = notes.flatMap(({ seats: fewest, aboutTouchdown }, index) =>
    fewest <= seats && (touchdownStoodOut || !aboutTouchdown) ? index : [],
  );
  // When every fitting note has been used, one is repeated. When none fits, the index stays
  // undefined and no letter is queued.
  const flavorIndex = pickRandom(fitting.filter((index) => !isUsed(index))) ?? pickRandom(fitting);
  if (flavorIndex !== undefined) mailroom.enqueueOnce(templateId, { flightLogId, flavorIndex });
}
