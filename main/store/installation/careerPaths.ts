/** Relative to the user-data folder, so the register stays valid when the whole folder moves. */
export interface CareerPaths {
  dbFile: string;
  backupDir: string;
}

export const CAREERS_DIR = 'careers';

const LEGACY_DB_FILE = 'velantra.db';
const LEGACY_BACKUP_DIR = 'backups';

/** Where an installation keeps its first career, as it did before there were slots. */
export const LEGACY_PATHS: CareerPaths = { dbFile: LEGACY_DB_FILE, backupDir: LEGACY_BACKUP_DIR };

export function careerPathsFor(id: string): CareerPaths {
  return { dbFile: `${CAREERS_DIR}/${id}.db`, backupDir: `${LEGACY_BACKUP_DIR}/${id}` };
}
