import { type CareerBackup, listBackups, restoreBackup } from './backups.ts';
import { CareerFileMissingError, careerFiles, closeDatabase } from './careerFile.ts';
import { noteDamage } from './damageNote.ts';
import { isCorruptionError } from './sqlite/corruption.ts';
import { moveDatabaseFiles, removeDatabaseFiles, setAsideAsCorrupt } from './sqlite/databaseFiles.ts';

interface Recovered<T> {
  value: T;
  restoredFrom: CareerBackup | null;
}

export function isRecoverableCareerError(error: unknown): boolean {
  return error instanceof CareerFileMissingError || isCorruptionError(error);
}

/** Runs a step that opens a career; when its file is damaged or missing, tries the backups from the newest on. */
export function withCorruptionRecovery<T>(open: () => T): Recovered<T> {
  try {
    return { value: open(), restoredFrom: null };
  } catch (firstFailure) {
    const recovered = isRecoverableCareerError(firstFailure) ? recover(open) : null;
    if (recovered) return recovered;
    throw firstFailure;
  }
}

function recover<T>(open: () => T): Recovered<T> | null {
  const backups = listBackups();
  if (backups.length === 0) {
    console.error('[db] database is corrupt and there is no backup to restore from');
    return null;
  }

  const { database } = careerFiles();
  closeDatabase();
  const original = setAsideAsCorrupt(database);
  // A backup is checked whole, or a damaged one would be restored again at every opening.
  noteDamage(database);
  for (const backup of backups) {
    const recovered = openFromBackup(backup, open);
    if (recovered) return recovered;
  }

  // The trouble may pass. A backup left in the career's place would then open as if nothing had been lost.
  closeDatabase();
  removeDatabaseFiles(database);
  moveDatabaseFiles(original, database);
  return null;
}

function openFromBackup<T>(backup: CareerBackup, open: () => T): Recovered<T> | null {
  try {
    closeDatabase();
    restoreBackup(backup);
    console.warn(`[db] restored career from backup ${backup.path}`);
    return { value: open(), restoredFrom: backup };
  } catch (error) {
    console.error(`[db] restore from ${backup.path} failed:`, error);
    return null;
  }
}
