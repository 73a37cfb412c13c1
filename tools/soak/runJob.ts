/*
 * Runs one job, chosen by its index on the command line, with a seeded generator and its own
 * folder, and sends the findings to the parent process. A job that throws still reports what it
 * had found.
 */
import { mkdirSync } from 'node:fs';
import { inspect } from 'node:util';
import { Rng } from '#shared/random/Rng.ts';
import { Findings } from './Findings.ts';
import { JOBS } from './jobs.ts';

const [index, seed, rounds, folder = ''] = process.argv.slice(2);
const findings = new Findings();

// Either of these would end the real program.
for (const event of ['uncaughtException', 'unhandledRejection']) {
  process.on(event, (error) => findings.fault(`${event}: ${error}`, inspect(error)));
}

try {
  mkdirSync(folder, { recursive: true });
  await JOBS[Number(index)]?.run({ rounds: Number(rounds), rng: new Rng(Number(seed)), folder, findings });
} catch (error) {
  findings.fault(`job ${index} could not go on`, inspect(error));
}
// Exits from the callback, because leaving before the message is sent could lose the findings.
process.send?.(findings, () => process.exit(0));
