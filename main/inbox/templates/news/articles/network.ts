/*
 * Creates the Network list from nine stories about routes, timetables, connections and airport
 * capacity. section receives the label 'Network' with NEWS_DESKS.network, a desk that industry.ts
 * also uses, so the label is what separates the two groups at this point. The finished list goes
 * into NEWS_ARTICLES after markets and before weather. Industry, markets and network entries all
 * begin their ids with 'news-a-', so the prefix does not identify a file or a label, and a new id
 * has to be checked against all three.
 */
import { NEWS_DESKS } from '../desks.ts';
import { section } from './section.ts';

/**
 * Place tokens have separate roles and cannot be swapped freely. The night stop and route fund
 * stories are set at {hub}, the partner bank is at {city}, and the flattened peaks need
 * {worldHub}, since they describe a field with six daily waves. The rail story names {carrier} in
 * its subject alone, so its body cannot stand without the headline. Eclipse flights have no token.
 * Times such as 06:10 are literal text and are not adjusted for any zone. In the single-aisle
 * story, 170 seats with twenty blocked leaves 150 to sell.
 */
export const NETWORK_ARTICLES = section('Network', NEWS_DESKS.network, [
  {
    id: 'news-a-night-stop-added',
    subject: '{carrier} to keep an aircraft overnight at {hub}',
    body:
      'From the next timetable {carrier} will night-stop at {hub}, allowing a 06:10 departure and a last arrival at ' +
      '22:35. Local firms have long asked for a schedule that permits a full working day away without a hotel. The ' +
      'change needs an engineer on call and some 1,400 crew bed-nights a year, both of which have been contracted ' +
      'locally.',
  },
  {
    id: 'news-a-triangle-route-trial',
    subject: '{carrier} joins two thin routes into one triangle',
    body:
      'Neither town could fill an aircraft alone, so {carrier} will serve both on a single circuit from {hub}, ' +
      'flown clockwise in the morning and the other way at night. Planners expect 78 per cent of seats to sell, ' +
      'against 51 on the separate flights. The middle leg is blocked at 25 minutes, and crews are advised to brief ' +
      'its approach before they start engines.',
  },
  {
    id: 'news-a-partner-feed-deal',
    subject: '{carrier} retimes 12 flights to feed the {city} bank',
    body:
      'By moving a dozen departures no more than 40 minutes each, {carrier} has lined up its timetable with the ' +
      'evening long-haul wave that a partner operates from {city}. The number of journeys that can be sold on one ' +
      'ticket rises from 90 to 260. No aircraft have been added, and the only new expense is a transfer desk.',
  },
  {
    id: 'news-a-route-fund-opens',
    subject: '{hub} offers three years of cheap landings for new routes',
    body:
      'Any operator that opens an unserved destination from {hub} will pay no landing fees in the first year, half ' +
      'in the second and three-quarters in the third. The airport has published a wish list of eight cities, drawn ' +
      'from where local residents end up after driving to other airports. Services must run at least twice a week, ' +
      'all year round, to qualify.',
  },
  {
    id: 'news-a-lifeline-contract-awarded',
    subject: 'Lifeline link from {hub} secured for four more years',
    body:
      'The subsidised service connecting {hub} with three outlying communities has been awarded to {carrier} after ' +
      "an open tender. Residents' fares are capped, and two seats on every flight are held for hospital patients " +
      'until the evening before. The contract also covers the post, the newspapers and, by long custom, the school ' +
      'examination papers.',
  },
  {
    id: 'news-a-hub-waves-flattened',
    subject: '{worldHub} spreads its six daily peaks into nine',
    body:
      'Airlines at {worldHub} have agreed to trade a few tight connections for a steadier flow of traffic. The ' +
      'average transfer lengthens by eleven minutes, but modelling shows departure queues a third shorter and 14 ' +
      'fewer stands needed at the busiest hour. Crews should notice it chiefly as less time parked on a taxiway, ' +
      'waiting for a gate.',
  },
  {
    id: 'news-a-rail-replaces-hop',
    subject: '{carrier} hands its shortest route to the railway',
    body:
      'A sector that spent 22 minutes in the air and rather longer on the ground will close at the end of the ' +
      'season. Passengers will travel by train under the same flight number, with their connections protected. The ' +
      'aircraft moves to a route four times the length, and pilots admit they will miss the only trip on the roster ' +
      'that never reached cruise.',
  },
  {
    id: 'news-a-narrow-bodies-go-long',
    subject: 'Single-aisle jets open 46 routes of over seven hours',
    body:
      'Extra tanks and thriftier engines are letting airlines try long routes with 170 seats to sell instead of ' +
      "290. Most of this year's additions join a large hub such as {city} to a regional centre that has never had " +
      'an intercontinental flight. The margins are fine: against the worst seasonal headwinds, some leave with ' +
      'twenty seats blocked.',
  },
  {
    id: 'news-a-eclipse-flights-sell',
    subject: 'Eclipse flights sell out their window seats in an hour',
    body:
      'Eleven charters will chase the next total solar eclipse, using their ground speed to stretch four minutes of ' +
      'darkness to nearly seven. Each must cross a fixed point within five seconds of its planned time, with the ' +
      'sun squarely off one wing. Seats on that side went for $2,400; those across the aisle, at $600, come with an ' +
      'agreement to take turns.',
  },
]);
