import type { ViewId } from '#shared/navigation.ts';
import type { CareerPath } from '#shared/pilot/pilot.ts';

export interface ObjectiveProgress {
  current: number;
  goal: number;
}

/** One line of the starter checklist. */
export interface ObjectiveTaskState {
  id: string;
  title: string;
  /** The money figure that the screen writes into the title in place of "{amount}". */
  amount?: number;
  detail: string;
  /** The view that the task's button opens. */
  target: ViewId;
  /** The button's label. */
  action: string;
  optional?: boolean;
  progress?: ObjectiveProgress;
  done: boolean;
}

/** One goal on the board. */
export interface StandingGoalState extends ObjectiveProgress {
  id: string;
  title: string;
  detail: string;
  reward: number;
}

export interface ObjectivesSnapshot {
  path: CareerPath;
  tasks: ObjectiveTaskState[];
  requiredTotal: number;
  requiredDone: number;
  /** Every task but the optional one is done. */
  complete: boolean;
  reward: number;
  rewardPaid: boolean;
  /** Empty until the checklist is complete. */
  goals: StandingGoalState[];
  goalsMet: number;
}
