/*
 * Lists stories tied to the pilot's career: the employer, the reputation, and the fleet type flown
 * from the home base. Each is meant for the player audience and has an eligibility test that
 * matches what its text relies on. Three build their wording from the context; the reputation
 * story has fixed wording and uses the context just to decide whether it applies.
 */
import { NEWS_DESKS } from '../desks.ts';
import type { FlavorNewsSpec } from '../flavorNews.ts';
import { base, baseWithCode, employer, fleetType, hasBase, hasEmployer, hasFleet } from '../situation.ts';

/**
 * Lowest reputation that qualifies for the selection-board story. The comparison includes the
 * limit, so 75 passes and 74 does not.
 */
const SOUGHT_AFTER_REPUTATION = 75;

export const CAREER_STORIES: readonly FlavorNewsSpec[] = [
  {
    id: 'news-employer-ontime',
    category: 'Industry',
    sender: NEWS_DESKS.network,
    subject: (ctx) => `${employer(ctx)} climbs the punctuality table`,
    // The 86 per cent here and the target of 88 at the end belong together: raise the first past
    // the second and the target makes no sense.
    body: (ctx) =>
      `The latest rankings put ${employer(ctx)} up five places, with 86 per cent of flights arriving within 15 ` +
      'minutes of schedule. The improvement began with the first departures of the day, whose delays used to be ' +
      "handed on until nightfall. Management has thanked crews and ramp teams, and set next quarter's target at 88.",
    audience: 'player',
    isEligible: hasEmployer,
  },
  {
    id: 'news-employer-growth',
    category: 'Industry',
    sender: NEWS_DESKS.network,
    // Names the employer in both headline and body, hence the hasEmployer test.
    subject: (ctx) => `${employer(ctx)} files for new routes and bases`,
    body: (ctx) =>
      `Applications lodged this week show ${employer(ctx)} seeking nine new routes and permission to station ` +
      'aircraft at two more airports. If all are granted, its flying would grow by about 12 per cent over two ' +
      'seasons. Pilots already on the list expect first refusal of the new bases.',
    audience: 'player',
    isEligible: hasEmployer,
  },
  {
    id: 'news-reputation-demand',
    category: 'Industry',
    sender: NEWS_DESKS.network,
    subject: 'Selection boards look past hours to the monitoring record',
    body:
      "Seven in ten chief pilots now ask candidates for a summary of their flight-data history, a recruiters' " +
      'survey finds. They look for stable approaches and sensible fuel decisions sustained over many months. Pilots ' +
      'with a strong record are being called before vacancies are advertised.',
    audience: 'player',
    isEligible: (ctx) => ctx.reputation >= SOUGHT_AFTER_REPUTATION,
  },
  {
    id: 'news-base-fleet-hub',
    category: 'Network',
    sender: NEWS_DESKS.network,
    subject: (ctx) => `${fleetType(ctx)} movements climb at ${base(ctx)}`,
    body: (ctx) =>
      `The ${fleetType(ctx)} made 18 per cent more take-offs and landings at ${baseWithCode(ctx)} last quarter than ` +
      'a year earlier, the largest rise of any type. Operators say its size suits the routes that are growing. The ' +
      'local maintenance firm has begun stocking wheels and brakes for it, which should shorten the odd technical ' +
      'delay.',
    audience: 'player',
    // Both tests are needed because the headline and the body each name a type and a base. With
    // either one absent, half of the sentence would have nothing to refer to.
    isEligible: (ctx) => hasBase(ctx) && hasFleet(ctx),
  },
];
