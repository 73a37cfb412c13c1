/*
 * Produces the Markets list, nine stories on fuel, finance, insurance, aircraft values and fares,
 * by handing them to section with the markets desk. Data moves one way: literals go into section,
 * its result goes into the exported constant, and library.ts spreads that into NEWS_ARTICLES
 * straight after the industry stories and before the network ones. No prices are looked up or
 * calculated, so a figure such as $790 a tonne stays the same however often the story is used.
 * Such figures are part of the wording and are edited by hand, with the headline and body checked
 * against each other.
 */
import { NEWS_DESKS } from '../desks.ts';
import { section } from './section.ts';

/**
 * A dollar sign followed by digits is plain text, and so is {carrier}; putting the two together as
 * ${carrier} inside backticks would make JavaScript look for a variable while the module loads.
 * Hull premiums, teardown values and late booking have no token. The bond and fuel stories carry
 * sums that should survive an edit: 5.4 per cent at half a point inside guidance puts the first
 * guidance near 5.9, and at 3 per cent an hour, carrying 1,000 kg of extra fuel for two hours
 * burns about 60 kg, which uses up a 6% price gap.
 */
export const MARKETS_ARTICLES = section('Markets', NEWS_DESKS.markets, [
  {
    id: 'news-a-fuel-hedge-extended',
    subject: "{carrier} hedges 70% of next year's fuel bill",
    body:
      "Treasurers at {carrier} used a three-day dip in crude to fix most of the coming year's needs at $790 a " +
      'tonne. The cover is held in options, so the airline keeps part of the benefit should prices fall further. ' +
      'Analysts put the premium at about 40 cents a passenger and call it cheap for a budget that can be believed.',
  },
  {
    id: 'news-a-bond-issue-covered',
    subject: 'Investors bid three times over for {carrier} bond',
    body:
      'A seven-year note secured on aircraft and spare engines has been priced by {carrier} at 5.4 per cent, half a ' +
      'point inside the first guidance. Pension funds took most of it. The proceeds repay dearer bank loans, and ' +
      'leave the airline with no large debt falling due for four years.',
  },
  {
    id: 'news-a-extras-outgrow-fares',
    subject: 'Bags, seats and sandwiches reach 16% of airline revenue',
    body:
      'The average passenger now spends $27 on top of the fare, according to a study of 61 sets of accounts. Seat ' +
      'selection is growing fastest and costs almost nothing to supply. The authors single out {carrier} for ' +
      'earning more by offering less: it cut its list of extras from 23 to six and saw sales rise.',
  },
  {
    id: 'news-a-lessors-annual-gathering',
    subject: 'Lessors sign $9bn of business in three days at {city}',
    body:
      'The aircraft finance conference in {city} closed with 164 aircraft placed, most of them sold by airlines and ' +
      'leased straight back. Twelve-year terms have replaced eight as the norm. "Last time I came here looking for ' +
      'customers," said the head of one mid-sized lessor. "This year I took the back stairs to avoid them."',
  },
  {
    id: 'news-a-second-fuel-supplier',
    subject: 'Second supplier cuts fuel price at {hub} by 6%',
    body:
      'Competition has reached the fuel farm at {hub}, where a new distributor has put two bowsers on the ramp and ' +
      'undercut the posted rate. The established supplier matched it within a week. Dispatchers who used to load ' +
      'return fuel elsewhere are redoing their sums, since hauling it in burns about 3 per cent of the extra for ' +
      'every hour flown.',
  },
  {
    id: 'news-a-strong-dollar-squeeze',
    subject: 'Strong dollar adds 4 points to costs outside America',
    body:
      'Fuel, leases and spare parts are all billed in dollars, while most airlines sell their tickets in something ' +
      "else. The currency's climb since January has wiped out the year's fare increases for a third of the carriers " +
      "in one bank's index. A lessor in {country} has won customers by letting them pay the rent in the currency of " +
      'their fares.',
  },
  {
    id: 'news-a-hull-premiums-ease',
    subject: 'Hull insurance renewals come in 8% cheaper',
    body:
      'New underwriters have entered the aviation market and are competing hard for operators with clean records. ' +
      'The best terms are going to fleets that share their flight-data trends with the insurer. Owner-pilots are ' +
      'seeing smaller reductions, although a logged course of recurrent training is now worth about $900 a year on ' +
      'a high-performance single.',
  },
  {
    id: 'news-a-teardown-values-soar',
    subject: 'Some 20-year-old jets are now worth more in pieces',
    body:
      'Dismantlers are outbidding airlines for older narrow-bodies, because the engines alone can fetch four-fifths ' +
      'of the price of the whole aircraft. A typical teardown takes six weeks and yields 1,100 parts fit for ' +
      'recertification. What remains is sold as scrap aluminium, apart from the flight deck, for which there is a ' +
      'waiting list of simulator builders.',
  },
  {
    id: 'news-a-late-booking-habit',
    subject: 'Travellers book later and leave forecasters guessing',
    body:
      'Half of all short-haul seats are now sold in the last 24 days before departure, against 38 days a decade ' +
      'ago. Pricing systems trained on the old pattern have been discounting flights that would have filled anyway. ' +
      'Several airlines have told their revenue analysts to overrule the computer and hold their nerve until the ' +
      'final fortnight.',
  },
]);
