import { execFile } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { CATALOG_FILE, PORTRAITS_FOLDER } from '#main/store/library/catalogFile.ts';
import type { CatalogEntry } from '#shared/careers/careerLibrary.ts';
import { CAST } from './cast/cast.ts';

/** Each process loads the engine and seeds a world of its own, which is all that more of them would add. */
const MOST_WORKERS = 4;
const WORKER = join(import.meta.dirname, 'worker.ts');

/** Writes the whole library into an empty folder. The careers are played in other processes, whose clocks are fake. */
export async function buildLibrary(folder: string): Promise<void> {
  mkdirSync(join(folder, PORTRAITS_FOLDER));
  const ids = CAST.map(({ id }) => id);
  const workers = Math.min(MOST_WORKERS, availableParallelism());
  const shares = Array.from({ length: workers }, (_, worker) => ids.filter((_, index) => index % workers === worker));
  // A failure waits for the others, so that nothing is still writing when the folder is cleared away.
  const outcomes = await Promise.allSettled(shares.map((share) => runWorker(folder, share)));
  const careers = outcomes.flatMap((outcome) => {
    if (outcome.status === 'rejected') throw outcome.reason;
    return outcome.value;
  });
  careers.sort((a, b) => ids.indexOf(a.id) - ids.indexOf(b.id));
  writeFileSync(join(folder, CATALOG_FILE), JSON.stringify({ careers }, null, 2));
}

async function runWorker(folder: string, ids: string[]): Promise<CatalogEntry[]> {
  const { stdout } = await promisify(execFile)(process.execPath, [WORKER, folder, ...ids]);
  // The engine may log more after it: a request that it gave up, say.
  return JSON.parse(stdout.split('\n').findLast((line) => line.startsWith('[{')) ?? '');
}
