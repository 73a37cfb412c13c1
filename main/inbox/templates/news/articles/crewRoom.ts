/*
 * Gathers ten light stories, nine about people around aviation and one about a hangar cat, and
 * passes them to a single section call when the module loads. The call pairs the label 'People'
 * with the crewRoom desk, and its result is exported as one constant. library.ts spreads that
 * constant into NEWS_ARTICLES between the tech and airport lists, so it has to be iterable and its
 * items have to fit FlavorNewsSpec. profiles.ts passes the same label and desk, which means the
 * two sets differ only in their entries and in their place in the combined list.
 */
import { NEWS_DESKS } from '../desks.ts';
import { section } from './section.ts';

/**
 * Brace tokens are ordinary characters here, since quoted strings do not interpolate and nothing
 * in this module replaces them. Their spelling matters: {hub} and {worldHub} are different tokens,
 * and the cat story needs {hub} to give the same place in subject and body. The logbook,
 * transplant and homebuilt stories have no token and read the same everywhere. Bodies are joined
 * with + and no separator, so each piece but the last ends in a space; without it, 'the same ' +
 * 'trip' would become 'the sametrip'. Pronouns are fixed text, so a token must not stand for a
 * person.
 */
export const CREW_ROOM_ARTICLES = section('People', NEWS_DESKS.crewRoom, [
  {
    id: 'news-d-mother-daughter-crew',
    subject: 'Mother and daughter share a flight deck at {carrier}',
    body:
      "It took the rostering office at {carrier} five months to put a captain of 27 years' standing on the same " +
      'trip as its newest first officer. They agreed beforehand to use ranks, and kept it up until the second ' +
      'sector. "She queried my descent planning, and she was right," the captain said. "I have never been so proud ' +
      'or so annoyed."',
  },
  {
    id: 'news-d-loader-turned-pilot',
    subject: 'Former baggage loader gets his wings after nine years of saving',
    body:
      'He paid for his licence one lesson at a time, working nights on the ramp at {hub} and sitting the theory ' +
      'papers on his days off. Last week he returned in the right-hand seat, on his first day of line training. His ' +
      'old shift met the aircraft in full strength and, he reports, unloaded it in record time.',
  },
  {
    id: 'news-d-born-in-cruise',
    subject: 'Baby arrives 50 minutes ahead of the flight carrying her',
    body:
      'A girl weighing 2.9 kg was delivered in the forward galley by two cabin crew and a holidaying vet, with a ' +
      'doctor advising by radio. Controllers cleared the aircraft straight in to {worldHub}, where a midwife was ' +
      'waiting at the door. Mother and daughter are well, and the load sheet has been amended by hand to show one ' +
      'more passenger than departed.',
  },
  {
    id: 'news-d-airfield-cat-retires',
    subject: 'Hangar cat at {hub} stands down after 14 years',
    body:
      'Chock, a grey tom who arrived in a crate of tyres, has left {hub} to live with a retired storeman. He held ' +
      'an airside pass with photograph, and is credited with keeping mice out of the wiring of some 300 visiting ' +
      'aircraft. The engineers have interviewed two kittens and found neither to have the right attitude.',
  },
  {
    id: 'news-d-violin-returned-overnight',
    subject: 'Crew relay returns a forgotten violin in time for the concert',
    body:
      'A student who left her instrument in an overhead locker realised it 700 miles later, on the eve of a ' +
      'competition final. Staff at {carrier} passed it across three flights, strapped into a seat each time, and a ' +
      'dispatcher drove the last stretch on his way home. She had it with 90 minutes to spare and came second.',
  },
  {
    id: 'news-d-logbook-found-auction',
    subject: 'Logbook bought at a house sale finds its pilot, aged 96',
    body:
      'A first officer who paid $15 for a box of old charts found beneath them a record of 4,100 hours on piston ' +
      'airliners and flying boats. Four months of letters traced the owner to a care home by the sea. He went ' +
      'through it page by page, remembered the weather on most of the entries, and pointed out an error in the ' +
      'addition.',
  },
  {
    id: 'news-d-nervous-flyers-course',
    subject: '{carrier} captain sees her 2,000th nervous flyer aloft',
    body:
      'The monthly course that she runs for {carrier} ends with a short flight on which every noise is announced ' +
      'before it happens. All but 31 of her pupils have boarded. "Statistics are no use to a frightened person," ' +
      'she said. "What helps is knowing that the thump is the wheels, and that I am thinking about lunch."',
  },
  {
    id: 'news-d-transplant-night-flight',
    subject: 'Charter crew meets the man whose new heart they carried',
    body:
      'The two pilots knew only that they had been called at 01:40 and that the cool box had to be 380 miles away ' +
      'within two hours. Three years later the recipient, a geography teacher, wrote to the hospital asking to ' +
      'thank them. They met over tea in the crew room, where he asked to see the route on a chart and has kept the ' +
      'chart.',
  },
  {
    id: 'news-d-familiar-voice-signs-off',
    subject: 'Best-known voice at {hub} makes her last transmission',
    body:
      "After 33 years on the radio at {hub}, the airfield's senior watchkeeper has hung up her headset. She knew " +
      'the regulars by their readbacks and could tell a student on a first solo from the way he said the wind. Her ' +
      'final hour ran late, because every aircraft on the frequency had something to add.',
  },
  {
    id: 'news-d-homebuilt-first-flight',
    subject: "Captain's homebuilt flies after 11 years and 14,000 rivets",
    body:
      'The two-seater was begun in a spare bedroom, continued in a garage and extracted with the help of a builder. ' +
      'Its first flight lasted 35 minutes and revealed only a slightly heavy left wing. The owner, who flies ' +
      '350-tonne aircraft for a living, took ten hours of tailwheel instruction beforehand and describes them as ' +
      'humbling.',
  },
]);
