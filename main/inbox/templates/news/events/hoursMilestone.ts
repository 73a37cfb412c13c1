/*
 * Turns a follow-up that carries a flight-hours figure into a news item congratulating the pilot.
 * The eligibility test looks for a numeric hours value; build then has wording pick a lead and a
 * tribute by the size of that total, and joins them around a fixed logbook sentence.
 */
import { newsTemplate } from '#main/inbox/templates/template.ts';
import type { TemplateContext } from '#main/inbox/templates/templateContext.ts';
import { grouped } from '#main/inbox/templates/text.ts';
import { NEWS_DESKS } from '../desks.ts';
import { homePlace } from '../situation.ts';

const LOGBOOK_SENTENCE =
  'The figure at the foot of the page is the sum of every departure, approach and landing, each flown one at a time.';

/** The opening sentence, and what the colleagues have to say. */
function wording(ctx: TemplateContext, hours: number): { lead: string; tribute: string } {
  const total = `${grouped(hours)} flight hours`;
  const place = homePlace(ctx);
  // Brings its own leading space, so without a place the sentence closes up with no gap before its
  // full stop or comma.
  const outOf = place ? ` out of ${place}` : '';
  // Tiers run from the highest down and the first match returns, so their order matters: 3,000
  // hours fails here and stops at 2,500. Were the 1,000 test first, it would catch that total too.
  if (hours >= 10_000) {
    return {
      lead: `${ctx.pilotName} has logged ${total}, a milestone that few aviators reach.`,
      tribute: 'call it the mark of a true veteran',
    };
  }
  if (hours >= 2_500) {
    return {
      lead: `Seasoned pilot ${ctx.pilotName} has passed ${total}${outOf}.`,
      tribute: 'speak of a steady hand, and one they are glad to see on a bad-weather day',
    };
  }
  if (hours >= 1_000) {
    return {
      lead: `${ctx.pilotName} has crossed ${total}${outOf}, the sign of a career hitting its stride.`,
      tribute: 'were quick with their congratulations on the fourth digit',
    };
  }
  return {
    lead: `${ctx.pilotName} has reached ${total}${outOf}, an early milestone and one that pilots tend to remember.`,
    tribute: 'send their congratulations, with a request for many more smooth landings',
  };
}

export const newsHoursMilestone = newsTemplate({
  id: 'news-hours-milestone',
  category: 'People',
  priority: 'normal',
  // A typeof test, not a truthiness test, so a count of 0 still qualifies.
  isEligible: ({ followUpMeta }) => typeof followUpMeta.hours === 'number',
  build(ctx) {
    const { hours = 0 } = ctx.followUpMeta;
    const { lead, tribute } = wording(ctx, hours);
    // The subject must stay plural, because each tribute starts with its verb: "Fellow pilots at
    // the field" plus "call it the mark of a true veteran".
    const colleagues = ctx.currentAirlineName
      ? `Colleagues at ${ctx.currentAirlineName}`
      : 'Fellow pilots at the field';
    return {
      sender: NEWS_DESKS.crewRoom,
      subject: `${ctx.pilotName} reaches ${grouped(hours)} flight hours`,
      body: `${lead} ${LOGBOOK_SENTENCE} ${colleagues} ${tribute}.`,
      actions: [],
    };
  },
});
