/*
 * Builds an airline's answer to a pilot's application, either an acceptance with a contract to
 * sign or a refusal. Both read the airline from the follow-up meta and come from its recruitment
 * desk. The acceptance has one fixed text, while the refusal picks one of several by airline id.
 * Neither judges the application: that is settled by which of the two is sent.
 */
import { paragraphs, withAside } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { greet, pick } from '#main/inbox/templates/text.ts';
import type { NonEmpty } from '#shared/random/Rng.ts';
import { airlineNameIn, recruitmentDesk, reviewContractAction } from './airlineFacts.ts';

/**
 * Each text says that the licence and experience were sufficient and that the pilot's reputation
 * for cancelled work was the reason. They suit a refusal on those grounds alone, so a refusal for
 * too few hours, say, would need a list of its own. Each returns two finished paragraphs without a
 * salutation, since the letter puts the greeting in front.
 */
const REJECTION_LINES: NonEmpty<(airline: string) => string> = [
  (airline) =>
    paragraphs(
      `Thank you for applying to ${airline}. The board considered your file at its last sitting and has decided not to take it further.`,
      'Your licence and hours meet our requirements. The difficulty is your standing: we take up references on every candidate, and yours spoke of work accepted and then cancelled. We would read a fresh application with an open mind once that has had time to settle.',
    ),
  (airline) =>
    paragraphs(
      `I am sorry to say that ${airline} will not be inviting you to the next stage. You are owed a reason, and I would sooner give the real one than tell you the field was strong.`,
      'Nobody here doubts your qualifications. But chief pilots ring one another, and when ours asked about you, what came back was flying handed back at short notice. Put a steady run behind you and write to us again.',
    ),
  (airline) =>
    paragraphs(
      `Your application to ${airline} passed our technical screening but not the background enquiries that follow it, and it has now been closed.`,
      'No further rating or number of hours would have altered the result. Our schedule has little slack in it, and your present reputation among operators does not assure us that a trip given to you will be flown. This decision is no bar to reapplying when your record says otherwise.',
    ),
  (airline) =>
    paragraphs(
      `We were pleased that you thought of ${airline}, which makes this a harder letter to write. We cannot go ahead with your application this time.`,
      'On paper you are exactly what we advertise for, licence, logbook and all. It is your name around the industry that gave us pause, as too many of the people we spoke to remembered having to find cover for you. Memories in this business are shorter than people think. Give them something better to remember, then try us again.',
    ),
];

export const mailAirlineApplicationReply = mailTemplate({
  id: 'mail-airline-application-reply',
  category: 'Offer',
  priority: 'important',
  // Tested by type and not by truth, so an airline with id 0 would count as well. The refusal has
  // the same test.
  isEligible: (ctx) => typeof ctx.followUpMeta.airlineId === 'number',
  build(ctx) {
    const meta = ctx.followUpMeta;
    // The name goes through airlineNameIn, which turns a missing one into "the airline", but the
    // code may stay undefined.
    const { airlineId, airlineIcao } = meta;
    const airlineName = airlineNameIn(meta);
    // The desk is the applied-to airline's, built from the same meta as the text, so the
    // letterhead and the body name the same carrier. The action carries the airline id, because
    // that is how the contracts page learns which contract to open.
    return {
      ...recruitmentDesk(meta),
      subject: `Your application to ${airlineName}`,
      body: `${greet(ctx)}Thank you for applying to ${withAside(airlineName, airlineIcao)}. We have been through your record and your licences, and the answer is yes: we would like you to join us as a First Officer. Your employment contract has been drawn up, with the terms, the pay and your base set out in full. Open it below, read it at your own pace and sign when you are satisfied.`,
      signOff: 'neutral',
      actions: [reviewContractAction('sign', 'Review & sign contract', airlineId)],
      meta: { airlineId, airlineName, airlineIcao },
    };
  },
});

export const mailAirlineApplicationRejected = mailTemplate({
  id: 'mail-airline-application-rejected',
  category: 'Notice',
  priority: 'normal',
  // An acceptance would be eligible on the same meta, so eligibility cannot tell the two answers
  // apart.
  isEligible: (ctx) => typeof ctx.followUpMeta.airlineId === 'number',
  build(ctx) {
    const meta = ctx.followUpMeta;
    // Picks the wording as well as naming the airline. Nothing but the id and the list goes into
    // the choice, so it does not depend on the pilot or the date. The 0 stands in for a missing
    // id, which the eligibility test already excludes.
    const { airlineId } = meta;
    const airlineName = airlineNameIn(meta);
    // There is no contract to open and nothing to answer, so the actions are empty. The pilot's
    // reputation is left alone too: the letter cites it but does not lower it further.
    return {
      ...recruitmentDesk(meta),
      subject: `Your application to ${airlineName}`,
      body: greet(ctx) + pick(REJECTION_LINES, airlineId ?? 0)(airlineName),
      signOff: 'formal',
      actions: [],
      meta: { airlineId, airlineName },
    };
  },
});
