import type { Mailroom } from '#main/inbox/delivery/Mailroom.ts';
import { COMPLAINT_VARIANTS, FANMAIL_VARIANTS } from '#main/inbox/templates/mail/social/passengerWording.ts';
import {
  INBOX_COMPLAINT_CHANCE,
  INBOX_COMPLAINT_MAX_SCORE,
  INBOX_FANMAIL_CHANCE,
  INBOX_FANMAIL_MIN_SCORE,
} from '#shared/balancing/inbox/social.ts';
import { randomBetween } from '#shared/random/Rng.ts';
import type { Logbook } from '../rule.ts';
import { flightChance } from './flightChance.ts';

export function maybeDeliverFanmail(mailroom: Mailroom, { latest }: Logbook): void {
  if (latest.scoreTotal < INBOX_FANMAIL_MIN_SCORE || flightChance(latest.id, 'fanmail') >= INBOX_FANMAIL_CHANCE) return;
  const flavorIndex = randomBetween(0, FANMAIL_VARIANTS.length - 1);
  mailroom.enqueueOnce('mail-fanmail', 'flightLogId', { flightLogId: latest.id, flavorIndex });
}

export function maybeDeliverComplaint(mailroom: Mailroom, { latest }: Logbook): void {
  if (latest.scoreTotal > INBOX_COMPLAINT_MAX_SCORE) return;
  if (flightChance(latest.id, 'complaint') >= INBOX_COMPLAINT_CHANCE) return;
  const flavorIndex = randomBetween(0, COMPLAINT_VARIANTS.length - 1);
  mailroom.enqueueOnce('mail-complaint', 'flightLogId', { flightLogId: latest.id, flavorIndex });
}
