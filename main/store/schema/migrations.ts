/*
 * Holds the ordered steps that bring a career file from empty to the current schema. The first
 * creates the base tables from the SQL constants, and later ones alter them or call the data
 * migrations. `runMigrations` applies the entries still pending and uses the recorded version to
 * decide on a backup.
 */
import type { Connection } from '../sqlite/connection.ts';
import type { SchemaMigration } from '../sqlite/MigrationLog.ts';
import { SETTINGS_TABLE } from '../sqlite/SettingsTable.ts';
import { Sql } from '../sqlite/Sql.ts';
import { moveJettimeCodes, relevelAgainstCurve, renameCayeChapel } from './dataMigrations.ts';
import { FLYING_TABLES } from './flyingTables.ts';
import { INBOX_TABLES } from './inboxTables.ts';
import { PILOT_TABLES } from './pilotTables.ts';
import { WORLD_TABLES } from './worldTables.ts';

const initial: SchemaMigration = {
  version: 1,
  description: 'Initial schema, pilot, world data, active flight, logbook, inbox, settings',
  // New files run the later entries too, so a column added to these constants as well would make
  // its ADD COLUMN fail as a duplicate.
  up: (db) => db.exec(WORLD_TABLES + PILOT_TABLES + FLYING_TABLES + INBOX_TABLES + SETTINGS_TABLE),
};

const jettimeCodes: SchemaMigration = {
  version: 11,
  description: 'Move Jet Time onto the operating carrier codes (J4/JTG -> JP/JTD)',
  up: moveJettimeCodes,
};

const relevelPilot: SchemaMigration = {
  version: 12,
  description: 'Recompute pilot.level against the rebuilt XP curve',
  up: relevelAgainstCurve,
};

/**
 * Shares its function with version 12, so a file that has already recorded 12 still gets another
 * pass. One older than 12 runs both.
 */
const relevelPilotAgain: SchemaMigration = {
  version: 13,
  description: 'Restore any level lost to the first cut of the rebuilt XP curve',
  up: relevelAgainstCurve,
};

const divertedArrival: SchemaMigration = {
  version: 14,
  description: 'Record the field a diverted leg actually ended at',
  // The column stays nullable because SQLite, with foreign keys enforced, refuses to add a
  // referencing column with any other default. The index files a leg under the field where it
  // ended: the diversion if there is one, otherwise the planned arrival. A query must use the same
  // COALESCE expression to benefit.
  up: (db) =>
    db.exec(`
        ALTER TABLE flight_log ADD COLUMN diverted_to_icao TEXT REFERENCES airport(icao);
        CREATE INDEX idx_flight_log_landed ON flight_log (pilot_id, COALESCE(diverted_to_icao, arrival_icao));`),
};

/**
 * Has to follow version 14, because the rename also updates `flight_log.diverted_to_icao`, which
 * does not exist before then.
 */
const cayeChapelIcao: SchemaMigration = {
  version: 15,
  description: 'Correct Caye Chapel Airport to MZCP (was MZCC)',
  up: renameCayeChapel,
};

const inboxArchive: SchemaMigration = {
  version: 16,
  description: 'File archived mail separately from answering it',
  // Items already archived get their reading time, or their creation time if unread. All others
  // keep null.
  up: (db) =>
    db.exec(`
      ALTER TABLE inbox_item ADD COLUMN archived_at INTEGER;
      UPDATE inbox_item SET archived_at = COALESCE(read_at, created_at) WHERE status = 'archived';
      CREATE INDEX idx_inbox_item_archived ON inbox_item (channel, archived_at);`),
};

const priorExperience: SchemaMigration = {
  version: 17,
  description: 'Hours and flights brought forward from before the logbook',
  // A NOT NULL column can be added only with a non-null default, so existing pilots start at 0.
  up: (db) =>
    db.exec(`
      ALTER TABLE pilot ADD COLUMN prior_block_minutes INTEGER NOT NULL DEFAULT 0;
      ALTER TABLE pilot ADD COLUMN prior_flights INTEGER NOT NULL DEFAULT 0;`),
};

const pilotPortrait: SchemaMigration = {
  version: 18,
  description: "The pilot's own photograph",
  up: (db) => db.exec('ALTER TABLE pilot ADD COLUMN portrait TEXT'),
};

const inboxDeleted: SchemaMigration = {
  version: 19,
  description: 'Remember deleted mail so it is not sent again',
  up: (db) =>
    db.exec(`
      ALTER TABLE inbox_item ADD COLUMN deleted_at INTEGER;
      CREATE INDEX idx_inbox_item_template ON inbox_item (template_id, created_at);`),
};

const inboxByFlight: SchemaMigration = {
  version: 20,
  description: 'Find what was written about a flight without reading every letter of its kind',
  // `json_extract` raises an error on malformed JSON, and the index evaluates its expression for
  // each row. Without the `json_valid` guard, one bad `meta` would stop the index from being built
  // and block later writes of such rows.
  up: (db) =>
    db.exec(`
      CREATE INDEX idx_inbox_item_flight
        ON inbox_item (template_id, IIF(json_valid(meta), json_extract(meta, '$.flightLogId'), NULL));`),
};

/**
 * The history of the career schema. Players' files have received these, so a change goes into a new entry and never
 * into an existing one or the version-1 tables. Old files may record versions 2 to 10, which must not be reused.
 *
 * A column that is added to `flight_log` lies behind the tracks, and a list that reads it reads through them all. A
 * figure that the logbook lists needs a table of its own.
 */
export const migrations: readonly SchemaMigration[] = [
  initial,
  jettimeCodes,
  relevelPilot,
  relevelPilotAgain,
  divertedArrival,
  cayeChapelIcao,
  inboxArchive,
  priorExperience,
  pilotPortrait,
  inboxDeleted,
  inboxByFlight,
];

export const LATEST_MIGRATION_VERSION = Math.max(...migrations.map(({ version }) => version));

/**
 * Takes the highest version rather than a row count, as the numbers jump from 1 to 11. MAX over an
 * empty log is null, which becomes 0.
 */
export function schemaVersionOf(db: Connection): number {
  return new Sql(db).value<number>('SELECT MAX(version) FROM _migrations') ?? 0;
}
