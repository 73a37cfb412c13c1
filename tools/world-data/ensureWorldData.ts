import { join } from 'node:path';
import { loadOurAirportsTables } from './airports/ourAirportsTables.ts';
import { buildWorld } from './buildWorld.ts';
import { inputFingerprint } from './inputFingerprint.ts';
import { isUpToDate, writeOutput } from './outputFolder.ts';

interface Options {
  resourceDir?: string;
  /** Builds even when nothing has changed, such as to fetch the runways after a build without internet. */
  force?: boolean;
}

const RESOURCE_DIR = join(import.meta.dirname, '../../resources');

/** Generates the airport, airline and route files when one is missing or their inputs have changed. */
export async function ensureWorldData({ resourceDir = RESOURCE_DIR, force = false }: Options = {}): Promise<void> {
  const fingerprint = inputFingerprint();
  if (!force && isUpToDate(resourceDir, fingerprint)) return;
  const { files, summary } = buildWorld(await loadOurAirportsTables());
  writeOutput(resourceDir, files, fingerprint);
  console.log(`[world-data] Built ${summary}.`);
}
