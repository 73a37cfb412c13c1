import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { listingDigest } from './fingerprint.ts';

interface Work {
  inputs: string[];
  outputs: string[];
  /** Whatever else decides the outputs. */
  settings: string;
  /** Must lie outside the inputs and outputs. */
  stampFile: string;
}

/** Skips `run` when no file that it reads or writes has been touched since it last succeeded. */
export async function unlessUntouched(work: Work, run: () => Promise<void>): Promise<void> {
  // Taken first, so that an edit made during the run counts as new.
  const inputs = listingDigest(work.inputs, work.settings);
  const stamp = () => listingDigest(work.outputs, inputs);
  if (existsSync(work.stampFile) && readFileSync(work.stampFile, 'utf8') === stamp()) return;
  await run();
  writeFileSync(work.stampFile, stamp());
}
