/*
 * Lists industry stories as data. Four are fixed strings, some with slots in braces for an airline
 * or a hub, and can be told to anyone as far as their own entries say. The last is built from the
 * context and names the pilot's base, so it alone is marked for the player audience and carries an
 * eligibility test.
 */
import { NEWS_DESKS } from '../desks.ts';
import type { FlavorNewsSpec } from '../flavorNews.ts';
import { base, baseWithCode, hasBase } from '../situation.ts';

/**
 * The codeshare story needs two airlines in one sentence, so the second has a slot name of its
 * own, {carrier2}. Repeating {carrier} would leave nothing to tell the partners apart. The braces
 * have no dollar sign and stay in the string as written.
 */
export const INDUSTRY_STORIES: readonly FlavorNewsSpec[] = [
  {
    id: 'news-industry-traffic',
    category: 'Industry',
    sender: NEWS_DESKS.network,
    subject: 'Passenger traffic passes its pre-downturn peak',
    body:
      'Airlines carried 2.4 per cent more people last quarter than in the best quarter before the slump, and did it ' +
      'with fewer flights. Load factors averaged 84 per cent. Planners at {carrier} say holidays and family visits ' +
      'came back first, and that the Tuesday-morning business traveller is still a tenth short.',
  },
  {
    id: 'news-industry-hiring',
    category: 'Industry',
    sender: NEWS_DESKS.network,
    subject: '{carrier} reopens direct-entry hiring',
    body:
      'For the first time in four years, {carrier} is taking experienced pilots from outside as well as promoting ' +
      'its own. It has 60 seats to fill and will run simulator assessments every fortnight until they are gone. ' +
      'Recruiters say that recent, varied flying will count for more than a large total in the logbook.',
  },
  {
    id: 'news-industry-alliance',
    category: 'Industry',
    sender: NEWS_DESKS.network,
    subject: '{carrier} and {carrier2} widen their codeshare',
    body:
      "The partners will put their codes on a further 38 of each other's routes, with bags checked through and " +
      'loyalty points earned on both. Most of the new journeys connect at {worldHub}, where the two are moving to ' +
      'neighbouring gates. They expect to exchange 190,000 passengers in the first year.',
  },
  {
    id: 'news-industry-lowcost',
    category: 'Industry',
    sender: NEWS_DESKS.network,
    subject: 'Low-cost operators move in on the legacy trunk routes',
    body:
      'Having run out of unserved holiday towns, the budget airlines are opening 54 routes between main airports at ' +
      'business hours. Fares on the first of them fell by 23 per cent within a month. The established carriers are ' +
      'replying with hand-baggage-only tickets and reminders that they fly eight times a day.',
  },
  {
    id: 'news-industry-base',
    category: 'Industry',
    sender: NEWS_DESKS.network,
    // Uses the shorter form of the base in the headline; the body takes the one from baseWithCode.
    subject: (ctx) => `Operators weigh a crew base at ${base(ctx)}`,
    // Only the base comes from the context. The cost and the number of pilots are fixed prose and
    // do not vary with the size of the field.
    body: (ctx) =>
      `Two operators have asked for terms on office space and overnight parking at ${baseWithCode(ctx)}. Both now ` +
      'bring crews in from elsewhere, at a cost in taxis and hotel rooms that one puts at $70,000 a month. A base ' +
      'would start with about 25 pilots, and those who already live nearby would be approached first.',
    audience: 'player',
    isEligible: hasBase,
  },
];
