/*
 * Writes the mail that books the pilot for a check ride, provided the meta holds a string
 * contractId. The letter runs from the booking through the marking and any hard limits to a
 * closing word of advice. Booking and marking each turn the same meta into one paragraph, and
 * missing values are replaced by general wording or default numbers.
 */
import { lines, paragraphs, sentences } from '#main/inbox/templates/prose.ts';
import { TRAINING_SENDER } from '#main/inbox/templates/senders.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import { greet, grouped } from '#main/inbox/templates/text.ts';
import { joinWithAnd } from '#shared/text/joinWithAnd.ts';
import { OPEN_LIVE_FLIGHT } from '../answers.ts';
import { plannedRoute, routeSeed } from '../flightNames.ts';

/**
 * Any field may be absent, which is why the helpers below give fallbacks.
 */
type Checkride = Partial<MetaOf<'mail-checkride-briefing'>>;

export const mailCheckrideBriefing = mailTemplate({
  id: 'mail-checkride-briefing',
  category: 'Training',
  priority: 'important',
  isEligible: (ctx) => typeof ctx.followUpMeta.contractId === 'string',
  build(ctx) {
    const meta = ctx.followUpMeta;
    // A missing list becomes an empty one, and the heading for the limits is then left out
    // together with its lines.
    const { limits = [] } = meta;
    return {
      senderDept: 'flight-ops',
      senderSeed: routeSeed(meta),
      senderOrg: TRAINING_SENDER,
      subject: `Check ride: ${meta.groupLabel ?? 'the rating'}, ${plannedRoute(meta)}`,
      body:
        greet(ctx) +
        paragraphs(
          booking(meta),
          marking(meta),
          limits.length > 0 && lines('Hard limits for the day:', ...limits.map((limit) => `  · ${limit}`)),
          'Break one limit and the examiner cannot sign you off, however well the rest has gone. The course covers this attempt either way, so there is nothing to be gained by hurrying. Take your time on the walkaround.',
        ),
      signOff: 'warm',
      actions: [OPEN_LIVE_FLIGHT],
    };
  },
});

/**
 * The label is a piece of its own, so the sentence still runs on without it: "You are booked for
 * your check ride". With no attempt figures it reads "attempt 1 of 3".
 */
function booking(meta: Checkride): string {
  return sentences(
    'You are booked for your',
    meta.groupLabel,
    `check ride, attempt ${meta.attempt ?? 1} of ${meta.attemptsTotal ?? 3}.`,
    `It is a single sector, ${plannedRoute(meta)}, ${grouped(meta.distanceNm ?? 0)} NM in the ${meta.aircraftName ?? 'aircraft'}, with an examiner in the other seat.`,
  );
}

/**
 * The sentence on areas needs at least one of them, or it would end after "covers". The pass mark
 * shown is 70 when minScore is missing, but a given 0 would be kept, since ?? replaces only null
 * and undefined.
 */
function marking(meta: Checkride): string {
  const tier = meta.tierLabel;
  const { areas = [] } = meta;
  return sentences(
    `Ratings in ${tier ? `the ${tier} class` : 'this class'} have a marking sheet of their own.`,
    areas.length > 0 && `Yours covers ${joinWithAnd(areas)}.`,
    `Each area is scored out of 100 and weighted as stated, and an overall ${meta.minScore ?? 70} or better puts the rating in your licence at the gate.`,
  );
}
