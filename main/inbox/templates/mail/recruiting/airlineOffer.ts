/*
 * Builds an airline's unasked offer of a First Officer position, the letter that the recruitment
 * news schedules. The airline comes from the follow-up meta and supplies the sender, the opening,
 * the base and the contract to review. The pilot's current employer decides whether the letter may
 * go out and whether it mentions obligations to a present operator.
 */
import { paragraphs, sentences, withAside } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { greet, pick } from '#main/inbox/templates/text.ts';
import { INBOX_KLM_OFFER_SIGNING_BONUS } from '#shared/balancing/inbox/offers.ts';
import { dollars } from '#shared/pilot/funds.ts';
import type { NonEmpty } from '#shared/random/Rng.ts';
import { dismissAction } from '../answers.ts';
import { airlineNameIn, recruitmentDesk, reviewContractAction } from './airlineFacts.ts';

/**
 * Travels in the meta only; unlike the bonus, it is not mentioned in the letter.
 */
const SIGNING_REPUTATION = 3;

/**
 * Each entry is a whole sentence that says who is writing and offers the position, because the
 * sentences after it go straight on to the base and the bonus. They are functions so that the
 * carrier can be placed anywhere, already joined with its code.
 */
const OFFER_APPROACHES: NonEmpty<(carrier: string) => string> = [
  (carrier) =>
    `Our selection board met this week, and yours was one of the few names still on the shortlist when it rose: ${carrier} would like to offer you a position as First Officer.`,
  (carrier) =>
    `With more aircraft on the way than we have crews to fly them, ${carrier} is hiring ahead of the deliveries, and we would like one of the new First Officer positions to go to you.`,
  (carrier) =>
    `Here at ${carrier} we have been following your record for rather longer than you might suppose, and have now seen enough to offer you a First Officer position.`,
  (carrier) =>
    `You have not applied to ${carrier}, so forgive the approach, but we have a First Officer position to offer and think you should hear about it before we advertise.`,
];

export const mailAirlineOffer = mailTemplate({
  id: 'mail-airline-offer',
  category: 'Offer',
  priority: 'important',
  // The offer arrives some time after the news, and the pilot may have joined that airline
  // meanwhile, so the employer is compared again here. Airline 7 is refused to a pilot who flies
  // for 7, but allowed to one with no employer, whose id is null.
  isEligible: ({ followUpMeta: { airlineId }, currentAirlineId }) =>
    typeof airlineId === 'number' && airlineId !== currentAirlineId,
  build(ctx) {
    const meta = ctx.followUpMeta;
    // A number by the time the letter is eligible. It is also what pick is given, so the opening
    // depends on the airline and the order of the list, and reordering the list can change it. The
    // fallback to 0 satisfies the type.
    const { airlineId } = meta;
    const airline = airlineNameIn(meta);
    // With neither a city nor a code, base is undefined and the sentence about the posting is left
    // out.
    const base = meta.baseCity ?? meta.baseIcao;
    // The signing bonus in the text and in the meta is one constant, so the sum the pilot reads is
    // the sum handed on.
    return {
      ...recruitmentDesk(meta),
      subject: `First Officer position, ${airline}`,
      body:
        greet(ctx) +
        paragraphs(
          sentences(
            pick(OFFER_APPROACHES, airlineId ?? 0)(withAside(airline, meta.airlineIcao)),
            base && `The posting is based at ${base}.`,
            `It carries a signing bonus of ${dollars(INBOX_KLM_OFFER_SIGNING_BONUS)}, paid on signature.`,
          ),
          sentences(
            'The contract is attached, and we would encourage you to read all of it. Onboarding begins on the day you sign.',
            ctx.currentAirlineId !== null &&
              'Anything you still owe your present operator is settled under the terms you already have with them.',
          ),
          `We hope it will not be long before we see you on the flight deck at ${airline}.`,
        ),
      signOff: 'neutral',
      actions: [reviewContractAction('view', 'Review & sign contract', airlineId), dismissAction('decline', 'Decline')],
      meta: { airlineId, signingBonus: INBOX_KLM_OFFER_SIGNING_BONUS, signingReputation: SIGNING_REPUTATION },
    };
  },
});
