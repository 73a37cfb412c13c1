/*
 * Defines six routine news items and gathers them into one read-only list, the file's single
 * export. Three have fixed text. The other three give functions for subject and body, which write
 * the pilot's base or fleet type into the prose, and each pairs them with a matching eligibility
 * test. A new item has to be added to the list as well as defined, since the constants themselves
 * are private to the module.
 */
import type { InboxTemplate } from '#main/inbox/templates/template.ts';
import { NEWS_DESKS } from '../desks.ts';
import { flavorNews } from '../flavorNews.ts';
import { base, baseWithCode, fleetType, hasBase, hasFleet } from '../situation.ts';

/**
 * The headline names the base through base and the body through baseWithCode. Both need a base to
 * name, which is what hasBase is there to establish.
 */
const newsWeather = flavorNews({
  id: 'news-weather',
  category: 'Weather',
  sender: NEWS_DESKS.weather,
  // A function and not a ready string, because no context exists when the module loads; the base
  // is looked up when the function is called.
  subject: (ctx) => `Showers and gusty winds to cross ${base(ctx)} this week`,
  body: (ctx) =>
    `Forecasters expect a band of showers and gusty winds to move across ${baseWithCode(ctx)} over the coming ` +
    'days, with bright intervals between them that should not be trusted. Crews operating there should plan for ' +
    'occasional delays and brief the approach carefully, including what they will do if the wind shifts on final.',
  audience: 'player',
  isEligible: hasBase,
});

/**
 * Fixed text with no eligibility test of its own. The 3 per cent is part of the prose and is not
 * worked out from a price, so it reads the same each time.
 */
const newsMarket = flavorNews({
  id: 'news-market',
  category: 'Markets',
  sender: NEWS_DESKS.markets,
  subject: 'Jet-A prices edge higher on refinery maintenance',
  body:
    'Fuel costs have crept up by about 3 per cent this month, with several large refineries shut for scheduled ' +
    'maintenance at the same time. Stocks are adequate and no airport has reported a shortage. Traders expect ' +
    'prices to ease next quarter as the plants come back on stream.',
});

const newsTypeDemand = flavorNews({
  id: 'news-type-demand',
  category: 'Industry',
  sender: NEWS_DESKS.network,
  // The type is named once here and twice in the body, each time from the same context, so the
  // phrase has to read well both before "crews" and after "the". The hasFleet test guards all
  // three uses.
  subject: (ctx) => `Demand climbing for ${fleetType(ctx)} crews`,
  body: (ctx) =>
    `Carriers operating the ${fleetType(ctx)} are rostering aggressively as their networks expand, and standby ` +
    `days are seldom spent at home. Recruiters say that crews rated on the ${fleetType(ctx)} are in a strong ` +
    'position, since they can be on the line months before anyone who needs a course.',
  audience: 'player',
  isEligible: hasFleet,
});

const newsRouteUpdate = flavorNews({
  id: 'news-route-update',
  category: 'Network',
  sender: NEWS_DESKS.network,
  // Depends on the same hasBase test as the weather item, so a pilot who qualifies for one
  // qualifies for the other as far as that test goes.
  subject: (ctx) => `New seasonal service announced from ${base(ctx)}`,
  body: (ctx) =>
    `Carriers are adding seasonal frequencies out of ${baseWithCode(ctx)} this quarter, citing steady demand and ` +
    'healthy advance bookings. The additions will put more rotations through the field, most of them at weekends, ' +
    'and handlers are taking on temporary staff to meet them.',
  audience: 'player',
  isEligible: hasBase,
});

const newsFleetDelivery = flavorNews({
  id: 'news-fleet-delivery',
  category: 'Fleet',
  sender: NEWS_DESKS.fleet,
  subject: 'Manufacturer reports strong quarter for narrow-body deliveries',
  body:
    'Narrow-body handovers ran ahead of plan last quarter, as engines arrived for airframes that had been waiting ' +
    'outside the factory. Each new aircraft needs about a dozen pilots to keep it flying, so demand for rated ' +
    'crews is expected to hold steady well into next year.',
});

const newsHumanInterest = flavorNews({
  id: 'news-human-interest',
  category: 'People',
  sender: NEWS_DESKS.crewRoom,
  subject: 'Long-serving captain logs final landing after four decades',
  body:
    'A captain who began on night mail runs has made the last landing of a forty-year career, and taxied to the ' +
    'stand through a water-cannon salute with three grandchildren aboard. Asked for a word of advice to those ' +
    'starting out, the captain needed only a moment: "Never be in a hurry and in an aeroplane at the same time."',
});

/** The staples that fill the paper between events. */
export const ROUTINE_NEWS: readonly InboxTemplate[] = [
  newsWeather,
  newsMarket,
  newsTypeDemand,
  newsRouteUpdate,
  newsFleetDelivery,
  newsHumanInterest,
];
