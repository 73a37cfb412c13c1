import { getDatabase } from './careerFile.ts';
import { getAppDatabase } from './installation/appDatabase.ts';
import { reportIfDamage } from './sqlite/corruption.ts';

/**
 * Brings what has been committed into the database files themselves. After a crash a cleaning tool may delete their
 * write-ahead logs, and whoever copies the folder may leave them out.
 */
export function foldInLogs(): void {
  for (const db of [getDatabase(), getAppDatabase()]) {
    try {
      // The other modes wait for whoever is reading. This one leaves the rest to the next time.
      db.pragma('wal_checkpoint(PASSIVE)');
    } catch (error) {
      console.error('[db] the write-ahead log could not be folded in:', error);
      reportIfDamage(db, error);
    }
  }
}
