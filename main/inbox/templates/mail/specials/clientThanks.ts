import { variantFor } from '#main/inbox/casting/variantFor.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { greet } from '#main/inbox/templates/text.ts';
import { SPECIAL_THANKS_TEMPLATE_ID } from '#shared/flights/flightOffer.ts';
import { specialRouteFromContractId } from '#shared/flights/specials/specialRouteFromContractId.ts';
import { specialThanksFor } from '#shared/flights/specials/specialThanksFor.ts';
import { linkAction } from '../answers.ts';

function readSpecialThanks({ contractId }: { contractId?: string }) {
  const route = typeof contractId === 'string' ? specialRouteFromContractId(contractId) : null;
  const letter = route && specialThanksFor(route.id);
  return route && letter ? { route, letter } : null;
}

export const mailSpecialThanks = mailTemplate({
  id: SPECIAL_THANKS_TEMPLATE_ID,
  category: 'Recognition',
  priority: 'normal',
  isEligible: (ctx) => readSpecialThanks(ctx.followUpMeta) !== null,
  build(ctx) {
    const thanks = readSpecialThanks(ctx.followUpMeta);
    if (!thanks) throw new Error('A thank-you letter needs the contract of a special job.');
    const { route, letter } = thanks;
    const { contractId, seed } = ctx.followUpMeta;
    return {
      senderDept: 'commercial',
      // The offer's seed, so that whoever asked for the flight also says thank you.
      senderSeed: typeof seed === 'number' ? seed : variantFor(route.id),
      senderOrg: route.client,
      subject: letter.subject,
      body: greet(ctx) + letter.body,
      signOff: 'neutral',
      actions: [
        linkAction('collection', 'Open the collection', 'career', { careerTab: 'specials', specialRouteId: route.id }),
      ],
      meta: { contractId, routeId: route.id },
    };
  },
});
