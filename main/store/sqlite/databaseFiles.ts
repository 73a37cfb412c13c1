import { copyFileSync, existsSync, rmSync } from 'node:fs';
import { renameWithRetry } from '../renameWithRetry.ts';

// Committed changes may sit in the write-ahead log alone, so a database is handled together with its companions.
const SUFFIXES = ['', '-wal', '-shm'];

export function removeDatabaseFiles(path: string): void {
  for (const suffix of SUFFIXES) rmSync(path + suffix, { force: true });
}

/** Moves whichever of the files exist. */
export function moveDatabaseFiles(from: string, to: string): void {
  for (const suffix of SUFFIXES) {
    if (existsSync(from + suffix)) renameWithRetry(from + suffix, to + suffix);
  }
}

/** Fails when the main file cannot be copied; the companions come along where they exist. */
export function copyDatabaseFiles(from: string, to: string): void {
  for (const suffix of SUFFIXES) {
    if (suffix === '' || existsSync(from + suffix)) copyFileSync(from + suffix, to + suffix);
  }
}

function fileStamp(at: number): string {
  return new Date(at).toISOString().replace(/[:.]/g, '-');
}

/** A path carrying the current time, moved on by a millisecond for as long as it would overwrite a file. */
export function stampedPath(prefix: string, extension = ''): string {
  for (let at = Date.now(); ; at++) {
    const path = prefix + fileStamp(at) + extension;
    if (!SUFFIXES.some((suffix) => existsSync(path + suffix))) return path;
  }
}

/** Moves a damaged database out of the way, and answers where to. */
export function setAsideAsCorrupt(path: string): string {
  const aside = stampedPath(`${path}.corrupt-`);
  moveDatabaseFiles(path, aside);
  return aside;
}
