/*
 * Lists labour stories as fixed text, with no functions of the context and no eligibility tests.
 * Two leave a slot in braces, for an airline or a hub; the training-course story has none and
 * reads the same each time.
 */
import { NEWS_DESKS } from '../desks.ts';
import type { FlavorNewsSpec } from '../flavorNews.ts';

/**
 * The {carrier} and {worldHub} slots each stand in a headline and, for the pay deal, in the body
 * as well, so a slot renamed in one place has to be renamed in the other.
 */
export const LABOUR_STORIES: readonly FlavorNewsSpec[] = [
  {
    id: 'news-labour-deal',
    category: 'Labour',
    sender: NEWS_DESKS.labour,
    subject: 'Crews at {carrier} ratify a three-year deal',
    body:
      'Pilots and cabin crew at {carrier} have voted by 78 per cent to accept rises worth 14 per cent over the ' +
      'term. Negotiators say the vote was carried by a different clause, which fixes rosters six weeks ahead and ' +
      'pays for any day off that is moved. Turnout was the highest the union has recorded.',
  },
  {
    id: 'news-labour-shortage',
    category: 'Labour',
    sender: NEWS_DESKS.labour,
    subject: 'New hires wait five months for a conversion course',
    body:
      'Airlines are recruiting pilots faster than they can train them, and some 900 are sitting at home on basic ' +
      'pay with a start date. The shortage is of instructors, each of whom has to be taken off a flying roster that ' +
      'is already thin. Applicants who hold the right rating are going straight to the head of the queue.',
  },
  {
    id: 'news-labour-ground',
    category: 'Labour',
    sender: NEWS_DESKS.labour,
    subject: 'Ramp deal averts a walkout at {worldHub}',
    body:
      'A 48-hour stoppage by 1,600 loaders and tug drivers was called off six hours before it was due to begin. The ' +
      "settlement adds 6.5 per cent to pay, ends split shifts and puts powered belts in the holds to spare workers' " +
      'backs. A few flights cancelled as a precaution will not be reinstated.',
  },
];
