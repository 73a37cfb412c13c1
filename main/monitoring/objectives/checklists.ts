/*
 * Defines the starter checklist for each career path as data. A task pairs the text and link shown
 * to the player with a test on `ObjectiveFacts`, and some add a progress count. The tests hold no
 * state: `ObjectivesService` evaluates them on each read and stores the ids of those that passed.
 * Since those ids are stored, renaming one makes an existing career prove the task again.
 */
import {
  OBJECTIVES_BLOCK_LEGS,
  OBJECTIVES_BONUS_AIRLINE_PATH,
  OBJECTIVES_BONUS_ZERO_PATH,
  OBJECTIVES_FIRST_EARNINGS,
} from '#shared/balancing/careerStart.ts';
import type { ObjectiveProgress, ObjectiveTaskState } from '#shared/objectives/objectivesSnapshot.ts';
import type { CareerPath } from '#shared/pilot/pilot.ts';
import type { ObjectiveFacts } from './objectiveFacts.ts';

/**
 * `progress` is replaced by a function and `done` is dropped, because both are worked out on each
 * read.
 */
export interface ObjectiveTask extends Omit<ObjectiveTaskState, 'progress' | 'done'> {
  /**
   * May run past the goal; the service caps it for display.
   */
  progress?: (facts: ObjectiveFacts) => ObjectiveProgress;
  /**
   * Asked only while the task's id is not stored, so it describes the present and need not
   * remember the past.
   */
  isSatisfied: (facts: ObjectiveFacts) => boolean;
}

/**
 * Shared by both paths, each of which adds its own id and title. Being optional, it never holds up
 * completion or the reward.
 */
const SIMBRIEF_TASK: Omit<ObjectiveTask, 'id' | 'title'> = {
  detail:
    'Needs a free SimBrief account. Put your pilot ID in Settings and every briefing fills in its own route, fuel and weights.',
  target: 'settings',
  action: 'Settings',
  optional: true,
  // Satisfied by a plan on the held flight or by a planned flight in the logbook, so it can still
  // be met after landing.
  isSatisfied: (facts) => facts.hasSimBriefPlan,
};

const ZERO: readonly ObjectiveTask[] = [
  {
    id: 'zero.take-job',
    title: 'Take a job off the charter board',
    detail:
      'Charter operators hire one flight at a time. Nothing is binding until you accept, so read a few before you pick one.',
    target: 'charter',
    action: 'Charter board',
    // A logged flight counts as well, so a job accepted and finished between two reads is not
    // missed.
    isSatisfied: (facts) => facts.hasAcceptedFlight,
  },
  { id: 'zero.simbrief', title: 'Import a flight plan from SimBrief', ...SIMBRIEF_TASK },
  {
    id: 'zero.fly',
    title: 'Fly it',
    detail: 'Set the sim up at your departure airport, then press Start Flight on the Live Flight page.',
    target: 'live-flight',
    action: 'Live flight',
    // True from the moment the held flight is in the air, whereas the next task waits for a
    // logbook entry.
    isSatisfied: (facts) => facts.hasFlownAFlight,
  },
  {
    id: 'zero.complete',
    title: 'Land it and end the flight',
    detail: 'Park, shut the engines down, then end the flight. It gets scored and saved to your logbook.',
    target: 'logbook',
    action: 'Logbook',
    isSatisfied: (facts) => facts.flightsFlown >= 1,
  },
  {
    id: 'zero.earn',
    title: 'Earn your first {amount} flying',
    amount: OBJECTIVES_FIRST_EARNINGS,
    detail: 'Two or three charter legs will do it. This is the money that pays for your next rating.',
    target: 'charter',
    action: 'Charter board',
    progress: (facts) => ({ current: facts.flightIncome, goal: OBJECTIVES_FIRST_EARNINGS }),
    // Counts flight payouts only: bonuses and other credits do not help. The goal above uses the
    // same constant, so the bar fills exactly when the task is done.
    isSatisfied: (facts) => facts.flightIncome >= OBJECTIVES_FIRST_EARNINGS,
  },
  {
    id: 'zero.licence',
    title: 'Buy your first type rating',
    detail: 'One rating unlocks every aircraft in its class. Bigger aircraft pay better, so a rating pays for itself.',
    target: 'training',
    action: 'Training',
    // Counts purchases in the ledger, so ratings the pilot started with do not complete it.
    isSatisfied: (facts) => facts.licencesBought >= 1,
  },
  {
    id: 'zero.contract',
    title: 'Sign with an airline',
    detail: 'Small regional airlines will take you on sooner than you think. Apply, and they reply by mail.',
    target: 'contracts',
    action: 'Contracts',
    // Looks at the current contract, so a read has to happen while it runs. After that, leaving
    // the airline does not reopen the task.
    isSatisfied: (facts) => facts.hasContract,
  },
];

const AIRLINE: readonly ObjectiveTask[] = [
  {
    id: 'airline.apply',
    title: 'Apply to an airline',
    detail: 'Every airline is on the board. Filter it down to the aircraft you are rated for and see who is hiring.',
    target: 'contracts',
    action: 'Contracts',
    // An application leaves no trace of its own: signing is what proves it.
    isSatisfied: (facts) => facts.hasContract,
  },
  {
    id: 'airline.roster',
    title: 'Open your roster',
    detail: 'Your airline plans the legs for you: flight number, route, aircraft and departure time.',
    target: 'flights',
    action: 'Roster',
    // Opening a page leaves no fact to test. Holding a flight, or having logged one, stands for
    // it, and a charter does too.
    isSatisfied: (facts) => facts.hasAcceptedFlight,
  },
  { id: 'airline.simbrief', title: 'Import a flight plan for leg one', ...SIMBRIEF_TASK },
  {
    id: 'airline.fly',
    title: 'Fly the first leg',
    detail: 'Set the sim up at the departure airport, start the flight, and land where the roster says.',
    target: 'live-flight',
    action: 'Live flight',
    // Charter legs do not count here, only logged flights for an airline.
    isSatisfied: (facts) => facts.airlineFlightsFlown >= 1,
  },
  {
    id: 'airline.block',
    title: `Fly ${OBJECTIVES_BLOCK_LEGS} legs of your block`,
    detail: 'Fly them in the order they are listed. Skipping a leg costs you money and reputation.',
    target: 'flights',
    action: 'Roster',
    progress: (facts) => ({ current: facts.airlineFlightsFlown, goal: OBJECTIVES_BLOCK_LEGS }),
    isSatisfied: (facts) => facts.airlineFlightsFlown >= OBJECTIVES_BLOCK_LEGS,
  },
  {
    id: 'airline.charter',
    title: 'Take a charter on the side',
    detail:
      "A contract does not stop you flying for someone else. Not in the mood for tonight's roster? Take a charter instead.",
    target: 'charter',
    action: 'Charter board',
    // More flights in total than for airlines means at least one was flown for someone else: 4
    // against 3 passes, 3 against 3 does not.
    isSatisfied: (facts) => facts.flightsFlown > facts.airlineFlightsFlown,
  },
  {
    id: 'airline.debt',
    title: 'Clear your training debt',
    detail: 'You started in the red. Get your balance above zero and the loan is paid off.',
    target: 'flights',
    action: 'Roster',
    // Can be true at the very first read if the pilot starts without debt. Falling below zero
    // later does not reopen it.
    isSatisfied: (facts) => facts.money >= 0,
  },
];

/**
 * The `Record` type makes the compiler demand a checklist and a reward for every career path.
 */
export const CHECKLISTS: Readonly<Record<CareerPath, { tasks: readonly ObjectiveTask[]; reward: number }>> = {
  zero: { tasks: ZERO, reward: OBJECTIVES_BONUS_ZERO_PATH },
  airline: { tasks: AIRLINE, reward: OBJECTIVES_BONUS_AIRLINE_PATH },
};
