// Safety copies lie in a career's backup folder, under names that recovery never restores from.

import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { CAREER_BACKUP_EXTENSION } from '#shared/careers/careerFile.ts';
import { careerFiles } from '../careerFile.ts';
import type { Repositories } from '../repositories.ts';
import { copyDatabaseFiles, stampedPath } from '../sqlite/databaseFiles.ts';
import { exportCareer, exportCareerFile } from './exportCareer.ts';

const DELETE_COPY_PREFIX = 'before-delete-';
const RESET_COPY_PREFIX = 'before-reset-';
const KEEP_RESET_COPIES = 3;
const ARCHIVE_SUFFIX = `.${CAREER_BACKUP_EXTENSION}`;

/** A safety copy never fails its caller, who decides what to do without one. */
function attempt<T>(failure: string, step: () => T): T | null {
  try {
    return step();
  } catch (error) {
    console.error(`[career] ${failure}:`, error);
    return null;
  }
}

/** An archive where the career can be exported, else a copy of its file as it is. */
export function backupBeforeDelete(databasePath: string, backupFolder: string): string | null {
  const archive = attempt('pre-delete backup folder failed', () => {
    mkdirSync(backupFolder, { recursive: true });
    return stampedPath(join(backupFolder, DELETE_COPY_PREFIX), ARCHIVE_SUFFIX);
  });
  if (!archive) return null;

  const exportIt = () => exportCareerFile(databasePath, archive).path;
  const copyIt = () => {
    const copy = `${archive.slice(0, -ARCHIVE_SUFFIX.length)}.db`;
    copyDatabaseFiles(databasePath, copy);
    return copy;
  };
  return (
    attempt('pre-delete export failed, copying the file as it is', exportIt) ??
    attempt('pre-delete copy failed', copyIt)
  );
}

export function backupBeforeReset(repos: Repositories): string | null {
  if (!repos.pilot.get()) return null;
  const folder = careerFiles().backups;
  const path = attempt('pre-reset backup failed', () => {
    mkdirSync(folder, { recursive: true });
    return exportCareer(repos, stampedPath(join(folder, RESET_COPY_PREFIX), ARCHIVE_SUFFIX)).path;
  });
  if (path) attempt('pruning pre-reset copies failed', () => pruneResetCopies(folder));
  return path;
}

function pruneResetCopies(folder: string): void {
  const oldestFirst = readdirSync(folder)
    .filter((name) => name.startsWith(RESET_COPY_PREFIX) && name.endsWith(ARCHIVE_SUFFIX))
    .sort();
  for (const name of oldestFirst.slice(0, -KEEP_RESET_COPIES)) rmSync(join(folder, name));
}
