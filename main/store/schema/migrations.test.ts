/*
 * Runs the migrations on career files that start at different versions, then checks the schema,
 * rows and backups they leave. One helper opens a file with no migrations applied, and another
 * builds on it by applying the entries up to a version and adding rows. The tests compare what SQL
 * reads back with the expected state.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { installMemoryShell } from '#main/platform/memory/MemoryShell.ts';
import { listBackups } from '../backups.ts';
import { getDatabase, selectCareerFiles } from '../careerFile.ts';
import { MigrationLog } from '../sqlite/MigrationLog.ts';
import { Sql } from '../sqlite/Sql.ts';
import { LATEST_MIGRATION_VERSION, migrations, schemaVersionOf } from './migrations.ts';
import { runMigrations } from './runMigrations.ts';

const VERSION_20 = readFileSync(join(import.meta.dirname, 'testing/version20.sql'), 'utf8');

/**
 * `getDatabase` takes no path, so the files must be selected before it is called.
 */
function careerFile() {
  const { userDataDir } = installMemoryShell();
  selectCareerFiles({ database: join(userDataDir, 'old.db'), backups: join(userDataDir, 'backups') });
  const db = getDatabase();
  return { db, sql: new Sql(db) };
}

/**
 * Applies the entries directly rather than through `runMigrations`, so the setup asks for no
 * backup of its own. The content runs last and can use only the tables and columns of that
 * version.
 */
function fileAtVersion(version: number, content = '') {
  const { db, sql } = careerFile();
  const log = new MigrationLog(db, '_migrations');
  for (const migration of migrations) if (migration.version <= version) log.apply(migration);
  db.exec(content);
  return { db, sql };
}

test('a new file gets the whole schema without a backup', () => {
  const { db, sql } = fileAtVersion(0);
  runMigrations(db);
  // The second run must find nothing pending; the version list below would show an entry applied
  // twice.
  runMigrations(db);
  expect(sql.values('SELECT version FROM _migrations')).toEqual(migrations.map(({ version }) => version));
  // An empty log counts as version 0, which skips the backup.
  expect(listBackups()).toEqual([]);
});

test('a first-version file is backed up, then migrated with its data', () => {
  const { db, sql } = fileAtVersion(
    1,
    `
    INSERT INTO airport (icao, name, city, country, latitude, longitude) VALUES ('MZCC', 'Caye Chapel', '', 'BZ', 17, -88);
    INSERT INTO airport_runway (airport_icao) VALUES ('MZCC');
    INSERT INTO airline (id, icao, iata, name, country, airline_type) VALUES (7, 'JTG', 'J4', 'Jet', 'DK', 'leisure');
    INSERT INTO pilot (id, name, home_base_icao, current_airline_id, created_at) VALUES (1, 'Ada', 'MZCC', 7, 1);
    INSERT INTO custom_route VALUES (1, 'JTG', '1', 'MZCC', 'EGLL', NULL, NULL, 1);
    INSERT INTO app_settings VALUES ('schedule.preferred_aircraft', '{"JTG":"B738","TST":"A320"}', 1);
    INSERT INTO inbox_item (id, channel, template_id, sender, subject, body, category, priority, created_at, status)
      VALUES ('a', 'mail', '', '', '', '', '', '', 5, 'archived'), ('b', 'mail', '', '', '', '', '', '', 6, 'read');`,
  );
  runMigrations(db);

  // One backup covers the whole run, marked with the version the file had before it.
  expect(listBackups()).toMatchObject([{ kind: 'pre-migration', marker: 1 }]);
  expect(sql.row('SELECT * FROM pilot')).toMatchObject({ home_base_icao: 'MZCP', prior_flights: 0, portrait: null });
  expect(sql.value('SELECT airport_icao FROM airport_runway')).toBe('MZCP');
  expect(sql.row('SELECT * FROM airline')).toMatchObject({ id: 7, icao: 'JTD', iata: 'JP' });
  expect(sql.row('SELECT * FROM custom_route')).toMatchObject({ airline_icao: 'JTD', departure_icao: 'MZCP' });
  expect(sql.value('SELECT value FROM app_settings')).toBe('{"TST":"A320","JTD":"B738"}');
  // The archived item was never read, so it takes its creation time, 5. The other is not archived
  // and stays null.
  expect(sql.values('SELECT archived_at FROM inbox_item ORDER BY id')).toEqual([5, null]);
});

test('a career of the first release ends up with the tables of a new one', () => {
  // SQLite keeps the text of each CREATE statement, so comments and spacing are evened out before
  // comparing. Comments must go first: once the line breaks are gone, `--.*` would swallow the
  // rest of the statement. Automatic indexes have no SQL and are left out.
  const tables = (sql: Sql) =>
    sql
      .values<string>('SELECT sql FROM sqlite_schema WHERE sql IS NOT NULL ORDER BY type, name')
      .map((made) => made.replace(/--.*/g, '').replace(/\s+/g, ' '));
  const fresh = fileAtVersion(LATEST_MIGRATION_VERSION);
  const expected = tables(fresh.sql);

  const { db, sql } = careerFile();
  db.exec(VERSION_20);
  runMigrations(db);
  expect(tables(sql)).toEqual(expected);
  expect(sql.value('SELECT name FROM pilot')).toBe('Ada');
});

test.each([
  [14, 60_000, { level: 14, xp: 72_350 }],
  [10, 40_000, { level: 12, xp: 40_000 }],
])('re-levelling level %i with %i experience lowers neither', (level, xp, expected) => {
  // Starting at version 11 makes both re-levelling entries run, so the expected values also show
  // that the second changes nothing more.
  const { db, sql } = fileAtVersion(
    11,
    `INSERT INTO pilot (id, name, level, xp, created_at) VALUES (1, 'Ada', ${level}, ${xp}, 1)`,
  );
  runMigrations(db);
  expect(sql.row('SELECT level, xp FROM pilot')).toEqual(expected);
});

test('a failing migration leaves no trace, and the next opening resumes there', () => {
  // The index takes a name that version 16 needs. Versions 14 and 15 go through, then 16 adds its
  // column and fails on its last statement. The later run succeeds only if that column was rolled
  // back, since adding it twice is an error.
  const { db } = fileAtVersion(13, 'CREATE INDEX idx_inbox_item_archived ON inbox_item (id)');
  expect(() => runMigrations(db)).toThrow('already exists');
  expect(schemaVersionOf(db)).toBe(15);

  db.exec('DROP INDEX idx_inbox_item_archived');
  runMigrations(db);
  expect(schemaVersionOf(db)).toBe(LATEST_MIGRATION_VERSION);
  // Each run that had work to do left a backup at its starting version, listed newest first.
  expect(listBackups().map(({ marker }) => marker)).toEqual([15, 13]);
});
