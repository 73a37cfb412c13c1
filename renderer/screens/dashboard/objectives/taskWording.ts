/*
 * Turns an objective's state into display text. These are plain functions that receive the
 * currency formatter, so they can run outside a component.
 */
import type { Formatters } from '#renderer/format/useFormat.ts';
import type { ObjectivesSnapshot, ObjectiveTaskState } from '#shared/objectives/objectivesSnapshot.ts';

type Money = Pick<Formatters, 'currency'>;

export function hasObjectivesToShow({ complete, goals }: ObjectivesSnapshot): boolean {
  return !complete || goals.length > 0;
}

export function taskTitle({ title, amount }: ObjectiveTaskState, { currency }: Money): string {
  // Replaced through a function: in a replacement text, "$" would start a pattern.
  return amount === undefined ? title : title.replace('{amount}', () => currency(amount));
}

/**
 * An amount marks a task measured in money, so its progress reads as currency; without one it
 * reads as a count, such as 2/3.
 */
export function progressLabel({ progress, amount, done }: ObjectiveTaskState, { currency }: Money): string | null {
  if (!progress || done) return null;
  return amount === undefined ? `${progress.current}/${progress.goal}` : currency(progress.current);
}

/**
 * Order matters: an optional task reads OPTIONAL even when it is the current one.
 */
export function stateWord({ done, optional }: ObjectiveTaskState, current: boolean): string {
  if (done) return 'CHECKED';
  if (optional) return 'OPTIONAL';
  return current ? 'NEXT UP' : 'OPEN';
}

/**
 * The zero check avoids 0 / 0, which would give NaN.
 */
export function percentOf(part: number, whole: number): number {
  return whole === 0 ? 0 : (part / whole) * 100;
}
