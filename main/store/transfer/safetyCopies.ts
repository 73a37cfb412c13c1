// Safety copies lie in a career's backup folder, under names that recovery never restores from.

import { mkdirSync, readdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { CAREER_ARCHIVE_EXTENSION } from '#shared/careers/careerArchive.ts';
import { careerFiles } from '../careerFile.ts';
import type { Repositories } from '../repositories.ts';
import { copyDatabaseFiles, removeDatabaseFiles, stampedPath } from '../sqlite/databaseFiles.ts';
import { exportCareer, exportCareerFile } from './exportCareer.ts';

const DELETE_COPY_PREFIX = 'before-delete-';
const RESET_COPY_PREFIX = 'before-reset-';
const KEEP_RESET_COPIES = 3;
const ARCHIVE_SUFFIX = `.${CAREER_ARCHIVE_EXTENSION}`;
const FILE_SUFFIX = '.db';

/** A safety copy never fails its caller, who decides what to do without one. */
function attempt<T>(failure: string, step: () => T): T | null {
  try {
    return step();
  } catch (error) {
    console.error(`[career] ${failure}:`, error);
    return null;
  }
}

/** An archive of the first file that can be exported, else a copy of the first file as it is. */
function keepCopy(
  prefix: string,
  databases: readonly string[],
  exportTo: (archive: string, database: string) => unknown,
): string | null {
  const [first] = databases;
  if (first === undefined) return null;
  return attempt('no safety copy could be written', () => {
    mkdirSync(dirname(prefix), { recursive: true });
    const archive = stampedPath(prefix, ARCHIVE_SUFFIX);
    for (const database of databases) {
      if (attempt(`${database} could not be exported`, () => exportTo(archive, database))) return archive;
    }
    const copy = stampedPath(prefix, FILE_SUFFIX);
    copyDatabaseFiles(first, copy);
    return copy;
  });
}

/** `databases` is the career's file, or what is left of it, the newest first. */
export function copyBeforeDelete(databases: readonly string[], backupFolder: string): string | null {
  return keepCopy(join(backupFolder, DELETE_COPY_PREFIX), databases, (archive, database) =>
    exportCareerFile(database, archive),
  );
}

export function copyBeforeReset(repos: Repositories): string | null {
  if (!repos.pilot.get()) return null;
  const { database, backups } = careerFiles();
  const path = keepCopy(join(backups, RESET_COPY_PREFIX), [database], (archive) => exportCareer(repos, archive));
  if (path) attempt('pruning pre-reset copies failed', () => pruneResetCopies(backups));
  return path;
}

/** Each kind for itself, so that copies of a file too damaged to export never push out a whole career. */
function pruneResetCopies(folder: string): void {
  for (const suffix of [ARCHIVE_SUFFIX, FILE_SUFFIX]) {
    const oldestFirst = readdirSync(folder)
      .filter((name) => name.startsWith(RESET_COPY_PREFIX) && name.endsWith(suffix))
      .sort();
    for (const name of oldestFirst.slice(0, -KEEP_RESET_COPIES)) removeDatabaseFiles(join(folder, name));
  }
}
