import { readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';

const POLL_MS = 200;
/** A process id may have been given to another program since its build was killed. */
const LONGEST_TURN_MS = 120_000;

/** Runs `work` when no other process is in its turn. This only saves effort: the work must bear a rare overlap. */
export async function takeTurn(lockFile: string, work: () => Promise<void>): Promise<void> {
  while (!tryLock(lockFile)) await sleep(POLL_MS);
  try {
    await work();
  } finally {
    rmSync(lockFile, { force: true });
  }
}

function tryLock(lockFile: string): boolean {
  try {
    writeFileSync(lockFile, String(process.pid), { flag: 'wx' });
    return true;
  } catch (error) {
    if (codeOf(error) !== 'EEXIST') throw error;
    if (isAbandoned(lockFile)) rmSync(lockFile, { force: true });
    return false;
  }
}

function isAbandoned(lockFile: string): boolean {
  try {
    // Signal 0 only asks whether the process exists.
    process.kill(Number(readFileSync(lockFile, 'utf8')), 0);
    return Date.now() - statSync(lockFile).mtimeMs > LONGEST_TURN_MS;
  } catch (error) {
    return codeOf(error) !== 'ENOENT';
  }
}

function codeOf(error: unknown): string | undefined {
  return (error as NodeJS.ErrnoException).code;
}
