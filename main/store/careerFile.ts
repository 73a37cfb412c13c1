import { mkdirSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { desktop } from '#main/platform/shell.ts';
import type { CareerPaths } from './installation/careerPaths.ts';
import { type Connection, openWriteAhead } from './sqlite/connection.ts';

/** Absolute paths of a career's file and backup folder. */
export interface CareerFiles {
  database: string;
  backups: string;
}

export class CareerFileMissingError extends Error {
  override readonly name = 'CareerFileMissingError';

  constructor() {
    super('The career file is missing.');
  }
}

/** SQLite takes a file cut to nothing for a new database, which would hide the loss of the career. */
export function isCareerFileMissing(database: string): boolean {
  return !statSync(database, { throwIfNoEntry: false })?.size;
}

let selected: CareerFiles | null = null;
let connection: Connection | null = null;

export function careerFilesFor({ dbFile, backupDir }: CareerPaths): CareerFiles {
  const { userDataDir } = desktop();
  return { database: join(userDataDir, dbFile), backups: join(userDataDir, backupDir) };
}

export function selectCareerFiles(files: CareerFiles): void {
  if (files.database !== selected?.database) closeDatabase();
  selected = files;
}

export function careerFiles(): CareerFiles {
  if (!selected) throw new Error('No career is selected yet.');
  return selected;
}

/** The process's one connection to the selected career file, opened on first use. */
export function getDatabase(): Connection {
  if (connection) return connection;
  const { database } = careerFiles();
  mkdirSync(dirname(database), { recursive: true });
  connection = openWriteAhead(database, (db) => db.pragma('foreign_keys = ON'));
  return connection;
}

export function closeDatabase(): void {
  connection?.close();
  connection = null;
}

/**
 * Runs work that opens another career. The one open now is closed only once that has succeeded and is selected again
 * when it fails, since on a full disk a closed file cannot be reopened.
 */
export function leaveOpenCareer<T>(openAnother: () => T): T {
  const previous = { selected, connection };
  connection = null;
  try {
    const result = openAnother();
    previous.connection?.close();
    return result;
  } catch (error) {
    closeDatabase();
    ({ selected, connection } = previous);
    throw error;
  }
}
