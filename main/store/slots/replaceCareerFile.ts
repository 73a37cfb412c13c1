import { careerFilesFor, closeDatabase } from '../careerFile.ts';
import type { CareerRecord } from '../installation/CareerRegistry.ts';
import { openCareerDatabase } from '../openCareer.ts';
import { moveDatabaseFiles, removeDatabaseFiles, stampedPath } from '../sqlite/databaseFiles.ts';

/** Opens `replacement` in place of a career's file. The old file is dropped only once the new one has opened. */
export function replaceCareerFile(career: CareerRecord, replacement: string): void {
  const { database } = careerFilesFor(career);
  const replaced = stampedPath(`${database}.replaced-`);
  closeDatabase();
  moveDatabaseFiles(database, replaced);
  try {
    moveDatabaseFiles(replacement, database);
    openCareerDatabase(career, 'fail');
  } catch (error) {
    closeDatabase();
    removeDatabaseFiles(database);
    moveDatabaseFiles(replaced, database);
    throw error;
  }
  removeDatabaseFiles(replaced);
}
