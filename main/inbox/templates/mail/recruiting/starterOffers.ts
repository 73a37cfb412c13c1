/*
 * Builds the letter that gathers several airlines' first offers into one message. The list of
 * airlines in the follow-up meta gives the count in the subject, the bulleted lines and one review
 * action for each carrier.
 */
import { lines, paragraphs, withAside } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { greet } from '#main/inbox/templates/text.ts';
import { reviewContractAction } from './airlineFacts.ts';

export const mailStarterOffers = mailTemplate({
  id: 'mail-starter-offers',
  category: 'Offer',
  priority: 'important',
  // An empty list is refused like a missing one, since the letter would have nobody to introduce.
  isEligible: (ctx) => Boolean(ctx.followUpMeta.airlines?.length),
  build(ctx) {
    const { airlines = [] } = ctx.followUpMeta;
    // Switches the subject, the opening and the closing advice together, so that one carrier is
    // not described as a choice.
    const single = airlines.length === 1;
    // The position in the list goes into each action id to keep the ids distinct: three airlines
    // give view-0, view-1 and view-2.
    return {
      senderDept: 'crew',
      senderOrg: 'Crew Recruitment',
      subject: single ? '1 carrier wants to talk to you' : `${airlines.length} carriers want to talk to you`,
      body:
        greet(ctx) +
        paragraphs(
          `Your profile has been going round the recruitment desks, and it has not taken long. As of today ${single ? 'one carrier is' : `${airlines.length} carriers are`} ready to take you on as a First Officer:`,
          lines(...airlines.map(({ name, icao }) => `  •  ${withAside(name, icao)}`)),
          single
            ? 'Open the offer below to see the full contract, and sign if it suits you. It will keep while you think it over.'
            : 'Open any of them below to see the full contract. Look at the base and the fleet as well as the pay, and sign the one that suits you; the others will keep while you decide.',
        ),
      signOff: 'neutral',
      actions: airlines.map(({ id, name }, index) => reviewContractAction(`view-${index}`, `Review ${name}`, id)),
      meta: { airlines },
    };
  },
});
