import { getDatabase } from './careerFile.ts';

let depth = 0;
const pending: (() => void)[] = [];
/** Set once SQLite has rolled back the whole transaction by itself, as it may on a full disk. Every open scope fails. */
let abort: { cause: unknown } | null = null;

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
  const db = getDatabase();
  const queuedBefore = pending.length;
  depth++;
  try {
    return db.transaction(() => {
      const result = work();
      if (abort) throw abort.cause;
      return result;
    })();
  } catch (error) {
    pending.length = queuedBefore;
    if (depth > 1 && !db.inTransaction) {
      // An outer scope that shrugs this failure off would go on to save the rest of its work without the beginning.
      abort ??= { cause: error };
      db.exec('BEGIN');
    }
    throw abort ? abort.cause : error;
  } finally {
    if (--depth === 0) abort = null;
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
