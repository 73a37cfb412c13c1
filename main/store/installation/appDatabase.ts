/*
 * Opens the installation database, brings its schema up to date and shares one connection with its
 * callers. A file that proves corrupt is set aside and replaced by a new one, and the caller's
 * callback is told so that it can restore what can be found elsewhere. The connection lives in a
 * module variable from the first request until it is closed, so the callback matters only to the
 * call that actually opens the file.
 */
import { mkdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { desktop } from '#main/platform/shell.ts';
import { parseSimulator, type SimulatorId } from '#shared/sim/simulator.ts';
import { type Connection, openWriteAhead } from '../sqlite/connection.ts';
import { isCorruptionError } from '../sqlite/corruption.ts';
import { setAsideAsCorrupt } from '../sqlite/databaseFiles.ts';
import { MigrationLog, type SchemaMigration } from '../sqlite/MigrationLog.ts';
import { SETTINGS_TABLE, SettingsTable } from '../sqlite/SettingsTable.ts';
import { assertSound } from '../sqlite/soundness.ts';

const APP_DB_NAME = 'app.db';

const INSTALLATION_TABLES = `
CREATE TABLE app_state (
  key TEXT PRIMARY KEY,
  value TEXT NOT NULL
) STRICT;

CREATE TABLE hangar (
  simulator TEXT NOT NULL,
  aircraft_code TEXT NOT NULL,
  added_at INTEGER NOT NULL,
  PRIMARY KEY (simulator, aircraft_code)
) STRICT;

CREATE TABLE career (
  id TEXT PRIMARY KEY,
  slot INTEGER NOT NULL UNIQUE CHECK (slot BETWEEN 1 AND 3),
  db_file TEXT NOT NULL UNIQUE,
  backup_dir TEXT NOT NULL UNIQUE,
  simulator TEXT NOT NULL DEFAULT 'msfs',
  created_at INTEGER NOT NULL,
  last_opened_at INTEGER NOT NULL
) STRICT;`;

const APP_MIGRATIONS: readonly SchemaMigration[] = [
  {
    version: 1,
    description: 'installation settings, hangar per simulator, career register',
    up: (db) => db.exec(SETTINGS_TABLE + INSTALLATION_TABLES),
  },
];

let connection: Connection | null = null;

/**
 * Soundness comes first, so that no migration writes to a damaged file.
 */
function checkAndMigrate(db: Connection): void {
  // The file is a handful of pages.
  assertSound(db);
  const log = new MigrationLog(db, '_app_migrations');
  for (const migration of log.pending(APP_MIGRATIONS)) log.apply(migration);
}

/** Starting over loses settings and the hangar, but no career: the register is rebuilt from the files on disk. */
function openOrStartOver(path: string, onStartOver: () => void): Connection {
  // SQLite takes a file cut to nothing for a new one.
  if (statSync(path, { throwIfNoEntry: false })?.size === 0) onStartOver();
  // Only corruption leads to a new file; other errors are thrown on, with the existing file left
  // in place. The damaged file must be moved away before the second open, which would otherwise
  // meet it again. That second attempt has no fallback, so its error reaches the caller.
  try {
    return openWriteAhead(path, checkAndMigrate);
  } catch (error) {
    if (!isCorruptionError(error)) throw error;
    console.error('[app-db] unreadable, starting over:', error);
    setAsideAsCorrupt(path);
    onStartOver();
    return openWriteAhead(path, checkAndMigrate);
  }
}

/** The one connection to the installation database, opened on first use. */
export function getAppDatabase(onStartOver = () => {}): Connection {
  if (connection) return connection;
  const { userDataDir } = desktop();
  mkdirSync(userDataDir, { recursive: true });
  connection = openOrStartOver(join(userDataDir, APP_DB_NAME), onStartOver);
  return connection;
}

/**
 * Forgetting the connection lets the next `getAppDatabase` open the file afresh instead of handing
 * out a closed one.
 */
export function closeAppDatabase(): void {
  connection?.close();
  connection = null;
}

export function installationSimulator(appDb: Connection): SimulatorId {
  return parseSimulator(new SettingsTable(appDb).get('sim.simulator'));
}
