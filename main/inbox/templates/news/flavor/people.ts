/*
 * Lists human-interest stories from the crew-room desk. They are plain strings with no functions,
 * audience or eligibility test, so none of them depends on who the pilot is.
 */
import { NEWS_DESKS } from '../desks.ts';
import type { FlavorNewsSpec } from '../flavorNews.ts';

/**
 * The check-airman story has a {carrier} slot in both subject and body; the other three have no
 * slots. Several details are stated twice in different words and have to agree after an edit:
 * "thousandth" in that headline is the 1,000th in its body, and the reunion's two pilots and three
 * cabin crew make up the "all five" of its last sentence.
 */
export const PEOPLE_STORIES: readonly FlavorNewsSpec[] = [
  {
    id: 'news-people-checkairman',
    category: 'People',
    sender: NEWS_DESKS.crewRoom,
    subject: '{carrier} check airman signs off a thousandth line check',
    body:
      'A training captain at {carrier} has conducted his 1,000th line check, 22 years after the first. He says he ' +
      'usually knows the result before engine start, from the way a crew deals with the first interruption. The ' +
      'candidate was told of the occasion only after she had passed.',
  },
  {
    id: 'news-people-cadet',
    category: 'People',
    sender: NEWS_DESKS.crewRoom,
    subject: 'Whole cadet intake goes solo in a single week',
    body:
      "Five calm mornings allowed all 18 members of an academy's newest class to fly their first circuit alone, " +
      "after an average of 13 hours' instruction. One went around on her own initiative and was praised above the " +
      'rest. Each was then put in the fire pond, in accordance with the syllabus.',
  },
  {
    id: 'news-people-record',
    category: 'People',
    sender: NEWS_DESKS.crewRoom,
    subject: 'Dispatcher marks forty years on the desk',
    body:
      'She started with a ruler, a wind chart and a teleprinter, and has since released an estimated 190,000 ' +
      'flights. Captains are known to ask who planned the trip before deciding whether to add fuel. She has no ' +
      "thought of retiring, and still checks the computer's first answer of the day by hand.",
  },
  {
    id: 'news-people-reunion',
    category: 'People',
    sender: NEWS_DESKS.crewRoom,
    subject: 'Crew flies its first sector again, 25 years on',
    body:
      'Two pilots and three cabin crew who began their careers on the same morning flight have been rostered ' +
      'together to repeat it. The route now takes ten minutes longer on paper and burns a third less fuel. The ' +
      'captain brought the original flight log, and the purser a photograph that all five have agreed to suppress.',
  },
];
