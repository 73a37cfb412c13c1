/*
 * Writes three letters of recognition: for a round number of flights, a run of smooth landings and
 * a run of punctual arrivals. Each waits for its number in the follow-up facts and quotes it in
 * subject, body and bonus label. The reputation point is an arrival effect, so it does not depend
 * on the pilot answering. The bonus is separate and is handed to bonusClaim, which supplies the
 * actions.
 */
import { sentences } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { greet, grouped } from '#main/inbox/templates/text.ts';
import { dollars } from '#shared/pilot/funds.ts';
import { bonusClaim, reputationChange } from '../answers.ts';
import { FLIGHT_OPS_DESK } from '../desks.ts';

export const mailMilestone = mailTemplate({
  id: 'mail-milestone',
  category: 'Recognition',
  priority: 'normal',
  isEligible: (ctx) => typeof ctx.followUpMeta.milestone === 'number',
  build(ctx) {
    const meta = ctx.followUpMeta;
    // No bonus means 0, which removes the sentence about it and is also what bonusClaim receives.
    const { milestone = 50, bonus = 0 } = meta;
    // Formatted once, so subject, body and claim label show the number alike. The body adds "th"
    // itself, so a milestone has to be a number with that ending, such as 50 or 100.
    const count = grouped(milestone);
    return {
      ...FLIGHT_OPS_DESK,
      subject: `${count} flights logged`,
      body:
        greet(ctx, 'plain') +
        sentences(
          `You have just completed the ${count}th flight in this logbook. That is a good many weather checks, walkarounds and approaches, and the line experience shows in your record.`,
          bonus > 0 && `A recognition bonus of ${dollars(bonus)} is yours to claim below.`,
          'Thank you for the work behind the number.',
        ),
      signOff: 'warm',
      actions: bonusClaim(bonus, `${count}-flight recognition bonus`),
      effectsOnArrival: [reputationChange(1)],
    };
  },
});

export const mailGreaserRecognition = mailTemplate({
  id: 'mail-greaser-recognition',
  category: 'Recognition',
  priority: 'routine',
  // Zero would pass this check as well; whoever queues the letter decides how long a streak has to
  // be.
  isEligible: (ctx) => typeof ctx.followUpMeta.streak === 'number',
  build(ctx) {
    const meta = ctx.followUpMeta;
    const { streak = 3, bonus = 0 } = meta;
    // The condition yields false when there is no bonus, and sentences receives that in place of
    // the text. This letter leaves the amount out of the prose, unlike the milestone one.
    return {
      ...FLIGHT_OPS_DESK,
      subject: `Commendation: ${streak} smooth landings in a row`,
      body:
        greet(ctx, 'plain') +
        sentences(
          `That makes ${streak} smooth landings back to back. The cabin noticed first, as it always does, and the data has since persuaded this office. One can be put down to a kind wind; a run of them means a pilot who is properly in command of the aircraft.`,
          bonus > 0 && 'You will find a bonus attached below.',
        ),
      signOff: 'warm',
      actions: bonusClaim(bonus, `${streak}-greaser streak bonus`),
      effectsOnArrival: [reputationChange(1)],
      meta: { streak },
    };
  },
});

export const mailOnTimeStreak = mailTemplate({
  id: 'mail-on-time-streak',
  category: 'Recognition',
  priority: 'routine',
  isEligible: (ctx) => typeof ctx.followUpMeta.streak === 'number',
  build(ctx) {
    const meta = ctx.followUpMeta;
    // The defaults only matter when build runs without the facts: a streak of 5 and no bonus.
    const { streak = 5, bonus = 0 } = meta;
    // Sender fields are spelled out because this pairs the dispatch department with the name
    // Flight Operations, which neither of the two desk constants does. The streak is kept in the
    // meta, as with the smooth landings.
    return {
      senderDept: 'dispatch',
      senderOrg: 'Flight Operations',
      subject: `On-time streak: ${streak} flights`,
      body:
        greet(ctx, 'plain') +
        sentences(
          `Our board shows ${streak} arrivals in a row inside the on-time window against your name. Each one was a stand we did not have to replan and a connection nobody had to run for, and that is what keeps a network moving and passengers coming back.`,
          bonus > 0 && 'Do claim the bonus below.',
          'Good, dependable flying.',
        ),
      signOff: 'warm',
      actions: bonusClaim(bonus, `${streak}-flight on-time streak bonus`),
      effectsOnArrival: [reputationChange(1)],
      meta: { streak },
    };
  },
});
