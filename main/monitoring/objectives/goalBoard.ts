import { GOAL_SLOTS } from '#shared/balancing/careerStart.ts';
import { GOAL_POOL, type StandingGoal } from './goalPool.ts';
import type { ObjectiveFacts } from './objectiveFacts.ts';

interface GoalBoard {
  /** The held goals that have been reached, and are to be paid. */
  settled: StandingGoal[];
  /** In slot order. */
  held: StandingGoal[];
  metIds: string[];
}

/** Takes reached and unknown goals off the board and fills the free slots. */
export function advanceBoard(facts: ObjectiveFacts, heldIds: string[], earlierMetIds: string[]): GoalBoard {
  const open = [...new Set(heldIds)].filter((id) => !earlierMetIds.includes(id)).flatMap((id) => goalById(id) ?? []);
  const settled = open.filter((goal) => isReached(goal, facts));
  const metIds = [...new Set([...earlierMetIds, ...settled.map(({ id }) => id)])];
  const kept = open.filter((goal) => !settled.includes(goal));
  const offers = GOAL_POOL.filter((goal) => isOfferable(goal, facts, metIds));
  return { settled, held: fillSlots(kept, offers), metIds };
}

function goalById(id: string): StandingGoal | undefined {
  return GOAL_POOL.find((goal) => goal.id === id);
}

function isReached({ current, goal }: StandingGoal, facts: ObjectiveFacts): boolean {
  return current(facts) >= goal;
}

function isOfferable(goal: StandingGoal, facts: ObjectiveFacts, metIds: string[]): boolean {
  // A rung passed before it was offered is never paid, but it must not bar the rest of its ladder.
  const isBehind = (rung: StandingGoal) => metIds.includes(rung.id) || isReached(rung, facts);
  const rungBefore = goal.after === undefined ? undefined : goalById(goal.after);
  return !isBehind(goal) && (!rungBefore || isBehind(rungBefore)) && (goal.isEligible?.(facts) ?? true);
}

/** A family gets a second slot only when no other family wants it. */
function fillSlots(kept: StandingGoal[], offers: StandingGoal[]): StandingGoal[] {
  const board = [...kept];
  const offer = (isWanted: (goal: StandingGoal) => boolean) => {
    for (const goal of offers) if (board.length < GOAL_SLOTS && isWanted(goal)) board.push(goal);
  };
  offer((goal) => !board.some((held) => family(held) === family(goal)));
  offer((goal) => !board.includes(goal));
  return board;
}

/** The rungs of a ladder are one family; any other goal is its own. */
function family({ id }: StandingGoal): string {
  return id.split('.', 2).join('.');
}
