/*
 * Writes the formal warning and the dismissal that can follow it. Both take their reason from the
 * follow-up facts: "standing" selects the text about reputation, anything else the text about
 * flying. The warning has no consequence of its own and only leads to the logbook. The dismissal
 * carries the effect that ends the employment, attached to its acknowledge button.
 */
import { paragraphs, sentences } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { greet } from '#main/inbox/templates/text.ts';
import { OPEN_LOGBOOK } from '../answers.ts';
import { employerName } from './employerName.ts';

/**
 * Depends on no facts of the letter, so it is built once when the module loads.
 */
const STANDING_WARNING = paragraphs(
  'Your standing in the industry has fallen to a point at which this operation has to take a view on it. Your handling of the aircraft is not in question. But cancelled rotations, legs handed back and complaints have added up, and wherever your name is mentioned, ours is mentioned with it.',
  'Please treat this letter as a formal warning. A clean run, with every trip you accept flown to its end, will settle the matter. Without one, your position will be reviewed.',
);

function flyingWarning(average: number | undefined): string {
  // The fragment brings its own comma, so the sentence closes properly with or without it. The
  // test is against undefined, so an average of 0 is still quoted as "0 out of 100".
  const assessment = average === undefined ? '' : `, on a rolling assessment of ${average} out of 100`;
  return `A review of your recent sectors puts your flying below the standard this operation requires${assessment}. Anyone can have one poor day; this is a run of them, and so this letter is a formal warning. Bring your next rotations back to standard and the matter will be closed. If they show no improvement, your position will be reviewed.`;
}

export const mailPerformanceWarning = mailTemplate({
  id: 'mail-performance-warning',
  category: 'Notice',
  priority: 'important',
  isEligible: (ctx) => typeof ctx.followUpMeta.joinedAt === 'number',
  build(ctx) {
    const meta = ctx.followUpMeta;
    // A missing or unfamiliar reason counts as a matter of flying, in the subject as well as in
    // the body.
    const standing = meta.reason === 'standing';
    return {
      senderDept: 'flight-ops',
      senderOrg: `${employerName(ctx, 'your employer')} Flight Standards`,
      subject: standing ? 'Notice: your record with us' : 'Notice: recent performance review',
      body: greet(ctx) + (standing ? STANDING_WARNING : flyingWarning(meta.avg)),
      signOff: 'formal',
      actions: [OPEN_LOGBOOK],
    };
  },
});

/** The employment ends when the letter is acknowledged, not when it arrives. */
export const mailTermination = mailTemplate({
  id: 'mail-termination',
  category: 'Notice',
  priority: 'urgent',
  // The letter names the airline that decided on the dismissal. A pilot who has since moved from
  // airline 7 to 8 no longer matches, which keeps the old employer from ending the new job.
  isEligible: ({ followUpMeta: { airlineId }, currentAirlineId }) =>
    typeof airlineId === 'number' && airlineId === currentAirlineId,
  build(ctx) {
    const meta = ctx.followUpMeta;
    const airline = employerName(ctx, 'your employer');
    // Used for both the effect and the meta, so the two name the same airline.
    const { airlineId } = meta;
    // Without an airline id the button has no effects, since there would be nothing to terminate.
    // The explicit undefined check lets an id of 0 through.
    return {
      senderDept: 'crew',
      senderOrg: `${airline} People & Culture`,
      subject: `Notice regarding your position at ${airline}`,
      body:
        greet(ctx) +
        paragraphs(
          sentences(
            meta.reason === 'standing'
              ? 'Your standing has not improved since we warned you about it, and we have therefore decided to release you from your position.'
              : 'Despite our earlier warning, your flying has remained below the standard of the line, and the decision has been taken to release you from your position.',
            'We thank you for the time you have given us and wish you well in whatever you fly next. Your flight record and your type ratings are your own, and they leave with you.',
          ),
          `This concludes your employment with ${airline}.`,
        ),
      signOff: 'formal',
      actions: [
        {
          id: 'acknowledge',
          label: 'Acknowledge',
          kind: 'acknowledge',
          consequenceText: `Employment with ${airline} ends`,
          effects:
            airlineId === undefined ? [] : [{ type: 'airlineTerminate', airlineId, when: { kind: 'immediate' } }],
        },
      ],
      meta: { airlineId },
    };
  },
});
