/*
 * Turns the current career into a snapshot of checklist and goals, and stores progress as part of
 * the same read. `get` collects the facts once, latches finished tasks, pays the checklist reward
 * if it is due, and only then advances the goal board. What must survive between reads lives in
 * four settings keys, not in the instance. Each group of writes that belongs together shares a
 * commit scope, and one broadcast follows when something changed.
 */
import { recordCareerEvent } from '#main/career/pilot/progression.ts';
import { broadcast } from '#main/platform/broadcast.ts';
import { commitScope } from '#main/store/commitScope.ts';
import { recordMoneyChange } from '#main/store/ledger.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { readJsonList } from '#main/store/sqlite/storedJson.ts';
import type {
  ObjectivesSnapshot,
  ObjectiveTaskState,
  StandingGoalState,
} from '#shared/objectives/objectivesSnapshot.ts';
import type { CareerPath } from '#shared/pilot/pilot.ts';
import { CHECKLISTS, type ObjectiveTask } from './checklists.ts';
import { advanceBoard } from './goalBoard.ts';
import type { StandingGoal } from './goalPool.ts';
import { type ObjectiveFacts, readObjectiveFacts } from './objectiveFacts.ts';

const DONE_KEY = 'tutorial.objectives_done';
/**
 * Holds 'paid' or 'adopted' once the matter is closed; any other value counts as unpaid.
 */
const REWARD_KEY = 'tutorial.objectives_reward';
/**
 * A JSON list of goal ids in slot order.
 */
const GOALS_HELD_KEY = 'tutorial.goals_held';
const GOALS_MET_KEY = 'tutorial.goals_met';
const COMPLETION_MAIL = 'mail-objectives-complete';

/** What the letter about the finished checklist is told. */
export interface CompletionFacts {
  path: CareerPath;
  reward: number;
}

/**
 * Asks for just the one method used here, so a test can pass a plain object.
 */
interface SystemMailer {
  deliverSystemMail(templateId: typeof COMPLETION_MAIL, meta: CompletionFacts): void;
}

/**
 * Stands in for the board until the checklist is complete. Those snapshots share this one `goals`
 * array, so it must not be modified.
 */
const NO_BOARD = { goals: [], goalsMet: 0, changed: false };

/** The starter checklist and the standing goals after it. Nothing runs in the background: reading advances them. */
export class ObjectivesService {
  readonly #repos: Repositories;
  readonly #inbox: SystemMailer;

  constructor(repos: Repositories, inbox: SystemMailer) {
    this.#repos = repos;
    this.#inbox = inbox;
  }

  /** Latches what has become true, pays what is due and refills the board. Null without a pilot. */
  get(): ObjectivesSnapshot | null {
    const facts = readObjectiveFacts(this.#repos);
    if (!facts) return null;
    const path = facts.careerPath;
    // The done list and the 'adopted' mark have to land together. With the list alone stored, the
    // next read would no longer be a first read and would pay the reward.
    const { tasks, latched } = commitScope(() => this.#latchTasks(facts));
    const required = tasks.filter(({ optional }) => !optional);
    const complete = isComplete(tasks);

    // Must come after the latching, which may just have marked the career as adopted.
    const rewardDue = complete && !this.#isRewardPaid();
    if (rewardDue) this.#payReward(path);
    const { goals, goalsMet, changed } = complete ? this.#runGoals(facts) : NO_BOARD;
    // Movement in a goal's count alone sends nothing; a task, the reward or the set of held goals
    // has to change.
    if (latched || rewardDue || changed) broadcast('objectives:changed');

    return {
      path,
      tasks,
      requiredTotal: required.length,
      requiredDone: required.filter(({ done }) => done).length,
      complete,
      reward: CHECKLISTS[path].reward,
      rewardPaid: this.#isRewardPaid(),
      goals,
      goalsMet,
    };
  }

  /** A task once done stays done. A career that is past the checklist at its first read is not paid for it. */
  #latchTasks(facts: ObjectiveFacts): { tasks: ObjectiveTaskState[]; latched: boolean } {
    const { settings } = this.#repos;
    const checklist = CHECKLISTS[facts.careerPath].tasks;
    const stored = settings.get(DONE_KEY);
    const isFirstRead = stored === '';
    const earlier = parseIds(stored);
    // Only tasks not yet stored are tested, so a fact that turns false later cannot undo one.
    const newlyDone = checklist.filter((task) => !earlier.includes(task.id) && task.isSatisfied(facts));
    const doneIds = [...earlier, ...newlyDone.map(({ id }) => id)];
    const tasks = checklist.map((task) => taskState(task, facts, doneIds.includes(task.id)));

    const latched = newlyDone.length > 0;
    // The first read writes even an empty list, so that the next read is not taken for a first
    // one.
    if (latched || isFirstRead) settings.set(DONE_KEY, JSON.stringify(doneIds));
    if (isFirstRead && isComplete(tasks) && !this.#isRewardPaid()) settings.set(REWARD_KEY, 'adopted');
    return { tasks, latched };
  }

  #isRewardPaid(): boolean {
    return ['paid', 'adopted'].includes(this.#repos.settings.get(REWARD_KEY));
  }

  /** The letter follows the commit, so that a failure can lose it but never repeat the payment. */
  #payReward(path: CareerPath): void {
    const { reward } = CHECKLISTS[path];
    // Mark and money share one scope: apart, a failure between them could lose the reward or pay
    // it twice.
    commitScope(() => {
      this.#repos.settings.set(REWARD_KEY, 'paid');
      recordMoneyChange(this.#repos, { amount: reward, category: 'bonus', description: 'Line check complete' });
    });
    this.#inbox.deliverSystemMail(COMPLETION_MAIL, { path, reward });
  }

  #runGoals(facts: ObjectiveFacts) {
    const { settings } = this.#repos;
    const heldBefore = parseIds(settings.get(GOALS_HELD_KEY));
    const { settled, held, metIds } = advanceBoard(facts, heldBefore, parseIds(settings.get(GOALS_MET_KEY)));
    const heldJson = JSON.stringify(held.map(({ id }) => id));
    // Comparing held ids is enough to notice a settled goal: once met it is no longer offered, so
    // it has to leave the list. The order of ids counts too.
    const changed = heldJson !== JSON.stringify(heldBefore);
    if (changed) {
      // Payment and both lists commit together, so after a failure the goal is still held and the
      // next read settles it again.
      commitScope(() => {
        for (const goal of settled) this.#settleGoal(goal);
        settings.set(GOALS_HELD_KEY, heldJson);
        settings.set(GOALS_MET_KEY, JSON.stringify(metIds));
      });
    }
    return { goals: held.map((goal) => goalState(goal, facts)), goalsMet: metIds.length, changed };
  }

  #settleGoal({ title, detail, reward }: StandingGoal): void {
    recordMoneyChange(this.#repos, { amount: reward, category: 'bonus', description: title });
    recordCareerEvent(this.#repos, { type: 'goal_met', title, detail });
  }
}

function parseIds(stored: string): string[] {
  return readJsonList(stored, (id) => typeof id === 'string');
}

function isComplete(tasks: ObjectiveTaskState[]): boolean {
  // A task without an `optional` flag is required.
  return tasks.every(({ done, optional }) => done || optional);
}

function taskState(task: ObjectiveTask, facts: ObjectiveFacts, done: boolean): ObjectiveTaskState {
  // Takes the two functions out, so the snapshot carries plain data.
  const { isSatisfied, progress, ...shown } = task;
  if (!progress) return { ...shown, done };
  const { current, goal } = progress(facts);
  // Earnings of 7,000 towards 5,000 show as 5,000. `done` is passed in separately, because a
  // latched task no longer depends on its figures.
  return { ...shown, progress: { current: Math.min(current, goal), goal }, done };
}

function goalState(
  { id, title, detail, reward, goal, current }: StandingGoal,
  facts: ObjectiveFacts,
): StandingGoalState {
  // No cap is needed: a goal that has reached its number is settled or not offered, so a held one
  // is below it.
  return { id, title, detail, reward, current: current(facts), goal };
}
