/*
 * Handles the letters around joining an airline: the reply to an application, the bonus from a
 * recruiting offer, the closing of other offers, and the contract and news. Offers are found by
 * the airline id in their meta, whether they lie in the feed or in the archive. The bonus has to
 * be applied before open offers are closed, because closing archives the very letter it is read
 * from.
 */
import { z } from 'zod';
import type { Mailroom } from '#main/inbox/delivery/Mailroom.ts';
import { airlineFacts } from '#main/inbox/templates/mail/recruiting/airlineFacts.ts';
import type { TemplateId } from '#main/inbox/templates/templateIds.ts';
import { hasExpired, isAnswered } from '#shared/inbox/answering.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { payBonus } from '../payBonus.ts';

const SIGNED = 'signed';

/**
 * A missing or malformed amount is read as 0 instead of failing the signing.
 */
const signingTermsSchema = z.object({ signingBonus: z.number().catch(0), signingReputation: z.number().catch(0) });

/** Applying again while the reply is still in the feed leads to that same reply. */
export function replyToApplication(
  mailroom: Mailroom,
  airlineId: number,
  outcome: 'offer' | 'rejected',
): InboxItem | null {
  const airline = mailroom.repos.airlines.findById(airlineId);
  if (!airline) return null;
  const templateId = outcome === 'offer' ? 'mail-airline-application-reply' : 'mail-airline-application-rejected';
  return (
    standingLetters(mailroom, templateId, airlineId)[0] ?? mailroom.deliverWithMeta(templateId, airlineFacts(airline))
  );
}

/** A declined letter no longer stands, even once it has been brought back from the archive. */
function standingLetters(mailroom: Mailroom, templateId: TemplateId, airlineId: number): InboxItem[] {
  return mailroom
    .liveMail(templateId)
    .filter(({ meta, status }) => meta.airlineId === airlineId && status !== 'archived');
}

/** A filed offer holds for as long as it can be signed from the archive. */
function filedOffers(mailroom: Mailroom, airlineId: number): InboxItem[] {
  return mailroom.repos.inbox
    .listByTemplate('mail-airline-offer')
    .filter(({ archivedAt, meta }) => archivedAt !== null && meta.airlineId === airlineId)
    .filter((offer) => !isAnswered(offer) && !hasExpired(offer, mailroom.now));
}

/** Pays what the new employer's recruiting offer promised. The answer left on that mail stops a second payment. */
export function maybeApplyOfferBonusOnSign(mailroom: Mailroom, { currentAirlineId }: Pilot): void {
  if (currentAirlineId === null) return;
  // Offers in the feed are tried before filed ones, and any already marked as signed is passed
  // over.
  const offer = [
    ...standingLetters(mailroom, 'mail-airline-offer', currentAirlineId),
    ...filedOffers(mailroom, currentAirlineId),
  ].find(({ responseChosen }) => responseChosen !== SIGNED);
  if (!offer) return;
  const { signingBonus, signingReputation } = signingTermsSchema.parse(offer.meta);
  // An offer that promises nothing is left unmarked here and stays open for closeOpenOffers.
  if (signingBonus <= 0 && signingReputation <= 0) return;
  mailroom.repos.inbox.setStatus(offer.id, 'actioned', SIGNED);
  payBonus(mailroom.repos, signingBonus, signingReputation, 'Signing bonus');
  mailroom.changed = true;
}

/**
 * Covers feed and archive, because a filed offer can still be signed. Only unread and read letters
 * are touched, so the offer just marked as actioned keeps its answer.
 */
export function closeOpenOffers(mailroom: Mailroom): void {
  const { inbox } = mailroom.repos;
  for (const { id, category, status } of [...inbox.list('mail'), ...inbox.listArchived('mail')]) {
    if (category !== 'Offer' || (status !== 'unread' && status !== 'read')) continue;
    inbox.setStatus(id, 'archived');
    inbox.archive(id, mailroom.now);
    mailroom.changed = true;
  }
}

export function maybeDeliverContractSigned(mailroom: Mailroom, pilot: Pilot): void {
  const employer = mailroom.repos.airlines.findById(pilot.currentAirlineId);
  if (!employer) return;
  // The joining date ties the letter to this employment.
  const joinedAt = pilot.airlineJoinedAt ?? 0;
  mailroom.deliverOnce('mail-contract-signed', { ...airlineFacts(employer), joinedAt });
}

/**
 * Unlike the contract letter, this one carries no joining date; its scope is the career, not one
 * employment.
 */
export function maybeDeliverFirstAirlineNews(mailroom: Mailroom, pilot: Pilot): void {
  const employer = mailroom.repos.airlines.findById(pilot.currentAirlineId);
  if (!employer) return;
  mailroom.deliverOnce('news-first-airline', {
    scope: 'career',
    airlineName: employer.name,
    airlineIcao: employer.icao,
  });
}
