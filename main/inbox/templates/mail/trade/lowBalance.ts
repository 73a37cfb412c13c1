import { BANK_SENDER } from '#main/inbox/templates/senders.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { greet } from '#main/inbox/templates/text.ts';
import { dollars } from '#shared/pilot/funds.ts';
import { linkAction } from '../answers.ts';

export const mailLowBalance = mailTemplate({
  id: 'mail-low-balance',
  category: 'Finance',
  priority: 'important',
  isEligible: (ctx) => typeof ctx.followUpMeta.balance === 'number',
  build(ctx) {
    const { balance = ctx.money } = ctx.followUpMeta;
    const overdrawn = balance < 0;
    const shown = dollars(Math.abs(Math.round(balance)));
    return {
      senderDept: 'finance',
      senderOrg: BANK_SENDER,
      subject: overdrawn ? 'Your account is overdrawn' : 'Low balance on your account',
      body: `${greet(ctx)}Your account has fallen below the level at which we write to our customers, and is now ${overdrawn ? 'overdrawn by' : 'down to'} ${shown}. No charges have been applied. Please be aware, however, that scheduled debits may be declined if the balance does not recover.`,
      signOff: 'neutral',
      actions: [linkAction('view', 'Open finance', 'finance')],
      meta: { balance },
    };
  },
});
