/*
 * Lists market stories as fixed text that takes nothing from the pilot's context. The fuel and
 * leasing stories are complete as they stand, while the earnings and auction stories leave a slot
 * for an airline or a city.
 */
import { NEWS_DESKS } from '../desks.ts';
import type { FlavorNewsSpec } from '../flavorNews.ts';

/**
 * Ids here begin with "news-market-", and "news-market" is itself the whole id of a routine item,
 * so ids have to be compared in full and not by prefix. The prices and percentages are prose: the
 * $742 a tonne and the 9 per cent are not linked to any calculation.
 */
export const MARKETS_STORIES: readonly FlavorNewsSpec[] = [
  {
    id: 'news-market-fuel-down',
    category: 'Markets',
    sender: NEWS_DESKS.markets,
    subject: 'Jet fuel eases for a fourth week running',
    body:
      'The benchmark price has slipped to $742 a tonne, 9 per cent below its recent high, as storage tanks fill and ' +
      'demand for diesel softens. Charter operators, who mostly buy at the pump, will feel the benefit at once. ' +
      'Airlines that hedged near the top must wait until next year.',
  },
  {
    id: 'news-market-earnings',
    category: 'Markets',
    sender: NEWS_DESKS.markets,
    subject: '{carrier} beats forecasts on margin',
    body:
      'An operating margin of 11.2 per cent at {carrier} has come in two points above what analysts expected. ' +
      "Revenue was much as forecast; the surprise lay in costs, with fewer cancellations to pay for and 20 minutes' " +
      "more flying from each aircraft every day. Staff will share in the result through a bonus of two weeks' pay.",
  },
  {
    id: 'news-market-leasing',
    category: 'Markets',
    sender: NEWS_DESKS.markets,
    subject: 'Narrow-body lease rates firm again',
    body:
      'A new single-aisle jet now rents for about $400,000 a month, up 7 per cent in a year. Nine leases in ten are ' +
      'being extended on expiry, so very little comes back to be offered round. Lessors report airlines opening ' +
      'renewal talks two years early.',
  },
  {
    id: 'news-market-usedvalue',
    category: 'Markets',
    sender: NEWS_DESKS.markets,
    subject: 'Used values hold at {city} aircraft auction',
    body:
      "All but four of 47 lots found buyers in {city} this week, at prices within 2 per cent of the appraisers' " +
      'books. Bidding was keenest for turboprops with fresh engines. A handsome business jet with three years ' +
      'missing from its records failed to draw an offer.',
  },
];
