/*
 * Assembles the weather stories into news specs when first imported. The text is static: it reads
 * no live weather, and the winds, rainfall and temperatures of the wording are part of the prose.
 * section() gives each story the 'Weather' category and the byline of the weather desk, and keeps
 * them in the order written here. Places appear as {hub}, {worldHub} or {city} and are still
 * tokens in the exported list, so the same report can be set at different places once a later step
 * replaces them. The last four stories name no token at all.
 */
import { NEWS_DESKS } from '../desks.ts';
import { section } from './section.ts';

/**
 * Times are given as weekdays or relative spans, such as 'last month' or 'by the weekend', which
 * ties no story to a calendar date. Several subjects open with a token, so its value must already
 * carry a capital letter. The rain story names {hub} in the subject alone, and its body relies on
 * the headline to say which airport is meant; the other stories with tokens repeat theirs in the
 * body and need one value throughout. Linked figures should move together: a launch every six
 * hours makes 24 / 6 = 4 a day, and the headline's 'double' therefore implies two a day before.
 */
export const WEATHER_ARTICLES = section('Weather', NEWS_DESKS.weather, [
  {
    id: 'news-b-wind-lidar-installed',
    subject: "Laser scanner gives {hub} 90 seconds' warning of shear",
    body:
      'A lidar beside the runway at {hub} now measures the wind along the last three miles of the approach by ' +
      'tracking dust in clear air. During a six-month trial it detected 41 shear events, of which the surface ' +
      'anemometers registered nine. Alerts will be passed to crews as an expected gain or loss of airspeed, with ' +
      'the distance from the threshold.',
  },
  {
    id: 'news-b-crosswind-record-month',
    subject: '{hub} logs its worst month of crosswinds in 18 years',
    body:
      'A stubborn pressure pattern held the wind across the main runway at {hub} on 17 days last month, with the ' +
      'crosswind component above 20 knots on six of them. Light aircraft lost about a quarter of their planned ' +
      'flying. "We made the most of it," a local instructor said. "Every student who was due a crosswind sign-off ' +
      'has earned it twice."',
  },
  {
    id: 'news-b-afternoon-storm-pattern',
    subject: 'Afternoon storms set to build near {hub} all week',
    body:
      'Moist air and strong daytime heating will set off thunderstorms around {hub} from about 14:00 local each ' +
      'day, with tops reaching 38,000 feet. The cells should be slow-moving and gone by dusk. Forecasters suggest ' +
      'flying early where the schedule allows, and carrying 30 minutes of holding fuel where it does not.',
  },
  {
    id: 'news-b-wettest-day-drains',
    subject: '{hub} stays open through 74 mm of rain in a day',
    body:
      "Nearly a month's rain fell between dawn and midnight, but grooves cut in the runway last year kept standing " +
      'water below three millimetres throughout. Staff inspected the surface 16 times and never reported braking ' +
      'worse than medium. The staff car park, which has no grooves, is expected to reopen on Thursday.',
  },
  {
    id: 'news-b-smoke-haze-arrivals',
    subject: 'Distant wildfire smoke slows arrivals at {worldHub}',
    body:
      'Smoke that has travelled 900 miles is lying between 3,000 and 9,000 feet over {worldHub}, ruling out visual ' +
      'approaches and trimming the landing rate by a fifth. Visibility on the ground is a deceptive six kilometres; ' +
      'looking down towards a low sun it is far less. Crews may notice a smell of burning in the descent and are ' +
      'asked to warn the cabin beforehand.',
  },
  {
    id: 'news-b-balloon-launches-doubled',
    subject: '{city} forecasters double their balloon launches to four a day',
    body:
      'The upper-air station outside {city} has installed a robotic launcher that fills and releases a radiosonde ' +
      'every six hours. The extra soundings have already cut errors in the forecast freezing level by 400 feet. ' +
      'About one instrument in five is found and posted back, usually by a farmer.',
  },
  {
    id: 'news-b-jet-stream-records',
    subject: 'Jet stream of 205 knots brings eastbound flights in early',
    body:
      'Overnight ocean crossings have been arriving up to 70 minutes ahead of schedule, some of them before the ' +
      "destination's curfew had lifted. Westbound flights are paying for it with longer tracks and, in a few cases, " +
      'a stop for fuel. The core lies near 34,000 feet, with moderate turbulence on its poleward side, and should ' +
      'weaken by the weekend.',
  },
  {
    id: 'news-b-ash-exercise-held',
    subject: 'Imaginary volcano tests 60 airlines in annual ash drill',
    body:
      'For two days, dispatchers and forecasters rerouted real schedules round an eruption that existed only on ' +
      'their charts. New concentration maps, issued every three hours, let them keep 82 per cent of flights ' +
      'operating. "The cloud is the easy part," the exercise director said. "The hard part is finding 400 crews who ' +
      'have all ended up in the wrong hotel."',
  },
  {
    id: 'news-b-mountain-wave-season',
    subject: 'Mountain wave warning follows 1,500 fpm downdraught reports',
    body:
      'Strong, stable flow across high ground is producing waves that reach the cruising levels and persist 100 ' +
      'miles downwind. Pilots of light aircraft should cross ridges at 45 degrees with at least 2,000 feet in hand, ' +
      'and keep clear of the ragged rotor cloud beneath the crests. Glider pilots, who take a different view of the ' +
      'matter, reached 27,000 feet on Sunday.',
  },
  {
    id: 'news-b-solar-storm-reroutes',
    subject: 'Solar storm pushes polar flights south for two days',
    body:
      'A burst of charged particles has blacked out high-frequency radio over the Arctic, where many aircraft have ' +
      'no other way of reaching controllers. Around 50 flights a day are taking lower-latitude routes that add up ' +
      'to 55 minutes. Satellite approaches may be briefly unavailable elsewhere, and night crews are promised a ' +
      'fine aurora for their trouble.',
  },
]);
