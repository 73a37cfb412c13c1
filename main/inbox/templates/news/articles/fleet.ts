/*
 * Turns ten stories about aircraft, cabins, engines and airframe testing into the Fleet list. The
 * entries are plain objects with an id, a subject and a body, while the label and desk are given
 * once to section, so no entry repeats them. The call runs once, as the module is evaluated, and
 * that happens before library.ts builds NEWS_ARTICLES because library.ts imports this constant.
 * There the list follows regulation and comes before labour. Changing the label or desk here
 * therefore affects the whole batch, whereas changing an entry affects one story.
 */
import { NEWS_DESKS } from '../desks.ts';
import { section } from './section.ts';

/**
 * {carrier} is the one token used in this list. The first five stories have it in both subject and
 * body, the engine wash story has it in the body alone, and the last four have none, so those four
 * can be printed without any substitution. Where it occurs twice, both places must get the same
 * name or the headline and text will disagree. The ids start with 'news-c-', a prefix labour.ts
 * also uses, so compare both files before adding one. Figures are literal and depend on each
 * other: three stored aircraft at 1,800 hours each make 5,400 hours of work.
 */
export const FLEET_ARTICLES = section('Fleet', NEWS_DESKS.fleet, [
  {
    id: 'news-c-lighter-seats-fitted',
    subject: 'New seats take 9% off cabin weight at {carrier}',
    body:
      'A carbon-framed seat with a mesh back is going into every aircraft that {carrier} flies, at the rate of one ' +
      'cabin a week. The thinner backrest returns an inch of knee room, and the fuel saved should repay the cost in ' +
      'four years. Each aircraft is reweighed afterwards, so crews should expect new empty weights and slightly ' +
      'different trim settings.',
  },
  {
    id: 'news-c-heritage-livery-unveiled',
    subject: '{carrier} rolls out an aircraft in its original colours',
    body:
      "Painters working for {carrier} matched the shades from a timetable cover and a retired engineer's tool box, " +
      'the drawings having long been lost. The job took eleven days, three of them spent masking the cheat line. ' +
      'The aircraft will fly ordinary schedules for five years, and the airline has agreed to publish its movements ' +
      'so that photographers stop ringing operations.',
  },
  {
    id: 'news-c-spare-aircraft-policy',
    subject: '{carrier} parks one aircraft on purpose, and delays drop',
    body:
      'Keeping a fuelled and crewed spare out of the schedule looked an extravagance when {carrier} began the ' +
      'experiment. Six months on, it has been called out on 112 days and cancellations have halved. "An aeroplane ' +
      'doing nothing is very hard to explain to a finance director," the operations chief said, "until you show him ' +
      'the hotel bills we did not get."',
  },
  {
    id: 'news-c-hybrid-commuter-options',
    subject: '{carrier} takes options on 15 hybrid-electric commuters',
    body:
      'The 30-seat design would fly about 110 nautical miles on batteries, with a pair of turbogenerators carried ' +
      'for reserves and longer legs. Only refundable deposits have been paid by {carrier}, which wants to see a ' +
      '30-minute recharge demonstrated before it commits. The prototype has yet to fly, and certification is at ' +
      'least five years off.',
  },
  {
    id: 'news-c-desert-storage-return',
    subject: '{carrier} wakes three stored aircraft for the peak season',
    body:
      'Each has stood for two years in dry storage with its windows foiled and its engines sealed, and each needs ' +
      'some 1,800 hours of work before it can carry a passenger. Tanks are tested for microbes, every seal is ' +
      "inspected and the gear is swung on jacks. A three-hour check flight follows, for which the fleet's technical " +
      'pilots are said to be queuing.',
  },
  {
    id: 'news-c-engine-wash-savings',
    subject: 'Regular engine washes trim fuel burn by 1.1%',
    body:
      'Spraying hot, pure water through the core every few hundred cycles removes the film of salt and dust that ' +
      'dulls a compressor. Figures shared by {carrier} show exhaust temperatures about ten degrees lower ' +
      'afterwards, enough to put off an overhaul by months. The rig collects its own run-off, so the job can be ' +
      'done on the stand overnight.',
  },
  {
    id: 'news-c-freighter-door-conversions',
    subject: 'Passenger jets queue 14 months for a freight door',
    body:
      'Conversion lines are fully booked as parcel carriers replace aircraft built in the 1980s. The work takes ' +
      'about 100 days: the cabin is stripped, the floor strengthened, the windows plugged and an opening three and ' +
      'a half metres wide cut in the side. A jet retired from passenger service at 18 can expect another twenty ' +
      'years of flying, nearly all of it at night.',
  },
  {
    id: 'news-c-shark-skin-film',
    subject: 'Shark-skin film passes 10,000 hours on the fuselage',
    body:
      'A clear covering ribbed with grooves half the width of a hair has come through its endurance trial with only ' +
      'the edges needing repair. Applied to the belly and engine cowls of a wide-body, it reduces drag by about 1 ' +
      'per cent, or some 370 tonnes of fuel a year. The makers are now seeking approval for the upper wing, where ' +
      'they must show that it tolerates de-icing fluid.',
  },
  {
    id: 'news-c-bush-twin-revived',
    subject: 'Utility twin goes back into production after thirty years',
    body:
      'Operators on gravel strips and island runways could find nothing to replace the aircraft but a newer copy of ' +
      'itself, and the holder of the drawings has finally obliged. The revival has glass instruments and better ' +
      'corrosion protection, and keeps the fixed gear and the 400-metre take-off. The first 22 are sold, several to ' +
      'firms whose present examples have passed 50,000 hours.',
  },
  {
    id: 'news-c-ultimate-load-test',
    subject: 'Test wing bends 5 metres before new airliner is passed',
    body:
      'Hydraulic rams pulled the wing to one and a half times the greatest load it should ever meet, and held it ' +
      'there for the required three seconds. Some 8,000 strain gauges agreed with the computer model to within 2 ' +
      'per cent. A second airframe now begins a fatigue programme that will put it through three lifetimes of ' +
      'flights without leaving the shed.',
  },
]);
