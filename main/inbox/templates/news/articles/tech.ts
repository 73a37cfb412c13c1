/*
 * Prepares the technology stories for the news templates at import time. A story is written as
 * three strings, and section() returns a fresh spec for each with the 'Tech' category and the
 * byline of the tech desk added, so changing the byline in NEWS_DESKS changes it for the whole
 * list. Nothing is chosen, filtered or filled in at this point. The first four stories contain
 * tokens for a carrier or an airport, which remain in the text for a later step; the other five
 * are complete as they stand.
 */
import { NEWS_DESKS } from '../desks.ts';
import { section } from './section.ts';

/**
 * These ids start with 'news-c-', where the regulation, safety and weather lists use 'news-b-'.
 * Bringing them into line would change keys that deliveries already store, so past deliveries
 * would no longer match their stories. One fragment of the tech log story is in backticks only
 * because it contains both an apostrophe and double quotes. Tokens are bare braces without a
 * dollar sign, so JavaScript leaves them alone in either kind of string; writing one as an
 * interpolation would make it an expression evaluated on loading. {carrier} in the contrail story
 * and {worldHub} in the stand camera story occur in subject and body and need the same value in
 * both.
 */
export const TECH_ARTICLES = section('Tech', NEWS_DESKS.tech, [
  {
    id: 'news-c-contrail-avoidance-trial',
    subject: '{carrier} cuts contrails 54% with small level changes',
    body:
      'Dispatchers at {carrier} have been marking the thin, humid layers in which condensation trails persist, and ' +
      'planning 2,000 feet above or below them. Only one flight in twelve needed to move, at a cost of about 2 per ' +
      'cent more fuel on those sectors. Satellite pictures were used to check the result, and the trial now extends ' +
      'to night flights, whose trails trap the most heat.',
  },
  {
    id: 'news-c-drone-hull-inspection',
    subject: 'Drone finishes a lightning-strike inspection in 40 minutes',
    body:
      'Searching an airframe for scorch marks the size of a pinhead normally takes two engineers and a lifting ' +
      'platform most of a shift. A hangar drone on trial with {carrier} photographs the whole skin and compares it ' +
      'with the previous survey. An engineer still examines whatever it flags and signs the release, but does so ' +
      'with a map in hand.',
  },
  {
    id: 'news-c-turnaround-cameras-learn',
    subject: 'Stand cameras save 4 minutes a turn at {worldHub}',
    body:
      'Software watching the aprons at {worldHub} notes the moment that each of 30 turnaround tasks begins, from ' +
      'chocks to catering. When the fuel truck is late it says so half an hour before the departure would have ' +
      'slipped, and controllers can give the slot in the queue to someone else. Faces are blurred at the camera, a ' +
      "condition set by the handlers' union.",
  },
  {
    id: 'news-c-paper-techlog-retired',
    subject: 'Electronic tech log ends the era of the carbon copy',
    body:
      'Defects entered on a flight-deck tablet now reach maintenance control before the aircraft lands, so that the ' +
      'part can be waiting on the stand. Line engineers at {hub}, among the first to use the system, say that ' +
      `repeat faults are much easier to spot. "I spent a fifth of my career deciphering captains' handwriting," one ` +
      'said. "It turns out they cannot spell either."',
  },
  {
    id: 'news-c-shared-turbulence-map',
    subject: 'Live turbulence map now draws on 2,700 aircraft',
    body:
      'Participating airliners measure the roughness of the air from their own sensors and report it automatically, ' +
      'on a scale that does not depend on the size of the aircraft or the stoicism of the pilot. Crews see the ' +
      'readings ahead of them within a minute. The smooth reports are proving as useful as the rough ones, by ' +
      'saving a fruitless climb in search of a better ride.',
  },
  {
    id: 'news-c-valve-wear-forecast',
    subject: 'Algorithm calls valve failures 10 flights before they happen',
    body:
      'A bleed-air valve that takes a fraction of a second longer to close each day is about to stick, and recorded ' +
      'data show it long before any cockpit warning. One maintenance provider now watches 60 components in this way ' +
      'and changes them overnight at base. Nine in ten of the parts removed have been confirmed as worn on the test ' +
      'bench.',
  },
  {
    id: 'news-c-headset-procedure-trainer',
    subject: 'Headsets replace the paper cockpit in ground school',
    body:
      'Trainees who learned their flows in virtual reality reached the standard two simulator sessions sooner than ' +
      'those who used a poster on the bedroom wall. The software follows the eyes as well as the hands, and notices ' +
      'a gauge that was called but never looked at. "It cannot teach anyone to land," one instructor said, "but I ' +
      'no longer spend the first morning helping them find the fuel pumps."',
  },
  {
    id: 'news-c-magnetic-map-navigation',
    subject: 'Magnetic map guides test flight 600 miles without satellites',
    body:
      'A research aircraft has navigated by matching tiny variations in the magnetism of the rocks below against a ' +
      'geological survey. It finished within 400 metres of its true position, where the inertial system alone had ' +
      'drifted by more than a mile. The method needs no outside signal and so cannot be jammed, though large parts ' +
      'of the oceans have yet to be mapped well enough.',
  },
  {
    id: 'news-c-radio-transcripts-trial',
    subject: 'Speech recognition catches wrong readbacks in tower trial',
    body:
      "A system trained on 9,000 hours of radio traffic compares each clearance with the pilot's reply and " +
      "highlights any difference on the controller's screen. It understood 96 per cent of transmissions across a " +
      'wide range of accents. Its developers say that most of the remainder came from people who were speaking very ' +
      'quickly in order to save time.',
  },
]);
