/*
 * Lists stories that pair their text with an event, a chance and a cooldown. Completed flights are
 * named by two of them; a licence earned, an aircraft bought and a level gained by one each. Three
 * also depend on the pilot's situation and carry an eligibility test, while the last two have
 * fixed text and none. Cooldowns are written as a number of days times DAY_MS and run from 5 days
 * to 30.
 */
import { DAY_MS } from '#shared/math/durations.ts';
import { NEWS_DESKS } from '../desks.ts';
import type { FlavorNewsSpec } from '../flavorNews.ts';
import { base, hasBase } from '../situation.ts';

/**
 * The figure is also written into the story as "a hundred sectors" in the headline and "100
 * sectors" in the body, so the three have to change together.
 */
const VETERAN_SECTORS = 100;

/** Stories that may land the moment the pilot does something, as well as on an ambient turn. */
export const TRIGGERED_STORIES: readonly FlavorNewsSpec[] = [
  {
    id: 'news-t-recent-field',
    category: 'Airport',
    sender: NEWS_DESKS.network,
    // An empty list yields undefined through the optional chaining, and the general phrase takes
    // over. It also covers a first entry whose city is empty, which the eligibility test does not
    // rule out.
    subject: (ctx) => `Movements climb at ${ctx.recentAirports[0]?.city || 'regional fields'}`,
    // Reads the name where the headline reads the city, so each has its own fallback and one may
    // be used without the other.
    body: (ctx) =>
      `Traffic at ${ctx.recentAirports[0]?.name || 'several regional fields'} is running 9 per cent ahead of last ` +
      'year, with visiting aircraft making up most of the increase. Handlers have added an evening shift to cope. ' +
      'Crews planning to stay more than two hours are advised to book parking ahead.',
    audience: 'player',
    // One entry is enough, since the text looks at the first element and no further.
    isEligible: (ctx) => ctx.recentAirports.length > 0,
    cooldownMs: 5 * DAY_MS,
    triggers: [{ event: 'flightCompleted', chance: 0.12 }],
  },
  {
    id: 'news-t-line-veterans',
    category: 'People',
    sender: NEWS_DESKS.crewRoom,
    subject: 'Another group of line pilots passes a hundred sectors',
    body: (ctx) =>
      `The crew-room board at ${base(ctx)} has gained several names, each with 100 sectors in the logbook. Training ` +
      'captains regard it as the point at which the routine has become easy and the checklist needs reading with ' +
      'most care. Custom requires those named to supply the cake.',
    audience: 'player',
    // The base is needed for the text and the flight count for the claim. With a base, 99 flights
    // is too few and 100 qualifies.
    isEligible: (ctx) => hasBase(ctx) && ctx.flightCount >= VETERAN_SECTORS,
    cooldownMs: 30 * DAY_MS,
    triggers: [{ event: 'flightCompleted', chance: 0.3 }],
  },
  {
    id: 'news-t-rating-courses',
    category: 'Labour',
    sender: NEWS_DESKS.network,
    // Names the base in both headline and body, so the test is hasBase; the licence itself matters
    // only to the trigger.
    subject: (ctx) => `Type-rating courses at ${base(ctx)} book out`,
    body: (ctx) =>
      `Every place on the next four courses at ${base(ctx)} has been taken, over half of them by pilots paying ` +
      'their own way. Examiners are testing six days a week, with a first-time pass rate of 81 per cent. Those who ' +
      'have just qualified appear to have timed it well.',
    audience: 'player',
    isEligible: hasBase,
    cooldownMs: 14 * DAY_MS,
    triggers: [{ event: 'licenseEarned', chance: 0.5 }],
  },
  {
    id: 'news-t-used-turnover',
    category: 'Markets',
    sender: NEWS_DESKS.markets,
    subject: 'Busy week on the second-hand market',
    body:
      'The registries recorded 134 changes of ownership last week, the most this year. Many buyers were working ' +
      'pilots setting up with a single aircraft. Prices have barely moved, but the wait for a pre-purchase ' +
      'inspection has stretched to 12 days.',
    cooldownMs: 14 * DAY_MS,
    triggers: [{ event: 'aircraftPurchased', chance: 0.4 }],
  },
  {
    id: 'news-t-command-upgrades',
    category: 'Labour',
    sender: NEWS_DESKS.crewRoom,
    subject: 'Command upgrades are coming years sooner',
    body:
      'Retirements and fleet growth have cut the typical wait for the left seat from eleven years to six. Airlines ' +
      'have lengthened their command courses to make up for the bad nights that candidates have not yet had. First ' +
      "officers are advised to start thinking through the captain's decisions now, while they are still someone " +
      "else's.",
    cooldownMs: 21 * DAY_MS,
    triggers: [{ event: 'levelUp', chance: 0.35 }],
  },
];
