/*
 * Builds the list of careers to show by merging the shipped catalogue with the server's and giving
 * each entry its source, an update flag and a portrait. Portraits travel inside the answer as data
 * URLs; those of downloadable careers are fetched once and then read from the cache. A portrait
 * that cannot be had becomes null and leaves its career listed.
 */
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fetchBounded } from '#main/platform/http.ts';
import type { CareerLibraryEntry, CatalogEntry, LibraryCatalog } from '#shared/careers/careerLibrary.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import { LATEST_MIGRATION_VERSION } from '../schema/migrations.ts';
import { FILE_NAME, PORTRAIT_NAME, PORTRAITS_FOLDER } from './catalogFile.ts';
import {
  cacheDir,
  FETCH_TIMEOUT_MS,
  serverCatalog,
  serverUrl,
  shippedCatalog,
  shippedDir,
  storeInCache,
} from './librarySources.ts';

const MAX_PORTRAIT_BYTES = 512 * 1024;

type Source = CareerLibraryEntry['source'];

/** The shipped careers that the server does not list, then the server's in its order. Never fails for the server's sake. */
export async function listLibrary(): Promise<LibraryCatalog> {
  const shipped = shippedCatalog();
  const server = await serverCatalog();
  // Filtered before the merge, so a served entry with an unusable file name cannot hide a shipped
  // career of the same id.
  const served = server.careers.filter(({ file }) => FILE_NAME.test(file));
  const careers = [
    ...shipped.filter(({ id }) => !served.some((entry) => entry.id === id)).map((entry) => listed(entry, 'bundled')),
    ...served.map((entry) => {
      // The shipped entry wins but takes the server's position. With A and B shipped and B and C
      // served, the result is A bundled, B bundled, C download.
      const own = shipped.find(({ id }) => id === entry.id);
      return own ? listed(own, 'bundled') : listed(entry, 'download');
    }),
  ];
  // The order of the array is kept, however long each portrait takes.
  return { careers: await Promise.all(careers), offline: server.offline };
}

async function listed(entry: CatalogEntry, source: Source): Promise<CareerLibraryEntry> {
  const needsUpdate = entry.schemaVersion > LATEST_MIGRATION_VERSION;
  return { ...entry, source, needsUpdate, portraitSrc: await portraitSrc(entry, source) };
}

async function portraitSrc({ id, portrait }: CatalogEntry, source: Source): Promise<string | null> {
  if (!portrait || !PORTRAIT_NAME.test(portrait)) return null;
  const path = join(source === 'bundled' ? shippedDir() : cacheDir(), PORTRAITS_FOLDER, portrait);
  try {
    if (source === 'download' && !existsSync(path)) await downloadPortrait(portrait, path);
    if (!existsSync(path)) return null;
    return `data:image/${portrait.endsWith('.svg') ? 'svg+xml' : 'jpeg'};base64,${readFileSync(path, 'base64')}`;
  } catch (error) {
    console.warn(`[career-library] no portrait for ${id}:`, errorMessage(error));
    return null;
  }
}

async function downloadPortrait(name: string, path: string): Promise<void> {
  const answer = await fetchBounded(`${serverUrl()}/${PORTRAITS_FOLDER}/${name}`, {
    timeoutMs: FETCH_TIMEOUT_MS,
    maxBytes: MAX_PORTRAIT_BYTES,
  });
  // A refusal stores nothing and does not throw; the caller then finds no file and answers null.
  if (answer.ok) storeInCache(path, answer.body);
}
