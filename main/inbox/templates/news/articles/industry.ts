/*
 * Builds the Industry list from ten business stories on deals, management, leasing, charter,
 * maintenance and baggage. The label and the desk are separate arguments to section, and here they
 * do not share a name: the label is 'Industry' but the desk is NEWS_DESKS.network, the same desk
 * that network.ts passes with the label 'Network'. A change to that desk entry therefore reaches
 * both lists, while a change to this label touches this one alone. library.ts spreads the result
 * first, so these stories open NEWS_ARTICLES.
 */
import { NEWS_DESKS } from '../desks.ts';
import { section } from './section.ts';

/**
 * The first two stories name two airlines, so {carrier} and {carrier2} must resolve to different
 * names; with equal names the headline would have an airline pooling spares or ending merger talks
 * with itself. Their bodies say 'the two operators' and 'both boards' and hold no token, so the
 * subject alone tells the reader who is meant. The start-up story repeats {country} in subject and
 * body and needs one value for both. Headline figures may be restated in other units: the 150-day
 * overhaul queue is 'five' months in the body, 5 x 30 = 150, so edit the two together.
 */
export const INDUSTRY_ARTICLES = section('Industry', NEWS_DESKS.network, [
  {
    id: 'news-a-joint-spares-pool',
    subject: '{carrier} and {carrier2} pool spares in $18m deal',
    body:
      'The two operators will draw wheels, brakes and avionics boxes from one shared store, ending an arrangement ' +
      'under which each kept its own stock on shelves a few hundred metres apart. About 4,200 part numbers are ' +
      'covered. Engineers expect the average wait for a component away from base to fall from 19 hours to seven.',
  },
  {
    id: 'news-a-merger-talks-end',
    subject: '{carrier} and {carrier2} end merger talks as friends',
    body:
      'Five months of negotiation have closed without a deal, after advisers priced the job of joining two ' +
      'reservation systems and two seniority lists at more than three years of the promised savings. Both boards ' +
      'describe the parting as amicable. The one thing to survive is a ticketing agreement, under which each will ' +
      "carry the other's passengers when a flight is cancelled.",
  },
  {
    id: 'news-a-engineer-takes-helm',
    subject: '{carrier} names its former chief engineer to the top job',
    body:
      'The board of {carrier} has passed over two outside candidates and promoted a woman who joined at 17 as an ' +
      'airframe apprentice. She takes over next quarter with a brief to lift aircraft availability from 91 to 95 ' +
      'per cent. "I have signed for these aeroplanes at four in the morning," she told staff. "I know which ' +
      'promises a timetable can keep."',
  },
  {
    id: 'news-a-hold-freight-gains',
    subject: 'Hold freight earns {carrier} 14% more on the same flying',
    body:
      'Parcels and medical samples now fill space that {carrier} used to fly empty. The airline moved its cargo ' +
      'cut-off from three hours before departure to 75 minutes and began selling by the kilo online, which brought ' +
      'in 600 small shippers in a year. On its thinnest routes the freight is the difference between a loss and a ' +
      'profit.',
  },
  {
    id: 'news-a-wet-lease-scramble',
    subject: 'Wet-lease rates jump 27% as airlines cover late deliveries',
    body:
      'Operators that hire out aircraft complete with crew have little left to offer for the coming peak. A ' +
      '180-seat jet now fetches about $4,600 a block hour, with a guaranteed minimum of 280 hours a month. Brokers ' +
      "say {carrier} was among the few to book early, and is paying last year's price for it.",
  },
  {
    id: 'news-a-start-up-certificate',
    subject: 'Start-up in {country} wins its certificate after 26 months',
    body:
      "The newest airline in {country} has its air operator's certificate, having submitted 11,000 pages " +
      'of manuals and flown five proving sectors with inspectors playing the passengers. It begins with three ' +
      'leased aircraft and 34 pilots. Tickets go on sale in a fortnight, and the founders say they have the cash ' +
      'for two lean seasons.',
  },
  {
    id: 'news-a-first-time-charterers',
    subject: 'One charter customer in three has never hired before',
    body:
      'A survey of 140 brokers finds the growth in on-demand flying coming from engineering firms, sports clubs and ' +
      'touring orchestras, with the very rich a shrinking share. The typical booking is for five people over 430 ' +
      'nautical miles, between towns with no direct airline service. Turboprops take 44 per cent of that work, ' +
      'largely because they can use the runway nearest the meeting.',
  },
  {
    id: 'news-a-overhaul-shop-queue',
    subject: 'Engine overhaul queue stretches to 150 days',
    body:
      'A shop visit that took two months five years ago now takes five, and most of the extra time is spent waiting ' +
      'for turbine castings. Airlines are responding by buying whole retired engines for the few thousand cycles ' +
      'left in them. "We have the people and we have the test cell," one shop manager said. "What we have not got ' +
      'is one tray of blades."',
  },
  {
    id: 'news-a-home-maintenance-return',
    subject: '{carrier} brings heavy maintenance back in house',
    body:
      'After twelve years of sending its aircraft abroad for major checks, {carrier} is to do the work itself in a ' +
      'leased hangar at {hub}. The labour costs more, but the airline saves two ferry flights and about six days on ' +
      'every visit. It is recruiting 85 licensed engineers and expects to open the first bay within the year.',
  },
  {
    id: 'news-a-bag-tracing-gains',
    subject: 'Lost-bag rate falls to 5.8 in every thousand passengers',
    body:
      "Scanning each case at check-in, loading, transfer and arrival has taken the industry's mishandling rate down " +
      'by nearly a fifth in two years. Connections still account for almost half of what goes astray. At ' +
      '{worldHub}, handlers now drive short-connection bags straight from one aircraft to the next, and 97 in 100 ' +
      'make the flight.',
  },
]);
