/*
 * Provides the rows of the manual's troubleshooting tables, each a pair of what the player sees
 * and what it means or how to cure it. Tables without a distance or price are constants built when
 * the module loads. The others are functions that take the caller's formatters, so that figures
 * appear in the player's own units and currency. Pointers to other chapters go through one helper
 * that looks up the chapter's current title.
 */
import type { Formatters } from '#renderer/format/useFormat.ts';
import { CHARTER_PAID_REFRESH_COST, CHARTER_REFRESH_INTERVAL_MS } from '#shared/balancing/boards.ts';
import { END_FLIGHT_PROXIMITY_NM, START_FLIGHT_PROXIMITY_NM } from '#shared/balancing/flightRules.ts';
import { GREASER_UNDER_FPM } from '#shared/flights/scoring/landing.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import { type ChapterId, chapterMeta } from '../chapters.ts';

/**
 * Taking the title from chapterMeta means that renaming a chapter updates each pointer to it, and
 * the ChapterId type makes a mistyped id a compile error.
 */
const see = (chapter: ChapterId) => `See “${chapterMeta(chapter).title}”.`;

/**
 * Each row is [symptom, explanation], in that order; the inferred type is only an array of string
 * arrays, so a missing or swapped cell is not caught by the compiler. The see calls run while the
 * module loads, which requires the chapter data to be ready by then.
 */
export const CONNECTION_SYMPTOMS = [
  ['Connected, but no numbers', `The simulator is in a menu or still loading. Load a flight. ${see('sim-link')}`],
  [
    'No bridges discovered yet',
    `Your network is filtering the Bridge’s announcement. Enter its address by hand. ${see('bridge')}`,
  ],
  ['Found it, will not connect', `A firewall, or the address of a virtual network adapter. ${see('bridge')}`],
  ['Waiting for MSFS or X-Plane', 'The Bridge is running and the simulator is not, yet. Nothing is wrong.'],
  ['X-Plane is refusing connections', 'Allow incoming traffic in X-Plane’s network settings.'],
  ['No flight is loaded yet', 'X-Plane is in its main menu. Load a flight and the link connects by itself.'],
  ['X-Plane 12.1.1 or newer is needed', 'Your X-Plane is older than the interface that Velantra reads. Update it.'],
  ['Out of date message', 'Velantra and the Bridge are too far apart in version. The message says which to update.'],
  ['Link dropped in cruise', 'The flight is safe and the link returns by itself. Only the gap goes unrecorded.'],
];

/**
 * Both limits are handed to distance as they stand, with no conversion here. The wording "more
 * than" makes them inclusive: exactly at the limit the distance is no longer the obstacle. The
 * formatter is taken out of its object and called alone, so it must not depend on this.
 */
export function controlSymptoms({ distance }: Formatters): string[][] {
  return [
    [
      'Start flight is greyed out',
      `No link, no data yet, or more than ${distance(START_FLIGHT_PROXIMITY_NM)} from the departure. The button says which.`,
    ],
    [
      'End flight is greyed out',
      `More than ${distance(END_FLIGHT_PROXIMITY_NM)} from the destination, still moving, or no link. Hover over it.`,
    ],
    ['Auto-complete never fires', `An engine is still running. It waits for all of them. ${see('completion')}`],
    ['Cannot accept anything', 'You already hold a flight. Finish, release or cancel it.'],
    ['Cannot skip that leg', 'Only the next leg of the rotation can be skipped.'],
  ];
}

/**
 * The interval is divided by HOUR_MS for display, so 6 * HOUR_MS would read "every 6 hours" and 90
 * minutes "every 1.5 hours". The price goes through currency because it depends on the player's
 * settings, while the hours do not.
 */
export function boardSymptoms({ currency }: Formatters): string[][] {
  return [
    ['No contracts for my new rating', `The board was drawn up before you earned it. Refresh. ${see('charter')}`],
    [
      'Board countdown reached zero, nothing happened',
      `It counts down to your free refreshes coming back, every ${CHARTER_REFRESH_INTERVAL_MS / HOUR_MS} hours, and not to new jobs. Refreshing is up to you, at ${currency(CHARTER_PAID_REFRESH_COST)} once the free ones are used. Onward jobs appear by themselves after any flight that is not for an airline.`,
    ],
    ['Only very long routes on offer', 'Route length follows the aircraft’s range. A smaller type gets shorter work.'],
    [
      'An airline will not hire me',
      `You are short of its level, ratings or standing. The hiring board shows which. ${see('airlines')}`,
    ],
    [
      'My roster is empty',
      'You have yet to pass a check ride on its fleet, or no route suits the aircraft and the leg length you asked for.',
    ],
    ['My pay never went up', `Pay trails your level until you accept a contract review. ${see('airlines')}`],
    ['My inbox went quiet', `Job offers stop below fair standing. ${see('reputation')}`],
  ];
}

/**
 * The landing limit is printed in fpm as it stands, so this table needs no formatters and can be a
 * constant. "Gentler than" excludes the limit itself: a touchdown at exactly that rate does not
 * count as floating it on.
 */
export const SCORING_SYMPTOMS = [
  ['Scored zero with no breakdown', `No touchdown was recorded. ${see('scoring')}`],
  ['No on-time component', 'You had fetched no plan, or flew a piston class, which is not marked on time.'],
  [
    'A soft landing scored badly',
    `Gentler than ${GREASER_UNDER_FPM} fpm counts as floating it on, and scores less than a positive touchdown.`,
  ],
  [
    'Three different landing verdicts',
    'The list’s colour, the landing card’s word and the score each look at it their own way. The score is the one that counts.',
  ],
];
