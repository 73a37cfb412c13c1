/*
 * Lists stories about routes and timetables. The first two are built from the context around the
 * pilot's base and marked for the player audience; the third is fixed text with no test of its
 * own.
 */
import { NEWS_DESKS } from '../desks.ts';
import type { FlavorNewsSpec } from '../flavorNews.ts';
import { base, baseWithCode, hasAirlineBase } from '../situation.ts';

export const NETWORK_STORIES: readonly FlavorNewsSpec[] = [
  {
    id: 'news-network-newroute',
    category: 'Network',
    sender: NEWS_DESKS.network,
    // Two kinds of slot meet in this template: ${base(ctx)} is filled in as the function runs,
    // whereas {carrier}, lacking the dollar sign, comes out as literal text.
    subject: (ctx) => `{carrier} to open a long-haul service from ${base(ctx)}`,
    body: (ctx) =>
      `Three flights a week are planned by {carrier} from ${baseWithCode(ctx)}, in what will be the longest sector ` +
      'in its timetable. The case rests on some 41,000 people a year who already make the journey with a change of ' +
      'aircraft. Local exporters have promised freight for the hold, and a fourth weekly flight will follow if the ' +
      'first year goes well.',
    audience: 'player',
    // Long-haul flying is announced just for a base whose type is exactly "large". A missing type
    // fails the comparison too, so no separate check is needed.
    isEligible: (ctx) => ctx.homeBaseType === 'large',
  },
  {
    id: 'news-network-frequency',
    category: 'Network',
    sender: NEWS_DESKS.network,
    // Relies on hasAirlineBase and not on the size test used for the long-haul story.
    subject: (ctx) => `Trunk routes from ${base(ctx)} gain extra rotations`,
    body: (ctx) =>
      `The three busiest routes from ${baseWithCode(ctx)} will each get another daily return, after a year in which ` +
      'the peak flights left 92 per cent full. Schedulers chose more departures over larger aircraft, to close a ' +
      'five-hour gap in the middle of the day. Turnarounds tighten to 35 minutes to make it fit.',
    audience: 'player',
    isEligible: hasAirlineBase,
  },
  {
    id: 'news-network-seasonal',
    category: 'Network',
    sender: NEWS_DESKS.network,
    subject: 'Dormant leisure routes return to the timetable',
    body:
      'Some 70 holiday city pairs that have not been flown for three years or more are back on sale. Most will run ' +
      'once or twice a week, with tour operators taking half the seats in advance. Training departments are dusting ' +
      'off their briefings for island airfields that few of their present first officers have seen.',
  },
];
