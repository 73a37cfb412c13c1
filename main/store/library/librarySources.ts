/*
 * Supplies the two places careers come from, the shipped folder and the library server, and the
 * cache that stands behind the server. A fetched catalogue is written to the cache before it is
 * answered, and that copy is read back when a later fetch fails. Cached files go through one write
 * step, which keeps a reader from meeting a half-written file.
 */
import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { assertHttps, fetchBounded } from '#main/platform/http.ts';
import { desktop } from '#main/platform/shell.ts';
import type { CatalogEntry } from '#shared/careers/careerLibrary.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import { BUILD_SETTINGS } from '#shared/settings/buildSettings.ts';
import { renameWithRetry } from '../renameWithRetry.ts';
import { CATALOG_FILE, FILE_NAME, parseCatalog, readCatalogFile } from './catalogFile.ts';

export const FETCH_TIMEOUT_MS = 8_000;

export const shippedDir = () => join(desktop().resourceDir, 'careers');
export const cacheDir = () => join(desktop().userDataDir, 'career-library');

/** Empty in a build without a library server. */
export function serverUrl(): string {
  const override = desktop().isDevelopment && process.env.VL_CAREER_LIBRARY_URL;
  // Callers append a slash and a file name, so one trailing slash is taken off here.
  if (override) return override.replace(/\/$/, '');
  const configured = BUILD_SETTINGS.careerLibraryUrl.replace(/\/$/, '');
  return configured && assertHttps(configured, 'Career library');
}

export function shippedCatalog(): CatalogEntry[] {
  const entries = readCatalogFile(join(shippedDir(), CATALOG_FILE)) ?? [];
  // An entry whose archive is absent is dropped, which lets a lookup of the same id go on to the
  // server.
  return entries.filter(({ file }) => FILE_NAME.test(file) && existsSync(join(shippedDir(), file)));
}

/** What the server lists or, when it is out of reach, what it listed last. */
export async function serverCatalog(): Promise<{ careers: CatalogEntry[]; offline: boolean }> {
  const cached = join(cacheDir(), CATALOG_FILE);
  try {
    // Having no server is a normal state and not an outage, hence an empty list with offline
    // false.
    if (!serverUrl()) return { careers: [], offline: false };
    const careers = await fetchServerCatalog();
    storeInCache(cached, JSON.stringify({ careers }));
    return { careers, offline: false };
  } catch (error) {
    console.warn('[career-library] server catalogue unavailable:', errorMessage(error));
    return { careers: readCatalogFile(cached) ?? [], offline: true };
  }
}

async function fetchServerCatalog(): Promise<CatalogEntry[]> {
  // The changing query value makes each request a new address, so a cache on the way cannot answer
  // with an old list.
  const answer = await fetchBounded(`${serverUrl()}/${CATALOG_FILE}?t=${Date.now()}`, {
    timeoutMs: FETCH_TIMEOUT_MS,
    cache: 'no-store',
  });
  if (!answer.ok) throw new Error(`catalogue answered ${answer.status}`);
  const careers = parseCatalog(answer.json());
  if (!careers) throw new Error('catalogue has no careers');
  return careers;
}

/** The file appears whole or not at all. */
export function storeInCache(path: string, content: string | Buffer): void {
  mkdirSync(dirname(path), { recursive: true });
  // The partial file lies in the target's own folder, so the rename stays on one volume and
  // replaces the target in a single step.
  writeFileSync(`${path}.part`, content);
  renameWithRetry(`${path}.part`, path);
}
