import { randomUUID } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { CATALOG_FILE, PORTRAITS_FOLDER } from '#main/store/library/catalogFile.ts';
import { BUILD_SETTINGS } from '#shared/settings/buildSettings.ts';
import { readBuildSettings } from '#tools/build/environment.ts';
import { fingerprint } from '#tools/build/fingerprint.ts';
import { RESOURCES } from '#tools/build/paths.ts';
import { buildLibrary } from './buildLibrary.ts';
import { archiveName, portraitName } from './careerFiles.ts';
import { CAST } from './cast/cast.ts';
import { takeTurn } from './takeTurn.ts';

/** The rest of the engine is left out: a career played by an older one is as good as a player's saved game. */
const INPUTS = [
  'tools/library',
  'main/store/schema',
  'main/store/transfer/archiveFormat.ts',
  'renderer/ui/art/people',
  'resources/airports.json',
  'resources/routes',
];
const STAMP_FILE = '.inputs';
const FILES = [
  STAMP_FILE,
  CATALOG_FILE,
  ...CAST.flatMap(({ id }) => [archiveName(id), join(PORTRAITS_FOLDER, portraitName(id))]),
];

/** Makes the shipped careers when one is missing or their inputs have changed. The world data must be there. */
export async function ensureLibrary(folder = join(RESOURCES, 'careers'), build = buildLibrary): Promise<void> {
  if (isUpToDate(folder, currentStamp())) return;
  await takeTurn(join(dirname(folder), '.careers.lock'), async () => {
    const stamp = currentStamp();
    if (!isUpToDate(folder, stamp)) await rebuild(folder, stamp, build);
  });
}

function currentStamp(): string {
  return fingerprint(INPUTS, readBuildSettings().archiveKeyMaterial ?? BUILD_SETTINGS.archiveKeyMaterial);
}

async function rebuild(folder: string, stamp: string, build: typeof buildLibrary): Promise<void> {
  console.log(`[library] Flying the ${CAST.length} ready-made careers…`);
  const scratch = join(dirname(folder), `.careers-${randomUUID()}.tmp`);
  const draft = join(scratch, 'new');
  try {
    mkdirSync(draft, { recursive: true });
    await build(draft);
    writeFileSync(join(draft, STAMP_FILE), stamp);
    publish(draft, folder, join(scratch, 'old'), stamp);
  } finally {
    rmSync(scratch, { recursive: true, force: true, maxRetries: 3 });
  }
}

function isUpToDate(folder: string, stamp: string): boolean {
  const isComplete = FILES.every((file) => existsSync(join(folder, file)));
  return isComplete && readFileSync(join(folder, STAMP_FILE), 'utf8') === stamp;
}

/** The folder is swapped whole, so nobody sees half a library. Of two builds at once, the first to finish stays. */
function publish(draft: string, folder: string, discarded: string, stamp: string): void {
  if (isUpToDate(folder, stamp)) return;
  try {
    if (existsSync(folder)) renameSync(folder, discarded);
    renameSync(draft, folder);
  } catch (error) {
    if (!isUpToDate(folder, stamp)) throw error;
  }
}
