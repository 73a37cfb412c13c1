/*
 * Builds the regulatory news specs once, when the module loads. Each literal supplies an id, a
 * subject and a body; section() copies it into a new object and adds the 'Regulation' category and
 * the byline taken from NEWS_DESKS, so neither has to be repeated in the stories. The output keeps
 * the order of the literals. Names in braces, such as {country} or {hub}, are ordinary text at
 * this stage: section() changes no strings, so they are still in the exported specs and have to be
 * filled in before a player reads them.
 */
import { NEWS_DESKS } from '../desks.ts';
import { section } from './section.ts';

/**
 * A token that occurs in both subject and body, as {worldHub} does in the slot review and {hub} in
 * the airspace story, needs one value for the whole article, or headline and report would name
 * different airports. The last five stories hold no token and read the same in every delivery.
 * Some figures depend on each other: 2 kg more per passenger and about 360 kg more on a full
 * narrow-body imply 180 seats (360 / 2), so a change to one calls for a change to the other.
 * Rewording a story leaves its cooldown alone, whereas a changed id makes it count as a different
 * article.
 */
export const REGULATION_ARTICLES = section('Regulation', NEWS_DESKS.regulation, [
  {
    id: 'news-b-slot-rule-review',
    subject: '{country} reviews slot rules at {worldHub}',
    body:
      'The competition authority in {country} has opened a twelve-week consultation on how runway slots are shared out ' +
      'at {worldHub}. At present an airline keeps a slot for ever provided that it uses it 80 per cent of the time. ' +
      'The options include raising that to 90 and reserving more of any new capacity for newcomers; incumbents have ' +
      'asked for longer to reply.',
  },
  {
    id: 'news-b-digital-licence-accepted',
    subject: '{country} to accept pilot licences on a phone from next year',
    body:
      "Ramp inspectors in {country} will scan a code to see a pilot's ratings, medical and " +
      'language level as they stand that day. A new type rating should appear within 48 hours of the test, instead ' +
      'of six weeks later by post. The credential works without a signal, but the guidance notes that a flat ' +
      'battery counts as a licence left at home.',
  },
  {
    id: 'news-b-airspace-redesign-approved',
    subject: 'New departure routes approved for {hub} after two years',
    body:
      'Regulators have signed off the first redrawing of the airspace round {hub} in a generation. Departures will ' +
      'climb without levelling off, and alternate weekly between two tracks so that no neighbourhood is overflown ' +
      'all the time. The consultation drew 5,300 responses, one of which won the local gliding club a corridor of ' +
      'its own.',
  },
  {
    id: 'news-b-recorder-duration-extended',
    subject: 'Cockpit voice recorders must hold 25 hours under new rule',
    body:
      'The familiar two-hour loop is too often overwritten before anyone realises that it is wanted. Newly built ' +
      'airliners must carry the longer recorder at once, and existing fleets have six years to follow at about ' +
      "$25,000 an aircraft. Pilots' associations gave their support at a hearing held at {worldHub}, in return for " +
      'a legal bar on using the audio for discipline.',
  },
  {
    id: 'news-b-medical-disclosure-reform',
    subject: 'Medical reform lets pilots seek counselling and keep flying',
    body:
      'Talking to a therapist will no longer, of itself, suspend a medical certificate. Examiners may clear ' +
      'straightforward cases in their own surgeries, bypassing a central review that had been taking seven months. ' +
      '"The old system did not give us healthier pilots," the chief medical officer said. "It gave us quieter ' +
      'ones."',
  },
  {
    id: 'news-b-unleaded-avgas-timetable',
    subject: 'Leaded avgas given five years as replacement wins approval',
    body:
      'About two-thirds of the piston fleet can already burn unleaded fuel with no more than a placard and a ' +
      'logbook entry. The timetable is aimed at the rest, the high-compression and turbocharged engines that do ' +
      'most of the commercial work. Airfields must keep the old grade on sale until the new one is in their tanks, ' +
      'and grants will cover half the cost of the changeover.',
  },
  {
    id: 'news-b-drone-corridor-rules',
    subject: 'Delivery drones get corridors of their own below 400 feet',
    body:
      "Unmanned aircraft will be allowed beyond their operators' sight along published lanes, provided that they " +
      'broadcast their position and give way to everything with a person in it. The first 14 lanes link hospitals ' +
      'to laboratories. They will be charted from the next cycle, and an air ambulance can have one emptied at two ' +
      "minutes' notice.",
  },
  {
    id: 'news-b-passenger-weights-revised',
    subject: 'Standard passenger gains 2 kg in revised loading tables',
    body:
      'After weighing 23,000 volunteers at the gate, regulators have raised the notional figure used on load ' +
      'sheets. The travellers themselves have hardly changed; their cabin bags have. On a full narrow-body the ' +
      'revision adds about 360 kg, which will matter on short runways and hot days, and operators of the smallest ' +
      'aircraft will go on using the scales.',
  },
  {
    id: 'news-b-beacons-switched-off',
    subject: 'Another 80 radio beacons to fall silent as satellites take over',
    body:
      'Most of the non-directional beacons on the list are older than the pilots who tune them, and spares have to ' +
      'be made by hand. A skeleton network of VOR and DME stations will stay, so that no aircraft is more than 100 ' +
      'miles from a conventional approach should satellite signals fail. Examiners have been told that they may ' +
      'stop testing the NDB hold, and no objections have been received.',
  },
]);
