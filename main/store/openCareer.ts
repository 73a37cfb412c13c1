import { type CareerBackup, listBackups } from './backups.ts';
import {
  CareerFileMissingError,
  careerFiles,
  careerFilesFor,
  getDatabase,
  isCareerFileMissing,
  selectCareerFiles,
} from './careerFile.ts';
import { clearDamageNote, hasDamageNote, noteDamage } from './damageNote.ts';
import { adoptInstallation } from './installation/adoptInstallation.ts';
import { getAppDatabase } from './installation/appDatabase.ts';
import type { CareerRecord, CareerRegistration } from './installation/CareerRegistry.ts';
import { withCorruptionRecovery } from './recovery.ts';
import { runMigrations } from './schema/runMigrations.ts';
import { runSeeds } from './seeding/runSeeds.ts';
import type { Connection } from './sqlite/connection.ts';
import { isCorruptionError } from './sqlite/corruption.ts';
import { Sql } from './sqlite/Sql.ts';
import { assertRootsSound, assertSound } from './sqlite/soundness.ts';

type MissingFilePolicy = 'create' | 'create-unless-backed-up' | 'fail';

function mayCreate(policy: MissingFilePolicy): boolean {
  return policy === 'create' || (policy === 'create-unless-backed-up' && listBackups().length === 0);
}

/** Small, and no screen or service can do without them. */
const VITAL_TABLES = ['pilot', 'pilot_license', 'active_flight', 'app_settings'];

function checkVitalTables(db: Connection): void {
  const present = new Sql(db).values<string>('SELECT name FROM sqlite_schema');
  for (const table of VITAL_TABLES) if (present.includes(table)) assertSound(db, table);
}

/** Costs the same however long the logbook is, unless damage has been seen. `DamageWatch` reads the rest later. */
function checkForDamage(db: Connection): void {
  const { database } = careerFiles();
  if (hasDamageNote(database)) {
    assertSound(db);
    clearDamageNote(database);
  } else {
    assertRootsSound(db);
    checkVitalTables(db);
  }
}

/** Selects a career and leaves its file open, checked, migrated and seeded. */
export function openCareerDatabase(
  career: CareerRegistration,
  missing: MissingFilePolicy,
  check = checkForDamage,
): Connection {
  const files = careerFilesFor(career);
  selectCareerFiles(files);
  if (isCareerFileMissing(files.database) && !mayCreate(missing)) throw new CareerFileMissingError();

  const db = getDatabase();
  check(db);
  runMigrations(db);
  runSeeds(db);
  adoptInstallation(db, getAppDatabase(), career.id);
  return db;
}

/** Answers the backup that the career had to be restored from, if any. */
export function openCareerWithRecovery(career: CareerRecord, missing: MissingFilePolicy = 'fail'): CareerBackup | null {
  try {
    return withCorruptionRecovery(() => openCareerDatabase(career, missing)).restoredFrom;
  } catch (error) {
    if (!isCorruptionError(error)) throw error;
    // With nothing to restore, a career that works in part is worth more than none.
    noteDamage(careerFiles().database);
    openCareerDatabase(career, 'fail', checkVitalTables);
    return null;
  }
}
