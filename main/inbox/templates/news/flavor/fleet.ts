/*
 * Lists fleet stories of two kinds. The first two carry fixed text about the wider industry and
 * set no eligibility test. The last two name the pilot's own type through functions of the
 * context, so they are marked for the player audience and depend on hasFleet.
 */
import { NEWS_DESKS } from '../desks.ts';
import type { FlavorNewsSpec } from '../flavorNews.ts';
import { fleetType, hasFleet } from '../situation.ts';

/**
 * Some details are written out in both subject and body and must be edited together, such as the
 * 212 orders in the airshow story and the {carrier} slot in the retirement story.
 */
export const FLEET_STORIES: readonly FlavorNewsSpec[] = [
  {
    id: 'news-fleet-widebody',
    category: 'Fleet',
    sender: NEWS_DESKS.fleet,
    subject: 'Airshow closes with 212 wide-bodies on the books',
    body:
      "Long-haul twins took most of the money at this year's show, with firm orders for 212 and options on 90 more. " +
      'Two-thirds will replace aircraft already flying. The earliest delivery positions are six years away, which ' +
      'buyers admit was the main reason for signing now.',
  },
  {
    id: 'news-fleet-retire',
    category: 'Fleet',
    sender: NEWS_DESKS.fleet,
    subject: '{carrier} retires its last four-engine airliner',
    body:
      'The final four-engine aircraft on the books of {carrier} has been flown into retirement with 88,000 hours on ' +
      'the airframe. A modern twin does the same work on about a quarter less fuel. Staff signed the inside of a ' +
      'cargo door before it left, and the crew were granted one low pass.',
  },
  {
    id: 'news-fleet-type-demand',
    category: 'Fleet',
    sender: NEWS_DESKS.network,
    // The type is worked out when the function is called with a context, so the story follows the
    // pilot to a new fleet without any change here.
    subject: (ctx) => `Simulator slots for the ${fleetType(ctx)} sell out`,
    body: (ctx) =>
      `Training centres have no ${fleetType(ctx)} simulator time left to sell for the next 14 weeks, even at three ` +
      'in the morning. Recurrent checks are being given priority over new ratings, and one operator is sending ' +
      'crews across two continents for a four-hour session. Pilots already current on the type are advised not to ' +
      'let anything lapse.',
    audience: 'player',
    isEligible: hasFleet,
  },
  {
    id: 'news-fleet-type-upgrade',
    category: 'Fleet',
    sender: NEWS_DESKS.fleet,
    subject: (ctx) => `Cabin refresh approved for the ${fleetType(ctx)}`,
    // The type appears in the headline and again here. Both calls take the same context, which
    // keeps them in step.
    body: (ctx) =>
      `Operators of the ${fleetType(ctx)} can now order a retrofit with new side panels, softer lighting and a ` +
      'charging socket at every seat. The kit goes in during a scheduled check and adds five days to it. Better ' +
      'insulation takes three decibels off the cabin noise; the flight deck, pilots note, gets new seat covers.',
    audience: 'player',
    isEligible: hasFleet,
  },
];
