/*
 * Builds the letters about a pilot's standing: a new level, a reputation milestone and a fall in
 * reputation. The figure comes from the follow-up meta, where its presence as a number is what
 * admits each letter. The level letter adds a point of reputation on arrival, the milestone can
 * offer a bonus to claim, and the drop is words alone.
 */
import { sentences } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { greet } from '#main/inbox/templates/text.ts';
import { bonusClaim, reputationChange } from '../answers.ts';
import { FLIGHT_OPS_DESK } from '../desks.ts';

export const mailLevelUp = mailTemplate({
  id: 'mail-level-up',
  category: 'Recognition',
  priority: 'normal',
  isEligible: (ctx) => typeof ctx.followUpMeta.level === 'number',
  build(ctx) {
    // The level in the meta wins over the pilot's current one, so the letter names the level it
    // was raised for, even if the pilot has climbed again by the time it is built.
    const { level = ctx.level } = ctx.followUpMeta;
    return {
      ...FLIGHT_OPS_DESK,
      subject: `Pilot file updated: Level ${level}`,
      body: `${greet(ctx, 'plain')}We have audited your logbook, the columns add up, and your file now stands at Level ${level}. The change is entered against your record, where any operator reviewing you will see it. There is nothing you need to do.`,
      signOff: 'neutral',
      actions: [],
      effectsOnArrival: [reputationChange(1)],
      meta: { level },
    };
  },
});

export const mailReputationMilestone = mailTemplate({
  id: 'mail-reputation-milestone',
  category: 'Recognition',
  priority: 'normal',
  // The drop letter has the very same test, and neither looks at the direction of the change.
  // Whatever schedules a letter must therefore pick the right template for a rise or a fall.
  isEligible: (ctx) => typeof ctx.followUpMeta.reputation === 'number',
  build(ctx) {
    // As with the level, the figure from the meta comes first. It does not appear in the text,
    // only in the label of the claim: 70 gives "Reputation 70 recognition bonus".
    const { reputation = ctx.reputation, bonus = 0 } = ctx.followUpMeta;
    return {
      ...FLIGHT_OPS_DESK,
      subject: 'Word is getting around',
      body:
        greet(ctx, 'plain') +
        sentences(
          'This is a small industry and it talks, mostly in crew buses and hotel lobbies. Your name has been travelling well. Chief pilots notice a clean record long before they say so, and you may find doors opening that you had not got round to knocking on.',
          bonus > 0 && 'In the meantime, a recognition bonus is yours to claim below.',
        ),
      signOff: 'warm',
      actions: bonusClaim(bonus, `Reputation ${reputation} recognition bonus`),
      meta: { reputation },
    };
  },
});

export const mailReputationDrop = mailTemplate({
  id: 'mail-reputation-drop',
  category: 'Notice',
  priority: 'important',
  isEligible: (ctx) => typeof ctx.followUpMeta.reputation === 'number',
  build(ctx) {
    // Nothing happens on arrival. The letter reports a loss that has already been counted, so an
    // effect here would count it twice.
    return {
      senderDept: 'flight-ops',
      senderOrg: 'Flight Standards',
      subject: 'A word about your record',
      body: `${greet(ctx, 'plain')}This is between the two of us. Your name has been coming up in the wrong sort of conversation lately, and I would want to be told if it were mine. Standing travels fast among chief pilots, and faster on the way down. Do not try to argue with it. Take work you know you can finish, fly it cleanly, and after a decent run they will have found somebody else to talk about.`,
      signOff: 'warm',
      actions: [],
      meta: { reputation: ctx.followUpMeta.reputation },
    };
  },
});
