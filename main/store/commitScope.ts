import { getDatabase } from './careerFile.ts';

let depth = 0;
const pending: (() => void)[] = [];

/**
 * Runs synchronous work in a transaction on the open career. Scopes nest; what was handed to `afterCommit` runs when
 * the outermost one commits, and is dropped with the scope that rolls back.
 */
export function commitScope<T>(work: () => T): T {
  const result = runScope(work);
  if (depth === 0) runPending();
  return result;
}

/** Outside every commit scope the callback runs at once. */
export function afterCommit(callback: () => void): void {
  if (depth > 0) pending.push(callback);
  else callback();
}

function runScope<T>(work: () => T): T {
  const queuedBefore = pending.length;
  depth++;
  try {
    return getDatabase().transaction(work)();
  } catch (error) {
    pending.length = queuedBefore;
    throw error;
  } finally {
    depth--;
  }
}

function runPending(): void {
  for (const callback of pending.splice(0)) {
    try {
      callback();
    } catch (error) {
      console.error('[db] after-commit callback failed:', error);
    }
  }
}
