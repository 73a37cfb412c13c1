/*
 * Builds the fixed pool from which the goal board fills its slots. One-off goals are written out,
 * while each ladder is a short description that `rungsOf` expands into one goal per rung, linked
 * by `after`. A goal holds no progress of its own: `current` derives a number from the facts and
 * the board compares it with `goal`. Pool order matters, since free slots are offered from the
 * front.
 */
import { GOAL_REWARD_LARGE, GOAL_REWARD_MEDIUM, GOAL_REWARD_SMALL } from '#shared/balancing/careerStart.ts';
import { SMOOTH_LANDING_FPM } from '#shared/flights/scoring/landing.ts';
import type { ObjectiveFacts } from './objectiveFacts.ts';

export interface StandingGoal {
  /**
   * Stored in the settings while held and after being met. Renaming it takes a held goal off the
   * board and lets a met one be offered again.
   */
  id: string;
  title: string;
  detail: string;
  reward: number;
  /** The goal is met when `current` reaches this. */
  goal: number;
  /**
   * Yes-or-no facts are given as 0 or 1 against a goal of 1.
   */
  current: (facts: ObjectiveFacts) => number;
  /**
   * Checked only when a slot is being filled. A goal already held stays even if this turns false.
   */
  isEligible?: (facts: ObjectiveFacts) => boolean;
  /** The id of the ladder's rung before this one. */
  after?: string;
}

const ONE_OFFS: readonly StandingGoal[] = [
  {
    id: 'goal.own-aircraft',
    title: 'Buy an aircraft of your own',
    detail:
      'Fly your own airframe and you keep the fare instead of a wage. New or second hand, both are in the hangar.',
    reward: GOAL_REWARD_MEDIUM,
    goal: 1,
    current: (facts) => facts.aircraftOwned,
    // Offered from the fifth logged flight on; at four it is passed over and the next goal in the
    // pool gets the slot.
    isEligible: (facts) => facts.flightsFlown >= 5,
  },
  {
    id: 'goal.turboprop',
    title: 'Get yourself a turboprop rating',
    detail: 'Turboprops are where regional work starts, and the rating covers the whole class.',
    reward: GOAL_REWARD_MEDIUM,
    goal: 1,
    current: (facts) => Number(facts.tiersHeld.has('turboprop')),
  },
  {
    id: 'goal.jet',
    title: 'Get yourself on to jets',
    detail: 'A narrow-body rating is the door to the carriers that fly them, and it is not cheap.',
    reward: GOAL_REWARD_LARGE,
    goal: 1,
    current: (facts) => Number(facts.tiersHeld.has('narrow_body')),
    // Gates the offer alone. A pilot who already holds the tier has reached the goal, so it is not
    // offered at any level.
    isEligible: (facts) => facts.level >= 8,
  },
  {
    id: 'goal.greasers',
    title: 'Put five smooth landings in the book',
    detail: `Under ${SMOOTH_LANDING_FPM} feet a minute on touchdown. Carriers read your landing rates before they read anything else.`,
    reward: GOAL_REWARD_SMALL,
    goal: 5,
    // Tallied with the same `SMOOTH_LANDING_FPM` that the text quotes.
    current: (facts) => facts.smoothLandings,
  },
  {
    id: 'goal.explorer',
    title: 'Land at fifteen different airports',
    detail: 'Same field twice teaches you the field. Fifteen of them teaches you the job.',
    reward: GOAL_REWARD_MEDIUM,
    goal: 15,
    current: (facts) => facts.airportsVisited,
  },
];

interface Ladder extends Pick<StandingGoal, 'detail' | 'current'> {
  /**
   * Needs exactly one dot. The board takes the first two parts of an id as its family, so
   * `goal.legs.25` and `goal.legs.50` both belong to `goal.legs`.
   */
  key: string;
  /**
   * Must ascend, because each rung is offered only once the one before it is met or passed.
   */
  rungs: readonly number[];
  title: (rung: number) => string;
}

const LADDERS: readonly Ladder[] = [
  {
    key: 'goal.legs',
    rungs: [25, 50, 100, 250],
    title: (legs) => `Fly ${legs} legs`,
    detail: 'Every completed flight counts, whoever it was for.',
    current: (facts) => facts.flightsFlown,
  },
  {
    key: 'goal.hours',
    rungs: [50, 100, 250],
    title: (hours) => `Log ${hours} hours`,
    detail: 'Block time, gate to gate. It is the number every airline asks for first.',
    current: (facts) => facts.hoursFlown,
  },
  {
    key: 'goal.level',
    rungs: [15, 20, 25],
    title: (level) => `Reach level ${level}`,
    detail: 'Miles come off every flight you finish. Fly the harder ones and they come faster.',
    current: (facts) => facts.level,
  },
  {
    key: 'goal.reputation',
    rungs: [75, 90],
    title: (reputation) => `Get your standing to ${reputation}`,
    detail: 'Land well, arrive on time, and hand nothing back. It moves slowly in both directions.',
    // Can fall again, so a rung that was passed but never held may be offered later.
    current: (facts) => facts.reputation,
  },
];

/** By rung; any later rung pays the large reward. */
const LADDER_REWARD = [GOAL_REWARD_SMALL, GOAL_REWARD_MEDIUM];

/**
 * For `goal.legs`, the rung 50 has index 1: it becomes `goal.legs.50`, pays the medium reward and
 * follows `goal.legs.25`. The first rung gets no `after`, so nothing bars it.
 */
function rungsOf({ key, rungs, title, detail, current }: Ladder): StandingGoal[] {
  return rungs.map((goal, index) => ({
    id: `${key}.${goal}`,
    title: title(goal),
    detail,
    reward: LADDER_REWARD[index] ?? GOAL_REWARD_LARGE,
    goal,
    current,
    ...(index > 0 && { after: `${key}.${rungs[index - 1]}` }),
  }));
}

/** In the order in which goals are offered. */
export const GOAL_POOL: readonly StandingGoal[] = [...ONE_OFFS, ...LADDERS.flatMap(rungsOf)];
