/*
 * Writes a request for the flight-deck jumpseat in the voice of the person asking. The contract id
 * selects one of the asks, the stored role index selects who is asking, and both are joined with
 * the planned route into the first paragraph. Approving applies a reputation change, while
 * declining goes through the shared dismiss action.
 */
import { drawn, paragraphs } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { greet, pick } from '#main/inbox/templates/text.ts';
import { INBOX_JUMPSEAT_REPUTATION } from '#shared/balancing/inbox/social.ts';
import { dismissAction, reputationChange } from '../answers.ts';
import { colleagueSender } from '../desks.ts';
import { plannedRoute } from '../flightNames.ts';
import { JUMPSEAT_ASKS, JUMPSEAT_ROLES } from './jumpseatWording.ts';

export const mailJumpseat = mailTemplate({
  id: 'mail-jumpseat',
  category: 'Ops',
  priority: 'routine',
  isEligible: (ctx) => typeof ctx.followUpMeta.contractId === 'string',
  build(ctx) {
    const meta = ctx.followUpMeta;
    const { contractId } = meta;
    const route = plannedRoute(meta);
    // Seeding with the contract id ties the wording to the contract; the fallback matters only if
    // build runs for a context that isEligible turns down.
    const ask = pick(JUMPSEAT_ASKS, contractId ?? '');
    return {
      ...colleagueSender(meta.requesterName ?? 'A colleague', 'via Flight Operations', null),
      subject: `Jumpseat request: ${route}`,
      body:
        greet(ctx, 'first') +
        paragraphs(ask(drawn(JUMPSEAT_ROLES, meta.roleIndex), route), 'Thanks either way, and have a safe flight.'),
      signOff: 'warm',
      actions: [
        {
          id: 'approve',
          label: 'Approve the jumpseat',
          kind: 'effect',
          consequenceText: 'Let them ride along',
          effects: [reputationChange(INBOX_JUMPSEAT_REPUTATION)],
        },
        dismissAction('decline', 'Decline'),
      ],
    };
  },
});
