/*
 * Makes a second set of 'People' stories, nine in number, with the crewRoom desk that crewRoom.ts
 * also passes to section. The two sets are built by separate calls and exported under separate
 * names, and library.ts puts this one last in NEWS_ARTICLES, with the airport list between them.
 * Anyone who needs the whole 'People' group must therefore gather both constants, because the
 * combined array does not keep them side by side. Both sets use the id prefix 'news-d-', so a new
 * id must be unlike those in either file.
 */
import { NEWS_DESKS } from '../desks.ts';
import { section } from './section.ts';

/**
 * Only the charity relay has a token in its subject; the twins, refueller and late starter stories
 * use theirs in the body, and the remaining five have none. The headline 'Refueller completes
 * 50,000 uplifts' therefore reads the same wherever it is shown, and the local detail appears once
 * the story is opened. The relay's body adds {city} to {carrier}, so it needs both values. Text
 * with an apostrophe is in double quotes and text with quoted speech is in single quotes, which
 * avoids escapes; a line holding both would need one. Forty runners over 1,000 miles average 25
 * miles each.
 */
export const PROFILES_ARTICLES = section('People', NEWS_DESKS.crewRoom, [
  {
    id: 'news-d-school-seaside-flight',
    subject: 'Thirty pupils fly off to see the sea for the first time',
    body:
      'A class from an inland primary school wrote to their nearest airline asking how much of the ocean could be ' +
      'seen from an aeroplane. The airline offered the empty seats on a positioning flight, and the crew gave up a ' +
      'day off to stay and supervise the paddling. The answer, worked out on the way by the first officer and two ' +
      'nine-year-olds, was a good deal less than 1 per cent.',
  },
  {
    id: 'news-d-charity-relay-run',
    subject: '{carrier} crews run 1,000 miles in relay for a colleague',
    body:
      'Forty pilots, engineers and cabin crew from {carrier} have carried a pitot cover on foot for eight days, ' +
      'finishing in {city} on Sunday. They raised $210,000 for the spinal unit that treated one of their pursers ' +
      'after a cycling injury. She covered the last mile herself, on sticks, and remarked that they were eleven ' +
      'minutes behind schedule.',
  },
  {
    id: 'news-d-twins-same-frequency',
    subject: 'Twin brothers meet at work, 35,000 feet apart',
    body:
      'One is a first officer with {carrier} and the other an area controller, and in six years their shifts had ' +
      'never coincided. When it finally happened, other crews on the frequency believed that a man was reading back ' +
      'his own clearances. The controller denies that the direct routing which followed was in any way unusual.',
  },
  {
    id: 'news-d-refueller-perfect-record',
    subject: 'Refueller completes 50,000 uplifts without a spill',
    body:
      'Colleagues at {hub} worked out the total from 29 years of delivery tickets and presented him with a chromed ' +
      'bonding clip. Crews from {carrier} added a card signed by 112 captains. "I read the figure back, I walk ' +
      'round the truck and I never hurry," he said. "It is not much of a secret, but I have trouble getting people ' +
      'to steal it."',
  },
  {
    id: 'news-d-late-starter-licence',
    subject: 'Retired midwife passes her flying test at 71',
    body:
      'She was given a trial lesson at {hub} as a leaving present and booked the second before she had unstrapped. ' +
      'The licence took 83 hours and two attempts at the meteorology paper. Her examiner noted an exceptional calm ' +
      'during the simulated engine failure, which she puts down to forty years of things happening earlier than ' +
      'planned.',
  },
  {
    id: 'news-d-ferry-pilot-crossings',
    subject: 'Ferry pilot makes his 300th ocean crossing on one engine',
    body:
      'He delivers light aircraft to their buyers with a fuel tank where the seats should be and an immersion suit ' +
      'worn to the waist. The longest leg took 15 hours and was catered with two apples. "The engine always sounds ' +
      'rough once the coast is out of sight," he said. "It has been examined many times, and the fault is in the ' +
      'pilot."',
  },
  {
    id: 'news-d-waypoint-namer-confesses',
    subject: 'The woman who names the waypoints explains herself',
    body:
      'Every reporting point needs five letters that can be pronounced in any accent and confused with nothing ' +
      'nearby, and one procedure designer has chosen more than 700 of them. She works from a database of unused ' +
      'combinations, with a weakness for cheeses. "There is one arrival that lists my dogs in order," she admitted. ' +
      '"Nobody has noticed in nine years."',
  },
  {
    id: 'news-d-volunteers-restore-airliner',
    subject: "Volunteers run a 1950s airliner's engines after 16 years",
    body:
      'A team with an average age of 74 has brought a derelict piston transport to the point where all four radials ' +
      'will start. They made 2,000 parts from the original drawings and found the propellers holding up a barn ' +
      'roof. The first run produced enough smoke to bring out the fire brigade, who stayed to watch the second.',
  },
  {
    id: 'news-d-layover-sketchbook-published',
    subject: "First officer's layover sketchbooks become a bestseller",
    body:
      'She began drawing the view from each hotel window as a way of staying awake until a sensible bedtime. The ' +
      'collected edition has 240 watercolours from 58 cities, a remarkable number of them showing car parks and ' +
      'air-conditioning plant. Crews have been buying it to identify the rooms, and the publisher has ordered a ' +
      'third printing.',
  },
]);
