/*
 * Builds the letters that recognise service with an airline: hours flown for it, time since
 * joining, and Employee of the Month. Each is admitted when the one fact it is about is present in
 * the follow-up meta, and optional facts fall back to neutral values. The hours letter and the
 * award can carry a bonus for the pilot to claim, while the award alone also changes reputation,
 * as soon as it arrives.
 */
import { sentences } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { formatMonth, greet, previousMonthKey } from '#main/inbox/templates/text.ts';
import { INBOX_EOM_REPUTATION } from '#shared/balancing/inbox/social.ts';
import { plural } from '#shared/text/plural.ts';
import { bonusClaim, reputationChange } from '../answers.ts';
import { employerName } from '../employment/employerName.ts';

/**
 * The point at which the anniversary letter stops counting days: 364 reads "364 days", and 365
 * reads "One year".
 */
const DAYS_IN_YEAR = 365;

export const mailAirlineFlightHours = mailTemplate({
  id: 'mail-airline-flight-hours',
  category: 'Recognition',
  priority: 'normal',
  // Tests the type and not the truth of the value, so the default of 0 hours further down is there
  // for the type checker and not for a real letter.
  isEligible: (ctx) => typeof ctx.followUpMeta.hours === 'number',
  build(ctx) {
    const meta = ctx.followUpMeta;
    // With no bonus in the meta, the amount is 0 and the sentence about it is dropped. The text
    // and the claim read the same amount, so the letter does not promise a bonus that the action
    // was not given.
    const { hours = 0, bonus = 0 } = meta;
    const airline = employerName(ctx, 'the airline');
    return {
      senderDept: 'dispatch',
      senderOrg: `${airline} Flight Operations`,
      subject: `${hours} hours on the line at ${airline}`,
      body:
        greet(ctx, 'plain') +
        sentences(
          `Somewhere on your last sector you passed ${hours} hours flown for ${airline}. We doubt you noticed, but we keep the totals. It is a serious block of line experience, and it will count on your record wherever you go.`,
          bonus > 0 && 'There is a loyalty bonus for you below.',
        ),
      signOff: 'warm',
      actions: bonusClaim(bonus, `${hours} hours at ${airline}`),
      meta: { hours },
    };
  },
});

export const mailEmployerAnniversary = mailTemplate({
  id: 'mail-employer-anniversary',
  category: 'Recognition',
  priority: 'routine',
  isEligible: (ctx) => typeof ctx.followUpMeta.days === 'number',
  build(ctx) {
    const meta = ctx.followUpMeta;
    const { days = 0 } = meta;
    const airline = employerName(ctx, 'the airline');
    // Worked out once, because the subject and the body both word the period and have to agree.
    const fullYear = days >= DAYS_IN_YEAR;
    return {
      senderDept: 'crew',
      senderOrg: `${airline} People & Culture`,
      subject: `${fullYear ? 'One year' : `${days} days`} at ${airline}`,
      body: `${greet(ctx)}It has been ${fullYear ? 'a year' : `${days} days`} since you joined ${airline} and sat for the photograph on your pass. Thank you for the hours you have put in since, the early ones especially, and for being a name the roster can rely on. We are glad to have you.`,
      signOff: 'warm',
      actions: [],
    };
  },
});

export const mailEmployeeOfMonth = mailTemplate({
  id: 'mail-eom',
  category: 'Recognition',
  priority: 'normal',
  // The month is the only fact the award insists on. Flights and average score may be missing and
  // then read as 0.
  isEligible: (ctx) => typeof ctx.followUpMeta.month === 'string',
  build(ctx) {
    const meta = ctx.followUpMeta;
    // Null for a charter pilot, and missing only from a letter that an older version queued.
    const { month = previousMonthKey(ctx.now), bonus = 0, airlineName = ctx.currentAirlineName } = meta;
    // A default in destructuring replaces undefined but not null, so a null airline name comes
    // through the line above unchanged. The ?? in the sender catches it, and the letter then comes
    // from "Flight Operations · Crew Awards".
    return {
      senderDept: 'crew',
      senderOrg: `${airlineName ?? 'Flight Operations'} · Crew Awards`,
      subject: `Employee of the Month: ${formatMonth(month)}`,
      body:
        greet(ctx) +
        sentences(
          `Across ${plural(meta.flights ?? 0, 'flight')} last month, your file came back at ${meta.avg ?? 0} out of 100.`,
          `It was a short meeting: you are our Employee of the Month for ${formatMonth(month)}.`,
          'Consistency like that sets the standard for the rest of the roster, who will be walking past your photograph on their way to briefing.',
          bonus > 0 && 'A small bonus comes with the title.',
        ),
      signOff: 'warm',
      actions: bonusClaim(bonus, 'Employee of the Month bonus'),
      effectsOnArrival: [reputationChange(INBOX_EOM_REPUTATION)],
    };
  },
});
