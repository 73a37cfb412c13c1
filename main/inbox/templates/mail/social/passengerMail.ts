/*
 * Turns a passenger's note into fan mail or a complaint about a flight. Both draw the note from a
 * list by the index in the follow-up meta and change the pilot's reputation on arrival. Fan mail
 * passes the note on as it stands, while a complaint wraps it in a covering letter.
 */
import { drawn, paragraphs } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { greet } from '#main/inbox/templates/text.ts';
import { INBOX_COMPLAINT_REPUTATION, INBOX_FANMAIL_REPUTATION } from '#shared/balancing/inbox/social.ts';
import { reputationChange } from '../answers.ts';
import { COMPLAINT_VARIANTS, FANMAIL_VARIANTS } from './passengerWording.ts';

export const mailFanmail = mailTemplate({
  id: 'mail-fanmail',
  category: 'Recognition',
  priority: 'routine',
  isEligible: (ctx) => typeof ctx.followUpMeta.flightLogId === 'number',
  build({ followUpMeta: meta }) {
    // The three parts come from one note, so a seat number stays with its own story. There is no
    // greeting, because the passenger does not know the pilot: one of the notes ends "whoever you
    // are".
    const { sender, subject, body } = drawn(FANMAIL_VARIANTS, meta.flavorIndex);
    return {
      senderDept: 'passenger',
      senderOrg: sender,
      subject,
      body,
      actions: [],
      effectsOnArrival: [reputationChange(INBOX_FANMAIL_REPUTATION)],
    };
  },
});

export const mailComplaint = mailTemplate({
  id: 'mail-complaint',
  category: 'Notice',
  priority: 'normal',
  isEligible: (ctx) => typeof ctx.followUpMeta.flightLogId === 'number',
  build(ctx) {
    const meta = ctx.followUpMeta;
    // Customer Relations signs the complaint, so the passenger moves from the letterhead to a line
    // under the quotation.
    const { sender, subject, body } = drawn(COMPLAINT_VARIANTS, meta.flavorIndex);
    return {
      senderDept: 'passenger',
      senderOrg: 'Customer Relations',
      subject: `Passenger complaint: ${subject}`,
      body:
        greet(ctx) +
        paragraphs(
          'The following came from a passenger on one of your recent flights, and we pass it on as we received it.',
          `"${body}"`,
          `${sender}, on your recent sector`,
          'No response is needed from you. It has been logged for the record only.',
        ),
      signOff: 'neutral',
      actions: [],
      effectsOnArrival: [reputationChange(INBOX_COMPLAINT_REPUTATION)],
    };
  },
});
