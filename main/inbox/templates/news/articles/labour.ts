/*
 * Assembles nine stories on rosters, training, pay, retirement and crew rest under the label
 * 'Labour' and the labour desk. All the text is fixed when the module loads, and the single
 * section call makes it into the list that library.ts places after fleet and before tech.
 * Spreading copies the items in the order section returns them and drops nothing, so two entries
 * with the same id would both stay in NEWS_ARTICLES. That matters here because fleet.ts also
 * starts its ids with 'news-c-', and nothing in either file compares them.
 */
import { NEWS_DESKS } from '../desks.ts';
import { section } from './section.ts';

/**
 * Four stories take a local name: two use {carrier}, one {hub} and one {city}, which appears only
 * in the controllers' body. The other five are general and must make sense with no place or
 * airline given. Several numbers are implied, so a change to one can contradict another. Retiring
 * at 67 after a rise of 'two years' means a present limit of 65, and 48 per cent for with 47
 * against leaves 5 per cent undecided or silent, which the headline's even split relies on. An
 * intake that 'doubles' to 48 was 24 before.
 */
export const LABOUR_ARTICLES = section('Labour', NEWS_DESKS.labour, [
  {
    id: 'news-c-roster-bidding-launch',
    subject: 'Roster bidding at {carrier} grants 84% of first choices',
    body:
      'Pilots at {carrier} can now rank what they care about, from particular days off to avoiding early starts, ' +
      'and let the software build the month round it. Priority rotates, so that junior crew reach the front of the ' +
      'queue twice a year. Swap requests have fallen by half, and the planners were surprised to learn how many ' +
      'people actually like working weekends.',
  },
  {
    id: 'news-c-training-bond-scrapped',
    subject: '{carrier} scraps its three-year training bond for new pilots',
    body:
      'Recruits to {carrier} will no longer owe the cost of their type rating if they leave early. The airline ' +
      'found that the bond put off more good applicants than it retained, and will pay a loyalty award in the ' +
      'fourth year instead. "People who stay because of a debt are not the ones you want training the next lot," ' +
      'its head of flight operations said.',
  },
  {
    id: 'news-c-apprentice-places-doubled',
    subject: 'Engineering school at {hub} doubles its intake to 48',
    body:
      "With a third of the area's licensed engineers due to retire within ten years, the maintenance firms at {hub} " +
      'have clubbed together to fund a second class. Apprentices are paid from the first day and spend four years ' +
      'between the classroom and the hangar floor. There were 610 applications, and the aptitude test still begins ' +
      'with filing a piece of steel square.',
  },
  {
    id: 'news-c-controller-overtime-pact',
    subject: 'Controllers agree weekend cover in return for 120 trainees',
    body:
      'A settlement reached in {city} after nine days of talks will keep upper-airspace sectors fully staffed ' +
      'through the holiday peak. Controllers will volunteer for up to ten extra shifts a year, and the employer ' +
      'will fund the largest training intake in its history. Since validation takes nearly three years, both sides ' +
      'call the overtime a bridge and have written an end date into it.',
  },
  {
    id: 'news-c-boarding-pay-spreads',
    subject: 'Cabin crew win pay for boarding at more airlines',
    body:
      'The custom of starting the clock only when the doors close is giving way, with seven more carriers agreeing ' +
      'to pay half the hourly rate while passengers find their seats. On a four-sector day that recognises over two ' +
      'hours of work. Short-haul crews gain most, at about $4,000 a year, and unions are turning next to time spent ' +
      'waiting between flights.',
  },
  {
    id: 'news-c-instructor-pay-climbs',
    subject: 'Flying schools raise pay 22% to hold on to instructors',
    body:
      'The average instructor now leaves for an airline after 14 months, just as he or she is becoming good at the ' +
      'job. Schools are answering with salaries in place of hourly rates, so that a week of low cloud no longer ' +
      'means a week without wages. Several are also courting retired captains, who are proving patient teachers ' +
      'once they have been reintroduced to the rudder.',
  },
  {
    id: 'news-c-part-time-commands',
    subject: 'One captain in five now chooses to fly part time',
    body:
      'Contracts at 50 or 75 per cent of a full roster, once a rare concession, have become the commonest request ' +
      'put to crew managers. Parents of young children and pilots over 58 account for most of them. Airlines ' +
      'grumble that recurrent training costs the same either way, but concede that part-timers postpone retirement ' +
      'by an average of three years.',
  },
  {
    id: 'news-c-retirement-age-debate',
    subject: 'Pilots split down the middle on retiring at 67',
    body:
      'A ballot of 19,000 airline pilots found 48 per cent in favour of raising the age limit by two years and 47 ' +
      'per cent against. The answer tracked seniority almost exactly, since every captain who stays delays a first ' +
      "officer's promotion. Nothing can change on international routes without agreement between states, which have " +
      'asked for more medical evidence first.',
  },
  {
    id: 'news-c-layover-hotel-standard',
    subject: 'Crew hotel code puts blackout curtains ahead of the pool',
    body:
      'Unions and airlines have agreed a common checklist for layover rooms, after a survey found that housekeeping ' +
      'was the chief cause of broken daytime sleep. Approved hotels must offer a quiet floor away from the lifts, ' +
      'hot food at any hour and a key within ten minutes of arrival. Of the first 200 inspected, 131 passed.',
  },
]);
