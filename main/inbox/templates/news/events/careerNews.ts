/*
 * Writes news items about milestones in the pilot's own career. In each template isEligible looks
 * at followUpMeta for the fact the story depends on, and build then turns the context into a
 * sender, subject and body with no actions. The two steps share no state, so build repeats its own
 * fallbacks for optional details. CAREER_NEWS gathers the templates for export; one left out of
 * that list would not be reachable from outside.
 */
import { type InboxTemplate, newsTemplate } from '#main/inbox/templates/template.ts';
import { plural } from '#shared/text/plural.ts';
import { NEWS_DESKS } from '../desks.ts';
import { homePlace } from '../situation.ts';

const newsFirstAirline = newsTemplate({
  id: 'news-first-airline',
  category: 'People',
  priority: 'normal',
  // Only the type is checked, so an empty name passes and is dealt with in build.
  isEligible: ({ followUpMeta }) => typeof followUpMeta.airlineName === 'string',
  build(ctx) {
    // || rather than ?? makes an empty name fall back too, giving 'contract with the airline'.
    const airline = ctx.followUpMeta.airlineName || 'the airline';
    const place = homePlace(ctx);
    // Optional clauses carry their own leading space, so leaving one out does not double a gap.
    // With a flightCount of 0 the freelance clause goes; from 1 upwards it appears.
    return {
      sender: NEWS_DESKS.crewRoom,
      subject: `${ctx.pilotName} signs first airline contract with ${airline}`,
      body:
        `${ctx.pilotName}${place ? ` from ${place}` : ''} has signed a first airline contract, joining ${airline}` +
        `${ctx.flightCount > 0 ? ' after a spell of freelance and charter flying' : ''}. It is a rite of passage that ` +
        'comes with a staff number, a roster and somebody else to order the fuel. Colleagues wish the new arrival a long stint on the line.',
      actions: [],
    };
  },
});

const newsRankCaptain = newsTemplate({
  id: 'news-rank-captain',
  category: 'People',
  priority: 'normal',
  // The reputation story has the same test, so scope alone cannot tell the two apart.
  isEligible: ({ followUpMeta }) => followUpMeta.scope === 'career',
  build({ pilotName, currentAirlineName: airline }) {
    // A pilot without an airline gets the peers' closing line, in step with the body dropping ' at
    // …'.
    const closing = airline
      ? `Confirming the promotion, ${airline} cited a consistent record in the right-hand seat.`
      : 'Peers across the field have congratulated the new commander.';
    return {
      sender: NEWS_DESKS.crewRoom,
      subject: `${pilotName} earns the rank of Captain`,
      body:
        `${pilotName} has been promoted to Captain${airline ? ` at ${airline}` : ''}, taking the left seat and with ` +
        `it the last word on every flight. The four stripes cap a steady climb through the ranks. ${closing}`,
      actions: [],
    };
  },
});

const newsTopReputation = newsTemplate({
  id: 'news-top-reputation',
  category: 'People',
  priority: 'normal',
  isEligible: ({ followUpMeta }) => followUpMeta.scope === 'career',
  build: ({ pilotName }) => ({
    sender: NEWS_DESKS.network,
    subject: `${pilotName} reaches the top of the reputation table`,
    body:
      `${pilotName} now has a top-grade reputation in the industry, a standing that few pilots hold and fewer keep. ` +
      'Recruiters and chief pilots read it as shorthand for clean flying and arrivals that can be relied on. As ' +
      'anyone who has been there will say, the hard part is staying.',
    actions: [],
  }),
});

const newsCareerAnniversary = newsTemplate({
  id: 'news-career-anniversary',
  category: 'People',
  priority: 'normal',
  isEligible: ({ followUpMeta }) => typeof followUpMeta.years === 'number',
  // The default replaces only undefined; a years value of 0 stays 0.
  build({ pilotName, currentAirlineName: airline, followUpMeta: { years = 1 } }) {
    const span = plural(years, 'year');
    // Returns years after the default is applied, so the stored value matches the printed span.
    return {
      sender: NEWS_DESKS.crewRoom,
      subject: `${pilotName} marks ${span} in aviation`,
      body:
        `${pilotName}${airline ? `, currently flying the line at ${airline},` : ''} this week marks ${span} since ` +
        'the first entry in the logbook. It is a career built one sector at a time, early starts and all. The crew ' +
        'room raises a cup of its worst coffee to the next chapter.',
      actions: [],
      meta: { years },
    };
  },
});

/** The paper's notices of the turning points in the pilot's own career. */
export const CAREER_NEWS: readonly InboxTemplate[] = [
  newsFirstAirline,
  newsRankCaptain,
  newsTopReputation,
  newsCareerAnniversary,
];
