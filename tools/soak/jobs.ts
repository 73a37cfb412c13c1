/*
 * Lists the jobs of a soak run, each a trial's function with the number of rounds it gets at full
 * length. The position in the list matters, since `cli.ts` derives a job's seed and folder from
 * it: moving or inserting an entry changes what a given seed reproduces.
 */
import type { Trial } from './Trial.ts';
import { mangleAnswers } from './trials/answers.ts';
import { mangleArchives } from './trials/archives.ts';
import { mangleArguments } from './trials/arguments.ts';
import { zeroPages } from './trials/damage.ts';
import { mangleFrames } from './trials/frames.ts';
import { killRepeatedly } from './trials/kills.ts';
import { operateAtRandom } from './trials/operations.ts';
import { jamDatabases, starveProcess } from './trials/storage.ts';

interface Job {
  /**
   * The name that `--only` selects by. Jobs may share it, so `kills` starts two processes with
   * different seeds.
   */
  trial: string;
  /**
   * Rounds at 100 percent. At 10 percent, 12 rounds become 2, as fractions are rounded up.
   */
  rounds: number;
  run(trial: Trial): Promise<void>;
}

/** The longest first. The four kinds of mangled input add up to 10,000. */
export const JOBS: readonly Job[] = [
  { trial: 'kills', rounds: 100, run: killRepeatedly },
  { trial: 'kills', rounds: 100, run: killRepeatedly },
  { trial: 'operations', rounds: 10_000, run: operateAtRandom },
  { trial: 'archives', rounds: 1000, run: mangleArchives },
  { trial: 'damage', rounds: 100, run: zeroPages },
  { trial: 'arguments', rounds: 3000, run: mangleArguments },
  { trial: 'frames', rounds: 4500, run: mangleFrames },
  { trial: 'answers', rounds: 1500, run: mangleAnswers },
  { trial: 'storage', rounds: 1500, run: jamDatabases },
  { trial: 'storage', rounds: 12, run: starveProcess },
];
