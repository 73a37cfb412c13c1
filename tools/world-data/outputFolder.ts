import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { ROUTES_FOLDER } from '#main/world/routeFiles.ts';

/** The fingerprint of the last complete build on its first line, then the files that it wrote. */
const STAMP_FILE = '.world-data';

export function isUpToDate(resourceDir: string, fingerprint: string): boolean {
  const stampPath = join(resourceDir, STAMP_FILE);
  if (!existsSync(stampPath)) return false;
  const [builtFrom, ...files] = readFileSync(stampPath, 'utf8').split('\n');
  return builtFrom === fingerprint && files.every((file) => existsSync(join(resourceDir, file)));
}

/** A running program or a second build sees the old file or the new one, never half of one. */
function writeAtomically(resourceDir: string, file: string, content: string): void {
  const target = join(resourceDir, file);
  const scratch = join(resourceDir, `${STAMP_FILE}-${process.pid}.tmp`);
  mkdirSync(dirname(target), { recursive: true });
  writeFileSync(scratch, content);
  renameSync(scratch, target);
}

function removeOrphanedRoutes(resourceDir: string, files: ReadonlyMap<string, string>): void {
  for (const name of readdirSync(join(resourceDir, ROUTES_FOLDER))) {
    if (!files.has(`${ROUTES_FOLDER}/${name}`)) rmSync(join(resourceDir, ROUTES_FOLDER, name), { force: true });
  }
}

/** The stamp goes first and comes back last, so an interrupted build counts as stale. */
export function writeOutput(resourceDir: string, files: ReadonlyMap<string, string>, fingerprint: string): void {
  rmSync(join(resourceDir, STAMP_FILE), { force: true });
  for (const [file, content] of files) writeAtomically(resourceDir, file, content);
  removeOrphanedRoutes(resourceDir, files);
  writeAtomically(resourceDir, STAMP_FILE, [fingerprint, ...files.keys()].join('\n'));
}
