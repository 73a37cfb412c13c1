import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { join, relative } from 'node:path';
import { ROOT } from './paths.ts';

/** A hash of the files under some paths of the project, tests aside: it changes when what is made from them is stale. */
export function fingerprint(paths: string[], extra = ''): string {
  const hash = createHash('sha256').update(extra);
  for (const file of paths.flatMap((path) => filesUnder(join(ROOT, path))).sort()) {
    if (!/\.test\.tsx?$/.test(file)) hash.update(relative(ROOT, file)).update(readFileSync(file));
  }
  return hash.digest('hex');
}

/** Far cheaper than a fingerprint, as it reads no file: it changes when one is added, removed or written to. */
export function listingDigest(paths: string[], extra = ''): string {
  const hash = createHash('sha256').update(extra);
  for (const file of paths.filter((path) => existsSync(path)).flatMap(filesUnder)) {
    const stats = statSync(file, { throwIfNoEntry: false });
    hash.update(`${file}\0${stats?.size}\0${stats?.ctimeMs}\0`);
  }
  return hash.digest('hex');
}

export function filesUnder(path: string): string[] {
  if (statSync(path).isFile()) return [path];
  return readdirSync(path, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name));
}
