/*
 * Runs the soak trials as child processes, a few at a time, and gathers what they report into one
 * `Findings`. The arguments are checked first, then the world data is ensured before a job starts.
 * The workers draw from one shared queue until it is empty, and the summary is printed after the
 * last has finished. The exit code is 1 if there were faults, and the data folders are then kept.
 */
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { MINUTE_MS, SECOND_MS } from '#shared/math/durations.ts';
import { ensureWorldData } from '#tools/world-data/ensureWorldData.ts';
import { Findings } from './Findings.ts';
import { JOBS } from './jobs.ts';

const SIDE_BY_SIDE = 3;
/**
 * `fork` kills a child that runs longer. Its exit code is then null, and the fault names the
 * signal instead.
 */
const JOB_LIMIT_MS = 30 * MINUTE_MS;
/**
 * Several jobs can share a trial's name, so the set keeps each name once.
 */
const TRIALS = [...new Set(JOBS.map(({ trial }) => trial))];
const USAGE = `Usage: npm run soak -- [--seed 1] [--percent 100] [--only ${TRIALS.join(',')}]`;

const { values } = parseArgs({
  options: {
    seed: { type: 'string', default: '1' },
    percent: { type: 'string', default: '100' },
    only: { type: 'string', default: TRIALS.join(',') },
    help: { type: 'boolean', default: false },
  },
});
const [seed, percent, only] = [Number(values.seed), Number(values.percent), values.only.split(',')];
/**
 * Text that is no number becomes NaN, which fails both numeric tests.
 */
const areSound = Number.isSafeInteger(seed) && percent > 0 && only.every((trial) => TRIALS.includes(trial));
if (values.help || !areSound) {
  console.error(USAGE);
  process.exit(values.help ? 0 : 2);
}

const startedAt = Date.now();
const folder = mkdtempSync(join(tmpdir(), 'velantra-soak-'));
const findings = new Findings();
/**
 * Entries are taken before the filter, so a job keeps its index in `JOBS`, and with it its seed,
 * whatever `--only` selects.
 */
const waiting = [...JOBS.entries()].filter(([, { trial }]) => only.includes(trial));

/** Each job has a process of its own: the main process is a singleton, and a crash must count and not end the run. */
async function work(): Promise<void> {
  // `shift` takes a job off the queue with no await in between, so two workers cannot draw the
  // same one.
  for (let next = waiting.shift(); next; next = waiting.shift()) {
    const [index, { trial, rounds }] = next;
    // With 10 jobs, seed 1 gives the jobs 10 to 19 and seed 2 gives them 20 to 29, so no two runs
    // share a job's seed. Rounding up leaves at least one round: 12 rounds at 5 percent are 0.6,
    // and 1 is run.
    const args = [index, seed * JOBS.length + index, Math.ceil((rounds * percent) / 100), join(folder, `job-${index}`)];
    const job = fork(join(import.meta.dirname, 'runJob.ts'), args.map(String), {
      timeout: JOB_LIMIT_MS,
      execArgv: ['--no-warnings'],
    });
    // What arrives is a plain object without the getter and methods of `Findings`; `add` needs
    // only `counts` and `faults`.
    job.on('message', (found: Findings) => findings.add(found));
    const [code, signal] = await once(job, 'close');
    if (code !== 0) findings.fault(`the ${trial} trial ended early`, `exit ${code ?? signal}`);
    console.log(`${trial} finished at ${elapsedSeconds()} s`);
  }
}

const elapsedSeconds = () => Math.round((Date.now() - startedAt) / SECOND_MS);

await ensureWorldData();
await Promise.all(Array.from({ length: SIDE_BY_SIDE }, work));

for (const [what, { times, example }] of Object.entries(findings.faults)) {
  console.log(`\nFAULT (${times}×) ${what}\n  ${example}`);
}
if (findings.faultCount > 0) console.log(`\nThe data folders are kept in ${folder}`);
else rmSync(folder, { recursive: true, force: true });

console.log(`\nSeed ${seed}, ${elapsedSeconds()} s`);
const counts = Object.entries(findings.counts).sort(([a], [b]) => a.localeCompare(b));
for (const [what, count] of [...counts, ['faults', findings.faultCount]]) {
  console.log(`${String(count).padStart(7)}  ${what}`);
}
process.exitCode = findings.faultCount > 0 ? 1 : 0;
