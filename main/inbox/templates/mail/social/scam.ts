import { paragraphs } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { greet, pick } from '#main/inbox/templates/text.ts';
import {
  INBOX_SCAM_COOLDOWN_MS,
  INBOX_SCAM_INVESTMENT,
  INBOX_SCAM_MIN_MONEY,
  INBOX_SCAM_POLICE_DELAY_MS,
} from '#shared/balancing/inbox/social.ts';
import { dollars } from '#shared/pilot/funds.ts';
import { dismissAction } from '../answers.ts';
import { SCAM_VARIANTS } from './scamWording.ts';

const PROMISED_MULTIPLE = 10;

export const mailScamPolice = mailTemplate({
  id: 'mail-scam-police',
  category: 'Notice',
  priority: 'normal',
  build(ctx) {
    const meta = ctx.followUpMeta;
    const { firm = SCAM_VARIANTS[0].firm } = meta;
    const stake = dollars(meta.stake ?? INBOX_SCAM_INVESTMENT);
    return {
      senderDept: 'safety',
      senderPerson: 'police-liaison',
      senderOrg: 'Financial Crimes Unit',
      subject: `Regarding "${firm}"`,
      body:
        greet(ctx) +
        paragraphs(
          `Your name appears in records seized from ${firm}. The scheme was a fraud, run from two rooms above a tyre shop, and its operators have been arrested. The money had already been moved abroad, and I am sorry to tell you that your ${stake} will not be recovered.`,
          'Your transfer now forms part of the evidence against them. People who have paid once are often approached again, so please treat any unsolicited offer of a guaranteed return as you would a stranger asking to borrow your airside pass.',
        ),
      signOff: 'formal',
      actions: [],
    };
  },
});

/** The meta goes on to the police notice, so that it names the firm that was really paid. */
export const mailScam = mailTemplate({
  id: 'mail-scam',
  category: 'Finance',
  priority: 'normal',
  cooldownMs: INBOX_SCAM_COOLDOWN_MS,
  isEligible: (ctx) => ctx.money >= INBOX_SCAM_MIN_MONEY,
  build(ctx) {
    const { firm, subject, body, closing } = pick(SCAM_VARIANTS, ctx.now);
    const stake = dollars(INBOX_SCAM_INVESTMENT);
    const promised = dollars(INBOX_SCAM_INVESTMENT * PROMISED_MULTIPLE);
    return {
      sender: firm,
      senderDept: 'unknown',
      subject: subject(stake, promised),
      body: greet(ctx) + paragraphs(body(stake, promised), closing),
      actions: [
        {
          id: 'invest',
          label: `Invest ${stake}`,
          kind: 'effect',
          consequenceText: `Wire ${stake} to ${firm}`,
          effects: [
            {
              type: 'money',
              amount: -INBOX_SCAM_INVESTMENT,
              category: 'manual',
              description: `Investment with ${firm}`,
            },
            {
              type: 'scheduleFollowUp',
              templateId: mailScamPolice.id,
              when: { kind: 'delayMs', ms: INBOX_SCAM_POLICE_DELAY_MS },
            },
          ],
        },
        dismissAction('ignore', 'Delete'),
      ],
      meta: { stake: INBOX_SCAM_INVESTMENT, firm },
    };
  },
});
