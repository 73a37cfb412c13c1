/*
 * Writes the two letters that bring a new pilot aboard: the welcome after signing and the
 * invitation to choose a fleet for the first type rating. The welcome depends on the airline id in
 * its follow-up facts. The course letter takes its fleets from the current context instead, and
 * turns each into a line of text and a button that opens training for that group.
 */
import { lines, paragraphs, withAside } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { greet } from '#main/inbox/templates/text.ts';
import { linkAction } from '../answers.ts';
import { employerName } from './employerName.ts';

export const mailContractSigned = mailTemplate({
  id: 'mail-contract-signed',
  category: 'Contract',
  priority: 'normal',
  // Only the id is required; a missing airline name is covered by employerName below.
  isEligible: (ctx) => typeof ctx.followUpMeta.airlineId === 'number',
  build(ctx) {
    const airline = employerName(ctx, 'your airline');
    return {
      senderDept: 'crew',
      senderOrg: `${airline} People & Culture`,
      subject: `Your employment contract with ${airline}`,
      body: `${greet(ctx)}Welcome to ${airline}. Your contract has been countersigned and is active from today, and Crew Planning holds a copy on file. If you need a type rating for our fleet, Flight Training will write to you as soon as one of our courses is open to you. Rostering starts as soon as you hold one.`,
      signOff: 'neutral',
      actions: [
        linkAction('view', 'View contract', 'contracts'),
        linkAction('open-schedule', 'Open schedule', 'flights'),
      ],
      meta: { airlineId: ctx.followUpMeta.airlineId },
    };
  },
});

export const mailAirlineRatingChoice = mailTemplate({
  id: 'mail-airline-rating-choice',
  category: 'Training',
  priority: 'important',
  ttlMs: null,
  // With no fleet on offer the letter would have an empty list and no buttons.
  isEligible: (ctx) => ctx.airlineRatingChoices.length > 0,
  build(ctx) {
    const choices = ctx.airlineRatingChoices;
    // Decides three phrasings together: the count of open fleets, the fee sentence and the button
    // label. One fleet gives "Book the Boeing 737 course"; with two, the buttons read just "Boeing
    // 737" and "ATR".
    const single = choices.length === 1;
    // Types equal to the label are filtered out so that a fleet is not repeated in its own
    // brackets. Action ids are built from groupKey, so the keys have to differ between choices.
    return {
      senderDept: 'crew',
      senderOrg: `${ctx.currentAirlineName ?? 'your airline'} Flight Training`,
      subject: 'Type rating course: your fleet assignment',
      body:
        greet(ctx) +
        paragraphs(
          'Welcome from all of us in the training building. Your contract includes an initial type rating at our expense. Tell us which fleet you would like to be trained onto and we will book the course.',
          `On your licence and hours, ${single ? 'one fleet is' : `${choices.length} of our fleets are`} open to you. The course fee is covered ${single ? 'in full' : 'whichever you choose'}. What you owe us is the check ride, which you fly and an examiner marks; pass it and the rating is issued at the gate.`,
          lines(
            ...choices.map(
              ({ label, fleetTypes }) =>
                `  ${withAside(label, fleetTypes.filter((type) => type !== label).join(', '))}`,
            ),
          ),
          'Crew Planning rosters nobody until the rating is on the licence, so the sooner you pick, the sooner you fly. Choose below to open the booking.',
        ),
      signOff: 'neutral',
      actions: choices.map(({ groupKey, label }) =>
        linkAction(`train-${groupKey}`, single ? `Book the ${label} course` : label, 'training', {
          trainingGroupKey: groupKey,
        }),
      ),
      meta: { airlineId: ctx.currentAirlineId },
    };
  },
});
