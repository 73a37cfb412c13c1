/*
 * Lists safety stories from the safety desk as fixed text. No entry has a function, an audience or
 * an eligibility test. The approach and fatigue stories are complete in themselves, while the
 * runway and wildlife stories name a field through a slot.
 */
import { NEWS_DESKS } from '../desks.ts';
import type { FlavorNewsSpec } from '../flavorNews.ts';

/**
 * The runway story uses {worldHub} and the wildlife story {hub}. They are separate names, so one
 * cannot be swapped for the other without changing which slot is asked for. Headlines also sum up
 * figures in the body: "fewer" rests on the fall from 3.1 to 1.9 per cent, and "rise" on eleven
 * strikes against a usual four, so a changed figure may need a changed headline.
 */
export const SAFETY_STORIES: readonly FlavorNewsSpec[] = [
  {
    id: 'news-safety-stabilised',
    category: 'Safety',
    sender: NEWS_DESKS.safety,
    subject: 'Fewer approaches miss the stabilisation gate',
    body:
      'Pooled data from 1.3 million landings show 1.9 per cent of approaches unstable at 1,000 feet, down from 3.1 ' +
      'two years ago. Excess speed remains the usual cause, and it can generally be traced to a short cut accepted ' +
      '20 miles out. Analysts credit earlier gear selection and a greater readiness to tell controllers no.',
  },
  {
    id: 'news-safety-runway',
    category: 'Safety',
    sender: NEWS_DESKS.safety,
    subject: 'Runway incursions fall by half at {worldHub}',
    body:
      'Stop bars lit round the clock and a simpler scheme of taxiway names have halved incursions at {worldHub} in ' +
      "18 months. None of last year's events was classed as serious. The local safety team asks crews to go on " +
      'finishing their checklists before they near a holding point, so that both pilots are looking out.',
  },
  {
    id: 'news-safety-fatigue',
    category: 'Safety',
    sender: NEWS_DESKS.safety,
    subject: 'Study finds the pattern of duty matters more than the hours',
    body:
      'Researchers who followed 420 pilots with wrist monitors found alertness lowest on the third consecutive ' +
      'early start, even when the duties were short. Switching from late finishes to earlies was nearly as costly. ' +
      "Rosters that move steadily later through the week gave 47 minutes' more sleep a night for the same amount of " +
      'flying.',
  },
  {
    id: 'news-safety-wildlife',
    category: 'Safety',
    sender: NEWS_DESKS.safety,
    subject: 'Bird strikes rise at {hub} as migration begins',
    body:
      'Eleven strikes were reported at {hub} last month against a usual four, none of them causing damage. Most ' +
      'came below 500 feet in the hour after dawn. Patrols have been doubled and the grass is being left longer to ' +
      'discourage flocks from settling; crews are asked to report near misses as well.',
  },
];
