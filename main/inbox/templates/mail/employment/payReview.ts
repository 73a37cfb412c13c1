/*
 * Offers a promoted pilot a new pay agreement and shows the old and new figures side by side.
 * revision computes both rates for the same airline, changing only the pilot's level, and the
 * template sets the result between the congratulation and the terms. Accepting raises the
 * renegotiation effect; declining only dismisses the letter.
 */
import { lines, paragraphs } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import { greet } from '#main/inbox/templates/text.ts';
import {
  type Compensation,
  computeCompensation,
  flightEarnings,
  TYPICAL_LEG_HOURS,
} from '#shared/airlines/compensation.ts';
import { dollars } from '#shared/pilot/funds.ts';
import { dismissAction } from '../answers.ts';

type Promotion = Partial<MetaOf<'mail-contract-negotiation'>>;

/**
 * Going from level 9 to 10 in the test yields "$123 to $129" an hour and "$569 to $587" for the
 * typical leg.
 */
function revision(meta: Promotion): string {
  const airline = { minPilotLevel: meta.minPilotLevel ?? 1 };
  const level = meta.forLevel ?? 1;
  // Without a recorded old level the new one is used, so both columns show the same pay and no
  // raise is invented.
  const before = computeCompensation(airline, { level: meta.oldPayLevel ?? level });
  const after = computeCompensation(airline, { level });
  // Uses the same number of hours for both sides, so the difference comes from the pay alone.
  const typicalLeg = (pay: Compensation) => dollars(flightEarnings(pay, TYPICAL_LEG_HOURS));
  return lines(
    'Proposed revision:',
    `  Hourly rate: ${dollars(before.hourlyRate)} to ${dollars(after.hourlyRate)}`,
    `  Typical ${TYPICAL_LEG_HOURS}-hour leg: ${typicalLeg(before)} to ${typicalLeg(after)}`,
  );
}

export const mailContractNegotiation = mailTemplate({
  id: 'mail-contract-negotiation',
  category: 'Contract',
  priority: 'important',
  // The rank appears in the subject and the first sentence, so the letter waits for it; the
  // fallback in build covers a context that was not checked.
  isEligible: (ctx) => typeof ctx.followUpMeta.rankTitle === 'string',
  build(ctx) {
    const meta = ctx.followUpMeta;
    const rank = meta.rankTitle ?? 'your new rank';
    // The accept effect carries no level or rate. The figures in the body are text only and do not
    // travel with the answer.
    return {
      senderDept: 'crew',
      senderOrg: `${meta.airlineName ?? 'Crew Planning'} Crew Contracts`,
      subject: `Contract review: promotion to ${rank}`,
      body:
        greet(ctx) +
        paragraphs(
          `Congratulations on your promotion to ${rank}. Your seniority has now moved ahead of the pay agreement you signed, and we would like to bring the two back into line.`,
          revision(meta),
          'Signing locks in the new rate for every leg you fly from now on. Should you prefer to stay on your current terms, that is quite in order, and we will raise the question again at your next promotion.',
        ),
      signOff: 'formal',
      actions: [
        {
          id: 'accept',
          label: 'Accept the new terms',
          kind: 'effect',
          consequenceText: 'Raise your pay to your current seniority',
          effects: [{ type: 'renegotiateContract' }],
        },
        dismissAction('decline', 'Keep current terms'),
      ],
    };
  },
});
