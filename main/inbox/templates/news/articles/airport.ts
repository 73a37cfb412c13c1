import { NEWS_DESKS } from '../desks.ts';
import { section } from './section.ts';

export const AIRPORT_ARTICLES = section('Airport', NEWS_DESKS.network, [
  {
    id: 'news-d-night-resurfacing-begins',
    subject: '{hub} to resurface its runway in 60 night shifts',
    body:
      'Contractors at {hub} will plane off and relay a short stretch each night, leaving a shallow ramp and fresh ' +
      'markings in time for the first morning departure. A standby asphalt plant is being kept hot in case the main ' +
      'one fails. Crews should check the notices for closing times, and expect the new surface to be slippery when ' +
      'wet until it has been grooved.',
  },
  {
    id: 'news-d-runway-numbers-change',
    subject: 'Drifting magnetic pole forces {hub} to renumber',
    body:
      'The runway at {hub} has not moved, but magnetic north has, and the painted designators no longer round to ' +
      'the right heading. Changing them means new threshold markings, 26 signs and every chart that mentions the ' +
      'field, all on one night next year. Local pilots are expected to go on using the old numbers by mistake for ' +
      'about a decade.',
  },
  {
    id: 'news-d-solar-field-connected',
    subject: 'Solar field now supplies 35% of the power at {hub}',
    body:
      'Panels on land that could never be built on have begun feeding the buildings and airfield lighting at {hub}. ' +
      'They were turned eight degrees from the ideal angle after a study showed that they would otherwise dazzle ' +
      'pilots on final approach on certain mornings. Sheep will keep the grass down, behind a fence that has been ' +
      'inspected with particular care.',
  },
  {
    id: 'news-d-led-lighting-complete',
    subject: '{hub} swaps the last of 900 airfield lamps for LEDs',
    body:
      'The new fittings at {hub} use a third of the electricity and report their own failures, ending the nightly ' +
      'drive to look for dead bulbs. Pilots find the colours crisper, and some have found the top setting too much ' +
      'on a clear night. The intensity steps have been recalibrated, and a request to dim them will not cause ' +
      'offence.',
  },
  {
    id: 'news-d-viewing-mound-opens',
    subject: 'Spotters get a mound of their own at {hub}',
    body:
      'Spoil from a drainage scheme has been shaped into a six-metre viewing bank beside the threshold at {hub}, ' +
      'with benches, camera ports in the fence and the sun behind it for most of the day. Security staff backed the ' +
      'plan, on the ground that nobody notices anything unusual faster than an enthusiast. About 1,200 people came ' +
      'on the first weekend.',
  },
  {
    id: 'news-d-rapid-exit-taxiway',
    subject: 'New turn-off saves 12 seconds a landing at {hub}',
    body:
      'An angled exit, placed where a year of tracking data showed most aircraft reaching taxi speed, has opened at ' +
      '{hub}. It spares arrivals a long roll to the next junction and should mean fewer go-arounds for the traffic ' +
      'behind. Crews are asked to plan for it in the approach briefing, and to let it go by if making it would take ' +
      'heavy braking.',
  },
  {
    id: 'news-d-stand-power-installed',
    subject: 'Plug-in power quietens eight stands at {hub}',
    body:
      'Aircraft parked on the main apron at {hub} can now take electricity and conditioned air from the ground, and ' +
      'are expected to shut down auxiliary power units within five minutes of arrival. A narrow-body saves about ' +
      '110 kg of fuel for each hour connected. "I have worked beside the same man for six years," one loader said, ' +
      '"and I have just found out that he is funny."',
  },
  {
    id: 'news-d-customs-hours-extended',
    subject: 'Charter flights at {hub} win round-the-clock customs',
    body:
      "Border officers will come out to the business apron at any hour, given two hours' notice, under a trial paid " +
      'for by a levy on the flights that use it. Until now, late international charters and air ambulances have had ' +
      'to clear somewhere else first, adding a landing and about 70 minutes. Handlers expect 400 extra movements, ' +
      'and remind crews that the passenger list must be sent before departure.',
  },
  {
    id: 'news-d-airfield-honey-harvest',
    subject: 'Bees at {hub} return a clean report and 180 kg of honey',
    body:
      'Twelve hives on the boundary of {hub} serve as a monitoring station, since the bees sample every flower ' +
      'within three kilometres and bring the evidence home. A laboratory found metals and fuel residues no higher ' +
      'than in honey from open country. The crop is being sold for the air ambulance, in jars small enough to pass ' +
      'security.',
  },
]);
