import { statSync } from 'node:fs';
import { type CareerBackup, listBackups } from './backups.ts';
import { CareerFileMissingError, careerFilesFor, getDatabase, selectCareerFiles } from './careerFile.ts';
import { adoptInstallation } from './installation/adoptInstallation.ts';
import { getAppDatabase } from './installation/appDatabase.ts';
import type { CareerRecord, CareerRegistration } from './installation/CareerRegistry.ts';
import { withCorruptionRecovery } from './recovery.ts';
import { runMigrations } from './schema/runMigrations.ts';
import { runSeeds } from './seeding/runSeeds.ts';
import type { Connection } from './sqlite/connection.ts';

type MissingFilePolicy = 'create' | 'create-unless-backed-up' | 'fail';

/** SQLite takes a file cut to nothing for a new database, which would hide the loss of the career. */
function isMissing(path: string): boolean {
  return !statSync(path, { throwIfNoEntry: false })?.size;
}

function mayCreate(policy: MissingFilePolicy): boolean {
  return policy === 'create' || (policy === 'create-unless-backed-up' && listBackups().length === 0);
}

/** Selects a career and leaves its file open, migrated and seeded. */
export function openCareerDatabase(career: CareerRegistration, missing: MissingFilePolicy): Connection {
  const files = careerFilesFor(career);
  selectCareerFiles(files);
  if (isMissing(files.database) && !mayCreate(missing)) throw new CareerFileMissingError();

  const db = getDatabase();
  runMigrations(db);
  runSeeds(db);
  adoptInstallation(db, getAppDatabase(), career.id);
  return db;
}

/** Answers the backup that the career had to be restored from, if any. */
export function openCareerWithRecovery(career: CareerRecord): CareerBackup | null {
  return withCorruptionRecovery(() => openCareerDatabase(career, 'fail')).restoredFrom;
}
