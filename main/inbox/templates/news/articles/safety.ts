/*
 * Holds the safety stories as data and turns them into news specs while the module is being
 * loaded. The literals carry only what differs from story to story; section() stamps the shared
 * 'Safety' category and the safety desk's byline on a copy of each. Because the parameter is typed
 * as a list of articles, a literal that lacks a body, or that tries to set its own category or
 * sender, is rejected by the type checker. Tokens such as {carrier} and {hub} leave here
 * unreplaced, so whatever consumes the list has to substitute them.
 */
import { NEWS_DESKS } from '../desks.ts';
import { section } from './section.ts';

/**
 * Ids have to stay distinct, because two stories with one id would share a cooldown and section()
 * passes duplicates through. Each body is a single paragraph joined from fragments with +, which
 * adds nothing between them: every fragment but the last ends in a space, and without it two words
 * would run together. Headline and body figures need to agree when edited. The night drill beats a
 * three-minute target with two minutes and nine seconds, 51 seconds to spare, and the altimeter
 * story pairs ten hectopascals with about 280 feet, which is 28 feet for each hectopascal.
 */
export const SAFETY_ARTICLES = section('Safety', NEWS_DESKS.safety, [
  {
    id: 'news-b-go-around-no-questions',
    subject: 'Go-arounds rise 30% once crews need not explain them',
    body:
      'Airlines that have dropped the written report after a go-around are seeing more of the manoeuvre and fewer ' +
      'long landings, a two-year study finds. Its authors hold up {carrier} as a model for thanking crews instead. ' +
      '"A form is a small thing," the lead researcher said, "but at 300 feet it is sitting on the wrong side of the ' +
      'scales."',
  },
  {
    id: 'news-b-battery-bag-drills',
    subject: 'Cabin crews cut battery-fire drill to under 45 seconds',
    body:
      'With the average passenger carrying four lithium devices, training centres have begun hiding a smoking dummy ' +
      'power bank in the mock-up without warning. The exercise, devised at {carrier} and shared freely, teaches ' +
      'crews to cool the device with water before moving it. Passengers are asked never to recline a seat on a ' +
      'dropped telephone.',
  },
  {
    id: 'news-b-debris-walk-haul',
    subject: "Volunteers' dawn walk clears 11 kg of debris from the apron",
    body:
      'Ninety people walked shoulder to shoulder across the ramp at {hub} before the first departure, collecting ' +
      'anything an engine or tyre might find. Luggage wheels and zip pulls made up most of the haul, along with 63 ' +
      'bolts and a set of dentures. Each item is plotted on a map, so that the sweepers know where to concentrate.',
  },
  {
    id: 'news-b-emergency-exercise-staged',
    subject: '{hub} fire crews beat three-minute target in night drill',
    body:
      'The first appliance reached a training fuselage at the far end of {hub} in two minutes and nine seconds ' +
      "during the airport's full-scale exercise. Drama students played 70 casualties, and two hospitals rehearsed " +
      'their part. Observers made one main recommendation: a second key for the perimeter gate that the ambulances ' +
      'use.',
  },
  {
    id: 'news-b-altimeter-setting-check',
    subject: 'Pilots urged to check the pressure setting from two sources',
    body:
      'An altimeter set ten hectopascals too high puts an aircraft about 280 feet lower than it reads, and on a ' +
      'barometric approach every distance check will still look right. A new bulletin asks crews to compare the ' +
      'figure they are given with the forecast or the broadcast. It also recommends noting when the radio altimeter ' +
      'comes alive, and asking whether that was where it should have.',
  },
  {
    id: 'news-b-similar-callsigns-retired',
    subject: 'Software weeds out 3,100 sound-alike call signs',
    body:
      'Schedules for the coming season have been screened for flights that would share a frequency with nearly the ' +
      'same number. The clashes have been given mixed letters and digits instead. In the sectors where the method ' +
      'was first tried, clearances taken by the wrong aircraft fell by two-thirds, although some captains are ' +
      'mourning numbers they had used for twenty years.',
  },
  {
    id: 'news-b-startle-training-spreads',
    subject: 'Simulator sessions make room for a genuine surprise',
    body:
      'Pilots know the order of a conventional check almost by heart, which makes it a poor rehearsal for the ' +
      'unexpected. A growing number of training departments now let the instructor draw one unbriefed, ungraded ' +
      'failure from a list of 40. Crews taught to take a breath and say aloud what the aircraft is doing start the ' +
      'right checklist sooner than those who act at once.',
  },
  {
    id: 'news-b-seat-belt-wording',
    subject: 'Plainer seat-belt announcement lifts compliance to 93%',
    body:
      'Telling passengers when the bumps will start and how long they will last works far better than the standard ' +
      'request, according to observers on 500 flights. With the usual wording, only 71 per cent buckled up. The ' +
      'strongest effect came from the captain adding that the cabin crew had been told to sit down too.',
  },
  {
    id: 'news-b-pitot-cover-reminder',
    subject: 'Nesting wasps can block a pitot tube in an afternoon',
    body:
      'Researchers who mounted dummy probes round a warm-climate airfield found 93 of them plugged with mud over ' +
      'three seasons, some within hours of being cleared. Operators are advised to fit covers for any stop longer ' +
      'than a turnaround, and to record having done so. The airspeed check early in the take-off roll remains the ' +
      'last defence, and deserves a proper look.',
  },
]);
