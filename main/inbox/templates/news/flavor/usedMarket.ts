/*
 * Holds four news stories about the used-aircraft market as data, two with rising prices and two
 * with falling ones. Each spreads the result of one helper into its spec, which sets the cooldown
 * and a market effect. `flavorNews` lets that cooldown replace the default and hands the effect on
 * as `effectsOnArrival`. The percentage is written twice, in the prose and in the helper's
 * argument, so the two must change together.
 */
import { USED_MARKET_SHIFT_DURATION_MS } from '#shared/balancing/market.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import { NEWS_DESKS } from '../desks.ts';
import type { FlavorNewsSpec } from '../flavorNews.ts';

/**
 * `pct` is signed: 15 raises prices by 15 per cent and -15 lowers them, while the prose quotes the
 * bare number and lets its wording tell the direction. The duration is shared by the stories,
 * whose bodies speak of about a week, so a change to that constant has to suit the text too.
 */
function shiftsUsedPrices(pct: number): Pick<FlavorNewsSpec, 'cooldownMs' | 'effects'> {
  return {
    cooldownMs: 21 * DAY_MS,
    effects: [{ type: 'usedMarketShift', pct, durationMs: USED_MARKET_SHIFT_DURATION_MS }],
  };
}

/** Stories that come true: each moves the used market by the figure that it quotes. */
export const USED_MARKET_STORIES: readonly FlavorNewsSpec[] = [
  {
    id: 'news-used-demand-surge',
    category: 'Markets',
    sender: NEWS_DESKS.markets,
    subject: 'Used narrow-body prices climb as buyers tire of waiting',
    body:
      'Airlines that cannot get new aircraft are bidding for whatever is airworthy, and the fever has spread to ' +
      'smaller types. Dealers have marked up their stock by about 15 per cent. They expect it to last a week or so, ' +
      'until a batch of lease returns reaches the market.',
    ...shiftsUsedPrices(15),
  },
  {
    id: 'news-used-buyers-return',
    category: 'Markets',
    sender: NEWS_DESKS.markets,
    subject: 'Converters in {country} clear the shelves of used airframes',
    body:
      'Firms that rebuild aircraft for freight, survey and medical work have bought 60 airframes in a fortnight to ' +
      'meet new contracts. Asking prices for what is left have risen by around 12 per cent. Brokers advise private ' +
      'buyers who can wait a week to do so.',
    ...shiftsUsedPrices(12),
  },
  {
    id: 'news-used-market-glut',
    category: 'Markets',
    sender: NEWS_DESKS.markets,
    subject: 'Retirement wave floods the used market',
    body:
      'Several large fleets have stood down their older aircraft in the same month, and storage fields are turning ' +
      'arrivals away. Sellers paying for parking and insurance have cut prices by about 15 per cent. The best-kept ' +
      'examples are expected to be gone within the week.',
    ...shiftsUsedPrices(-15),
  },
  {
    id: 'news-used-fleet-renewal',
    category: 'Markets',
    sender: NEWS_DESKS.markets,
    subject: 'Trade-ins soften used values',
    body:
      'A run of factory deliveries has left dealers holding the aircraft they took in part exchange, and they want ' +
      'them off the books before the accounts close. Listings are down by roughly 12 per cent for the coming week. ' +
      'Most are one-owner machines with complete records.',
    ...shiftsUsedPrices(-12),
  },
];
