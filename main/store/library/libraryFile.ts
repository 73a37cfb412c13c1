/*
 * Turns a career id into the path of a readable archive. A shipped archive is answered at once
 * without the network; otherwise the server's list supplies the entry, and the archive comes from
 * the cache or is downloaded into it. The entry's SHA-256 decides both whether a cached copy is
 * still good and whether a fresh one may be stored.
 */
import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fetchBounded, HttpTooLargeError } from '#main/platform/http.ts';
import type { CatalogEntry } from '#shared/careers/careerLibrary.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import { LATEST_MIGRATION_VERSION } from '../schema/migrations.ts';
import { FILE_NAME } from './catalogFile.ts';
import { cacheDir, serverCatalog, serverUrl, shippedCatalog, shippedDir, storeInCache } from './librarySources.ts';

const DOWNLOAD_TIMEOUT_MS = 30_000;
const MAX_FILE_BYTES = 8 * 1024 * 1024;
const MISMATCH = 'The downloaded career did not match the library. Try again in a moment.';

/**
 * The digest is lower-case hex and is compared as a plain string, so a listed hash must have the
 * same form to match.
 */
export function sha256Of(bytes: Buffer): string {
  return createHash('sha256').update(bytes).digest('hex');
}

/** A library career's entry and the path of its archive, which is downloaded when it is neither shipped nor cached. */
export async function libraryFileFor(id: string): Promise<{ entry: CatalogEntry; path: string }> {
  const shipped = shippedCatalog().find((entry) => entry.id === id);
  if (shipped) return { entry: shipped, path: join(shippedDir(), shipped.file) };

  const entry = (await serverCatalog()).careers.find((listed) => listed.id === id);
  if (!entry) throw new Error('That career is not in the library.');
  // The name becomes part of a disk path and of a URL, so its pattern is checked before either is
  // built.
  if (!FILE_NAME.test(entry.file) || !entry.sha256) throw new Error('That career is listed without a file to fetch.');
  if (entry.schemaVersion > LATEST_MIGRATION_VERSION) {
    throw new Error('This career needs a newer version of Velantra. Update the app first.');
  }

  const path = join(cacheDir(), entry.file);
  // The order matters, because reading an absent file would throw instead of leading to a
  // download.
  if (!existsSync(path) || sha256Of(readFileSync(path)) !== entry.sha256) {
    const archive = await download(entry.file);
    // Checked before storing, so bytes that do not match never replace what the cache holds.
    if (sha256Of(archive) !== entry.sha256) throw new Error(MISMATCH);
    storeInCache(path, archive);
  }
  return { entry, path };
}

async function download(file: string): Promise<Buffer> {
  try {
    const answer = await fetchBounded(`${serverUrl()}/${file}`, {
      timeoutMs: DOWNLOAD_TIMEOUT_MS,
      maxBytes: MAX_FILE_BYTES,
    });
    // Caught just below, so a refusal such as 404 is logged and then reported with the general
    // download message.
    if (!answer.ok) throw new Error(`the server answered ${answer.status}`);
    return answer.body;
  } catch (cause) {
    if (cause instanceof HttpTooLargeError) throw new Error(MISMATCH, { cause });
    console.warn('[career-library] download failed:', errorMessage(cause));
    throw new Error('The career could not be downloaded. Check the connection and try again.', { cause });
  }
}
