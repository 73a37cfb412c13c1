/*
 * Reads an installation's SQLite files from outside the program, for two purposes: to take a
 * summary of each career that can be compared later, and to look for damage. The register in
 * `app.db` names the career files, so both begin there, and if it cannot be read the error reaches
 * the caller. A career file that cannot be read becomes a finding instead. `writesDuring` stands
 * apart: it compares SQLite's commit counters around a piece of work and reads no rows of the
 * careers.
 */
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import Database from 'better-sqlite3';
import { CareerRegistry } from '#main/store/installation/CareerRegistry.ts';
import { type Connection, withConnection } from '#main/store/sqlite/connection.ts';
import { Sql } from '#main/store/sqlite/Sql.ts';
import { errorMessage } from '#shared/errorMessage.ts';

// Everything here reads the files by connections of its own, so it sees what is saved and not what the program believes.

export interface SavedCareer {
  /** Contract ids, by logbook row. */
  flights: Map<number, string | null>;
  /**
   * Ledger rows of the category `flight_payout`. `findLosses` expects this to grow by exactly as
   * many as the logbook does.
   */
  payouts: number;
  ledgerRows: number;
  heldContract: string | null;
  /** The rules that the career breaks in itself. */
  broken: string[];
}

export type SavedCareers = Map<string, SavedCareer>;

/**
 * The parentheses make the count usable as a value inside a larger expression. The category goes
 * into the SQL text as it stands, so pass only literals without quotes.
 */
const rowsOf = (category: string) => `(SELECT COUNT(*) FROM transaction_log WHERE category = '${category}')`;

/** Each query counts the breaches of its rule. */
const RULES = {
  'the ledger does not add up to the balance':
    'SELECT COUNT(*) FROM pilot WHERE money <> (SELECT TOTAL(amount) FROM transaction_log)',
  'the last ledger row does not show the balance':
    'SELECT COUNT(*) FROM pilot WHERE money <> (SELECT balance_after FROM transaction_log ORDER BY id DESC LIMIT 1)',
  'the fleet is not what was bought less what was sold': `SELECT COUNT(*) <> ${rowsOf('aircraft_buy')} - ${rowsOf('aircraft_sell')} FROM pilot_aircraft`,
  'a flight is held without a pilot': 'SELECT COUNT(*) FROM active_flight WHERE NOT EXISTS (SELECT 1 FROM pilot)',
};

function register(dataDir: string) {
  return withConnection(join(dataDir, 'app.db'), 'read-only', (db) => new CareerRegistry(db).list());
}

/**
 * The transaction makes all the counts describe one moment, even if the program commits between
 * two queries. A rule is broken when its query gives more than 0. The fleet rule gives 1 or 0
 * instead of a count: with 3 aircraft bought, 1 sold and 2 owned it compares 2 with 2 and gives 0.
 * With an empty ledger the last-row rule compares with NULL and reports nothing.
 */
function readCareer(db: Connection): SavedCareer {
  const sql = new Sql(db);
  return sql.transaction(() => {
    const flights = sql.rows<{ id: number; job: string | null }>('SELECT id, contract_id AS job FROM flight_log');
    return {
      flights: new Map(flights.map(({ id, job }) => [id, job])),
      payouts: sql.total(`SELECT ${rowsOf('flight_payout')}`),
      ledgerRows: sql.total('SELECT COUNT(*) FROM transaction_log'),
      heldContract: sql.value<string>('SELECT contract_id FROM active_flight'),
      broken: Object.entries(RULES).flatMap(([rule, query]) => (sql.total(query) > 0 ? rule : [])),
    };
  });
}

/** Every registered career, by id. */
export function readCareers(dataDir: string): SavedCareers {
  return new Map(
    register(dataDir).map(({ id, dbFile }): [string, SavedCareer] => {
      // The career keeps its place in the map, since `findLosses` takes a missing id for a deleted
      // career.
      try {
        return [id, withConnection(join(dataDir, dbFile), 'read-only', readCareer)];
      } catch (error) {
        const broken = [`a registered career cannot be read (${errorMessage(error)})`];
        return [id, { flights: new Map(), payouts: 0, ledgerRows: 0, heldContract: null, broken }];
      }
    }),
  );
}

function damageOf(path: string, needsTable: string): string | null {
  try {
    return withConnection(path, 'read-only', (db) => {
      // Preparing compiles the query without running it, and throws if the table is missing.
      // Without this a valid but empty database would pass the checks below.
      db.prepare(`SELECT 1 FROM ${needsTable}`);
      if (new Sql(db).rows('PRAGMA foreign_key_check').length > 0) return 'a reference leads nowhere';
      const verdict = String(db.pragma('integrity_check', { simple: true }));
      return verdict === 'ok' ? null : verdict;
    });
  } catch (error) {
    // A file that cannot be opened or queried counts as damaged, with the error as its
    // description.
    return errorMessage(error);
  }
}

/**
 * Paths of backups already looked at, shared by all calls in this process. Backups pile up during
 * a run, and a full integrity check of each one every time would grow slower and slower. A path is
 * checked once, so later changes to that file go unnoticed.
 */
const checkedBackups = new Set<string>();

/** SQLite's own checks on the installation, the careers and each new backup. */
export function findDamage(dataDir: string): string[] {
  const found = [['the installation file', damageOf(join(dataDir, 'app.db'), 'career')]];
  for (const { dbFile, backupDir } of register(dataDir)) {
    found.push(['a career file', damageOf(join(dataDir, dbFile), 'pilot')]);
    const folder = join(dataDir, backupDir);
    for (const name of existsSync(folder) ? readdirSync(folder) : []) {
      const path = join(folder, name);
      if (name.endsWith('.db') && !checkedBackups.has(path)) found.push(['a backup', damageOf(path, 'pilot')]);
      checkedBackups.add(path);
    }
  }
  return found.flatMap(([what, damage]) => (damage ? `${what} is damaged: ${damage}` : []));
}

export function hasFileSetAside(dataDir: string): boolean {
  return readdirSync(dataDir, { recursive: true }).some((name) => name.includes('.corrupt-'));
}

/** Answers whether anything was committed to the installation or a career while `work` ran. */
export async function writesDuring(dataDir: string, work: () => Promise<unknown>): Promise<boolean> {
  // The list is fixed before the work starts. A career created by the work shows only through the
  // commit to `app.db`.
  const files = ['app.db', ...register(dataDir).map(({ dbFile }) => dbFile)];
  const watchers = files.map((file) => new Database(join(dataDir, file), { readonly: true }));
  // SQLite changes a connection's `data_version` when some other connection commits. The values
  // mean something only within one connection, so the same watchers must stay open across the
  // work, and they must not be the ones that write.
  const versions = () => watchers.map((db) => db.pragma('data_version', { simple: true })).join();
  try {
    const before = versions();
    await work();
    return versions() !== before;
  } finally {
    for (const db of watchers) db.close();
  }
}
