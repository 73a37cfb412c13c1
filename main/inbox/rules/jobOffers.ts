/*
 * Offers the pilot bonus flights by mail and settles them once a flight is logged. On a sync, an
 * offer is generated and posted with its terms in the mail's meta. After a flight, those terms are
 * read back from the live offer mail by contract id and weighed against the score. The bonus
 * depends on finding that mail, while the thanks for a special route go out without it.
 */
import { z } from 'zod';
import {
  INBOX_OFFER_MIN_FLIGHTS,
  INBOX_OFFER_MIN_LEVEL,
  INBOX_OFFER_RECRUITING_CHANCE,
  INBOX_OFFER_SPECIAL_COOLDOWN_FLIGHTS,
  INBOX_OFFER_SPECIAL_COOLDOWN_MS,
  offerTierFor,
} from '#shared/balancing/inbox/offers.ts';
import {
  FLIGHT_OFFER_KINDS,
  SPECIAL_OFFER_TEMPLATE_ID,
  SPECIAL_THANKS_TEMPLATE_ID,
} from '#shared/flights/flightOffer.ts';
import { specialRouteFromContractId } from '#shared/flights/specials/specialRouteFromContractId.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import type { Mailroom } from '../delivery/Mailroom.ts';
import { generateOffer } from '../offers/generateOffer.ts';
import { offerSeed } from '../offers/offerSeed.ts';
import { payBonus } from './payBonus.ts';
import type { Logbook } from './rule.ts';

/**
 * Checks the terms read back from a mail's meta. Mail that lacks one of these fields counts as no
 * offer, because findOffer keeps just the parsed data.
 */
const bonusTermsSchema = z.object({
  kind: z.enum(FLIGHT_OFFER_KINDS),
  contractId: z.string(),
  departureIcao: z.string(),
  arrivalIcao: z.string(),
  deadlineAt: z.number(),
  bonusPayout: z.number(),
  bonusReputation: z.number(),
  bonusScoreThreshold: z.number(),
});

/** The chance is drawn on every sync, so in practice the cooldown sets the pace. */
export function maybeDeliverFlightOffers(mailroom: Mailroom, pilot: Pilot): void {
  const { repos, now } = mailroom;
  if (pilot.level < INBOX_OFFER_MIN_LEVEL || repos.flightLog.countForPilot(pilot.id) < INBOX_OFFER_MIN_FLIGHTS) return;
  if (isTooSoonForOffer(mailroom, pilot)) return;
  const generated = generateOffer(repos, pilot, now);
  if (generated && Math.random() < offerChance(mailroom, pilot))
    mailroom.deliverWithMeta(SPECIAL_OFFER_TEMPLATE_ID, generated);
}

/**
 * Both limits must still hold for an offer to be too soon: inside the time window and short of the
 * required flights. If 5 flights were required, a pilot with 5 since the last offer could get the
 * next one at once, and a pilot with none would wait for the window to end.
 */
function isTooSoonForOffer(mailroom: Mailroom, pilot: Pilot): boolean {
  const { inbox, flightLog } = mailroom.repos;
  if (!mailroom.withinCooldown(SPECIAL_OFFER_TEMPLATE_ID, INBOX_OFFER_SPECIAL_COOLDOWN_MS)) return false;
  const lastOfferAt = inbox.lastDeliveredAt(SPECIAL_OFFER_TEMPLATE_ID, mailroom.now) ?? 0;
  const flightsSince = flightLog.countForPilotSince(pilot.id, lastOfferAt);
  return flightsSince < INBOX_OFFER_SPECIAL_COOLDOWN_FLIGHTS;
}

/**
 * Takes the larger chance, not the sum: 0.2 from the reputation tier and 0.5 while an airline
 * recruits would give 0.5.
 */
function offerChance(mailroom: Mailroom, pilot: Pilot): number {
  const whileRecruited = mailroom.context()?.recruitingAirline ? INBOX_OFFER_RECRUITING_CHANCE : 0;
  return Math.max(offerTierFor(pilot.reputation).offerChance, whileRecruited);
}

/** The terms live only in the offer mail: filing or deleting it forfeits them. */
function findOffer(mailroom: Mailroom, contractId: string | null) {
  // A null contract id matches nothing: parsed offers hold a string there, and failed parses give
  // undefined.
  return mailroom
    .liveMail(SPECIAL_OFFER_TEMPLATE_ID)
    .map(({ meta }) => bonusTermsSchema.safeParse(meta.offer).data)
    .find((offer) => offer?.contractId === contractId);
}

/** The bonus mail is the record that stops a second payment, so nothing is paid without it. */
export function maybeDeliverOfferBonus(mailroom: Mailroom, { latest }: Logbook): void {
  const offer = findOffer(mailroom, latest.contractId);
  if (!offer || latest.scoreTotal < offer.bonusScoreThreshold) return;
  const { contractId, kind, departureIcao: dep, arrivalIcao: arr, bonusPayout, bonusReputation } = offer;
  if (bonusPayout <= 0 && bonusReputation <= 0) return;
  const meta = { contractId, kind, dep, arr, bonusPayout, bonusReputation, score: latest.scoreTotal };
  if (mailroom.deliverOnce('mail-offer-bonus', meta)) {
    payBonus(mailroom.repos, bonusPayout, bonusReputation, `Performance bonus: ${dep} to ${arr}`);
  }
}

export function maybeDeliverSpecialThanks(mailroom: Mailroom, { latest }: Logbook): void {
  const { id, contractId } = latest;
  const route = contractId && specialRouteFromContractId(contractId);
  if (!route) return;
  const offer = findOffer(mailroom, contractId);
  // Without a live offer mail the thanks still go out, but carry no seed.
  mailroom.enqueueOnce(SPECIAL_THANKS_TEMPLATE_ID, {
    contractId,
    flightLogId: id,
    routeId: route.id,
    ...(offer && { seed: offerSeed(offer) }),
  });
}
