import { sentences } from '#main/inbox/templates/prose.ts';
import { CHARTER_SENDER } from '#main/inbox/templates/senders.ts';
import { type BuiltMessage, mailTemplate } from '#main/inbox/templates/template.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import { greet, pick, timeLeftLabel } from '#main/inbox/templates/text.ts';
import { dollars } from '#shared/pilot/funds.ts';
import type { NonEmpty } from '#shared/random/Rng.ts';
import { OPEN_LIVE_FLIGHT, OPEN_LOGBOOK } from '../answers.ts';
import { plannedRoute, routeSeed, theAircraft } from '../flightNames.ts';

type Charter = Partial<MetaOf<'mail-charter-deadline'>>;

const CHARTER_BOOKED: NonEmpty<string> = [
  'Thank you for taking this one on.',
  'The client has your name and has stopped ringing us.',
  'That is all agreed at our end.',
  'The job is off the board and in your name.',
];

const CHARTER_SETTLED: NonEmpty<(route: string) => string> = [
  (route) => `The client has signed for ${route}, and we have closed the job.`,
  (route) => `Our handling agent confirms your arrival, so ${route} is done and invoiced.`,
  (route) => `Thank you for flying ${route} for us; there is nothing outstanding on either side.`,
  (route) => `The file on ${route} is back from accounts with every box ticked.`,
];

/** One contact sees a route through from booking to settlement. */
function charterContact(meta: Charter): Omit<BuiltMessage, 'subject' | 'body' | 'actions'> {
  return { senderDept: 'commercial', senderSeed: routeSeed(meta), senderOrg: CHARTER_SENDER, signOff: 'neutral' };
}

function timeLeft(meta: Charter, now: number): string | null {
  const { deadlineAt } = meta;
  return deadlineAt === undefined ? null : timeLeftLabel(deadlineAt, now);
}

export const mailCharterAccepted = mailTemplate({
  id: 'mail-charter-accepted',
  category: 'Charter',
  priority: 'normal',
  isEligible: (ctx) => typeof ctx.followUpMeta.contractId === 'string',
  build(ctx) {
    const meta = ctx.followUpMeta;
    const { contractId, payout } = meta;
    const due = timeLeft(meta, ctx.now);
    const fee = payout === undefined ? '' : ` for a fee of ${dollars(payout)}`;
    return {
      ...charterContact(meta),
      subject: `Charter confirmed: ${plannedRoute(meta)}`,
      body:
        greet(ctx) +
        sentences(
          pick(CHARTER_BOOKED, contractId ?? ''),
          `You are booked to fly ${plannedRoute(meta)} in ${theAircraft(meta.aircraftCode)}${fee}${due ? `, due within ${due}` : ''}.`,
          'Payment clears on delivery. Clients remember a cleanly flown trip, and tend to ask for the same pilot again.',
        ),
      actions: [OPEN_LIVE_FLIGHT],
    };
  },
});

export const mailCharterDeadline = mailTemplate({
  id: 'mail-charter-deadline',
  category: 'Charter',
  priority: 'important',
  isEligible: (ctx) => typeof ctx.followUpMeta.contractId === 'string',
  build(ctx) {
    const meta = ctx.followUpMeta;
    const due = timeLeft(meta, ctx.now);
    const route = plannedRoute(meta);
    return {
      ...charterContact(meta),
      subject: due ? `Charter due within ${due}: ${route}` : `Charter due: ${route}`,
      body: `${greet(ctx)}A reminder that your charter from ${route} is due ${due ? `within ${due}` : 'shortly'}. Please fly it before the window closes. If it lapses, the client will take the work elsewhere and no fee will be due.`,
      actions: [OPEN_LIVE_FLIGHT],
    };
  },
});

export const mailCharterComplete = mailTemplate({
  id: 'mail-charter-complete',
  category: 'Charter',
  priority: 'normal',
  isEligible: (ctx) => typeof ctx.followUpMeta.flightLogId === 'number',
  build(ctx) {
    const meta = ctx.followUpMeta;
    const { flightLogId, payout } = meta;
    return {
      ...charterContact(meta),
      subject: `Charter settled: ${plannedRoute(meta)}`,
      body:
        greet(ctx) +
        sentences(
          pick(CHARTER_SETTLED, flightLogId ?? 0)(plannedRoute(meta)),
          `${payout === undefined ? 'Payment' : `Your fee of ${dollars(payout)}`} has been credited to your account.`,
          'We will be in touch when the next job comes in.',
        ),
      actions: [OPEN_LOGBOOK],
    };
  },
});
