import { offerSeed } from '#main/inbox/offers/offerSeed.ts';
import { paragraphs, sentences } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { greet, timeLeftLabel } from '#main/inbox/templates/text.ts';
import { INBOX_OFFER_SPECIAL_TTL_MS } from '#shared/balancing/inbox/offers.ts';
import { type FlightOffer, type FlightOfferKind, SPECIAL_OFFER_TEMPLATE_ID } from '#shared/flights/flightOffer.ts';
import type { GeneratedOffer } from '#shared/inbox/attachments.ts';
import type { InboxAction } from '#shared/inbox/inboxAction.ts';
import { dollars } from '#shared/pilot/funds.ts';
import { dismissAction, OPEN_LOGBOOK } from '../answers.ts';
import { plannedRoute } from '../flightNames.ts';

const OFFER_SENDER: Readonly<Record<FlightOfferKind, string>> = { special: 'Private Charter' };

function readOffer({ offer, display }: Partial<GeneratedOffer>): GeneratedOffer | null {
  return offer && display ? { offer, display } : null;
}

function placeLabel(city: string | null, name: string, icao: string): string {
  return `${city ?? name} (${icao})`;
}

function jobLine({ offer, display }: GeneratedOffer, now: number): string {
  const from = placeLabel(display.depCity, display.depName, offer.departureIcao);
  const to = placeLabel(display.arrCity, display.arrName, offer.arrivalIcao);
  return `The job is ${from} to ${to} in the ${display.aircraftName}, to be flown within ${timeLeftLabel(offer.deadlineAt, now)}, for a fee of ${dollars(offer.payout)}.`;
}

function positioningNote({ departureIcao }: FlightOffer, currentLocationIcao: string | null): string | null {
  if (currentLocationIcao === departureIcao) return null;
  return `As it starts away from where you are, we will get you to ${departureIcao} at our own cost.`;
}

function bonusLine({ bonusPayout, bonusReputation }: FlightOffer): string | null {
  const goodName = 'do your name good with the people who book this kind of work';
  if (bonusPayout <= 0) return bonusReputation > 0 ? `A well-flown job will ${goodName}.` : null;
  const also = bonusReputation > 0 ? `, and will ${goodName}` : '';
  return `A well-flown job earns a further ${dollars(bonusPayout)} on completion${also}.`;
}

function offerActions(offer: FlightOffer): InboxAction[] {
  return [
    {
      id: 'accept',
      label: 'Accept the job',
      kind: 'effect',
      consequenceText: 'Accept and begin the flight',
      effects: [{ type: 'flightOffer', offer }],
    },
    dismissAction('decline', 'Decline'),
  ];
}

export const mailOfferSpecial = mailTemplate({
  id: SPECIAL_OFFER_TEMPLATE_ID,
  category: 'Offer',
  priority: 'important',
  ttlMs: INBOX_OFFER_SPECIAL_TTL_MS,
  isEligible: (ctx) => readOffer(ctx.followUpMeta) !== null,
  build(ctx) {
    const job = readOffer(ctx.followUpMeta);
    if (!job) throw new Error('An offer mail needs the job that it offers.');
    const { offer, display } = job;
    return {
      senderDept: 'commercial',
      senderSeed: offerSeed(offer),
      senderOrg: display.specialClient || OFFER_SENDER.special,
      subject: display.specialTitle || `Charter: ${offer.departureIcao} to ${offer.arrivalIcao}`,
      body:
        greet(ctx) +
        paragraphs(
          display.specialBody,
          sentences(jobLine(job, ctx.now), positioningNote(offer, ctx.currentLocationIcao), bonusLine(offer)),
          'Say the word and we will hold it for you.',
        ),
      signOff: 'neutral',
      actions: offerActions(offer),
      meta: { offer, display, contractId: offer.contractId },
    };
  },
});

/** Only reports the bonus: the rule that sends it does the paying. */
export const mailOfferBonus = mailTemplate({
  id: 'mail-offer-bonus',
  category: 'Offer',
  priority: 'normal',
  isEligible: (ctx) => typeof ctx.followUpMeta.contractId === 'string',
  build(ctx) {
    const { kind, bonusPayout = 0, bonusReputation = 0 } = ctx.followUpMeta;
    const route = plannedRoute(ctx.followUpMeta);
    return {
      senderDept: 'finance',
      senderOrg: kind && OFFER_SENDER[kind],
      subject: `Bonus paid: ${route}`,
      body:
        greet(ctx) +
        sentences(
          'The job was flown just as the client had hoped.',
          `A performance bonus of ${dollars(bonusPayout)} has been credited to you on top of the fee for ${route}.`,
          bonusReputation > 0 && 'The client has also said as much to the people who ask them for names.',
          'It is work like this that keeps the good jobs coming.',
        ),
      signOff: 'neutral',
      actions: [OPEN_LOGBOOK],
    };
  },
});
