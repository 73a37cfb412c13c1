import { renameSync } from 'node:fs';

/** How Windows refuses a file that another program has open. */
const HELD_CODES = ['EBUSY', 'EPERM', 'EACCES'];
const PAUSES_MS = [10, 20, 40, 80, 150, 300, 400];

/**
 * Renames a file that was just written or closed, which a virus scanner or the search index may still hold for a moment.
 * It blocks while it waits, a second at most, because no request may come between the steps of its callers.
 */
export function renameWithRetry(from: string, to: string): void {
  for (const pause of PAUSES_MS) {
    try {
      renameSync(from, to);
      return;
    } catch (error) {
      if (!HELD_CODES.includes((error as NodeJS.ErrnoException).code ?? '')) throw error;
      Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, pause);
    }
  }
  renameSync(from, to);
}
