import { backupBeforeMigration } from '../backups.ts';
import type { Connection } from '../sqlite/connection.ts';
import { MigrationLog } from '../sqlite/MigrationLog.ts';
import { migrations, schemaVersionOf } from './migrations.ts';

/** Brings the selected career's file to the latest schema, after backing up one that already had a schema. */
export function runMigrations(db: Connection): void {
  const log = new MigrationLog(db, '_migrations');
  const pending = log.pending(migrations);
  if (pending.length === 0) return;

  const current = schemaVersionOf(db);
  if (current > 0) {
    const backup = backupBeforeMigration(db, current);
    if (backup) console.log(`[db] Backed up v${current} database to ${backup}`);
    else console.warn('[db] Pre-migration backup failed; continuing without one');
  }

  for (const migration of pending) {
    log.apply(migration);
    console.log(`[db] Applied migration ${migration.version}: ${migration.description}`);
  }
}
